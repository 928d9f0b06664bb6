/*
 * Paints abbey ruins on a violet evening as four strings of SVG markup for backdrop. Two far
 * groups are mixed with the evening colour, the abbeys more than the trees before them, and each
 * group ends with a hill that covers the feet of what stands there. The middle layer sets ruins,
 * stumps and candle stubs in clear colours and lets ash float over them; the ground adds paving,
 * stones and tufts.
 */
import { ground, hills, joints, type Wave } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { bush, tree, tuft } from "../../../../drawing/scenery/plants";
import { abbey, ruin, stubs, stump } from "../../../../drawing/scenery/ruins";
import { cloud, glow, moon, sky, stars } from "../../../../drawing/scenery/sky";
import { rock } from "../../../../drawing/scenery/stones";

/** A violet evening among ruins: the glass still glows, and ash floats up like snow that has changed its mind. */
const EVENING = "#C3A0E6";
const STONE = "#B9A6D8";

const hill: readonly Wave[] = [
	[22, 2, 0.12],
	[8, 5, 0.3],
];
/**
 * One set of three glass colours for each ruin of the middle layer, matched by index. There are
 * three ruins and three sets, so a fourth ruin would need a fourth set, or its colours would be
 * undefined.
 */
const glasses = [
	["#5FC8F2", "#FF8EA8", "#FFE27A"],
	["#FF9A6A", "#8E8BF5", "#FFF0A0"],
	["#7CE0B4", "#FFB85A", "#FF8EC0"],
] as const;
/**
 * Chance lifts each flake from the foot line by a part of the height: with 380 and 250 a chance of
 * 0.5 gives y 255. The sizes go round through 5, 7 and 9.
 */
const ash = (count: number, foot: number, height: number) =>
	strewn(count, (x, chance, i) => glow("#FFF3F0", x, foot - chance * height, 5 + (i % 3) * 2, undefined, 0.9));

/**
 * Ash comes last in the middle layer so that it drifts in front of the walls. On the ground, stubs
 * and rocks take turns, but the parity is swapped between the two rows: odd means stubs in the
 * upper row and a rock in the lower one. The size beside each choice tests the same parity and
 * must be swapped with it.
 */
export default backdrop({
	sky:
		sky("#5448AC #8E62C4@.2 #DC8CBC@.42 #FFC4AE@.6") +
		stars("#FFFFFF", 36, 180) +
		moon(1060, 150, 40, "#FFF3DC") +
		put(300, 140, cloud("#B486D4", "#9468C4"), 1.2) +
		put(790, 190, cloud("#E3A4CC", "#C084C8"), 1) +
		put(1390, 200, cloud("#E3A4CC", "#C084C8"), 1.1),
	far:
		behind(
			EVENING,
			0.42,
			put(540, 318, abbey("#8E7CC4", "#FFE9A0")) +
				put(1290, 326, abbey("#8E7CC4", "#FFE9A0"), 0.62) +
				hills("#8C80C8", 338, hill),
		) +
		behind(
			EVENING,
			0.26,
			[60, 290, 820, 980, 1130, 1460]
				.map((x, i) => put(x, 376, tree(i % 2 ? "#8E78CC" : "#A57CC4", "#7A5A8E"), 0.62 + (i % 3) * 0.12))
				.join("") + hills("#9A86D0", 370, [[6, 4]]),
		),
	mid: [
		hills("#A996D6", 392, [[4, 3]]),
		...[160, 660, 1150].map((x, i) => put(x, 394, ruin(STONE, glasses[i]), 1.05)),
		...[330, 500, 850, 990, 1330].map((x, i) => put(x, 394, stump("#C6B4E2", [92, 54, 110, 48, 84][i]))),
		...[410, 920, 1420].map((x) => put(x, 394, stubs("#FFF1E0"), 1.1)),
		...[30, 570, 780, 1250].map((x, i) => put(x, 400, bush(i % 2 ? "#8E86D8" : "#A582CC"), 0.75)),
		ash(26, 380, 250),
	].join(""),
	ground: [
		ground({
			land: "#B7A4E0 #7F70BC",
			brow: "#DDCBF6",
			dark: "#5E4E9C",
			path: "#EBDDF2 #CFBCE2",
			light: "#F9F0FA",
			mark: "#AE98CC",
			laid: joints("#B6A0D2", 15, 24),
			paved: true,
		}),
		...[80, 450, 870, 1260].map((x, i) => put(x, 416, i % 2 ? stubs("#FFF1E0") : rock("#B5A2DC"), i % 2 ? 0.62 : 0.7)),
		...[300, 700, 1090, 1420].map((x, i) =>
			put(x, 628 + (i % 2) * 14, i % 2 ? rock("#9C8ACC") : stubs("#FFF1E0"), i % 2 ? 0.8 : 0.7),
		),
		strewn(17, (x, chance, i) =>
			put(x, i % 2 ? 426 : 608 + chance * 38, tuft(i % 3 ? "#7A6CC0" : "#A78FDC"), 0.8 + chance * 0.3),
		),
	].join(""),
});
