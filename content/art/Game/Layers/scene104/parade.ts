/*
 * Draws a town at night in festive dress and exports it as a four-layer backdrop. Fireworks sit in
 * the sky layer, so the roofs of the later layers cover them where they meet. One list of colours,
 * GAY, serves stalls, flags, lampions and confetti, each stepping through it in its own way.
 */
import { candles, house, lantern } from "../../../../drawing/scenery/buildings";
import { firework, flag, stall } from "../../../../drawing/scenery/fair";
import { ground, hills, joints } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { garland, sky, stars } from "../../../../drawing/scenery/sky";
import { lampion } from "../../../../drawing/scenery/things";
import { oval } from "../../../../rigs/kit/shapes";

/** The whole town is up: lampions over the street, confetti on it, and fireworks behind the roofs. */
const NIGHT = "#7F8CE6";
/**
 * Five long, and the remainders below say 5 outright, so a sixth colour would go unused until they
 * are changed too.
 */
const GAY = ["#FF6E8A", "#FFC93C", "#5FD0F2", "#7CE08A", "#C48BFF"];

/**
 * The near houses read colour and size by index, six of each for six positions. Lampions step
 * through GAY by two, giving 0, 2, 4, 1, which keeps neighbours from matching the flags' order. A
 * stall pairs its colour with the next one in the list.
 */
export default backdrop({
	sky: [
		sky("#2E3A96 #4A5CC0@.22 #7F84DC@.42 #F0A8C4@.62"),
		stars("#FFFFFF", 50, 240),
		put(250, 170, firework("#FF9AB8", 56)),
		put(690, 130, firework("#FFE27A", 66)),
		put(1010, 190, firework("#7CE8D8", 46)),
		put(1340, 140, firework("#C9A8FF", 60)),
	].join(""),
	far:
		candles(
			[
				[130, 64, 36],
				[470, 98, 40],
				[880, 132, 44],
				[1250, 74, 36],
			],
			{ y: 330, air: NIGHT, share: 0.42 },
		) +
		behind(
			NIGHT,
			0.42,
			strewn(14, (x, chance, i) =>
				put(x, 372, house(["#C86A8E", "#5F7CD0", "#8E6ACC"][i % 3], "#C9B8E2", "#FFE27A"), 0.8 + chance * 0.3),
			),
		) +
		behind(NIGHT, 0.35, hills("#6E74CC", 372, [])),
	mid: [
		hills("#8A8CD8", 392, []),
		...[70, 250, 590, 770, 1100, 1290].map((x, i) =>
			put(
				x,
				394,
				house(
					["#F0647C", "#4F8CE8", "#F29A4A", "#8E6AE0", "#3FB0A8", "#F0647C"][i],
					i % 2 ? "#FFE6CC" : "#FFF1DC",
					"#FFD65C",
				),
				[1.3, 1.1, 1.25, 1.35, 1.2, 1.3][i],
			),
		),
		...[425, 935, 1440].map((x, i) => put(x, 396, stall(GAY[i], GAY[(i + 1) % 5]), 1.1)),
		garland(236, 5, 24, { cord: "#5A5AA8", count: 7, thing: (i) => flag(GAY[i % 5]) }),
		garland(282, 4, 26, { cord: "#5A5AA8", count: 4, thing: (i) => lampion(GAY[(i * 2) % 5], 0.85) }),
	].join(""),
	ground: [
		ground({
			land: "#A3A4E6 #6E70C0",
			brow: "#D0CEFF",
			dark: "#4A4A9C",
			path: "#EAE2F6 #CBC2E8",
			light: "#FAF4FF",
			mark: "#AEA6D8",
			edge: "kerb",
			paved: true,
			laid: joints("#B4ABDC", 25, 12),
		}),
		...[180, 680, 1180].map((x) => put(x, 414, lantern("#FFC04A", "#7A6AB0", "#F0647C"), 0.66)),
		strewn(60, (x, chance, i) => {
			// Confetti falls in three bands, taken in turn. With a chance of 0.5 the heights are
			// 415, 502 and 626.
			const y = [408 + chance * 14, 452 + chance * 100, 600 + chance * 52][i % 3];
			// The clamp holds the middle of a piece between 10 and 1490, so an x of 3 becomes 10.
			// The middle band is fainter than the other two. As 3 and 5 share no factor, fifteen
			// pieces in a row bring every colour to every band once.
			return `<path fill="${GAY[i % 5]}" opacity="${i % 3 === 1 ? 0.55 : 0.95}" d="${oval(Math.min(1490, Math.max(10, x)), y, 5, 3)}"/>`;
		}),
	].join(""),
});
