/*
 * Builds four figures once, when the module loads, by handing drawings, face positions and options
 * to the flyer, bird and brute builders; the partners record in index.ts then takes them in under
 * the same names. Drawings are strings of SVG whose "$" fills refer to colours by name, some from
 * the figure's own colors and some, such as "$white", from elsewhere. Extras pair a place with a
 * part, the form withParts takes: its entries go in one after another, so with several "behind
 * body" the last lies nearest the body. The jelly's arms rely on that, arm0 being hindmost.
 */
import { bird } from "../bodies/bird";
import { brute } from "../bodies/brute";
import { flyer } from "../bodies/flyer";
import { face } from "../kit/face";
import { flat, large, line, oval, place, puff, small, soft } from "../kit/shapes";
import { candle, hats } from "../parts/hats";
import { weapons } from "../parts/weapons";

// Partners like no other: their bodies are their own.

export const jelly = flyer({
	colors: { bell: "#FFD0EC #F070B8", glowing: "#FFF2B8", arm: "#F9A0D4 #C860C8", rim: "#FFE4F4" },
	body:
		large(
			"$bell",
			"M14 122C10 66 46 30 92 30C138 30 172 66 168 122C160 134 150 126 142 130C132 138 124 128 114 132C104 140 94 130 84 132C74 140 64 130 54 132C44 136 34 126 28 128C22 130 16 128 14 122Z",
		) +
		flat("$glowing", oval(88, 74, 52, 30), 0.45) +
		flat("$white", "M40 78C44 58 58 46 74 44C62 54 54 66 52 80C50 88 38 88 40 78Z", 0.8) +
		flat("$blush", `${oval(46, 118, 9, 6)}${oval(124, 120, 10, 6)}`, 0.7),
	face: {
		eyes: [
			{ at: [64, 100], rx: 11, ry: 15 },
			{ at: [104, 102], rx: 12, ry: 16 },
		],
		mouth: { at: [84, 120], size: 9, kind: "smile" },
	},
	extras: [
		...(
			[
				[36, "M30 122C22 142 44 158 32 184C30 192 40 194 44 186C56 160 36 144 48 124Z"],
				[70, "M64 124C56 146 78 166 66 200C64 208 74 210 78 202C92 168 70 148 82 124Z"],
				[106, "M98 124C106 146 86 164 98 198C100 206 110 206 110 198C104 166 122 148 116 124Z"],
				[140, "M132 122C142 140 122 156 134 182C138 190 146 188 146 180C140 158 158 142 150 120Z"],
			] as const
		).map(
			([x, path], i) =>
				[
					"behind body",
					{ name: `arm${i}`, on: "body", pivot: [x + 4, 122] as const, loose: 1, drawing: large("$arm", path) },
				] as const,
		),
		[
			"before mouth",
			{
				name: "crown",
				on: "body",
				pivot: [96, 34],
				loose: 0.3,
				drawing: place(96, 28, 6, place(-132, -48, 0, hats.crown), 0.6),
			},
		],
	],
	attack: "spit",
	scale: 0.6,
	hover: 46,
	feet: [92, 200],
	shadow: 120,
});

/**
 * Body, neck and head are one outline, so crest and collar both hang on "body" and turn with the
 * whole bird. The crest goes behind it, which hides the root near its pivot at 108,46; the points
 * marked 1 in soft stay sharp as tips and ends of the plumes. At a looseness of 0.8 a Pendulum
 * lets it lag by at most 0.6 * 0.8 = 0.48 radians, about 27 degrees. The white ovals under the
 * eyes repeat the eye centres with radii 3 to 3.5 larger, so an eye that moves needs its oval
 * moved too.
 */
export const heron = bird({
	colors: {
		plume: "#9AC4F0 #5482C8",
		belly: "#F4FAFF",
		wing: "#4A70B8",
		lace: "#FFFFFF",
		gem: "#5FE0D0",
		beak: "#FFC24A",
		crest: "#3B4F98",
		leg: "#F09A5A",
	},
	body:
		large(
			"$plume",
			"M64 170C54 140 84 126 106 126C110 108 104 96 96 84C84 58 104 28 140 28C174 28 192 54 184 80C178 100 156 104 152 122C150 134 164 146 166 164C166 190 144 206 116 206C88 206 70 194 64 170Z",
		) +
		flat(
			"$belly",
			"M128 92C140 104 136 122 138 134C142 148 152 158 150 176C146 194 128 204 114 204C100 202 92 190 96 176C104 152 124 150 124 126C124 112 120 102 116 94Z",
		),
	tail: large("$wing", "M82 164C56 166 30 182 12 204C34 208 72 206 96 194Z"),
	beak:
		small("$beak:far", "M166 76C186 78 210 86 232 98C206 96 184 94 164 90Z") +
		small("$beak", "M164 66C190 64 216 78 240 96C212 92 186 90 162 84Z"),
	face: {
		eyes: [
			{ at: [126, 66], rx: 9, ry: 13 },
			{ at: [158, 62], rx: 8, ry: 12.5 },
		],
		under: flat("$white", `${oval(126, 66, 12.5, 16.5)}${oval(158, 62, 11, 15.5)}`),
	},
	weapon: weapons.trident,
	lean: 40,
	attack: "thrust",
	extras: [
		[
			"behind body",
			{
				name: "crest",
				on: "body",
				pivot: [108, 46],
				loose: 0.8,
				drawing: small(
					"$crest",
					soft(
						[132, 30, 1],
						[96, 22],
						[60, 30],
						[36, 52, 1],
						[64, 46],
						[82, 48],
						[58, 62],
						[46, 80, 1],
						[76, 70],
						[106, 60, 1],
					),
				),
			},
		],
		[
			"before body",
			{
				name: "collar",
				on: "body",
				pivot: [128, 124],
				drawing:
					small("$lace", puff(130, 124, 34, 11, 11, 1.25)) +
					line("$ink", 3, "M104 124L110 130M122 124V132M140 124V132M154 122L150 130", 0.2),
			},
		],
	],
	scale: 0.62,
});

/**
 * Parts stand from back to front, not in order of their bones: the candles come before "body",
 * though they hang on it, so that the wax covers their lower ends. inOrder sorts out the bones
 * separately. The feet hang on "root" and stay put while the body turns near its base, taking
 * arms, face and candles along. Each candle has its own 0,0 placed on its pivot and so swings
 * about that point. The line is wider because the scale is smaller: 7 * 0.38 is about 2.7 design
 * pixels, where the default 4.2 would give 1.6.
 */
export const golem = brute({
	colors: { wax: "#FFF9E6 #F0CE9C", drip: "#FFFFFF", limb: "#F7DFB4 #DDB07A" },
	parts: [
		{
			name: "armB",
			on: "body",
			pivot: [300, 190],
			drawing: large("$limb", "M276 162C326 158 364 204 366 262C366 300 318 306 304 278C296 254 286 236 270 226Z"),
		},
		{
			name: "footB",
			on: "root",
			pivot: [246, 330],
			drawing: large("$limb", "M206 322H276C296 330 296 366 284 370H212C200 362 200 332 206 322Z"),
		},
		{
			name: "footF",
			on: "root",
			pivot: [134, 330],
			drawing: large("$wax", "M96 322H168C186 332 184 368 172 372H100C84 364 84 334 96 322Z"),
		},
		...[
			[106, 118, -8],
			[190, 74, 0],
			[276, 112, 10],
		].map(([x, y, turn], i) => ({
			name: `candle${i}`,
			on: "body",
			pivot: [x, y] as const,
			loose: 0.4,
			drawing: place(x, y, turn, candle, 1.5),
		})),
		{
			name: "body",
			on: "root",
			pivot: [190, 350],
			drawing:
				`<path class="c3" fill="$wax" d="M66 330C50 250 56 170 86 130C110 82 268 76 300 126C332 170 334 250 318 330C300 356 84 358 66 330Z"/>` +
				large(
					"$drip",
					"M72 168C68 96 312 88 314 164C318 200 292 206 288 186C282 172 272 178 270 196C268 226 242 226 240 198C238 182 226 180 222 190C216 200 204 196 202 184C196 170 182 176 182 194C180 222 156 222 154 194C152 178 140 178 136 190C130 212 104 210 106 186C102 176 94 180 92 188C84 198 74 186 72 168Z",
				) +
				flat("$blush", `${oval(104, 270, 17, 11)}${oval(238, 272, 18, 11)}`, 0.6),
		},
		...face({
			on: "body",
			looks: "left",
			eyes: [
				{ at: [130, 238], rx: 16, ry: 24 },
				{ at: [208, 240], rx: 17, ry: 25 },
			],
			mouth: { at: [168, 278], size: 17, kind: "smile" },
		}),
		{
			name: "armF",
			on: "body",
			pivot: [92, 216],
			drawing: large("$limb", "M104 188C64 178 24 222 20 276C18 318 66 328 82 298C92 272 118 236 104 188Z"),
		},
	],
	scale: 0.38,
	line: 7,
	attack: "stomp",
});

/**
 * The weapon is listed before the handF it hangs on. withParts looks up only the part named in the
 * place, and inOrder later puts the hand's bone first, so this works as long as handF is added at
 * all. Tail and plume both go "behind body", giving tail, plume, body from back to front. The hand
 * is drawn around 66,158 and the lance has its 0,0 there, turned 78 degrees anticlockwise; move
 * one and the other must follow, along with the weapon's pivot. Eyes are pale because they lie on
 * the dark patch of the body.
 */
export const dragonfly = flyer({
	colors: {
		plate: "#7FF0E0 #1FA3B8",
		wing: "#F4FFFF #A8E4F5",
		trim: "#FFCB3D",
		lance: "#FFFFFF #B9D4F4",
		plume: "#FF8A6A #E8405A",
	},
	body:
		large("$plate", "M40 108C36 66 58 40 90 40C124 40 144 66 140 106C138 134 118 148 90 148C60 148 42 136 40 108Z") +
		flat("#34304F", "M44 92C58 84 120 84 134 92C138 118 124 130 90 130C56 130 42 118 44 92Z") +
		small("$trim", "M38 90C56 78 122 78 142 90V100C122 90 58 90 38 100Z"),
	wings: [
		large(
			"$wing",
			"M118 112C130 70 168 26 216 8C236 10 232 34 216 52C188 82 150 108 118 112ZM122 116C156 98 202 90 236 100C248 112 232 124 214 126C180 130 146 126 122 116Z",
		),
		large(
			"$wing",
			"M112 116C116 66 142 16 186 -10C206 -10 204 18 192 38C170 74 140 106 112 116ZM116 122C150 110 198 112 228 130C236 144 218 152 200 150C166 146 136 136 116 122Z",
		) + line("$plate", 4, "M128 96C146 64 166 36 186 14M140 126C168 126 192 132 208 138", 0.5),
	],
	face: {
		eyes: [
			{ at: [70, 108], rx: 9, ry: 13 },
			{ at: [104, 109], rx: 9.5, ry: 13.5 },
		],
		color: "#FFF3B0",
		stroke: "#FFF3B0",
		mouth: { at: [88, 130], size: 8, kind: "none" },
	},
	extras: [
		[
			"behind body",
			{
				name: "tail",
				on: "body",
				pivot: [112, 134],
				loose: 0.5,
				drawing:
					large("$plate", "M96 124C130 126 172 152 206 192C212 204 200 212 190 206C158 184 124 168 92 156Z") +
					line("$plate:dark", 4, "M134 140L124 166M158 158L148 180M180 178L172 194", 0.45),
			},
		],
		[
			"behind body",
			{
				name: "plume",
				on: "body",
				pivot: [94, 44],
				loose: 0.8,
				drawing: small(
					"$plume",
					soft([82, 48, 1], [78, 22], [96, 2], [126, -2], [148, 12, 1], [126, 18], [118, 30], [110, 50, 1]),
				),
			},
		],
		["before eyes", { name: "weapon", on: "handF", pivot: [70, 156], drawing: place(66, 158, -78, weapons.lance) }],
		["behind wingF", { name: "handF", on: "body", pivot: [92, 146], drawing: small("$plate", oval(66, 158, 13)) }],
	],
	beat: 0.1,
	scale: 0.6,
	hover: 46,
	feet: [92, 166],
});
