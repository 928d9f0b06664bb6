/*
 * Checks the pacing of the level table: how soon scenes and enemies are new, how bosses vary, when
 * one returns. Every test reads the same flattened road, built once and never changed.
 */
import { expect, test } from "vitest";
import { enemies } from "../world";
import levels from "./level";

/** Where a keen player stands after each ten minutes of the first hour. */
const FIRST_HOUR = [12, 21, 29, 35, 40, 45];

/**
 * Integer keys are listed in ascending order, so the road runs by level. Wave5 goes last, which
 * makes `enemies.at(-1)` the boss; ids stay strings, "12|1" giving "12".
 */
const road = Object.entries(levels).map(([level, { scene, wave1, wave2, wave3, wave4, wave5 }]) => ({
	level: Number(level),
	scene,
	enemies: [wave1, wave2, wave3, wave4, wave5].flat().map((pair) => String(pair).split("|")[0]!),
}));
const idOf = (key: string) => enemies.find((enemy) => enemy.key === key)!.id;

test("every ten minutes of the first hour bring a new place or a new kind of enemy", () => {
	const seen = new Set<string>();
	// `seen` carries over from one window to the next, so only first appearances count. The second
	// window covers levels 13 to 21.
	const news = FIRST_HOUR.map((end, index) => {
		const start = FIRST_HOUR[index - 1] ?? 0;
		const before = seen.size;
		for (const { level, scene, enemies } of road) {
			if (level > start && level <= end) for (const one of [scene, ...enemies]) seen.add(one);
		}
		return seen.size - before;
	});
	expect(Math.min(...news)).toBeGreaterThan(0);
	const secondLand = road.find(({ scene }) => scene !== road[0]!.scene)!;
	expect(secondLand.level).toBeLessThanOrEqual(20);
});

test("nobody bars the way twice in a row before the second land", () => {
	const firstLand = road.filter(({ scene }) => scene === road[0]!.scene);
	const lords = firstLand.map(({ enemies }) => enemies.at(-1)!);
	// At index 0 the predecessor is undefined, so the first boss never counts as a repeat.
	expect(lords.filter((lord, index) => lord === lords[index - 1])).toEqual([]);
	expect(new Set(lords.slice(0, 5)).size).toBeGreaterThanOrEqual(3);
});

test("the villain of the story comes at a height of the first hour, and again, stronger, as long as the road is", () => {
	const meetings = road.filter(({ enemies }) => enemies.at(-1) === String(idOf("snuffer"))).map(({ level }) => level);
	expect(meetings[0]).toBeGreaterThanOrEqual(18);
	expect(meetings[0]).toBeLessThanOrEqual(25);
	expect(meetings[1]).toBeLessThanOrEqual(50);
	expect(meetings.at(-1)).toBeGreaterThan(700);
});
