/*
 * Checks that diamonds given for playing keep up with the cards the schedule counts on, and that
 * the quest chain neither asks too early nor pauses too long. The first and last tests read one
 * simulated run of 91 days; the second walks the chain table alone.
 */
import { expect, it } from "vitest";
import { chain } from "../../content/tables/quests/chain";
import { ASSET_TYPE, GameConst } from "../../src/core";
import { chainClaims } from "./chain";
import { play } from "./player";
import { presents, priceOfCards } from "./presents";

const DAYS = 91;
const moments = play(DAYS);

it.each([1 / 24, 0.5, 1, 3, 7, 14, 30])("presents pay for the cards that day %d counts on", (day) => {
	const given = presents(moments)(day);
	const share = given(ASSET_TYPE.Diamond) / priceOfCards(day, given);
	expect(share).toBeGreaterThan(0.9);
	expect(share).toBeLessThan(1.7);
});

it("has paid for the first cards of each kind when the chain asks for them", () => {
	let diamonds = 0;
	for (const [deed, target, item, amount] of chain.slice(0, 20)) {
		// The price goes off before this quest's own diamonds come in, so a reward can't pay for
		// its own draw.
		if (["gear", "skills", "partners"].includes(deed) && target === 11) diamonds -= GameConst.SUMMON_PRICE_NORMAL;
		expect(diamonds, deed).toBeGreaterThanOrEqual(0);
		if (item === ASSET_TYPE.Diamond) diamonds += amount;
	}
});

it("leads on through the first three months, never silent for long", () => {
	const days = chainClaims(moments).map(({ day }) => day);
	const pauses = days.map((day, index) => Math.min(day, DAYS) - (days[index - 1] ?? 0));
	// Takes pauses that overlap the window: claims on days 28 and 31 make a pause of 3 that counts
	// in both.
	const longest = (from: number, to: number) =>
		Math.max(...pauses.filter((_, index) => days[index] > from && (days[index - 1] ?? 0) < to));
	expect(longest(0, 30)).toBeLessThan(2.5);
	expect(longest(30, DAYS)).toBeLessThan(3.5);
	expect(days.at(-1)).toBe(Number.POSITIVE_INFINITY);
	expect(days.filter((day) => day <= 1 / 24).length).toBeGreaterThanOrEqual(30);
});
