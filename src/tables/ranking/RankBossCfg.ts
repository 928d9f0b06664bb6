/*
 * Folds the five reward columns of a boss level into one list when the table loads, then pays a
 * fight from it by the level and league in the player's ranking record.
 */
import { Singleton, Utils } from "../../core";
import { playerState } from "../playerState";
import { RowsCfg } from "../RowsCfg";
import { unzipped } from "../reading";
import type { RankBossInfo, RankBossRow } from "./rows";

/** The ranking boss by its level. */
@Singleton
export class RankBossCfg extends RowsCfg<RankBossInfo> {
	override readonly jsonFileName = "rankBoss";

	static get Instance(): RankBossCfg {
		return Singleton.get(RankBossCfg);
	}

	override loaded(): void {
		// The empty list fills index 0, so that league 1 finds rank1Reward without an offset.
		this.replaceRows<RankBossRow>(({ rank1Reward, rank2Reward, rank3Reward, rank4Reward, rank5Reward, ...row }) => ({
			...row,
			rankRewards: [[], rank1Reward, rank2Reward, rank3Reward, rank4Reward, rank5Reward],
		}));
	}

	/** What a fight in a ranking gives in the player's league, with one random bonus on every amount. */
	getLevelReward(ranking: number, isWin: boolean): { ids: number[]; nums: number[] } {
		const record = playerState.ranking(ranking);
		// Without a record the level is −1; record! below relies on no row having that key.
		const row = this.get(record?.bossLevel ?? -1);
		const rewards = row?.rankRewards[record!.rankType];
		if (!rewards) return { ids: [], nums: [] };
		const [ids, counts] = unzipped(rewards);
		// Drawn once and shared by all amounts, unscaled even after a loss.
		const bonus = Utils.randomRange(Number(row.rewardUp[0]), Number(row.rewardUp[1]));
		return { ids, nums: counts.map((count) => Math.floor((isWin ? count : count * row.failReward) + bonus)) };
	}

	getMaxLevel(): number {
		return this.highestKey;
	}
}
