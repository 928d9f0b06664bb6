/*
 * Turns the list of card sets into the collection table. A set names its cards by key; `row` looks
 * them up among the cards of the set's kind and stores their ids, and its position in the list
 * becomes its own id.
 */
import { COLLECTION_TYPE, PROP_TYPE } from "../../src/core";
import type { CollectionRow, Tables } from "../../src/tables";
import { type Entry, gear, partners, skillCards } from "../world";

const { Gear, Skill, Partner } = COLLECTION_TYPE;
const { ATK, HP, CoinAdd, CriticalHitDamage, SkillHurtAdd, PartnerAtk, BossDamageAmount, NormalAtk } = PROP_TYPE;

/**
 * Where the keys of a set are looked up. The type asks for a list for each kind, so a new kind
 * doesn't compile until it has one.
 */
const cards: Readonly<Record<COLLECTION_TYPE, readonly Entry[]>> = {
	[Gear]: gear,
	[Skill]: skillCards,
	[Partner]: partners,
};

/**
 * Sets of cards that belong together. A set counts as high as its lowest card, so a set asks for the cards that nobody
 * wears any more. Each level adds `bonus` to the attribute.
 */
const sets: readonly (readonly [name: string, type: COLLECTION_TYPE, cards: string, prop: PROP_TYPE, bonus: number])[] =
	[
		["kitchen", Gear, "ladle apron potlid", HP, 1.5],
		["camping", Gear, "matchstick hatchet woolly", ATK, 1],
		["firstday", Gear, "shortsword leather barrel", ATK, 1],
		["nightshift", Gear, "fork snuffer raincoat", CoinAdd, 1],
		["overgrown", Gear, "thornblade mossmail", HP, 2],
		["jingling", Gear, "bellhammer chainmail", ATK, 1.5],
		["coldfeet", Gear, "icicle frostcloak", CriticalHitDamage, 2],
		["lightson", Gear, "lampmace lampplate", ATK, 2],
		["dustywings", Gear, "moonsickle mothrobe", NormalAtk, 2],
		["woundup", Gear, "clockblade clockmail", ATK, 2.5],
		["morning", Gear, "sunblade firstlight sunplate everflame", ATK, 5],

		["handy", Skill, "candledrop pebbles", ATK, 1],
		["brigade", Skill, "stomp gunner piggyback bomber", SkillHurtAdd, 1.5],
		["weather", Skill, "thunder rocks quake blizzard", SkillHurtAdd, 2],
		["playingwithfire", Skill, "arrows bomb firefield", ATK, 1.5],
		["strangers", Skill, "frenzy eye spirit", CriticalHitDamage, 3],
		["toolbox", Skill, "hammer cuts", BossDamageAmount, 2],
		["skywards", Skill, "sunlance comets phoenix", ATK, 5],

		["campfire", Partner, "badger sparrow stub", PartnerAtk, 1],
		["furclub", Partner, "hedgehog rabbit fox mole", PartnerAtk, 1.5],
		["swimmers", Partner, "frog jelly heron", HP, 3],
		["market", Partner, "mage baker tinker", CoinAdd, 2],
		["slowfood", Partner, "snail golem bear", BossDamageAmount, 3],
		["moonlight", Partner, "owl stag moonhare", ATK, 4],
	];

/**
 * Ids are positions counted from 1: "kitchen" is 1 and "handy", after eleven sets of gear, is 12.
 * A set put in anywhere but at the end shifts the ids of all that follow.
 */
function row(index: number): CollectionRow {
	// Keys are split at single spaces and sought only among cards of this set's kind. A key that
	// isn't found there, or a doubled space, throws while the table loads.
	const [name, type, keys, prop, addBaseValue] = sets[index];
	return {
		id: index + 1,
		type,
		ids: keys.split(" ").map((key) => cards[type].find((card) => card.key === key)!.id),
		prop,
		addBaseValue,
		name: `collection_${name}`,
	};
}

export default Object.fromEntries(sets.map((_set, index) => [index + 1, row(index)])) satisfies Tables["collection"];
