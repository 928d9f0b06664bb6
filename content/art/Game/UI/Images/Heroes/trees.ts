import { box, glow, gradient, picture } from "../../../../../drawing/picture";
import { drips, flame } from "../../../../../drawing/scenery/buildings";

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

const candle =
	light(TOP - 40) +
	gradient("wax", "#6A56B0", "#4E3E8E") +
	`<path fill="#3A2C66" d="M294 ${TOP - 50}h12v60h-12Z"/>` +
	`<path fill="url(#g-wax)" d="M60 ${TOP}q240 -36 480 0V${HEIGHT}H60Z"/>` +
	`<path fill="#8E7BD2" opacity=".3" d="M60 ${TOP}h44V${HEIGHT}h-44Z"/>` +
	`<path fill="#2E2258" opacity=".28" d="M470 ${TOP}h70V${HEIGHT}h-70Z"/>` +
	`<path fill="#7C68C4" d="${drips(50, 550, TOP, 70)}M50 ${TOP + 4}q250 -52 500 0Z"/>` +
	flame(300, TOP - 52, 3.4, ["#F79A45", "#FFE59A"]);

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

export default { candle: tall(candle), lantern: tall(lantern) };
