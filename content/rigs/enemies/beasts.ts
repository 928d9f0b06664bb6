import { animal } from "../bodies/animal";
import { quad } from "../bodies/quad";
import type { Figure } from "../kit/figure";
import { flat, large, line, oval, place, puff, small } from "../kit/shapes";
import { beasts, ears } from "../parts/beasts";
import { candle } from "../parts/hats";

/** Four legs, or two and a bad conscience. */
export const beastlings: Record<string, Figure> = {
	thornrat: quad({
		colors: { coat: "#C7B6E6 #8878B4", limb: "#FFB4B8", thorn: "#9ED66A #4A9A56", fur: "#F1EAFF" },
		head:
			small("$coat", oval(132, 62, 20, 22)) +
			flat("#FFB3B8", oval(132, 64, 11, 13)) +
			large(
				"$coat",
				"M112 106C110 76 134 60 160 62C184 64 200 82 214 100C226 106 234 114 232 122C218 134 184 140 156 138C130 136 114 126 112 106Z",
			) +
			small("#FF8FA0", oval(230, 114, 10, 8.5)) +
			small("$white", "M196 132L198 144L206 144L208 130Z"),
		tail: line("#FFB4B8", 11, "M44 150C14 160 -14 148 -22 120C-28 100 -14 92 -6 102"),
		face: { over: line("$ink", 5.5, "M146 72L166 80M182 78L200 72"), mouth: { at: [200, 124], size: 8, kind: "flat" } },
		extras: [
			[
				"behind body",
				{
					name: "thorns",
					on: "body",
					pivot: [100, 120],
					drawing:
						large(
							"$thorn",
							"M36 140L10 112L38 116L26 76L56 96L58 50L84 82L102 38L118 80L144 52L142 92L170 84L162 140Z",
						) + line("$thorn:dark", 4, "M58 104L60 78M92 96L98 66M124 96L134 74", 0.4),
				},
			],
		],
	}),
	owlbear: animal({
		colors: { coat: "#C9A0E0 #8A62B4", fur: "#FFF0DC", limb: "#7A54A0", beak: "#FFC24A", tip: "#FFFFFF" },
		ears: large(
			"$coat",
			"M62 66C50 44 46 22 50 6C74 12 94 28 104 46ZM134 44C144 26 164 10 186 6C190 26 184 50 170 70Z",
		),
		head:
			large("$coat", puff(120, 94, 66, 52, 13, 1.1)) +
			flat("$fur", "M84 102C82 72 122 64 140 86C152 66 188 72 190 100C190 128 160 134 142 120C126 136 86 132 84 102Z") +
			`<g class="ink">${small("$beak", "M130 112C140 102 156 102 164 110C160 124 152 134 146 138C138 132 132 122 130 112Z")}</g>`,
		collar: null,
		tail: large("$coat", puff(62, 182, 18, 16, 7, 1.2)),
		weapon: null,
		face: {
			eyes: [
				{ at: [114, 98], rx: 11, ry: 15 },
				{ at: [166, 96], rx: 10, ry: 14.5 },
			],
			mouth: { at: [147, 140], size: 6, kind: "none" },
		},
		attack: "thrust",
		scale: 0.5,
	}),
	wolfling: quad({
		colors: { coat: "#8FA0DC #4E5CA4", fur: "#E4EAFF", limb: "#5F6CB4", glowing: "#FFF3A0 #FF9A4A" },
		head:
			large(
				"$coat",
				"M112 62C108 40 110 20 118 6C134 16 146 32 152 52ZM166 52C172 32 186 16 202 10C206 28 202 50 192 66Z",
			) +
			large(
				"$coat",
				"M100 104C98 70 126 50 158 50C186 50 204 66 210 86C226 94 236 106 232 116C220 132 188 142 156 142C130 142 114 138 106 130L90 132L98 118L84 110Z",
			) +
			flat(
				"$fur",
				"M106 130L90 132L98 119L88 112C108 116 128 110 142 118C160 130 184 118 204 110C220 104 232 108 231 116C220 132 188 141 156 141C130 141 114 137 106 130Z",
			) +
			small("#34183F", oval(228, 104, 9, 8)),
		tail:
			large("$coat", "M50 148C24 158 -10 140 -14 104C-14 88 2 82 10 92C16 108 34 118 54 120Z") +
			small("$fur", "M-14 108C-14 88 2 82 10 92C12 100 16 106 22 110C12 116 0 116 -14 108Z"),
		face: {
			under: flat("$fur", `${oval(158, 92, 12, 16)}${oval(192, 88, 11, 15.5)}`),
			over: line("$ink", 5.5, "M144 74L168 81M184 80L202 72"),
			mouth: { at: [206, 122], size: 9, kind: "fang" },
		},
		extras: [
			[
				"behind head",
				{
					name: "scarf",
					on: "body",
					pivot: [140, 130],
					drawing: small(
						"$glowing",
						"M112 112C126 104 164 120 170 138C166 154 150 156 136 148C120 140 106 128 112 112Z",
					),
				},
			],
			[
				"behind scarf",
				{
					name: "scarfEnd",
					on: "body",
					pivot: [118, 128],
					loose: 1,
					drawing: small(
						"$glowing",
						"M124 118C100 108 70 112 44 96C46 108 50 114 58 120C46 122 38 128 34 136C64 142 98 142 124 138Z",
					),
				},
			],
		],
	}),
	pilfer: animal({
		colors: { coat: "#B9C2D6 #7C88A8", fur: "#FFFFFF", limb: "#5A6486", scarf: "#FF8A4A", sack: "#F0D09A #C4955A" },
		ears: ears.round("#8B96B4"),
		head: beasts.raccoon,
		tail:
			large("$coat", "M88 194C50 208 6 190 -4 150C-8 126 14 118 24 134C34 154 62 164 90 168Z") +
			flat(
				"$limb",
				"M-4 150C-6 138 -2 128 6 126C14 136 20 146 26 152C18 160 8 164 0 164ZM22 184C28 176 34 168 42 162L60 168C54 178 48 188 44 196Z",
			),
		weapon: null,
		face: {
			under: flat("$fur", `${oval(114, 104, 12.5, 16.5)}${oval(164, 96, 10.5, 15.5)}`),
			mouth: { at: [174, 130], size: 10, kind: "grin" },
		},
		extras: [
			[
				"behind tail",
				{
					name: "sack",
					on: "body",
					pivot: [92, 150],
					loose: 0.5,
					drawing:
						place(8, 62, -24, candle) +
						place(34, 50, -4, candle) +
						place(58, 58, 16, candle) +
						large("$sack", "M12 70C22 58 58 56 72 66C98 92 102 146 74 166C44 180 -6 172 -20 142C-28 112 -8 88 12 70Z") +
						line("$leather", 7, "M14 76C30 84 56 82 72 72") +
						line("$sack:dark", 4, "M16 100C10 112 8 126 12 140M58 96C66 108 70 120 68 134", 0.4),
				},
			],
		],
		scale: 0.52,
	}),
};
