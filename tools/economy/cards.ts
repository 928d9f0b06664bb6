import collectionTable from "../../content/tables/collection";
import constants from "../../content/tables/const";
import { cardStrength, skillGrowth } from "../../content/tables/curves/skills";
import gear from "../../content/tables/gear";
import gearLevel from "../../content/tables/gearLevel";
import partner from "../../content/tables/partner";
import partnerLevel from "../../content/tables/partnerLevel";
import skill from "../../content/tables/skill";
import skillLevel from "../../content/tables/skillLevel";
import summonWidget from "../../content/tables/summonWidget";
import { COLLECTION_TYPE, GameConst, GEAR_TYPE, NumberPlus, PROP_TYPE, SKILL_TYPE } from "../../src/core";
import type { CardLevelRow } from "../../src/tables";

interface Card {
	readonly id: number;
	readonly quality: number;
	/** Weight among the cards of its quality. */
	readonly rate: number;
}
type Levels = Readonly<Record<number, Readonly<Record<number, CardLevelRow>>>>;

const plain = (value: string | number) => Number(NumberPlus.decode(value));

/** How many copies of each quality so many draws bring, the summon's level rising with them. */
function drawsByQuality(draws: number): number[] {
	const found = Array.from({ length: 7 }, () => 0);
	let left = draws;
	for (let level = 1; left > 0; level++) {
		const here = Math.min(left, constants.SUMMON_LVUP_COUNTS[level - 1] ?? left);
		summonWidget[level].forEach((weight, index) => {
			found[index] += (here * weight) / 1e6;
		});
		left -= here;
	}
	return found;
}

/** The levels that cards have after so many draws of their kind, on average; what nobody has yet is left out. */
function cardLevels(cards: readonly Card[], levels: Levels, draws: number): Map<number, number> {
	const found = drawsByQuality(draws);
	const owned = new Map<number, number>();
	let merged = 0;
	for (const { id, quality, rate } of cards) {
		const rates = cards.filter((card) => card.quality === quality).reduce((sum, card) => sum + card.rate, 0);
		let copies = (found[quality - 1] * rate) / rates + merged;
		merged = 0;
		if (copies < 0.7) continue;
		const top = Object.keys(levels[quality]).length;
		let level = 1;
		while (level < top && copies >= levels[quality][level].cost) copies -= levels[quality][level++].cost;
		if (level === top) merged = copies / GameConst.GEARMAXLEVEL_NUM;
		owned.set(id, level);
	}
	return owned;
}

const ownedPercent = (cards: readonly Card[], levels: Levels, owned: ReadonlyMap<number, number>) =>
	cards.reduce((sum, { id, quality }) => sum + (owned.has(id) ? plain(levels[quality][owned.get(id)!].owned) : 0), 0);

const bestOf = (values: readonly number[], count: number) =>
	values
		.toSorted((a, b) => b - a)
		.slice(0, count)
		.reduce((sum, value) => sum + value, 0);

const skillCards = Object.values(skill)
	.filter(({ type }) => type === SKILL_TYPE.Summon)
	.map((row) => ({ ...row, rate: 1 }));
const gearCards = Object.values(gear);
const partnerCards = Object.values(partner);

/** So many percent, or points, of an attribute. */
export type Modifier = readonly [prop: PROP_TYPE, value: number];

export interface Collection {
	/** Each a source of its own: those of one attribute multiply. */
	readonly modifiers: readonly Modifier[];
	/** What the best partners and skills deal in a second, in hero attacks. */
	partnerStrength(slots: number): number;
	skillStrength(slots: number): number;
}

/** What sets of cards give by the lowest level in each. All sets of one attribute add up to a single source. */
export function setModifiers(levelOf: (type: COLLECTION_TYPE, id: number) => number): Modifier[] {
	const sums = new Map<PROP_TYPE, number>();
	for (const { type, ids, prop, addBaseValue } of Object.values(collectionTable)) {
		const lowest = Math.min(...ids.map((id) => levelOf(type, id)));
		sums.set(prop, (sums.get(prop) ?? 0) + lowest * addBaseValue);
	}
	return [...sums];
}

/** What a player's cards are worth after so many draws of each kind. */
export function collect(draws: number): Collection {
	const gears = cardLevels(gearCards, gearLevel, draws);
	const partners = cardLevels(partnerCards, partnerLevel, draws);
	const skills = cardLevels(skillCards, skillLevel, draws);
	const worn = (type: GEAR_TYPE) => {
		const ofType = gearCards.filter((card) => card.type === type);
		const best = ofType
			.filter(({ id }) => gears.has(id))
			.map(({ id, equip, equipUP }) => plain(equip) + plain(equipUP) * (gears.get(id)! - 1));
		return ownedPercent(ofType, gearLevel, gears) + Math.max(0, ...best);
	};
	const owned = { [COLLECTION_TYPE.Gear]: gears, [COLLECTION_TYPE.Partner]: partners, [COLLECTION_TYPE.Skill]: skills };
	return {
		modifiers: [
			[PROP_TYPE.ATK, worn(GEAR_TYPE.WEAPON)],
			[PROP_TYPE.HP, worn(GEAR_TYPE.ARMOR)],
			[PROP_TYPE.ATK, ownedPercent(partnerCards, partnerLevel, partners)],
			[PROP_TYPE.ATK, ownedPercent(skillCards, skillLevel, skills)],
			...setModifiers((type, id) => owned[type].get(id) ?? 0),
		],
		partnerStrength: (slots) =>
			bestOf(
				partnerCards
					.filter(({ id }) => partners.has(id))
					.map(({ id, atk, atkUP, aspd }) => ((plain(atk) + plain(atkUP) * (partners.get(id)! - 1)) / 100) * aspd),
				slots,
			),
		skillStrength: (slots) =>
			bestOf(
				skillCards
					.filter(({ id, baseProp }) => skills.has(id) && baseProp === PROP_TYPE.ATK)
					.map(({ id, quality }) => cardStrength[quality - 1] * (1 + skillGrowth * (skills.get(id)! - 1))),
				slots,
			),
	};
}
