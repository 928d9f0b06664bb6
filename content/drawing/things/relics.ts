/*
 * Builds SVG markup for two tables of small pictures, RELICS and ROOMS, once when the module
 * loads. Helpers such as oval, star and puff give path data, which small, flat and line turn into
 * coloured markup, and at or lit then moves, scales or turns finished pieces. A key holds a list
 * of strings laid out from back to front, because SVG paints later shapes over earlier ones. Where
 * one object spans several entries, as spyglass and bellows do, each entry repeats the same
 * rotation, and changing just one of them pulls the object apart.
 */
import { flat, line, oval, puff, small, star } from "../../rigs/kit/shapes";
import { ICONS } from "../icons";
import { at, bell, candle, eyes, flame, leaf, lit, pierced } from "./marks";

/**
 * The second star size is tied to the first at 0.72, so the petals keep their proportions at
 * whatever radius is passed. For the sunflower, radius 23 gives 23 * 0.72 = 16.56. The brown disc
 * painted after it has the same centre, 32 19, and radius 12, so it stays within that smaller size
 * and leaves a full ring of yellow showing. With centre y 19 the flower can reach from y -4 down
 * to y 42, and the pot, painted later with its rim from y 38, covers what hangs that low.
 */
const petals = (color: string, x: number, y: number, radius: number) =>
	small(color, star(x, y, radius, radius * 0.72, 11));

/**
 * One string shared by RELICS.sunflower and ROOMS.garden, so a change here shows in both. The
 * tapered body comes first and the rim second: the body starts at y 44 and the rim ends at y 48,
 * and those four units of overlap hide the seam. Both pictures list the pot last, because their
 * stems end at y 44 and y 42, behind a rim that starts at y 38. Lowering the rim past y 42 would
 * bare the end of the garden stem. It has to stand above both tables, since they read it while the
 * module loads and a const can't be read before its own line has run.
 */
const pot = small("#D9703C", "M15 44H49L45 62H19Z") + small("#F08A4C", "M11 38H53V48H11Z");

/** Old things that help those who own them. */
export const RELICS = {
	tinderbox: [
		small("#7484B0", "M8 30L4 8Q32 -2 60 8L56 30Z") + flat("#4F5C88", "M12 28L9 13Q32 5 55 13L52 28Z"),
		small("#FFC62E", star(32, 23, 17, 8, 8)) + flat("#FFFFFF", star(32, 23, 9, 4, 8)),
		small("#A9B8DC", "M3 30H61L57 60Q32 65 7 60Z") +
			flat("#DDE6F8", "M3.500 30H60.500L60 36H4Z") +
			at(32, 49, flame("#F4572E", "#FFD84A"), 0.44),
	],
	kettle: [
		line("#8E4B32", 6, "M9 36C2 -10 60 -10 53 36"),
		small("#D97A45", "M50 44L61 32L66 39L56 57Z"),
		small("#E8935A", "M16 35H46C57 42 58 55 50 62H12C4 55 5 42 16 35Z") +
			flat("#FFD2A8", "M15 42Q10 48 12 55L17 53Q15 47 20 42Z"),
		small("#FFC62E", "M17 30H45V37H17Z") + small("#FFC62E", oval(31, 28, 4)),
		small("#FFFFFF", "M59 24C53 21 54 13 59 13C61 7 69 8 68 14C72 18 68 25 64 24Z"),
	],
	sunflower: [
		small("#4FB04A", "M28 28H36V44H28Z") + at(47, 34, leaf(), 0.5, 30),
		petals("#FFC62E", 32, 19, 23) +
			small("#8E4B32", oval(32, 19, 12)) +
			eyes(32, 17, 9, 0.7) +
			line("#FFD9A0", 2.5, "M28.500 23Q32 26 35.500 23"),
		pot,
	],
	hive: [
		small("#E8A93A", "M8 60C4 50 8 42 10 38C8 30 14 24 17 20C20 8 40 8 43 20C46 24 52 30 50 38C52 42 56 50 52 60Z") +
			line("#B5742A", 4, "M18 22Q30 27 42 22M11 39Q30 45 49 39M8 54Q14 56 18 56M42 56Q47 56 52 54") +
			flat("#5A3A2E", "M21 60C20 44 40 44 39 60Z"),
		small("#DFF4FF", "M50 6C48 -4 58 -6 58 4Z M56 6C60 -4 68 2 60 10Z") +
			small("#FFD23E", oval(53, 13, 10, 8)) +
			flat("#3B1F4A", "M51 5.500H55V20.500H51Z M59 7L62 10V16L59 19Z"),
	],
	goggles: [
		small("#8E4B32", "M-1 24L10 20V44L-1 40Z M65 24L54 20V44L65 40Z"),
		small("#D9A03C", oval(17, 32, 17)) + small("#D9A03C", oval(47, 32, 17)) + small("#D9A03C", "M26 26H38V36H26Z"),
		flat("#3F9BC8", oval(17, 32, 11.5) + oval(47, 32, 11.5)) +
			flat("#B8F0FF", "M8 30Q10 22 18 21L12 34Z M38 30Q40 22 48 21L42 34Z"),
	],
	windUpMouse: [
		small("#FFC62E", "M8 4A7 7 0 0 1 20 10A7 7 0 0 1 30 4Q32 14 23 16V28H17V16Q6 14 8 4Z"),
		line("#F4609E", 5, "M8 52Q-2 50 1 40"),
		small("#9FB2DC", "M4 56C2 34 16 22 30 24C44 26 56 40 64 52Q62 58 54 58H8Z") + flat("#7486B4", "M4 52H60V58H6Z"),
		small("#9FB2DC", oval(38, 25, 10)) + flat("#FFB0D4", oval(38, 26, 5.5)),
		small("#F04A5C", oval(61, 51, 4.5)) + flat("#3B1F4A", oval(49, 43, 2.8, 3.8)),
	],
	magnet: [
		lit(
			"rotate(-38 32 32)",
			flat("#F04A5C", "M4 4H22V30C22 44 42 44 42 30V4H60V32C60 70 4 70 4 32Z"),
			flat("#E9F1FC", "M4 2H22V15H4Z M42 2H60V15H42Z"),
		),
	],
	dinnerBell: [small("#B5643C", "M27 -2H37Q40 6 37 20H27Q24 6 27 -2Z"), at(32, 38, bell(), 1.12)],
	weathercock: [
		small("#5A6488", "M28 40H36V63H28Z"),
		small("#8FA0C8", "M4 46H48V40L63 49L48 58V52H4L0 57V41Z"),
		small("#F04A5C", "M40 4Q42 -4 46 0Q50 -5 53 1Q58 0 56 8L46 12Z"),
		small(
			"#FFC62E",
			"M10 4C0 12 2 26 12 34C20 42 38 42 46 32C52 26 50 18 55 14L62 15L56 8C50 2 42 6 40 14C38 22 30 24 26 20C22 14 26 6 18 2C18 8 16 12 14 12C14 8 12 6 10 4Z",
		) +
			flat("#E8922A", "M22 28Q32 32 40 26Q36 36 26 34Z") +
			flat("#3B1F4A", oval(50, 10, 2, 2.5)),
	],
	/** Not now, please. */
	gargoyle: [
		small("#7C86A8", "M10 30C-4 30 -6 14 -3 4L4 11L10 3Z M54 30C68 30 70 14 67 4L60 11L54 3Z"),
		small("#A9B4CC", "M10 -3L24 8Q32 5 40 8L54 -3L55 18C62 34 56 54 44 60Q32 64 20 60C8 54 2 34 9 18Z") +
			flat("#4F5A7E", "M22 46Q32 42 42 46Q40 56 32 56T22 46Z") +
			flat("#FFFFFF", "M25 45.5L28 51L31 44.5Z M39 45.5L36 51L33 44.5Z"),
		small("#D3DBEE", `M-2 64C-4 48 2 36 10 32L20 40C14 46 14 54 14 64Z${oval(20, 28, 12, 10.5)}`),
		small("#D3DBEE", `M66 64C68 48 62 36 54 32L46 40C50 46 50 54 50 64Z${oval(47, 31, 11, 10)}`),
		flat("#FFF3B8", oval(38, 19, 5)) + flat("#3B1F4A", oval(38, 19, 2.3, 3.2)),
	],
	moonCheese: [
		small("#FFE08A", "M32 2A30 30 0 1 0 62 34L34 32L44 5Q38 2 32 2Z") +
			flat("#E8A93A", oval(18, 22, 6) + oval(16, 42, 4.5) + oval(34, 48, 7) + oval(31, 17, 3.5) + oval(49, 43, 3.5)),
		small("#FFE08A", "M50 2Q62 10 64 25L40 25Z") + flat("#E8A93A", oval(54, 18, 3.5)),
	],
	skeletonKey: [small("#F3E2C0", "M30 27L37 34L18 53L23 58L18 63L13 58L9 62L3 56Z"), at(21, -4, ICONS.skull, 0.72)],
	glowingJam: [
		small("#FFE0A0", star(32, 38, 34, 28, 12)),
		small("#FFB0A0", "M12 18H52Q60 24 58 34V54Q56 62 48 62H16Q8 62 6 54V34Q4 24 12 18Z") +
			flat("#F4453C", "M8 30Q20 25 32 29T56 30V53Q55 60 48 60H16Q9 60 8 53Z") +
			flat("#FFE04A", oval(22, 44, 4.5) + oval(38, 38, 3.5) + oval(40, 51, 5)),
		small("#FFF5E4", "M8 10Q32 -6 56 10L60 24Q54 20 48 24Q40 19 32 24Q24 19 16 24Q10 20 4 24Z") +
			flat("#5FB2FF", "M20 5L27 3V22Q22 21 17 23Z M37 3L44 5L47 23Q42 21 37 22Z"),
	],
	luckySpider: [
		line("#FFFFFF", 3.5, "M32 -6V14") +
			line(
				"#5B3FA0",
				5.5,
				"M18 26L6 18L0 26M16 36L2 36M18 46L6 54L2 62M46 26L58 18L64 26M48 36L62 36M46 46L58 54L62 62",
			),
		small("#8A5BE8", oval(32, 36, 21, 20)) +
			flat("#FFFFFF", oval(24, 33, 6.5, 7.5) + oval(40, 33, 6.5, 7.5)) +
			flat("#3B1F4A", oval(25.5, 34, 3, 4.2) + oval(38.5, 34, 3, 4.2)) +
			line("#3B1F4A", 3, "M25 45Q32 51 39 45"),
	],
	spyglass: [
		lit("rotate(-42 32 32)", flat("#B5643C", "M-6 24H14V40H-6Z"), flat("#FFC62E", "M-8 22H-2V42H-8Z")),
		lit("rotate(-42 32 32)", flat("#D9813F", "M12 21H38V43H12Z"), flat("#FFC62E", "M10 19H17V45H10Z")),
		lit("rotate(-42 32 32)", flat("#E8A05A", "M34 17H64V47H34Z"), flat("#FFC62E", "M32 15H40V49H32Z M60 14H69V50H60Z")),
	],
	starChart: [
		small("#3B4FA8", "M8 8H56V54H8Z") +
			line("#8FB0FF", 2.5, "M17 42L24 24L38 30L48 17") +
			flat("#FFE98A", star(17, 43, 5.5, 2.6) + star(24, 23, 6, 2.8) + star(38, 31, 5.5, 2.6) + star(48, 17, 7, 3.3)) +
			flat("#FFFFFF", oval(44, 45, 2.5) + oval(33, 15, 2)),
		small("#F6D9A8", "M4 1H60Q65 1 65 7T60 13H4Q-1 13 -1 7T4 1Z"),
		small("#F6D9A8", "M4 50H60Q65 50 65 56T60 62H4Q-1 62 -1 56T4 50Z"),
	],
	meteorite: [
		small("#FF7A2E", "M63 -1C60 8 62 14 58 20L44 52L8 28L30 8C36 6 38 2 46 4C52 4 56 2 63 -1Z") +
			flat("#FFE04A", "M54 8C52 16 52 20 48 28L34 44L18 28L36 14C42 12 46 12 54 8Z"),
		small("#7A5A72", "M4 34C6 22 18 16 30 20C42 22 50 32 47 44C45 56 34 64 22 61C8 60 0 48 4 34Z") +
			flat("#FF8A2E", oval(17, 34, 6.5, 5.5) + oval(34, 46, 7, 6) + oval(17, 51, 4.5, 4) + oval(33, 29, 4, 3.5)) +
			flat("#FFE27A", oval(18, 35.5, 4, 3) + oval(35, 48, 4.5, 3.5) + oval(18, 52, 2.5, 2)),
	],
	orrery: [
		small("#B5643C", "M27 44H37L40 56H52V63H12V56H24Z"),
		pierced(
			"#FFC62E",
			"M32 10C54 10 66 20 66 28S54 46 32 46S-2 36 -2 28S10 10 32 10ZM32 17C16 17 6 23 6 28S16 39 32 39S58 33 58 28S48 17 32 17Z",
		),
		small("#FF8A2E", oval(32, 25, 12)) + flat("#FFE27A", oval(29, 22, 5)),
		small("#5FB2FF", oval(8, 18, 8)),
		small("#8BD86A", oval(55, 40, 7)),
	],
	/** Cut out of paper; somebody has coloured in the jewels. */
	paperCrown: [
		small("#FFD95A", "M2 12L18 28L32 4L46 28L62 12L57 58Q32 50 7 58Z") +
			flat("#F2B23A", "M32 4L46 28L62 12L59 39Q46 35 32 35Z", 0.45) +
			flat("#F04A5C", star(32, 43, 7, 3.4)) +
			flat("#3F9BF0", oval(17, 45, 4.5)) +
			flat("#4FB04A", oval(47, 45, 4.5)),
	],
	crackedGoblet: [
		small("#E8A93A", "M28 36H36V50L48 56V63H16V56L28 50Z"),
		small("#FFC62E", "M8 4H56C58 28 48 42 32 42S6 28 8 4Z") +
			flat("#8E4B32", "M10 4H54V10H10Z") +
			flat("#7A3F28", "M40 9L35 17L41 22L34 32L37 21L31 17L36 9Z") +
			flat("#FFF3B8", "M14 14H19Q20 26 26 33Q14 28 14 14Z"),
	],
	lastCandle: [
		pierced("#FFC62E", "M32 -3A24 24 0 1 1 31.900 -3ZM32 4A17 17 0 1 0 32.100 4Z"),
		at(32, 32, candle("#FFFFFF"), 1.35),
		small("#FFC62E", "M12 52H52Q52 63 32 63T12 52Z"),
	],
	slippers: [
		lit(
			"rotate(-8 16 32)",
			flat("#FFB0A8", "M2 18C2 -2 29 -2 29 18L27 50C26 66 5 66 4 50Z"),
			flat("#F04A5C", "M2 18C2 -2 29 -2 29 18L28.500 32H2.500Z"),
			flat("#FFF5E4", "M1 28Q15 22 30 28V37Q15 31 1 37Z"),
		) + flat("#FFF5E4", oval(13, 12, 5.5)),
		lit(
			"rotate(8 48 32)",
			flat("#FFB0A8", "M35 18C35 -2 62 -2 62 18L60 50C59 66 38 66 37 50Z"),
			flat("#F04A5C", "M35 18C35 -2 62 -2 62 18L61.500 32H35.500Z"),
			flat("#FFF5E4", "M34 28Q48 22 63 28V37Q48 31 34 37Z"),
		) + flat("#FFF5E4", oval(51, 12, 5.5)),
	],
	bellows: [
		lit(
			"rotate(45 32 32)",
			flat("#8FA0C8", "M27 -18H37V0H27Z"),
			flat("#8E4B32", "M20 44H29V76Q24 80 20 76Z M35 44H44V76Q40 80 35 76Z"),
		),
		lit(
			"rotate(45 32 32)",
			flat("#D9813F", "M27 -7H37C40 6 56 12 56 30C56 46 44 54 32 54S8 46 8 30C8 12 24 6 27 -7Z"),
			flat("#F6C078", "M32 8C36 14 47 18 47 30C47 40 40 45 32 45S17 40 17 30C17 18 28 14 32 8Z"),
		) + at(30, 32, flame("#F04A5C", "#FFE27A"), 0.5),
	],
	wateringCan: [
		small("#3F8FF0", "M34 18C34 0 62 4 60 30C60 42 54 48 48 50L44 44C54 40 54 14 46 12C42 12 42 16 42 20Z"),
		small("#7CCBFF", "M2 12L12 7L27 32V46Z") +
			small("#5FB2FF", "M20 20H48L51 56Q35 63 19 56Z") +
			flat("#FFE27A", "M20 30H49L49.5 37H20Z"),
		small("#FFC62E", "M0 15L11 2L17 8L5 20Z"),
	],
	gnome: [
		small("#3F8FF0", "M12 48Q32 38 52 48L58 63H6Z"),
		small("#FFDDBF", "M14 12H50V46Q32 54 14 46Z") + eyes(32, 24, 20, 0.9),
		small("#FFF5E4", "M9 32Q20 42 32 38Q44 42 55 32C60 48 46 62 32 65C18 62 4 48 9 32Z"),
		small("#F04A5C", "M42 -12C45 -4 54 4 58 14Q32 5 6 14C12 4 26 -8 42 -12Z"),
		small("#FF9A8A", oval(32, 34, 5.5)),
	],
	anvil: [
		small("#6A7598", "M18 34H46L44 46L54 52V61H10V52L20 46Z"),
		small("#9AA9D0", "M14 16H60V28Q56 38 42 38H24C22 32 10 32 2 20Q8 18 14 18Z") + flat("#D5E0F6", "M16 18H58V23H17Z"),
		small("#FFC62E", "M34 0L37 6L43 5L40 11L44 16H26L30 10L26 4L32 5Z"),
	],
	/** A stamp, and the wax that it has just marked. */
	signet: [
		small("#D8344C", puff(28, 44, 24, 18, 9)) +
			flat("#A01E38", oval(28, 45, 15, 12)) +
			at(28, 45, flame("#F0707C", "#FFB0A8"), 0.48),
		lit(
			"rotate(35 46 16)",
			flat("#B5643C", "M41 -8Q46 -14 51 -8L54 8Q54 14 52 16H40Q38 14 38 8Z"),
			flat("#FFC62E", "M36 14H56L58 25H34Z"),
		),
	],
} as const;

/** The rooms in which relics feel at home. */
export const ROOMS = {
	hearth: [
		small("#B9543C", "M6 14H58V62H6Z") +
			flat("#8E3A32", "M16 62V34Q16 24 32 24T48 34V62Z") +
			flat("#E0866A", "M10 20H20V25H10Z M46 42H55V47H46Z M9 42H14V47H9Z"),
		at(32, 46, flame(), 0.66),
		small("#8E4B32", "M1 6H63V16H1Z"),
	],
	garden: [
		small("#3FA847", "M29 22H35V42H29Z") +
			at(45, 17, leaf(), 0.78) +
			`<g transform="translate(18 19) scale(-.78 .78)">${leaf()}</g>`,
		pot,
	],
	workshop: [
		lit(
			"rotate(45 32 32)",
			flat("#F04A5C", "M25 34H39V64Q32 68 25 64Z"),
			flat("#C9D6EC", "M29 4H35V35H29Z M26 -4H38L35 6H29Z"),
		),
		lit(
			"rotate(-45 32 32)",
			flat("#C4703C", "M27 10H37V66H27Z"),
			flat("#8FA0C8", "M14 -4H44Q52 -2 54 10H48L44 12H14Z"),
		),
	],
	belfry: [
		small("#F6D9A8", "M12 26H52V62H12Z") + flat("#5A4A8E", "M20 62V40Q20 30 32 30T44 40V62Z"),
		small("#5B7BF0", "M4 28L32 -3L60 28Z"),
		at(32, 47, bell(), 0.52),
	],
	cellar: [
		small("#8FA0C8", "M4 62V28C4 -6 60 -6 60 28V62Z") +
			flat("#B5643C", "M12 62V30C12 6 52 6 52 30V62Z") +
			flat("#8E4B32", "M24 12H27V62H24Z M37 12H40V62H37Z"),
		small("#FFC62E", "M12 28H32V34H12Z M12 48H32V54H12Z") + small("#FFC62E", oval(45, 40, 4.5)),
	],
	observatory: [
		small("#8FB2F0", "M6 38C6 0 58 0 58 38Z") + flat("#3B4C9C", "M34 7L52 18L46 38H30Z"),
		lit("rotate(-40 42 20)", flat("#FFC62E", "M26 14H58V26H26Z"), flat("#E8922A", "M54 11H62V29H54Z")),
		small("#F6D9A8", "M4 36H60V62H4Z") + flat("#8E4B32", "M26 62V47H38V62Z"),
	],
	throne: [
		small("#FFC62E", "M12 6L20 12L32 -3L44 12L52 6V40H12Z") + flat("#C03A6A", "M19 17H45V40H19Z"),
		small("#E0457A", "M12 36H52V48H12Z"),
		small("#FFC62E", "M3 26H14V63H5Z M61 26H50V63H59Z M12 46H52V54H12Z"),
	],
} as const;
