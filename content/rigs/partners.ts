import { animal, EYE_RINGS } from "./bodies/animal";
import { human } from "./bodies/human";
import type { Figure } from "./kit/figure";
import { flat, large, oval, small } from "./kit/shapes";
import { hair, hairBehind } from "./parts/hair";
import { hats } from "./parts/hats";
import { weapons } from "./parts/weapons";

/** The partners by key. */
export const partners: Record<string, Figure> = {
	badger: animal({
		colors: {},
		ears:
			small("#6F82A8", oval(74, 46, 17)) +
			flat("#FFB3B8", oval(74, 47, 8)) +
			small("#6F82A8", oval(148, 38, 16)) +
			flat("#FFB3B8", oval(149, 40, 8)),
		head:
			large(
				"$fur",
				"M54 100C50 66 76 36 116 34C156 32 180 58 180 84C196 90 204 104 198 118C190 138 160 150 122 150C100 150 82 148 70 142L60 146L60 134L46 130L54 120L42 110Z",
			) +
			flat(
				"#46557C",
				"M78 50C86 42 96 38 104 36C108 60 118 84 130 100C134 116 120 130 104 124C88 118 78 84 78 50ZM142 38C154 42 164 50 170 60C174 78 180 92 178 104C172 116 158 112 154 98C148 78 144 56 142 38Z",
			) +
			small("#34183F", oval(190, 96, 11, 9)) +
			flat("#FF9AA0", oval(100, 130, 10, 6), 0.8),
		face: { under: EYE_RINGS },
		weapon: weapons.mallet,
	}),
	mage: human({
		colors: {
			hair: "#FF9BC4 #F0559A",
			hat: "#6FF0DC #1E9BB0",
			brim: "#37C4C4",
			cloth: "#22A6B3",
			shirt: "#FFF6E6",
			boot: "#7A4A9E",
			belt: "#7A4A9E",
			gem: "#FF8AC0",
		},
		hair: hair.underHat,
		hairBehind: hairBehind.long,
		hat: hats.witch,
		cape: null,
		weapon: weapons.crystalWand,
		attack: "cast",
		scale: 0.6,
	}),
};
