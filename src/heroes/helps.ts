import { ASSET_TYPE, badgeCount, SpecialGuideEnum, WAYS } from "../core";
import { helps, UserData } from "../player";
import { MgrHero } from "./MgrHero";

/** What is learned with a few points. */
const MASTERY = 0.02;

helps.masteries = {
	/** The points that are left for it. */
	count: () => (badgeCount("calceMasteryCommonCount") > 0 ? UserData.Instance.getItem(ASSET_TYPE.Sp) : 0),
	worth: () => MASTERY,
	way: () => WAYS.learnMastery,
};
helps.heroes = {
	/** The shards that are left for it; a break takes none. */
	count() {
		const canRise = badgeCount("calcHeroEnhanceExpCount") > 0;
		return canRise ? Math.max(1, Number(UserData.Instance.getItem(ASSET_TYPE.SlimeExp))) : 0;
	},
	worth: () => MgrHero.Instance.getBestToRise()?.growth ?? 0,
	way() {
		const { id = 0 } = MgrHero.Instance.getBestToRise() ?? {};
		return MgrHero.Instance.isCanBreak(id) ? [...WAYS.raiseHero, SpecialGuideEnum.TouchBreakButton] : WAYS.raiseHero;
	},
};
