/*
 * Composes a dark scene out of four strings of SVG, sky, far, mid and ground, and exports what
 * backdrop makes of them. Pieces are painted in the order they are joined, so a later one covers
 * an earlier one. Distance is played through the share given to behind, which falls from 0.4 to
 * 0.2 as the ridges come down from 338 to 368.
 */
import { candles } from "../../../../drawing/scenery/buildings";
import { ground, hills, type Wave } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { hangingCandle, stubs } from "../../../../drawing/scenery/ruins";
import { aurora, glow, sky, stars } from "../../../../drawing/scenery/sky";
import { crystals, rock, stalagmite } from "../../../../drawing/scenery/stones";

/** The end of the road, where candles grow from the sky. It is dark, but never has a night had so many colours. */
const NIGHT = "#8A7CE0";
/**
 * Two colours for one light. The const assertion keeps them a fixed pair in the type instead of a
 * list of any length.
 */
const COLD = ["#6FD8FF", "#EFFCFF"] as const;
/**
 * Among the spires and the middle stubs this pair goes to the odd places and COLD to the even
 * ones, so neighbours differ.
 */
const ROSE = ["#FF9AD8", "#FFF0FA"] as const;

/**
 * The third number of a wave may be left out, as the [7, 4] further down shows.
 */
const hill: readonly Wave[] = [
	[20, 2, 0.4],
	[9, 5, 0.2],
];
/**
 * The order counts: a spire's place in the list picks its wax and its light. The one at 270 has
 * index 1 and gets ROSE, the one at 520 has index 2 and gets COLD. Putting a new one in the middle
 * flips those after it.
 */
const spires = [
	{ x: 70, length: 190, width: 54 },
	{ x: 270, length: 120, width: 38 },
	{ x: 520, length: 226, width: 60 },
	{ x: 640, length: 110, width: 34 },
	{ x: 900, length: 170, width: 48 },
	{ x: 1130, length: 240, width: 62 },
	{ x: 1250, length: 130, width: 36 },
];

/**
 * The middle crystals take their colours by index from a list of four, so a fifth x needs a fifth
 * colour. The front row goes by i % 3 for both the thing and its size, and those two lists must
 * stay in step: index 3 is crystals at 0.48 again, set at 644.
 */
export default backdrop({
	sky: [
		sky("#2B2A78 #4740A4@.22 #7658C4@.42 #C58AD6@.6"),
		aurora(["#5FF2C4", "#6FC8FF", "#C48BFF"], 200),
		stars("#FFFFFF", 90, 300),
		...spires.map(({ x, length, width }, i) =>
			put(x, -4, hangingCandle(length, width, i % 2 ? "#7A68C8" : "#6A5CBC", i % 2 ? ROSE : COLD)),
		),
	].join(""),
	far:
		candles(
			[
				[180, 90, 34],
				[648, 84, 32],
				[752, 74, 30],
				[700, 130, 44],
				[1050, 70, 28],
				[1380, 104, 36],
			],
			{ y: 336, air: NIGHT, share: 0.4, wax: "#6458B8", top: "#A598EC" },
		) +
		behind(NIGHT, 0.4, hills("#5E54B4", 338, hill)) +
		behind(
			NIGHT,
			0.2,
			strewn(11, (x, chance) => put(x, 374, stalagmite("#6A60C0"), 0.6 + chance * 0.6)) +
				hills("#6A60C0", 368, [[7, 4]]),
		),
	mid: [
		hills("#7A70CC", 392, [[4, 3]]),
		...[110, 480, 830, 1180].map((x, i) =>
			put(x, 396, crystals(["#6FD8FF", "#C48BFF", "#FF9AD8", "#7CF0C4"][i]), 1.15),
		),
		...[240, 620, 980, 1340].map((x, i) => put(x, 394, stubs(i % 2 ? "#B5A6F2" : "#C6B8FA", i % 2 ? ROSE : COLD), 1.5)),
		...[20, 360, 720, 1090, 1430].map((x, i) =>
			put(x, 396, stalagmite(i % 2 ? "#8478D6" : "#7468C8"), 1 + (i % 3) * 0.25),
		),
	].join(""),
	ground: [
		ground({
			land: "#9488DE #5F56B0",
			brow: "#C8BCFF",
			dark: "#443C90",
			path: "#DDD5F8 #B9AEE6",
			light: "#F1ECFF",
			mark: "#9C90D4",
			edge: "drifts",
		}),
		...[160, 560, 940, 1300].map((x, i) =>
			put(x, 418, i % 2 ? stubs("#C6B8FA", COLD) : crystals("#C48BFF"), i % 2 ? 0.65 : 0.42),
		),
		...[330, 760, 1120, 1450].map((x, i) => put(x, 418, rock(i % 2 ? "#8A7ED8" : "#9A8EE4"), 0.65)),
		...[90, 480, 870, 1230].map((x, i) =>
			put(
				x,
				630 + (i % 2) * 14,
				[crystals("#6FD8FF"), rock("#7A6ECA"), stubs("#C6B8FA", ROSE)][i % 3],
				[0.48, 0.8, 0.7][i % 3],
			),
		),
		strewn(8, (x, chance) => glow("#BFB4FF", x, 612 + chance * 36, 70, 11, 0.5)),
	].join(""),
});
