import { flat, oval, small, star } from "../../rigs/kit/shapes";
import { ICONS } from "../icons";
import { at } from "./marks";

/** A wrapped box with a bow. */
export const gift = (paper: string, dark: string, ribbon: string) =>
	small(ribbon, "M32 16C24 -2 6 0 8 10C9 17 22 18 32 17C42 18 55 17 56 10C58 0 40 -2 32 16Z") +
	small(paper, "M8 30H56V58Q56 62 52 62H12Q8 62 8 58Z") +
	flat(dark, "M8 30H56V35H8Z") +
	small(ribbon, "M26 30H38V62H26Z") +
	small(paper, "M3 17H61V31H3Z") +
	small(ribbon, "M25 17H39V31H25Z");

/** What gifts and coins come in. */
export const BOXES = {
	smallBox: [at(5, 10, gift("#4A9BF0", "#2C6FD8", "#FFF5E4"), 0.84)],
	bigBox: [gift("#9A5FE8", "#6A3AB4", "#FFC62E")],
	hugeBox: [small("#FFE98A", star(32, 30, 39, 27, 12)), at(1.5, 3, gift("#F04A5C", "#B02A4C", "#FFC62E"), 0.95)],
	/** Three gifts peep out. */
	treasureBox: [
		at(-3, -4, gift("#8BEA5A", "#4FB04A", "#FFF5E4"), 0.55),
		at(32, -4, gift("#FFB52E", "#E8922A", "#FFF5E4"), 0.55),
		at(15, -9, gift("#F4609E", "#B8387A", "#FFF5E4"), 0.55),
		small("#C4703C", "M4 27H60L56 62H8Z") + flat("#E8934A", "M5 30H59L58 36H6Z") + small("#3F9BF0", "M26 27H38V62H26Z"),
	],
	purse: [
		at(30, -2, ICONS.coin, 0.55),
		small("#C4703C", "M14 22H50C62 34 64 48 58 56Q54 62 32 62T6 56C0 48 2 34 14 22Z") +
			flat("#E8A05A", "M15 30Q8 38 9 47L14 46Q14 38 20 31Z"),
		small("#FFC62E", "M10 17H54V26H10Z") + small("#FFC62E", oval(26, 13, 6) + oval(38, 13, 6)),
	],
	sack: [
		small("#E0B070", "M22 18H42C56 28 62 42 58 54Q54 62 32 62Q10 62 6 54C2 42 8 28 22 18Z") +
			flat("#D9603C", "M33 28C40 36 44 40 43 47C42 53 37 55 32 55C26 55 21 52 21 46C21 40 29 36 33 28Z") +
			flat("#FFD95A", "M33 40C36 43 38 46 37 49C36 52 34 52 32 52C29 52 27 50 27 48C27 45 31 44 33 40Z"),
		small("#E0B070", "M16 4Q24 8 32 3Q40 8 48 4L42 18H22Z") + small("#F04A5C", "M19 15H45V22H19Z"),
	],
	barrow: [
		at(8, -6, ICONS.coin, 0.5) + at(29, -7, ICONS.coin, 0.5) + at(18, -13, ICONS.coin, 0.5),
		small("#C4703C", "M0 18L6 15L14 22H56L46 44H20Z") + flat("#E8934A", "M16 24H53L50 30H19Z"),
		small("#8E4B32", "M14 42H22L18 60H10Z"),
		small("#8FA0C8", oval(46, 50, 12)) + flat("#FFF5E4", oval(46, 50, 5)),
	],
	satchel: [
		small("#8E4B32", "M8 26C8 -4 56 -4 56 26H49C49 6 15 6 15 26Z"),
		small("#D9813F", "M5 24H59V54Q56 61 32 61Q8 61 5 54Z") +
			small("#F2A658", "M4 21H60V34Q58 44 32 44Q6 44 4 34Z") +
			small("#FFD95A", "M26 36H38V50H26Z"),
	],
	strongbox: [
		small("#7C8AB4", "M5 26H59V58H5Z") +
			small("#A9B8DC", "M5 28V18Q5 8 16 8H48Q59 8 59 18V28Z") +
			small("#5A6488", "M12 8H20V58H12Z M44 8H52V58H44Z"),
		small("#FFC62E", "M24 22H40V42H24Z") + flat("#3B1F4A", "M32 26a4 4 0 0 1 2.5 7l1.5 6h-8l1.5-6A4 4 0 0 1 32 26Z"),
	],
	coach: [
		small("#FFC62E", "M6 8Q32 -6 58 8L54 14H10Z"),
		small("#8A5BE8", "M8 12H56Q58 34 46 48H18Q6 34 8 12Z") +
			flat("#FFF1D6", "M14 17H25V30H15Z M50 17H39V30H49Z") +
			flat("#6A3AB4", "M28 16H36V47H28Z") +
			flat("#FFC62E", oval(33.5, 32, 1.8)),
		small("#D9813F", oval(13, 51, 12)) + flat("#FFE27A", oval(13, 51, 7)) + flat("#8E4B32", oval(13, 51, 2.5)),
		small("#D9813F", oval(51, 51, 12)) + flat("#FFE27A", oval(51, 51, 7)) + flat("#8E4B32", oval(51, 51, 2.5)),
	],
} as const;
