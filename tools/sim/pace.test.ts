import { expect, it } from "vitest";
import { Chronicle } from "./Chronicle";
import { countDefeats } from "./defeats";
import { Playthrough } from "./Playthrough";

it("lets beginners find something new every few minutes, and come about as far as promised", async () => {
	const life = await Playthrough.begin(1, "naive");
	const chronicle = new Chronicle();
	const [tenth, middle, last] = await life.levelsAfter([10, 25, 60]);
	expect(chronicle.longestPause(0, 30, chronicle.novelties).minutes).toBeLessThan(3);
	// the longest wait for a new kind of play was between four and seven minutes in six lives
	expect(chronicle.longestPause(0, 45).minutes).toBeLessThan(9);
	// later, one boss may hold somebody up: in five lives four never waited for three minutes, one for six
	expect(chronicle.longestPause(0, 60, chronicle.novelties).minutes).toBeLessThan(8);
	expect(tenth).toBeGreaterThan(8);
	expect(tenth).toBeLessThan(17);
	expect(middle).toBeGreaterThan(17);
	expect(middle).toBeLessThan(32);
	expect(last).toBeGreaterThan(36);
	expect(last).toBeLessThan(54);
}, 300_000);

it("says no now and then also to who takes every film", async () => {
	const life = await Playthrough.begin(1, "filmgoer");
	const defeats = countDefeats();
	const [hour] = await life.levelsAfter([60, 90]);
	expect(hour).toBeGreaterThan(54);
	expect(hour).toBeLessThan(92);
	expect(defeats.byBosses).toBeGreaterThan(2);
}, 300_000);
