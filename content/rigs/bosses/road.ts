/*
 * Builds the figures met along the road, most of them as brute giants and monster1 as a blob. A
 * figure's parts come either ready from another module, as the snuffer's do, or are put together
 * here from paths, shared giants' pieces and two small helpers. Those helpers return markup whose
 * colour names are still open, so they fit figures that define the same names. The key monster1
 * has to stay: cast adds that member by hand and looks it up in enemies, and a missing figure
 * throws while cast is loading.
 */
import { blob } from "../bodies/blob";
import { brute } from "../bodies/brute";
import { bossEyes } from "../kit/face";
import type { Figure } from "../kit/figure";
import { flat, huge, large, line, oval, place, small, soft } from "../kit/shapes";
import { body, farArm, feet, heap, maw, nearArm, prop } from "../parts/giants";
import { snufferParts } from "../parts/snuffer";
import { toppers } from "../parts/toppers";

/**
 * Draws one reed, a stem with a brown head, around its root at 0 0, and lets place move and turn
 * it. The factor tall multiplies the heights alone, so a short reed is as thick as a long one and
 * its foot stays at y 8. With tall 0.8 the stem ends at -70 * 0.8 = -56 and the head starts at
 * about -52.8; with 1.2 the stem reaches -84. The stem's top lies inside the head, which is drawn
 * after it and covers the end. The paint "$reed" must be among the figure's colours.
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
 * Draws a branch that grows to the right, or to the left when side is -1. The scale stands after
 * the translate, so the mirroring happens around the branch's own root and (x, y) stays where it
 * joins the trunk; in the other order a left branch would land at negative x. The tip at (100,
 * -92) comes to (32, 24) for branch(-1, 132, 116) and to (338, 22) for branch(1, 238, 114). The
 * leaves in hollowoak's hat are placed near those ends by fixed numbers, so moving a branch means
 * moving its leaves too.
 */
const branch = (side: 1 | -1, x: number, y: number) =>
	`<g transform="translate(${x} ${y}) scale(${side} 1)">${large(
		"$bark",
		"M-18 12C-14 -20 -4 -44 16 -60C8 -78 10 -96 20 -108C30 -102 28 -86 34 -74C48 -82 58 -96 60 -114C72 -112 74 -92 64 -76C80 -78 92 -84 100 -92C108 -82 96 -66 76 -60C48 -50 28 -28 20 14Z",
	)}</g>`;

/** Those who hold the road of the campaign, nearest first. */
export const road: Record<string, Figure> = {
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
};
