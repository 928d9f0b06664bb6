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

/** Whether somebody has a card, from 0 to 1, and its level if he does. */
interface Owned {
	readonly chance: number;
	readonly level: number;
}
type Album = ReadonlyMap<number, Owned>;

/** What players have of their cards after so many draws of the kind. */
function collectCards(cards: readonly Card[], levels: Levels, draws: number): Album {
	const found = drawsByQuality(draws);
	const owned = new Map<number, Owned>();
	let merged = 0;
	for (const { id, quality, rate } of cards) {
		const rates = cards.filter((card) => card.quality === quality).reduce((sum, card) => sum + card.rate, 0);
		const expected = (found[quality - 1] * rate) / rates + merged;
		merged = 0;
		if (expected === 0) continue;
		const chance = 1 - Math.exp(-expected);
		let copies = expected / chance;
		const top = Object.keys(levels[quality]).length;
		let level = 1;
		while (level < top && copies >= levels[quality][level].cost) copies -= levels[quality][level++].cost;
		if (level === top) merged = copies / GameConst.GEARMAXLEVEL_NUM;
		owned.set(id, { chance, level });
	}
	return owned;
}

function ownedPercent(cards: readonly Card[], levels: Levels, album: Album): number {
	return cards.reduce((sum, { id, quality }) => {
		const { chance, level } = album.get(id) ?? nothing;
		return sum + chance * (level && plain(levels[quality][level].owned));
	}, 0);
}

const nothing: Owned = { chance: 0, level: 0 };

/** What the best cards for so many places are worth on average. */
function bestOf<T extends Card>(
	cards: readonly T[],
	album: Album,
	worth: (card: T, level: number) => number,
	places = 1,
): number {
	const ranked = cards
		.filter(({ id }) => album.has(id))
		.map((card) => ({ chance: album.get(card.id)!.chance, value: worth(card, album.get(card.id)!.level) }))
		.toSorted((a, b) => b.value - a.value);
	let free = places;
	let sum = 0;
	for (const { chance, value } of ranked) {
		const taken = Math.min(1, free) * chance;
		sum += taken * value;
		free -= taken;
	}
	return sum;
}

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
function setModifiers(levelOf: (type: COLLECTION_TYPE, id: number) => number): Modifier[] {
	const sums = new Map<PROP_TYPE, number>();
	for (const { type, ids, prop, addBaseValue } of Object.values(collectionTable)) {
		const lowest = Math.min(...ids.map((id) => levelOf(type, id)));
		sums.set(prop, (sums.get(prop) ?? 0) + lowest * addBaseValue);
	}
	return [...sums];
}

/** What a player's cards are worth after so many draws of each kind. */
export function collect(draws: number): Collection {
	const gears = collectCards(gearCards, gearLevel, draws);
	const partners = collectCards(partnerCards, partnerLevel, draws);
	const skills = collectCards(skillCards, skillLevel, draws);
	const worn = (type: GEAR_TYPE) => {
		const ofType = gearCards.filter((card) => card.type === type);
		const best = bestOf(ofType, gears, ({ equip, equipUP }, level) => plain(equip) + plain(equipUP) * (level - 1));
		return ownedPercent(ofType, gearLevel, gears) + best;
	};
	const owned = { [COLLECTION_TYPE.Gear]: gears, [COLLECTION_TYPE.Partner]: partners, [COLLECTION_TYPE.Skill]: skills };
	return {
		modifiers: [
			[PROP_TYPE.ATK, worn(GEAR_TYPE.WEAPON)],
			[PROP_TYPE.HP, worn(GEAR_TYPE.ARMOR)],
			[PROP_TYPE.ATK, ownedPercent(partnerCards, partnerLevel, partners)],
			[PROP_TYPE.ATK, ownedPercent(skillCards, skillLevel, skills)],
			...setModifiers((type, id) => {
				const { chance, level } = owned[type].get(id) ?? nothing;
				return chance > 0.5 ? level : 0;
			}),
		],
		partnerStrength: (slots) =>
			bestOf(
				partnerCards,
				partners,
				({ atk, atkUP, aspd }, level) => ((plain(atk) + plain(atkUP) * (level - 1)) / 100) * aspd,
				slots,
			),
		skillStrength: (slots) =>
			bestOf(
				skillCards.filter(({ baseProp }) => baseProp === PROP_TYPE.ATK),
				skills,
				({ quality }, level) => cardStrength[quality - 1] * (1 + skillGrowth * (level - 1)),
				slots,
			),
	};
}
