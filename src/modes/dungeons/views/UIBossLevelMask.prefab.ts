/*
 * Lays out the sheet under the fight in a dungeon, and binds its nodes to the fields of
 * UIBossLevelMask. The paths follow the names of the nested nodes, so whoever renames or moves a
 * node has to change its path as well.
 */
import { LowerHalf } from "../../../battle";
import { UIPrefabs } from "../../../core";
import { BlockInputEvents, Button, Label, Sprite } from "../../../engine";
import { at, node, prefab, use } from "../../../engine/prefab";
import { FitsHeight, UIIcon } from "../../../ui";
import { button, drops, filling, heading, MUTED, sentence, stretched } from "../../../ui/kit";
import { UIBossLevelMask } from "./UIBossLevelMask";

/** The skills stand on the panel's edge, and stay within reach. */
const BELOW_SKILLS = 45;
const SHEET_COLOR = "#FFE9C4";
/**
 * Shared by the board and its drops, so that both keep the same size.
 */
const BOARD = { width: 750, height: 616 };

/**
 * Name, text, hint and stake stay empty here, as UIBossLevelMask writes them for the dungeon at
 * hand; only the button has a fixed text. The gate takes the size of its picture, but the icon of
 * the stake keeps its 58 by 58. Standing at -78 in a pill 180 wide, it reaches from -107 to -49,
 * and so beyond the pill's left end at -90.
 */
export default prefab(
	"Game",
	UIPrefabs.BossLevelMask.url,
	node(
		"UIBossLevelMask",
		{ width: 750, height: 1334 },
		[
			filling(),
			use(UIBossLevelMask, {
				gateSprite: at("lower/board/view/gate", Sprite),
				titleLabel: at("lower/board/view/name", Label),
				leaveLabel: at("lower/board/view/hint", Label),
				descLabel: at("lower/board/view/text", Label),
				stakeNode: at("lower/board/view/stake"),
				stakeIcon: at("lower/board/view/stake/icon", UIIcon),
				stakeLabel: at("lower/board/view/stake/count", Label),
				btnRunAway: at("lower/board/view/leave", Button),
			}),
		],
		[
			node(
				"lower",
				{ width: 750, height: 666 },
				[use(LowerHalf)],
				[
					stretched(
						"board",
						"white",
						{
							...BOARD,
							color: SHEET_COLOR,
							components: [filling(BELOW_SKILLS), use(BlockInputEvents)],
						},
						[
							drops(BOARD),
							node(
								"view",
								{ width: 750, height: 560 },
								[use(FitsHeight, { verticalCenter: 0 })],
								[
									node("gate", { y: 194 }, [use(Sprite, { sizeMode: "raw" })]),
									heading("name", { size: 44, align: "left", x: -318, y: 236, box: [420, 56] }),
									// as on the way in
									stretched("stake", "pill", { x: -222, y: 154, width: 180, height: 48 }, [
										node("icon", { x: -78, width: 58, height: 58 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
										heading("count", { size: 30, x: 16, y: 1, box: [120, 40] }),
									]),
									sentence("text", { size: 31, y: 22, wrap: 664, box: [664, 150] }),
									button("leave", { y: -120, lang: "dungeon_leave", color: "red", width: 300 }),
									sentence("hint", { size: 25, color: MUTED, y: -198 }),
								],
							),
						],
					),
				],
			),
		],
	),
);
