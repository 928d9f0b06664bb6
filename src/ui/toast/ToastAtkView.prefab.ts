import { UIPrefabs } from "../../core";
import { Label, Layout, Sprite } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { heading, stretched, TOAST_GROUND } from "../kit";
import { ToastAtkView } from "./ToastAtkView";

export default prefab(
	"Game",
	UIPrefabs.ToastAtk.url,
	stretched(
		"ToastAtkView",
		"toast",
		{
			width: 400,
			height: 76,
			color: TOAST_GROUND,
			y: 467, // between the title and the banner of a new level
			components: [
				use(ToastAtkView, {
					atkLabel: at("line/value", Label),
					atkAddLabel: at("line/change", Label),
					arrawSprite: at("line/arrow", Sprite),
				}),
			],
		},
		[
			node(
				"line",
				{ height: 60 },
				[use(Layout, { type: "horizontal", resize: "container", spacingX: 14 })],
				[
					heading("value", { size: 40 }),
					node("arrow", { width: 31, height: 34 }, [use(Sprite, { sizeMode: "custom" })]),
					heading("change", { size: 30 }),
				],
			),
		],
	),
);
