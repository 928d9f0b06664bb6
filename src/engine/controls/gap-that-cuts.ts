/** What is seen of a cut row, and what is hidden: at least a quarter of it, within these bounds. */
const CLEAR = { least: 20, most: 70 };
/** A gap that differs by more looks like a hole. */
const MOST_CHANGE = 40;

/**
 * The gap between rows, as near as can be to the usual one, with which the lower edge of their window cuts a row clearly: so
 * everybody sees that there is more. Where only two tall rows have room, there may be none.
 */
export function gapThatCuts(heights: readonly number[], window: number, usual: number): number {
	const length = heights.reduce((sum, height) => sum + height + usual, -usual);
	if (Math.floor(length) <= window) return usual; // sums miss round numbers by a hair
	let best = usual;
	let least = MOST_CHANGE;
	let room = window;
	for (const [index, height] of heights.entries()) {
		const clear = Math.min(Math.max(height / 4, CLEAR.least), CLEAR.most);
		const gap = Math.min(Math.max(usual, (room - height + clear) / index), (room - clear) / index);
		const change = Math.abs(gap - usual);
		if (gap >= 0 && change < least) [best, least] = [gap, change];
		room -= height;
	}
	return best;
}
