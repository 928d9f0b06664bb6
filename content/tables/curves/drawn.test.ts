/*
 * Checks a small picture against the cells it should yield.
 */
import { expect, it } from "vitest";
import { drawn } from "./drawn";

it("reads what is drawn", () => {
	const picture = `
		|. # : * p ?|
		[W =]:[= = B]
		[= S]:[= = =]
	`;
	// In the third row, `[=` stands under `[W`, so its last figure is 1, a lower left end.
	expect(drawn(picture)).toEqual([
		[
			[0, 0, -1],
			[0, 1, -1],
			[0, 2, -1],
			[7, 2, -1],
			[9, 2, -1],
			[2, 2, -1],
		],
		[
			[11, 3, 0],
			[0, 3, -1],
			[0, 2, -1],
			[0, 4, 0],
			[0, 4, -1],
			[12, 4, -1],
		],
		[
			[0, 3, 1],
			[14, 3, -1],
			[0, 2, -1],
			[0, 4, 1],
			[0, 4, -1],
			[0, 4, -1],
		],
	]);
});
