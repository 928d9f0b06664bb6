/*
 * Fills a golden vault with pillars, pigs, chests and coins, layer by layer, and exports the
 * backdrop. The big pieces follow a step of 375: pillars begin at 0, while the glows, pigs and
 * large heaps stand near the middle of the gaps. Smaller money is spread by strewn, whose callback
 * gets a position, a chance and an index.
 */
import { arcade, pillar } from "../../../../drawing/scenery/halls";
import { ground, hills, joints } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { garland, glow, sky } from "../../../../drawing/scenery/sky";
import { lampion } from "../../../../drawing/scenery/things";
import { chest, coins, heap, pig } from "../../../../drawing/scenery/treasure";

/** Deep under the bank: golden arches, warm light, and more money than anybody needs. */
const SHINE = "#FFD48A";

/**
 * The far heaps leave strewn's x aside for their place: index 0 stands at 94 and index 7 at
 * 1406.5, in even steps of 187.5. That x merely varies their size. For the coins, i % 3 + 1 runs
 * through 1, 2, 3, and the cast is needed because TypeScript sees a sum as a plain number.
 */
export default backdrop({
	sky:
		sky("#7A3E86 #B4527E@.2 #EE8A5E@.42 #FFC36E@.6") +
		[190, 565, 940, 1315].map((x) => glow("#FFE9A8", x, 260, 230, 190, 0.75)).join("") +
		garland(-20, 4, 70, {
			cord: "#FFD27A",
			count: 3,
			// The remainder keeps the index inside the three colours however far i runs: 4 gives
			// index 1.
			thing: (i) => lampion(["#FFC04A", "#FF9A4A", "#FFDE6A"][i % 3], 1.2),
		}),
	far: behind(
		SHINE,
		0.38,
		arcade({ count: 8, top: 158, foot: 420, pier: 44, stone: "#E89A4A #F2B45C" }) +
			strewn(8, (x, _, i) => put(i * 187.5 + 94, 392, heap(60), 0.9 + (x % 3) * 0.1)),
	),
	mid: [
		hills("#F0B45E", 392, []),
		...[0, 375, 750, 1125].map((x) => put(x, 394, pillar(250, "#FFDB9A"), 1.05)),
		put(190, 396, pig("#FF9DB0"), 1.15),
		put(940, 396, pig("#FFAE9A"), 1.15),
		put(560, 396, heap(96), 1.1),
		put(1310, 396, heap(104), 1.1),
		...[80, 300, 470, 655, 830, 1050, 1210, 1420].map((x, i) =>
			put(x, 396, i % 2 ? chest("#B85A4A") : heap(44), i % 2 ? 0.9 : 0.85),
		),
	].join(""),
	ground: [
		ground({
			land: "#F2A65E #C46E4A",
			brow: "#FFDFA0",
			dark: "#8E4A4A",
			path: "#FFF0CE #FADCA6",
			light: "#FFFBEA",
			mark: "#E9BE80",
			edge: "kerb",
			paved: true,
			laid: joints("#E0B070", 16, 60),
		}),
		strewn(15, (x, chance, i) => put(x, 418 - (i % 2) * 8, coins(((i % 3) + 1) as 1 | 2 | 3), 0.8 + chance * 0.3)),
		strewn(11, (x, chance, i) => put(x + 40, 612 + chance * 40, coins(((i % 3) + 1) as 1 | 2 | 3), 0.9 + chance * 0.3)),
	].join(""),
});
