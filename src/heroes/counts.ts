import { redDotCounts, UNLOCKSYS_ID } from "../core";
import { UnlockCtrl } from "../player";
import { MgrHero } from "./MgrHero";
import { MgrBreakMastery } from "./mastery/MgrBreakMastery";
import { MgrMastery } from "./mastery/MgrMastery";
import { MgrToy } from "./toys/MgrToy";

/** What waits for the player on the heroes' page. */

/** Who waits for a break counts only when it can be paid: shards would be lost on him. */
redDotCounts.calcHeroEnhanceExpCount = () => {
	const heroes = MgrHero.Instance;
	if (!UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Hero)) return 0;
	const growing = heroes.lvupEnableHeros().filter((id) => !heroes.isAtLimit(id));
	return growing.length + heroes.getReadyToBreak().length;
};

/** The cogs in hand raise the toy that the hero carries. */
redDotCounts.calcWornToy = () => {
	const toy = MgrToy.Instance.getEquipToyId();
	const isWorn = UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Toy) && MgrToy.Instance.getToyData(toy) !== null;
	return isWorn && MgrToy.Instance.getMaxLvCostCount(toy).count > 0;
};

const countMastery = () => MgrMastery.Instance.getAffordableCount();
/** Points for it may come before the first hero has broken through. */
const countBreakMastery = () =>
	MgrHero.Instance.getBreakTotalNums() > 0 ? MgrBreakMastery.Instance.getAffordableCount() : 0;

redDotCounts.calceMasteryCommonCount = countMastery;
redDotCounts.calceMasteryBreakCount = countBreakMastery;
/** The first points come before the tab opens. */
redDotCounts.calceMasteryCount = () =>
	UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Mastery) ? countMastery() + countBreakMastery() : 0;
