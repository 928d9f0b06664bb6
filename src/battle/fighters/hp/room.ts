import { director, type Size, type Vec2, view } from "../../../engine";
import { isSkyLow, LOW_SIDE, SIDE, TITLE_FOOT } from "../../sky";

/** Something that numbers leave in sight. */
export interface Box extends Size {
	/** Its middle. */
	readonly x: number;
	readonly y: number;
}

const FAR = 2000;

/** Ways from a number's foremost place to others, the nearest first. */
const WAYS: readonly Vec2[] = [-4, -3, -2, -1, 0, 1, 2, 3, 4, 5]
	.flatMap((column) => [-3, -2, -1, 0, 1, 2, 3, 4, 5, 6, 7].map((row) => ({ x: 48 * column, y: 26 * row })))
	.sort((a, b) => lengthOf(a) - lengthOf(b));

function lengthOf({ x, y }: Vec2): number {
	return Math.hypot(x, y);
}

/** Where a box of that size covers nothing, or least, as near to a point as possible. */
export function findRoom(from: Readonly<Vec2>, size: Readonly<Size>, taken: readonly Box[]): Vec2 {
	let best = { x: from.x, y: from.y };
	let least = Number.POSITIVE_INFINITY;
	for (const way of WAYS) {
		const place = { x: from.x + way.x, y: from.y + way.y };
		let covered = 0;
		for (const box of taken) {
			covered += overlap(place, size, box);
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

/** What lies around the fight, in its own space: title, buttons and the ends of the screen. */
export function frameOfFight(): Box[] {
	const { worldCamera } = director;
	if (!worldCamera) return [];
	const { x } = worldCamera;
	const { width, height } = view.visibleSize;
	const top = worldCamera.y + height / 2;
	const beside = (edge: number, foot: number): Box[] =>
		[-1, 1].map((side) => ({ x: x + side * (edge + FAR / 2), y: foot + FAR / 2, width: FAR, height: FAR }));
	return [
		{ x, y: top - (isSkyLow() ? LOW_SIDE.foot : TITLE_FOOT) + FAR / 2, width: FAR, height: FAR },
		...beside(width / 2 - SIDE.width, top - SIDE.foot),
		...beside(width / 2, top - FAR),
	];
}
