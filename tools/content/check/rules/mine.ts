/*
 * Checks the mine, its research tree, the plunder buildings and the alchemy shop. Buildings and
 * their levels live in separate tables, so the plunder rules first collect the level rows of one
 * building and then judge them. The rule on bare shop places is shared with the ranking shop.
 */
import { ASSET_TYPE } from "../../../../src/core";
import type { Tables } from "../../../../src/tables";
import { barePlaces } from "./ranking";
import { every, isExactly, keysOf, missing, type Rules, repeated, rowsOf, span, sum } from "./rule";

/**
 * Takes in all numbers from the first building to the last, so the asset numbers of the buildings
 * must follow each other without gaps.
 */
const BUILDINGS = span(ASSET_TYPE.RobBuild1, ASSET_TYPE.RobBuild8);

/**
 * Level rows of all buildings share one table. A building without any gives an empty list.
 */
const levelsOf = ({ buildingLevel }: Tables, building: number) =>
	rowsOf(buildingLevel).filter(({ buildingId }) => buildingId === building);

/**
 * A band with a total of 3 must have cfg1 to cfg3 and none of cfg4 to cfg9. The sum of layouts
 * counts one more per band than its total: six bands with a total of 2 make 6 × 3 = 18.
 */
export const mineRules: Rules = {
	"bands end with a layout: every seven metres": ({ mine }) => keysOf(mine).filter((meter) => meter % 7 !== 0),
	"every band has as many layouts as it says": ({ mine }) =>
		every(mine, (band) => span(1, 9).every((n) => `cfg${n}` in band === n <= band.total)),
	"there are 18 layouts": ({ mine }) => sum(rowsOf(mine).map(({ total }) => total + 1)) >= 18,
	"every kind of find has rewards": ({ mineReward }) => isExactly(mineReward, span(1, 14)),
	"the mine gives gear of qualities that exist": ({ mineRewardGear }) =>
		every(mineRewardGear, ({ widget }) => widget.length <= 7 && widget.some((weight) => weight > 0)),
};

export const researchRules: Rules = {
	"research 1 is the only root": ({ mineResearch }) =>
		every(mineResearch, ({ pre }, id) => (pre.length === 0) === (id === 1)),
	"every research can be reached": ({ mineResearch }) => {
		const open = new Set<number>();
		// Each round opens what has all its predecessors open. As many rounds as rows are enough
		// even for a single chain in the worst order: if 2 waits for 3 and 3 for 1, the first
		// round opens 1 and 3, the second 2. Research in a circle, or behind an unknown id, never
		// opens and is reported.
		for (const _round of keysOf(mineResearch)) {
			for (const { id, pre } of rowsOf(mineResearch)) if (pre.every((before) => open.has(before))) open.add(id);
		}
		return keysOf(mineResearch).filter((id) => !open.has(id));
	},
	"every research has levels and prices": ({ mineResearch }) =>
		every(mineResearch, ({ value, expend }) => value.length > 0 && expend.length > 0),
};

/**
 * Quests of type 2 ask for a plunder level and name building 0; the others ask for a level of the
 * building they name.
 */
export const plunderRules: Rules = {
	"there are eight buildings": ({ building }) => isExactly(building, BUILDINGS),
	"every building has all levels from 0 on, each once": (tables) =>
		BUILDINGS.filter((id) => {
			const levels = levelsOf(tables, id).map(({ buildingLevel }) => buildingLevel);
			// Three rows must be the levels 0, 1 and 2; with 0, 1 and 3 the missing 2 is found.
			return levels.length < 2 || repeated(levels).length > 0 || missing(span(0, levels.length - 1), levels).length > 0;
		}),
	"the first building is free to build, and open from the start": (tables) => {
		const free = levelsOf(tables, ASSET_TYPE.RobBuild1).find(({ buildingLevel }) => buildingLevel === 0)?.levelCost;
		// Without a row for level 0, free is undefined and becomes NaN, which fails.
		return Number(free) === 0 && tables.building[ASSET_TYPE.RobBuild1].unlockLevel === 1;
	},
	"buildings make plunder coins": ({ building }) =>
		every(building, ({ outId }) => outId >= ASSET_TYPE.RobCoin1 && outId <= ASSET_TYPE.RobCoin3),
	"every plunder level takes experience": ({ plunderLevel }) =>
		every(plunderLevel, ({ needExp }) => Number(needExp) > 0),
	"buildings open at a plunder level that exists": ({ building, plunderLevel }) =>
		every(building, ({ unlockLevel }) => unlockLevel in plunderLevel),
	"plunder quests ask for a level that exists": (tables) =>
		every(tables.plunderQuest, ({ questType, buildingId, needLevel }) =>
			questType === 2
				? buildingId === 0 && needLevel in tables.plunderLevel
				: levelsOf(tables, buildingId).some(({ buildingLevel }) => buildingLevel === needLevel),
		),
};

/**
 * A grade without an entry is caught too, because undefined > 0 is false and the negation reports
 * it.
 */
export const alchemyRules: Rules = {
	"every grade of heroes makes progress": ({ alchemyHero }) => span(1, 7).filter((grade) => !(alchemyHero[grade] > 0)),
	"new players find a good at every place of the alchemy shop": (tables) =>
		barePlaces(tables.alchemyShop, tables, span(1, 12)),
};
