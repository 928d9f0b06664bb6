import { redDotCounts, UNLOCKSYS_ID } from "../core";
import { UnlockCtrl } from "../player";
import { MgrHero } from "./MgrHero";
import { MgrBreakMastery } from "./mastery/MgrBreakMastery";
import { MgrMastery } from "./mastery/MgrMastery";

/** What waits for the player on the heroes' page. */

redDotCounts.calcHeroEnhanceExpCount = () =>
	UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Hero) ? MgrHero.Instance.lvupEnableHeros().length : 0;

const countMastery = () => MgrMastery.Instance.getAffordableCount();
/** Points for it may come before the first hero has broken through. */
const countBreakMastery = () =>
	MgrHero.Instance.getBreakTotalNums() > 0 ? MgrBreakMastery.Instance.getAffordableCount() : 0;

redDotCounts.calceMasteryCommonCount = countMastery;
redDotCounts.calceMasteryBreakCount = countBreakMastery;
redDotCounts.calceMasteryCount = () => countMastery() + countBreakMastery();
