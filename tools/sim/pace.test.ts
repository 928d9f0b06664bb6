import { expect, it } from "vitest";
import { RED_DOT, redDotCounts } from "../../src/core";
import { RedDotCfg } from "../../src/core/badges/RedDotCfg";
import { BattleNormal } from "../../src/modes";
import { Chronicle } from "./Chronicle";
import { Playthrough } from "./Playthrough";

const level = () => BattleNormal.Instance.currLevel;

/** The levels after so many minutes of somebody's first sitting. */
async function levelsAfter(life: Playthrough, minutes: readonly number[]): Promise<number[]> {
	const levels: number[] = [];
	for (const minute of minutes) {
		await life.play(minute - life.played);
		levels.push(level());
	}
	return levels;
}

it("lets beginners find something new every few minutes, and come about as far as promised", async () => {
	const life = await Playthrough.begin(1, "naive");
	const chronicle = new Chronicle();
	const [tenth, middle, last] = await levelsAfter(life, [10, 25, 60]);
	expect(chronicle.longestPause(0, 30).minutes).toBeLessThan(3);
	// later, one boss may hold somebody up: in five lives four never waited for three minutes, one for six
	expect(chronicle.longestPause(0, 60).minutes).toBeLessThan(8);
	expect(tenth).toBeGreaterThan(8);
	expect(tenth).toBeLessThan(17);
	expect(middle).toBeGreaterThan(17);
	expect(middle).toBeLessThan(32);
	expect(last).toBeGreaterThan(36);
	expect(last).toBeLessThan(54);
}, 300_000);

/** What who goes only where the screen points should reach: after minutes of his first sitting, and after days. */
const goals = { minutes: { 10: 10, 30: 22, 60: 38 }, days: { 1: 50, 6: 90 } };
/** Bosses that he may lose in a row while neither quest, badge, advice nor finger helps him. */
const MOST_LOST = 3;

/**
 * He plays for an hour, and then a quarter of an hour a day. Who comes three times a day, as the simulated player usually
 * does, is at 110 after the week at least.
 */
it("carries along who goes only where the screen points, and never leaves him alone for long", async () => {
	const life = await Playthrough.begin(1, "inattentive");
	const reached = await levelsAfter(life, Object.keys(goals.minutes).map(Number));
	const evenings: number[] = [];
	for (let day = 0; day < 7; day++) {
		life.returnAt(day * 1440 + 720);
		await life.play(15);
		evenings.push(level());
	}
	reached.push(...Object.keys(goals.days).map((day) => evenings[Number(day)]));
	const wanted = [...Object.values(goals.minutes), ...Object.values(goals.days)];
	expect(reached.filter((one, index) => one < wanted[index])).toEqual([]);
	const { deadEnds, mostLostAlone } = life.player.signposts!;
	expect([...deadEnds].map((badge) => RED_DOT[badge])).toEqual([]);
	expect(mostLostAlone).toBeLessThanOrEqual(MOST_LOST);
}, 300_000);

it("has a count for every badge", () => {
	const methods = Object.values(RedDotCfg).flatMap(({ method }) => method ?? []);
	expect(methods.filter((method) => !redDotCounts[method])).toEqual([]);
});
