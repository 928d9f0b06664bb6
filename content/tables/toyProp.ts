import { PROP_TYPE } from "../../src/core";
import type { Tables } from "../../src/tables";

/**
 * Three of these hide in every new toy and come out as its quality rises, so a plain toy with the right three is worth
 * keeping. Percent at level 1 and for each further level.
 */
export default {
	[PROP_TYPE.ATK]: { propUp: 3, propLevelUp: 0.6 },
	[PROP_TYPE.HP]: { propUp: 4, propLevelUp: 0.8 },
	[PROP_TYPE.HPRecovery]: { propUp: 5, propLevelUp: 1 },
	[PROP_TYPE.CriticalHitDamage]: { propUp: 6, propLevelUp: 1.5 },
	[PROP_TYPE.CoinAdd]: { propUp: 4, propLevelUp: 0.8 },
	[PROP_TYPE.SkillHurtAdd]: { propUp: 3, propLevelUp: 0.7 },
	[PROP_TYPE.BossDamageAmount]: { propUp: 3, propLevelUp: 0.6 },
	[PROP_TYPE.HeroExpAdd]: { propUp: 4, propLevelUp: 0.5 },
	[PROP_TYPE.NormalAtk]: { propUp: 3, propLevelUp: 0.7 },
	[PROP_TYPE.PartnerAtk]: { propUp: 4, propLevelUp: 0.8 },
} satisfies Tables["toyProp"];
