/*
 * Paints a snowy mountain pass, some of its peaks burning like candles, as four strings of SVG
 * markup for backdrop. One list of peaks is used twice, for the mountains and then for the flames
 * on the burning ones. Mountains and far firs are mixed with the frost colour, but the flames
 * stand outside that mix and keep their full glow. Firs, lanterns and crystals follow in front,
 * and soft white light closes the ground.
 */
import { flame, lantern } from "../../../../drawing/scenery/buildings";
import { ground, hills, type Wave } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { fir } from "../../../../drawing/scenery/plants";
import { cloud, glow, sky, sun } from "../../../../drawing/scenery/sky";
import { crystals, peak, rock } from "../../../../drawing/scenery/stones";

/** A cold blue day between mountains that drip like candles; the tallest have never gone out. */
const FROST = "#D3ECFF";
const SNOW = "#FFFFFF";

const drift: readonly Wave[] = [
	[12, 2, 0.3],
	[7, 5, 0.1],
];
/**
 * The x, width and height shape the mountain, and burns decides whether it also gets a flame.
 * Since the flame finds its summit from the same height, a peak can be moved or resized here
 * alone.
 */
const peaks = [
	{ x: 130, width: 420, height: 190, burns: false },
	{ x: 420, width: 500, height: 236, burns: true },
	{ x: 760, width: 400, height: 176, burns: false },
	{ x: 1060, width: 520, height: 250, burns: true },
	{ x: 1350, width: 420, height: 200, burns: false },
];
const icy = ["#5FC8FF", "#E6FAFF"] as const;

/**
 * The ten firs of the middle layer go twice through five sizes, so neighbours differ. Near the
 * lower edge the parity of i chooses height, drawing and size together: even means crystals at 628
 * with 0.45, odd means a rock at 644 with 0.8. The three choices have to stay in step. The last
 * glows grow as they sink: a chance of 0.5 gives y 628 and a size of 80.
 */
export default backdrop({
	sky:
		sky("#3F93EA #8FCDF8@.22 #D6F0FF@.45 #F3FBFF@.62") +
		sun("#FFFFFF", 730, 150, 34, "#FFFFFF") +
		put(200, 130, cloud("#FFFFFF", "#CDE6FA"), 1.1) +
		put(930, 110, cloud("#FFFFFF", "#CDE6FA"), 0.8) +
		put(1280, 160, cloud("#FFFFFF", "#CDE6FA"), 1.1),
	far:
		behind(
			FROST,
			0.36,
			peaks.map(({ x, width, height }) => put(x, 374, peak(width, height, "#8FA8E8", SNOW))).join(""),
		) +
		peaks
			.filter(({ burns }) => burns)
			.map(({ x, height }) => {
				const top = 374 - height * 1.02;
				return (
					glow("#FFE08A", x, top - 14, 62, undefined, 0.8) + put(x, top + 1, { reach: 14, drawing: flame(0, 0, 1.15) })
				);
			})
			.join("") +
		behind(
			FROST,
			0.4,
			strewn(17, (x, chance, i) => put(x, 372, fir(i % 2 ? "#5BA8B8" : "#4F93B4", SNOW), 0.5 + chance * 0.2)) +
				hills("#E9F5FF", 366, drift),
		),
	mid: [
		hills("#FFFFFF #D5E8FA", 388, [[6, 3, 0.2]]),
		...[40, 190, 330, 560, 690, 880, 1010, 1200, 1330, 1440].map((x, i) =>
			put(x, 396, fir(i % 3 ? "#3F9FA8" : "#4F8FC0", SNOW), [1.2, 0.85, 1.05, 1.25, 0.8][i % 5]),
		),
		...[260, 780, 1100].map((x) => put(x, 394, lantern(icy[0], "#7C8CC8", "#A9D8F8"), 1.1)),
		...[450, 940].map((x) => put(x, 396, crystals("#7CCBF8"), 1)),
	].join(""),
	ground: [
		ground({
			land: "#FFFFFF #C6DDF6",
			brow: "#FFFFFF",
			dark: "#7FA6DC",
			path: "#D5E4F8 #B4CCEE",
			light: "#ECF4FF",
			mark: "#9DB9E4",
			edge: "drifts",
		}),
		...[110, 480, 900, 1290].map((x, i) => put(x, 418, rock(i % 2 ? "#A5B8E6" : "#B6C8EE"), 0.7)),
		...[300, 720, 1120, 1440].map((x) => put(x, 418, crystals("#8FD8FA"), 0.4)),
		...[150, 620, 1010, 1370].map((x, i) =>
			put(x, 628 + (i % 2) * 16, i % 2 ? rock("#A9BFEA") : crystals("#8FD8FA"), i % 2 ? 0.8 : 0.45),
		),
		strewn(9, (x, chance) => glow("#FFFFFF", x, 606 + chance * 44, 60 + chance * 40, 10, 0.9)),
	].join(""),
});
