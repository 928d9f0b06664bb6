import { box, glow, gradient, picture } from "../../../../../drawing/picture";
import { drips, flame } from "../../../../../drawing/scenery/buildings";
import { flat, oval } from "../../../../../rigs/kit/shapes";

/*
 * What the masteries grow on: a candle for all, a lantern for those who have been through the fire. Dim, so that the nodes
 * stand out; the middle is stretched to the height of the tree.
 */
const WIDTH = 600;
const HEIGHT = 420;
const TOP = 210;

const light = (y: number) =>
	glow("light", [0, "#FFD27A", 0.55], [0.5, "#FF9A4A", 0.16], [1, "#FF9A4A", 0]) +
	`<circle cx="300" cy="${y}" r="200" fill="url(#g-light)"/>`;

/** The candle's wax between its edges, lit from the left. */
const EDGE = { left: 60, right: 540 };
const wax = (from: number, to: number) =>
	flat("#5A48A2", `M${EDGE.left} ${from}H${EDGE.right}V${to}H${EDGE.left}Z`) +
	flat("#8E7BD2", `M${EDGE.left} ${from}h26V${to}h-26Z`, 0.75) +
	flat("#7664BE", `M${EDGE.left + 26} ${from}h34V${to}h-34Z`, 0.5) +
	flat("#3A2C74", `M${EDGE.right - 66} ${from}h66V${to}h-66Z`, 0.45) +
	flat("#2E2258", `M${EDGE.right - 24} ${from}h24V${to}h-24Z`, 0.5);

/** Wax that has run down and set: a thread that ends in a drop. */
function run(x: number, from: number, length: number, width: number): string {
	const [half, to] = [width / 2, from + length];
	const drop = `M${x} ${from}C${x + 3} ${from + length * 0.45} ${x + half} ${to - width * 1.2} ${x + half} ${to}a${half} ${half} 0 0 1 ${-width} 0C${x - half} ${to - width * 1.2} ${x - 3} ${from + length * 0.45} ${x} ${from}Z`;
	return (
		`<g transform="translate(5 4)">${flat("#2E2258", drop, 0.4)}</g>` +
		flat("#8674CC", drop) +
		flat("#B3A4EC", oval(x - half * 0.4, to - 2, width * 0.13, width * 0.28), 0.8)
	);
}

/** A stretch of the candle that follows itself for as long as the tree is high. */
const DRIPS = 260;
const shaft = picture(
	WIDTH,
	DRIPS,
	wax(0, DRIPS) + run(64, 16, 150, 36) + run(102, 70, 96, 24) + run(536, 108, 128, 34) + run(500, 40, 74, 22),
	{
		bleed: "all",
	},
);

const candle =
	glow("light", [0, "#FFFFFF", 0.75], [0.3, "#FFF0C8", 0.42], [0.65, "#FFB45A", 0.14], [1, "#FF9A4A", 0]) +
	`<circle cx="300" cy="${TOP - 70}" r="230" fill="url(#g-light)"/>` +
	flat("#2E2258", `M294 ${TOP - 52}h12v64h-12Z`) +
	wax(TOP, TOP + 110) +
	flat("#43358A", `${drips(EDGE.left - 8, EDGE.right + 8, TOP + 8, 84)}M52 ${TOP + 12}q248 -52 496 0Z`, 0.55) +
	flat("#9C8BE0", `${drips(EDGE.left - 10, EDGE.right + 10, TOP, 78)}M50 ${TOP + 4}q250 -56 500 0Z`) +
	flat("#C4B6F4", `M74 ${TOP - 6}q226 -40 452 0q-226 26 -452 0Z`, 0.8) +
	flat("#6A58B4", `M190 ${TOP - 10}q110 -20 220 0q-110 16 -220 0Z`) +
	flame(300, TOP - 52, 3.6, ["#FF9A3A", "#FFF0B0"]);

const lantern =
	light(TOP + 30) +
	gradient("roof", "#7A68BC", "#55449A") +
	'<path fill="none" stroke="#7A68BC" stroke-width="16" d="M264 66a36 36 0 0 1 72 0"/>' +
	`<path fill="url(#g-roof)" d="M40 ${TOP}Q90 100 250 74H350Q510 100 560 ${TOP}Z"/>` +
	box(24, TOP - 8, WIDTH - 48, 30, 15, "#8E7BD2") +
	`<path fill="#574598" opacity=".8" d="M60 ${TOP + 20}H540V${HEIGHT}H60Z"/>` +
	box(52, TOP + 20, 22, HEIGHT - TOP - 20, 0, "#7A68BC") +
	box(526, TOP + 20, 22, HEIGHT - TOP - 20, 0, "#7A68BC");

const tall = (drawing: string) => picture(WIDTH, HEIGHT, drawing, { slice: [TOP + 110, 0, 20, 0], bleed: "all" });

export default {
	candle: picture(WIDTH, TOP + 110, candle, { bleed: "all" }),
	"candle-shaft": shaft,
	lantern: tall(lantern),
};
