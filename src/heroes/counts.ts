import { ASSET_TYPE, NumberPlus, redDotCounts, SpecialGuideEnum as Step, WAYS } from "../core";
import { behind, UserData } from "../player";
import { MgrHero } from "./MgrHero";
import { MgrBreakMastery } from "./mastery/MgrBreakMastery";
import { MgrMastery } from "./mastery/MgrMastery";
import { MgrToy } from "./toys/MgrToy";
import { MgrTrait } from "./traits/MgrTrait";

/** What waits for the player on the heroes' page. */

redDotCounts.calcHeroEnhanceExpCount = behind(WAYS.raiseHero, () => MgrHero.Instance.getReadyToRise().length);

/** The hero's hand is free for a toy, or the cogs raise the one that he carries. */
redDotCounts.calcWornToy = behind([Step.TouchToyView], () => {
	const toys = MgrToy.Instance;
	const worn = toys.getEquipToyId();
	return toys.getToyData(worn) ? toys.getMaxLvCostCount(worn).count > 0 : toys.getToyCount() > 0;
});

/** Rolls that are worth a walk: a single one seldom brings anything. */
const A_FEW_ROLLS = 5;

/** The quirks pay for some rolls. Who keeps all that he has is left in peace. */
redDotCounts.calcTraits = behind([Step.TouchTraitToggle], () => {
	const price = A_FEW_ROLLS * MgrTrait.Instance.getCost();
	return price > 0 && NumberPlus.compare(UserData.Instance.getItem(ASSET_TYPE.Tailt), price);
});

const countMastery = () => MgrMastery.Instance.getAffordable().length;
/** Points for it may come before the first hero has broken through. */
const countBreakMastery = () =>
	MgrHero.Instance.getBreakTotalNums() > 0 ? MgrBreakMastery.Instance.getAffordable().length : 0;

redDotCounts.calceMasteryCommonCount = countMastery;
redDotCounts.calceMasteryBreakCount = countBreakMastery;
/** The first points come before the tab opens. */
redDotCounts.calceMasteryCount = behind([Step.TouchMasteryButton], () => countMastery() + countBreakMastery());
