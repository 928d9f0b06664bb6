import { heroStrength } from "../../content/tables/curves/skills";
import levelUnlock from "../../content/tables/levelUnlock";
import toyStrengLevel from "../../content/tables/toyStrengLevel";
import { PROP_TYPE, UNLOCKSYS_ID } from "../../src/core";
import { collect, type Modifier } from "./cards";
import * as plan from "./plan";
import { train } from "./training";

/** What a hero has of his collections on some day, whatever he bought with coins. */
export interface Strength {
	/** Factor of an attribute whose modifiers multiply. */
	factor(prop: PROP_TYPE): number;
	/** Sum of the modifiers of all others. */
	sum(prop: PROP_TYPE): number;
	/** Damage of partners and skills in a second, in hero attacks. */
	readonly partners: number;
	readonly skills: number;
}

/** Places for partners or skills that are open at a campaign level. */
function slots(first: UNLOCKSYS_ID, last: UNLOCKSYS_ID, level: number): number {
	return Object.values(levelUnlock).filter(
		({ type, unlockValue }) => type >= first && type <= last && unlockValue <= level,
	).length;
}

export function heroesOwned(day: number): number {
	return Math.min(16, Math.max(1, Math.floor(plan.heroes(day))));
}

const known = new Map<string, Strength>();

/** Worked out once for days that hardly differ and levels with the same places for cards. */
export function strengthAt(day: number, level: number): Strength {
	const partnerSlots = slots(UNLOCKSYS_ID.Partner, UNLOCKSYS_ID.PartnerCol5, level);
	const skillSlots = slots(UNLOCKSYS_ID.Skill, UNLOCKSYS_ID.SkillCol6, level);
	const step = Math.round(50 * Math.log(Math.max(day, 1 / 1440)));
	const key = [step, partnerSlots, skillSlots].join();
	if (!known.has(key)) known.set(key, workOut(Math.exp(step / 50), partnerSlots, skillSlots));
	return known.get(key)!;
}

/** Traits, the toy, relics, treasures and rings: each a source of its own. */
function scheduledModifiers(day: number): Modifier[] {
	const toy = toyStrengLevel[Math.min(50, Math.max(1, Math.round(plan.toyLevel(day))))];
	const slow = [plan.relicPercent(day), plan.treasurePercent(day), plan.ringPercent(day)];
	return [
		[PROP_TYPE.ATK, plan.traitPercent(day)],
		[PROP_TYPE.ATK, day >= 1 ? toy.atkUp : 0],
		[PROP_TYPE.HP, day >= 1 ? toy.hpUp : 0],
		...slow.flatMap((percent): Modifier[] => [
			[PROP_TYPE.ATK, percent],
			[PROP_TYPE.HP, percent],
		]),
	];
}

function workOut(day: number, partnerSlots: number, skillSlots: number): Strength {
	const cards = collect(plan.cardsDrawn(day));
	const training = train(plan.shards(day), heroesOwned(day));
	const modifiers = [...cards.modifiers, ...training.modifiers, ...scheduledModifiers(day)];
	const of = (prop: PROP_TYPE) => modifiers.filter(([type]) => type === prop).map(([, value]) => value);
	const sum = (prop: PROP_TYPE) => of(prop).reduce((all, value) => all + value, 0);
	return {
		factor: (prop) => of(prop).reduce((all, value) => all * (1 + value / 100), 1),
		sum,
		partners: cards.partnerStrength(partnerSlots),
		skills: heroStrength[0] + cards.skillStrength(skillSlots),
	};
}
