/*
 * Builds the node for a UILegionRing and binds its fields to the children made beside it. The
 * quality frame and the icon come from the common cell, along with the fields that point at them.
 * The order of the children is the order of drawing: the light lies at the back, and the grade
 * covers the upper left corner of the icon.
 */
import { Label, Sprite } from "../../../engine";
import { at, type NodeSource, node, use } from "../../../engine/prefab";
import { UIGradeLabel } from "../../../ui";
import { CELL, cellFields, cellParts, heading, INK, picture } from "../../../ui/kit";
import type { Place } from "../../../ui/kit/place";
import { UILegionRing } from "./UILegionRing";

interface ParadeRing extends Place {
	/** Where its name stands; below it by default. */
	nameY?: number;
}

/** The ring of a parade with its name, and its light behind. */
export function paradeRing(name: string, { nameY = -CELL / 2 - 20, ...place }: ParadeRing): NodeSource {
	// `cellFields` finds these two parts by path, so both have to be children of the ring's node.
	const [quality, icon] = cellParts();
	const { qualitySprite, iconSprite } = cellFields;
	return node(
		name,
		{ ...place, width: CELL, height: CELL },
		[
			use(UILegionRing, {
				qualitySprite,
				iconSprite,
				nameLabel: at("./name", Label),
				bgGuang: at("./light", Sprite),
				ringLevelLabel: at("./grade", UIGradeLabel),
			}),
		],
		[
			picture("light", "glow", { scale: 1.1 }),
			quality!,
			icon!,
			node("grade", { x: 24 - CELL / 2, y: CELL / 2 - 20 }, [
				use(Label, { fontSize: 34, outline: INK }),
				use(UIGradeLabel),
			]),
			heading("name", { y: nameY, size: 27, box: [290, 36] }),
		],
	);
}
