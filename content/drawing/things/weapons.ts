/*
 * Makes a table of weapons as layered markup, along two routes. Swords are built by one function
 * from outlines that already slant, so they need no turning. Everything with a long handle is
 * drawn upright and then turned by 45 degrees, either at full size or reduced to 0.8 to make room
 * for a wide head. Handle and head must take the same route to stay lined up: a handle belongs to
 * heads that are held, a shaft to heavy ones. Layers go from back to front, with the head over the
 * wood.
 */
import { flat, oval, small, star } from "../../rigs/kit/shapes";
import { lit } from "./marks";

/** Drawn upright around x 32, from -14 to 76; held slanting. */
const held = (...shapes: readonly string[]) => lit("rotate(45 32 32)", ...shapes);
/** The same for wide heads. */
const heavy = (...shapes: readonly string[]) => lit("rotate(45 32 32) translate(6.400 10) scale(.8)", ...shapes);
/**
 * Drawn 10 wide because the heavy route shrinks it: 27 becomes 27 × 0.8 + 6.4 = 28 and 37 becomes
 * 36, exactly the sides of a normal handle. The top is a height before shrinking and may be
 * negative, since y grows downwards; the hatchet's -10 lets the wood stick out 2 units above its
 * blade, which starts at -8.
 */
const shaft = (wood: string, top: number) => heavy(flat(wood, `M27 ${top}H37V76Q32 84 27 76Z`));
/**
 * The end piece is 1 unit wider than the wood on either side and is painted after it. Without a
 * colour of its own it takes that of the wood and only looks like a thicker grip. The top has to
 * reach under the head: the toasting fork's wood starts at 36 and its stem goes down to 42, so 6
 * units overlap.
 */
const handle = (wood: string, top = 10, end = wood) =>
	held(flat(wood, `M28 ${top}H36V72Q32 78 28 72Z`), flat(end, "M27 64H37V73Q32 79 27 73Z"));
/**
 * Bare path data for an upright flame, so that the match and the first light can each fill it with
 * their own colour. It only lines up with a handle when it goes through the same turn.
 */
const FLAME =
	"M33 -20C36 -10 48 -4 47 8C46 18 40 22 32 22C23 22 17 18 17 8C17 0 22 -2 24 -9C28 -7 29 -4 30 -2C33 -7 34 -13 33 -20Z";
/**
 * Lies within the flame, from 24 to 40 across where that one spans 17 to 47, and must be painted
 * after it to be seen.
 */
const CORE = "M33 -3C35 3 41 6 40 12C39 17 36 19 32 19C27 19 24 16 24 12C24 7 28 5 29 2C31 2 33 -1 33 -3Z";

/**
 * Each pair holds the outline of the blade and then the strip for its edge, and the sword function
 * reads them by that position. The lower end of a blade has to stay near 17, 35 and 29, 47, where
 * the guard is painted over it. The constant assertion keeps the pairs as fixed tuples, and the
 * keys are the shape names a sword accepts, so a new entry can be used at once.
 */
const SHAPES = {
	straight: ["M50 4L60 4L60 14L29 47L17 35Z", "M58 6L27 42L23 39Z"],
	broad: ["M42 3L62 2L61 22L31 50L14 33Z", "M59 5L30 46L24 41Z"],
	curved: ["M61 4C66 28 48 46 30 49L16 36C30 34 48 26 61 4Z", "M61 10C60 28 46 42 30 46L26 43C42 38 54 28 61 10Z"],
	thin: ["M62 2L56 14L27 43L21 37L50 8Z", "M60 4L26 41L24 39Z"],
	flame: [
		"M62 2C60 14 56 16 58 24C52 24 50 28 50 36C44 33 40 38 38 44L29 48L16 35L24 28C24 20 30 22 30 14C36 16 40 14 42 7C48 9 56 8 62 2Z",
		"M58 8C54 16 52 22 48 26C40 30 34 36 29 44L24 40C32 34 42 24 58 8Z",
	],
	thorny: [
		"M50 4L60 4L60 14L54 20L58 27L47 27L42 32L45 39L35 39L29 47L17 35L25 29L24 20L32 22L37 17L36 8L44 10Z",
		"M58 6L27 42L23 39Z",
	],
} as const;

/** A sword from the lower left to the upper right; `marks` lie on its blade. */
export const sword = (
	blade: string,
	edge: string,
	guard = "#FFC62E",
	shape: keyof typeof SHAPES = "straight",
	...marks: readonly string[]
) => [
	small(blade, SHAPES[shape][0]) + flat(edge, SHAPES[shape][1]) + marks.join(""),
	small("#8E4B32", "M15 41L23 49L11 61Q6 63 3 60Q1 57 4 52Z") +
		small(guard, "M8 32Q12 27 17 32L33 48Q37 53 32 57Q28 59 24 55L9 40Q5 36 8 32Z"),
];

/** What heroes hold, from a matchstick to the first light. */
export const WEAPONS = {
	matchstick: [
		handle("#F3CF96"),
		held(flat("#FF7A2E", FLAME), flat("#FFE04A", CORE)),
		held(flat("#F04A5C", oval(32, 20, 9, 11))),
	],
	ladle: [
		handle("#8FA0C8", 14),
		held(
			flat("#C9D6EC", oval(32, 4, 18, 17)),
			flat("#7C8AB0", oval(32, 5, 12.5, 11.5)),
			flat("#A9B8DC", oval(34, 8, 9, 8)),
		),
	],
	shortsword: sword("#D9ECFF", "#8DB5EA"),
	toastingFork: [
		handle("#B5643C", 36),
		held(
			flat(
				"#C9D6EC",
				"M18 -14L23 -18L27 -14V8Q27 14 32 14T37 8V-14L41 -18L46 -14V10Q46 24 36 25V42H28V25Q18 24 18 10Z",
			),
		),
	],
	hatchet: [
		shaft("#C4703C", -10),
		heavy(
			flat("#A9B8DC", "M24 -8H40Q50 -8 58 -15Q66 4 58 24Q50 16 40 16H24Z"),
			flat("#EAF3FF", "M53 -11.500L58 -15Q66 4 58 24L53 20Q59 4 53 -11.500Z"),
		),
	],
	snuffer: [
		handle("#8E4B32", 18),
		held(
			flat("#E8922A", oval(32, -21, 5.5)),
			flat("#FFC62E", "M28 -20H36C38 -6 44 6 54 14Q32 32 10 14C20 6 26 -6 28 -20Z"),
			flat("#E8922A", "M14 10.500Q32 24 50 10.500L54 14Q32 32 10 14Z"),
			flat("#FFF3B8", "M27 -10Q25 0 19 8L23 9Q28 0 30 -10Z"),
		),
	],
	thornblade: sword("#7FDD6A", "#3FA847", "#8E4B32", "thorny"),
	bellHammer: [
		shaft("#7A4B3A", -8),
		heavy(
			flat("#E8922A", oval(58, 4, 6)),
			flat("#FFC62E", "M8 -6C22 -10 36 -12 46 -20H54V28H46C36 20 22 18 8 14Q2 4 8 -6Z"),
			flat("#E8922A", "M44 -18L48 -20V28L44 26Z"),
		),
	],
	icicle: sword("#D7F7FF", "#7CCBFF", "#8AB4FF", "thin"),
	lampMace: [
		handle("#7A4BC0", 20),
		held(
			flat("#5A3A8E", "M27 -20H37V-12H47L50 -4H14L17 -12H27Z"),
			flat("#FFE98A", "M16 -4H48V16H16Z"),
			flat("#FF8A2E", "M33 -3C38 3 41 6 40 10C39 15 36 16 32 16C27 16 24 14 24 10C24 6 31 3 33 -3Z"),
			flat("#5A3A8E", "M14 15H50L46 24H18Z"),
		),
	],
	moonSickle: [
		shaft("#6A5AA8", 16),
		heavy(
			flat("#DDE6FA", "M26 24C54 28 72 8 62 -12C54 -28 30 -32 8 -18C30 -20 46 -12 46 0C46 10 36 14 26 12Z"),
			flat("#9FB0E0", "M26 24C54 28 72 8 62 -12C64 6 46 20 26 18Z"),
		),
		heavy(flat("#FFC62E", "M24 11H40V26H24Z")),
	],
	waxCleaver: sword(
		"#A9BEE4",
		"#7C92C4",
		"#FFB52E",
		"broad",
		flat("#FFE7B0", "M42 3L62 2L61 18Q57 22 54 17Q51 26 46 21Q45 29 40 24Q34 27 34 20L29 19Z"),
	),
	emberSpear: [
		handle("#8E4B32", 14),
		held(
			flat("#5A4468", "M32 -24L47 0L39 20H25L17 0Z"),
			flat("#FF8A2E", "M32 -24L36 -17L31 -6L38 4L31 18L27 18L30 5L24 -4L30 -14Z"),
			flat("#FFC62E", "M23 17H41V25H23Z"),
		),
	],
	antlerAxe: [
		shaft("#8E5A3A", -14),
		heavy(flat("#FFF1D6", "M30 18C16 18 4 12 -4 0L6 2L2 -14L14 -2L16 -16L24 -2L32 0Z")),
		heavy(
			flat("#6FCB5A", "M26 -10H40Q50 -12 60 -20Q70 4 60 28Q50 20 40 18H26Z"),
			flat("#D9F8B8", "M55 -16L60 -20Q70 4 60 28L55 24Q62 4 55 -16Z"),
			flat("#2E8B4A", "M28 2.500H54V6H28Z"),
		),
	],
	clockworkSabre: [
		...sword("#F4E3C0", "#D9A860", "#D9813F", "curved"),
		small("#FFC62E", star(21, 43, 14, 10, 8)) + flat("#8E4B32", oval(21, 43, 4.5)),
	],
	stormRod: [
		handle("#4660C8", 24),
		held(flat("#FFC62E", "M14 3L21 1L32 20L43 1L50 3L38 32H26Z"), flat("#FFC62E", oval(16, 1, 5.5) + oval(48, 1, 5.5))),
		held(flat("#FFF06A", "M37 -20L19 1H29L25 17L45 -5H34Z")),
	],
	dragonwick: sword("#FF8A3C", "#FFE27A", "#8A2E4A", "flame"),
	starbreaker: [
		shaft("#B5643C", -6),
		heavy(
			flat("#7A55D8", "M4 -16H60Q64 -16 64 -12V16Q64 20 60 20H4Q0 20 0 16V-12Q0 -16 4 -16Z"),
			flat("#FFC62E", "M8 -16H14V20H8Z M50 -16H56V20H50Z"),
			flat("#FFE98A", star(32, 2.5, 14, 6.5, 5, -0.78)),
		),
	],
	dawnBlade: sword("#FFF3B0", "#FFC62E", "#FF8A3C", "broad", flat("#FF8A3C", star(40, 26, 9, 4.5, 8))),
	nightfall: [
		shaft("#8A6BE0", -8),
		heavy(
			flat("#4B3BA8", "M22 -10C40 -26 66 -18 74 14C62 0 48 0 36 8L22 6Z"),
			flat("#C79BFF", "M74 14C62 0 48 0 36 8L30 7C46 -8 64 -4 74 14Z"),
			flat("#FFF3B8", star(40, -8, 4.5, 2) + star(54, -6, 3.5, 1.6)),
			flat("#C79BFF", "M24 -12H39V9H24Z"),
		),
	],
	firstLight: [
		handle("#FFFFFF", 22, "#FFC62E"),
		held(flat("#FF9A2E", FLAME), flat("#FFF6C4", CORE)),
		held(flat("#FFC62E", "M18 16H46L42 30H22Z"), flat("#FFF3B8", "M22 20H42V23H22Z")),
	],
} as const;
