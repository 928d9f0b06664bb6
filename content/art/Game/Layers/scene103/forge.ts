/*
 * Builds a glowing hall of pillars, furnaces and lava, and exports it as a backdrop of four
 * layers. The falls are painted before the arcade, which is hazed with HEAT and lies over them.
 * Pillars stand every 375 from 0, with furnaces and glows near the middle of the gaps between
 * them.
 */
import { arcade, banner, pillar } from "../../../../drawing/scenery/halls";
import { ground, hills, joints } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { glow, sky } from "../../../../drawing/scenery/sky";
import { rock } from "../../../../drawing/scenery/stones";
import { anvil, chandelier, furnace, lavaFall } from "../../../../drawing/scenery/works";

/** The hall of the dwarven king: fire falls from the walls, and crowns of candles hang over the anvils. */
const HEAT = "#FF9E6A";
/**
 * Used for the two furnaces; the arcade and the pillars carry their own colours.
 */
const STONE = "#B0687A";

/**
 * Chandeliers look up their size by index, so the four positions and the four sizes belong
 * together. Pillars and banners repeat one x list, and the banners come later to hang in front.
 * The lava falls need their own join because they are added to a string with a plus, which would
 * otherwise put commas between them.
 */
export default backdrop({
	sky: [
		sky("#5E3066 #93435F@.2 #D9644E@.42 #FF9E56@.6"),
		...[190, 565, 940, 1315].map((x) => glow("#FFC07A", x, 280, 220, 190, 0.55)),
		...[120, 500, 870, 1240].map((x, i) => put(x, -4, chandelier([70, 44, 84, 56][i]), 1.05)),
	].join(""),
	far:
		[281, 656, 1031, 1406].map((x) => put(x, 380, lavaFall(190, 46))).join("") +
		behind(HEAT, 0.3, arcade({ count: 8, top: 176, foot: 430, pier: 62, stone: "#A8607A #C4746E" })),
	mid: [
		hills("#C67A70", 392, []),
		...[0, 375, 750, 1125].map((x) => put(x, 394, pillar(232, "#D08A86"), 1.15)),
		...[0, 375, 750, 1125].map((x, i) => put(x, 226, banner(i % 2 ? "#4F86D8" : "#E0455E", "#FFE27A", 76), 0.9)),
		put(560, 396, furnace(STONE), 1.1),
		put(1310, 396, furnace(STONE), 1.1),
		...[140, 900].map((x) => put(x, 396, anvil("#8E9AC8"), 1.25)),
	].join(""),
	ground: [
		ground({
			land: "#D98A78 #9C5A70",
			brow: "#FFC09A",
			dark: "#6E3A5A",
			path: "#FBDDC0 #E8B998",
			light: "#FFEEDC",
			mark: "#D09A80",
			edge: "kerb",
			paved: true,
			laid: joints("#CC967E", 18, 30),
		}),
		...[90, 640, 1200].map((x) => put(x, 414, anvil("#9AA6D2"), 0.62)),
		...[330, 860, 1430].map((x, i) => put(x, 414, rock(i % 2 ? "#C47A7C" : "#D08A84"), 0.62)),
		...[200, 640, 1040, 1400].map((x, i) => put(x, 630 + (i % 2) * 14, rock(i % 2 ? "#A8627A" : "#B46E7E"), 0.8)),
		strewn(9, (x, chance) => glow("#FFB07A", x, 612 + chance * 36, 80, 12, 0.45)),
	].join(""),
});
