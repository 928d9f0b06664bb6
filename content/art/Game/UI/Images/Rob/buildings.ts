/*
 * Makes small emblems of buildings by setting ready icons on an oval of coloured ground. The
 * ground is the first layer, and the icons follow from back to front in the order given.
 */
import { emblem, flatIcon } from "../../../../../drawing/emblem";

/** A place on its own patch of ground. */
const place = (ground: string, ...things: readonly string[]) =>
	emblem(`<ellipse class="c1" cx="32" cy="52" rx="31" ry="11" fill="${ground}"/>`, ...things);

const at = flatIcon;

/**
 * Icons overlap on purpose, so the smaller one that explains the place comes last. In the inn, y
 * and size add up to 54 for both mushroom and door, which sets them on one line.
 */
export default {
	building_grove: place(
		"#7FCF5A",
		at("deciduous-tree", { x: -2, y: 2, size: 40 }),
		at("deciduous-tree", { x: 26, y: 2, size: 40 }),
		at("honey-pot", { x: 18, y: 26, size: 30 }),
	),
	building_pond: place(
		"#5BC0F0",
		at("lotus", { x: 4, y: 22, size: 34 }),
		at("jar", { x: 30, y: 6, size: 36, hue: 140 }),
	),
	building_quarry: place(
		"#B0A8B8",
		at("mountain", { x: 2, y: 0, size: 52 }),
		at("building-construction", { x: 32, y: 24, size: 32 }),
	),
	building_kitepost: place("#A8DCFF", at("hut", { x: 4, y: 14, size: 44 }), at("kite", { x: 30, y: -6, size: 36 })),
	building_inn: place("#7FCF5A", at("mushroom", { x: 4, y: -4, size: 58 }), at("door", { x: 22, y: 30, size: 24 })),
	building_mill: place(
		"#5BC0F0",
		at("spiral-shell", { x: 2, y: 0, size: 50 }),
		at("wheel", { x: 32, y: 24, size: 32 }),
	),
	building_loft: place("#E9F6FF", at("cloud", { x: 2, y: 24, size: 46 }), at("telescope", { x: 16, y: 0, size: 42 })),
	building_bathhouse: place(
		"#D9A08A",
		at("hot-springs", { x: 0, y: 2, size: 46 }),
		at("dragon", { x: 28, y: 18, size: 36 }),
	),
};
