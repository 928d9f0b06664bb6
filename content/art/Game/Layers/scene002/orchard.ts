/*
 * Paints an orchard in four layers, sky, far, mid and ground, each one string of SVG markup that
 * goes to backdrop. Within a layer, later pieces cover earlier ones, so hills come before what
 * stands on them. The far pieces are mixed with the honey colour to push them into the distance.
 * Positions are partly listed by hand and partly left to strewn, which hands its callback a
 * position, a chance value and an index.
 */
import { candles, fence, house } from "../../../../drawing/scenery/buildings";
import { ground, heightAt, hills, type Wave } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { apples, bush, flower, tree, tuft } from "../../../../drawing/scenery/plants";
import { cloud, sky, sun } from "../../../../drawing/scenery/sky";
import { apple, basket, beehive, lampion } from "../../../../drawing/scenery/things";

/** Late in the afternoon: the light is honey, the apples are ripe, and the first lampions burn. */
const HONEY = "#FFE2A6";

const rise: readonly Wave[] = [
	[26, 2, 0.1],
	[10, 5, 0.4],
];
const slope: readonly Wave[] = [
	[20, 3, 0.55],
	[8, 4, 0.2],
];

/**
 * Three rows of small trees, each 22 lower, 34 further right and a little larger than the one
 * before, so the last row looks nearest. The first tree of a row and then each third one is
 * yellowish, because i % 3 is 0 there.
 */
const rows = [0, 1, 2].map((row) =>
	strewn(15, (x, chance, i) =>
		put(
			x + row * 34,
			heightAt(x, 356, slope) + 10 + row * 22,
			tree(i % 3 ? "#7CC75C" : "#A9CF55"),
			0.3 + row * 0.05 + chance * 0.05,
		),
	),
);

/**
 * Walked through twice in the middle layer, first for the trees and then for their lampions, so no
 * tree can cover a lamp. Lamps hang left of even trees and right of odd ones, at a distance that
 * grows with the tree: the first, at 60 with scale 1.05, gets its lamp at 60 - 35.7 = 24.3 and 394
 * - 69.3 = 324.7.
 */
const trees = [
	{ x: 60, leaves: "#6CC25A", scale: 1.05 },
	{ x: 205, leaves: "#93CB4E", scale: 0.9 },
	{ x: 395, leaves: "#6CC25A", scale: 1.15 },
	{ x: 560, leaves: "#7FC953", scale: 0.95 },
	{ x: 800, leaves: "#93CB4E", scale: 1.1 },
	{ x: 930, leaves: "#6CC25A", scale: 0.9 },
	{ x: 1120, leaves: "#7FC953", scale: 1.15 },
	{ x: 1300, leaves: "#6CC25A", scale: 1 },
	{ x: 1420, leaves: "#93CB4E", scale: 0.9 },
];
const lights = ["#FF9A4A", "#FFD24A", "#FF7E8E"];

/**
 * The haze share 0.42 and its colour are given to the candles too, so they fade just as the hills
 * do. On the ground, odd indexes go to the upper edge near 424 and even ones to 600 and below,
 * which leaves the strip between them free of tufts, apples and flowers.
 */
export default backdrop({
	sky:
		sky("#58AEE8 #A6D9EC@.2 #FFE7B0@.46 #FFC98A@.7") +
		sun("#FFFBE2", 1010, 226, 40, "#FFF6CE") +
		put(180, 200, cloud("#FFFFFF", "#FBDDBB"), 1.15) +
		put(520, 130, cloud("#FFFFFF", "#FBDDBB"), 0.8) +
		put(780, 250, cloud("#FFFFFF", "#FFD9A8"), 0.9) +
		put(1320, 170, cloud("#FFFFFF", "#FBDDBB"), 1.1),
	far:
		behind(HONEY, 0.42, hills("#B5D98A #9CCB76", 318, rise)) +
		candles(
			[
				[236, 30, 24],
				[300, 84, 34],
				[1190, 106, 38],
			],
			{ y: 300, air: HONEY, share: 0.42 },
		) +
		behind(HONEY, 0.42, hills("#9FD277 #86C262", 356, slope) + rows.join("") + put(690, 372, house("#E8705A"), 0.62)),
	mid: [
		hills("#A4DA68 #7CC653", 392, [[8, 3, 0.2]]),
		...trees.map(({ x, leaves, scale }, i) =>
			put(x, 394, tree(leaves, "#A06A4E", apples(i % 2 ? "#F2503F" : "#FF7A3C")), scale),
		),
		...trees.map(({ x, scale }, i) =>
			put(x + (i % 2 ? 30 : -34) * scale, 394 - 66 * scale, lampion(lights[i % 3], 0.85)),
		),
		put(300, 396, beehive()),
		put(690, 396, beehive("#FFD27A")),
		put(1020, 396, beehive()),
		put(480, 398, bush("#7BCB58"), 0.8),
		put(1210, 398, bush("#8ACB50"), 0.9),
		put(0, 398, bush("#7BCB58"), 0.8),
	].join(""),
	ground: [
		ground({
			land: "#B4E069 #6FBC4E",
			brow: "#E4F29A",
			dark: "#8A9E3E",
			path: "#FCE2A8 #F2C788",
			light: "#FFF0C4",
			mark: "#E5B877",
		}),
		put(170, 414, fence(5)),
		put(640, 414, fence(6)),
		put(1150, 414, fence(5)),
		put(330, 420, basket()),
		put(860, 420, basket("#FFB52E")),
		put(1380, 420, basket()),
		strewn(16, (x, chance, i) =>
			put(x, i % 2 ? 424 : 600 + chance * 40, tuft(i % 3 ? "#6DB848" : "#86C950"), 0.8 + chance * 0.3),
		),
		strewn(12, (x, chance, i) => put(x + 20, i % 2 ? 426 : 606 + chance * 44, apple(i % 3 ? "#F2503F" : "#FFB52E"))),
		strewn(11, (x, chance, i) =>
			put(x + 50, i % 2 ? 420 : 612 + chance * 40, flower(["#FFFFFF", "#FFD0A0", "#FFB3D1"][i % 3]), 0.9),
		),
	].join(""),
});
