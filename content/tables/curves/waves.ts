import type { Pair } from "../../../src/tables";
import { type EnemyEntry, enemies } from "../../world";
import enemyTable from "../enemy";
import { levelCount, levelsPerGrade, stretchOf, waveStrength } from "./campaign";

/** The four ordinary waves of a level: a warm-up, a crowd of small ones, a mixed lot, the tough ones. */
const characters = [
	{ share: 0.8, likes: "any" },
	{ share: 1, likes: "small" },
	{ share: 1.1, likes: "any" },
	{ share: 1.25, likes: "tough" },
] as const;

const figures = (enemy: EnemyEntry) => enemyTable[enemy.id];
const toughness = (enemy: EnemyEntry) => Number(figures(enemy).hp) / 100;

const common = enemies.filter(({ role }) => role === "common");
/** Those who bar the way at the end of a level, each in a land of his own; henchmen share one. */
const lords = enemies.filter(({ role, grades }) => grades && (role === "boss" || role === "henchman"));
/** The villain of the story belongs to no land. */
const villain = enemies.find(({ key }) => key === "snuffer")!;
/** Where he shows himself for the first time: a height of the first hour. After that he closes every grade but the last. */
const firstMeeting = 20;
/** From here on waves are so large that they need a third kind. In the first hour kinds come by and by, to be news. */
const firstCrowd = 46;
const runaway = enemies.find(({ role }) => role === "runaway")!;

/** Whether somebody is at home at a level. */
function roams({ grades = [0, 0] }: EnemyEntry, level: number): boolean {
	const stretch = stretchOf(level);
	return grades[0] <= stretch && stretch <= grades[1];
}

/** In the very first levels one meets them one kind at a time. */
function kindsAt(level: number): readonly EnemyEntry[] {
	return common.filter((enemy) => roams(enemy, level)).slice(0, 1 + Math.ceil(level / 2));
}

/** So far apart the kinds of a wave stop at least: half a figure and more. */
const SPREAD = 45;

/** Whether two kinds can come together: they stop at different distances and are of different build, or they'd stand in one heap. */
function goTogether(one: EnemyEntry, other: EnemyEntry): boolean {
	return one.body !== other.body && Math.abs(figures(one).range - figures(other).range) >= SPREAD;
}

/** Up to three kinds for a wave. The choice walks through everybody who roams here, so that neighbouring levels never look the same. */
function pickKinds(level: number, wave: number): readonly EnemyEntry[] {
	const { likes } = characters[wave];
	const here = kindsAt(level);
	const sorted = here.toSorted((a, b) => toughness(a) - toughness(b));
	const half = Math.ceil(sorted.length / 2);
	const liked = { any: here, small: sorted.slice(0, half), tough: sorted.slice(-half) }[likes];
	const kinds = [liked[(level * 3 + wave) % liked.length]];
	for (const step of [5, 7]) {
		const others = here.filter((enemy) => kinds.every((kind) => goTogether(enemy, kind)));
		if (others.length > 0) kinds.push(others[(level + wave * step) % others.length]);
	}
	return kinds;
}

/** How much of a wave each of its kinds is, by how many they are. */
const shares = [[0.6], [0.6, 0.4], [0.45, 0.3, 0.25]] as const;

/** How many of a kind make up this much of an ordinary enemy. */
function count(enemy: EnemyEntry, strength: number): number {
	return Math.max(1, Math.round(strength / toughness(enemy)));
}

/** An ordinary wave, 0 to 3, as "enemy|count". */
export function ordinaryWave(level: number, wave: number): readonly Pair[] {
	// Somebody who only runs away is no company for others.
	const isChase = wave === 2 && level % 10 === 7 && roams(runaway, level);
	if (isChase) return [`${runaway.id}|1`];
	const strength = waveStrength(level) * characters[wave].share;
	const kinds = pickKinds(level, wave).slice(0, strength < 2 ? 1 : level < firstCrowd ? 2 : 3);
	return kinds.map((kind, place): Pair => `${kind.id}|${count(kind, strength * shares[kinds.length - 1][place])}`);
}

/** The lord of the land himself on every fifth level; between, those who are on their way through. */
export function boss(level: number): EnemyEntry {
	if (level === firstMeeting || (level % levelsPerGrade === 0 && level < levelCount)) return villain;
	const own = lords.filter((lord) => roams(lord, level));
	if (level % 5 === 0 || level < 10) return own[level % own.length];
	// A henchman keeps to the land that he was given.
	const passing = lords.filter((lord) =>
		lord.role === "henchman" ? roams(lord, level) : lord.grades![0] <= stretchOf(level) + 2,
	);
	return passing[level % passing.length];
}
