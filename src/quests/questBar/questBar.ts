/*
 * Builds the prefab node of a clickable bar and wires its children into the UIQuestChain that sits
 * on the same node. The paths given to `at` start from the bar, so a renamed child needs its path
 * changed as well. Extra `components` come after the built-in ones.
 */
import { ButtonAudio } from "../../core";
import { Button, Label, Layout, Sprite } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { heading, kitFrame, MUTED, type Place, picture, sentence, stretched } from "../../ui/kit";
import { UIQuestChain } from "./UIQuestChain";

const HEIGHT = 64;
const REWARD = 132;

export interface QuestBarOptions extends Place {
	width: number;
	components?: ComponentSource[];
}

/** The quest that the player is at: what to do, and what there is for it. */
export function questBar(name: string, { width, components = [], ...place }: QuestBarOptions): NodeSource {
	// Counted from the centre of the bar, 20 inside its left edge: a width of 600 gives −280.
	const textX = 20 - width / 2;
	// Ends where the reward begins: at a width of 600 the text runs from −280 for 424 to 144, and
	// the reward, centred at 210, starts at 144 too.
	const textWidth = width - REWARD - 44;
	return stretched(
		name,
		"row",
		{
			...place,
			width,
			height: HEIGHT,
			components: [
				use(Button),
				use(ButtonAudio),
				use(UIQuestChain, {
					ground: at("./", Sprite),
					faces: [kitFrame("row"), kitFrame("row-own")],
					titleLabel: at("./title", Label),
					descLabel: at("./text", Label),
					rewardCntLabel: at("./reward/count", Label),
					rewardIcon: at("./reward/icon", Sprite),
					done: at("./done"),
				}),
				...components,
			],
		},
		[
			sentence("title", { x: textX, y: 17, size: 20, color: MUTED, align: "left", box: [textWidth, 26] }),
			sentence("text", { x: textX, y: -8, size: 26, align: "left", box: [textWidth, 36] }),
			node(
				"reward",
				{ x: width / 2 - REWARD / 2 - 24, y: 2, width: REWARD, height: HEIGHT },
				[use(Layout, { spacingX: 4, align: "end" })],
				[node("icon", { width: 40, height: 40 }, [use(Sprite, { sizeMode: "raw" })]), heading("count", { size: 26 })],
			),
			picture("done", "done", { x: width / 2 - 8, y: 15, scale: 0.85, active: false }),
		],
	);
}
