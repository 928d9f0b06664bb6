import type { Turn } from "../../../content/rigs/kit/motion";

interface TimelineKey {
	duration: number;
	tweenEasing: 0;
	[value: string]: number;
}

export interface Timelines {
	translateFrame?: TimelineKey[];
	rotateFrame?: TimelineKey[];
	scaleFrame?: TimelineKey[];
}

/** What the eye doesn't see: design pixels, degrees, shares of the size. */
export interface Tolerance {
	translate: number;
	rotate: number;
	scale: number;
}

/** For limbs, which hang together. */
const LIMBS: Tolerance = { translate: 0.35, rotate: 0.8, scale: 0.008 };
/** For sparks, which fly alone and are gone in a moment. */
export const SPARKS: Tolerance = { translate: 1, rotate: 2, scale: 0.02 };

/** Keeps of all frames only those that a straight way between their neighbours would miss. */
export function keysOf(turns: readonly Required<Turn>[], scale: number, tolerance = LIMBS): Timelines {
	const moves = turns.map(({ x, y }) => [x * scale, y * scale]);
	const sizes = turns.map(({ sx, sy }) => [sx, sy]);
	const angles = turns.map(({ a }) => [a]);
	const timelines: Timelines = {};
	if (differs(moves, 0)) timelines.translateFrame = keys(moves, tolerance.translate, ["x", "y"], 1);
	if (differs(angles, 0)) timelines.rotateFrame = keys(angles, tolerance.rotate, ["rotate"], 1);
	if (differs(sizes, 1)) timelines.scaleFrame = keys(sizes, tolerance.scale, ["x", "y"], 3);
	return timelines;
}

/** Turns go the short way round, so no key may lie half a turn from the last. */
const WIDEST_TURN = 150;

const differs = (values: readonly number[][], rest: number) =>
	values.some((value) => value.some((number) => Math.abs(number - rest) > 0.002));

function keys(values: readonly number[][], tolerance: number, names: readonly string[], digits: number) {
	const kept = [0];
	for (let start = 0; start < values.length - 1; ) {
		let end = start + 1;
		while (end + 1 < values.length && isStraight(values, start, end + 1, tolerance)) end++;
		kept.push(end);
		start = end;
	}
	return kept.map((frame, i) => {
		const key: TimelineKey = { duration: (kept[i + 1] ?? frame) - frame, tweenEasing: 0 };
		names.forEach((name, channel) => {
			key[name] = Number(values[frame][channel].toFixed(digits));
		});
		return key;
	});
}

function isStraight(values: readonly number[][], start: number, end: number, tolerance: number): boolean {
	if (values[end].some((value, i) => Math.abs(value - values[start][i]) > WIDEST_TURN)) return false;
	for (let frame = start + 1; frame < end; frame++) {
		const share = (frame - start) / (end - start);
		const isNear = values[frame].every(
			(value, i) => Math.abs(value - (values[start][i] + (values[end][i] - values[start][i]) * share)) <= tolerance,
		);
		if (!isNear) return false;
	}
	return true;
}
