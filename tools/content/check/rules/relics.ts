/*
 * Checks relics, treasures, rings and collections, mostly for whole sets and for prices at each
 * stage. Relics are the intricate part, because the cost rows also decide which relics can be
 * drawn after how many finds. Treasure prices come from two tables and are flattened into one list
 * before they are judged. Collections look up their cards in the table that belongs to their type.
 */
import { COLLECTION_TYPE, SKILL_TYPE } from "../../../../src/core";
import type { Tables } from "../../../../src/tables";
import { count, every, isExactly, keysOf, type Rules, repeated, rowsOf, span } from "./rule";

/** The level from which the last step up starts. */
const lastStep = (maxLevel: number) => Math.max(1, maxLevel - 1);

/**
 * The rule on highest levels looks up the step before the top: a maxLevel of 5 needs a row for 4,
 * and a maxLevel of 1 still needs row 1. A type without any level rows fails instead of throwing.
 */
export const relicRules: Rules = {
	"there are four relics of each of seven types": ({ relic }) =>
		span(1, 7).filter((type) => count(rowsOf(relic), (row) => row.type === type) !== 4),
	"there is a price for 0 to 27 relics found": ({ relicCost }) => isExactly(relicCost, span(0, 27)),
	"each find has something to draw": ({ relic, relicCost }) => {
		// Relics that cost rows from this position on name for themselves. Position and number of
		// finds agree because the keys run from 0 without gaps, as the rule above demands.
		const held = (from: number) =>
			rowsOf(relicCost)
				.slice(from)
				.flatMap(({ relicId }) => relicId);
		// A row with its own list needs those relics to exist. A row without one draws from what
		// no later row holds, and that must outnumber the finds so far: with 28 relics and two
		// held for later, 26 > 10 passes at 10 finds.
		return every(relicCost, ({ relicId }, found) =>
			relicId.length
				? relicId.every((id) => id in relic)
				: count(keysOf(relic), (id) => !held(found).includes(id)) > found,
		);
	},
	"every step up to a relic's highest level has a price": ({ relic, relicLevel }) =>
		every(relic, ({ type, maxLevel }) => lastStep(maxLevel) in (relicLevel[type] ?? {})),
	"no relic waits for its own type": ({ relic }) => every(relic, ({ pre, type }) => pre !== type),
};

/**
 * Each price keeps the id of its treasure, so that a faulty one can be traced back. A treasure
 * comes up once for its cost and once for each level.
 */
const pricesOf = ({ treasureCost, treasureLevel }: Tables) => [
	...Object.entries(treasureCost).map(([id, { costNum }]) => ({ id, price: costNum })),
	...Object.entries(treasureLevel).flatMap(([id, levels]) => rowsOf(levels).map(({ cost }) => ({ id, price: cost }))),
];

export const treasureRules: Rules = {
	"there are four treasures of each of six types": ({ treasure }) =>
		span(1, 6).filter((type) => count(rowsOf(treasure), (row) => row.type === type) !== 4),
	"treasures of a type stand together": ({ treasure }) => {
		const types = rowsOf(treasure).map(({ type }) => type);
		// Keeps the type where a run starts, so that a type with two runs shows up twice: 1, 1, 2,
		// 1 becomes 1, 2, 1 and reports 1.
		return repeated(types.filter((type, index) => type !== types[index - 1]));
	},
	"every treasure has a price": ({ treasure, treasureCost }) => isExactly(treasureCost, keysOf(treasure)),
	"every step up to a treasure's highest level has a price": ({ treasure, treasureLevel }) =>
		every(treasure, ({ maxLevel }, id) => lastStep(maxLevel) in (treasureLevel[id] ?? {})),
	"a price names each item once": (tables) =>
		pricesOf(tables).flatMap(({ id, price }) => (repeated(price.map((pair) => pair.split("|")[0])).length ? [id] : [])),
};

/**
 * The cast in the last rule is needed because isExactly is declared to return a verdict, which may
 * be a boolean, though its body builds a list.
 */
export const ringRules: Rules = {
	"every quality from 2 to 7 has a ring": ({ ring }) =>
		span(2, 7).filter((quality) => !rowsOf(ring).some((row) => row.quality === quality && row.rate > 0)),
	"the first ring, which stands for one not yet owned, is of quality 2": ({ ring }) => rowsOf(ring)[0].quality === 2,
	"every quality has levels and strengthen levels": ({ ringLevel, ringQualityLevel }) =>
		[ringLevel, ringQualityLevel].flatMap((table) => isExactly(table, span(2, 7)) as number[]),
};

export const collectionRules: Rules = {
	"collections hold cards of their kind": ({ collection, gear, skill, partner }) =>
		every(collection, ({ type, ids }) => {
			const cards = {
				[COLLECTION_TYPE.Gear]: gear,
				[COLLECTION_TYPE.Skill]: skill,
				[COLLECTION_TYPE.Partner]: partner,
			};
			// Hero skills share the skill table with the cards, so being in the table isn't enough
			// for them. Ids without a skill row pass that part, and an empty collection fails.
			return ids.length > 0 && ids.every((id) => id in cards[type] && skill[id]?.type !== SKILL_TYPE.Hero);
		}),
	"every kind of cards has collections": ({ collection }) =>
		span(1, 3).filter((kind) => !rowsOf(collection).some(({ type }) => type === kind)),
};
