import { redDotCounts, SUMMON_TYPE } from "../core";
import { MgrUser } from "../player";
import { MgrSummon } from "./summon/MgrSummon";
import { poolOf, pools } from "./summon/pools";

const { Skill, Gear, Partner } = SUMMON_TYPE;

/** Summons for videos that can be had now. */
function readySummons(type: SUMMON_TYPE): number {
	const pool = poolOf(type);
	const isReady = MgrUser.Instance.isUnlock(pools[pool].system) && MgrSummon.Instance.getAdCd(pool) <= 0;
	return isReady ? MgrSummon.Instance.getAdCount(pool) : 0;
}

function readySummonsOf(types: readonly SUMMON_TYPE[]): number {
	return types.reduce((sum, type) => sum + readySummons(type), 0);
}

redDotCounts.calcSummonItemCount = readySummons;
redDotCounts.calceSummonAdCount = () => readySummonsOf([Skill, Gear, Partner]);
