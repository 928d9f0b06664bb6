/*
 * Pins down how curves run through, between and beyond their points, and how amounts are written.
 */
import { describe, expect, it } from "vitest";
import { amount, through } from "./curve";

describe("a curve", () => {
	const curve = through({ 1: 10, 10: 400, 20: 400, 0.5: 2, 100: 1e20 });

	it("meets its points, in whatever order they were written", () => {
		for (const [at, value] of [
			[0.5, 2],
			[1, 10],
			[10, 400],
			[100, 1e20],
		])
			expect(curve(at) / value).toBeCloseTo(1, 6);
	});

	it("never falls between points that rise or stay", () => {
		// Samples from 0.2 to 110.1, so both open ends are covered too.
		const values = Array.from({ length: 1100 }, (_, index) => curve(0.2 + index / 10));
		// The tiny slack absorbs rounding in logarithm and exponential, which shows on the flat
		// stretch from 10 to 20.
		for (let k = 1; k < values.length; k++) expect(values[k]).toBeGreaterThanOrEqual(values[k - 1] * (1 - 1e-9));
	});

	it("goes on beyond its ends", () => {
		const steady = through({ 1: 10, 2: 100 });
		expect(steady(0)).toBeCloseTo(1, 6);
		expect(steady(4)).toBeCloseTo(1e4, 3);
	});
});

it.each([
	[0.0352, "0.0352"],
	[999.4, "999"],
	[999.6, "1A"],
	[1234567, "1.23B"],
	[2.3e24, "2.3H"],
])("writes %d as %s", (value, text) => {
	expect(amount(value)).toBe(text);
});
