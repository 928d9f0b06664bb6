/*
 * Builds the figures of three giants by handing brute a set of colours and a list of parts. Each
 * drawing is a string of SVG markup joined from smaller pieces, and its paints are written as
 * "$name"; names missing from a figure's own colours, such as $white, have to be known to paint.
 * Parts hang on one another by name and share one coordinate space, so pivots and paths are
 * absolute numbers. In abbess the smoke hangs on the censer and the censer on armF, though both
 * are listed before their parent. The record is spread into bosses, then into enemies, where cast
 * looks figures up by key.
 */
import { brute } from "../bodies/brute";
import { bossEyes } from "../kit/face";
import type { Figure } from "../kit/figure";
import { flat, huge, large, line, oval, place, puff, small, star } from "../kit/shapes";
import { body, deadCandles, farArm, feet, limbs, maw, nearArm, prop } from "../parts/giants";

/**
 * Bare path data, not markup: the caller wraps it in large and picks the paint. It is drawn around
 * its own origin, from y -84 down to 2, so the point given to place becomes the foot of the
 * spikes. The frostwarden uses it twice, at (84, 168) turned by -24 and at (306, 160) turned by
 * 22, and one shape leans outwards on both sides. Shifting the path away from 0 0 would move both
 * shoulders and also change the point they turn about.
 */
const ICE_SHOULDER = "M0 0L-34 -28L-26 -62L2 -84L14 -52L38 -70L44 -30L30 2Z";

/**
 * Finished markup, unlike the shoulder path above, so it goes into place without another wrapper.
 * It takes its paint from "$key", which means that a figure using it needs a colour of that name.
 * The shaft runs from y -7 to 62, with teeth reaching x 24 and x 20. The origin sits near the top
 * because the key hangs from there: the frostwarden's ring has its centre at y 330 and a radius of
 * 22, so its lowest point is 352, and keys placed at y 348 overlap it while turned by -34 and 30.
 */
const KEY = small("$key", "M-7 0H7V34H24V45H7V52H20V62H-7Z");

/** Those who have a name and a whole wave for themselves. */

/** Those beyond the woods. */
export const mountain: Record<string, Figure> = {
	frostwarden: brute({
		colors: {
			ice: "#DDF6FF #6AA8F0",
			deep: "#8FC4F8 #4A78D0",
			beard: "#FFFFFF #B4DCFA",
			key: "#FFE88A #E8A030",
			iron: "#AEBBD6 #6F7FA8",
		},
		parts: [
			farArm(limbs.farArm("$deep")),
			...feet(...limbs.boots("$deep")),
			prop(
				"shoulders",
				"body",
				[190, 160],
				place(84, 168, -24, large("$beard", ICE_SHOULDER), 1.1) +
					place(306, 160, 22, large("$beard", ICE_SHOULDER), 1.1),
			),
			body(
				huge(
					"$ice",
					"M70 330C44 266 52 176 96 132C140 92 258 92 300 132C342 178 348 268 322 330C300 360 94 360 70 330Z",
				) +
					large("$iron", "M62 296C120 324 270 324 330 294L326 326C270 352 120 352 68 328Z") +
					large("$key", oval(196, 328, 19)),
			),
			prop(
				"keys",
				"body",
				[282, 322],
				line("$iron", 8, "M264 330a22 22 0 1 0 44 0a22 22 0 1 0 -44 0") +
					[-34, 30].map((turn) => `<g class="ink">${place(286, 348, turn, KEY)}</g>`).join(""),
				0.9,
			),
			prop(
				"hat",
				"body",
				[190, 118],
				large("$beard", "M96 128L82 60L126 92L148 30L186 82L222 22L246 88L296 52L288 124C240 148 140 150 96 128Z") +
					flat("$white", "M148 44L140 100L160 98Z", 0.8),
				0.08,
			),
			prop(
				"beard",
				"body",
				[180, 224],
				large(
					"$beard",
					"M84 216C120 232 240 232 282 212L276 262L258 248L246 306L224 272L204 338L184 280L160 322L144 268L120 298L110 250L92 262Z",
				),
				0.35,
			),
			bossEyes(
				[
					{ at: [138, 180], r: 22 },
					{ at: [218, 180], r: 24 },
				],
				{ brow: "#FFFFFF" },
			),
			{
				name: "mouth",
				on: "body",
				pivot: [178, 236],
				line: 4.2,
				drawing:
					flat("#3F4E94", "M136 232C158 222 204 222 224 232C220 256 142 256 136 232Z") +
					flat("$white", "M144 230L150 242L158 228ZM204 228L210 242L218 230Z"),
			},
			prop(
				"weapon",
				"armF",
				[34, 300],
				place(
					34,
					300,
					0,
					place(
						-34,
						-300,
						0,
						line("$iron", 8, "M34 300V318M10 330C10 306 58 306 58 330") +
							large("$iron", "M0 338L34 312L68 338Z") +
							large("$beard", "M4 338H64L60 396H8Z") +
							flat("$deep", "M34 350C36 362 48 366 46 376C44 386 24 386 22 376C22 368 32 362 34 350Z") +
							large("$iron", "M-2 394H70V408H-2Z"),
					),
					0.8,
				),
				0.7,
			),
			nearArm(limbs.nearArm("$ice")),
		],
	}),
	abbess: brute({
		colors: {
			ash: "#E6E0F4 #978EBC",
			veil: "#8F84C4 #54478E",
			linen: "#FFFFFF #D8CFEC",
			hollow: "#5A4580 #33224E",
			ember: "#FFE27A #FF7A2E",
			brass: "#FFE88A #F7B338@.55 #D07A22",
		},
		shadow: 260,
		scale: 0.68,
		parts: [
			prop("halo", "body", [190, 60], line("$brass", 11, "M86 62a100 100 0 1 0 204 0a100 100 0 1 0 -204 0"), 0.1),
			farArm(large("$veil", "M256 176C306 190 340 250 350 312C330 318 312 306 300 316C286 290 270 262 246 244Z")),
			body(
				huge(
					"$ash",
					"M136 128C116 190 84 284 58 358C84 372 104 358 128 368C152 378 172 364 194 370C218 378 238 362 264 370C290 374 308 364 326 354C300 280 268 190 246 128Z",
				) +
					line(
						"$ash:dark",
						6,
						"M150 226C140 274 130 316 120 348M196 240C196 286 198 320 200 352M240 226C252 270 266 312 280 342",
						0.35,
					) +
					// it still glows where the robe trails
					flat(
						"$ember",
						"M60 354C68 338 78 344 84 330C94 340 96 350 104 346C114 342 114 330 124 324C130 340 138 352 148 350C158 344 158 334 166 328C176 340 178 356 190 356C202 352 200 338 210 330C216 344 224 356 236 354C246 350 246 336 254 328C262 340 266 354 278 354C290 350 290 340 298 334C306 344 314 350 324 350C308 364 290 374 264 370C238 362 218 378 194 370C172 364 152 378 128 368C104 358 84 372 60 354Z",
					) +
					line("$brass", 5, "M158 196L188 222L220 196") +
					large("$brass", "M184 218C186 212 194 212 196 218L214 258C206 266 174 266 166 258Z") +
					small("$brass", "M160 256C176 266 204 266 220 256L222 264C204 274 176 274 158 264Z"),
			),
			prop(
				"head",
				"body",
				[188, 150],
				large(
					"$veil",
					"M88 178C70 96 96 -6 188 -16C282 -8 304 94 290 176C276 212 240 190 190 196C140 192 104 214 88 178Z",
				) +
					large(
						"$linen",
						"M100 96C98 40 130 12 172 12C216 12 244 44 244 98C246 152 216 184 172 184C128 184 102 150 100 96Z",
					) +
					large(
						"$hollow",
						"M118 98C116 58 140 34 172 34C204 34 226 58 226 98C226 138 204 162 172 162C140 162 118 138 118 98Z",
					) +
					flat(
						"$ember",
						"M128 84C140 82 156 92 164 106C152 116 132 108 128 84ZM216 84C204 82 188 92 180 106C192 116 212 108 216 84Z",
					) +
					flat("$white", `${oval(148, 99, 4, 5)}${oval(194, 99, 4, 5)}`),
				0.08,
			),
			prop(
				"smoke",
				"censer",
				[10, 330],
				flat("$white", `${puff(-26, 300, 17, 14, 7)}${puff(-44, 268, 12, 10, 6)}`, 0.75),
			),
			prop(
				"censer",
				"armF",
				[40, 272],
				line("$brass", 6, "M40 270L26 330M44 270L54 330M40 270L40 326") +
					large("$brass", "M2 344C2 322 78 322 78 344C78 374 58 388 40 388C22 388 2 374 2 344Z") +
					flat("#FF8A3C", `${oval(24, 354, 6, 8)}${oval(41, 358, 6, 8)}${oval(58, 354, 6, 8)}`) +
					small("$brass", "M-4 340C-4 328 84 328 84 340C74 350 6 350 -4 340Z"),
				1,
			),
			{
				name: "armF",
				on: "body",
				pivot: [130, 184],
				drawing:
					large("$ash", "M142 168C166 182 156 216 138 234C118 256 92 276 68 286L34 254C60 232 96 170 142 168Z") +
					large("$linen", oval(42, 266, 19)),
			},
		],
	}),
	umbra: brute({
		colors: { night: "#8A7AF0 #3F2E9A", deep: "#5E4CC0 #33257E", wax: "#E4DCF8 #A79AD4" },
		shadow: 300,
		parts: [
			farArm(
				large(
					"$deep",
					"M296 180C352 176 392 224 398 282L418 304L394 304L396 330L374 312L356 328L350 304C334 276 318 258 292 246Z",
				),
			),
			prop(
				"horns",
				"body",
				[190, 130],
				large(
					"$deep",
					"M112 152C60 146 16 96 30 24C34 8 50 10 50 26C52 66 86 100 134 108ZM274 148C326 138 366 84 348 14C342 0 328 4 328 20C330 60 296 94 250 104Z",
				),
			),
			body(
				huge(
					"$night",
					"M80 180C84 116 126 82 190 82C256 82 296 118 302 180C312 240 326 292 352 352C326 344 316 364 292 352C276 374 254 350 236 368C218 380 204 354 186 370C166 380 152 354 132 368C112 372 104 350 82 360C66 362 54 350 34 356C60 292 70 236 80 180Z",
				) +
					flat(
						"$white",
						`${star(270, 226, 11, 4, 4)}${star(112, 294, 10, 4, 4)}${star(250, 312, 12, 4.5, 4)}${star(184, 326, 8, 3, 4)}${oval(300, 280, 4)}${oval(84, 250, 4)}${oval(150, 344, 4)}${oval(222, 276, 4)}${oval(286, 334, 3.5)}`,
						0.9,
					),
			),
			prop(
				"hat",
				"body",
				[190, 104],
				deadCandles(190, 100) + large("$deep", "M106 96C140 116 240 116 274 92L278 116C240 140 140 142 104 120Z"),
				0.1,
			),
			maw(178, 256, 0.86),
			bossEyes(
				[
					{ at: [138, 184], r: 23 },
					{ at: [222, 184], r: 25 },
				],
				{ brow: "$deep" },
			),
			nearArm(
				large("$night", "M96 206C122 210 128 240 114 258C100 284 80 306 62 318L18 282C38 258 66 210 96 206Z") +
					large(
						"$night",
						"M10 268C34 256 64 266 74 286C80 304 70 320 58 326L52 352L38 330L24 350L18 326L-4 338L0 314L-18 308L0 294Z",
					),
			),
		],
	}),
};
