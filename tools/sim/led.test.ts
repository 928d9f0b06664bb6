import { describe, expect, it } from "vitest";
import { Chronicle } from "./Chronicle";
import { Playthrough } from "./Playthrough";

const lives = [1, 2, 3, 4, 5];

/** Luck moves a life by minutes, so what most of them come to counts. */
const inMostLives = (minutes: readonly number[]) => minutes.toSorted((a, b) => a - b)[Math.floor(lives.length / 2)];

describe("who goes only where a hand points", () => {
	const gates: number[] = [];
	const pauses: number[] = [];

	it.each(lives)(
		"comes to Snuffer's Gate within the first hour: life %i",
		async (seed) => {
			const life = await Playthrough.begin(seed, "led");
			const chronicle = new Chronicle();
			await life.play(60);
			pauses.push(chronicle.longestPause(0, 60).minutes);
			const gate = chronicle.newPlay.find(({ text }) => text === "BossRush opens");
			expect(gate).toBeDefined();
			gates.push(gate!.minute);
		},
		600_000,
	);

	it("is there by minute 25, and finds a new kind of play about every five minutes", () => {
		expect(inMostLives(gates)).toBeLessThan(25);
		expect(inMostLives(pauses)).toBeLessThan(7);
	});
});
