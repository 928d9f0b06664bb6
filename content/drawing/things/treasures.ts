/*
 * Builds a table of small drawings out of markup strings, each drawing a list of layers written
 * from back to front. Picture frames, masks and books go through helpers that add the common parts
 * around whatever the caller passes in, while the other entries spell out their own shapes. Inside
 * a layer the strings are joined with +, so a later shape covers an earlier one. The helpers and
 * the shared base are constants that are used while the table is being built, so they have to
 * stand above it. Coordinates keep roughly to a square of 64 units, with y growing downwards and x
 * 32 as the middle.
 */
import { flat, line, oval, small, star } from "../../rigs/kit/shapes";
import { at, eyes, flame, pierced } from "./marks";

/**
 * Frame, backing and painting are joined into one string, so a framed picture is a single layer.
 * The opening runs from 10 to 54 across and 13 to 51 down, 2 units inside the brown backing, and
 * the clip cuts off whatever a painting draws beyond it. Each painting therefore starts with a
 * rectangle of exactly that size, or the brown would show through. The clip's id is the same in
 * every frame, which relies on every frame having the same rectangle; a frame with another opening
 * needs an id of its own.
 */
const framed = (...painting: readonly string[]) => [
	small("#E8A93A", "M4 3H60Q64 3 64 7V57Q64 61 60 61H4Q0 61 0 57V7Q0 3 4 3Z") +
		flat("#8E5A2A", "M8 11H56V53H8Z") +
		`<clipPath id="painting"><path d="M10 13H54V51H10Z"/></clipPath><g clip-path="url(#painting)">${painting.join("")}</g>`,
];

/** With the ribbons that hold it. */
const mask = (ribbon: string, face: string) => [
	small(ribbon, "M8 26L-3 34L-1 52L7 48L10 58L14 36Z M56 26L67 34L65 52L57 48L54 58L50 36Z"),
	face,
];

/**
 * Sets two eyes at equal distances from x 32, the middle of the face. The gap is measured from
 * centre to centre, so each eye moves by half of it: the usual 22 gives 21 and 43, the sun's 18
 * gives 23 and 41, and the moth's 26 gives 19 and 45. These are dark ovals painted on the face,
 * not openings cut into it, so they must be joined after the shapes of the face or those would
 * cover them.
 */
const holes = (y: number, gap = 22) => flat("#3B1F4A", oval(32 - gap / 2, y, 6, 4.5) + oval(32 + gap / 2, y, 6, 4.5));

/**
 * The pages come first and reach down to 58, while the cover laid over them stops at 52, so a
 * strip of 6 units stays visible below, and the darker line at 54.5 to 56.5 falls into it. The
 * spine repeats the left corners of the cover and ends at x 17. That leaves 17 to 59 for the
 * marks, with its middle at 38, where the globe and the almanac's flame sit. Marks lie on top and
 * are not clipped: the burnt corner has to trace the cover's rounding itself, and the almanac's
 * ribbon can hang down to 66.
 */
const book = (cover: string, spine: string, ...marks: readonly string[]) => [
	small("#FFF5E4", "M10 8H58V58H10Z") + flat("#D9C2A4", "M12 54.500H58V56.500H12Z"),
	small(cover, "M10 2H56Q59 2 59 5V52H10Q6 52 6 48V6Q6 2 10 2Z") + flat(spine, "M10 2H17V52H10Q6 52 6 48V6Q6 2 10 2Z"),
	...marks,
];

/**
 * One string that the frog, the bust, the knight and the lion all use as their last layer, so a
 * change here shows under all four. Being last, it covers the feet of the figure from y 52 down:
 * the bust is drawn to 54 and loses its lowest 2 units behind it. A figure that ends above 52
 * would float.
 */
const plinth = small("#8E4B32", "M8 52H56V63H8Z") + flat("#FFC62E", "M24 55H40V60H24Z");

/** What hangs, stands and lies in the cabinet. */
export const TREASURES = {
	meadow: framed(
		flat("#8FD8FF", "M10 13H54V51H10Z"),
		flat("#FFE04A", oval(45, 21, 6)),
		flat("#8BD86A", "M10 38Q24 28 54 38V51H10Z"),
		flat("#4FB04A", "M10 45Q36 36 54 47V51H10Z"),
		flat("#8E4B32", "M20 32H24V43H20Z"),
		flat("#2E8B4A", oval(22, 27, 8.5, 8)),
	),
	smirkingDuke: framed(
		flat("#7A4B8E", "M10 13H54V51H10Z"),
		flat("#3F5BB8", "M16 51Q18 41 32 41T48 51Z"),
		flat("#FFDDBF", oval(32, 31, 11, 12)),
		flat("#3B2A4A", "M18 23Q32 17 46 23L43 26H21Z M24 22V13H40V22Z"),
		flat("#8E4B32", "M21 35Q28 31 32 35Q36 31 43 35Q40 40 32 37Q24 40 21 35Z"),
		flat("#3B1F4A", oval(28, 29, 1.8, 2.5) + oval(37, 29, 1.8, 2.5)),
	),
	pie: framed(
		flat("#C9E2C0", "M10 13H54V51H10Z"),
		flat("#B5643C", "M10 41H54V51H10Z"),
		flat("#D9813F", "M16 34H48L44 45H20Z"),
		flat("#F6C97A", "M14 34C14 23 50 23 50 34Z"),
		line("#B5643C", 2.5, "M26 30L29 27M34 27L37 30"),
		line("#FFFFFF", 3, "M25 21Q22 18 25 15M37 21Q34 18 37 15"),
	),
	darkNight: framed(
		flat("#2B2350", "M10 13H54V51H10Z"),
		flat("#1D1740", "M10 43Q26 33 54 43V51H10Z"),
		flat("#FFE98A", oval(39, 38, 6), 0.35),
		flat("#FFE98A", "M36.500 35H41.500V41H36.500Z"),
	),
	fiddle: [
		small("#7A4432", "M40 16L56 -2L64 6L47 24Z"),
		small(
			"#D9743C",
			"M30 18C38 12 48 16 48 26C50 34 46 36 44 38C44 50 36 62 20 62C4 62 0 46 4 36C8 26 18 26 24 24C26 22 27 20 30 18Z",
		) +
			line("#7A3F28", 3, "M13 42Q17 44 16 49M27 28Q29 32 33 32") +
			line("#FFF5E4", 2, "M18 50L50 12M22 53L53 15") +
			flat("#7A3F28", "M10 50L14 54L22 60L8 60Z"),
		small("#FFF5E4", "M44 62L64 30L67 33L49 65Z"),
	],
	fogHorn: [
		small("#FFC62E", "M64 6C62 18 62 32 66 44C54 40 48 34 36 34V22C48 22 56 14 64 6Z"),
		pierced("#FFC62E", "M24 14A22 22 0 1 1 23.900 14ZM24 25A11 11 0 1 0 24.100 25Z"),
		small("#FFC62E", "M22 22H42V34H22Z") + small("#F04A5C", "M28 20H35V36H28Z"),
	],
	foxMask: mask(
		"#F04A5C",
		small("#FFF5E4", "M6 -1L22 10Q32 7 42 10L58 -1C62 16 60 34 50 44L32 62L14 44C4 34 2 16 6 -1Z") +
			flat(
				"#F0643C",
				"M10 6L19 13L13 21Z M54 6L45 13L51 21Z M28 10H36L32 25Z M5 30L18 41L14 44Q8 38 5 30Z M59 30L46 41L50 44Q56 38 59 30Z",
			) +
			holes(31) +
			flat("#3B1F4A", oval(32, 54, 4, 3)),
	),
	sunMask: mask(
		"#E0457A",
		small("#FF9A2E", star(32, 31, 34, 24, 12)) +
			small("#FFD23E", oval(32, 31, 21)) +
			holes(28, 18) +
			line("#B5642A", 3.5, "M24 39Q32 46 40 39") +
			flat("#FF8A5C", oval(18, 37, 3.5, 2.5) + oval(46, 37, 3.5, 2.5)),
	),
	grumpyMask: mask(
		"#FFC62E",
		small("#FFF5E4", "M10 20C2 14 2 2 8 -3C10 6 16 8 22 10Z M54 20C62 14 62 2 56 -3C54 6 48 8 42 10Z") +
			small("#E5405C", "M32 8C50 6 58 18 56 34C54 52 44 62 32 62S10 52 8 34C6 18 14 6 32 8Z") +
			holes(31) +
			flat("#8E1A34", "M14 20L30 27L29 31L13 25Z M50 20L34 27L35 31L51 25Z") +
			flat("#8E1A34", "M18 52Q32 38 46 52Q32 47 18 52Z") +
			flat("#FFFFFF", "M21 50L24 42L28 46.500Z M43 50L40 42L36 46.500Z"),
	),
	mothMask: mask(
		"#5FD0F2",
		small(
			"#9A6FE0",
			"M32 20C26 4 6 2 0 12C-2 28 8 36 14 38C10 48 18 58 26 52C30 48 32 44 32 40C32 44 34 48 38 52C46 58 54 48 50 38C56 36 66 28 64 12C58 2 38 4 32 20Z",
		) +
			flat("#E0C8FF", oval(9, 14, 4.5) + oval(55, 14, 4.5)) +
			holes(26, 26) +
			flat("#FFD95A", oval(21, 46, 3.5) + oval(43, 46, 3.5)),
	),
	oilLamp: [
		at(58, 14, flame(), 0.6),
		line("#E8922A", 6, "M12 36Q-3 30 1 44Q4 52 16 50"),
		small("#FFC62E", "M8 36Q26 28 42 38Q52 40 62 26L65 32Q62 48 46 52L40 56L44 62H16L20 56Q6 50 8 36Z") +
			small("#F09A1E", "M16 33Q26 20 36 33Z") +
			small("#F09A1E", oval(26, 22, 4)),
	],
	lampion: [
		small("#FFC62E", "M28 54H36L38 66H26Z"),
		small("#F04A5C", "M18 6H46C66 16 66 42 46 52H18C-2 42 -2 16 18 6Z") +
			flat("#FF9A7A", "M27 6H37C43 18 43 40 37 52H27C21 40 21 18 27 6Z") +
			flat("#FFE27A", oval(32, 31, 5, 9)),
		small("#5A3A66", "M18 1H46V9H18Z M18 49H46V57H18Z"),
	],
	stormLantern: [
		line("#5A6488", 5, "M14 22C8 -10 56 -10 50 22"),
		small("#BFEBFF", "M18 20H46Q56 34 46 50H18Q8 34 18 20Z") + at(32, 37, flame(), 0.6),
		small("#3F6FD8", "M22 6H42L48 21H16Z"),
		small("#3F6FD8", "M14 47H50L54 62H10Z") + flat("#FFC62E", "M12.500 53H51.500L52 57H12Z"),
	],
	burntCookbook: book(
		"#E0653C",
		"#A83A2A",
		flat("#FFB03C", "M32 2L37 9L34 14L42 17L42 24L48 23L52 31L59 28V5Q59 2 56 2Z") +
			flat("#4A3040", "M38 2L42 8L40 12L47 14L47 20L53 20L55 25L59 24V5Q59 2 56 2Z"),
		small("#E9F1FC", "M28 18C34 18 38 24 37 30C36 35 34 36 33 38V60H25V38C22 36 20 34 20 29C20 22 23 18 28 18Z"),
	),
	atlas: book(
		"#4FB04A",
		"#2E7A3E",
		small("#FFF5E4", oval(38, 27, 15)) + flat("#F04A5C", "M38 15L42 27H34Z") + flat("#3F6FD8", "M38 39L42 27H34Z"),
	),
	/** Better not leafed through. */
	grimoire: [
		small("#FFF5E4", "M6 34L62 22V46L56 62H8Z"),
		small("#8E2A6A", "M6 44H58Q62 44 62 48V58Q62 63 58 63H8Q2 63 2 58V48Z"),
		small("#B0387A", "M2 20L50 2Q58 0 62 6L64 22L8 38Q2 36 2 30Z") +
			flat("#FFE27A", oval(36, 18, 8, 7)) +
			flat("#3B1F4A", oval(37, 18, 2.6, 5.5)),
		flat("#3B1F4A", "M11 39L60 25V44H11Z") +
			flat(
				"#FFFFFF",
				"M14 38L24 35L20 45Z M28 34L38 31L34 41Z M42 30L52 27.500L48 37Z M13 46L18 37L23 46Z M27 46L32 38L37 46Z M41 46L46 36L51 46Z",
			),
	],
	almanac: book(
		"#FFC62E",
		"#C98A1C",
		at(38, 26, flame("#F4572E", "#FFE98A"), 0.8),
		small("#F04A5C", "M46 50H55V66L50.500 61L46 66Z"),
	),
	jadeFrog: [
		small(
			"#4FC88A",
			"M8 52C-2 48 2 34 12 32C8 20 10 8 18 6C24 4 27 9 28 12H36C37 9 40 4 46 6C54 8 56 20 52 32C62 34 66 48 56 52Z",
		) +
			flat("#C9F7DC", "M20 52Q16 36 32 36T44 52Z") +
			eyes(32, 15, 24, 1.1) +
			line("#1F7A52", 3, "M22 27Q32 33 42 27"),
		plinth,
	],
	/** The nose is still being looked for. */
	bust: [
		small("#E6EAF6", "M18 22C14 6 24 -2 34 -1C46 -1 50 8 48 20C48 32 44 36 42 38L56 46V54H8V46L22 38Q18 32 18 22Z") +
			flat("#B4BEDA", "M17 18C14 4 26 -3 34 -1C46 -1 51 8 48 18C44 12 40 10 32 10S20 12 17 18Z") +
			flat(
				"#5FB04A",
				"M16 20C9 18 10 10 14 8C18 10 19 15 16 20Z M21 10C15 6 18 -1 23 -2C25 2 25 7 21 10Z M48 20C55 18 54 10 50 8C46 10 45 15 48 20Z M43 10C49 6 46 -1 41 -2C39 2 39 7 43 10Z",
			) +
			flat("#8C98BC", "M30 22L35 21L37 27L32 29L29 26Z") +
			eyes(32, 19, 14, 0.7) +
			line("#8C98BC", 3, "M28 34H37"),
		plinth,
	],
	tinKnight: [
		small("#F04A5C", "M30 6C26 -4 40 -8 46 -2C52 2 48 8 44 10Z"),
		small("#A9B8DC", "M14 52L18 38H46L50 52Z") +
			small("#C9D6EC", "M14 14C16 2 48 2 50 14V38Q32 46 14 38Z") +
			flat("#3B1F4A", "M16 19H48V25H16Z") +
			flat("#8FA0C8", "M30 25H34V41H30Z") +
			flat("#3B1F4A", oval(23, 33, 1.8) + oval(41, 33, 1.8)),
		plinth,
	],
	sleepingLion: [
		small("#FFC62E", "M30 54C26 36 40 26 52 30C62 34 64 46 62 54Z"),
		small("#E0822A", star(25, 32, 26, 21, 11)),
		small("#FFD65A", oval(25, 34, 16, 15)) +
			line("#7A3F28", 3.5, "M14 33Q17 36 20 33M30 33Q33 36 36 33") +
			flat("#7A3F28", "M21.500 38H28.500L25 42Z") +
			line("#7A3F28", 2.5, "M25 42V45"),
		plinth,
	],
	spiderHarp: [
		line("#FFFFFF", 2.6, "M21 12V46M30 14V36M39 14V26M12 26Q26 32 38 27"),
		pierced(
			"#FFC62E",
			"M3 8Q12 -7 25 2Q36 10 48 1Q58 -5 65 5Q68 13 60 17L25 62Q14 69 4 61ZM13 12V53L52 11Q36 20 24 10Q17 6 13 12Z",
		),
		small("#8A5BE8", oval(32, 37, 8)) + eyes(32, 36, 7, 0.55),
	],
	chandelier: [
		small("#FFC62E", "M29 0H35V22H29Z"),
		small("#FFF5E4", "M5 22H14V38H5Z") +
			small("#FFF5E4", "M27 18H37V36H27Z") +
			small("#FFF5E4", "M50 22H59V38H50Z") +
			flat(
				"#FF8A2E",
				"M10 8Q15 15 10 22Q4 15 10 8Z" + "M32 4Q38 11 32 18Q26 11 32 4Z" + "M55 8Q60 15 55 22Q49 15 55 8Z",
			),
		small(
			"#FFC62E",
			"M1 35H18C20 42 26 44 27 36H37C38 44 44 42 46 35H63C62 50 46 54 36 52L32 63L28 52C18 54 2 50 1 35Z",
		),
	],
} as const;
