import enemyTable from "../../content/tables/enemy";
import goldRush from "../../content/tables/goldRush";
import { GameConst, NumberPlus } from "../../src/core";
import { at, type Moment } from "./player";

export interface RushDay {
	readonly day: number;
	readonly difficulty: number;
	/** What a win is worth, in hours of idling. */
	readonly hours: number;
}

const approachSeconds = 4;

/** How far somebody gets in the gold rush who uses both keys of every day, one difficulty a win. */
export function goldRushDays(moments: readonly Moment[], days: number): RushDay[] {
	const last = Object.keys(goldRush).length;
	let difficulty = 1;
	return Array.from({ length: days }, (_, index) => {
		const day = index + 1;
		// Keys are used when they are there: in the first hour, and then in the morning.
		const { fighter, idleCoins } = at(moments, index + 1 / 24);
		let won = difficulty;
		for (let key = 0; key < GameConst.BOSS_AUTO_REPLENISHED_COUNT; key++) {
			const { enemy, multiHP } = goldRush[difficulty];
			const health = Number(NumberPlus.decode(multiHP)) * Number(enemyTable[enemy].hp);
			if (health > fighter.bossDamage * (GameConst.LIMITTIME_GOLDRUSH - approachSeconds)) break;
			won = difficulty;
			difficulty = Math.min(last, difficulty + 1);
		}
		return { day, difficulty: won, hours: Number(NumberPlus.decode(goldRush[won].reward)) / idleCoins / 60 };
	});
}
