/*
 * Paints a wood at dusk, with oaks, giant mushrooms and drifting glowworms, as four strings of SVG
 * markup for backdrop. Depth comes from the order of joining and from the dusk colour, which is
 * mixed in at 0.52 for the farthest group, at 0.4 for the next and not at all from the middle
 * layer on. Tall mushrooms come from a list, small ones from positions written into the ground
 * layer.
 */
import { lantern } from "../../../../drawing/scenery/buildings";
import { ground, hills, type Wave } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { bush, fern, mushroom, oak, tree, tuft } from "../../../../drawing/scenery/plants";
import { cloud, glow, moon, sky, stars } from "../../../../drawing/scenery/sky";

/** Dusk in a wood where every hollow trunk is somebody's home, and the mushrooms are as tall as houses. */
const DUSK = "#C9A6E4";

/**
 * Both far hills use this shape, at 340 and at 372, so their crests run in step, 32 apart. In each
 * group the trees are joined first and the hill after them, which hides the feet of the trunks.
 */
const floor: readonly Wave[] = [
	[12, 3, 0.1],
	[7, 5, 0.4],
];
/**
 * The order is the order of painting: the small mushroom at 790 follows the big one at 690 and so
 * stands in front of it.
 */
const caps = [
	{ x: 70, cap: "#F2708E", scale: 1.5 },
	{ x: 395, cap: "#5AA9F0", scale: 1.1 },
	{ x: 690, cap: "#FF9A56", scale: 1.55 },
	{ x: 790, cap: "#F2708E", scale: 0.85 },
	{ x: 1075, cap: "#8E7BF0", scale: 1.35 },
	{ x: 1390, cap: "#5AA9F0", scale: 0.95 },
];
/**
 * Each glowworm is two glows on one spot, a wide yellow one of 13 and on top of it a pale core of
 * 4 or 5, by turns. The undefined skips an argument so that the last one can be given.
 */
const glowworms = (foot: number, count: number) =>
	strewn(count, (x, chance, i) => {
		// Worked out once because both glows must share it. With the foot at 390, a chance of 0
		// gives 370, 0.5 gives 295 and 1 would give 220, so the lights stay above the ground line.
		const y = foot - 20 - chance * 150;
		return glow("#FFF59A", x, y, 13) + glow("#FFFFE6", x, y, 4 + (i % 2), undefined, 1);
	});

/**
 * Glowworms close the middle layer, so they float in front of oaks and bushes. The upper row of
 * small mushrooms picks its colour with i % 4, and the fifth repeats the first; the lower row
 * reads its colours by plain index, so a further position there needs a further colour.
 */
export default backdrop({
	sky:
		sky("#5A62C4 #9C7FD2@.24 #F0A3B8@.46 #FFCF9E@.62") +
		stars("#FFFFFF", 34, 200) +
		moon(430, 168, 32) +
		put(820, 150, cloud("#D9B2E6", "#B996DC"), 1.1) +
		put(1240, 200, cloud("#F3BFD0", "#D3A2D8"), 1),
	far:
		behind(
			DUSK,
			0.52,
			strewn(12, (x, chance, i) => put(x, 350, tree(i % 2 ? "#4E9C8C" : "#5B8FA8", "#7A5A78"), 0.95 + chance * 0.45)) +
				hills("#5BA08E", 340, floor),
		) +
		behind(
			DUSK,
			0.4,
			[180, 560, 960, 1340]
				.map((x, i) => put(x, 378, oak("#8E6A86", "#4FA08A", "#FFD98A"), 0.72 + (i % 2) * 0.14))
				.join("") + hills("#5FA990", 372, floor),
		),
	mid: [
		hills("#6DBB92 #4B937F", 394, [[6, 3]]),
		put(225, 396, oak("#9C6F72", "#4FAE7E", "#FFE27A"), 1.12),
		put(905, 396, oak("#9C6F72", "#5BB57A", "#FFE27A"), 1.05),
		put(1240, 396, oak("#94698A", "#4FAE86", "#FFE27A"), 1.15),
		...caps.map(({ x, cap, scale }) => put(x, 398, mushroom(cap, "#FFF1D6"), scale)),
		put(545, 394, lantern("#FFC04A", "#8A5E6E", "#6A5AB8"), 1),
		...[320, 610, 1000, 1150, 1470].map((x, i) => put(x, 402, bush(i % 2 ? "#55B084" : "#6ABC7C"), 0.75)),
		glowworms(390, 15),
	].join(""),
	ground: [
		ground({
			land: "#8FD092 #4C9C86",
			brow: "#C9EFA8",
			dark: "#4A6A8A",
			path: "#E3CCE0 #C9A8CC",
			light: "#F3E2EA",
			mark: "#B18FBC",
		}),
		...[40, 360, 640, 900, 1260].map((x, i) => put(x, 424, fern(i % 2 ? "#5BB27E" : "#74C47C"), 0.8)),
		...[150, 480, 770, 1080, 1420].map((x, i) =>
			put(x, 424, mushroom(["#F2708E", "#5AA9F0", "#FF9A56", "#8E7BF0"][i % 4], "#FFF1D6"), 0.34),
		),
		...[100, 430, 800, 1180, 1380].map((x, i) => put(x, 622 + (i % 2) * 20, fern(i % 2 ? "#4A9C7E" : "#5FB184"), 0.9)),
		...[270, 700, 1010].map((x, i) => put(x, 630, mushroom(["#FF9A56", "#F2708E", "#5AA9F0"][i], "#FFF1D6"), 0.34)),
		strewn(14, (x, chance, i) =>
			put(x, i % 2 ? 426 : 606 + chance * 40, tuft(i % 3 ? "#4F9F80" : "#7CC68A"), 0.8 + chance * 0.3),
		),
	].join(""),
});
