import { stopTweens, tween, type Vec2 } from "../../engine";
import type { UIMapCtr } from "../../ui";
import { MgrRob } from "../MgrRob";

/** The scale at which one sees most of the island, and that of a single building. */
export const FROM_AFAR = 0.6;
export const CLOSE_UP = 1;

const SECONDS = 0.25;
/** The screen that shows every building from afar. */
const TALL_ENOUGH = 1220;

/** Goes back to where one sees most of the island. Low screens show the south, where the first buildings open. */
export function moveAway(): void {
	const map = MgrRob.Instance.getMapCtr();
	if (map) moveMap(placeFromAfar(map), FROM_AFAR);
}

export function placeFromAfar({ mapContent }: UIMapCtr): Vec2 {
	return { x: 0, y: Math.max(0, (TALL_ENOUGH - mapContent.height) / 2) };
}

/** Moves the island, as far as it goes on filling the screen. */
export function moveMap(place: Vec2, scale: number): void {
	const map = MgrRob.Instance.getMapCtr();
	if (!map) return;
	stopTweens(map.target);
	void tween(map.target)
		.to(SECONDS, { ...place, scale: Math.max(scale, map.getMinScale()) }, { easing: "sineOut" })
		.start();
}
