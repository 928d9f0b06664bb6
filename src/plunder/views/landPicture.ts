import type { NodeSource } from "../../engine/prefab";
import { gamePicture, type Place } from "../../ui/kit";

/** A picture of the island in its own size. */
export function landPicture(name: string, pictureName: string, place: Place = {}): NodeSource {
	return gamePicture(name, `UI/Images/Land/${pictureName}`, place);
}
