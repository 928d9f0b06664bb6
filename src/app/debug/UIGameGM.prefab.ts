/*
 * Lays out the developer panel: two input boxes above a grid with a button for each key of
 * `toggles`, then for each key of `commands`. The nodes bear those keys as names, by which
 * `UIGameGM` finds them as it loads and writes their captions, so a new entry in either table
 * needs no change here.
 */
import { EditBox, Label, Layout } from "../../engine";
import { at, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { button, closingCross, popup, sentence, stretched } from "../../ui/kit";
import { commands } from "./commands";
import { toggles } from "./toggles";
import { UIGameGM } from "./UIGameGM";

/**
 * Holds three buttons in a row: 3 × 225 and two gaps of 6 make 687.
 */
const WIDTH = 690;

function input(name: string, placeholder: string, x: number): NodeSource {
	return stretched(
		name,
		"row",
		{
			x,
			y: 490,
			width: 300,
			height: 64,
			components: [use(EditBox, { placeholder, label: at(`./text`, Label) })],
		},
		[sentence("text", { text: placeholder, size: 26, box: [270, 40] })],
	);
}

export default prefab(
	"Game",
	"UI/GM/UIGameGM",
	popup(
		"UIGameGM",
		{ width: WIDTH + 40, height: 1130, cross: closingCross("close") },
		[
			use(UIGameGM, {
				inputId: at("panel/id", EditBox),
				inputCount: at("panel/count", EditBox),
				buttons: at("panel/buttons"),
			}),
		],
		[
			input("id", "Id", -160),
			input("count", "数量", 160),
			node(
				"buttons",
				{ y: 430, width: WIDTH, anchorY: 1 },
				[use(Layout, { type: "grid", spacingX: 6, spacingY: 6 })],
				[
					...Object.keys(toggles).map((name) => button(name, { size: "small", width: 225, color: "purple" })),
					...Object.keys(commands).map((name) => button(name, { size: "small", width: 225, color: "blue" })),
				],
			),
		],
	),
);
