/*
 * Builds two bosses on bodies that smaller enemies use as well: broodmoth on flyer and ironjaw on
 * quad. What the body doesn't offer comes in through extras, pairs of a slot such as "behind body"
 * and the part to put there. Ironjaw's own eyes are shrunk to radii of 0.1 and its mouth is set to
 * "none", while bossEyes draws the visible eyes at the same two points. Those points, (158, 90)
 * and (194, 86), are written twice and have to change together. Its boss eyes are also told to sit
 * on the head, so that they follow it and not the body.
 */
import { flyer } from "../bodies/flyer";
import { quad } from "../bodies/quad";
import { bossEyes } from "../kit/face";
import type { Figure } from "../kit/figure";
import { flat, large, line, oval, place, puff, small } from "../kit/shapes";
import { prop } from "../parts/giants";
import { fern } from "../parts/moth";

/** Wings and gears. */
export const wild: Record<string, Figure> = {
	broodmoth: flyer({
		colors: {
			fluff: "#F0D4FF #A872E8",
			wing: "#C79BFF #6A3FC8",
			wingFar: "#6A3FC0",
			veil: "#FFFFFF",
			eyeSpot: "#FFF1A8",
			feeler: "#FFD9A0",
		},
		scale: 1,
		line: 3.8,
		beat: 0.3,
		hover: 70,
		shadow: 170,
		feet: [130, 170],
		attack: "spit",
		body:
			large("$fluff", puff(88, 116, 50, 46, 12, 1.12)) +
			flat("$fluff:dark", "M52 144C70 152 104 152 124 142C118 158 104 166 88 166C70 166 58 158 52 144Z", 0.18),
		wings: [
			place(
				18,
				-8,
				0,
				large("$wingFar", "M112 96C108 44 130 -14 178 -44C214 -54 226 -16 212 20C196 62 156 96 112 96Z") +
					small("$eyeSpot", oval(178, 0, 17, 20)) +
					flat("#E8405A", oval(178, 1, 8, 11)),
			),
			place(
				16,
				-2,
				0,
				large(
					"$wing",
					"M108 106C118 46 168 -6 238 -12C276 -6 272 48 240 84C258 96 262 128 242 152C214 172 146 158 108 106Z",
				) +
					small("$eyeSpot", oval(218, 30, 21, 24)) +
					flat("#E8405A", oval(218, 31, 10, 13)) +
					small("$eyeSpot", oval(214, 126, 14, 13)) +
					flat("#E8405A", oval(214, 126, 6)) +
					line("$wing:dark", 4, "M134 96C156 66 176 46 196 36M136 112C160 116 180 120 196 124", 0.4),
			),
		],
		extras: [
			[
				"behind body",
				prop(
					"tail",
					"body",
					[120, 140],
					large("$fluff", "M108 122C148 122 188 150 192 192C176 210 128 196 98 156Z") +
						line("$wingFar", 7, "M136 132C136 148 130 162 122 174M164 148C164 164 158 178 150 188", 0.7),
					0.6,
				),
			],
			[
				"before body",
				bossEyes(
					[
						{ at: [56, 114], r: 13 },
						{ at: [108, 116], r: 14.5 },
					],
					{ brow: "#5E35B0" },
				),
			],
			[
				"before mouth",
				prop("feelers", "body", [84, 66], fern(72, 60, -52, "$feeler") + fern(94, 54, -22, "$feeler"), 0.6),
			],
			[
				"before eyes",
				prop(
					"veil",
					"body",
					[92, 72],
					large(
						"$veil",
						"M40 92C40 62 64 46 94 46C126 48 150 66 156 96C168 114 180 122 190 126C178 138 168 134 162 142C152 136 146 138 140 128C142 116 138 104 132 96C126 102 120 98 116 92C110 98 104 94 98 88C92 94 86 90 80 86C74 94 68 92 62 88C56 96 46 98 40 92Z",
					) +
						flat(
							"#C79BFF",
							`${oval(60, 76, 4)}${oval(78, 68, 4)}${oval(98, 66, 4)}${oval(118, 72, 4)}${oval(136, 86, 4)}${oval(148, 106, 4)}${oval(160, 122, 4)}`,
						),
					0.3,
				),
			],
		],
	}),
	ironjaw: quad({
		colors: {
			coat: "#E4EEFC #8799C4",
			limb: "#8E9CC8",
			brass: "#FFE88A #E8A030@.55 #B8662A",
			fire: "#FFF08A #FF8A2E@.5 #E8402E",
			iron: "#AEBBD6 #6F7FA8",
		},
		scale: 1.12,
		line: 3.6,
		shadow: 190,
		body:
			large("$coat", "M26 138C20 96 58 78 104 78C150 78 184 98 184 138C184 176 150 190 104 190C58 190 30 176 26 138Z") +
			large("$brass", oval(94, 142, 35, 33)) +
			flat("$fire", oval(94, 142, 25, 23)) +
			line("$iron", 6, "M80 120V164M94 118V166M108 120V164") +
			small("$gold", `${oval(46, 110, 5)}${oval(146, 102, 5)}${oval(160, 156, 5)}${oval(50, 166, 5)}`),
		tail: large("$coat", "M46 138L20 132L24 114L0 112L6 92L-18 84L-10 62L14 72L10 90L32 92L30 110L54 112Z"),
		// Draws one leg centred on x; the heights are fixed, so legs differ by position and by the
		// fill they are given. For x = 60 the top spans 46 to 74, the brass joint sits at (60,
		// 184), and the foot runs from 48 to 86 with its sole at y 219. The foot reaches 26
		// forwards and 12 back, which makes it point the way the head looks. Order matters: the
		// joint is painted over the end of the shin at y 188, and the foot, starting at 190, then
		// covers the joint's lower rim.
		leg: (x, fill) =>
			small(fill, `M${x - 14} 162C${x - 14} 146 ${x + 14} 146 ${x + 14} 162L${x + 9} 188H${x - 9}Z`) +
			small("$brass", oval(x, 184, 9)) +
			small(fill, `M${x - 11} 190H${x + 11}L${x + 26} 212L${x + 22} 219H${x - 12}Z`),
		head:
			large("$coat", "M108 66L106 14L134 36L142 62ZM160 58L178 10L200 34L196 66Z") +
			large("$iron", "M140 122C168 126 206 122 238 122C236 142 206 154 172 154C148 152 138 140 140 122Z") +
			flat("$fire", "M150 118H236L228 132H158Z") +
			small("$white", "M160 132L168 116L176 132L184 116L192 132L200 116L208 132L216 116L224 132Z") +
			large(
				"$coat",
				"M98 102C96 68 126 50 158 50C186 50 204 62 212 80C232 86 246 98 246 114C232 120 216 118 200 118L194 130L186 118L174 118L168 130L160 118C150 126 140 132 128 134C110 130 100 118 98 102Z",
			) +
			small("$brass", oval(116, 104, 12)) +
			small("#34183F", oval(240, 104, 9, 8)),
		face: {
			eyes: [
				{ at: [158, 90], rx: 0.1, ry: 0.1 },
				{ at: [194, 86], rx: 0.1, ry: 0.1 },
			],
			mouth: { at: [190, 116], size: 9, kind: "none" },
		},
		extras: [
			[
				"behind body",
				prop(
					"key",
					"body",
					[88, 84],
					place(
						84,
						84,
						-14,
						small("$brass", "M-5 6V-26H5V6Z") +
							small(
								"$brass",
								"M0 -26C-14 -22 -34 -30 -32 -46C-30 -62 -8 -62 0 -48C8 -62 30 -62 32 -46C34 -30 14 -22 0 -26ZM-18 -46a6 6 0 1 0 .1 0ZM18 -46a6 6 0 1 0 .1 0Z",
							),
					),
					0.7,
				),
			],
			[
				"before head",
				{
					...bossEyes(
						[
							{ at: [158, 90], r: 11 },
							{ at: [194, 86], r: 11 },
						],
						{ brow: "$iron", on: "head" },
					),
				},
			],
		],
	}),
};
