import { badgeCount, SpecialGuideEnum, WAYS } from "../core";
import { helps } from "../player";
import { MgrHero } from "./MgrHero";

helps.heroes = {
	count: () => badgeCount("calcHeroEnhanceExpCount"),
	worth: () => MgrHero.Instance.getBestToRise()?.growth ?? 0,
	way() {
		const { id = 0 } = MgrHero.Instance.getBestToRise() ?? {};
		return MgrHero.Instance.isCanBreak(id) ? [...WAYS.raiseHero, SpecialGuideEnum.TouchBreakButton] : WAYS.raiseHero;
	},
};
