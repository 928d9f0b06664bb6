import { LowerHalf } from "../../../battle";
import { UIPrefabs } from "../../../core";
import { BlockInputEvents, Button, Label, Sprite, Widget } from "../../../engine";
import { at, node, prefab, use } from "../../../engine/prefab";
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
				descLabel: at("lower/board/view/text", Label),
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
							...{ width: 750, height: 616, color: SHEET_COLOR },
							components: [filling(BELOW_SKILLS), use(BlockInputEvents)],
						},
						[
							node(
								"view",
								{ width: 750, height: 560 },
								[use(Widget, { verticalCenter: 0 })],
								[
									node("gate", { y: 186 }, [use(Sprite, { sizeMode: "raw" })]),
									heading("name", { size: 44, align: "left", x: -318, y: 226, box: [420, 56] }),
									sentence("text", { size: 30, y: 10, wrap: 660, box: [660, 150] }),
									button("leave", { lang: "dungeon_leave", color: "red", size: "medium", width: 280, y: -132 }),
									sentence("hint", { lang: "dungeon_leave_hint", size: 25, color: "#8A6B78", y: -204 }),
								],
							),
						],
					),
				],
			),
		],
	),
);
