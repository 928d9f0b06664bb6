/*
 * Plays 61 days of the campaign once, at import, and holds that run against the promised pace,
 * early buying, steady growth and the opening of systems. The tests share its moments, so none may
 * change them.
 */
import { describe, expect, it } from "vitest";
import { promisedPace } from "./plan";
import { at, play } from "./player";
import { openings } from "./unlocks";

const DAYS = 61;
const moments = play(DAYS);

describe("by the tables, a player without videos", () => {
	it.each(promisedPace.filter(([day]) => day < DAYS))("reaches on day %d about level %d", (day, level) => {
		const reached = at(moments, day).level;
		expect(reached).toBeGreaterThanOrEqual(Math.floor(level * 0.85));
		expect(reached).toBeLessThanOrEqual(Math.ceil(level * 1.25));
	});

	it("buys the first upgrade within the first minute", () => {
		expect(at(moments, 1.5 / 1440).stats[0]).toBeGreaterThan(1);
	});

	const days = Array.from({ length: DAYS }, (_, day) => at(moments, day + 1));
	// Lists the days without a rise: index 0 compares day 2 with day 1 and reports 2.
	const standingStill = (length: number, value: (day: number) => number) =>
		days.slice(1, length).flatMap((_, day) => (value(day + 1) > value(day) ? [] : [day + 2]));

	it("reaches a new level on every day of the first month", () => {
		expect(standingStill(30, (day) => days[day].level)).toEqual([]);
	});

	it("is stronger every day, whatever stands in the way", () => {
		expect(standingStill(DAYS, (day) => days[day].fighter.bossDamage)).toEqual([]);
	});

	it("finds everything open after a week", () => {
		// A system that never opens has day Infinity, so it fails here too.
		expect(openings(moments).filter(({ day }) => day > 7.5)).toEqual([]);
	});
});
