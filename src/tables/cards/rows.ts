import { GAME_SKILL_PATH, GEAR_TYPE, IMAGE_ICON_PATH, PROP_TYPE, SKILL_FIRE_TYPE, SKILL_TYPE } from "../../core";
import {
	amount,
	choice,
	effect,
	frame,
	key,
	language,
	list,
	number,
	optional,
	prefab,
	type RowOf,
	rowOf,
	sound,
	whole,
	withGaps,
} from "../fields";

const icon = frame(IMAGE_ICON_PATH);
const quality = whole(1, 7);

/** What the readers add: the card that merging this one yields, −1 for none. */
interface Merging {
	readonly next: number;
}

export const gearRow = {
	id: key,
	type: choice(GEAR_TYPE),
	quality,
	/** Weight in the summon. */
	rate: whole(),
	/** Bonus of the worn gear at level 1, and its growth per level. */
	equip: amount,
	equipUP: amount,
	icon,
	name: language,
};
export type GearRow = RowOf<typeof gearRow>;
export type GearInfo = GearRow & Merging;

/** A level of all cards of one quality, for gear, partners and skills alike. */
export const cardLevelRow = {
	/** Copies to the next level; 0 at the top. */
	cost: whole(),
	/** Bonus of an owned card at this level. */
	owned: amount,
};
export type CardLevelRow = RowOf<typeof cardLevelRow>;

export const partnerRow = {
	id: key,
	quality,
	/** Weight in the summon. */
	rate: whole(),
	/** Attack at level 1 in percent of the hero's, and its growth per level. */
	atk: amount,
	atkUP: amount,
	/** Attacks per second. */
	aspd: number(),
	/** Tags that relics and treasures look for. */
	flg: list(rowOf("partnerTag")),
	viewUrl: prefab(),
	bulletId: rowOf("bullet"),
	icon,
	name: language,
};
export type PartnerRow = RowOf<typeof partnerRow>;
export type PartnerInfo = PartnerRow & Merging;

export const partnerTagRow = { name: language };
export type PartnerTagRow = RowOf<typeof partnerTagRow>;

export const skillRow = {
	id: key,
	type: choice(SKILL_TYPE),
	quality,
	/** What the skill's value stands for. */
	baseProp: choice([PROP_TYPE.ATK, PROP_TYPE.ASPD, PROP_TYPE.BuffAspd]),
	/** The value at level 1, and its growth per level. */
	baseValue: number(),
	upValue: number(),
	/** Seconds. */
	cd: number(),
	duration: number(),
	/** Hits over the duration. */
	tiggerCnt: whole(),
	bulletType: choice(SKILL_FIRE_TYPE),
	/** The bullet it shoots, or the helper that a summoning skill calls; 0 for none. */
	fireId: whole(),
	/** The prefab of blessings and scripted skills. */
	skilPrefab: optional(prefab(GAME_SKILL_PATH)),
	/** How far it reaches, for scripted skills; below 0 it picks its targets behind the strike too. */
	range: optional(number(Number.NEGATIVE_INFINITY)),
	fireSound: optional(sound),
	bombSound: optional(sound),
	/** Clips of the blast and of each hit. */
	expEffect: optional(effect),
	HurtEffect: optional(effect),
	icon,
	name: language,
	/** As `SkillCfg.getDesc` fills it. */
	desc: withGaps("value", "duration", "count"),
};
export type SkillRow = RowOf<typeof skillRow>;
/** Only cards have a `next`. */
export type SkillInfo = SkillRow & Partial<Merging>;
