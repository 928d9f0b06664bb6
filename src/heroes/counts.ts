import { ASSET_TYPE, NumberPlus, redDotCounts, UNLOCKSYS_ID } from "../core";
import { UnlockCtrl, UserData } from "../player";
import { MgrHero } from "./MgrHero";
import { MgrBreakMastery } from "./mastery/MgrBreakMastery";
import { MgrMastery } from "./mastery/MgrMastery";
import { MgrToy } from "./toys/MgrToy";
import { MgrTrait } from "./traits/MgrTrait";

/** What waits for the player on the heroes' page. */

redDotCounts.calcHeroEnhanceExpCount = () =>
	UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Hero) ? MgrHero.Instance.getReadyToRise().length : 0;

/** The hero's hand is free for a toy, or the cogs raise the one that he carries. */
redDotCounts.calcWornToy = () => {
	const toys = MgrToy.Instance;
	if (!UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Toy)) return 0;
	const worn = toys.getEquipToyId();
	return toys.getToyData(worn) ? toys.getMaxLvCostCount(worn).count > 0 : toys.getToyCount() > 0;
};

/** Rolls that are worth a walk: a single one seldom brings anything. */
const A_FEW_ROLLS = 5;

/** The quirks pay for some rolls. Who keeps all that he has is left in peace. */
redDotCounts.calcTraits = () => {
	const price = A_FEW_ROLLS * MgrTrait.Instance.getCost();
	const quirks = UserData.Instance.getItem(ASSET_TYPE.Tailt);
	return UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Trait) && price > 0 && NumberPlus.compare(quirks, price);
};

const countMastery = () => MgrMastery.Instance.getAffordable().length;
/** Points for it may come before the first hero has broken through. */
const countBreakMastery = () =>
	MgrHero.Instance.getBreakTotalNums() > 0 ? MgrBreakMastery.Instance.getAffordable().length : 0;

redDotCounts.calceMasteryCommonCount = countMastery;
redDotCounts.calceMasteryBreakCount = countBreakMastery;
/** The first points come before the tab opens. */
redDotCounts.calceMasteryCount = () =>
	UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Mastery) ? countMastery() + countBreakMastery() : 0;
