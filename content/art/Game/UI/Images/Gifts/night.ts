/*
 * Paints one picture of 600 by 320 units: a dusk sky with stars and a moon, and three lit towers
 * between hills. The scene is a list of SVG strings joined in order, so a later entry covers an
 * earlier one. Gradients and glows stand at its head and are used by id further down, the lamp's
 * glow by each tower.
 */
import { INK } from "../../../../../drawing/colors";
import { sparkle } from "../../../../../drawing/lights";
import { box, glow, gradient, picture } from "../../../../../drawing/picture";

const WIDTH = 600;
const HEIGHT = 320;

/**
 * Each entry is x, y and size, in the order in which the scene takes them apart.
 */
const STARS = [
	[54, 46, 0.4],
	[112, 92, 0.25],
	[168, 38, 0.3],
	[236, 74, 0.2],
	[330, 30, 0.35],
	[392, 82, 0.22],
	[452, 120, 0.3],
	[560, 128, 0.26],
	[196, 128, 0.2],
	[286, 118, 0.24],
	[530, 40, 0.2],
];

/** A tower whose roof is a flame; hills hide its foot. */
const candle = (x: number, y: number, height: number) =>
	`<circle cx="${x + 17}" cy="${y - height - 14}" r="46" fill="url(#g-lamp)"/>` +
	`<path fill="#5A3FA8" d="M${x} ${y}Q${x} ${y - height} ${x + 5} ${y - height}H${x + 29}Q${x + 34} ${y - height} ${x + 34} ${y}Z"/>` +
	`<path fill="#FFD65C" d="M${x + 17} ${y - height - 34}Q${x + 29} ${y - height - 18} ${x + 26} ${y - height - 9}Q${x + 23} ${y - height - 2} ${x + 17} ${y - height - 2}Q${x + 8} ${y - height - 3} ${x + 8} ${y - height - 11}Q${x + 9} ${y - height - 20} ${x + 17} ${y - height - 34}Z"/>` +
	box(x + 11, y - height + 24, 12, 18, 6, "#FFD65C", 0.85);

/**
 * The window is clipped 5 units inside the ink box, which leaves a frame of that width; its radius
 * of 25 is the box's 30 less 5, so both curves run parallel. The group opened after the box is
 * closed by the last entry, and whatever should stay inside the frame belongs between them. The
 * towers end at y 262 and need the next hill painted after them, as it hides their feet.
 */
const scene = [
	gradient("sky", "#2A2068", "#5B3FA8", "#C05FA6", "#FF9E7A"),
	glow("lamp", [0, "#FFD65C", 0.6], [0.5, "#FFD65C", 0.2], [1, "#FFD65C", 0]),
	glow("moon", [0, "#FFF3C4", 0.75], [0.4, "#FFF3C4", 0.25], [1, "#FFF3C4", 0]),
	`<clipPath id="g-window"><rect x="5" y="5" width="${WIDTH - 10}" height="${HEIGHT - 10}" rx="25"/></clipPath>`,
	box(0, 0, WIDTH, HEIGHT, 30, INK),
	'<g clip-path="url(#g-window)">',
	box(0, 0, WIDTH, HEIGHT, 0, "url(#g-sky)"),
	STARS.map(([x, y, size]) => sparkle(x, y, size, "#FFF8DE", 0.9)).join(""),
	'<circle cx="484" cy="74" r="96" fill="url(#g-moon)"/><circle cx="484" cy="74" r="34" fill="#FFF3C4"/>',
	'<circle cx="474" cy="66" r="6" fill="#F2DC9A"/><circle cx="494" cy="86" r="8" fill="#F2DC9A"/>',
	'<path fill="#8A4FA8" d="M0 214Q90 168 190 204T400 196T600 210V320H0Z"/>',
	candle(62, 262, 96) + candle(114, 262, 76) + candle(508, 262, 84),
	'<path fill="#4E3A9A" d="M0 252Q120 214 250 240T480 236T600 246V320H0Z"/>',
	'<path fill="#3A2C7E" d="M0 286Q150 262 300 268T600 284V320H0Z"/>',
	"</g>",
];

/** The land asleep, for the chest that was filled meanwhile. */
export default { night: picture(WIDTH, HEIGHT, scene.join(""), { bleed: "all" }) };
