/*
 * Builds a lookup of boss figures by name, each made of colours, numeric settings and SVG
 * fragments handed to a body builder when the module loads. An entry's colours are used in its
 * drawings as "$name", so renaming a key means changing those strings too. Drawings are plain
 * strings joined with +, and later SVG shapes paint over earlier ones, so the order of a sum
 * decides what is covered. Parts form a tree through "on": in abbess, smoke hangs from the censer,
 * the censer from armF and armF from the body. Children may be listed before their parent, as
 * happens there, so list position and parentage are separate matters.
 */
import { blob } from "./bodies/blob";
import { brute } from "./bodies/brute";
import { flyer } from "./bodies/flyer";
import { quad } from "./bodies/quad";
import { bossEyes } from "./kit/face";
import type { Figure, Part } from "./kit/figure";
import { flat, huge, large, line, oval, place, puff, small, soft, star } from "./kit/shapes";
import { deadCandles, farArm, feet, heap, limbs, maw, nearArm } from "./parts/giants";
import { candle } from "./parts/hats";
import { fern } from "./parts/moth";
import { snufferParts } from "./parts/snuffer";
import { toppers } from "./parts/toppers";

/**
 * Wraps a trunk drawing as the part that hangs directly from "root". The name matters as much as
 * the drawing, because hats, beards, mouths and other props give "body" as their parent, and a
 * different name would break those links. The pivot is fixed at x 200, y 350, near the lower edge
 * of the trunks drawn below, whose outlines start at about y 84 to 128 and end around y 350 to
 * 380. A trunk drawn in another place or size would no longer fit that point. Figures built by
 * quad and flyer pass "body" as a bare drawing instead, yet their extras attach to the same name.
 */
const body = (drawing: string): Part => ({ name: "body", on: "root", pivot: [200, 350], drawing });
/**
 * Makes a part hung on another part. Pivot and drawing share the figure's coordinates and are not
 * relative to the parent: the abbess's censer pivots at [40, 272], and its chains start beside
 * that at y 270. Moving such a part therefore means changing both its pivot and its paths. Values
 * given for "loose" run from 0.05 for the king's nose to 1 for the censer. When it is left out, as
 * for horns and shoulders, the key still exists with the value undefined. There is no argument for
 * a line width, so the mouths that need "line: 4.2" are written as object literals.
 */
const prop = (name: string, on: string, pivot: readonly [number, number], drawing: string, loose?: number): Part => ({
	name,
	on,
	pivot,
	drawing,
	loose,
});

/**
 * Draws the stalk and then the head around a local origin, and place moves and turns the result.
 * Only heights are multiplied by "tall"; widths and the foot at y 8 stay fixed, so a taller reed
 * is not a thicker one. With tall 1.2 the stalk ends at -84 and the head starts at -79.2, with its
 * curve peaking near -120.6. The head comes second so that it hides the blunt end of the stalk.
 * The stalk needs a "reed" colour in the figure, while the head has its own fixed colour. In
 * bogking, turns run from -24 on the left to 22 on the right, which fans the reeds out.
 */
const reed = (x: number, y: number, turn: number, tall = 1) =>
	place(
		x,
		y,
		turn,
		large("$reed", `M-6 8L-4 ${-70 * tall}H4L6 8Z`) +
			large(
				"#9A5A3C",
				`M-12 ${-66 * tall}C-14 ${-112 * tall} 14 ${-112 * tall} 12 ${-66 * tall}C8 ${-58 * tall} -8 ${-58 * tall} -12 ${-66 * tall}Z`,
			),
	);

/**
 * Gives one branch shape for either side. SVG applies the rightmost transform first, so the shape
 * is flipped around its own origin and only then moved; in the other order x would be flipped too,
 * and the left branch would land at negative x. For branch(-1, 132, 116) the tip at (100, -92)
 * becomes (-100, -92) and ends at (32, 24), while branch(1, 238, 114) puts it at (338, 22).
 * Limiting side to 1 or -1 keeps the size unchanged. The leaves in hollowoak use absolute
 * positions near those tips, so they stay behind if a branch is moved.
 */
const branch = (side: 1 | -1, x: number, y: number) =>
	`<g transform="translate(${x} ${y}) scale(${side} 1)">${large(
		"$bark",
		"M-18 12C-14 -20 -4 -44 16 -60C8 -78 10 -96 20 -108C30 -102 28 -86 34 -74C48 -82 58 -96 60 -114C72 -112 74 -92 64 -76C80 -78 92 -84 100 -92C108 -82 96 -66 76 -60C48 -50 28 -28 20 14Z",
	)}</g>`;

/**
 * Outline of one cluster of ice spikes, used for both shoulders of the frostwarden. It starts at
 * its own origin at the bottom and rises to peaks at (2, -84) and (38, -70) with a notch at (14,
 * -52) between them, so place can set the base on a shoulder and tilt the spikes around it. The
 * two uses sit at (84, 168) turned by -24 and at (306, 160) turned by 22. The second is turned,
 * not mirrored, so the uneven peaks keep the same order on both sides. It holds path data only;
 * the caller picks the colour and stroke helper.
 */
const ICE_SHOULDER = "M0 0L-34 -28L-26 -62L2 -84L14 -52L38 -70L44 -30L30 2Z";

/** Those who have a name and a whole wave for themselves. */
export const bosses: Record<string, Figure> = {
	snuffer: brute({ colors: { fur: "#A77BF2 #5B3AB8" }, parts: snufferParts }),

	/** Whoever has no boss of his own meets this one. */
	monster1: blob({
		colors: { wax: "#D0A0FF #7A48D0", melt: "#F4E4FF", cheek: "#5E35B0" },
		topper: toppers.crown,
		scale: 1.1,
		line: 3.6,
		extras: [
			[
				"before body",
				bossEyes(
					[
						{ at: [64, 112], r: 14 },
						{ at: [110, 116], r: 15 },
					],
					{ brow: "#4E2A96" },
				),
			],
		],
	}),

	bogking: brute({
		colors: { mud: "#B9B070 #6A6040", slime: "#B4D86A #6FA04A", reed: "#8CCB5E #4A9A50" },
		attack: "stomp",
		shadow: 350,
		parts: [
			farArm(large("$mud", "M296 190C350 186 386 232 392 286C396 322 346 334 332 304C326 282 314 262 292 250Z")),
			prop(
				"hat",
				"body",
				[190, 104],
				reed(118, 112, -24, 0.8) +
					reed(262, 110, 22, 0.8) +
					reed(152, 96, -10) +
					reed(230, 94, 10) +
					reed(190, 92, 0, 1.2),
				0.3,
			),
			body(
				heap("$mud") +
					large(
						"$slime",
						"M82 158C96 112 134 84 190 84C250 86 286 116 300 160C306 188 296 196 286 190C276 184 276 166 262 168C250 172 256 204 240 206C224 206 228 176 212 172C196 170 200 190 186 190C172 190 176 166 158 168C142 172 146 196 130 196C116 196 118 176 104 180C90 188 78 178 82 158Z",
					) +
					flat("$mud:dark", `${oval(300, 270, 13, 8)}${oval(76, 322, 14, 8)}${oval(316, 320, 10, 6)}`, 0.35),
			),
			maw(172, 286, 1, "blocks"),
			bossEyes(
				[
					{ at: [136, 214], r: 22 },
					{ at: [216, 214], r: 24 },
				],
				{ brow: "#5E3B30" },
			),
			nearArm(
				large(
					"$mud",
					"M100 222C124 228 124 258 110 276C98 296 84 318 62 330C30 344 -6 330 -4 300C-2 274 26 268 44 272C60 256 74 216 100 222Z",
				) +
					large(
						"$slime",
						"M-4 300C-2 274 26 268 44 272C58 280 66 290 66 300C56 300 54 312 44 312C34 312 34 302 24 304C14 308 -4 314 -4 300Z",
					),
			),
		],
	}),

	hollowoak: brute({
		colors: { bark: "#CDA6A8 #7E5678", hollow: "#3E1F3E", leaf: "#FFB04A #E0602E", root: "#A27C90 #684868" },
		parts: [
			farArm(
				large(
					"$root",
					"M292 186C344 178 384 220 388 262L410 276L390 288L398 312L374 302L360 322L346 300C330 274 314 254 290 244Z",
				),
			),
			prop(
				"hat",
				"body",
				[190, 110],
				branch(-1, 132, 116) +
					branch(1, 238, 114) +
					small("$leaf", soft([44, 26, 1], [62, 14], [70, 30], [56, 42])) +
					small("$leaf", soft([326, 8, 1], [350, 4], [350, 24], [332, 28])) +
					small("$leaf", soft([262, 0, 1], [274, -18], [290, -8], [280, 8])),
				0.15,
			),
			...feet(
				large("$root", "M214 316C260 316 286 340 318 356C322 368 306 372 296 368L284 374L268 368H212Z"),
				large("$bark", "M150 320C112 320 84 340 52 358C46 370 62 376 74 372L88 378L104 372H166Z"),
			),
			body(
				huge(
					"$bark",
					"M82 122C78 96 302 92 300 120C294 190 306 268 330 344C296 336 284 356 250 350C224 364 160 364 136 352C104 358 92 338 60 348C84 270 92 196 82 122Z",
				) +
					large("#FFD9A0", "M82 118C80 92 302 88 300 116C292 140 92 144 82 118Z") +
					line(
						"#C9824E",
						6,
						"M112 118C114 104 268 102 272 114C264 126 130 130 118 120M156 116C162 110 220 110 226 114",
					) +
					line(
						"$bark:dark",
						7,
						"M282 170C278 200 286 230 292 256M108 300C102 316 98 326 92 336M262 300C268 318 274 328 280 336M294 290C298 304 302 314 306 322",
						0.5,
					),
			),
			{
				name: "mouth",
				on: "body",
				pivot: [178, 250],
				line: 4.2,
				drawing:
					flat(
						"$hollow",
						"M100 252C118 232 142 252 160 238C180 226 200 250 222 236C240 228 256 244 254 264C248 302 216 312 180 310C142 312 104 298 100 252Z",
					) + flat("#FF8A3C", "M132 296C150 276 206 276 226 292C212 306 150 308 132 296Z", 0.8),
			},
			bossEyes(
				[
					{ at: [136, 192], r: 25 },
					{ at: [220, 192], r: 27 },
				],
				{ brow: "#6B4468", glow: "#FFB83A" },
			),
			nearArm(
				large("$bark", "M96 206C122 208 128 240 114 258C100 284 78 308 60 320L18 284C38 258 66 210 96 206Z") +
					large(
						"$root",
						"M12 270C30 256 62 262 74 282L88 292L76 304L82 326L62 324L52 344L36 330L14 338L14 318L-10 314L4 298L-8 282Z",
					),
			),
		],
	}),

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
					[-38, 0, 38].map((turn) => place(286, 344, turn, small("$key", "M-6 4H6V40H20V49H6V60H-6Z"))).join(""),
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
			ash: "#DCD8EC #8C86AE",
			veil: "#B4AED0 #6E6796",
			veilLine: "#F4F0FF",
			face: "#FFFFFF #D4CCE8",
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
						"$face",
						"M116 88C116 44 142 26 172 26C204 26 228 48 228 92C228 138 204 164 172 164C140 164 116 136 116 88Z",
					) +
					line("$veilLine", 7, "M112 150C96 92 116 14 176 14C236 14 252 92 236 152") +
					flat("#8C86AE", "M134 96C146 106 156 106 166 98M184 98C194 106 204 106 214 96", 0) +
					line("#A79FCB", 5, "M130 96Q144 106 158 97M182 97Q196 106 210 96", 0.8),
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
					large("$face", oval(42, 266, 19)),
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

	king: brute({
		colors: {
			plate: "#7FA8E8 #4560B0",
			beard: "#FFA05A #C9502E",
			beardLine: "#8E3420",
			skin: "#FFCFA8",
			cloth: "#D8405A",
			trim: "#FFCB3D",
			boot: "#8A5A48",
		},
		parts: [
			farArm(limbs.farArm("$plate")),
			...feet(...limbs.boots("$boot")),
			body(
				huge(
					"$plate",
					"M62 336C36 268 48 174 98 128C142 92 258 92 302 128C348 176 356 270 330 336C300 362 92 362 62 336Z",
				) +
					large("$cloth", "M58 300C120 328 272 328 336 298L330 334C270 358 120 358 64 334Z") +
					large("$trim", "M172 306H224V348H172Z"),
			),
			prop(
				"face",
				"body",
				[180, 190],
				large(
					"$skin",
					"M94 174C92 130 132 108 186 108C242 108 280 130 280 174C280 216 240 236 186 236C134 236 96 216 94 174Z",
				),
			),
			prop(
				"beard",
				"body",
				[180, 206],
				huge(
					"$beard",
					"M84 190C104 214 130 216 150 212C172 200 206 204 224 212C246 216 270 208 286 184C310 232 300 288 262 310C254 326 246 342 232 362C218 350 210 336 206 326C196 344 186 358 174 370C160 356 152 340 148 328C140 340 130 350 118 356C108 340 104 324 104 308C72 282 68 232 84 190Z",
				) +
					small("$trim", "M106 306H146V320H106ZM152 318H200V333H152ZM210 308H256V322H210Z") +
					line(
						"$beardLine",
						6,
						"M112 252L126 264L140 252M112 274L126 286L140 274M162 272L176 284L190 272M162 292L176 304L190 292M218 252L232 264L246 252M218 274L232 286L246 274",
						0.5,
					),
				0.25,
			),
			prop(
				"nose",
				"body",
				[166, 196],
				large("$skin", oval(168, 196, 27, 19)) + flat("$blush", oval(160, 200, 13, 8), 0.5),
				0.05,
			),
			{
				name: "mouth",
				on: "beard",
				pivot: [180, 240],
				line: 4.2,
				drawing:
					flat("#5E1638", "M150 238C166 232 200 232 214 240C212 262 154 262 150 238Z") +
					flat("$white", "M156 237L208 238L204 246L160 245Z"),
			},
			bossEyes(
				[
					{ at: [136, 168], r: 19 },
					{ at: [214, 168], r: 21 },
				],
				{ brow: "$beard" },
			),
			prop(
				"hat",
				"body",
				[190, 116],
				[-78, -28, 24, 76]
					.map((x, i) => place(190 + x, 74 - (i === 1 || i === 2 ? 8 : 0), x / 8, candle, 1.35))
					.join("") +
					large("$trim", "M92 128L84 66L122 88L150 58L188 84L226 54L254 86L294 60L288 124C240 148 140 150 92 128Z") +
					small("$ruby", oval(190, 116, 11)) +
					flat("#5FD9FF", `${oval(140, 114, 7)}${oval(242, 112, 7)}`),
				0.08,
			),
			prop(
				"weapon",
				"armF",
				[34, 300],
				place(
					36,
					296,
					-14,
					large("$timber", "M-10 70L-9 -120H9L10 70Q0 76 -10 70Z") +
						large(
							"$iron",
							"M-84 -170H64C78 -166 84 -152 72 -144C52 -138 46 -128 46 -112H-46C-46 -130 -62 -140 -88 -146C-96 -156 -94 -168 -84 -170Z",
						) +
						small("$trim", "M-14 -174H14V-106H-14Z"),
				),
			),
			nearArm(limbs.nearArm("$plate")),
		],
	}),

	champion: brute({
		colors: {
			hide: "#D08A6A #8E4A48",
			suit: "#FFFFFF #E4E4F4",
			stripe: "#E8405A",
			horn: "#FFF1D6",
			mask: "#4A7DF0 #2F55C0",
			boot: "#E8405A",
		},
		parts: [
			farArm(limbs.farArm("$hide") + small("$stripe", "M350 268L390 254L392 272L352 288Z")),
			...feet(...limbs.boots("$boot")),
			body(
				huge(
					"$hide",
					"M54 300C40 236 52 160 98 122C144 92 256 92 302 122C350 160 360 238 342 300C320 352 80 352 54 300Z",
				) +
					huge(
						"$suit",
						"M84 250C110 230 130 262 196 264C262 262 290 228 318 246C334 272 338 310 316 336C290 360 102 360 78 336C58 312 66 272 84 250Z",
					) +
					flat(
						"$stripe",
						"M70 284C120 304 280 304 332 280L334 302C280 326 120 326 68 306ZM82 336C130 352 270 352 312 334C300 356 100 358 82 336Z",
					),
			),
			prop(
				"medal",
				"body",
				[240, 216],
				small("$stripe", "M224 200L262 196L254 244L236 246Z") +
					large("$gold", oval(246, 258, 22)) +
					flat("#FFF3A8", star(246, 258, 13, 6)),
				0.6,
			),
			prop(
				"horns",
				"body",
				[180, 110],
				large(
					"$horn",
					"M106 112C60 112 24 86 24 36C26 20 42 22 46 36C52 62 78 76 118 74ZM262 108C308 104 342 74 338 24C334 10 318 12 316 28C312 54 286 70 248 70Z",
				),
			),
			prop(
				"head",
				"body",
				[180, 150],
				huge(
					"$hide",
					"M92 118C92 66 136 46 184 46C234 46 274 66 272 120C272 152 260 170 252 190C248 222 216 236 176 236C136 236 108 222 106 190C98 168 92 150 92 118Z",
				) +
					large(
						"$mask",
						"M90 116C88 64 136 42 184 42C236 42 276 64 274 118C272 144 262 158 246 158C226 158 208 142 182 142C158 142 140 160 122 158C102 156 92 142 90 116Z",
					) +
					large(
						"#FFB4A0",
						"M108 192C110 170 146 164 176 164C208 164 246 170 250 192C248 222 214 234 176 234C138 234 110 222 108 192Z",
					) +
					flat("$ink", `${oval(146, 186, 9, 7)}${oval(206, 186, 9, 7)}`, 0.7),
			),
			prop("ring", "body", [176, 196], line("$gold", 8, "M160 196C156 222 196 222 192 196"), 0.4),
			bossEyes(
				[
					{ at: [142, 116], r: 19 },
					{ at: [218, 116], r: 21 },
				],
				{ brow: "$mask:far" },
			),
			prop(
				"weapon",
				"armF",
				[34, 300],
				large("$iron", "M-64 288H132V306H-64Z") +
					[-92, 160]
						.map((x) => huge("$iron", oval(x, 297, 42)) + flat("$white", oval(x - 13, 282, 10, 7), 0.7))
						.join(""),
			),
			nearArm(limbs.nearArm("$hide") + small("$stripe", "M36 268L74 300L62 312L26 280Z")),
		],
	}),

	piggy: quad({
		colors: { coat: "#FFF08A #F5B02E@.6 #D9822A", limb: "#D9822A", coin: "#FFE45C #F0A030" },
		rolls: true,
		scale: 1.15,
		line: 3.4,
		shadow: 190,
		// A function rather than a finished drawing, because the builder supplies the position and
		// fill of a leg. The wheel is centred on y 198 with radius 21, so it reaches y 219, the
		// same ground level as ironjaw's feet; changing the radius means moving the centre as
		// well. The cross on the hub gives the otherwise plain circle something that shows its
		// turning, in keeping with "rolls". The two coins further down go behind the body to look
		// half inserted: coinB is centred on y 34 with radius 20 and ends at y 54, while the back
		// starts at about y 44, so its lowest part is hidden.
		leg: (x, fill) =>
			small(fill, oval(x, 198, 21)) +
			small("$gold", oval(x, 198, 11)) +
			line("$ink", 3, `M${x - 10} 198H${x + 10}M${x} 188V208`, 0.4),
		body:
			large("$coat", "M14 126C10 74 52 44 108 44C166 44 202 76 200 126C198 172 158 192 106 192C54 192 18 172 14 126Z") +
			flat("$ink", "M78 54C92 48 118 48 132 52L130 60C116 56 94 57 80 62Z", 0.75) +
			flat("$white", "M36 96C40 76 56 64 74 60C60 72 52 84 48 98C44 106 34 104 36 96Z", 0.85),
		tail: line("$coat", 9, "M22 118C2 118 -8 100 6 94C18 92 16 108 2 108"),
		head:
			small("$coat", soft([142, 62, 1], [136, 40], [150, 22, 1], [170, 36], [176, 58, 1])) +
			small("$coat", soft([186, 62, 1], [192, 36], [212, 26, 1], [216, 48], [206, 70, 1])) +
			large(
				"$coat",
				"M122 104C120 72 146 54 178 54C210 54 230 74 230 104C230 134 208 150 178 150C146 150 124 134 122 104Z",
			) +
			small("#FFC9A0", oval(210, 116, 21, 16)) +
			flat("#B8622A", `${oval(204, 116, 4, 6)}${oval(218, 115, 4, 6)}`) +
			flat("$blush", oval(150, 122, 10, 7), 0.7),
		face: {
			eyes: [
				{ at: [162, 94], rx: 8.5, ry: 12 },
				{ at: [198, 91], rx: 7.5, ry: 11.5 },
			],
			mouth: { at: [190, 138], size: 8, kind: "line" },
		},
		extras: [
			[
				"behind body",
				prop(
					"coinB",
					"body",
					[120, 48],
					place(122, 34, 14, small("$coin", oval(0, 0, 20)) + flat("#C9761E", star(0, 0, 10, 5), 0.6)),
					0.2,
				),
			],
			[
				"behind body",
				prop(
					"coinF",
					"body",
					[94, 48],
					place(92, 28, -10, small("$coin", oval(0, 0, 20)) + flat("#C9761E", star(0, 0, 10, 5), 0.6)),
					0.2,
				),
			],
		],
	}),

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
		// Upper leg, joint and foot are all measured from x, so the leg moves as one piece. For x
		// 60 the upper leg spans 46 to 74, the heel reaches 48 and the toe 86, pointing right like
		// the head. The brass joint covers y 175 to 193 and so hides the gap between the upper leg
		// ending at 188 and the foot starting at 190; it must stay between them in the sum. In the
		// face below, eyes of size 0.1 practically vanish because bossEyes draws larger ones at
		// the same two points, on "head". Move both pairs together. The mouth is "none" since the
		// jaw and teeth belong to the head drawing.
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
