import { Sprite } from "../../engine";
import { frame, type NodeSource, node, use } from "../../engine/prefab";
import type { Place } from "../../ui/kit";

/** A picture of the island in its own size. */
export function landPicture(name: string, pictureName: string, place: Place = {}): NodeSource {
	return node(name, { ...place }, [
		use(Sprite, { sizeMode: "raw", spriteFrame: frame(`UI/Images/Land/${pictureName}`, "Game") }),
	]);
}
