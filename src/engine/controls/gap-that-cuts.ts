/** What is seen of a cut row, and what is hidden: at least a quarter of it, within these bounds. */
const CLEAR = { least: 20, most: 70 };

/**
 * The gap between rows, as near as can be to the usual one, with which the lower edge of their window cuts a row clearly: so
 * everybody sees that there is more.
 */
export function gapThatCuts(heights: readonly number[], window: number, usual: number): number {
	let best = Number.POSITIVE_INFINITY;
	let above = 0;
	for (const [index, height] of heights.entries()) {
		const clear = Math.min(Math.max(height / 4, CLEAR.least), CLEAR.most);
		const room = window - above;
		const gap = Math.min(Math.max(usual, (room - height + clear) / index), (room - clear) / index);
		if (gap >= 0 && Math.abs(gap - usual) < Math.abs(best - usual)) best = gap;
		above += height;
	}
	const isAll = Math.floor(above + usual * (heights.length - 1)) <= window; // sums miss round numbers by a hair
	return isAll || best === Number.POSITIVE_INFINITY ? usual : best;
}
