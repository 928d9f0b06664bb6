/*
 * Builds the pictures for abilities and upgrades as lists of SVG parts, each painted over the ones
 * before it. That order does real work: the caps of the hourglass hide the ends of the glass, and
 * the upright third sword covers the place where the other two cross. Things made of several
 * turned or mirrored shapes go through `lit`, which groups them into a single part. The plain
 * sword is made by a function from the weapons module, called while this table is built, so that
 * module has to finish loading first and must not need this one to do so.
 */
import { flat, line, oval, small, star } from "../../rigs/kit/shapes";
import { at, lit, MIRRORED, wing } from "./marks";
import { sword } from "./weapons";

/**
 * Bare path data, not a finished shape, so that one outline can be filled in two colours. The
 * plain heart paints it in grey at full size and again in red at 0.7. Scaling works from 0,0, so
 * the red one has to be shifted back: its middle lands at 9.5 + 32 * 0.7 = 31.9, close to 32, and
 * its tip at 9 + 58 * 0.7 = 49.6, which leaves a grey rim above the outer tip at 58. A new scale
 * needs a new offset.
 */
const HEART = "M32 58C8 42 2 30 5 19C9 6 25 5 32 18C39 5 55 6 59 19C62 30 56 42 32 58Z";

/**
 * Blade, shaded edge, guard and grip, in painting order: the guard must follow the blade to cover
 * its foot. These are loose flat shapes and no part by themselves; `lit` gathers them into one,
 * and they are spread because it takes each shape as an argument. The blade runs along the
 * diagonal where x + y is 64, and MIRRORED turns x into 64 - x, so the point at 62,2 goes to 2,2
 * and the two blades cross at 32,32. Shifting the sword off that diagonal moves the crossing,
 * which the third sword is drawn to cover. Both sword pictures share these shapes.
 */
const SWORD = [
	flat("#D9ECFF", "M51 2L62 2L62 13L29 47L17 35Z"),
	flat("#8DB5EA", "M60 4L27 42L23 39Z"),
	flat("#FFC62E", "M10 31L15 26L38 49L33 54Z"),
	flat("#B5643C", "M15 40L24 49L12 61L3 52Z"),
];

/** What heroes, partners and the mine can become better at. */
export const POWERS = {
	criticalBlow: [
		small("#F0453C", star(24, 40, 28, 15, 8, 0.2)) + small("#FFC62E", star(24, 40, 15, 8, 8, 0.2)),
		small("#D9ECFF", "M18 46L20 34L44 8L56 20L30 44Z") + flat("#8DB5EA", "M18 46L50 14L56 20L30 44Z"),
		small("#FFC62E", "M37 7L42 2L62 22L57 27Z") + small("#B5643C", "M53 10L60 3L65 8L58 15Z"),
	],
	twoSwords: [lit(MIRRORED, ...SWORD), lit("", ...SWORD)],
	threeSwords: [
		lit(MIRRORED, ...SWORD),
		lit("", ...SWORD),
		small("#F4FBFF", "M25 40V8L32 -3L39 8V40Z") + flat("#A9C9F2", "M32 1L39 9V40H32Z"),
		small("#FFC62E", "M18 38H46V46H18Z") + small("#B5643C", "M28 46H36V62H28Z"),
	],
	soles: [
		small("#D9924C", "M8 26C4 12 12 4 20 8C28 12 27 24 25 36L10 38Z M10 44L25 42C27 52 24 58 19 58C13 58 10 52 10 44Z"),
		small(
			"#D9924C",
			"M56 18C60 4 52 -4 44 0C36 4 37 16 39 28L54 30Z M54 36L39 34C37 44 40 50 45 50C51 50 54 44 54 36Z",
		),
	],
	hourglass: [
		small("#C9EAFF", "M14 8H50C50 24 40 28 38 32C40 36 50 40 50 56H14C14 40 24 36 26 32C24 28 14 24 14 8Z") +
			flat("#FFC62E", "M20 18Q32 22 44 18C42 25 34 28 33.500 33V44L46 55H18L30.500 44V33C30 28 22 25 20 18Z"),
		small("#C4703C", "M8 1H56V11H8Z"),
		small("#C4703C", "M8 53H56V63H8Z"),
	],
	openBook: [
		small("#5B7BF0", "M0 12Q16 6 32 14Q48 6 64 12V56Q48 50 32 60Q16 50 0 56Z"),
		small("#FFFBF0", "M5 8Q20 2 32 11Q44 2 59 8V48Q44 43 32 52Q20 43 5 48Z") +
			flat("#D9C2A4", "M30.500 11Q32 9 33.500 11V51H30.500Z") +
			line("#C9A8D8", 3, "M12 17Q19 15 25 19M12 26Q19 24 25 28M12 35Q19 33 25 37M52 17Q45 15 39 19M52 26Q45 24 39 28"),
	],
	boxingGlove: [
		small("#FFF5E4", "M16 46H47L49 62H14Z") + flat("#4A7DF0", "M15.500 51H47.500L48 56H15Z"),
		small("#F04A5C", "M20 48C4 40 2 14 18 5C34 -4 58 2 61 19C63 32 54 42 46 48Z") +
			flat("#FF9C9C", "M17 14Q23 7 32 7L32 11Q24 12 20 18Z"),
		small("#F04A5C", "M62 24C66 34 58 42 48 40C40 38 34 34 34 28C36 22 44 24 48 26C52 24 56 18 62 24Z"),
	],
	plasters: [
		lit(
			"rotate(45 32 32)",
			flat("#F2B98A", "M12 21H52Q63 21 63 32T52 43H12Q1 43 1 32T12 21Z"),
			flat("#FFE7CC", "M22 21H42V43H22Z"),
		),
		lit(
			"rotate(-45 32 32)",
			flat("#F7C79C", "M12 21H52Q63 21 63 32T52 43H12Q1 43 1 32T12 21Z"),
			flat("#FFF1DC", "M21 21H43V43H21Z"),
		) + flat("#FF5470", "M32 42C23 36 21 31 23 27C25 23 30 24 32 28C34 24 39 23 41 27C43 31 41 36 32 42Z"),
	],
	swiftWing: [at(33, 34, wing("#E4F2FF", "#8FB8EA"), 1.45)],
	strongArm: [
		small(
			"#FFCFA6",
			"M14 4C22 -2 32 2 32 10C32 16 28 18 26 20C26 26 28 30 30 32C34 22 48 20 56 28C64 38 62 52 52 57C40 63 16 62 8 54C0 44 4 16 14 4Z",
		) + line("#E39A78", 3.5, "M31 34Q33 40 41 40M24 10Q20 9 18 13"),
		small("#F04A5C", "M45 27L57 30Q66 42 60 54L50 58Q54 42 45 27Z"),
	],
	bow: [
		line("#F4FBFF", 3, "M17 3L3 61"),
		small("#C4703C", "M14 0C46 4 60 26 44 44C34 54 18 62 0 64L1 57C16 54 28 48 36 39C48 26 38 10 13 7Z") +
			small("#FFC62E", "M40 20L49 17L50 34L42 36Z"),
		small("#FFF1D6", "M6 31L48 24L49 30L7 37Z") +
			small("#8FA0C8", "M46 17L64 25L49 37Z") +
			small("#F04A5C", "M-2 26L12 27L10 33L14 39L0 40L4 33Z"),
	],
	plainSword: sword("#D9ECFF", "#8DB5EA", "#C9DCF5"),
	plainHeart: [small("#B9C6E4", HEART) + at(9.5, 9, small("#E5405C", HEART), 0.7)],
	stopwatch: [
		small("#FFC62E", "M25 -2H39V10H25Z M50 6L58 13L53 19L45 12Z"),
		small("#F04A5C", oval(32, 36, 27)) +
			flat("#FFFBF0", oval(32, 36, 19)) +
			flat("#7CCBFF", "M32 36V17A19 19 0 0 1 51 36Z") +
			line("#3B1F4A", 4.5, "M32 23V36L40 42"),
	],
	pickaxe: [
		small("#B5643C", "M14 60Q9 62 6 58Q3 54 6 50L37 19L45 27Z"),
		small("#C9DCF5", "M9 11C26 1 47 3 54 10C61 17 63 38 53 55C51 41 46 31 39.5 24.500C33 18 23 13 9 11Z"),
	],
	waxCube: [
		small("#FFC45A", "M32 4L59 18V46L32 61L5 46V18Z") +
			flat("#FFE7A8", "M32 6L57 19L32 32L7 19Z") +
			flat("#EB9A2E", "M32 33L57 20V45L32 59Z") +
			flat("#FFFFFF", "M18 30Q20 39 27 41Q20 43 18 52Q16 43 9 41Q16 39 18 30Z"),
	],
	testTube: [
		lit(
			"rotate(38 32 32)",
			flat("#DDF3FF", "M21 4H43V50Q43 62 32 62T21 50Z"),
			flat("#8A5BE8", "M21 27Q32 22 43 27V50Q43 62 32 62T21 50Z"),
			flat("#D8BCFF", oval(28, 38, 3.5) + oval(35, 47, 4.5) + oval(29, 53, 2.5)),
			flat("#B5643C", "M17 -1H47V9H17Z"),
		),
	],
} as const;
