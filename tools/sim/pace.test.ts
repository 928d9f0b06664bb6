import { expect, it } from "vitest";
import { BattleNormal } from "../../src/modes";
import { Chronicle } from "./Chronicle";
import { Playthrough } from "./Playthrough";

/** Luck with the first cards makes much of a difference, so the average of a few lives counts. */
const SEEDS = [1, 2, 3];

it("lets beginners find something new every few minutes, and come about as far as promised", async () => {
	const levels = { 10: 0, 25: 0, 60: 0 };
	for (const seed of SEEDS) {
		const life = await Playthrough.begin(seed, "naive");
		const chronicle = new Chronicle();
		for (const minutes of [10, 25, 60] as const) {
			await life.play(minutes - life.played);
			levels[minutes] += BattleNormal.Instance.currLevel / SEEDS.length;
		}
		expect(chronicle.longestPause(0, 60).minutes, `life ${seed}`).toBeLessThan(5);
	}
	expect(levels[10]).toBeGreaterThan(8);
	expect(levels[10]).toBeLessThan(16);
	expect(levels[25]).toBeGreaterThan(17);
	expect(levels[25]).toBeLessThan(30);
	expect(levels[60]).toBeGreaterThan(34);
	expect(levels[60]).toBeLessThan(50);
}, 300_000);
