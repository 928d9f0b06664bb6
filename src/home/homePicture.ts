import type { NodeSource } from "../engine/prefab";
import { gamePicture, type Place } from "../ui/kit";

/** A picture of the main screen in its own size. */
export function homePicture(name: string, pictureName: string, place: Place = {}): NodeSource {
	return gamePicture(name, `UI/Images/Home/${pictureName}`, place);
}
