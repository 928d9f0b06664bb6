import { Utils } from "../../core";
import type { Node, Vec2 } from "../../engine";
import { field } from "../fighters";

/*
 * Where skills strike. All of it is said of the enemies on screen; with nobody there, the ends of their row count as 0.
 */

interface Span {
	readonly minX: number;
	readonly maxX: number;
}

/** How far the enemies are spread. */
export function enemySpan(): Span {
	const { minX, maxX } = field().getAllEnemyRang();
	return { minX: minX ?? 0, maxX: maxX ?? 0 };
}

/** Anywhere between the first and the last enemy. */
export function amongEnemies(): number {
	const { minX, maxX } = enemySpan();
	return Utils.randomRange(minX, maxX);
}

/** Halfway between the first and the last. */
export function middleOfEnemies(): number {
	const { minX, maxX } = enemySpan();
	return (minX + maxX) / 2;
}

/** Draws a node behind everybody on the field. */
export const BEHIND_ALL = -10000;

export function worldPlaceOf(node: Node): Vec2 {
	return node.convertToWorldSpaceAR();
}
