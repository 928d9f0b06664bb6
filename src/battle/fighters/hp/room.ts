import { director, type Size, type Vec2, view } from "../../../engine";
import { FIFTH, isSkyLow, LOW_SIDE, SIDE, TITLE_FOOT } from "../../sky";

/** Something that numbers leave in sight. */
export interface Box extends Size {
	/** Its middle. */
	readonly x: number;
	readonly y: number;
	/** How much worse than usual it is to cover it. */
	readonly weight?: number;
}

const FAR = 2000;
/** Whatever happens in the fight, buttons stay free. */
const FRAME_WEIGHT = 6;

/** Ways from a number's foremost place to others, the nearest first. */
const WAYS: readonly Vec2[] = [-4, -3, -2, -1, 0, 1, 2, 3, 4, 5]
	.flatMap((column) => [-3, -2, -1, 0, 1, 2, 3, 4, 5, 6, 7].map((row) => ({ x: 48 * column, y: 26 * row })))
	.sort((a, b) => lengthOf(a) - lengthOf(b));

function lengthOf({ x, y }: Vec2): number {
	return Math.hypot(x, y);
}

/** Where a box of that size covers nothing, or least, as near to a point as possible. It never leaves the screen. */
export function findRoom(from: Readonly<Vec2>, size: Readonly<Size>, taken: readonly Box[]): Vec2 {
	const middle = director.worldCamera?.x ?? from.x;
	const reach = Math.max(0, (view.visibleSize.width - size.width) / 2);
	let best = { x: from.x, y: from.y };
	let least = Number.POSITIVE_INFINITY;
	for (const way of WAYS) {
		const x = Math.min(middle + reach, Math.max(middle - reach, from.x + way.x));
		const place = { x, y: from.y + way.y };
		let covered = 0;
		for (const box of taken) {
			covered += overlap(place, size, box) * (box.weight ?? 1);
			if (covered >= least) break; // in a crowd most places are out of the question at once
		}
		if (covered < least) [best, least] = [place, covered];
		if (least === 0) break;
	}
	return best;
}

function overlap({ x, y }: Vec2, { width, height }: Size, box: Box): number {
	const across = (width + box.width) / 2 - Math.abs(x - box.x);
	const upright = (height + box.height) / 2 - Math.abs(y - box.y);
	return across > 0 && upright > 0 ? Math.min(across, width) * Math.min(upright, height) : 0;
}

/** What lies around the fight, in its own space: title and buttons. */
export function frameOfFight(): Box[] {
	const { worldCamera } = director;
	if (!worldCamera) return [];
	const { x } = worldCamera;
	const { width, height } = view.visibleSize;
	const top = worldCamera.y + height / 2;
	const above = (middle: number, foot: number): Box => ({
		x: middle,
		y: top - foot + FAR / 2,
		width: FAR,
		height: FAR,
		weight: FRAME_WEIGHT,
	});
	const beside = (column: number): number => width / 2 - column + FAR / 2;
	if (isSkyLow())
		return [
			above(x, TITLE_FOOT),
			above(x - beside(LOW_SIDE.left), LOW_SIDE.foot),
			above(x + beside(LOW_SIDE.right), LOW_SIDE.foot),
		];
	return [
		above(x, TITLE_FOOT),
		above(x - beside(SIDE.width), SIDE.foot),
		above(x + beside(SIDE.width), SIDE.foot),
		above(x + beside(FIFTH.width), FIFTH.foot),
	];
}

/** The other side of the fight, seen from where a number comes from: everybody's numbers stay on his own. */
export function otherSide(line: number, isOnTheRight: boolean): Box {
	return { x: line + (isOnTheRight ? -FAR : FAR) / 2, y: 0, width: FAR, height: 2 * FAR };
}
