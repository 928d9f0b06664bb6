import { LowerHalf } from "../../../battle";
import { UIPrefabs } from "../../../core";
import { BlockInputEvents, Button, Label, Layout, Sprite } from "../../../engine";
import { at, node, prefab, use } from "../../../engine/prefab";
import { FitsHeight, UIIcon } from "../../../ui";
import { button, filling, heading, sentence, stretched } from "../../../ui/kit";
import { UIBossLevelMask } from "./UIBossLevelMask";

/** The skills stand on the panel's edge, and stay within reach. */
const BELOW_SKILLS = 45;
const SHEET_COLOR = "#FFE9C4";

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
				stakeNode: at("lower/board/view/row/stake"),
				stakeIcon: at("lower/board/view/row/stake/icon", UIIcon),
				stakeLabel: at("lower/board/view/row/stake/count", Label),
				btnRunAway: at("lower/board/view/row/leave", Button),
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
							width: 750,
							height: 616,
							color: SHEET_COLOR,
							components: [filling(BELOW_SKILLS), use(BlockInputEvents)],
						},
						[
							node(
								"view",
								{ width: 750, height: 560 },
								[use(FitsHeight, { verticalCenter: 0 })],
								[
									node("gate", { y: 194 }, [use(Sprite, { sizeMode: "raw" })]),
									heading("name", { size: 44, align: "left", x: -318, y: 236, box: [420, 56] }),
									sentence("text", { size: 31, y: 32, wrap: 664, box: [664, 150] }),
									node(
										"row",
										{ width: 700, y: -120 },
										[use(Layout, { align: "center", spacingX: 56 })],
										[
											stretched("stake", "pill", { width: 230, height: 54 }, [
												node("icon", { x: -104, width: 66, height: 66 }, [
													use(Sprite, { sizeMode: "custom" }),
													use(UIIcon),
												]),
												heading("count", { size: 34, x: 18, y: 1, box: [160, 44] }),
											]),
											button("leave", { lang: "dungeon_leave", color: "red", size: "medium", width: 260 }),
										],
									),
									sentence("hint", { size: 25, color: "#8A6B78", y: -194 }),
								],
							),
						],
					),
				],
			),
		],
	),
);
