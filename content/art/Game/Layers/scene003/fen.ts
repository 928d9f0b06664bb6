/*
 * Paints a misty fen with huts, willows and water as four strings of SVG markup for backdrop. The
 * far layer stacks two groups, the more distant one mixed more strongly with the mist colour, and
 * lays a pale band over both. The middle layer sets huts and reeds at the water, and the ground
 * layer adds a paved path with puddles and lilies. Pieces later in a string cover earlier ones,
 * which decides what stands in front.
 */
import { hut, lantern } from "../../../../drawing/scenery/buildings";
import { band, ground, hills, joints, type Wave } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { flower, lily, reeds, tuft, willow } from "../../../../drawing/scenery/plants";
import { cloud, sky, sun } from "../../../../drawing/scenery/sky";
import { puddle } from "../../../../drawing/scenery/stones";

/** A green morning over still water: mist between the huts, lilies that have just opened. */
const MIST = "#E6F7E4";

const isles: readonly Wave[] = [
	[14, 3, 0.2],
	[8, 7, 0.1],
];
/**
 * One shape for two bands of mist, at 340 over the far layer and at 366 over the middle one. Each
 * band comes last in its layer, since it has to lie over the huts and trees.
 */
const veil: readonly Wave[] = [
	[7, 2, 0.3],
	[5, 5],
];

/**
 * The far huts stand at 366 and are joined before the level hill at 362, which therefore hides
 * their feet. Each streak of light on the water has a varying upper edge and a lower edge of 40:
 * with a chance of 0.5 it starts at y 376, runs 35 to the right and closes 5 left of its start, so
 * the ends are slanted. Lilies are joined after the puddles and sit within 20 of a puddle's
 * position; whoever moves a puddle must move its lily too. The scattered flowers use one parity
 * for both place and colour, so the white ones stand at the upper edge.
 */
export default backdrop({
	sky:
		sky("#7CCDD8 #BDEBDD@.25 #F2FBDC@.5 #DDF3D2") +
		sun("#FFFFF2", 560, 196, 42, "#FFFFFF") +
		put(250, 120, cloud("#FFFFFF", "#D2F0E4"), 1) +
		put(980, 170, cloud("#FFFFFF", "#D2F0E4"), 1.2) +
		put(1340, 110, cloud("#FFFFFF", "#D2F0E4"), 0.8),
	far:
		behind(
			MIST,
			0.6,
			hills("#8CC9A0", 330, isles) +
				[90, 210, 420, 830, 905, 1150, 1420]
					.map((x, i) => put(x, 336, willow("#6DBB86"), 0.75 + (i % 3) * 0.18))
					.join(""),
		) +
		behind(
			MIST,
			0.42,
			[310, 640, 1290].map((x, i) => put(x, 366, hut(["#E88A5A", "#8E7BD0", "#5AA7C8"][i]), 0.62)).join("") +
				hills("#7CC7B8", 362, []),
		) +
		band("#FFFFFF", 340, 24, veil, 0.6),
	mid: [
		hills("#9ADCC8 #56AFA6@.3 #3F9A98", 360, []),
		strewn(
			24,
			(x, chance) =>
				`<path fill="#DDF8EA" opacity=".6" d="M${Math.round(x)} ${366 + Math.round(chance * 20)}h${20 + Math.round(chance * 30)}v3h-40Z"/>`,
		),
		...[60, 500, 1120].map((x, i) => put(x, 386, willow(i % 2 ? "#86CC6C" : "#6CC07C"), 1.15)),
		put(260, 388, hut("#F0825C"), 1.1),
		put(760, 388, hut("#7C7BD8"), 1),
		put(860, 388, hut("#F0B04A"), 0.78),
		put(1330, 388, hut("#4FA9CC"), 1.1),
		put(630, 390, lantern("#FFC04A", "#8A5E4E", "#3E8F86"), 0.9),
		put(1000, 390, lantern("#FFC04A", "#8A5E4E", "#3E8F86"), 0.9),
		...[150, 395, 590, 960, 1215, 1440].map((x, i) =>
			put(x, 392, reeds(i % 2 ? "#7CC760" : "#5DB96C"), 0.9 + (i % 3) * 0.12),
		),
		band("#FFFFFF", 366, 16, veil, 0.4),
	].join(""),
	ground: [
		ground({
			land: "#A2DB78 #4FA97A",
			brow: "#D8F5A4",
			dark: "#4C8F6A",
			path: "#EFDDB4 #DCC08E",
			light: "#FBF0D2",
			mark: "#B98F62",
			paved: true,
			laid: joints("#B08A60", 34),
		}),
		...[120, 560, 1010, 1390].map((x, i) => put(x, 414, puddle("#7FD0C4", 56 + (i % 2) * 18))),
		...[130, 545, 1025].map((x, i) => put(x, 412, lily("#5FBE6C", i % 2 ? "#FFB3D1" : "#FFFFFF"), 0.8)),
		...[60, 330, 700, 840, 1190, 1460].map((x, i) => put(x, 424, reeds(i % 2 ? "#8ED264" : "#6CC36C"), 0.62)),
		...[190, 640, 900, 1290].map((x, i) => put(x, 628 + (i % 2) * 14, puddle("#6CC6BC", 84))),
		...[170, 660, 880, 1310].map((x, i) => put(x, 626 + (i % 2) * 14, lily("#7CCF6C", i % 2 ? "#FFFFFF" : "#FFB3D1"))),
		strewn(16, (x, chance, i) =>
			put(x, i % 2 ? 426 : 606 + chance * 36, tuft(i % 3 ? "#58B06C" : "#8BD06C"), 0.8 + chance * 0.3),
		),
		strewn(8, (x, chance, i) =>
			put(x + 60, i % 2 ? 424 : 610 + chance * 30, flower(["#FFF3A0", "#FFFFFF"][i % 2]), 0.9),
		),
	].join(""),
});
