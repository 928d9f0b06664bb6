/*
 * Builds the STUDIES pictures as lists of SVG markup strings while the module loads, partly from
 * local pieces and partly from drawings borrowed from ICONS and POWERS. Borrowed art is read at
 * once, so those tables must be filled before this module runs, and a change to a coin or a paw
 * shows up here too. Entries run from back to front. In cubeMagnet the parts of waxCube are placed
 * one by one and spread into the list, so they remain separate entries, and the length of that
 * list follows the length of waxCube. There, both cubes come before the magnet, which is painted
 * over them.
 */
import { flat, line, oval, small, star } from "../../rigs/kit/shapes";
import { ICONS } from "../icons";
import { at, candle, eyes, flame, lit, spark } from "./marks";
import { POWERS } from "./powers";

/**
 * Dome, ridge and brim in painting order: dome and ridge both end at y 44, and the brim starts at
 * y 42 to cover their lower edges. The brim fills the full width from 0 to 64, so hatLamp uses the
 * string as it is, after the candle, and the dome hides whatever of the candle reaches behind it.
 * The canary wears the same string at 15 -8 with scale 0.62. Its brim then runs from x 15 to about
 * 54.7 and from y 18 to about 23.6, across the top of the bird, whose outline begins near y 16.
 * Changes must suit both wearers.
 */
const helmet =
	small("#FFC62E", "M8 44C4 12 60 12 56 44Z") +
	flat("#E8922A", "M27 20Q32 18 37 20V44H27Z") +
	small("#FFC62E", "M0 42H64V51H0Z");

/**
 * Traces two joined notes as one closed outline: along the sloping beam, down the right stem,
 * round its head, back under the beam, then down and round the left one. With x 28 and y 6 the
 * path starts at 38 6, rises to 54 1 and drops to y 26. The commands are absolute, so each
 * coordinate needs its x or y offset. Each arc ends 5 left of and 5 above its start, and that 5 is
 * also the stem's width, so the two must change together. The pair x, y is no corner: the beam
 * starts at x + 10 and climbs to y - 5.
 */
const note = (x: number, y: number, color: string) =>
	small(
		color,
		`M${x + 10} ${y}L${x + 26} ${y - 5}V${y + 20}A6 5.5 0 1 1 ${x + 21} ${y + 15}V${y + 6}L${x + 15} ${y + 8}V${y + 25}A6 5.5 0 1 1 ${x + 10} ${y + 20}Z`,
	);

/**
 * Books stand 9 units apart and are 8 wide, which leaves a gap of 1. The top drops by i % 3 while
 * the height shrinks by the same amount, so heights cycle through 19, 18 and 17 but the feet stay
 * level at y + 19. In shelf(8, ...) the fifth book has i = 4: x 45, top 9, height 18, foot 27,
 * just above the opening's edge at y 28. It ends at x 53, and a sixth would reach 62, past the
 * opening's side at x 56. Joining with an empty string keeps commas out of the markup, and an
 * empty list gives an empty string.
 */
const shelf = (y: number, books: readonly string[]) =>
	books.map((color, i) => flat(color, `M${9 + i * 9} ${y + (i % 3)}h8v${19 - (i % 3)}h-8Z`)).join("");

/** What the mine's scholars are after. */
export const STUDIES = {
	hatLamp: [at(32, 14, candle(), 0.82), helmet],
	canary: [
		small("#FF8A2E", "M50 32L64 38L50 44Z"),
		small("#FFE04A", "M4 34L-2 20L12 28C18 10 50 12 54 34C58 54 42 62 28 62C12 62 4 50 4 34Z") +
			flat("#F2A93A", "M12 38Q24 34 32 42Q26 54 14 50Z") +
			eyes(42, 34, 0, 1.1),
		at(15, -8, helmet, 0.62),
	],
	toolRack: [
		small("#C4703C", "M12 8H20V42H12Z") +
			small("#C9D6EC", "M3 34H29V48Q28 60 16 65Q4 60 3 48Z") +
			flat("#8FA0C8", "M14.500 38H17.500V54H14.500Z"),
		small("#C4703C", "M43 8H51V50H43Z") + small("#8FA0C8", "M33 42H61Q64 42 64 46V58Q64 62 60 62H33Z"),
		small("#8E4B32", "M-2 2H66V15H-2Z") + flat("#FFC62E", oval(16, 8.5, 3) + oval(47, 8.5, 3)),
	],
	sieve: [
		small("#C4703C", "M0 20H64L56 42Q32 50 8 42Z") + flat("#E8A05A", "M1 20H63L61 27H3Z"),
		small("#FFF1D6", oval(32, 19, 31, 10)) + line("#C9A878", 2, "M10 15L54 23M54 15L10 23M32 9V29M20 11V27M44 11V27"),
		small("#FFC45A", "M26 4L34 2L38 9L31 14L24 10Z") +
			at(15, 56, spark("#FFC62E"), 0.36) +
			at(33, 60, spark("#FFC62E"), 0.42) +
			at(50, 55, spark("#FFC62E"), 0.36),
	],
	hotSoup: [
		small("#FFFFFF", "M32 24C18 15 15 9 17 3C20 -4 29 -3 32 3C35 -3 44 -4 47 3C49 9 46 15 32 24Z"),
		small("#F04A5C", "M0 32H64C64 50 52 62 32 62S0 50 0 32Z") + flat("#FFF5E4", "M3 44Q32 52 61 44L58 50Q32 58 6 50Z"),
		small("#FFB52E", oval(32, 32, 31, 7.5)) +
			flat("#4FB04A", oval(20, 31, 4, 2) + oval(40, 34, 4, 2)) +
			flat("#F4572E", oval(30, 34, 4, 2) + oval(46, 30, 3, 1.8)),
	],
	abacus: [
		small("#C4703C", "M0 2H64V62H0Z") +
			flat("#FFF1D6", "M8 10H56V54H8Z") +
			flat("#8E4B32", "M8 19.500H56V23.500H8Z M8 40.500H56V44.500H8Z"),
		small("#F04A5C", oval(16, 21.5, 5, 8)),
		small("#F04A5C", oval(28, 21.5, 5, 8)),
		small("#3F9BF0", oval(50, 42.5, 5, 8)),
		small("#3F9BF0", oval(38, 42.5, 5, 8)),
	],
	deepPocket: [
		at(4, -6, ICONS.coin, 0.5),
		at(29, -5, ICONS.coin, 0.5),
		at(16, -12, ICONS.coin, 0.5),
		small("#4A7DF0", "M4 18H60V48Q56 60 32 64Q8 60 4 48Z") +
			flat("#7CA8FF", "M4 18H60V26H4Z") +
			`<path fill="none" stroke="#FFE27A" stroke-width="2.5" stroke-dasharray="5 4" d="M10 32V46Q14 54 32 58Q50 54 54 46V32"/>`,
	],
	burningGlass: [
		small("#FFF0A0", "M20 36L42 28L56 60L50 62Z"),
		small("#C4703C", "M2 10L10 2L22 14L14 22Z"),
		small("#FFC62E", oval(32, 22, 21)) +
			flat("#8FD8FF", oval(32, 22, 14.5)) +
			flat("#FFFFFF", "M21 20Q23 11 32 10L32 14Q26 15 25 21Z"),
		at(54, 54, flame(), 0.52),
	],
	nightSchool: [
		small("#C4703C", "M0 4H64V50H0Z") +
			flat("#2E6A5A", "M6 10H58V44H6Z") +
			flat("#FFF5E4", star(24, 27, 12, 6)) +
			line("#FFF5E4", 3, "M40 20H50M40 28H50"),
		at(50, 46, candle(), 0.9),
	],
	tinWhistle: [
		lit(
			"rotate(-38 32 32)",
			flat("#8FD8B8", "M-6 24H62Q68 24 68 32T62 40H-6Z"),
			flat("#F04A5C", "M-8 24H10V40H-8Z"),
			flat("#2E6A5A", oval(24, 32, 3.5) + oval(36, 32, 3.5) + oval(48, 32, 3.5)),
		),
		at(0, -2, ICONS.paw, 0.4),
		at(38, 38, ICONS.paw, 0.4),
	],
	coalForge: [
		small("#8FA0C8", "M22 -2H42V20H22Z"),
		small("#9A5A4C", "M6 16H58L62 62H2Z") +
			flat("#4A2C3E", "M12 60V44Q12 28 32 28T52 44V60Z") +
			flat("#C07A64", "M8 20H20V25H8Z M44 20H56L56.500 25H44Z"),
		at(32, 47, flame(), 0.68),
	],
	oakBeams: [
		small("#7C86A8", "M0 62V30Q4 4 32 2Q60 4 64 30V62Z") + flat("#2B1E3E", "M16 62V26H48V62Z"),
		small("#D9924C", "M8 22H20V62H8Z") +
			small("#D9924C", "M44 22H56V62H44Z") +
			small("#E8A860", "M2 14H62V27H2Z") +
			flat("#A8643C", "M12 19H24V21.500H12Z M36 21H50V23.500H36Z"),
		at(32, 38, flame(), 0.34),
	],
	still: [
		line("#E8935A", 8, "M20 18V7Q20 2 26 2H46Q53 2 53 9V30"),
		small("#8FE0FF", "M47 30H59V38C66 42 67 50 65 56Q63 62 53 62T41 56C39 50 40 42 47 38Z") +
			flat("#3F9BF0", "M42 49Q53 45 64 49C66 56 62 61 53 61S40 56 42 49Z"),
		small("#E8935A", "M2 32C2 10 38 10 38 32L35 50H5Z") +
			flat("#FFD2A8", "M11 22Q6 26 7 34L12 33Q11 27 15 24Z") +
			flat("#B5602E", "M2 31H38L37.500 36H2.500Z"),
		at(20, 54, flame(), 0.56),
	],
	bossBolt: [
		small("#C4703C", "M28 14H36V64H28Z"),
		small("#8FA0C8", "M-2 40C2 20 20 16 32 16S62 20 66 40L58 42C54 28 42 24 32 24S10 28 6 42Z") +
			line("#FFF5E4", 2.5, "M3 40L32 50L61 40"),
		small("#FFF1D6", "M29 12H35V50H29Z") + small("#F04A5C", "M32 -6L43 14H21Z"),
	],
	cubeMagnet: [
		...POWERS.waxCube.map((cube) => at(37, -3, cube, 0.44)),
		...POWERS.waxCube.map((cube) => at(43, 24, cube, 0.32)),
		lit(
			"translate(-8 12) scale(.86) rotate(38 32 32)",
			flat("#F04A5C", "M4 4H22V30C22 44 42 44 42 30V4H60V32C60 70 4 70 4 32Z"),
			flat("#E9F1FC", "M4 2H22V15H4Z M42 2H60V15H42Z"),
		),
	],
	libraryBelow: [
		small("#B5643C", "M2 0H62V63H2Z") +
			flat("#4A2C3E", "M8 6H56V28H8Z M8 34H56V57H8Z") +
			shelf(8, ["#F04A5C", "#FFC62E", "#4A9BF0", "#8BD86A", "#C79BFF"]) +
			shelf(37, ["#5FD0F2", "#F4609E", "#FFF1D6"]),
		at(46, 47, flame("#8BEA5A", "#F4FFD0"), 0.42),
	],
	workSong: [
		note(28, 6, "#8A5BE8"),
		note(0, 18, "#4A9BF0"),
		small("#F04A5C", "M36 48Q44 38 50 44Q56 38 64 48Q58 62 50 62T36 48Z") +
			flat("#5A1E3C", "M41 49Q50 46 59 49Q55 56 50 56T41 49Z"),
	],
	emberBelow: [
		small("#6A5A7E", "M4 20L18 4L42 2L60 16L64 42L50 60L20 62L2 46Z") + flat("#8A7AA4", "M8 22L20 8L34 6L22 20Z"),
		small("#FF7A2E", "M32 54C14 42 10 33 12 25C15 15 28 15 32 24C36 15 49 15 52 25C54 33 50 42 32 54Z") +
			flat("#FFE04A", "M32 45C22 38 19 33 20 28C22 23 29 24 32 30C35 24 42 23 44 28C45 33 42 38 32 45Z"),
	],
	whetstone: [
		small("#B5643C", "M4 44H60V52H54V62H46V52H18V62H10V52H4Z"),
		small("#A9B4CC", oval(32, 29, 24)) + flat("#C9D3E6", oval(32, 29, 16)) + flat("#5A6488", oval(32, 29, 5)),
		small("#D9ECFF", "M40 2L63 10L60 17L38 12Z") +
			small("#FFC62E", "M32 2L36 7L42 6L39 11L42 17L35 14L30 18L30 12L25 9L31 8Z"),
	],
	railCart: [
		at(10, -2, ICONS.gem, 0.42) + at(30, -4, ICONS.coin, 0.46),
		small("#8FA0C8", "M3 18H61L53 46H11Z") +
			flat("#5A6488", "M3 18H61L59 26H5Z") +
			flat("#C9D6EC", "M19 30H24L26 42H22Z M40 30H45L42 42H38Z"),
		small("#C4703C", oval(20, 50, 9)) + small("#C4703C", oval(44, 50, 9)) + small("#6A7598", "M0 58H64V63H0Z"),
	],
} as const;
