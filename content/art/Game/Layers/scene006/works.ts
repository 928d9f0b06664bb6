/*
 * Paints a lamp works under an orange sky as four strings of SVG markup for backdrop. Chimneys
 * stand farthest back, saw-toothed roofs come before them with less smoke mixed in, and pipes,
 * bulbs and cogs fill the middle layer in clear colours. The ground is paved and edged with a
 * kerb, with lanterns, baskets and loose cogs along it.
 */
import { lantern } from "../../../../drawing/scenery/buildings";
import { ground, hills, joints } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { cloud, glow, sky, sun } from "../../../../drawing/scenery/sky";
import { basket } from "../../../../drawing/scenery/things";
import { bulb, chimney, cog, pipes, sawRoofs } from "../../../../drawing/scenery/works";

/** Where all lamps come from: copper and brick under orange smoke, and every lamp is tried out first. */
const SMOKE = "#FFD9A0";
/**
 * Used for the upper row of pipes and for three of the four bulbs; the lower pipes and the
 * remaining bulb are pink, so that they stand apart.
 */
const COPPER = "#E8875A";
const BRASS = "#F2B848";

/**
 * The six chimney heights are matched to the six positions by index, so add to both lists
 * together. The cogs are listed as x, y and size, and y plus size comes to between 392 and 402: a
 * larger cog needs a smaller y to keep near the ground line at 392. They are joined after the
 * pipes and so turn up in front of them, brass on odd indexes and orange on even ones.
 */
export default backdrop({
	sky:
		sky("#D9745E #F79E62@.2 #FFCB82@.42 #FFEBB8@.62") +
		sun("#FFF6D0", 420, 190, 42, "#FFEFB8") +
		put(150, 120, cloud("#F9B98C", "#E8936E"), 1.3) +
		put(700, 140, cloud("#F9B98C", "#E8936E"), 1.1) +
		put(1010, 100, cloud("#F9B98C", "#E8936E"), 0.9) +
		put(1300, 170, cloud("#FFD0A0", "#F2A67A"), 1.3),
	far:
		behind(
			SMOKE,
			0.5,
			[90, 270, 610, 820, 1090, 1390]
				.map((x, i) => put(x, 340, chimney([150, 104, 170, 96, 140, 116][i], "#B5606A", "#FFE9CE")))
				.join(""),
		) + behind(SMOKE, 0.36, sawRoofs("#B8706E", "#FFE27A", 330, 10)),
	mid: [
		hills("#D98C68", 392, []),
		pipes(COPPER, 346, 20, 12),
		pipes("#C9708A", 374, 13, 9),
		...[170, 920].map((x) => put(x, 394, bulb(COPPER), 1.12)),
		put(560, 394, bulb("#C9708A", "#FFD27A"), 0.88),
		put(1290, 394, bulb(COPPER, "#FFE27A"), 0.92),
		...[
			[345, 340, 52],
			[425, 366, 36],
			[735, 352, 44],
			[1095, 338, 56],
			[1180, 368, 34],
			[1440, 350, 46],
		].map(([x, y, size], i) => put(x, y, cog(size, i % 2 ? BRASS : "#F08E62"))),
	].join(""),
	ground: [
		ground({
			land: "#E8A078 #B86E6C",
			brow: "#FFCFA0",
			dark: "#8A4A5A",
			path: "#FBE6C8 #EBC9A0",
			light: "#FFF4DE",
			mark: "#D9AE86",
			edge: "kerb",
			paved: true,
			laid: joints("#CC9C78", 20, 10),
		}),
		...[60, 660, 1240].map((x) => put(x, 414, lantern("#FFC04A", "#8A5E6E", "#C9708A"), 0.62)),
		...[260, 830, 1420].map((x) => put(x, 416, basket("#FFE27A", "#B8707A"), 0.9)),
		...[480, 1040].map((x) => put(x, 404, cog(17, BRASS))),
		...[120, 590, 960, 1340].map((x, i) => put(x, 626 + (i % 2) * 16, cog(i % 2 ? 20 : 15, i % 2 ? BRASS : "#E08A70"))),
		strewn(7, (x, chance) => glow("#FFD9A0", x, 614 + chance * 34, 80, 12, 0.4)),
	].join(""),
});
