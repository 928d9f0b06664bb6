/*
 * Draws two wide pictures, a sunrise and a dusk march, and exports them by name. Each is a list of
 * scenery and a list of guests given to view, which shrinks the scenery, puts the guests over it
 * and frames the whole. The two lists therefore use different coordinates: scenery those of a
 * battle, guests those of the finished picture.
 */
import { INK } from "../../../../../drawing/colors";
import { standing } from "../../../../../drawing/guests";
import { picture } from "../../../../../drawing/picture";
import { candles, fence, house } from "../../../../../drawing/scenery/buildings";
import { flag, tent } from "../../../../../drawing/scenery/fair";
import { hills, type Wave } from "../../../../../drawing/scenery/land";
import { behind, put, withFills } from "../../../../../drawing/scenery/place";
import { bush, flower, tree, tuft } from "../../../../../drawing/scenery/plants";
import { cloud, garland, sky, stars, sun } from "../../../../../drawing/scenery/sky";
import { lampion } from "../../../../../drawing/scenery/things";
import { heroes } from "../../../../../rigs/heroes";
import { partners } from "../../../../../rigs/partners";

/**
 * With a zoom of 0.6 this shows scenery from x 0 to 1100.
 */
const WIDTH = 660;
/**
 * This shows scenery from y 70 down to about 427; what lies lower is cut off by the window.
 */
const HEIGHT = 214;
/** Scenery is drawn for the battle; here one stands further away. */
const ZOOM = 0.6;
/** Its uppermost line that is seen, and the whole of what is drawn. */
const TOP = 70;
/**
 * Handed to picture as its margin; it plays no part in the sums of view.
 */
const ROOM = 480;

/** A view of some place, with those who have come there. */
function view(scenery: readonly string[], guests: readonly string[]): string {
	// Transforms apply from right to left, so the scenery is first moved up by TOP and then
	// scaled: a sun at 640,282 lands at 384,127.2. Guests stay outside that group and keep their
	// own scale, yet inside the clip. The frame is painted last and outside the clip, and its
	// inset of 2 is half its stroke, so the line is not cut.
	return picture(
		WIDTH,
		HEIGHT,
		`<clipPath id="window"><rect width="${WIDTH}" height="${HEIGHT}" rx="24"/></clipPath><g clip-path="url(#window)">` +
			`<g transform="scale(${ZOOM}) translate(0 ${-TOP})">${withFills(scenery.join(""))}</g>${guests.join("")}</g>` +
			`<rect x="2" y="2" width="${WIDTH - 4}" height="${HEIGHT - 4}" rx="22" fill="none" stroke="${INK}" stroke-width="4"/>`,
		{ margin: ROOM },
	);
}

/**
 * The air of the morning picture: hills, candles and houses mix with it in shares of 0.5, 0.42 and
 * 0.2.
 */
const DAWN = "#FFD9B8";
/**
 * Does the same for the evening, with shares of 0.45, 0.46 and 0.24.
 */
const DUSK = "#8E6AC8";
/**
 * Seven colours, one for each lampion of the morning. The flags count to eight in theirs, so i % 7
 * brings index 7 back to the first.
 */
const GAY = ["#FF6E8A", "#FFB93C", "#4FB8F0", "#6CD07A", "#B07CF0", "#FF9A4A", "#F7F0FF"];
/**
 * Both pictures use this ridge, at 318 and at 322, so a change shows in the two of them.
 */
const rise: readonly Wave[] = [
	[20, 3, 0.1],
	[8, 5, 0.4],
];

/** Somebody has got up before the sun, and has brought seven lampions. */
const mornings = view(
	[
		sky("#6FA4F0 #BFC4F2@.12 #FFCFC0@.24 #FFE6A8@.4"),
		sun("#FFFBE2", 640, 282, 40, "#FFF3B8"),
		put(170, 150, cloud("#FFF3EA", "#F7C9D6"), 0.9),
		put(930, 170, cloud("#FFF3EA", "#F7C9D6"), 1),
		behind(DAWN, 0.5, hills("#9CCB8A", 318, rise)),
		candles(
			[
				[316, 66, 26],
				[372, 96, 34],
				[820, 84, 30],
			],
			{ y: 316, air: DAWN, share: 0.42 },
		),
		behind(DAWN, 0.2, [455, 540].map((x, i) => put(x, 352, house(i ? "#F0708E" : "#6C8BF5"), 0.8)).join("")),
		hills("#A6DE6C #6CC258", 348, [[7, 4]]),
		put(90, 362, tree("#7FC953"), 0.8),
		put(1010, 362, tree("#93CB4E"), 0.8),
		put(720, 372, fence(4, "#FFF3E4"), 0.9),
		put(620, 390, bush("#7BD15F"), 0.6),
		...[200, 410, 560, 860].map((x, i) => put(x, 404 + (i % 2) * 14, flower(GAY[i]!), 0.9)),
		...[130, 470, 690, 960].map((x) => put(x, 418, tuft("#58B850"), 0.9)),
		garland(74, 1.36, 34, { cord: "#7A4A6A", count: 7, thing: (i) => lampion(GAY[i % 7]!, 0.8) }),
	],
	[
		standing(heroes.wick!, "wick", { x: 122, y: 206, scale: 0.66 }),
		standing(partners.stag!, "stag", { x: 548, y: 206, scale: 0.6, turned: true }),
	],
);

/** Whoever finishes what the drummer asks for marches with him. */
const challenge = view(
	[
		sky("#3A2C8E #7A4FC0@.2 #E58AB8@.38 #FFC59A@.48"),
		stars("#FFF6D8", 60, 190),
		behind(DUSK, 0.45, hills("#6CA48A", 322, rise)),
		candles(
			[
				[80, 92, 32],
				[560, 70, 26],
				[1010, 104, 34],
			],
			{ y: 322, air: DUSK, share: 0.46 },
		),
		behind(DUSK, 0.24, [250, 700, 880].map((x, i) => put(x, 372, tent(GAY[i]!), 0.9)).join("")),
		hills("#8FC46A #5A9A58", 362, [[6, 4]]),
		...[40, 460, 1060].map((x, i) => put(x, 386, bush(i % 2 ? "#6CB85F" : "#5AA466"), 0.7)),
		...[300, 620, 820].map((x) => put(x, 412, tuft("#4E9A50"), 0.9)),
		garland(82, 2.7, 26, { cord: "#FFE9C4", count: 8, thing: (i) => flag(GAY[i % 7]!) }),
	],
	[
		standing(heroes.nettle!, "nettle", { x: 372, y: 204, scale: 0.56 }),
		standing(heroes.wick!, "wick", { x: 470, y: 206, scale: 0.6 }),
		standing(heroes.tam!, "tam", { x: 580, y: 207, scale: 0.7 }),
	],
);

/**
 * Both are finished strings or values by now, built once when the module loads, and their names
 * here become the keys.
 */
export default { mornings, challenge };
