/*
 * Draws the armour as SVG strings, one entry per garment, each a list of parts from back to front.
 * Most garments start from a shared outline that is filled with a cloth colour and then overlaid
 * with marks; the rest are drawn from paths of their own. Everything is worked out once, when the
 * module loads, and the finished table holds plain strings. Coordinates are laid out for a box of
 * 64 by 64, though some parts, such as the antlers, go beyond it.
 */
import { flat, line, oval, puff, small, star } from "../../rigs/kit/shapes";
import { at, bell, flame, leaf } from "./marks";

/**
 * Each outline is mirrored around x 32: a point at x has its twin at 64 - x, as with 13 and 51 at
 * the top of the plate. The marks further down are placed by hand to fit these numbers, so a
 * changed outline means checking each garment that uses it. The cuffs of the jumper and the storm
 * coat, for example, follow the sleeve ends of the coat at 1,40 and 11,44, and the flames of the
 * last robe end on its hem at y 61.
 */
const SHAPES = {
	plate: "M13 6Q20 12 24 8Q32 16 40 8Q44 12 51 6Q60 10 60 20Q52 24 53 34L50 56Q32 64 14 56L11 34Q12 24 4 20Q4 10 13 6Z",
	coat: "M22 4H42Q54 7 58 18L63 40L53 44L49 30L52 60H12L15 30L11 44L1 40L6 18Q10 7 22 4Z",
	robe: "M23 4H41Q52 6 56 18L62 34L52 39L48 30L56 61H8L16 30L12 39L2 34L8 18Q12 6 23 4Z",
	cloak: "M22 5Q32 12 42 5Q56 14 60 58Q46 54 42 61Q32 54 22 61Q18 54 4 58Q8 14 22 5Z",
};
/** The opening for the neck. */
const COLLAR = "M22 4H42Q40 14 32 14T22 4Z";

/**
 * The cloth goes first and the marks follow in the order given, so a later mark covers an earlier
 * one: the lantern plate lays its dark frame down before the smaller pane, which leaves a border
 * of 3 around it. Nothing here trims a mark to the outline, so one that is too wide shows outside
 * the garment. Without marks only the plain cloth is drawn.
 */
const worn = (shape: keyof typeof SHAPES, cloth: string, ...marks: readonly string[]) =>
	`${small(cloth, SHAPES[shape])}${marks.join("")}`;

/**
 * The two halves are mirror images written out by hand, so an edit to one needs the same edit at
 * 64 - x in the other. They are shaped for the upper corners of the plate and come as a later part
 * than it, which lets them cover its edge.
 */
const shoulders = (metal: string) =>
	small(metal, "M13 3Q24 4 22 15Q18 25 3 22Q0 10 13 3Z") + small(metal, "M51 3Q40 4 42 15Q46 25 61 22Q64 10 51 3Z");

/**
 * The first number is the x shared by the whole column, and each number after it is the y of one
 * button. All circles go into a single path. The leather coat uses 33 and 51 with a radius of 2.6,
 * so its buttons end at 35.6 and begin again at 48.4, clear of the belt between 39 and 45.
 */
const buttons = (color: string, x: number, ...ys: readonly number[]) =>
	flat(color, ys.map((y) => oval(x, y, 2.6)).join(""));

/**
 * Rows lie 8 apart, from y 21 to y 45, and hold four and three arcs in turn. Odd rows are shifted
 * by 4.5, half the width of an arc, so their arcs hang between those above: row 0 starts its arcs
 * at x 16, 25, 34 and 43, row 1 at 20.5, 29.5 and 38.5. The missing fourth arc keeps the shifted
 * rows within the plate. This is a finished string, not a function, and goes to the garment as one
 * mark.
 */
const scales = Array.from({ length: 4 }, (_, row) =>
	Array.from({ length: 4 - (row % 2) }, (_, i) =>
		line("#A82434", 3, `M${16 + (row % 2) * 4.5 + i * 9} ${21 + row * 8}q4.500 7 9 0`),
	).join(""),
).join("");

/** What heroes wear, from an apron to robes of flame. */
export const ARMOUR = {
	apron: [
		line("#D9A066", 5, "M22 14C20 -6 44 -6 42 14"),
		small("#D9A066", "M2 30L16 28V35L4 39Z M62 30L48 28V35L60 39Z"),
		small("#FFF1D6", "M19 10H45L47 27Q56 34 54 62H10Q8 34 17 27Z") +
			flat("#FFD28A", "M19 10H45L46 20Q43 25 40 19Q37 30 33 20Q29 26 26 19Q22 24 18 20Z") +
			flat("#E0B080", "M20 40H44V52Q32 56 20 52Z"),
	],
	potLid: [
		small("#B5643C", "M10 0H20L26 30H16Z M54 0H44L38 30H48Z"),
		small("#C3CFE8", oval(32, 36, 28, 27)) +
			flat("#8FA0C8", oval(32, 36, 20, 19)) +
			flat("#DDE6F8", oval(33, 37, 18, 17)),
		small("#F04A5C", oval(32, 36, 7.5)),
	],
	jumper: [
		worn(
			"coat",
			"#F04A5C",
			flat("#FFF1D6", "M14 28L20 34L26 28L32 34L38 28L44 34L50 28V37L44 43L38 37L32 43L26 37L20 43L14 37Z"),
			flat("#B02A4C", "M13 54H51L52 60H12Z M1.500 38L4 32L13 36L11 44Z M62.500 38L60 32L51 36L53 44Z"),
			flat("#FFF1D6", COLLAR),
		),
	],
	leatherCoat: [
		worn(
			"coat",
			"#B0623C",
			flat("#7A3F28", "M30 12H34V60H30Z"),
			flat("#E8A05A", "M22 4L14 16L30 26V14Z M42 4L50 16L34 26V14Z"),
			buttons("#FFC62E", 39, 33, 51),
			flat("#5A3046", "M14 39H50V45H14Z"),
			flat("#FFC62E", "M27 37.500H37V46.500H27Z"),
		),
	],
	barrelMail: [
		small("#8E4B32", "M14 -1H22V20H14Z M42 -1H50V20H42Z"),
		small("#D9924C", "M8 12Q32 6 56 12Q64 36 56 58Q32 64 8 58Q0 36 8 12Z") +
			flat("#A8643C", "M21 10H23.500V61H21Z M40.500 10H43V61H40.500Z") +
			flat("#7C8AB0", "M5.500 20Q32 14 58.500 20L60 28Q32 22 4 28Z M4 43Q32 49 60 43L58.500 51Q32 57 5.500 51Z"),
	],
	raincoat: [
		small("#E8A01E", "M14 14C12 -8 52 -8 50 14Q32 24 14 14Z") + flat("#7A4A1E", "M22 14C22 0 42 0 42 14Q32 19 22 14Z"),
		worn(
			"robe",
			"#FFD23E",
			flat("#E8A01E", "M30.500 16H33.500V61H30.500Z"),
			flat("#FFF8DC", "M11 49H53L54.500 55H9.500Z"),
			buttons("#8E4B32", 38, 24, 34, 44),
		),
	],
	mossMail: [
		worn(
			"plate",
			"#7A6A5A",
			flat("#5FB04A", puff(32, 26, 17, 9, 9)),
			flat("#8FD86A", puff(24, 46, 9, 6, 7)),
			flat("#5FB04A", puff(42, 48, 8, 6, 7)),
		) +
			flat("#FFFFFF", star(26, 25, 4.5, 2.4)) +
			flat("#FFD0E4", star(40, 28, 4, 2.2)),
		small("#5FB04A", puff(11, 13, 10, 8, 7)) + small("#5FB04A", puff(53, 13, 10, 8, 7)),
	],
	ringingMail: [
		worn(
			"plate",
			"#9FB4DC",
			...[20, 30, 40, 50].map((y, i) =>
				line("#5F74A8", 2.5, `M${14 + (i % 2) * 4} ${y}${"q4 6 8 0".repeat(i % 2 ? 3 : 4)}`),
			),
		),
		at(18, 55, bell(), 0.4) + at(46, 55, bell(), 0.4),
		at(32, 57, bell(), 0.5),
	],
	frostCloak: [
		worn(
			"cloak",
			"#7CCBFF",
			flat("#4A9BE8", "M32 16L40 58Q32 54 24 60Z"),
			line("#FFFFFF", 3, "M16 36V48M11 39L21 45M21 39L11 45M48 36V48M43 39L53 45M53 39L43 45"),
		),
		small("#FFFFFF", puff(32, 12, 19, 9, 9)),
	],
	lanternPlate: [
		worn("plate", "#8A5BC8", flat("#5E3A96", "M20 22H44V50H20Z"), flat("#FFE98A", "M23 25H41V47H23Z")) +
			at(32, 37, flame(), 0.42) +
			flat("#5E3A96", "M31 24H33V48H31Z", 0.5),
		shoulders("#FFC62E"),
	],
	mothRobe: [
		small("#C79BFF", "M22 10C4 4 -4 20 2 44C10 50 18 42 22 34Z M42 10C60 4 68 20 62 44C54 50 46 42 42 34Z") +
			flat("#FFE27A", oval(9, 29, 4) + oval(55, 29, 4)) +
			flat("#5E3FA0", oval(9, 29, 1.8) + oval(55, 29, 1.8)),
		small("#F3E8FF", "M22 6H42L50 61Q32 66 14 61Z") + flat("#9A6FD0", "M30.500 20H33.500V62H30.500Z"),
		small("#FFFFFF", puff(32, 10, 15, 8, 8)),
	],
	shellPlate: [
		worn("plate", "#D9806A"),
		small("#FFC9AE", "M32 16C50 16 54 34 48 46C42 56 24 58 16 48C10 38 14 18 32 16Z") +
			line("#C8604E", 4, "M33 38a3.500 3.500 0 1 1 3.500 -4a8 8 0 1 1 -9 -5.500a13 13 0 0 1 18 8a14 14 0 0 1 -15 16"),
	],
	coalHeart: [
		worn(
			"plate",
			"#5F4E72",
			flat("#8470A0", "M15 24Q24 18 31 24V34Q20 36 14 32Z M49 24Q40 18 33 24V34Q44 36 50 32Z"),
			flat("#FF7A2E", "M32 54C20 46 17 40 19 34C21 28 29 29 32 34C35 29 43 28 45 34C47 40 44 46 32 54Z"),
			flat("#FFE04A", "M32 48C26 43 25 40 26 37C27 35 30 35 32 38C34 35 37 35 38 37C39 40 38 43 32 48Z"),
		),
		shoulders("#3F3350"),
	],
	stagMail: [
		small(
			"#FFF1D6",
			"M14 14C2 12 -2 2 -1 -9L6 -3L9 -12L15 -2Q18 4 22 6Z M50 14C62 12 66 2 65 -9L58 -3L55 -12L49 -2Q46 4 42 6Z",
		),
		worn("plate", "#9A6B42", line("#6A4428", 3, "M20 24Q24 36 20 52M32 22Q28 38 32 54M44 24Q40 36 44 52")),
		at(24, 31, leaf(), 0.46, 80) + at(41, 31, leaf(), 0.46, 10),
	],
	clockMail: [
		worn(
			"plate",
			"#E8B45A",
			flat("#B0713C", oval(32, 36, 15)),
			flat("#FFE9B0", star(32, 36, 13, 9.5, 8)),
			flat("#B0713C", oval(32, 36, 4.5)),
		) + flat("#FFF3D0", oval(19, 51, 2) + oval(45, 51, 2)),
		shoulders("#C98A3C"),
	],
	stormCoat: [
		worn(
			"coat",
			"#3F5BB8",
			flat("#7CCBFF", COLLAR),
			flat("#FFE04A", "M36 14L24 34H31L26 58L42 30H34L41 14Z"),
			flat("#7CCBFF", "M1.500 38L4 32L13 36L11 44Z M62.500 38L60 32L51 36L53 44Z"),
		),
	],
	dragonScale: [
		worn("plate", "#F0524A", scales, flat("#FFC62E", "M14 50Q32 58 50 50L50 56Q32 64 14 56Z")),
		shoulders("#FFC62E"),
	],
	starMantle: [
		worn(
			"cloak",
			"#5B4FC0",
			flat(
				"#FFE27A",
				star(20, 32, 6.5, 3) +
					star(42, 28, 5.5, 2.6) +
					star(32, 44, 7.5, 3.6) +
					star(49, 46, 4.5, 2.2) +
					star(14, 48, 4, 2),
			),
		),
		small("#FFC62E", "M16 8Q32 22 48 8L51 14Q32 32 13 14Z") + small("#FFC62E", star(32, 20, 8, 4)),
	],
	dawnPlate: [
		worn("plate", "#FFF6DC", flat("#FFB52E", star(32, 36, 19, 9, 12)), flat("#FFE98A", oval(32, 36, 8.5))),
		shoulders("#FFC62E"),
	],
	/** It looks back. */
	nightShroud: [
		worn(
			"cloak",
			"#4B3A9A",
			flat("#2B1F5E", "M32 16C44 22 46 44 42 58Q32 52 22 60C18 44 20 22 32 16Z"),
			flat("#FFF3B8", "M23 34L31 38Q28 43 24 41Z M41 34L33 38Q36 43 40 41Z"),
			flat("#C79BFF", star(13, 40, 4, 1.8) + star(51, 36, 4, 1.8) + star(50, 50, 2.8, 1.3)),
		),
		small("#8A6BE0", "M14 12C14 -8 50 -8 50 12Q46 20 40 18C40 8 24 8 24 18Q18 20 14 12Z"),
	],
	everflame: [
		worn(
			"robe",
			"#FFFDF4",
			flat(
				"#FFC62E",
				"M8 61C8 52 14 52 15 44C20 48 21 52 22 54C25 50 25 46 28 40C33 46 33 50 35 54C38 50 39 48 42 44C44 52 54 52 56 61Z",
			),
			flat("#FF7A2E", "M13 61Q16 57 17 53Q21 58 25 57Q28 54 29 50Q33 57 37 57Q41 56 42 53Q47 58 50 61Z"),
			flat("#FFC62E", "M22 4L30 22H34L42 4L46 6L36 28H28L18 6Z"),
		),
		at(32, 22, flame(), 0.4),
	],
} as const;
