/*
 * Builds the node tree of one quest row and hands its parts to whichever IQuestItem class is
 * passed as `kind`, which fills and switches them at run time. The wiring goes by node names, so a
 * child and its path in `at` have to change together.
 */
import { Button, type ComponentClass, Label, Layout, ProgressBar, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import { bar, button, heading, kitFrame, picture, row, stretched } from "../../ui/kit";
import type { IQuestItem } from "./IQuestItem";

export const QUEST_ROW = { width: 636, height: 136 };
const TILE = 96;
/**
 * Counted from the centre of the row: 130 − 318 = −188. The tile is centred at −252 and ends at
 * −204, which leaves a gap of 16.
 */
const TEXT_X = 130 - QUEST_ROW.width / 2;
/**
 * The bar runs from −188 to 128 and the buttons start at 143, so more than 15 extra would push it
 * under them.
 */
const TEXT_WIDTH = 316;
const BUTTON = { width: 158, size: "small" } as const;

/** A line of a list of quests, with the reward, the progress and the button that claims it. */
export function questRow(name: string, kind: ComponentClass<IQuestItem>): NodeSource {
	// The claim button gets no `lang`, because `refreshStatus` writes its label by the state of
	// the quest. The done mark and the dot start inactive for the same reason: the status decides
	// when they show.
	return row(
		name,
		{
			...QUEST_ROW,
			look: "painted",
			components: [
				use(kind, {
					titleLabel: at("title", Label),
					rewardIcon: at("tile/icon", Sprite),
					rewardCntLabel: at("tile/count", Label),
					progressBar: at("progress", ProgressBar),
					progressText: at("progress/text", Label),
					barCompleteSpriteFrame: kitFrame("bar-green"),
					btnAd: at("buttons/video", Button),
					btnReceived: at("buttons/claim", Button),
					statusLabel: at("buttons/claim/label", Label),
					completeNode: at("tile/done"),
					redDot: at("dot"),
				}),
			],
		},
		[
			stretched("tile", "cell-gold", { x: 66 - QUEST_ROW.width / 2, y: 3, width: TILE, height: TILE }, [
				node("icon", { y: 8, width: 66, height: 66 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
				heading("count", { y: 20 - TILE / 2, size: 26, box: [TILE - 8, 32] }),
				picture("done", "done", { x: 38, y: 36, active: false }),
			]),
			node("title", { x: TEXT_X, y: 27, anchorX: 0 }, [
				use(Label, { face: "text", fontSize: 25, align: "left", lineHeight: 30, wrapWidth: TEXT_WIDTH + 8 }),
			]),
			bar("progress", { x: TEXT_X + TEXT_WIDTH / 2, y: -32, width: TEXT_WIDTH, color: "yellow", trough: "light" }, [
				heading("text", { size: 22, y: 1 }),
			]),
			node(
				"buttons",
				{ x: QUEST_ROW.width / 2 - 96, y: 3, width: BUTTON.width, height: QUEST_ROW.height - 10 },
				[use(Layout, { type: "vertical", spacingY: 2, align: "center" })],
				[
					button("video", { ...BUTTON, color: "yellow", icon: "video", lang: "daily_watch" }),
					button("claim", { ...BUTTON, color: "green" }),
				],
			),
			picture("dot", "badge", { x: QUEST_ROW.width / 2 - 20, y: 36, scale: 1, active: false }),
		],
	);
}
