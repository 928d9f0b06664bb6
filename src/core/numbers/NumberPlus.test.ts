/*
 * Checks `NumberPlus` through tables of inputs and expected texts: first arithmetic and
 * comparison, then the short form with unit letters and its way back. The arithmetic rows fall on
 * both sides of the limit of 1e15, below which `decimal` computes with doubles and beyond which it
 * takes BigInt. Results are compared as exact text, so a needless zero or a lost digit fails.
 */
import { describe, expect, it } from "vitest";
import type { Amount } from "./decimal";
import { NumberPlus } from "./NumberPlus";

const zeros = (count: number) => "0".repeat(count);

describe("arithmetic on amounts", () => {
	// 999999999999999 + 1 has small inputs but a sum that reaches the limit, so it must go the
	// long way. In -1 ÷ 8 the units are -100 and 8: whole part -12, rest -4, and since twice the
	// rest reaches 8 the result moves away from zero to -13, which is "-0.13".
	it.each<[keyof typeof NumberPlus & ("add" | "sub" | "mul" | "div"), Amount, Amount, string]>([
		["add", "1.10", "2", "3.1"],
		["add", 0.1, 0.2, "0.3"],
		["add", "999999999999999", "1", "1000000000000000"],
		["add", "123456789012345678901234567890", "0.5", "123456789012345678901234567890.5"],
		["add", "1e+21", "5e-3", "1000000000000000000000.005"],
		["sub", "5", "7.5", "-2.5"],
		["sub", "1000000000000000000000.25", "1000000000000000000000", "0.25"],
		["sub", "7", 7, "0"],
		["mul", "1.25", "1.25", "1.5625"],
		["mul", "0.001", "0.0001", "1e-7"],
		["mul", "-0.00000015", "0.1", "-1.5e-8"],
		["mul", "123456789123456789", "1.01", "124691357014691356.89"],
		["mul", "-3", "0", "0"],
		["div", "10", "3", "3.33"],
		["div", "1", "8", "0.13"],
		["div", "-1", "8", "-0.13"],
		["div", "7", "2", "3.5"],
		["div", "-1", "1000", "0"],
		["div", `2${zeros(60)}`, "-3", `-${"6".repeat(60)}.67`],
	])("%s of %s and %s is %s", (operation, a, b, expected) => {
		expect(NumberPlus[operation](a, b)).toBe(expected);
	});

	// As text "9" would come after "10". The last pair differs by one in 41 digits, which doubles
	// could not tell apart.
	it("compares by value, not by text", () => {
		const pairs: [Amount, Amount, boolean][] = [
			["9", "10", false],
			["1.0", 1, true],
			["-2", "-3", true],
			[`1${zeros(40)}`, `9${zeros(39)}`, true],
			[`1${zeros(40)}`, `1${zeros(39)}1`, false],
		];
		for (const [a, b, expected] of pairs) expect(NumberPlus.compare(a, b), `${a} >= ${b}`).toBe(expected);
	});

	it("tells how much of a goal is reached, in steps of 0.01", () => {
		const parts = [
			[50, 200, 0.25],
			[1, 3, 0.33],
			[2, 3, 0.67],
			[300, 200, 1],
			[0, 0, 1],
		];
		for (const [a, b, expected] of parts) expect(NumberPlus.percent(a, b)).toBe(expected);
		// 0 of 0 counts as reached before anything is divided; -1 is below 0, so it gets as far as
		// the division and throws.
		expect(() => NumberPlus.percent(-1, 0)).toThrow("Division by zero");
	});

	it("rounds half away from zero", () => {
		// The text is read exactly, as 1005 thousandths. The double nearest to 1.005 lies a little
		// below it and would give 1.00.
		expect(NumberPlus.toFixed("1.005")).toBe("1.01");
		expect(NumberPlus.toFixed(7)).toBe("7.00");
		expect(NumberPlus.toFixed("-2.5", 0)).toBe("-3");
		expect(NumberPlus.lerp(100, 200, 0.25)).toBe("125");
	});

	// "", ".", "-" and "-." fit the pattern of a number and are refused only because they hold no
	// digit.
	it.each(["", " 1", "1,000", "1A", ".", "-", "-.", "1.2.3", "0x10", Number.NaN, undefined, null])(
		"refuses %j",
		(value) => {
			expect(() => NumberPlus.add(value as Amount, 1)).toThrow("Invalid number");
			expect(() => NumberPlus.compare(1, value as Amount)).toThrow("Invalid number");
		},
	);
});

describe("the short form", () => {
	// 1234 becomes 1.234 and is rounded up to 1.24. The unit is chosen before rounding, so 999999
	// shows as "1000A" and not "1B". Figures below the thousandths of the unit are cut first,
	// which is why 1230001 stays at "1.23B". BZ, with 234 zeros, is the last unit; after it the
	// figure grows.
	it.each<[Amount, string, number?]>([
		[999, "999"],
		[1000, "1A"],
		[1100, "1.1A"],
		[1234, "1.24A"],
		[12345, "12.35A"],
		[123456, "123.46A"],
		[999999, "1000A"],
		[1000000, "1B"],
		[1234567, "1.24B"],
		[1230001, "1.23B"],
		["1234.5", "1.24A"],
		["12.5", "13"],
		["0.6", "1"],
		[1500, "2A", 0],
		[2500, "3A", 0],
		[1234, "1.3A", 1],
		[1234, "1.234A", 3],
		[`1${zeros(78)}`, "1Z"],
		[`1${zeros(81)}`, "1AA"],
		[`1${zeros(234)}`, "1BZ"],
		[`12345${zeros(234)}`, "12345BZ"],
		[-1234, "-1.24A"],
	])("shows %s as %s", (value, expected, decimals) => {
		expect(NumberPlus.format(value, decimals)).toBe(expected);
	});

	// Three decimals at most count: "1.2345A" gives "1234", the rest is cut. In "1e+3" the letter
	// starts no unit, so the text is read as an exponent.
	it.each([
		["1.5A", "1500"],
		["2B", "2000000"],
		["2.01B", "2010000"],
		["1.2345A", "1234"],
		["12.5C", "12500000000"],
		["1234.5A", "1234500"],
		["0.5A", "500"],
		["3AA", `3${zeros(81)}`],
		["500", "500"],
		["A", "A"],
		["7", "7"],
		[12, 12],
		["1e+3", "1000"],
	])("reads %s as %s", (text, expected) => {
		expect(NumberPlus.decode(text)).toBe(expected);
	});

	it("does not take a mistyped unit for a number", () => {
		expect(() => NumberPlus.decode("1.5a")).toThrow("Invalid number");
	});

	// Without decimals a half goes up, so -2.5 gives "-2", unlike `toFixed`, which gives "-3".
	// "none" leaves just an "e", which is no number and counts as 0.
	it("writes plain numbers rounded up to their decimals, or to the nearest whole one", () => {
		const cases: [Amount, number, string][] = [
			[2.5, 0, "3"],
			[-2.5, 0, "-2"],
			[1.1, 2, "1.1"],
			[1.001, 2, "1.01"],
			["$ 12 345.5", 1, "12345.5"],
			["none", 0, "0"],
		];
		for (const [value, decimals, expected] of cases) {
			expect(NumberPlus.number_format(value, decimals)).toBe(expected);
		}
	});
});
