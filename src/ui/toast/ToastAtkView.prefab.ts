/*
 * Builds the strip that ToastAtkView fills: a large value above a line with an arrow and the
 * change. The `at` paths hand the child nodes to the component's fields, so a node named "line",
 * "arrow" or "change" can only be renamed together with its path.
 */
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
			width: 152,
			height: 46,
			color: TOAST_GROUND,
			components: [
				use(ToastAtkView, {
					atkLabel: at("value", Label),
					atkAddLabel: at("line/change", Label),
					arrawSprite: at("line/arrow", Sprite),
				}),
			],
		},
		[
			heading("value", { size: 25, y: 10, box: [136, 30] }),
			node(
				"line",
				{ y: -11, height: 24 },
				[use(Layout, { type: "horizontal", resize: "container", spacingX: 5 })],
				[
					node("arrow", { width: 16, height: 18 }, [use(Sprite, { sizeMode: "custom" })]),
					heading("change", { size: 20 }),
				],
			),
		],
	),
);
