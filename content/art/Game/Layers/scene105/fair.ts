/*
 * Lays out a fairground by day, from clouds and balloons down to flowers by the path, and exports
 * the backdrop. Two hazed groups make the distance: wooded hills at 0.5, then wheels and tents at
 * 0.34. Colours come from GAY by index, shifted from row to row so that the same order is not seen
 * twice.
 */
import { fence } from "../../../../drawing/scenery/buildings";
import { balloon, flag, stall, tent, wheel } from "../../../../drawing/scenery/fair";
import { ground, hills, type Wave } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { bush, flower, tree, tuft } from "../../../../drawing/scenery/plants";
import { cloud, garland, sky, sun } from "../../../../drawing/scenery/sky";

/** The best day of the year: tents in all colours, the big wheel, and balloons over the hills. */
const HAZE = "#D6F4F4";
/**
 * The wheels receive the whole list. Tents and stalls pick single colours, with the near tents
 * using the five in order.
 */
const GAY = ["#FF6E8A", "#FFB93C", "#4FB8F0", "#6CD07A", "#B07CF0"];

/**
 * Shapes the farthest ridge; the nearer hills have a single, simpler wave written in place.
 */
const hill: readonly Wave[] = [
	[18, 3, 0.1],
	[9, 4, 0.5],
];

/**
 * In the first far group the trees follow their hills and stand in front of them. In the second
 * the hills come last and cover the feet of wheels and tents, so the order must stay. A stall
 * never gets one colour twice, since its indexes are two apart: the first has 2 and 0. Tufts and
 * flowers alternate by index between a fixed back row and a looser front one, and the flowers are
 * moved 40 to the right to keep off the tufts.
 */
export default backdrop({
	sky: [
		sky("#46B4F5 #93DAFB@.24 #DDF7F6@.45 #FFF6D6@.62"),
		sun("#FFFDE8", 300, 150, 40, "#FFFFFF"),
		put(90, 210, cloud("#FFFFFF", "#CDEBFA"), 1),
		put(620, 120, cloud("#FFFFFF", "#CDEBFA"), 1.1),
		put(1150, 210, cloud("#FFFFFF", "#CDEBFA"), 1.2),
		put(520, 210, balloon("#FF7E8E"), 0.9),
		put(840, 150, balloon("#FFC23C"), 1.15),
		put(1340, 130, balloon("#8E8BF5"), 1),
	].join(""),
	far:
		behind(
			HAZE,
			0.5,
			hills("#8FD8A0", 334, hill) +
				strewn(10, (x, chance, i) => put(x, 346, tree(i % 2 ? "#5CC48A" : "#7CCF7A"), 0.42 + chance * 0.2)),
		) +
		behind(
			HAZE,
			0.34,
			put(420, 372, wheel("#8E7CE8", GAY), 0.94) +
				put(1170, 372, wheel("#F0708E", GAY), 0.78) +
				[130, 660, 830, 960, 1400].map((x, i) => put(x, 374, tent(GAY[(i + 2) % 5]), 0.56 + (i % 2) * 0.1)).join("") +
				hills("#8CDC8A", 368, [[6, 4]]),
		),
	mid: [
		hills("#9AE070 #74CC5C", 392, [[5, 3]]),
		...[60, 560, 760, 1040, 1330].map((x, i) => put(x, 396, tent(GAY[i]), [1.05, 1.1, 0.85, 1.1, 0.9][i])),
		...[225, 900, 1195].map((x, i) => put(x, 396, stall(GAY[(i + 2) % 5], GAY[i]), 1.05)),
		...[330, 660, 1440].map((x, i) => put(x, 400, bush(i % 2 ? "#7BD15F" : "#5CC46A"), 0.8)),
		garland(270, 5, 24, { cord: "#FFFFFF", count: 8, thing: (i) => flag(GAY[i % 5]) }),
	].join(""),
	ground: [
		ground({
			land: "#A6E46C #62C258",
			brow: "#D2F79A",
			dark: "#58A84A",
			path: "#FCE8B8 #F4CF94",
			light: "#FFF6D8",
			mark: "#E6C084",
		}),
		...[150, 700, 1230].map((x) => put(x, 414, fence(5, "#FFF3E4"))),
		strewn(16, (x, chance, i) =>
			put(x, i % 2 ? 424 : 604 + chance * 40, tuft(i % 3 ? "#58B850" : "#86D860"), 0.8 + chance * 0.3),
		),
		strewn(17, (x, chance, i) =>
			put(x + 40, i % 2 ? 422 : 608 + chance * 40, flower(["#FFFFFF", "#FFB3D1", "#FFF0A0", "#C9B6FF"][i % 4]), 0.95),
		),
	].join(""),
});
