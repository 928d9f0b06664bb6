import { PROP_TYPE } from "../../src/core";
import type { Tables } from "../../src/tables";

/**
 * What a light is made of. Slots of one kind belong together, whatever trait they hold. The names are language ids too,
 * so that they can be shown as they stand.
 */
export default {
	1: { kind: 1, name: "Wick", prop: PROP_TYPE.ATK },
	2: { kind: 2, name: "Wax", prop: PROP_TYPE.HP },
	3: { kind: 3, name: "Oil", prop: PROP_TYPE.SkillHurtAdd },
	4: { kind: 4, name: "Tinder", prop: PROP_TYPE.CriticalHitDamage },
	5: { kind: 5, name: "Glass", prop: PROP_TYPE.PartnerAtk },
} satisfies Tables["traitKind"];
