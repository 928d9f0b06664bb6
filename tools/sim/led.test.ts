import { expect, it } from "vitest";
import { Chronicle } from "./Chronicle";
import { Playthrough } from "./Playthrough";

/** The gate opens around minute 20, and something new every four minutes; but one boss may hold an unlucky player up. */
const GATE = 25;
const LONGEST_PAUSE = 9;
const NEW_IN_AN_HOUR = 16;

it.each([1, 2, 3])(
	"who goes only where a hand points finds new kinds of play all along, and Snuffer's Gate in time: life %i",
	async (seed) => {
		const life = await Playthrough.begin(seed, "led");
		const chronicle = new Chronicle();
		await life.play(60);
		const openings = chronicle.novelties.filter(({ text }) => text.endsWith("opens"));
		expect(openings.find(({ text }) => text.startsWith("BossRush"))?.minute).toBeLessThan(GATE);
		expect(openings.length).toBeGreaterThan(NEW_IN_AN_HOUR);
		expect(chronicle.longestPause(0, 50, "opens").minutes).toBeLessThan(LONGEST_PAUSE);
	},
	600_000,
);
