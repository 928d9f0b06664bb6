/*
 * Finds the premium and free reward of one pass level by season and level, and callers must be
 * ready for undefined.
 */
import { Singleton } from "../../core";
import { GroupsCfg } from "../RowsCfg";
import type { PassRewardsRow } from "./rows";

/** Rewards by season, then pass level. */
@Singleton
export class PassRewardsCfg extends GroupsCfg<PassRewardsRow> {
	override readonly jsonFileName = "passRewards";

	static get Instance(): PassRewardsCfg {
		return Singleton.get(PassRewardsCfg);
	}

	getLevel(passId: number, level: number): PassRewardsRow | undefined {
		return this.get(passId, level);
	}
}
