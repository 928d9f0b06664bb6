/*
 * Draws one badge for each of five leagues. Four share a medal and differ in colours and in the
 * marks on its face; the last is put together from wings, a shield and a gem.
 */
import { emblem } from "../../../../../drawing/emblem";
import { ICONS } from "../../../../../drawing/icons";
import { at, wing } from "../../../../../drawing/things/marks";
import { flat, oval, small, star } from "../../../../../rigs/kit/shapes";

/** A medal on its ribbon, with as many stars as the league is high. */
function medal(ribbon: string, stripe: string, metal: string, dark: string, stars: string, wreath = ""): string {
	// Each argument is a layer, and later ones cover earlier ones. The wreath goes between ribbon
	// and disc, and without one no layer is passed.
	return emblem(
		small(ribbon, "M8 -3H26L38 22L22 30Z M56 -3H38L26 22L42 30Z") +
			flat(stripe, "M14 -3H20L33 24L27 27Z M50 -3H44L31 24L37 27Z"),
		...(wreath ? [wreath] : []),
		small(metal, oval(32, 42, 21)) + flat(dark, oval(32, 42, 15.5)) + flat(metal, oval(33, 43, 14)) + flat(dark, stars),
	);
}

/**
 * The right half mirrors the left about x 32: a point at 14 returns at 50. Change both together.
 */
const laurels = small(
	"#5FC84A",
	"M14 30C4 28 2 36 8 42C2 44 4 54 12 54C8 60 16 66 24 62L30 64L20 30Z M50 30C60 28 62 36 56 42C62 44 60 54 52 54C56 60 48 66 40 62L34 64L44 30Z",
);

/**
 * The first medal bears a plain dot where the others have stars.
 */
export default {
	heitie: medal("#8C94B0", "#C3CCE0", "#8A94AE", "#5F6884", oval(32, 42, 6)),
	qingtong: medal("#FF8A2E", "#FFC98A", "#E08A4C", "#9A552A", star(32, 43, 10, 4.8)),
	baiyin: medal("#5FB2FF", "#D3ECFF", "#D3DEF4", "#8093C0", star(25.5, 43, 7, 3.4) + star(39.5, 43, 7, 3.4)),
	huangjin: medal(
		"#F04A5C",
		"#FFB0A8",
		"#FFC62E",
		"#C9801C",
		star(32, 36.5, 6.5, 3.1) + star(25, 47.5, 6.5, 3.1) + star(39, 47.5, 6.5, 3.1),
		laurels,
	),
	zuanshi: emblem(
		at(52, 24, wing(), 0.72) + at(12, 24, `<g transform="scale(-1 1)">${wing()}</g>`, 0.72),
		small("#FFC62E", "M17 10H47L58 25L32 60L6 25Z"),
		`<g transform="translate(12.500 11) scale(.61)">${ICONS.gem}</g>`,
	),
};
