import { battleModes } from "../../battle";
import { GAME_LEVEL_TYPE } from "../../core";
import { parade } from "../legion/BattleLegionRush";
import { DUNGEONS, type Dungeon } from "../levels/dungeons";
import { fair } from "../ranking/BattleRankActivity";
import { bossRush } from "../rushes/BattleBossRush";
import { caveRush } from "../rushes/BattleCaveRush";
import { kingsForge } from "../rushes/BattleDwarvenKing";
import { goldRush } from "../rushes/BattleGoldRush";

/** Every dungeon there is. The page shows their entrances by the numbers of their modes. */
const dungeons: Readonly<Record<Exclude<GAME_LEVEL_TYPE, GAME_LEVEL_TYPE.Normal>, Dungeon>> = {
	[GAME_LEVEL_TYPE.BossRush]: bossRush,
	[GAME_LEVEL_TYPE.GoldRush]: goldRush,
	[GAME_LEVEL_TYPE.DwarvenKing]: kingsForge,
	[GAME_LEVEL_TYPE.CaveRush]: caveRush,
	[GAME_LEVEL_TYPE.LegionRush]: parade,
	[GAME_LEVEL_TYPE.RankActivity]: fair,
};

for (const [mode, dungeon] of Object.entries(dungeons)) {
	DUNGEONS.set(Number(mode), dungeon);
	battleModes.set(Number(mode), dungeon.fight);
}

/** Those with a place on the page of dungeons. */
export const entrances = [...DUNGEONS].flatMap(([mode, dungeon]) => {
	const { entrance } = dungeon;
	return entrance ? [{ mode, dungeon, ...entrance }] : [];
});

/** Those over which a title stands. */
export const titledFights = [...DUNGEONS].flatMap(([mode, { title }]) => (title ? [{ mode, title }] : []));
