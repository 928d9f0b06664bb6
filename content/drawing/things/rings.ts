import { flat, line, oval, small, star } from "../../rigs/kit/shapes";
import { at, candle, flame, lit, pierced, wing } from "./marks";
import { TREASURES } from "./treasures";

/** A ring that carries something. */
const ring = (metal: string, shade: string, ...carried: readonly string[]) => [
	pierced(metal, "M32 22A21 21 0 1 1 31.9 22ZM32 32A11.5 11.5 0 1 0 32.1 32Z") +
		flat(shade, "M21 43A11 11 0 0 1 32 32.5V29.5A14 14 0 0 0 18 43Z"),
	...carried,
];

/** Each strengthens the skill that it carries. */
export const RINGS = {
	candleRing: ring("#C3CCE0", "#8890AD", at(32, 16, candle(), 1)),
	matchRing: ring("#D9A066", "#9A6B3A", at(32, 6, flame(), 0.72), small("#F04A5C", oval(32, 20, 9, 8))),
	thunderRing: ring("#5B9BFF", "#2C5BC0", small("#FFE04A", "M38 -8L16 14H29L24 34L49 8H35Z")),
	smithsRing: ring(
		"#9AA3BC",
		"#666F8C",
		small("#C4703C", "M28 12H36V32H28Z"),
		small("#5A6488", "M14 -4H46L52 4L46 14H14Z"),
	),
	corkRing: ring(
		"#E0B480",
		"#A87A48",
		small("#FFF5E4", oval(32, 11, 16)) +
			flat("#F04A5C", oval(32, 11, 12)) +
			flat("#FFF5E4", oval(32, 11, 7.5)) +
			flat("#F04A5C", oval(32, 11, 3.5)),
	),
	pebbleRing: ring(
		"#B0A8B8",
		"#7C7488",
		small("#8F9CC4", "M16 14L22 0L38 -4L49 8L44 22L28 26Z") + flat("#C9D6EC", "M19 12L24 2L36 -1L30 10Z"),
	),
	shortFuse: ring(
		"#9A8AB4",
		"#6A5A86",
		line("#F6D9A8", 4, "M38 0Q42 -8 49 -5"),
		small("#5E4B78", oval(32, 13, 14)) + flat("#A890D0", oval(27, 8, 4, 3)),
		small("#FFB52E", star(50, -4, 8, 4, 6)),
	),
	emberRing: ring("#F4703C", "#B83A1E", at(32, 11, flame("#F4453C", "#FFC62E"), 0.86)),
	watchfulRing: ring(
		"#C79BFF",
		"#8A5BE8",
		small("#FFF5E4", "M10 12Q32 -14 54 12Q32 34 10 12Z") +
			flat("#4FB04A", oval(32, 11, 9)) +
			flat("#3B1F4A", oval(32, 11, 3, 6.5)),
	),
	razorRing: ring(
		"#DDE8F8",
		"#9DB0D0",
		small("#F4FBFF", "M32 -10L39 4V24H25V4Z") + small("#A9C9F2", "M8 0L24 10V24Q12 18 8 0Z M56 0L40 10V24Q52 18 56 0Z"),
	),
	snowRing: ring(
		"#A8E4FF",
		"#5BB0E0",
		line("#FFFFFF", 5.5, "M32 -6V28M17 2.500L47 19.500M47 2.500L17 19.500M26 -3L32 3L38 -3M26 25L32 19L38 25") +
			flat("#5FC8F5", oval(32, 11, 3.5)),
	),
	genieRing: ring("#A878E8", "#6A42B0", at(7, -15, TREASURES.oilLamp.slice(1).join(""), 0.76)),
	dawnRing: ring("#FFD23E", "#E0901E", small("#FF8A2E", star(32, 10, 20, 12, 10)) + small("#FFE98A", oval(32, 10, 10))),
	phoenixRing: ring(
		"#FF7A4A",
		"#C02A2A",
		at(48, 10, wing("#FFB52E", "#F4572E"), 0.66) +
			lit("translate(16 10) scale(-.66 .66)", wing("#FFB52E", "#F4572E").replace('class="c1" ', "")),
		at(32, 12, flame("#F4453C", "#FFE04A"), 0.7),
	),
} as const;
