import { Sprite } from "../../engine";
import { type NodeSource, node, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import type { Place } from "../../ui/kit";

/** A place for an icon that the view chooses, at most so large. */
export function iconPlace(name: string, size: number, place: Place = {}): NodeSource {
	return node(name, { ...place, width: size, height: size }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]);
}
