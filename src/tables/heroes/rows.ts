import { GAME_SPINE_PATH, HeroSource, IMAGE_ICON_PATH, PROP_TYPE, TOY_IMAGE_URL } from "../../core";
import {
	choice,
	flag,
	frame,
	key,
	language,
	list,
	number,
	optional,
	prefab,
	type RowOf,
	rowOf,
	skeleton,
	text,
	whole,
} from "../fields";

const icon = frame(IMAGE_ICON_PATH);
const quality = whole(1, 7);
const prop = choice(PROP_TYPE);

export const heroRow = {
	id: key,
	name: language,
	icon,
	/** The rig that shows the hero in views and in the squad. */
	uiAnim: skeleton(`${GAME_SPINE_PATH}/plimber`),
	/** The fighter when the hero leads. */
	viewUrl: prefab(),
	bulletId: rowOf("bullet"),
	speed: number(1),
	range: number(200),
	/** The hero's quality. */
	grade: quality,
	/** Highest level before the first break. */
	maxLevel: whole(1),
	skillId: rowOf("skill"),
	/** Hero level from which the skill is active. */
	skillUnlockLv: whole(1),
	/** Three lists read side by side: from level `unlockPropLvs[k]` on the hero adds `propValues[k]` to `props[k]`. */
	props: list(prop),
	unlockPropLvs: list(whole(2)),
	propValues: list(number()),
	unlockType: choice(HeroSource),
	/** The price in diamonds, or the id of the pass. */
	unlockCost: whole(),
	/** Percent of ATK that each break adds. */
	atkBreak: number(),
	/** The kind of plunder building the hero likes. */
	heroType: whole(1, 4),
	/** Attack in the squad at level 1, in percent of the leader's, and its growth per level. */
	atk: number(),
	atkUP: number(),
	/** Attacks per second in the squad. */
	aspd: number(),
};
export type HeroRow = RowOf<typeof heroRow>;

const masteryFields = {
	id: key,
	/** Row of the tree, from 1. */
	layer: whole(1),
	/** Nodes that must be complete before this one opens. */
	pre: list(whole(1)),
	propType: list(prop),
	/** What each level adds, side by side with `propType`. */
	propAdd: list(number()),
	maxLevel: whole(1),
	/** Price of a level in mastery points. */
	costSp: whole(1),
	/** A point that resets go back to. */
	resetLv: optional(flag),
	icon,
};
export const masteryRow = masteryFields;
export type MasteryRow = RowOf<typeof masteryRow>;
export const breakMasteryRow = {
	...masteryFields,
	/** What the first level adds. */
	propFirst: number(),
};
export type BreakMasteryRow = RowOf<typeof breakMasteryRow>;

/** Traits have one grade more than everything else. */
const traitGrade = whole(1, 8);
export const traitRow = { id: key, quality: traitGrade, propType: prop, propAdd: number() };
export type TraitRow = RowOf<typeof traitRow>;

/** The chance of a trait's quality, in millionths. */
export const traitLevelRow = { quality: traitGrade, rate: whole() };
export type TraitLevelRow = RowOf<typeof traitLevelRow>;

/** A kind of trait; several slots of one kind raise `prop`. */
export const traitKindRow = { kind: key, name: text, prop };
export type TraitKindRow = RowOf<typeof traitKindRow>;

/** A step of a kind's set bonus. */
export const traitComboRow = {
	id: key,
	kind: whole(1, 5),
	/** Slots of the kind that it takes. */
	count: whole(1, 5),
	value: number(),
};
export type TraitComboRow = RowOf<typeof traitComboRow>;

/** The price of a re-roll by the number of locked slots. */
export const traitCostRow = { cost: whole(1) };
export type TraitCostRow = RowOf<typeof traitCostRow>;

/** A toy in one quality; the next quality has the next id. */
export const toyRow = {
	id: key,
	quality,
	icon: frame(TOY_IMAGE_URL),
	name: language,
	heroId: rowOf("hero"),
	/** Percent added to the damage of that hero's skill. */
	skillUp: number(),
	maxStrengLevel: whole(1),
	/** Toys that a merge into the next quality takes, this one included; 0 for none. */
	qualityUp: whole(),
};
export type ToyRow = RowOf<typeof toyRow>;

/** A strengthen level of toys. */
export const toyLevelRow = {
	atkUp: number(),
	hpUp: number(),
	/** Toy chips to the next level. */
	costNum: whole(),
};
export type ToyLevelRow = RowOf<typeof toyLevelRow>;

/** An attribute that new toys may carry: its value at level 1 and its growth. */
export const toyPropRow = { propUp: number(), propLevelUp: number() };
export type ToyPropRow = RowOf<typeof toyPropRow>;
