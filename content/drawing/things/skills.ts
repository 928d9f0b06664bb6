/*
 * Draws the SKILLS pictures as lists of SVG markup strings, worked out once when the module loads.
 * Some pieces, such as runner and comet, are drawn around the point 0 0 and have no place of their
 * own until at gives them a position, a scale and sometimes a turn. Other shapes are written
 * straight in the coordinates of the 64-unit square, so the two kinds can't be swapped without new
 * numbers. Mirrored pieces need their own group: flyingRapier flips a wing with scale(-1 1) and
 * sets the pair at x 49 and 15, each 17 from the middle.
 */
import { flat, line, oval, small, star } from "../../rigs/kit/shapes";
import { at, bell, cloud, drop, eyes, flame, leaf, spark, wing } from "./marks";

/** A stub on the run. */
const runner = (wax: string) =>
	small("#B5643C", "M-8 10L0 14L-6 24L-16 26L-17 20L-11 18Z M3 12L11 9L16 17L25 16L25 23L12 25Z") +
	small(wax, "M-10 -15Q3 -20 15 -12L11 13Q-1 19 -13 12Z") +
	flat("#F2C98A", "M-10 -14Q3 -10 15 -11L14 -5Q10 0 8 -5Q4 3 0 -5Q-5 1 -8 -5Q-10 -3 -11 -6Z") +
	eyes(5, 3, 9);

/**
 * Kept as a finished string because willOWisps places the same blue flame twice, at 11 22 and at
 * 53 20, both at scale 0.62. The eyes are not part of it: they are added after at has done its
 * work, in the coordinates of the whole picture, so they don't move or shrink with the flame. Both
 * pairs sit 6 units below the point where their flame is placed, 22 + 6 = 28 and 20 + 6 = 26.
 * Whoever moves or resizes a flame must move its eyes too. The middle wisp has paler colours of
 * its own and is painted last, in front of these two.
 */
const ghostFlame = flame("#4FB6F5", "#D8F6FF");
/**
 * The bright wedge inside a comet's tail, with corners at -4 -13, 40 -34 and 13 4. Its numbers fit
 * the tail in comet and nothing else: the tip stops just short of the tail's own tip at 42 -38.
 * The straight back edge passes about 9 units from the head's centre at -2 2, so the head, with
 * radius 12, hides the middle of that edge when it is painted on top. Reshaping the tail or
 * shrinking the head below that distance means redrawing this wedge as well. Only the colour
 * varies between calls.
 */
const streak = (fill: string) => flat(fill, "M-4 -13L40 -34L13 4Z");
/**
 * Paints tail, then wedge, then head, so the pale head covers the blunt ends of the other two. The
 * head lies near 0 0, which means that the position given to at places the head and the tail runs
 * up and to the right from there. In cometChain the big comet stands at 19 46 with scale 0.98, so
 * its tip lands at x 19 + 42 * 0.98 = 60.16 and y 46 - 38 * 0.98 = 8.76, still inside the 64-unit
 * square. At the same place, a scale above about 1.07 would push the tip past the right edge.
 */
const comet = (tail: string, glow: string) =>
	small(tail, "M-12 -8L42 -38L8 12Q-4 18 -12 8Z") + streak(glow) + small("#E9FBFF", oval(-2, 2, 12));

/** What skills do, 64 by 64; each entry is a part with an ink line of its own. */
export const SKILLS = {
	/** Three in a fan. */
	sparkBurst: [
		small("#FF8A2E", "M2 60L10 20L24 18Z") + at(17, 15, spark(), 0.78),
		small("#FF8A2E", "M4 62L44 40L47 54Z") + at(49, 47, spark(), 0.78),
		small("#F4572E", "M2 62L32 16L48 32Z") + at(45, 19, spark("#FFD23E"), 1),
	],
	hotCoals: [
		at(33, 17, flame(), 0.95),
		small("#5E4B72", "M4 44L12 28L28 24L42 32L44 50L32 61L12 58Z") +
			flat("#84709C", "M12 29L27 25L34 31L20 36L8 43Z") +
			line("#FF9A2E", 4.5, "M20 37L26 44L18 52M26 44L36 46"),
		small("#6E5A84", "M38 42L50 34L62 42L60 56L48 61L38 54Z") + line("#FFC62E", 4, "M50 40L52 48L46 53"),
	],
	downpour: [
		at(13, 46, drop(), 0.62, 12),
		at(49, 46, drop(), 0.62, 12),
		at(31, 51, drop("#3F9BF0"), 0.72, 12),
		cloud("#DCE6FA") + flat("#AFC0E6", "M9 30Q30 24 56 30Q54 36 48 36H16Q10 36 9 30Z"),
	],
	/** It bites. */
	snapdragon: [
		small("#3FA847", "M22 40L32 40Q28 52 36 62H22Q18 52 22 40Z") +
			at(45, 54, leaf(), 0.5, 20) +
			at(12, 54, leaf(), 0.5, -70),
		small("#8E1A4A", "M28 24L54 8L60 24L52 40Z") +
			small("#F4609E", "M54 12C48 -4 20 -4 10 10C0 26 8 44 26 46C40 48 50 44 55 36L34 30Q28 24 34 20Z") +
			flat("#FFFFFF", "M36 20L41 27L45 16.500L50 23L54 12Z M35 30L41 25L45 33L50 28L55 36Z") +
			flat("#FFC2DC", oval(18, 18, 5, 4) + oval(17, 33, 4, 3.5) + oval(31, 8, 5, 3)),
	],
	stampede: [
		small("#E9D3B8", "M0 58C0 50 8 48 12 51C15 45 26 46 27 53C34 54 34 62 27 62H6Q0 62 0 58Z"),
		at(36, 34, runner("#FFF6E4"), 1.3) + at(28, 5, flame(), 0.6, -55),
		small("#FFC62E", "M-1 20L14 22V26L-1 25Z M3 34L15 35V39L3 39Z"),
	],
	brambles: [
		small("#2E8B4A", "M34 62C30 48 34 38 46 30L42 20L53 25L63 16Q58 26 58 32L64 40L54 40Q48 50 52 62Z"),
		small(
			"#4FB04A",
			"M10 62C6 48 8 40 12 34L0 28L14 24C16 16 22 6 34 -1Q32 8 32 14L44 18L32 26C28 32 28 36 28 40L38 46L28 50Q28 56 32 62Z",
		) +
			flat("#B8F08A", "M16 60C13 46 17 26 27 10C22 28 20 44 22 60Z") +
			flat("#FFD0E4", "M0 28L9 25.500L9 32Z M44 18L36 15.500L35 23Z M38 46L30 43L29.500 49Z"),
	],
	/** It comes down by itself. */
	chop: [
		small("#C4703C", "M20 8L60 2Q64 6 61 11L22 19Z"),
		small("#8FA0C8", "M6 6L27 2L31 24Q44 32 48 46Q32 62 6 58Q0 42 9 28Z") +
			flat("#EAF3FF", "M46 42Q48 44 48 46Q32 62 6 58L4 50Q28 54 46 42Z"),
		small("#FFC62E", "M52 34L63 28L61 38Z M54 48L64 50L56 57Z"),
	],
	flyingRapier: [
		at(49, 24, wing(), 0.86) + at(15, 24, `<g transform="scale(-1 1)">${wing()}</g>`, 0.86),
		small("#D9ECFF", "M25 36V8L32 -3L39 8V36Z") + flat("#8DB5EA", "M32 1L39 9V36H32Z"),
		small("#FFC62E", "M17 33H47V42H17Z") + small("#B5643C", "M27 42H37V54H27Z") + small("#FFC62E", oval(32, 57, 6)),
	],
	thunderPeal: [line("#5FB2FF", 6, "M6 18Q-2 32 6 46M58 18Q66 32 58 46"), at(32, 31, bell(), 1.12, -12)],
	starfall: [
		small("#8A5BE8", "M62 0L44 50L10 28Z") + flat("#C79BFF", "M58 6L38 46L20 34Z"),
		small("#FFD23E", star(24, 40, 23, 11.5, 5, -0.25)) + flat("#FFF3B8", star(22, 38, 10, 5, 5, -0.25)),
		small("#FFD23E", star(54, 53, 10, 5)),
	],
	beacon: [
		small("#FFF0A0", "M28 14L-2 0V30Z M36 14L66 0V30Z"),
		small("#FFF5E4", "M22 24H42L47 62H17Z") + flat("#F04A5C", "M21 31H43L44 40H20Z M19 48H45L46 57H18Z"),
		small("#F04A5C", "M20 6Q32 -8 44 6Z") + small("#FFC62E", "M23 6H41V21H23Z") + small("#5A4A8E", "M17 20H47V27H17Z"),
	],
	willOWisps: [
		at(11, 22, ghostFlame, 0.62) + eyes(11, 28, 6, 0.6),
		at(53, 20, ghostFlame, 0.62) + eyes(53, 26, 6, 0.6),
		at(32, 39, flame("#6FCBFF", "#F2FCFF"), 1.02) + eyes(32, 50, 9),
	],
	bottledBog: [
		small("#4E9A3C", "M2 54C4 46 14 48 20 47H46C54 47 62 48 62 55C62 62 50 62 32 62S0 62 2 54Z"),
		small("#D3F5C0", "M25 6H39V20C51 25 56 33 55 41C53 53 44 56 32 56S11 53 9 41C8 33 13 25 25 20Z") +
			flat("#7ED046", "M10 36Q20 31 32 35T54 36C58 50 48 55 32 55S6 50 10 36Z") +
			flat("#E9FFD0", oval(24, 44, 4) + oval(36, 48, 3) + oval(42, 41, 3.5)),
		small("#B5643C", "M23 0H41V10H23Z"),
	],
	royalFire: [
		at(32, 21, flame(), 1.1),
		small("#FFC62E", "M5 30L18 40L32 27L46 40L59 30L54 60Q32 66 10 60Z") +
			flat("#F04A5C", oval(32, 51, 5, 6)) +
			flat("#3F9BF0", oval(17, 51, 3.5, 4.5) + oval(47, 51, 3.5, 4.5)),
	],
	moondust: [
		small("#CDD9F5", "M36 2C22 8 16 20 20 34C24 48 40 54 54 46C48 60 32 66 18 58C2 50 -2 30 8 16C14 6 26 0 36 2Z") +
			flat("#F4F8FF", "M28 6C12 14 8 34 18 48C4 38 4 16 28 6Z"),
		at(46, 16, spark("#E9E0FF"), 0.72),
		at(40, 36, spark("#E9E0FF"), 0.42),
	],
	daybreak: [
		small(
			"#FFB52E",
			"M27 0H37L35 14H29Z M4 10L12 4L21 16L15 21Z M60 10L52 4L43 16L49 21Z M-1 30V40L12 38V33Z M65 30V40L52 38V33Z",
		),
		small("#FFE04A", "M9 46C9 8 55 8 55 46Z") + flat("#FFF6C4", "M18 42C18 24 30 22 34 22C26 26 24 34 24 42Z"),
		small("#4FB04A", "M0 48Q16 34 32 46Q48 36 64 46V58Q64 62 58 62H6Q0 62 0 58Z") +
			flat("#8FE36A", "M0 48Q16 34 32 46Q24 46 16 50Q8 50 0 54Z"),
	],
	fireField: [
		at(14, 36, flame("#F4572E", "#FFB52E"), 0.82),
		at(51, 36, flame("#F4572E", "#FFB52E"), 0.82),
		at(32, 27, flame(), 1.1),
		small("#7A4432", "M0 52Q32 44 64 52V58Q56 63 32 63T0 58Z") +
			line("#FF9A2E", 4, "M10 56L20 54L28 58M38 55L48 57L56 55"),
	],
	lampSpirit: [
		small("#F48FE0", "M30 6C28 -6 36 -10 38 -14C44 -10 44 -6 46 -4C50 -8 52 -10 53 -12C60 -4 58 4 56 8Z"),
		small("#9A6FF0", "M58 42C52 32 46 34 38 32C24 30 20 16 30 8C40 -1 56 2 60 14C63 24 58 28 60 36Z") +
			eyes(44, 17, 12) +
			flat("#FF9AC8", `${oval(36, 23, 3, 2)}${oval(53, 23, 3, 2)}`),
		line("#E8922A", 6, "M10 42Q-2 36 2 48Q4 54 14 54"),
		small("#FFC62E", "M8 40Q26 32 42 42Q52 44 62 36Q62 50 46 54L40 58L42 63H18L20 58Q6 52 8 40Z") +
			small("#F09A1E", "M18 37Q26 26 34 37Z"),
	],
	sunLance: [
		small("#C98A3C", "M1 56L30 27L37 34L8 63Q2 64 1 56Z"),
		small("#FF8A2E", star(30, 34, 18, 9, 8)),
		small("#FFE04A", "M26 28C28 12 42 4 63 1C60 22 52 36 36 38Z") + flat("#FFFFFF", "M30 30C34 16 46 8 60 4Z"),
	],
	cometChain: [
		at(11, 24, comet("#6F7BF0", "#B8C0FF"), 0.56),
		at(43, 51, comet("#6F7BF0", "#B8C0FF"), 0.56),
		at(19, 46, comet("#3F9BF0", "#B8F0FF"), 0.98),
	],
	phoenix: [
		small(
			"#F4572E",
			"M30 44C10 46 -4 30 -2 2C4 11 8 11 12 12C11 7 12 3 15 -3C22 8 30 18 32 28C34 18 42 8 49 -3C52 3 53 7 52 12C56 11 60 11 66 2C68 30 54 46 34 44Z",
		) +
			flat(
				"#FFB52E",
				"M27 36C15 36 7 28 4 14C10 19 14 20 18 20C18 16 18 12 19 9C24 18 28 26 27 36Z M37 36C49 36 57 28 60 14C54 19 50 20 46 20C46 16 46 12 45 9C40 18 36 26 37 36Z",
			),
		small(
			"#FF8A2E",
			"M24 38Q32 46 40 38C42 46 50 50 54 46C54 56 46 60 39 56L32 65L25 56C18 60 10 56 10 46C14 50 22 46 24 38Z",
		),
		at(
			7,
			2,
			small("#FFC62E", "M26 12C24 6 28 2 26 -3C34 -2 42 4 42 13L50 17L42 21C42 30 42 38 32 46C22 38 20 22 26 12Z") +
				eyes(36, 14, 0, 0.8) +
				flat("#F4572E", "M42 13L51 17L42 20Z") +
				flat("#FFF0A8", "M30 26Q36 32 32 41Q26 34 30 26Z"),
			0.78,
		),
	],
} as const;
