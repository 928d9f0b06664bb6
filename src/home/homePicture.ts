import { Sprite } from "../engine";
import { frame, type NodeSource, node, use } from "../engine/prefab";
import type { Place } from "../ui/kit";

/** A picture of the main screen in its own size. */
export function homePicture(name: string, pictureName: string, place: Place = {}): NodeSource {
	return node(name, { ...place }, [
		use(Sprite, { sizeMode: "raw", spriteFrame: frame(`UI/Images/Home/${pictureName}`, "Game") }),
	]);
}
