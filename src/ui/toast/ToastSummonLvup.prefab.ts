/*
 * Builds the strip that ToastSummonLvup fills: a row with the previous level, an arrow and the
 * next level, and a message below it. The component gets its three texts by their full paths
 * through "lines" and "levels", so moving or renaming a node means changing its path as well.
 */
import { UIPrefabs } from "../../core";
import { Layout, RichText } from "../../engine";
import { at, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { QUALITY_LINES } from "../items/paintQuality";
import { INK, picture, stretched, TOAST_GROUND } from "../kit";
import { ToastSummonLvup } from "./ToastSummonLvup";

/**
 * Makes each of the three texts, so that they share one outline style and differ in name and size
 * only.
 */
function text(name: string, fontSize: number): NodeSource {
	return node(name, {}, [use(RichText, { fontSize, outline: INK, outlines: QUALITY_LINES })]);
}

export default prefab(
	"Game",
	UIPrefabs.ToastSummonLvup.url,
	stretched(
		"UIToastSummonLvup",
		"toast",
		{
			width: 420,
			height: 88,
			color: TOAST_GROUND,
			components: [
				use(ToastSummonLvup, {
					preLvLabel: at("lines/levels/previous", RichText),
					nextLvLabel: at("lines/levels/next", RichText),
					messageLabel: at("lines/message", RichText),
				}),
			],
		},
		[
			node(
				"lines",
				{ height: 76 },
				[use(Layout, { type: "vertical", align: "center", spacingY: 0 })],
				[
					node(
						"levels",
						{ height: 42 },
						[use(Layout, { type: "horizontal", resize: "container", spacingX: 14 })],
						[text("previous", 28), picture("arrow", "arrow-gain"), text("next", 34)],
					),
					text("message", 26),
				],
			),
		],
	),
);
