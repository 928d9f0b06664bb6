import { badgeCount, WAYS } from "../core";
import { helps } from "../player";
import { MgrHero } from "./MgrHero";

helps.heroes = {
	count: () => badgeCount("calcHeroEnhanceExpCount"),
	worth: () => MgrHero.Instance.getGrowth(),
	way: () => WAYS.raiseHero,
};
