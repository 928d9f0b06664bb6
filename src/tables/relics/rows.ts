import { COLLECTION_TYPE, IMAGE_ICON_PATH, PROP_TYPE } from "../../core";
import {
	amount,
	choice,
	componentName,
	description,
	frame,
	key,
	language,
	list,
	number,
	pair,
	type RowOf,
	rowOf,
	rowOrNone,
	whole,
} from "../fields";

const icon = frame(IMAGE_ICON_PATH);
const prop = choice(PROP_TYPE);

/** What relics and treasures share: a bonus for owning them and an effect in battle while equipped. */
const relicFields = {
	id: key,
	maxLevel: whole(1),
	/** Component that carries out the effect. */
	effect: componentName,
	/** Strength of the effect at level 1, and its growth per level: below 0 where it stands for a wait. */
	effectValue: number(),
	effectUp: number(Number.NEGATIVE_INFINITY),
	/** What the component reads, such as a partner's tag and how many of them it takes. */
	effectParams: list(number()),
	/** The skill that the effect changes, 0 for none. */
	skillId: rowOrNone("skill"),
	icon,
	name: language,
	desc: description,
};

export const relicRow = {
	...relicFields,
	type: whole(1, 7),
	/** A type that must be complete before this relic can be found, 0 for none. */
	pre: whole(0, 7),
	/** Weight in a find. */
	rate: whole(),
	/** Bonus for owning it at level 1, its growth per level, and the attributes that get it. */
	owned: amount,
	ownedUP: amount,
	props: list(prop),
};
export type RelicRow = RowOf<typeof relicRow>;

/** A find, by the number of relics already found. */
export const relicCostRow = {
	/** Forks. */
	cost: amount,
	/** The relics it draws from; empty for all that may be found. */
	relicId: list(whole(1, 28)),
};
export type RelicCostRow = RowOf<typeof relicCostRow>;

export const treasureRow = {
	...relicFields,
	type: whole(1, 6),
	/** Bonuses for owning it at level 1, and their growth per level. */
	ownedHp: amount,
	ownedHpUP: amount,
	ownedAtk: amount,
	ownedAtkUP: amount,
};
export type TreasureRow = RowOf<typeof treasureRow>;

/** "item|amount" for everything that is paid. */
const price = list(pair(rowOf("assets"), amount));

export const treasureCostRow = { costNum: price };
export type TreasureCostRow = RowOf<typeof treasureCostRow>;

/** The price from this level to the next. */
export const treasureLevelRow = { cost: price };
export type TreasureLevelRow = RowOf<typeof treasureLevelRow>;

/** Where rings come from; a ring that a player finds has an id of its own, origin × 1000 + n. */
export const ringRow = {
	id: key,
	quality: whole(2, 7),
	/** Weight among the origins of its quality. */
	rate: whole(),
	skillID: rowOf("skill"),
	/** Bonus of that skill in percent, and its growth per ring level. */
	skillUP: number(),
	skillUPLevel: number(),
	icon,
	name: language,
};
export type RingRow = RowOf<typeof ringRow>;

/** Bonus in percent of a ring of a quality, by ring level and strengthen level together. */
export const ringLevelRow = { atkUP: number(), hpUP: number() };
export type RingLevelRow = RowOf<typeof ringLevelRow>;

/** Ring chips by strengthen level, from 0: to the next level, and back for a salvaged ring. */
export const ringQualityLevelRow = { costNum: whole(), breakNum: whole() };
export type RingQualityLevelRow = RowOf<typeof ringQualityLevelRow>;

/** A set of cards that raises an attribute. */
export const collectionRow = {
	id: key,
	type: choice(COLLECTION_TYPE),
	/** Gear, skills or partners, by `type`. */
	ids: list(rowOf("assets")),
	prop,
	/** Bonus per level of the collection. */
	addBaseValue: number(),
	name: language,
};
export type CollectionRow = RowOf<typeof collectionRow>;
