/*
 * Plays five seeded lives, each in a child process, and judges them together at the end. The
 * concurrent tests fill two shared arrays, which the last test reads, so it has to stay behind
 * them and not be concurrent itself.
 */
import { fork } from "node:child_process";
import { describe, expect, it } from "vitest";
import type { LedHour } from "./ledHour";

const lives = [1, 2, 3, 4, 5];

/** Luck moves a life by minutes, so what most of them come to counts. */
const inMostLives = (minutes: readonly number[]) => minutes.toSorted((a, b) => a - b)[Math.floor(lives.length / 2)];

function playHour(seed: number): Promise<LedHour> {
	return new Promise((resolve, reject) => {
		const life = fork("tools/sim/ledHour.ts", [String(seed)], { execArgv: ["--import", "tsx"] });
		// The first message settles the promise, so the rejection that the later exit calls for
		// has no effect. Disconnecting is what lets the child end.
		life.once("message", (hour) => {
			resolve(hour as LedHour);
			life.disconnect();
		});
		life.once("exit", (code) => reject(new Error(`The life has broken off (${code})`)));
	});
}

describe("who goes only where a hand points", () => {
	const gates: number[] = [];
	const pauses: number[] = [];

	it.concurrent.each(lives)(
		"comes to Snuffer's Gate within the first hour: life %i",
		async (seed) => {
			const { newPlay, pause } = await playHour(seed);
			pauses.push(pause);
			const gate = newPlay.find(({ text }) => text === "BossRush opens");
			expect(gate).toBeDefined();
			gates.push(gate!.minute);
		},
		600_000,
	);

	// Of five values the one at index 2 is judged, the third smallest: two lives may be slower
	// than the limit.
	it("is there by minute 25, and finds a new kind of play about every five minutes", () => {
		expect(inMostLives(gates)).toBeLessThan(25);
		expect(inMostLives(pauses)).toBeLessThan(8);
	});
});
