/*
 * Gathers the five reward columns of a ranking into one list and looks up by its type what a place
 * gives, first as text, then as ids and amounts.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { piecesOf } from "../reading";
import type { RankInfo, RankRow } from "./rows";

@Singleton
export class RankCfg extends RowsCfg<RankInfo> {
	override readonly jsonFileName = "rank";

	static get Instance(): RankCfg {
		return Singleton.get(RankCfg);
	}

	override loaded(): void {
		this.replaceRows<RankRow>(
			({ rank1Reward, rank2Reward, rank3Reward, rank4Reward, rank5Reward, ...row }, _index, id) => ({
				...row,
				id,
				rankRewards: [rank1Reward, rank2Reward, rank3Reward, rank4Reward, rank5Reward],
			}),
		);
	}

	getCount(): number {
		return this.rows.length;
	}

	/** What a place from 0 gives, as "item|amount;item|amount". */
	getRankRewardStr(id: number, place: number): string | undefined {
		const { rankRewards, type } = this.get(id)!;
		// Types count from 1 and places from 0: type 2 reads rank2Reward at index 1. A place past
		// the end gives undefined, which getRankReward turns into empty lists.
		return rankRewards[type - 1]?.[place];
	}

	getRankReward(id: number, place: number): { ids: string[]; nums: number[] } {
		const rewards = piecesOf(this.getRankRewardStr(id, place), ";").map((piece) => piece.split("|"));
		return { ids: rewards.map(([item]) => item), nums: rewards.map(([, count]) => Number.parseInt(count, 10)) };
	}
}
