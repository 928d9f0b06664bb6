import { expect, it } from "vitest";
import { BattleNormal } from "../../src/modes";
import { Playthrough } from "./Playthrough";

/** Luck with the first cards makes much of a difference, so the average of a few lives counts. */
const SEEDS = [1, 2, 3];

it("takes players in real fights about as far as promised", async () => {
	const levels = { 10: 0, 25: 0 };
	for (const seed of SEEDS) {
		const life = await Playthrough.begin(seed);
		for (const minutes of [10, 25] as const) {
			await life.play(minutes - life.played);
			levels[minutes] += BattleNormal.Instance.currLevel / SEEDS.length;
		}
	}
	expect(levels[10]).toBeGreaterThan(8);
	expect(levels[10]).toBeLessThan(16);
	expect(levels[25]).toBeGreaterThan(17);
	expect(levels[25]).toBeLessThan(32);
}, 120_000);
