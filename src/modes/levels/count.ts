import { GAME_LEVEL_TYPE, redDotCounts, UNLOCKSYS_ID } from "../../core";
import { MgrUser, UserData } from "../../player";
import { DUNGEONS } from "./dungeons";

/** What opens the dungeons of the menu's page. */
const locks: readonly (readonly [GAME_LEVEL_TYPE, UNLOCKSYS_ID])[] = [
	[GAME_LEVEL_TYPE.BossRush, UNLOCKSYS_ID.BossRush],
	[GAME_LEVEL_TYPE.GoldRush, UNLOCKSYS_ID.GoldRush],
	[GAME_LEVEL_TYPE.DwarvenKing, UNLOCKSYS_ID.Trait],
	[GAME_LEVEL_TYPE.CaveRush, UNLOCKSYS_ID.Relices],
	[GAME_LEVEL_TYPE.LegionRush, UNLOCKSYS_ID.HeroRush],
];

/** Keys in hand for dungeons that are open. */
redDotCounts.calcDungeonKeys = () =>
	locks
		.filter(([, system]) => MgrUser.Instance.isUnlock(system))
		.reduce((keys, [mode]) => keys + Math.floor(Number(UserData.Instance.getItem(DUNGEONS.get(mode)!.key))), 0);
