/*
 * Puts together a sunset arena in four layers and exports the finished backdrop. Towers,
 * battlements and arcade are tinted towards EMBERS through behind, and the towers come first, so
 * that the wall is painted over them. What stands in the middle layer is mirrored around x 750:
 * gates at 375 and 1125, pillars at 80 and 1420, torches at 222 and 1278.
 */
import { arcade, banner, battlements, gate, pillar, snufferTower } from "../../../../drawing/scenery/halls";
import { ground, hills } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { cloud, glow, sky, sun } from "../../../../drawing/scenery/sky";
import { rock } from "../../../../drawing/scenery/stones";
import { torch } from "../../../../drawing/scenery/things";

/** Old Snuffer's arena under a red sky: doors of brass, and a torch for everyone he could not put out. */
const EMBERS = "#FFB48A";
/**
 * The wall takes its colour from here, but the odd rocks on the ground repeat the same value as a
 * literal and have to be changed by hand.
 */
const STONE = "#D98C7A";
/**
 * Shared by the towers, the gates and the torches.
 */
const BRASS = "#F2B33E";

/**
 * Banners repeat the x list of the pillars and add 52, so the pillar at 80 has its banner at 132;
 * move both lists together. A torch stands 153 to either side of its gate. Tower sizes run 86,
 * 112, 138 and then 86 again.
 */
export default backdrop({
	sky:
		sky("#B23A5E #E8605A@.2 #FF9C62@.38 #FFD08A@.56") +
		sun("#FFF0C0", 760, 214, 46, "#FFE0A0") +
		put(210, 150, cloud("#F58A6E", "#D45A62"), 1.3) +
		put(560, 110, cloud("#F58A6E", "#D45A62"), 0.9) +
		put(1080, 140, cloud("#F58A6E", "#D45A62"), 1.2) +
		put(1390, 210, cloud("#FFB07E", "#EE7A66"), 1),
	far:
		behind(
			EMBERS,
			0.55,
			[140, 520, 1010, 1330]
				.map((x, i) => put(x, 330, snufferTower(86 + (i % 3) * 26, "#B5637A", BRASS), 0.85))
				.join(""),
		) +
		behind(
			EMBERS,
			0.34,
			battlements(STONE, 286, 30) +
				arcade({ count: 15, top: 286, foot: 400, pier: 30, stone: STONE, inside: "#8E4466 #C4606A" }),
		),
	mid: [
		hills("#E0937A", 392, []),
		...[375, 1125].map((x) => put(x, 394, gate(BRASS, "#C46A6E"), 1.08)),
		...[80, 670, 830, 1420].map((x) => put(x, 394, pillar(150, "#E8A08A"))),
		...[80, 670, 830, 1420].map((x, i) => put(x + 52, 262, banner(i % 2 ? "#8A4FC8" : "#E0455E"))),
		...[222, 528, 972, 1278].map((x) => put(x, 396, torch(BRASS), 1.1)),
	].join(""),
	ground: [
		ground({
			land: "#EFAE8C #C97874",
			brow: "#FFD9AE",
			dark: "#9A5060",
			path: "#FFE0AE #F6C08A",
			light: "#FFF0CC",
			mark: "#E3A878",
			edge: "kerb",
		}),
		...[40, 440, 905, 1190].map((x, i) => put(x, 412, rock(i % 2 ? "#D98C7A" : "#E8A08A"), 0.6)),
		...[300, 720, 1150, 1460].map((x, i) => put(x, 632 + (i % 2) * 12, rock("#D98478"), 0.7)),
		strewn(7, (x, chance) => glow("#FFE0A0", x, 620 + chance * 30, 70, 12, 0.35)),
	].join(""),
});
