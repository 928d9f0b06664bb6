/*
 * Builds the prefab of a strip that starts with a single item; `ItemContent.Init` clones that item
 * as needed and finds "bg", "icon" and "num" in it by name.
 */
import { UIPrefabs } from "../../core";
import { Layout, Sprite } from "../../engine";
import { node, prefab, use } from "../../engine/prefab";
import { heading } from "../kit";

const SIZE = 76;

/**
 * Sets no frame: `fill` gives one to each item.
 */
function drawn(name: string, size: number, type: "simple" | "sliced" = "simple") {
	return node(name, { width: size, height: size }, [use(Sprite, { type, sizeMode: "custom" })]);
}

export default prefab(
	"Game",
	UIPrefabs.ItemContent.url,
	node(
		"ItemContent",
		{ height: SIZE },
		[use(Layout, { resize: "container", spacingX: 8 })],
		[
			node(
				"Item",
				{ width: SIZE, height: SIZE },
				[],
				[drawn("bg", SIZE, "sliced"), drawn("icon", SIZE * 0.76), heading("num", { y: 12 - SIZE / 2, size: 24 })],
			),
		],
	),
);
