/*
 * Builds two pictures: a round stage before a town, and a strip of sky with clouds and a garland.
 * Town, lights, flowers and platform are strings that the scene joins from back to front, and
 * withFills then takes the scene as a whole. MIDDLE and FLOOR are shared by the platform, the
 * ground and the light behind, so that they move together.
 */
import { INK } from "../../../../../drawing/colors";
import { rays, sparkle } from "../../../../../drawing/lights";
import { box, picture } from "../../../../../drawing/picture";
import { candles, house, lantern } from "../../../../../drawing/scenery/buildings";
import { flag } from "../../../../../drawing/scenery/fair";
import { hills } from "../../../../../drawing/scenery/land";
import { behind, put, withFills } from "../../../../../drawing/scenery/place";
import { bush, flower, tree } from "../../../../../drawing/scenery/plants";
import { cloud, garland } from "../../../../../drawing/scenery/sky";
import { flat, oval } from "../../../../../rigs/kit/shapes";

/** Where heroes present themselves: a round stage before the town, as wide as a page. On tall screens its sky is higher. */
const WIDTH = 710;
const HEIGHT = 560;
/** What lies above stretches: there is nothing but clear sky. */
const CLEAR = 44;
const BLUE = "#5CB2F0";
const MIDDLE = WIDTH / 2;
/** Where their feet stand. */
const FLOOR = 446;
const HAZE = "#DDF1FF";

/**
 * Taken by i % FLAGS.length, so index 5 gets the first colour again.
 */
const FLAGS = ["#FF7AA8", "#FFD166", "#7BD88F", "#7FB8FF", "#B98CF0"];

/**
 * From back to front, with less haze the nearer things are: 0.5 for the far hills, then 0.42, 0.2
 * and none.
 */
const town =
	behind(HAZE, 0.5, hills("#9FDB8A #82C878", 330, [[22, 5, 0.1]])) +
	candles(
		[
			[150, 118, 40],
			[222, 66, 28],
			[502, 84, 32],
			[572, 142, 44],
		],
		{ y: 336, air: HAZE, share: 0.42 },
	) +
	behind(HAZE, 0.2, put(96, 392, house("#E8705A"), 0.9) + put(622, 392, house("#5E8BE8"), 0.9)) +
	hills("#A8E070 #74C257", 388, [[9, 6, 0.3]]) +
	put(84, 410, tree("#6CC25A"), 1) +
	put(626, 410, tree("#7FC953"), 1) +
	put(196, 410, bush("#6CC25A"), 0.8) +
	put(522, 412, bush("#7BCB58"), 0.9);

const lights = put(150, 476, lantern(), 1.2) + put(WIDTH - 150, 476, lantern(), 1.2);
/**
 * Even indices are cream and odd ones pink, so each side has one of both.
 */
const flowers = [40, 152, 560, 664].map((x, i) => put(x, 530, flower(i % 2 ? "#FFB0D4" : "#FFF1D6"), 0.9)).join("");

/**
 * Painted from the ground up. The wall's upper edge is a straight line at FLOOR, and the oval top
 * has to come later to cover it.
 */
const platform =
	flat("#4E9A4E", oval(MIDDLE, FLOOR + 34, 196, 34), 0.45) +
	`<g class="ink">${flat("#B5693C", `M${MIDDLE - 176} ${FLOOR}V${FLOOR + 22}a176 34 0 0 0 352 0V${FLOOR}Z`)}</g>` +
	flat("#FFC94A", `M${MIDDLE - 176} ${FLOOR + 4}v8a176 34 0 0 0 352 0v-8a176 34 0 0 1 -352 0Z`) +
	flat("#FFE9C4 #F2C58A", oval(MIDDLE, FLOOR, 176, 34)) +
	flat("#E3AE70", `${oval(MIDDLE, FLOOR, 150, 27)}${oval(MIDDLE, FLOOR, 144, 25)}`, 0.5) +
	flat("~#FFFFFF", oval(MIDDLE, FLOOR, 120, 22), 0.7);

/**
 * The clearing lies over rays and glow: 44 / 200 = 0.22 of its height is solid blue, then it fades
 * out at y 200. Without it the rays would run into the rows that stretch. The ground follows the
 * town and covers its foot.
 */
const scene =
	flat(`${BLUE} ${BLUE}@.1 #A9DCF8@.4 #FFF0CF@.66`, `M0 0H${WIDTH}V${HEIGHT}H0Z`) +
	rays(MIDDLE, 290, 620, 18, 0.2) +
	flat("~#FFFFFF", oval(MIDDLE, 290, 330, 290 - CLEAR), 0.75) +
	`<linearGradient id="clearing" x2="0" y2="1"><stop offset="${CLEAR / 200}" stop-color="${BLUE}"/><stop offset="1" stop-color="${BLUE}" stop-opacity="0"/></linearGradient>` +
	`<path fill="url(#clearing)" d="M0 0H${WIDTH}V200H0Z"/>` +
	town +
	flat("#8ED65E #5EB34A", `M0 ${FLOOR - 16}Q${MIDDLE} ${FLOOR - 50} ${WIDTH} ${FLOOR - 16}V${HEIGHT}H0Z`) +
	lights +
	flowers +
	platform +
	sparkle(196, 200, 0.7, "#fff", 0.9) +
	sparkle(520, 150, 0.9, "#fff", 0.9) +
	sparkle(490, 320, 0.5, "#fff", 0.9);

/**
 * With the edges taken from the top clockwise, slice is 40, 36, 516 and 36, which leaves the rows
 * from 40 to 44 to stretch in height. The sides of 36 keep the corners of radius 34 whole. The sky
 * is 10 narrower than the stage, as wide as the window inside its frame.
 */
export default {
	stage: picture(
		WIDTH,
		HEIGHT,
		box(0, 0, WIDTH, HEIGHT, 34, INK) +
			`<clipPath id="window"><rect x="5" y="5" width="${WIDTH - 10}" height="${HEIGHT - 10}" rx="29"/></clipPath>` +
			`<g clip-path="url(#window)">${withFills(scene)}</g>`,
		{ bleed: "all", slice: [CLEAR - 4, 36, HEIGHT - CLEAR, 36] },
	),
	sky: picture(
		WIDTH - 10,
		190,
		put(165, 96, cloud("#FFFFFF", "#CFE8FA"), 0.9) +
			put(551, 136, cloud("#FFFFFF", "#CFE8FA"), 0.75) +
			garland(27, 1500 / 350, 24, { cord: "#FFF1D6", count: 8, thing: (i) => flag(FLAGS[i % FLAGS.length]!) }),
		{ bleed: "left right" },
	),
};
