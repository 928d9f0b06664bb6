/*
 * Checks that the chosen gap leaves a clearly cut row at the window's lower edge, or stays as
 * usual where none is needed or possible.
 */
import { expect, it } from "vitest";
import { gapThatCuts } from "./gap-that-cuts";

it.each([
	[56, 8],
	[92, 9],
	[136, 8],
])("rows %i high are cut clearly, whatever the height of the phone", (height, usual) => {
	const rows = Array<number>(30).fill(height);
	for (let window = 3 * height; window < 1300; window++) {
		const gap = gapThatCuts(rows, window, usual);
		// The part of the cut row that shows. Rows of 56 in a window of 168 get a gap of 10
		// instead of 8, and 168 % 66 leaves 36.
		const seen = window % (height + gap);
		expect([window, gap >= 0, seen > 19, seen < height - 19]).toEqual([window, true, true, true]);
	}
});

// 40 + 5 + 40 just fits into 85. For the tall rows, a clear cut would take a gap of 122 or a
// negative one.
it.each([
	["all have room", [40, 40], 85, 5],
	["they would have to move too far apart", [304, 304, 304], 660, 12],
])("rows keep their gap when %s", (_when, heights, window, usual) => {
	expect(gapThatCuts(heights, window, usual)).toBe(usual);
});
