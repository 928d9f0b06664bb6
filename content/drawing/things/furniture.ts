/*
 * Builds the SVG markup for a set of household and outdoor pictures while the module loads, as a
 * table from picture name to an ordered list of parts. Later parts are painted over earlier ones,
 * so order carries depth: the planet is a whole ring, then the ball, then the near half of the
 * ring again, and both ring pieces need the same rotation to meet. Shapes joined with + stay one
 * part, as the three drops of the raincloud do. The table is spread into THINGS, where a later
 * table with the same key would replace an entry here.
 */
import { flat, line, oval, puff, small } from "../../rigs/kit/shapes";
import { at, drop, leaf, lit } from "./marks";

/**
 * The bloom is drawn around 0,0, from y -16 at its middle tip to 12 at the base, and T mirrors the
 * last curve so that both sides match. The base has to reach the stem, which is painted earlier:
 * at 13,26 with scale 0.9 it ends at 26 + 12 * 0.9 = 36.8, just past the stem top at 36. The
 * middle one ends at 15 + 12 * 1.1 = 28.2 over a stem that starts at 26. Move or rescale a bloom
 * and its stem together.
 */
const tulip = (color: string) => small(color, "M-13 -12L-6 -6L0 -16L6 -6L13 -12Q16 12 0 12T-13 -12Z");

/** What stands about in rooms and streets. */
export const FURNITURE = {
	planet: [
		lit("rotate(-24 32 32)", flat("#FFE27A", "M-6 32C-6 22 70 22 70 32S-6 42 -6 32Z")),
		small("#FF9A5C", oval(32, 32, 20)) + flat("#FFC79A", "M13 27Q32 34 51 25L52 30Q32 40 12 33Z"),
		lit(
			"rotate(-24 32 32)",
			flat("#FFE27A", "M-6 32Q-6 35 3 37Q32 42 61 37Q70 35 70 32Q66 34 56 35Q32 37 8 35Q-2 34 -6 32Z"),
		),
	],
	tulips: [
		small("#3FA847", "M29 26H35V62H29Z M10 36H16V62H10Z M48 34H54V62H48Z") +
			at(24, 54, leaf(), 0.4) +
			at(43, 54, leaf(), 0.4, -60),
		at(13, 26, tulip("#FFC62E"), 0.9),
		at(51, 24, tulip("#8A7BF0"), 0.9),
		at(32, 15, tulip("#F4609E"), 1.1),
	],
	butterfly: [
		small(
			"#FF8A3C",
			"M30 30C24 8 4 8 6 24C7 34 18 38 26 36C14 40 14 56 24 54C30 52 31 44 32 38C33 44 34 52 40 54C50 56 50 40 38 36C46 38 57 34 58 24C60 8 40 8 34 30Z",
		) + flat("#FFE27A", oval(16, 23, 4.5) + oval(48, 23, 4.5)),
		small("#5A3A66", oval(32, 36, 3.5, 14)),
	],
	logs: [
		small("#B5643C", oval(15, 50, 14, 13)) +
			flat("#F6D9A8", oval(15, 50, 9, 8)) +
			flat("#C98A52", oval(15, 50, 4, 3.5)),
		small("#B5643C", oval(47, 50, 14, 13)) +
			flat("#F6D9A8", oval(47, 50, 9, 8)) +
			flat("#C98A52", oval(47, 50, 4, 3.5)),
		small("#B5643C", oval(31, 27, 14, 13)) +
			flat("#F6D9A8", oval(31, 27, 9, 8)) +
			flat("#C98A52", oval(31, 27, 4, 3.5)),
	],
	toolbox: [
		line("#5A6488", 6, "M20 26V14H44V26"),
		small("#F04A5C", "M2 26H62V60H2Z") +
			flat("#FF9C9C", "M2 26H62V31H2Z") +
			flat("#8E1A34", "M2 39H62V42H2Z") +
			flat("#FFC62E", "M14 36H23V46H14Z M41 36H50V46H41Z"),
	],
	barrel: [
		small("#C4703C", "M10 6Q32 0 54 6Q64 32 54 58Q32 64 10 58Q0 32 10 6Z") +
			flat("#8E4B32", "M24 4H26.5V61H24Z M38 4H40.5V61H38Z") +
			flat("#8FA0C8", "M8 14Q32 8 56 14L57.5 21Q32 15 6.5 21Z M6.5 43Q32 49 57.5 43L56 50Q32 56 8 50Z"),
	],
	web: [
		line(
			"#F4F0FF",
			3.5,
			"M32 4V60M4 32H60M12 12L52 52M52 12L12 52M32 14Q38 22 45 19Q42 26 50 32Q42 38 45 45Q38 42 32 50Q26 42 19 45Q22 38 14 32Q22 26 19 19Q26 22 32 14",
		),
	],
	bone: [
		lit(
			"rotate(-38 32 32)",
			flat("#FFF5E4", "M12 26C6 12 -8 20 -2 32C-8 44 6 52 12 38H52C58 52 72 44 66 32C72 20 58 12 52 26Z"),
		),
	],
	books: [
		small("#4A9BF0", "M2 46H58Q62 46 62 50V62H2Z") + flat("#FFF5E4", "M8 50H62V57H8Z"),
		small("#FFC62E", "M8 30H60V46H8Q4 38 8 30Z") + flat("#FFF5E4", "M12 34H60V41H12Z"),
		lit("rotate(-6 32 22)", flat("#E0457A", "M6 14H54V30H6Q2 22 6 14Z"), flat("#FFF5E4", "M10 18H54V25H10Z")),
	],
	balloon: [
		line("#FFF5E4", 3, "M32 48Q24 56 34 62T30 76"),
		small("#F04A5C", "M32 -4C50 -4 58 10 56 24C54 38 42 44 35 46L39 52H25L29 46C22 44 10 38 8 24C6 10 14 -4 32 -4Z") +
			flat("#FFB0A8", oval(21, 13, 5, 7.5)),
	],
	umbrella: [
		line("#B5643C", 6, "M32 28V54Q32 62 24 62T17 54"),
		small(
			"#8A5BE8",
			"M32 -2C52 -2 64 14 66 34Q60 28 54 34Q48 27 43 34Q37 27 32 34Q27 27 21 34Q16 27 10 34Q4 28 -2 34C0 14 12 -2 32 -2Z",
		) + flat("#C79BFF", "M32 -2C24 6 21 20 21 34Q27 27 32 34Q37 27 43 34C43 20 40 6 32 -2Z"),
	],
	raincloud: [
		at(14, 52, drop(), 0.42, 12) + at(34, 56, drop(), 0.42, 12) + at(52, 51, drop(), 0.42, 12),
		small("#F1F4FC", puff(32, 24, 28, 15, 9)) + flat("#B9C6E4", "M8 30Q32 40 56 30Q50 40 32 40T8 30Z"),
	],
} as const;
