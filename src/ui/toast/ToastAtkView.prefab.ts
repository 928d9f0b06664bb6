import { UIPrefabs } from "../../core";
import { Label, Layout, Sprite, Widget } from "../../engine";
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
			width: 236,
			height: 44,
			color: TOAST_GROUND,
			components: [
				// Over a page in the corner, which pages leave to it.
				use(Widget, { left: 8, top: 6 }),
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
				{ height: 40 },
				[use(Layout, { type: "horizontal", resize: "container", spacingX: 8 })],
				[
					heading("value", { size: 26 }),
					node("arrow", { width: 18, height: 20 }, [use(Sprite, { sizeMode: "custom" })]),
					heading("change", { size: 20 }),
				],
			),
		],
	),
);
