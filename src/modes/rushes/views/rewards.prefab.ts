/*
 * Lays out two reward popups and the cell that the king's popup repeats for each gift. Every
 * prefab pairs a node tree with a component whose fields are bound by path, so renaming a node
 * means changing the at() paths that lead to it. The views fill in icons, numbers and the record
 * when they are shown.
 */
import { UIPrefabs } from "../../../core";
import { Button, Label, Sprite, Widget } from "../../../engine";
import { at, frame, node, prefab, use } from "../../../engine/prefab";
import { UIIcon, ViewAnimClickClose } from "../../../ui";
import {
	beams,
	button,
	CELL,
	cellFields,
	cellParts,
	gamePicture,
	heading,
	picture,
	popup,
	revealFields,
	revealGrid,
	SMALL_REVEAL_GRID,
} from "../../../ui/kit";
import { gatePicture } from "../../levels/dungeons";
import { kingsForge } from "../BattleDwarvenKing";
import { CHEER_TIME } from "../TimedFight";
import { UIBossRewardView } from "./UIBossRewardView";
import { UIDwarvenKingRewardItem } from "./UIDwarvenKingRewardItem";
import { UIDwarvenKingRewardView } from "./UIDwarvenKingRewardView";

const { qualitySprite, iconSprite } = cellFields;
/**
 * Side of the badge in the cell's upper left corner. Its centre lies half a badge inside both
 * edges: in a cell of 100 that is x = 16 - 50 = -34 and y = 50 - 16 = 34.
 */
const BADGE = 32;

/**
 * Height with a full grid; the 410 is for everything around it. UIGiftsView takes the grid's
 * height off again and adds what the rows need, so if those need 150 the panel becomes 410 + 150 =
 * 560.
 */
const KING_HEIGHT = SMALL_REVEAL_GRID.height + 410;

/**
 * The first popup waits CHEER_TIME, the same pause that leaveVictorious() makes before the field
 * is rebuilt. Its button is bound to the view, which has to start the flight of the reward; the
 * king's button carries ViewAnimClickClose and needs no handler, since his gifts were booked in
 * the fight.
 */
export default [
	prefab(
		"Game",
		UIPrefabs.BossLevelReward.url,
		popup(
			"UIBossLevelRewardView",
			{ width: 560, height: 560, title: "dungeon_reward", ribbon: "gold", after: CHEER_TIME, festive: true },
			[
				use(UIBossRewardView, {
					icon: at("panel/icon", UIIcon),
					countLabel: at("panel/count", Label),
					btnReceive: at("panel/receive", Button),
					skinNode: at("panel/rays"),
				}),
			],
			[
				picture("rays", "rays", { y: 60, scale: 0.95, color: "#FFC93C", opacity: 150 }),
				node("icon", { y: 70, width: 190, height: 190 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
				heading("count", { size: 62, y: -84, box: [440, 80] }),
				button("receive", { lang: "dungeon_receive", width: 300, y: -196 }),
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.DwarvenKingReward.url,
		popup(
			"UIDwarvenKingReward",
			{ width: SMALL_REVEAL_GRID.width + 60, height: KING_HEIGHT, title: "king_title", ribbon: "gold", festive: true },
			[
				use(UIDwarvenKingRewardView, {
					...revealFields("panel/gifts/grid", UIPrefabs.DwarvenKingRewardItem.url),
					panel: at("panel"),
					damageRecordLabel: at("panel/record/damage", Label),
				}),
			],
			[
				gamePicture("king", gatePicture(kingsForge), { y: KING_HEIGHT / 2 - 130, scale: 0.93 }),
				node(
					"record",
					{ x: -130, y: KING_HEIGHT / 2 - 130 },
					[],
					[
						heading("text", { lang: "king_record", size: 30, y: 26, box: [320, 42] }),
						heading("damage", { size: 48, y: -24, box: [320, 60] }),
					],
				),
				node(
					"gifts",
					{},
					[use(Widget, { verticalCenter: -32 })],
					[beams("rays", { scale: 1.5 }), revealGrid("grid", { size: SMALL_REVEAL_GRID })],
				),
				button("receive", {
					lang: "dungeon_receive",
					width: 300,
					components: [use(ViewAnimClickClose), use(Widget, { bottom: 36 })],
				}),
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.DwarvenKingRewardItem.url,
		node(
			"UIDwarvenKingRewardItem",
			{ width: CELL, height: CELL },
			[
				use(UIDwarvenKingRewardItem, {
					qualitySprite,
					iconSprite,
					weaponSf: frame("UI/Images/Icon/Icon/sword"),
					armorSf: frame("UI/Images/Icon/Icon/shield"),
					typeSprite: at("badge", Sprite),
					glowNode: at("glow"),
					numLabel: at("count", Label),
				}),
			],
			[
				picture("glow", "glow", { scale: 0.92, active: false }),
				...cellParts(),
				node("badge", { x: BADGE / 2 - CELL / 2, y: CELL / 2 - BADGE / 2, width: BADGE, height: BADGE }, [
					use(Sprite, { sizeMode: "custom" }),
				]),
			],
		),
	),
];
