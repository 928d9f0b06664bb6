import { type Amount, ASSET_TYPE, GAME_LEVEL_TYPE, GameConst } from "../../core";
import { CaveRushCfg, GoldRushCfg, LegionRushCfg } from "../../tables";

const DIAMONDS_PER_DIFFICULTY = 10;

/** What a win pays. */
export interface RushReward {
	readonly asset: ASSET_TYPE;
	readonly count: Amount;
}

/** How often a dungeon may be entered, and how hard it gets. A table may change the numbers, so they are read at each use. */
export interface Dungeon {
	/** The item that opens it. */
	readonly key: ASSET_TYPE;
	/** Keys that each day brings. */
	dailyKeys(): number;
	/** Entries that each day allows for a video. */
	dailyVideos(): number;
	/** What those videos are reported as. */
	readonly video: string;
	/** 0 for a dungeon without difficulties. */
	highestDifficulty(): number;
	/** What a win at a difficulty pays; missing where that is not one item. */
	reward?(difficulty: number): RushReward;
}

const rush = {
	dailyKeys: () => GameConst.BOSS_AUTO_REPLENISHED_COUNT,
	dailyVideos: () => GameConst.BOSS_AD_REPLENISHED_COUNT,
	highestDifficulty: () => 0,
};

/** By mode, in the order of their numbers. */
export const DUNGEONS: ReadonlyMap<GAME_LEVEL_TYPE, Dungeon> = new Map<GAME_LEVEL_TYPE, Dungeon>([
	[
		GAME_LEVEL_TYPE.BossRush,
		// as strong as the golden pig of the same difficulty
		{
			...rush,
			key: ASSET_TYPE.BossRushKey,
			video: "AdBossRush",
			highestDifficulty: () => GoldRushCfg.Instance.getMax(),
			reward: (difficulty) => ({
				asset: ASSET_TYPE.Diamond,
				count: GameConst.BOSS_RUSH_BASE_REWARD_COUNT + DIAMONDS_PER_DIFFICULTY * difficulty,
			}),
		},
	],
	[
		GAME_LEVEL_TYPE.GoldRush,
		{
			...rush,
			key: ASSET_TYPE.GoldRushKey,
			video: "AdGoldRush",
			highestDifficulty: () => GoldRushCfg.Instance.getMax(),
			reward: (difficulty) => ({ asset: ASSET_TYPE.Coin, count: GoldRushCfg.Instance.get(difficulty)!.reward }),
		},
	],
	[GAME_LEVEL_TYPE.DwarvenKing, { ...rush, key: ASSET_TYPE.DwarvenKing, video: "AdDwarvenKing" }],
	[
		GAME_LEVEL_TYPE.CaveRush,
		{
			...rush,
			key: ASSET_TYPE.CaveRushKey,
			video: "AdCaveRush",
			highestDifficulty: () => CaveRushCfg.Instance.getMax(),
			reward: (difficulty) => ({ asset: ASSET_TYPE.Fork, count: CaveRushCfg.Instance.get(difficulty)!.reward }),
		},
	],
	[
		GAME_LEVEL_TYPE.LegionRush,
		{
			key: ASSET_TYPE.HeroLegion,
			dailyKeys: () => GameConst.LEGION_KEY_NUM,
			dailyVideos: () => GameConst.LEGION_AD_REPLENISHED_COUNT,
			video: "AdLegionRush",
			highestDifficulty: () => LegionRushCfg.Instance.getMax(),
		},
	],
	[
		GAME_LEVEL_TYPE.RankActivity,
		{
			...rush,
			key: ASSET_TYPE.RankTicket,
			dailyKeys: () => GameConst.RANKBOSSFREE,
			dailyVideos: () => GameConst.RANKBOSS_ADSNUM,
			video: "AdRankBoss",
		},
	],
]);
