import { redDotCounts, SUMMON_TYPE, UNLOCKSYS_ID } from "../core";
import { MgrUser } from "../player";
import { MgrPass } from "./pass/MgrPass";
import { MgrShop } from "./shop/MgrShop";
import { MgrSummon } from "./summon/MgrSummon";
import { poolOf, pools } from "./summon/pools";

const { Skill, Gear, Partner, Toy } = SUMMON_TYPE;

/** Summons for videos that can be had now. */
function readySummons(type: SUMMON_TYPE): number {
	const pool = poolOf(type);
	const isReady = MgrUser.Instance.isUnlock(pools[pool].system) && MgrSummon.Instance.getAdCd(pool) <= 0;
	return isReady ? MgrSummon.Instance.getAdCount(pool) : 0;
}

function readySummonsOf(types: readonly SUMMON_TYPE[]): number {
	return types.reduce((sum, type) => sum + readySummons(type), 0);
}

function isShopOpen(): boolean {
	return MgrUser.Instance.isUnlock(UNLOCKSYS_ID.Shop);
}

redDotCounts.calcSummonItemCount = readySummons;
redDotCounts.calceSummonAdCount = () => readySummonsOf([Skill, Gear, Partner]);

/** Today's present comes first; the videos wait until it is taken. */
redDotCounts.calceShopCount = () => isShopOpen() && MgrShop.Instance.getFreeEnable();
redDotCounts.calceMenuShopAdCount = () =>
	isShopOpen() && !MgrShop.Instance.getFreeEnable() ? readySummonsOf([Skill, Gear, Partner, Toy]) : 0;

/** Rewards of the pass that wait. */
redDotCounts.calcPassCount = () => {
	const { premiumActive } = MgrPass.Instance;
	const levels = Object.values(MgrPass.Instance.getAllLevelData());
	const normal = levels.filter(({ normalReceived }) => !normalReceived).length;
	const premium = premiumActive ? levels.filter(({ premiumReceived }) => !premiumReceived).length : 0;
	return normal + premium + MgrPass.Instance.getExtralReceiveCount();
};
