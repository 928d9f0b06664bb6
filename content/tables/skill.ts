/*
 * Builds the skill table from the heroes' own skills and the skill cards. `row` joins each entry
 * with its plan of timing, shots and effects, and `percentPerHit` turns plan and quality into the
 * figure for one hit. Strength is set per second, so a longer cooldown or fewer hits make a single
 * hit bigger and leave the total as it was. Buffs leave that path and take a fixed value. The ring
 * table reads `bulletType` and `baseValue` from the finished rows.
 */
import { PROP_TYPE, SKILL_FIRE_TYPE, SKILL_TYPE } from "../../src/core";
import type { SkillRow, Tables } from "../../src/tables";
import { bullets, heroSkills, nameId, type SkillEntry, skillCards } from "../world";
import { planFor, rounded } from "./curves/curve";
import { cardStrength, heroStrength, skillGrowth } from "./curves/skills";

/**
 * Tuning of one skill. `cd`, `duration`, `count`, `hits` and `share` shape the damage; the sounds
 * and effects are passed on to the row as they are.
 */
interface Plan {
	/**
	 * Seconds, as strength is counted per second. The cycle is `cd` plus `duration`, so the two
	 * are added and not overlapped.
	 */
	readonly cd: number;
	readonly duration: number;
	/** Shots, strikes or drops of one release. */
	readonly count: number;
	/** How many strikes a boss takes of one release, where that isn't `count`. */
	readonly hits?: number;
	/** Above or below what its quality stands for: less for skills that strike everybody. */
	readonly share?: number;
	/** Reach of a strike to both sides; −1 for the whole screen. */
	readonly range?: number;
	/**
	 * These four are optional, and a name left out leaves its column out of the row.
	 */
	readonly fireSound?: string;
	readonly bombSound?: string;
	readonly expEffect?: string;
	readonly HurtEffect?: string;
}

/**
 * Setting `hits` changes the damage of a hit but not the number of shots: gunner still releases 3,
 * while its cycle's damage is split over 9.
 */
const plans: Readonly<Record<string, Plan>> = {
	// heroes' own
	sparkburst: { cd: 6, duration: 0.9, count: 3 },
	hotcoals: { cd: 8, duration: 2, count: 5, share: 0.9 },
	downpour: { cd: 9, duration: 3, count: 8, share: 0.9 },
	snapdragon: {
		cd: 9,
		duration: 4,
		count: 8,
		range: 40,
		fireSound: "snap",
		bombSound: "hit_blunt",
		expEffect: "leaf",
		HurtEffect: "leaf",
	},
	stampede: {
		cd: 11,
		duration: 2.5,
		count: 8,
		hits: 1,
		share: 0.8,
		range: 50,
		fireSound: "stampede",
		bombSound: "hit_soft",
		HurtEffect: "stone",
	},
	brambles: {
		cd: 7,
		duration: 1,
		count: 1,
		range: 130,
		fireSound: "spell_leaf",
		bombSound: "hit_blade",
		HurtEffect: "leaf",
	},
	chop: { cd: 6, duration: 0.6, count: 1, range: 340, share: 0.9, fireSound: "slash", HurtEffect: "lianqie" },
	swordflight: { cd: 10, duration: 4, count: 8, range: 330, share: 0.7, fireSound: "slash", HurtEffect: "lianqie" },
	peal: {
		cd: 8,
		duration: 0.8,
		count: 1,
		range: 380,
		share: 0.75,
		fireSound: "chime",
		bombSound: "boom",
		HurtEffect: "glow",
	},
	starfall: {
		cd: 9,
		duration: 3,
		count: 7,
		range: 100,
		fireSound: "spell_star",
		bombSound: "boom",
		expEffect: "explosion1",
		HurtEffect: "star",
	},
	beacon: { cd: 8, duration: 1.5, count: 4, share: 0.9 },
	willowisp: { cd: 9, duration: 1.2, count: 3 },
	venom: {
		cd: 9,
		duration: 3,
		count: 6,
		range: 170,
		share: 0.8,
		fireSound: "throw",
		bombSound: "splash",
		HurtEffect: "venom",
	},
	royalfire: { cd: 8, duration: 2, count: 4, share: 0.9 },
	moondust: { cd: 7, duration: 2, count: 6, share: 0.9 },
	daybreak: { cd: 10, duration: 2.5, count: 5, share: 0.9 },

	// cards
	candledrop: { cd: 7, duration: 1.5, count: 3 },
	pebbles: { cd: 6, duration: 2, count: 6 },
	stomp: {
		cd: 8,
		duration: 2,
		count: 3,
		range: 90,
		fireSound: "throw",
		expEffect: "stone",
		HurtEffect: "stone",
	},
	frenzy: { cd: 14, duration: 7, count: 1 },
	arrows: { cd: 7, duration: 2, count: 5 },
	thunder: { cd: 7, duration: 0.6, count: 1, range: 90, fireSound: "thunder", HurtEffect: "bolt" },
	hammer: { cd: 9, duration: 1.2, count: 1, range: 140, fireSound: "stomp", expEffect: "stone", HurtEffect: "stone" },
	gunner: { cd: 10, duration: 3, count: 3, hits: 9, range: 30, fireSound: "pop", HurtEffect: "normal_attack" },
	piggyback: { cd: 9, duration: 1.5, count: 3, bombSound: "charge" },
	rocks: {
		cd: 9,
		duration: 3,
		count: 7,
		range: 100,
		fireSound: "rumble",
		bombSound: "hit_blunt",
		expEffect: "stone",
		HurtEffect: "stone",
	},
	bomb: { cd: 10, duration: 1.5, count: 1, range: 230, fireSound: "throw", HurtEffect: "fire" },
	bomber: {
		cd: 12,
		duration: 2.5,
		count: 8,
		hits: 5,
		range: 110,
		fireSound: "blow",
		bombSound: "boom",
		HurtEffect: "fire",
	},
	firefield: {
		cd: 10,
		duration: 3,
		count: 6,
		range: 130,
		fireSound: "spell_fire",
		bombSound: "hit_fire",
		HurtEffect: "fire",
	},
	eye: {
		cd: 10,
		duration: 1.5,
		count: 1,
		range: 330,
		fireSound: "genie",
		bombSound: "spell_light",
		HurtEffect: "night",
	},
	quake: { cd: 11, duration: 1.2, count: 1, range: 420, share: 0.9, fireSound: "rumble", HurtEffect: "stone" },
	cuts: { cd: 10, duration: 2.5, count: 10, hits: 11, range: 360, share: 0.9, fireSound: "slash" },
	blizzard: { cd: 12, duration: 4, count: 8, range: -1, share: 0.8, fireSound: "wind", HurtEffect: "ice" },
	spirit: { cd: 12, duration: 8, count: 16, hits: 18, share: 1.1, fireSound: "genie", HurtEffect: "night" },
	sunlance: { cd: 8, duration: 2, count: 6 },
	comets: { cd: 9, duration: 2.4, count: 6, share: 1.1 },
	phoenix: { cd: 12, duration: 2, count: 3, share: 1.2 },
};

/**
 * Keyed by the `acts` of a skill entry, so a new way of acting needs a line here.
 */
const fireTypes = {
	bullet: SKILL_FIRE_TYPE.Bullet,
	script: SKILL_FIRE_TYPE.Script,
	buff: SKILL_FIRE_TYPE.Buff,
	summon: SKILL_FIRE_TYPE.Summon,
} as const;

/** What a release does to one enemy follows from the strength per second and the length of the cycle. */
function percentPerHit(strength: number, { cd, duration, count, hits = count, share = 1 }: Plan): number {
	// At strength 1, sparkburst has a cycle of 6 + 0.9 seconds and 3 hits: 100 × 6.9 / 3 = 230
	// percent each. Stampede counts a single hit: 100 × 0.8 × 13.5 / 1 = 1080.
	return rounded((100 * strength * share * (cd + duration)) / hits, 2);
}

/**
 * The type comes from the caller, since it depends on the list that the skill stands in, and it
 * decides both the strength curve and whether `upValue` is more than 0.
 */
function row(skill: SkillEntry, type: SKILL_TYPE): SkillRow {
	const plan = planFor(plans, skill);
	// Both curves start at quality 1, hence the index one lower further down.
	const strengths = type === SKILL_TYPE.Hero ? heroStrength : cardStrength;
	const quickens = skill.acts === "buff";
	// A buff raises `BuffAspd` by a fixed figure, so quality, `hits` and `share` have no say in
	// its value; its `cd`, `duration` and `count` still reach the row.
	const value = quickens ? 0.5 : percentPerHit(strengths[skill.quality - 1], plan);
	const { cd, duration, count, range, fireSound, bombSound, expEffect, HurtEffect } = plan;
	// Scripts and buffs ask for a prefab named after the id, so a changed id also changes the
	// prefab that the row asks for.
	const isScripted = skill.acts === "script" || quickens;
	// A skill that doesn't summon and has no bullet of its own key gets `fireId` 0. `range` is
	// compared with undefined, so that a reach of 0 would be kept, while an empty sound or effect
	// name is dropped.
	return {
		id: skill.id,
		type,
		quality: skill.quality,
		baseProp: quickens ? PROP_TYPE.BuffAspd : PROP_TYPE.ATK,
		baseValue: value,
		upValue: type === SKILL_TYPE.Hero ? 0 : rounded(value * skillGrowth),
		cd,
		duration,
		tiggerCnt: count,
		bulletType: fireTypes[skill.acts],
		// A summoning skill calls the helper that carries its own id.
		fireId: skill.acts === "summon" ? skill.id : (bullets.find(({ key }) => key === skill.key)?.id ?? 0),
		...(isScripted && { skilPrefab: `skill${skill.id}` }),
		...(range !== undefined && { range }),
		...(fireSound && { fireSound }),
		...(bombSound && { bombSound }),
		...(expEffect && { expEffect }),
		...(HurtEffect && { HurtEffect }),
		icon: nameId("skill", skill),
		name: nameId("skill", skill),
		desc: `${nameId("skill", skill)}_desc`,
	};
}

/**
 * Ids must differ across both lists, or a card would replace the hero skill of the same id. Each
 * card gets the type `Summon`, whether or not it acts by summoning.
 */
export default Object.fromEntries([
	...heroSkills.map((skill) => [skill.id, row(skill, SKILL_TYPE.Hero)] as const),
	...skillCards.map((skill) => [skill.id, row(skill, SKILL_TYPE.Summon)] as const),
]) satisfies Tables["skill"];
