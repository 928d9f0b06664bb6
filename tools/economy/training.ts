import breakMastery from "../../content/tables/breakMastery";
import heroTable from "../../content/tables/hero";
import heroLevelExp from "../../content/tables/heroLevelExp";
import Mastery from "../../content/tables/Mastery";
import { GameConst, PROP_TYPE } from "../../src/core";
import type { MasteryRow } from "../../src/tables";
import type { Modifier } from "./cards";

export interface Training {
	readonly modifiers: readonly Modifier[];
	/** The first hero, who leads. */
	readonly level: number;
	/** Levels of all heroes together. */
	readonly total: number;
}

/** Nodes bought from the root up, one after the other: nobody's best way, and everybody's at first. */
function masteryModifiers(tree: Readonly<Record<number, MasteryRow>>, points: number): Modifier[] {
	const sums = new Map<PROP_TYPE, number>();
	let left = points;
	for (const { propType, propAdd, maxLevel, costSp } of Object.values(tree)) {
		const levels = Math.min(maxLevel, Math.floor(left / costSp));
		left -= levels * costSp;
		sums.set(propType[0], (sums.get(propType[0]) ?? 0) + levels * propAdd[0]);
	}
	return [...sums];
}

/** What so many shards make of the first few heroes: one after the other to the break, then the leader beyond it. */
export function train(shards: number, owned: number): Training {
	let experience = shards * GameConst.INITIAL_EXP;
	let points = 0;
	let breakPoints = 0;
	let total = 0;
	const modifiers: Modifier[] = [];
	const climb = (from: number, to: number) => {
		let level = from;
		while (level < to && experience >= heroLevelExp[level]) experience -= heroLevelExp[level++];
		return level;
	};
	const heroes = Object.values(heroTable).slice(0, owned);
	let leader = 1;
	for (const { maxLevel, unlockPropLvs, props, propValues } of heroes) {
		const level = climb(1, maxLevel);
		if (leader === 1) leader = level;
		points += level - 1;
		total += level;
		unlockPropLvs.forEach((from, index) => {
			if (from <= level) modifiers.push([props[index], propValues[index]]);
		});
	}
	if (leader === heroes[0].maxLevel) {
		leader = climb(leader, 200);
		breakPoints = leader - heroes[0].maxLevel;
		const breaks = 1 + Math.floor(breakPoints / GameConst.HERO_BREAK_LEVEL_NUM);
		modifiers.push([PROP_TYPE.ATK, breaks * heroes[0].atkBreak]);
	}
	return {
		modifiers: [...modifiers, ...masteryModifiers(Mastery, points), ...masteryModifiers(breakMastery, breakPoints)],
		level: leader,
		total: total + breakPoints,
	};
}
