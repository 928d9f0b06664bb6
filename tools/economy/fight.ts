import enemyTable from "../../content/tables/enemy";
import levelTable from "../../content/tables/level";
import { NumberPlus } from "../../src/core";
import type { LevelRow, Pair } from "../../src/tables";

/** What a fight asks of the hero and his company. */
export interface Fighter {
	/** Damage a second against one enemy. */
	readonly damage: number;
	readonly bossDamage: number;
	/** Strikes a second: even the weakest enemy takes one. */
	readonly strikes: number;
	readonly health: number;
	/** Health that comes back in a second. */
	readonly recovery: number;
}

export interface Outcome {
	readonly isWon: boolean;
	readonly seconds: number;
	/** Coins of everybody who fell. */
	readonly coins: number;
	/** Seconds the boss took, or would have taken. */
	readonly bossSeconds: number;
	/** Share of the health that the hardest moment left. */
	readonly health: number;
}

const bossTimeLimit = 30;
/** From the spawn of a wave until the first blow. */
const approachSeconds = 2.4;
/** The black cover, the banner and the splash before the boss. */
const changeSeconds = 4;
/** Skills and bursts reach several enemies at once. */
const crowdBonus = 1.4;
/** Enemies come one after another and reach the hero late. */
const exposure = 0.4;

const plain = (value: string | number) => Number(NumberPlus.decode(value));

function wave(pairs: readonly Pair[]) {
	return pairs.map((pair) => {
		const [id, count] = pair.split("|").map(Number);
		return { enemy: enemyTable[id], count };
	});
}

/** Makes the enemies of a level so many times tougher than the table does. */
export interface Tuning {
	health(level: number): number;
	attack(level: number): number;
}

export const asDesigned: Tuning = { health: () => 1, attack: () => 1 };

interface Attempt {
	readonly tuning?: Tuning;
	/** Without the boss: the round that players walk who can't beat him yet. */
	readonly isLoop?: boolean;
}

/** One attempt at a level. */
export function fight(level: number, fighter: Fighter, { tuning = asDesigned, isLoop = false }: Attempt = {}): Outcome {
	const row: LevelRow = levelTable[level];
	const health = plain(row.multiHP) * tuning.health(level);
	const attack = plain(row.multiAttack) * tuning.attack(level);
	const gold = plain(row.multiGold);
	let seconds = changeSeconds;
	let coins = 0;
	let worst = 1;
	for (const pairs of [row.wave1, row.wave2, row.wave3, row.wave4]) {
		let killing = 0;
		let blows = 0;
		for (const { enemy, count } of wave(pairs!)) {
			const one = (plain(enemy.hp) * health) / plain(row.multiBossHP) / fighter.damage / crowdBonus;
			killing += count * Math.max(one, 0.7 / fighter.strikes);
			blows += (count * plain(enemy.damage) * enemy.fre * attack) / plain(row.multiBossAttack);
			coins += count * plain(enemy.gold) * gold;
		}
		seconds += approachSeconds + killing;
		const loss = (blows * exposure - fighter.recovery) * killing;
		worst = Math.min(worst, 1 - loss / fighter.health);
	}
	if (isLoop) return { isWon: worst > 0, seconds, coins, bossSeconds: 0, health: worst };
	const [{ enemy: boss }] = wave(row.wave5!);
	const bossSeconds = (plain(boss.hp) * health) / fighter.bossDamage;
	const blows = plain(boss.damage) * boss.fre * attack;
	worst = Math.min(worst, 1 - ((blows - fighter.recovery) * bossSeconds) / fighter.health);
	return {
		isWon: worst > 0 && bossSeconds < bossTimeLimit,
		seconds: seconds + approachSeconds + Math.min(bossSeconds, bossTimeLimit),
		coins: coins + plain(boss.gold) * gold,
		bossSeconds,
		health: worst,
	};
}
