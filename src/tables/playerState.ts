import type { RANK_TYPE } from "../core";
import type { BigAmount } from "./fields";
import type { RankPlayer } from "./ranking/rows";

/** What the ranking tables read of the player's record in a ranking. */
export interface RankingRecord {
	readonly rankType: RANK_TYPE;
	readonly bossLevel: number;
	/** From the first place down. */
	readonly playersData: readonly RankPlayer[];
}

/**
 * What a few lookups ask about the player. The tables know no player: the features that keep the wallet, the cards and
 * the ranking put their answers in here. Until then it is a player who owns nothing and may have everything.
 */
export const playerState = {
	/** How many of an item the wallet holds. */
	amountOf: (_item: number): BigAmount => 0,
	/** Whether a shop may offer this item already. */
	isUnLockQuality: (_item: number): boolean => true,
	ranking: (_id: number): RankingRecord | undefined => undefined,
};
