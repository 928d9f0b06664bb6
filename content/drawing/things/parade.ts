/*
 * Builds the festive and gemstone pictures as lists of SVG parts, painted from first to last. The
 * helpers above the table run while it is being built, so they must stay above it, and the
 * imported icons and marks must be ready by then. Some helpers return one string, to be placed as
 * a part or inside another, while the drum and the stones are whole lists. Crackers and the hands
 * of the crowd come from small rows of position and angle, mapped to one part per row and spread
 * in among the hand-written ones. Row order is therefore painting order too.
 */
import { flat, line, oval, small, star } from "../../rigs/kit/shapes";
import { ICONS } from "../icons";
import { at, eyes, flame, leaf, lit, pierced } from "./marks";

/**
 * The position is added into each coordinate instead of going through a transform, and x,y is not
 * the middle of the note. The round head is centred near x + 5, y + 6, and the whole shape runs
 * from about x - 1 to x + 16 and from y - 12 to nearly y + 12. So a note at 40,8 has its top at
 * -4, slightly above the 64 by 64 square.
 */
const note = (x: number, y: number) =>
	small(
		"#8A5BE8",
		`M${x + 7} ${y - 12}L${x + 16} ${y - 7}V${y - 1}L${x + 11} ${y - 4}V${y + 6}A6 5.5 0 1 1 ${x + 7} ${y + 1}Z`,
	);

/**
 * The torch has its own origin near the collar, and size scales everything around that point,
 * flame included. The flame comes last so that its foot covers the top of the collar: it ends at
 * -12 + 22 * 0.74 = 4.3, while the collar starts at 2. The handle ends at 34, so the middle torch,
 * at y 26 and size 1.12, reaches down to about 64.
 */
const torch = (x: number, y: number, size: number) =>
	at(
		x,
		y,
		small("#8E4B32", "M-5 4H5L3 34H-3Z") + small("#FFC62E", "M-9 2H9L6 12H-6Z") + at(0, -12, flame(), 0.74),
		size,
	);

/**
 * Two parts: the body with its skin, then the crossed sticks, which must come second to lie on
 * top. The skin is an oval 27 wide to each side, so it hides the straight upper edge of the body.
 * Both the plain drum and the drum roll use this list, so a change here shows in both; the roll
 * copies the parts in after its own sound lines.
 */
const drum = [
	small("#F04A5C", "M6 26H58V48Q58 62 32 62Q6 62 6 48Z") +
		flat("#FFE27A", "M6 40L19 58L32 44L45 58L58 40V46L46 62L32 50L18 62L6 46Z") +
		small("#FFF5E4", oval(32, 26, 27, 11)),
	small("#B5643C", "M4 3L9 0L34 20L30 25Z") + small("#B5643C", "M60 3L55 0L30 20L34 25Z"),
];

/**
 * Unlike the shared marks, the shoe is drawn from its upper left corner, about 30 units high, and
 * not around 0,0. That is why the pair sits at y -2 and 29: the first ends near 28, where the
 * second begins. Only the leather changes colour; lining and buckle are fixed.
 */
const shoe = (leather: string) =>
	small(leather, "M0 2C6 -2 10 4 18 8C26 14 36 12 42 18C46 22 45 28 42 29H22L12 22L11 30H3C-1 20 -3 8 0 2Z") +
	flat("#FFE9C4", "M6 3Q10 5 16 8L10 13Q6 9 6 3Z") +
	flat("#FFE27A", oval(22, 11, 3));

/** A cut stone with something caught inside. */
const stone = (side: string, top: string, dark: string, inside: string) => [
	small(side, "M16 2H48L64 23L32 63L0 23Z") +
		flat(top, "M16 4L22 23H2Z M32 4L22 23H42Z M48 4L42 23H62Z") +
		flat(dark, "M42 24H62L33 61Z") +
		`<g class="ink">${inside}</g>`,
];

/**
 * Shrinks a drawing made on the 64 by 64 square while keeping its middle at 32,32. At size 0.5 the
 * offset is 32 - 16 = 16, so 0 to 64 becomes 16 to 48; at 0.56 it becomes about 14 to 50. Nothing
 * clips the result, and the stone narrows downwards, to x 20 to 44 at y 48, so a larger size soon
 * pokes out at the lower corners. Marks drawn around 0,0 need a plain `at` instead.
 */
const within = (drawing: string, size = 0.5) => at(32 - 32 * size, 32 - 32 * size, drawing, size);

/** What the crowd gives to those who march. */
export const PARADE = {
	drum,
	trumpet: [
		note(40, 8),
		note(20, 2),
		lit(
			"rotate(-18 32 44)",
			flat("#FFC62E", "M-2 38H34C44 38 52 34 60 24V64C52 54 44 50 34 50H-2Z"),
			flat("#E8922A", "M-6 36H2V52H-6Z M12 50H32V60Q22 66 12 60Z"),
			flat("#F04A5C", "M13 30H18V39H13Z M21 30H26V39H21Z M29 30H34V39H29Z"),
		),
	],
	soupKettle: [
		small("#C9D6EC", "M44 -4L51 -1L42 24H34Z"),
		small("#5A6488", "M2 28H62C62 50 54 62 32 62S2 50 2 28Z") + flat("#8FA0C8", "M8 36Q8 46 14 53L18 50Q13 44 13 36Z"),
		small("#FF9A2E", oval(32, 27, 29, 9)) +
			flat("#FFE27A", oval(22, 26, 5, 2.2) + oval(42, 29, 4, 2)) +
			flat("#4FB04A", oval(31, 30, 4, 1.8)),
	],
	dancingShoes: [
		small("#FFC62E", "M0 14L12 17V22L0 20Z M-2 50L8 51V56L-2 56Z"),
		at(20, -2, shoe("#F04A5C")),
		at(8, 29, shoe("#8A5BE8")),
	],
	confettiCone: [
		small("#F04A5C", "M40 -2L47 2L43 9L36 5Z") + small("#FFC62E", "M56 12L64 14L62 22L54 20Z"),
		small("#4FB04A", oval(21, 6, 5)) + small("#4A9BF0", oval(58, 38, 5)),
		small("#FFC62E", star(30, 14, 8, 4)),
		small("#8A5BE8", "M2 62L18 20L46 46Z") + flat("#FFE27A", "M13 33L34 51L26 54L10 41Z M6 51L16 58L10 60L4 57Z"),
		small("#C79BFF", "M16 18Q24 14 38 27T48 48Q40 52 27 39T16 18Z") +
			line("#FF8FB8", 5, "M36 30Q46 28 46 18Q48 8 56 2"),
	],
	crackers: [
		line("#8E4B32", 4, "M8 2Q30 12 54 60"),
		...[
			[14, 16, 60],
			[44, 14, -50],
			[24, 40, 70],
			[56, 38, -40],
		].map(([x, y, angle]) =>
			lit(
				`translate(${x} ${y}) rotate(${angle})`,
				flat("#F04A5C", "M-7 -14H7V14H-7Z"),
				flat("#FFC62E", "M-7 -12H7V-7H-7Z M-7 7H7V12H-7Z"),
			),
		),
		small("#FFB52E", star(52, 58, 12, 6, 8)) + flat("#FFFFFF", oval(52, 58, 3)),
	],
	/** Hands are all that one sees of it. */
	crowd: [
		small("#FFC62E", star(17, 2, 6, 2.8)) + small("#5FD0F2", oval(48, 3, 4)),
		...(
			[
				[6, 26, "#4A7DF0", -12],
				[58, 26, "#4FB04A", 12],
				[32, 20, "#F04A5C", 0],
			] as const
		).map(([x, y, sleeve, angle]) =>
			lit(
				`translate(${x} ${y}) rotate(${angle})`,
				flat(sleeve, "M-7 10H7L8 44H-8Z"),
				flat("#FFDDBF", oval(0, 2, 9.5, 10.5) + oval(9, 3, 4, 5)),
			),
		),
	],
	drumRoll: [line("#5FB2FF", 5, "M2 18Q-4 8 4 -2M62 18Q68 8 60 -2"), ...drum],
	torches: [torch(12, 30, 0.9), torch(52, 30, 0.9), torch(32, 26, 1.12)],
	stilts: [
		small("#D9A066", "M14 24H21V66H14Z M43 24H50V66H43Z") + small("#8E4B32", "M10 38H25V44H10Z M39 38H54V44H39Z"),
		small("#FFF5E4", "M12 -2H52L56 32H36L32 16L28 32H8Z") +
			flat("#F04A5C", "M17 -2H23L20 32H14Z M47 -2H41L44 32H50Z M29 -2H35L34 18L32 15L30 18Z"),
		small("#4A7DF0", "M11 -5H53V4H11Z"),
	],
	tuba: [
		small("#E8922A", "M29 20H34V38H29Z M36 16H41V38H36Z M22 24H27V38H22Z"),
		small("#FFC62E", "M42 18H56V44C56 58 46 65 33 65S10 58 10 44V24H-1V12H14Q23 12 23 22V44Q23 51 33 51T42 44Z"),
		small("#FFC62E", "M26 -4Q49 4 72 -4C66 6 58 10 56 22H42C40 10 32 6 26 -4Z") +
			flat("#E8922A", "M26 -4Q49 4 72 -4Q49 -10 26 -4Z"),
	],
	emberStone: stone("#F0524A", "#FFA88A", "#B02A3C", at(32, 30, flame("#FF9A2E", "#FFF3B8"), 0.72)),
	mossStone: stone("#5FC86A", "#B5F09A", "#2E8B4A", at(32, 30, leaf("#D6F8B0", "#3FA847"), 0.68)),
	luckyStone: stone("#F0A8E0", "#FFE0F5", "#A878E8", within(ICONS.clover)),
	spiteStone: stone(
		"#A83A5A",
		"#E0788A",
		"#6A1E3C",
		small("#FFB0A0", oval(32, 30, 14)) +
			flat("#3B1F4A", "M22 23L30 27L29 31L24 30Z M42 23L34 27L35 31L40 30Z") +
			line("#3B1F4A", 3, "M26 39Q32 34 38 39"),
	),
	dreamStone: stone(
		"#9A6FE0",
		"#D8BCFF",
		"#5E3FA0",
		small("#FFE27A", star(32, 31, 18, 10)) +
			line("#7A4B1E", 2.6, "M24.500 30Q27 33 29.500 30M34.500 30Q37 33 39.500 30"),
	),
	giantStone: stone(
		"#FF9A3C",
		"#FFD08A",
		"#C8601E",
		small(
			"#7A4432",
			`${oval(32, 36, 8, 9)}${oval(23, 24, 3.5)}${oval(30, 20, 3.8)}${oval(37, 21, 3.5)}${oval(42.5, 26, 3)}`,
		),
	),
	pennyStone: stone("#FFD23E", "#FFF0A8", "#D9901E", within(ICONS.coin, 0.56)),
	hurryStone: stone(
		"#4A9BF0",
		"#A8DCFF",
		"#2A5DBE",
		small("#FFF5E4", oval(32, 30, 14)) + line("#3B1F4A", 3.5, "M32 21V30L38 34"),
	),
	cleverStone: [
		small("#F2F4FA", oval(32, 32, 31)) +
			flat("#FFFFFF", oval(21, 11, 8, 4)) +
			flat("#D9C8F0", "M60 24A28 28 0 0 1 26 60Q52 54 60 24Z") +
			line("#8A5BE8", 3.5, "M25 50Q32 55 39 50"),
		small("#C4703C", `${oval(18, 32, 13)}${oval(46, 32, 13)}`) +
			flat("#DFF4FF", `${oval(18, 32, 8.5)}${oval(46, 32, 8.5)}`) +
			eyes(32, 32, 28, 1),
	],
	silverPolish: [
		small("#5B7BF0", "M4 30H48V58Q26 66 4 58Z") + flat("#FFF5E4", "M4 38H48V50Q26 56 4 50Z"),
		small("#DDE6F8", oval(26, 29, 23, 9)) + flat("#A9B8DC", oval(26, 29, 15, 5)),
		pierced("#E9F1FC", "M48 -2A16 16 0 1 1 47.900 -2ZM48 7A7.500 7.500 0 1 0 48.100 7Z"),
		small("#FFE27A", "M62 30Q63 39 70 40Q63 42 62 50Q60 42 53 40Q60 39 62 30Z"),
	],
} as const;
