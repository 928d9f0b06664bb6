import { picture } from "../../../../../../drawing/picture";
import { flame } from "../../../../../../drawing/scenery/buildings";
import { flat, line, oval, small } from "../../../../../../rigs/kit/shapes";

const icon = (drawing: string) => picture(64, 64, `<g class="ink">${drawing}</g>`);

/** What a light is made of: the five kinds of traits. */
export default {
	// a wick that has just caught fire
	trait_kind_1: icon(
		line("#F4E3C8", 8, "M24 60Q38 52 30 42") +
			small("#F4572E", "M32 2Q54 20 47 36Q42 47 31 46Q17 45 16 31Q16 21 25 14Q25 20 28 21Q34 14 32 2Z") +
			flat("#FFE27A", "M32 20Q43 30 38 38Q35 43 30 42Q23 41 24 34Q26 28 32 20Z"),
	),
	// wax that drips
	trait_kind_2: icon(
		small("#FFE7B0", "M8 12Q32 0 56 12V34a6 6 0 0 1 -12 0V30a5 5 0 0 0 -10 0V52a7 7 0 0 1 -14 0V34a6 6 0 0 0 -12 0Z") +
			flat("#FFF8E4", oval(30, 13, 19, 5.5)) +
			flat("#F2C58A", "M20 40V52a7 7 0 0 0 7 7a12 12 0 0 1 -3 -8V38Z"),
	),
	// a drop of lamp oil
	trait_kind_3: icon(
		small("#F5A623", "M32 3Q56 30 55 42Q52 61 32 61Q12 61 9 42Q8 30 32 3Z") +
			flat("#FFD95A", "M32 16Q46 34 45 42Q42 51 32 51Q40 40 32 16Z") +
			flat("#FFFFFF", oval(22, 42, 4.5, 7), 0.85),
	),
	// two matches, one of them burning
	trait_kind_4: icon(
		small("#D99A5C", "M8 54L44 16L51 23L15 61Z") +
			small("#B5643C", "M56 54L26 22L19 29L49 61Z") +
			small("#F04A5C", "M17 17Q26 14 30 22Q32 30 24 32Q14 32 14 24Q14 19 17 17Z") +
			flame(48, 20, 0.72, ["#FF8A3C", "#FFE98A"]),
	),
	// a pane of coloured glass
	trait_kind_5: icon(
		small("#6CC6FF", "M32 3L58 20V46L32 61L6 46V20Z") +
			flat("#B8F3FF", "M32 8L52 21L32 32L12 21Z") +
			flat("#A87BF0", "M32 32L52 21V43L32 55Z", 0.75) +
			flat("#FF8FB8", "M32 32L12 21V43L32 55Z", 0.6) +
			flat("#FFFFFF", "M14 26L20 30V42L14 38Z", 0.7),
	),
};
