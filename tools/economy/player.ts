import levelTable from "../../content/tables/level";
import { NumberPlus } from "../../src/core";
import { fight } from "./fight";
import { fighter, newHero, type StatLevels, spend } from "./hero";

const MINUTES_PER_DAY = 1440;
const IDLE_CAP = 720;

/** When somebody plays, in minutes from the first start: from, and how long. */
function* sessions(days: number): Generator<readonly [from: number, minutes: number]> {
	yield* [
		[0, 60],
		[240, 25],
		[480, 25],
		[780, 30],
	] as const;
	for (let day = 1; day < days; day++) {
		yield* [
			[day * MINUTES_PER_DAY, 12],
			[day * MINUTES_PER_DAY + 300, 10],
			[day * MINUTES_PER_DAY + 720, 20],
		] as const;
	}
}

export interface Moment {
	/** Days since the first start. */
	readonly day: number;
	readonly level: number;
	readonly stats: StatLevels;
	/** Coins earned so far. */
	readonly earned: number;
	readonly damage: number;
	readonly health: number;
	readonly recovery: number;
}

/** What a day's rushes and quests bring, in idle minutes. */
const dailyExtras = 400;
/** Between fights players read, buy and look around; in the first hour there is much that is new. */
function pauseSeconds(minute: number): number {
	return minute < 60 ? 14 : 7;
}

/** Plays the campaign by the tables, without videos, and notes every moment that a level or a session ends. */
export function play(days: number): Moment[] {
	const moments: Moment[] = [];
	const stats = [...newHero];
	const last = Object.keys(levelTable).length;
	let level = 1;
	let coins = 0;
	let earned = 0;
	let collected = 0;
	const earn = (amount: number) => {
		coins += amount;
		earned += amount;
	};
	const idle = () => Number(NumberPlus.decode(levelTable[level].obtain));
	const note = (minute: number) => {
		const day = minute / MINUTES_PER_DAY;
		const { damage, health, recovery } = fighter(stats, day);
		moments.push({ day, level, stats: [...stats], earned, damage, health, recovery });
	};
	for (const [from, minutes] of sessions(days)) {
		let minute = from;
		earn(idle() * Math.min(IDLE_CAP, minute - collected));
		collected = minute;
		if (from > 0) earn((idle() * dailyExtras) / 3);
		while (minute < from + minutes) {
			const day = minute / MINUTES_PER_DAY;
			coins = spend(stats, coins, day);
			const now = fighter(stats, day);
			const attempt = fight(level, now);
			if (attempt.isWon) {
				earn(attempt.coins);
				minute += (attempt.seconds + pauseSeconds(minute)) / 60;
				level = Math.min(last, level + 1);
				note(minute);
			} else {
				const round = fight(Math.max(1, level - 1), now, true);
				earn(round.coins);
				minute += (round.seconds + pauseSeconds(minute)) / 60;
			}
		}
		earn(idle() * minutes);
		collected = minute;
		note(minute);
	}
	return moments;
}

/** The moment at which so many days had passed. */
export function at(moments: readonly Moment[], day: number): Moment {
	return moments.findLast((moment) => moment.day <= day) ?? moments[0];
}
