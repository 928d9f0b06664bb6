/*
 * Builds the TOYS pictures as SVG markup strings when the module loads, mostly as lists whose
 * entries run from back to front. The wooden sword is the exception: its whole value comes from
 * calling sword with three colours, so its shape is changed in the weapons module and not here.
 * Position in a list matters, as with the wheels of littleBarrel and tinTrain, which come last to
 * overlap the bodies. The queenOfCards is a single entry, with card, dress, hair, face and crown
 * inside one lit call, so that one turn of -8 degrees about 32 32 tilts them together; their order
 * decides what covers what.
 */
import { flat, line, oval, small, star } from "../../rigs/kit/shapes";
import { at, eyes, leaf, lit } from "./marks";
import { sword } from "./weapons";

/**
 * Centres a brown hub on the rim and paints it second, or the rim would hide it. The hub is 0.35
 * of the radius, so radius 10 gives 3.5 and radius 11 gives 3.85. Only the rim's colour can be
 * passed, and both toys leave it at the default. The result is one string, so several wheels can
 * be added together into a single entry. In tinTrain the centres are 20 apart with radius 10, so
 * neighbouring rims just touch and a larger radius makes them overlap. In littleBarrel, centre y
 * 52 and radius 11 put the lowest point at y 63, just inside the 64-unit square.
 */
const wheel = (x: number, y: number, radius: number, color = "#FFC62E") =>
	small(color, oval(x, y, radius)) + flat("#8E4B32", oval(x, y, radius * 0.35));

/** What heroes have brought from home. */
export const TOYS = {
	woodenSword: sword("#E8B980", "#C08A4C", "#F04A5C"),
	/** It nods, whatever one says. */
	noddingFlower: [
		line("#3FA847", 6, "M32 46Q46 38 34 32") + at(15, 38, leaf(), 0.5, -80) + at(50, 40, leaf(), 0.5, 20),
		small(
			"#FF8FB8",
			"M32 -2C40 -4 45 3 43 9C51 8 55 18 49 23C53 30 46 37 39 34C35 41 25 40 23 33C15 35 10 27 14 21C8 15 13 7 21 9C20 2 26 -3 32 -2Z",
		) +
			flat("#FFE27A", oval(32, 19, 12)) +
			eyes(32, 17, 9, 0.75) +
			line("#B5643C", 2.5, "M28 23Q32 27 36 23"),
		small("#4A9BF0", "M16 46H48L45 63H19Z") + flat("#FFFFFF", "M17 51H47L46.500 55H17.500Z"),
	],
	ragHedgehog: [
		small("#9A6A4C", "M6 54L-1 46L5 42L0 32L8 31L6 20L16 22L18 10L26 16L33 6L38 15L48 12L47 22L56 26L50 34L54 56Z") +
			flat("#E0457A", "M17 28H29V40H17Z") +
			line("#FFF5E4", 2, "M17 28H29V40H17Z"),
		small("#FFDDB0", "M40 34C50 28 56 38 65 45C67 50 60 58 50 59H14Q8 59 8 54H36C32 46 34 38 40 34Z") +
			flat("#3B1F4A", oval(63, 46, 3.5)) +
			flat("#3B1F4A", oval(49, 43, 3, 4)) +
			flat("#FF9A8A", oval(45, 51, 3.5, 2.5)),
	],
	littleBarrel: [
		line("#F04A5C", 4, "M52 44Q62 46 63 32"),
		small("#C4703C", "M8 6Q30 1 52 6Q60 26 52 46Q30 51 8 46Q0 26 8 6Z") +
			flat("#8E4B32", "M22 4H24.500V48H22Z M36 4H38.500V48H36Z"),
		small("#8FA0C8", "M5 11Q30 6 55 11V18Q30 13 5 18Z M5 34Q30 39 55 34V41Q30 46 5 41Z"),
		wheel(15, 52, 11) + wheel(45, 52, 11),
	],
	bathSwan: [
		small(
			"#FFFFFF",
			"M18 30C10 26 8 4 22 1C34 -2 38 10 32 16C28 20 30 26 36 28C46 30 54 24 62 18C66 36 58 54 42 56H22C8 56 2 42 12 32Z",
		) +
			line("#B9C8E8", 3.5, "M30 38Q42 44 54 34") +
			eyes(23, 11, 0),
		small("#FF8A2E", "M14 9L0 14L14 19Z"),
		small("#6FCBFF", "M-2 50Q6 44 14 50T30 50T46 50T66 50V60Q32 66 -2 60Z"),
	],
	musicBox: [
		flat("#FFDDBF", "M29.500 30H34.500V46H29.500Z") + line("#FFDDBF", 5, "M12 10Q22 22 32 20Q42 22 52 10"),
		small("#8E4B32", oval(32, -3, 5)) +
			small("#FFDDBF", oval(32, 8, 9)) +
			flat("#8E4B32", "M23 7C22 -5 42 -5 41 7Q32 -1 23 7Z") +
			eyes(32, 9, 7, 0.6),
		small("#F4609E", "M27 16H37L39 22Q52 26 52 35Q32 42 12 35Q12 26 25 22Z"),
		line("#FFC62E", 5, "M54 52H62V44"),
		small("#8A5BE8", "M6 43H56V63H6Z") + flat("#C79BFF", "M6 43H56V48H6Z") + flat("#FFE27A", star(31, 55.5, 6, 3)),
	],
	bubblePipe: [
		small("#B8E8FF", oval(20, 12, 12)) + flat("#FFFFFF", oval(16, 8, 3.5, 2.5)),
		small("#E0C8FF", oval(42, 8, 8)) + flat("#FFFFFF", oval(39.5, 5.5, 2.4, 1.8)),
		small("#C4703C", "M6 30H34V42L56 28L63 34L36 58Q30 63 20 62C10 61 6 54 6 46Z") +
			flat("#8E4B32", "M6 30H34V36H6Z") +
			flat("#3B1F4A", "M52 30L56 28L63 34L59 37.500Z"),
	],
	starMobile: [
		line("#C4703C", 5, "M6 14H58M32 14V-2"),
		line("#FFF5E4", 3, "M10 14V34M54 14V30M32 14V42"),
		small("#FFD23E", star(10, 38, 13, 6.5)),
		small("#C9D6F8", "M56 22A14 14 0 1 0 64 42A12 12 0 0 1 56 22Z"),
		small("#FF8FB8", star(32, 50, 14, 7)),
	],
	tinTrain: [
		small("#FFFFFF", "M16 4C8 4 8 -6 16 -5C19 -11 30 -9 29 -2C34 2 30 8 25 6C22 8 18 8 16 4Z"),
		small("#3B4FA8", "M12 12H26L23 28H15Z"),
		small("#F04A5C", "M34 12H60V48H34Z") +
			flat("#BFEBFF", "M40 18H54V29H40Z") +
			small("#4A9BF0", "M4 26H36V48H4Z") +
			small("#FFC62E", "M30 6H64V14H30Z") +
			flat("#FFC62E", "M4 33H34V38H4Z"),
		wheel(13, 52, 10) + wheel(33, 52, 10) + wheel(53, 52, 10),
	],
	paperBoat: [
		small("#DCE6F8", "M32 4L50 40H14Z") + flat("#FFFFFF", "M32 4L32 40H14Z"),
		small("#FFFFFF", "M0 30L16 40H48L64 30L52 56H12Z") +
			flat("#C3D0EC", "M64 30L48 40L32 56H52Z") +
			flat("#F04A5C", oval(20, 47, 3)),
		small("#5FB2FF", "M-2 54Q6 48 14 54T30 54T46 54T66 54V62Q32 66 -2 62Z"),
	],
	toyKnight: [
		small("#F04A5C", "M-1 50Q32 66 65 50L66 57Q32 74 -2 57Z"),
		small("#E0A060", "M10 54L12 32Q14 27 24 28H38L44 14Q48 6 54 12L65 22L61 30L53 28L52 54H43L41 43H21L19 54Z") +
			flat("#7A4BC0", "M42 12L46 8L43 28H36Z") +
			flat("#3B1F4A", oval(54, 18, 2.2, 2.8)),
		small("#4A7DF0", "M13 42L15 22H33L35 42Z"),
		small("#F04A5C", "M20 -2Q14 -12 28 -10Q30 -6 28 -1Z") +
			small("#C9D6EC", oval(24, 10, 13)) +
			flat("#3B1F4A", "M17 8H37V13H17Z"),
	],
	bedsheetGhost: [
		small(
			"#FFFFFF",
			"M32 0C52 0 56 18 56 32L62 58Q54 64 48 56Q40 66 32 57Q24 66 16 56Q10 64 2 58L8 32C8 18 12 0 32 0Z",
		) +
			eyes(32, 24, 18, 1.5) +
			flat("#F4609E", "M27 36H37Q37 45 32 45T27 36Z") +
			flat("#8FB8F0", "M41 44H50V53H41Z") +
			line("#FFFFFF", 1.8, "M43 46L48 51M48 46L43 51"),
	],
	queenOfCards: [
		lit(
			"rotate(-8 32 32)",
			flat("#FFFBF0", "M12 -1H52Q57 -1 57 4V60Q57 65 52 65H12Q7 65 7 60V4Q7 -1 12 -1Z"),
			flat("#F04A5C", "M14 10C10 7 9 5 10 3.500C12 1.500 14 3 14 4C14 3 16 1.500 18 3.500C19 5 18 7 14 10Z"),
			flat("#8A5BE8", "M17 54Q18 38 32 38T47 54Z"),
			flat("#B5643C", "M18 42C14 22 50 22 46 42Z"),
			flat("#FFDDBF", oval(32, 32, 9.5, 10)),
			flat("#FFC62E", "M20 11L27 17L32 8L37 17L44 11L43 24H21Z"),
			flat("#3B1F4A", oval(28.5, 32, 1.8, 2.5) + oval(35.5, 32, 1.8, 2.5)),
			flat("#F04A5C", "M29 36.500H35L32 39Z"),
		),
	],
	mothKite: [
		line("#FFF5E4", 3, "M26 40Q14 44 18 52T6 62") + small("#F04A5C", "M10 46L18 50L12 56Z M24 58L18 52L26 50Z"),
		small("#8A5BE8", "M62 0L54 36L26 42L28 12Z") +
			flat("#FFB0D4", "M62 0L28 12L27 26L41 25Z M41 25L54 36L26 42Z", 0.9) +
			line("#FFF5E4", 2.5, "M61 2L27 41M28 12L54 36") +
			flat("#FFE27A", oval(36, 18, 3.5) + oval(48, 24, 3.5)),
	],
	sunTop: [
		small("#C4703C", "M28 -3H36V16H28Z"),
		small("#FF8A2E", "M0 24Q32 10 64 24Q62 42 36 60L32 66L28 60Q2 42 0 24Z") +
			flat("#FFD23E", "M2 26Q32 38 62 26Q61 32 56 38Q32 46 8 38Q3 32 2 26Z") +
			flat("#FFF3B8", star(32, 23, 15, 7, 8)),
	],
} as const;
