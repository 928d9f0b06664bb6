import { flat, line, oval, small, star } from "../../rigs/kit/shapes";
import { at, eyes, flame, lit } from "./marks";

/** What skill cards show. */
export const CARDS = {
	/** Lit, and on its way. */
	flyingCandle: [
		small("#FFC62E", "M-2 34L12 38V43L-2 41Z M4 50L15 52V57L4 57Z M14 20L24 26L21 30L13 26Z"),
		lit(
			"rotate(52 32 36)",
			flat("#FFF1D6", "M20 14Q32 8 44 14V60Q32 66 20 60Z"),
			flat("#FFD28A", "M20 15Q32 22 44 15V26Q40 32 37 25Q33 38 29 26Q25 32 20 25Z"),
		),
		at(55, 13, flame(), 0.74, -20),
	],
	pebbles: [
		small("#FFC62E", "M-2 4L12 12L9 16L-2 10Z M-2 20L8 24L6 28L-2 25Z"),
		small("#8FA0C8", "M2 46Q0 34 12 32Q26 30 30 42Q32 56 20 60Q4 62 2 46Z") + flat("#B9C8E8", oval(12, 41, 5, 3.5)),
		small("#C4A888", "M35 46Q36 34 50 34Q64 36 63 50Q60 62 48 62Q34 60 35 46Z") + flat("#E4D0B4", oval(46, 42, 5, 3.5)),
		small("#D3DEF4", "M17 16Q18 0 36 0Q54 4 52 20Q48 32 32 31Q16 30 17 16Z") + flat("#FFFFFF", oval(30, 9, 7, 4)),
	],
	/** A stub that has come down feet first. */
	stomp: [
		small(
			"#FFB52E",
			"M-3 64L7 56L-2 46L11 47L12 37L22 45H42L52 37L53 47L66 46L57 56L67 64L50 62L44 68L32 63L20 68L14 62Z",
		),
		small("#B5643C", "M14 46H29V59H8Q7 50 14 46Z M35 46H50Q57 50 56 59H35Z"),
		small("#FFF1D6", "M14 16Q32 8 50 16V44Q32 52 14 44Z") +
			flat("#FFD99A", "M14 16Q32 24 50 16L50 26Q46 32 43 25Q38 34 34 26Q28 32 24 25Q18 30 14 24Z") +
			eyes(33, 35, 14, 1.1),
		at(32, 2, flame(), 0.62),
	],
	/** A firefly who has had enough. */
	firefly: [
		line("#5A2A4A", 4, "M42 22Q40 10 48 6M54 24Q58 12 64 14"),
		small("#FFC62E", oval(48, 5, 4.5)) + small("#FFC62E", oval(64, 13, 4.5)),
		small("#FFFFFF", "M30 32C4 30 -4 14 4 8C14 2 30 14 36 28Z M32 28C16 10 20 -4 29 -4C38 -4 42 14 40 26Z"),
		small("#FF9A2E", "M28 38C12 34 0 42 1 51C4 62 22 60 32 52Z") + flat("#FFF06A", oval(12, 49, 8, 6)),
		small("#E8485C", oval(44, 40, 21)) +
			flat("#FFF5E4", "M34 33L46 40V47Q34 47 34 33Z M62 33L52 40V47Q62 47 62 33Z") +
			flat("#3B1F4A", `${oval(43, 43, 2.6, 3.2)}${oval(54.5, 43, 2.6, 3.2)}`) +
			flat("#3B1F4A", "M31 28L48 37L47 41L30 33Z M65 28L51 37L52 41L65 33Z") +
			flat("#FFFFFF", "M42 51L45 56L48 51.5Z M50 51.5L53 56L56 50Z"),
	],
	/** A match for an arrow. */
	matchArrow: [
		small("#F6D9A8", "M14 45L38 20L44 26L20 51Z"),
		small("#5B9BFF", "M2 48L16 42L22 49L16 63L11 54Z"),
		small("#FF7A2E", "M62 2C62 18 62 34 48 36C36 38 28 28 32 18C36 10 50 8 62 2Z") +
			flat("#FFE04A", "M55 11C55 20 54 28 47 29C41 30 37 25 40 20C43 16 50 15 55 11Z"),
	],
	thundercloud: [
		small("#FFE04A", "M34 26L16 48H28L22 64L50 40H37L46 26Z"),
		small("#7C8AC8", "M16 36C0 36 -1 20 11 17C12 2 32 -3 39 9C52 6 62 14 58 24C62 32 54 36 48 36Z"),
	],
	sledgehammer: [
		small("#C4703C", "M2 55L31 24L39 32L9 62Q1 63 2 55Z"),
		small("#8F9CC4", "M18 14L34 0L63 30L48 45Q40 42 34 36L26 28Q20 22 18 14Z") +
			flat("#EEF4FF", "M18 14L34 0L39 5L23 21Q19 18 18 14Z M43 43L58 25L63 30L48 45Z") +
			flat("#FFC62E", "M29 31L46 12L53 19L36 38Z") +
			flat("#F04A5C", oval(41, 25, 3.5)),
		small("#FFC62E", "M52 44L55 51L62 52L57 57L58 63L52 60L46 63L47 57L42 52L49 51Z"),
	],
	/** A stub with a headband, and what his cork thinks of the enemy. */
	corkGunner: [
		at(16, 3, flame(), 0.5),
		small("#FFF1D6", "M2 18Q16 12 31 18V54Q16 62 2 54Z") + eyes(21, 37, 11, 1),
		small("#F04A5C", "M-5 20L3 20V28L-7 32L-3 26Z M1 18Q16 12 32 18V27Q16 21 1 27Z"),
		small("#FFC62E", "M20 46L40 42L52 31L58 55L42 52L22 54Z") + flat("#8E4B32", "M50 33L53 31L58 55L55 54Z"),
		small("#D9A066", "M62 36L71 33L74 46L65 49Z"),
	],
	/** A stub with a lance, on a mount that does its best. */
	snailRider: [
		small("#F2C48C", "M2 62Q0 50 14 48H44C45 42 43 40 43 34Q45 26 54 27Q64 29 62 40C60 52 56 62 44 63Z") +
			eyes(54, 36, 8, 0.8),
		small("#FFF1D6", "M13 -2Q23 -6 33 -2V28H13Z") +
			flat("#FFD28A", "M13 -2Q23 3 33 -2V3Q29 7 26 3Q22 9 19 3Q16 7 13 3Z") +
			eyes(25, 13, 9, 0.8),
		at(22, -12, flame(), 0.46),
		small("#C4703C", oval(24, 42, 18)) +
			line("#8E4B32", 4.5, "M24 43a4.500 4.500 0 1 1 4.500 -4.500a10 10 0 1 1 -10 -8"),
		small("#F04A5C", "M6 26L68 10L9 36Z") + flat("#FFF5E4", "M26 21L36 18.5L34 25L25 29Z"),
	],
	rockslide: [
		small("#6A7598", "M0 62V30L14 16L30 34L44 62Z") + flat("#8FA0C8", "M4 32L14 20L20 28L10 44Z"),
		small("#B9A48C", "M26 12L40 6L50 14L47 27L33 30L24 22Z"),
		small("#9A8670", "M44 34L55 30L63 38L60 50L48 52L41 44Z") + small("#C9B49C", "M48 54L56 53L60 59L54 63L47 61Z"),
	],
	waxBomb: [
		small("#7A4BC0", oval(29, 38, 25)) + flat("#C79BFF", "M12 28Q17 18 28 17Q22 24 17 34Z"),
		small("#FFF1D6", "M38 10L52 22L45 30L31 18Z") + line("#F6D9A8", 6, "M46 15Q50 8 55 9"),
		small("#FFB52E", "M57 0L59 5L64 6L60 10L61 16L56 13L51 15L52 9L49 5L55 5Z"),
	],
	/** A paper plane that loses a bomb. */
	paperPlane: [
		small("#FFF5E4", "M62 4L2 20L20 30Z") +
			small("#DCE6F8", "M62 4L20 30L26 46L34 36Z") +
			small("#FFFFFF", "M62 4L32 33L48 42Z"),
		small("#7A4BC0", oval(19, 53, 10)) + small("#FFB52E", "M26 38L29 43L35 44L30 48L30 53L25 49L20 46L26 44Z"),
	],
	/** An eye that opens in the air. */
	watchfulEye: [
		small("#FFF5E4", "M2 30Q32 -4 62 30Q32 64 2 30Z") +
			flat("#8A5BE8", oval(32, 29, 15)) +
			flat("#3B1F4A", oval(32, 29, 7)) +
			flat("#FFFFFF", oval(27, 23, 4)),
		small("#FFE04A", "M44 36L34 50H42L38 64L56 46H47L52 36Z"),
	],
	crackedGround: [
		small("#B5643C", "M0 38L12 30L24 34L28 44L22 52L28 62H6Q0 60 0 52Z") +
			small("#D9813F", "M64 36L50 28L36 33L38 44L32 52L38 62H58Q64 60 64 52Z"),
		small("#FF7A2E", "M30 60L24 50L31 42L26 30L32 22L30 4L40 20L36 32L41 42L34 50L38 60Z") +
			flat("#FFE04A", "M32 54L30 49L35 42L31 31L34 24L36 32L37 42L32 49Z"),
		small("#8E4B32", "M10 10L19 8L22 17L12 20Z M48 6L57 10L54 19L45 16Z"),
	],
	/** Faster than the blade. */
	cuts: [
		small("#8FB8F5", "M0 10Q34 22 64 56Q28 40 0 10Z"),
		small("#C9DCFA", "M2 52Q26 22 64 10Q42 42 2 52Z"),
		small("#F4FBFF", "M30 -4Q42 30 32 68Q20 32 30 -4Z"),
	],
	snowflake: [
		small(
			"#7FD8FF",
			"M27 0H37V12L45 6L49 13L37 21V26L42 29L52 22L51 12L59 12L60 19L67 24L62 32L53 32L62 38L67 45L60 49L58 56L50 55L51 45L42 37L37 40V45L49 53L45 59L37 53V66H27V53L19 59L15 53L27 45V40L22 37L13 45L14 55L6 56L4 49L-3 45L2 38L11 32L2 32L-3 24L4 19L5 12L13 12L12 22L22 29L27 26V21L15 13L19 6L27 12Z",
		) + flat("#FFFFFF", star(32, 33, 9, 5, 6)),
	],
} as const;
