import { expect, it } from "vitest";
import { gapThatCuts } from "./gap-that-cuts";

/** How much of the row at its lower edge a window shows. */
function seenOfLast(height: number, gap: number, window: number): number {
	return window % (height + gap);
}

it.each([
	[56, 8],
	[92, 9],
	[259, 12],
])("rows %i high are cut clearly, whatever the height of the phone", (height, usual) => {
	const rows = Array<number>(20).fill(height);
	for (let window = 2 * height; window < 1200; window++) {
		const gap = gapThatCuts(rows, window, usual);
		const seen = seenOfLast(height, gap, window);
		expect([window, gap >= 0, seen > 19, seen < height - 19]).toEqual([window, true, true, true]);
	}
});

it("rows that all have room keep their gap", () => {
	expect([gapThatCuts([40, 40], 85, 5), gapThatCuts([40, 40], 84, 5)]).toEqual([5, 24]);
});
