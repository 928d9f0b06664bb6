/*
 * Builds a table of drawings from markup strings, layer by layer from back to front. Keys, bulbs
 * and coins come from helpers that take colours and a finished piece of markup to put in the
 * middle; the rest are written out shape by shape. Some pieces are borrowed from the icons, made
 * smaller and given other colours by swapping hex codes in their text. Such a swap changes
 * nothing, and raises no error, when the icon no longer contains that code, so the icons' colours
 * and the swaps here must be kept in step. The helpers run while the table is built and must be
 * defined above it.
 */
import { flat, line, oval, small, star } from "../../rigs/kit/shapes";
import { ICONS } from "../icons";
import { at, bell, flame, leaf, lit, MIRRORED, pierced, spark } from "./marks";

/** The bow of a key is what it opens. */
const key = (metal: string, hollow: string, mark: string, teeth = metal) => [
	small(metal, "M30 27L37 34L18 53L23 58L18 63L13 58L9 62L3 56Z") +
		flat(teeth, "M16.500 51.500L23 58L18 63L13 58L9 62L3 56L10 49Z"),
	small(metal, oval(43, 21, 20)) + flat(hollow, oval(43, 21, 14)) + mark,
];

/**
 * The socket is the back layer and begins at y 46, while the glass reaches down to 49, so 3 units
 * of overlap hide the joint. Glass, glow and content form one string in that order, which keeps
 * the content on top of the glow. The content arrives already placed, and the caller has to aim
 * for the middle of the glow at 32, 24. The bolt shows how: for an icon 64 units wide, a scale of
 * 0.47 leaves about 30, half of that is 15, and starting from 17, 9 its middle lands on 32, 24.
 */
const bulb = (glass: string, light: string, inside: string) => [
	small("#8FA0C8", "M22 46H42V56Q40 63 32 63T22 56Z") + flat("#5A6488", "M22 51H42V54.500H22Z"),
	small(glass, "M32 0C48 0 57 11 56 24C55 35 46 39 44 49H20C18 39 9 35 8 24C7 11 16 0 32 0Z") +
		flat(light, oval(32, 24, 15, 16)) +
		inside,
];

/**
 * The inner shape is painted twice, first dark and then light and moved by 1 to the right and
 * down, so a thin dark edge remains at the upper left and the field looks sunken. On the penny the
 * dark field starts at x 10 and the light one at 11. On the other side the light copy runs 1 unit
 * past the dark one, to 55, so the metal must be wider there; the penny's goes to 60. Shape and
 * inner are bare path data, but the stamp is finished markup. All six are plain strings, so the
 * type checker won't notice two that are swapped.
 */
const coin = (shape: string, inner: string, metal: string, dark: string, light: string, stamp: string) => [
	small(metal, shape) + flat(dark, inner) + at(1, 1, flat(light, inner)) + stamp,
];

/**
 * Gives a coin its stamp as a plain filled shape in one colour. The coin puts it last, on top of
 * the light field, and does not clip it, so the path has to keep inside the inner shape by itself:
 * the moth stays within about 14 to 50 on a field from 10 to 54. A coin accepts other markup just
 * as well, as the shilling does with its drawn antlers.
 */
const print = (color: string, shape: string) => flat(color, shape);

/** One of two that clap. */
const hand = (skin: string, cuff: string) => [
	flat(skin, "M6 52C-3 38 -2 16 10 13C19 11 21 20 21 29C23 23 31 23 30 31C29 42 26 47 23 52Z"),
	flat(cuff, "M4 48H26L27 62H4Z"),
];

/**
 * The same path is drawn twice, 9 wide in the dark colour and then 4 wide in the light one, which
 * leaves 2.5 units of dark along either side. Both paths must stay identical, or the light runs
 * off the middle, and the wide one must come first, or it hides the other. The path winds around
 * 0,0 and not around the middle of the square, so that the heap can place it three times with
 * different turns and sizes.
 */
const curl =
	line("#8496C8", 9, "M-14 10C-20 -4 -10 -16 2 -14C14 -12 16 2 8 8C0 12 -6 4 -1 -1") +
	line("#E9F1FC", 4, "M-14 10C-20 -4 -10 -16 2 -14C14 -12 16 2 8 8C0 12 -6 4 -1 -1");

/** What the wallet holds. */
export const WALLET = {
	snufferKey: key("#E8B45A", "#9A5F2A", at(43, 21, bell("#FFE08A", "#FFE08A"), 0.5)),
	piggyKey: key(
		"#FFC62E",
		"#E8922A",
		small("#FFA7C4", oval(43, 21, 14, 11.5)) + flat("#B8387A", oval(38, 21, 2.5, 4.5) + oval(48, 21, 2.5, 4.5)),
	),
	hollowKey: key(
		"#A9B4CC",
		"#5A5A86",
		at(
			30,
			8.5,
			ICONS.gem.replaceAll("#5BD7FF", "#A878F0").replaceAll("#B8F3FF", "#E6D2FF").replaceAll("#2E9DF0", "#7A4BC0"),
			0.4,
		),
	),
	forgeKey: key("#6A5A7E", "#3F3350", at(43, 21, flame(), 0.52), "#FF8A2E"),
	baton: [
		small("#4A9BF0", "M40 20C52 24 62 28 58 38C54 44 60 48 64 50C56 56 46 52 48 42C48 34 40 32 34 28Z"),
		small("#FFC62E", "M42 24C44 34 46 42 38 46C32 50 34 56 36 62C26 60 22 50 30 42C34 38 32 32 32 28Z"),
		small("#F04A5C", "M4 54L38 18L46 26L11 61Q6 64 3 61T4 54Z") + flat("#FFF5E4", "M13 44.500L20 37L28 45L20.500 52Z"),
		small("#FFC62E", oval(44, 16, 14)) + flat("#FFF3B8", oval(39, 12, 4.5, 3)),
	],
	bunchOfKeys: [
		small("#FFC62E", "M10 28L19 32L14 51L20 54L18 59L11 57L9 63L2 61Z"),
		small("#8FC0F5", "M54 28L45 32L50 51L44 54L46 59L53 57L55 63L62 61Z"),
		small("#F2734A", "M27 30H37V52H43V57H37V64H27Z"),
		pierced("#8FA0C8", "M32 -1A19 19 0 1 1 31.900 -1ZM32 9A9.500 9.500 0 1 0 32.100 9Z"),
	],
	brightIdea: bulb("#FFD23E", "#FFEE9A", at(32, 27, flame("#FF7A2E", "#FFF8D0"), 0.58)),
	wildIdea: bulb("#9A5FF0", "#D8BCFF", at(17, 9, ICONS.bolt, 0.47)),
	fairTicket: [
		lit(
			"rotate(-16 32 32)",
			flat(
				"#F04A5C",
				"M4 12H60Q64 12 64 16V25A7 7 0 0 0 64 39V48Q64 52 60 52H4Q0 52 0 48V39A7 7 0 0 0 0 25V16Q0 12 4 12Z",
			),
			flat("#FFF5E4", "M14 12H21V52H14Z M43 12H50V52H43Z"),
		) + flat("#FFE27A", star(32, 32, 12, 6, 5, -0.28)),
	],
	cogAndButton: [
		at(-3, -3, ICONS.cog.replace("#DCE6F8", "#F0B04A"), 0.88),
		small("#F04A5C", oval(46, 46, 18)) +
			flat("#B02A4C", oval(46, 46, 12)) +
			flat("#F04A5C", oval(47, 47, 11)) +
			flat("#3B1F4A", oval(42.5, 42.5, 2.3) + oval(50, 42.5, 2.3) + oval(42.5, 50, 2.3) + oval(50, 50, 2.3)),
	],
	spore: [
		small("#7FD0A8", "M30 20C26 8 34 -4 46 -1C56 2 54 14 46 13C42 12 42 8 44 6C38 6 36 12 38 20Z"),
		small("#D3DEF8", oval(32, 39, 25)) +
			flat("#A9B8E4", oval(22, 34, 5) + oval(40, 50, 6) + oval(44, 32, 3.5)) +
			flat("#FFFFFF", oval(26, 24, 7, 3.5)),
		at(8, 12, spark("#FFF6C4"), 0.42),
	],
	/** A little stage. */
	film: [
		small("#F04A5C", "M2 14H62V56Q32 62 2 56Z") +
			flat("#3B2A6A", "M14 18H50V54Q32 57 14 54Z") +
			flat("#FFFFFF", "M24 25L45 37L24 49Z"),
		small("#F04A5C", "M2 14H18C18 34 12 46 8 58L2 57Z M62 14H46C46 34 52 46 56 58L62 57Z"),
		small("#FFC62E", "M0 3H64V15Q56 21 48 15Q40 21 32 15Q24 21 16 15Q8 21 0 15Z"),
	],
	firecracker: [
		line("#F6D9A8", 5, "M40 14Q44 4 52 6"),
		lit(
			"rotate(24 32 36)",
			flat("#F04A5C", "M18 14H46V60Q32 66 18 60Z"),
			flat("#FFC62E", "M18 20H46V27H18Z M18 50H46V57H18Z"),
			flat("#FFF0A8", star(32, 38.5, 8, 4)),
		),
		small("#FFB52E", star(54, 8, 11, 5.5, 6)) + flat("#FFFFFF", oval(54, 8, 3)),
	],
	clappingHands: [
		small("#FFC62E", "M27 -2H37L35 9H29Z M8 3L17 -2L23 9L18 12Z M56 3L47 -2L41 9L46 12Z"),
		lit(`${MIRRORED} translate(13 9) rotate(30 16 40) scale(1.15)`, ...hand("#F4A25C", "#E0457A")),
		lit("translate(11 9) rotate(30 16 40) scale(1.15)", ...hand("#FFC98A", "#4A7DF0")),
	],
	fairRibbon: [
		small("#2C6FD8", "M18 36L8 62L19 57L27 64L32 44L37 64L45 57L56 62L46 36Z"),
		small("#4FA0FF", star(32, 25, 27, 22, 12)) + flat("#DDF0FF", oval(32, 25, 16.5)),
		small("#FFC62E", oval(32, 25, 12)) + flat("#FFF3B8", star(32, 25, 7.5, 3.8)),
	],
	/** It has just left its mark. */
	travelStamp: [
		small("#FFFBF0", "M-2 40H40V66H-2Z") +
			flat("#8A5BE8", "M14 44H24V47H29V60H9V47H14Z") +
			flat("#E0CFF8", "M13 50H25V57H13Z"),
		lit(
			"rotate(24 42 26)",
			flat("#D9813F", "M42 -10C53 -10 56 0 52 8C49 13 49 16 49 22H35C35 16 35 13 32 8C28 0 31 -10 42 -10Z"),
			flat("#B5643C", "M24 20H60V34H24Z"),
			flat("#8A5BE8", "M22 33H62V42H22Z"),
		),
	],
	mothPenny: coin(
		"M12 4H52Q60 4 60 12V52Q60 60 52 60H12Q4 60 4 52V12Q4 4 12 4Z",
		"M16 10H48Q54 10 54 16V48Q54 54 48 54H16Q10 54 10 48V16Q10 10 16 10Z",
		"#DB8144",
		"#9A552A",
		"#F0AC74",
		print(
			"#8E4A26",
			"M30 27C24 14 13 14 14 24C14 31 20 34 24 34C18 38 20 48 26 47C30 46 30 40 32 36C34 40 34 46 38 47C44 48 46 38 40 34C44 34 50 31 50 24C51 14 40 14 34 27Z",
		),
	),
	stagShilling: coin(
		"M18 3H46L62 32L46 61H18L2 32Z",
		"M21 9H43L55.500 32L43 55H21L8.500 32Z",
		"#C3CFE8",
		"#7F8DB4",
		"#E9F1FC",
		line("#6A78A4", 5, "M32 50V40M32 40C20 38 16 30 17 19M32 40C44 38 48 30 47 19M19 29L26 22M45 29L38 22"),
	),
	moonCrown: coin(
		oval(32, 32, 30),
		oval(32, 32, 21.5),
		"#FFC62E",
		"#5E3FA0",
		"#9A6FE0",
		print("#FFE98A", "M38 16A17 17 0 1 0 46 42A14 14 0 0 1 38 16Z"),
	),
	deed: [
		small("#FFF1D6", "M12 6H54V52H12Z") + line("#C9A878", 3.5, "M21 19H45M21 27H45M21 35H36"),
		small("#E9C998", "M8 0H58Q63 0 63 6T58 12H8Q3 12 3 6T8 0Z"),
		small("#E9C998", "M8 48H58Q63 48 63 54T58 60H8Q3 60 3 54T8 48Z"),
		small("#E5405C", star(44, 45, 15, 12, 9)) + at(44, 44, flame("#8E1A34", "#F0707C"), 0.4),
	],
	/** A hazel twig that pulls its bearer along: two handles below, the trembling tip above. */
	dowsingFork: [
		line("#5FB2FF", 5, "M20 2Q14 9 18 17M44 2Q50 9 46 17"),
		small(
			"#D9924C",
			"M27 6Q32 0 37 6L37 25C46 34 54 46 60 56Q60 63 53 62C46 52 40 44 32 35C24 44 18 52 11 62Q4 63 4 56C10 46 18 34 27 25Z",
		) + flat("#F9E0B4", oval(32, 5, 3.5, 2.5)),
		at(53, 33, leaf(), 0.62, 10),
	],
	/** Powder in a twist of paper. */
	pinch: [
		small("#B46CF0", "M8 30C12 20 22 22 28 12C36 18 34 20 42 18C50 20 54 26 56 30Q32 42 8 30Z"),
		small("#FFF1D6", "M2 24Q18 36 32 34Q46 36 62 24L37 60Q32 66 27 60Z") +
			flat("#E9C998", "M32 34Q46 36 62 24L37 60Q34 63 32 63Z") +
			flat("#C79BFF", "M14 35L27 39L24 50Z"),
		small("#F3DCFF", "M44 0L47 7L54 10L47 13L44 20L41 13L34 10L41 7Z") +
			small("#F3DCFF", "M17 2L19 7L24 9L19 11L17 16L15 11L10 9L15 7Z"),
	],
	/** A heap of silver, as it falls from a polished ring. */
	curls: [
		at(15, 34, curl, 0.76, 10),
		at(49, 34, curl, 0.76, 60),
		at(32, 22, curl, 0.95, 30),
		small("#DCE5F8", "M-1 60Q1 49 13 50Q20 41 32 43Q45 41 51 50Q63 49 65 60Q32 68 -1 60Z") +
			flat("#FFFFFF", "M20 52L30 47L28 54Z M38 53L48 51L43 57Z M7 59L16 55L15 60Z") +
			flat("#93A5D0", "M30 55L39 52L35 59Z M50 59L58 55L57 61Z M20 61L28 58L26 63Z"),
		at(58, 12, spark("#FFFFFF", "#FFFFFF"), 0.45),
	],
	banknote: [
		small("#5FC46A", "M2 14Q32 6 62 14V50Q32 42 2 50Z") +
			flat("#D5F5C0", oval(32, 30, 15, 14)) +
			flat("#F4572E", "M33 18C39 25 43 29 41 35C39 40 35 41 32 41C27 41 23 38 23 34C23 29 31 26 33 18Z") +
			flat("#2E8B4A", "M7 18h7v7H7Z M50 17h7v7h-7Z M7 38h7v7H7Z M50 37h7v7h-7Z"),
	],
	corkscrew: [
		small(
			"#C9DCF5",
			"M28 14H36V24C48 24 50 32 40 35C52 37 50 45 39 47C47 49 44 55 36 56L32 63L27 56C36 54 40 51 30 49C16 47 16 39 28 37C36 35 38 33 30 33C14 32 14 24 28 23Z",
		),
		small("#D9813F", "M6 4Q32 -1 58 4Q63 10 58 17Q32 21 6 17Q1 10 6 4Z") + flat("#FFC62E", "M27 1H37V20H27Z"),
	],
	flask: [
		small("#C9EAFF", "M24 12H40V24C54 29 60 38 60 46C58 58 46 62 32 62C18 62 6 58 4 46C4 38 10 29 24 24Z") +
			flat("#FFB52E", "M10 36Q20 31 32 36T54 36C60 50 48 58 32 58C16 58 4 50 10 36Z") +
			flat("#FFF3B8", "M32 36l3.5 6.5 7.5 1-5.5 5 1.5 7.5-7-3.5-7 3.5 1.5-7.5-5.5-5 7.5-1Z"),
		small("#B5643C", "M22 2H42V14H22Z"),
	],
	/** The head of the horse on the merry-go-round. */
	horse: [
		small("#8A94B4", "M18 54C18 42 22 36 20 30L12 34Q6 32 8 26L20 14C24 8 30 8 34 6L37 12C48 16 52 34 48 54Z") +
			flat("#F04A5C", "M34 8C48 10 55 24 52 42L46 30L44 42L40 26L36 30L36 18Z") +
			flat("#3B1F4A", oval(25, 20, 3)),
	],
} as const;
