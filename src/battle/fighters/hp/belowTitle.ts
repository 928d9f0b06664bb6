import { director, view } from "../../../engine";

/** A height in the fight, lowered to where it is so far below the upper edge of the screen: above stands the level's name. */
export function belowTitle(y: number, distance: number): number {
	const { worldCamera } = director;
	return worldCamera ? Math.min(y, worldCamera.y + view.visibleSize.height / 2 - distance) : y;
}
