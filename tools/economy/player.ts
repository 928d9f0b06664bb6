import levelTable from "../../content/tables/level";
import { GameConst, NumberPlus } from "../../src/core";
import { asDesigned, type Fighter, fight } from "./fight";
import { fighter, newHero, type StatLevels, spend } from "./hero";
import { extraMinutes, sessions } from "./plan";
import { type Strength, strengthAt } from "./strength";

const MINUTES_PER_DAY = 1440;
const lastLevel = Object.keys(levelTable).length;

export interface Moment {
	/** Days since the first start. */
	readonly day: number;
	readonly level: number;
	readonly stats: StatLevels;
	readonly fighter: Fighter;
	/** Coins earned so far, and what an idle minute brings. */
	readonly earned: number;
	readonly idleCoins: number;
}

/** Plays the campaign by the tables, without videos, and notes every moment at which a level or a session ends. */
export function play(days: number, tuning = asDesigned): Moment[] {
	const moments: Moment[] = [];
	const stats = [...newHero];
	let level = 1;
	let coins = 0;
	let earned = 0;
	let collectedAt = 0;
	let strength: Strength = strengthAt(0, level);

	const earn = (amount: number) => {
		coins += amount;
		earned += amount;
	};
	const idleCoins = () => Number(NumberPlus.decode(levelTable[level].obtain));
	const note = (minute: number) => {
		const day = minute / MINUTES_PER_DAY;
		moments.push({ day, level, stats: [...stats], fighter: fighter(stats, strength), earned, idleCoins: idleCoins() });
	};

	note(0);
	for (const { from, minutes } of sessions(days)) {
		let minute = from;
		earn(idleCoins() * Math.min(GameConst.IDLE_REWARD_MAX_TIME, minute - collectedAt));
		while (minute < from + minutes) {
			strength = strengthAt(minute / MINUTES_PER_DAY, level);
			coins = spend(stats, coins, strength);
			const hero = fighter(stats, strength);
			const attempt = fight(level, hero, { tuning });
			// Who loses walks in circles one level below and tries again when he has bought something.
			const { seconds, coins: loot } = attempt.isWon
				? attempt
				: fight(Math.max(1, level - 1), hero, { tuning, isLoop: true });
			earn(loot);
			minute += seconds / 60;
			if (attempt.isWon) {
				level = Math.min(lastLevel, level + 1);
				note(minute);
			}
		}
		earn(idleCoins() * (minutes + extraMinutes / 3));
		collectedAt = minute;
		note(minute);
	}
	return moments;
}

/** Where the player stood after so many days. */
export function at(moments: readonly Moment[], day: number): Moment {
	return moments.findLast((moment) => moment.day <= day) ?? moments[0];
}
