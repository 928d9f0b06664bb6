import { picture } from "../../../../../drawing/picture";
import { house, lantern } from "../../../../../drawing/scenery/buildings";
import { stall } from "../../../../../drawing/scenery/fair";
import { hills } from "../../../../../drawing/scenery/land";
import { behind, put, withFills } from "../../../../../drawing/scenery/place";
import { bush, tree } from "../../../../../drawing/scenery/plants";
import { basket } from "../../../../../drawing/scenery/things";

const WIDTH = 750;
const HEIGHT = 380;
/** The paper of the page that it lies on. */
const PAPER = "#FFE9C4";

/** Under the goods, where they leave room: the street that the shop stands in. */
const street = [
	behind(
		PAPER,
		0.66,
		[
			put(90, 230, house("#F2704E"), 1.1),
			put(250, 226, tree("#7CC46A"), 1.1),
			put(420, 230, house("#6E8BF0"), 1.25),
			put(590, 228, tree("#7CC46A"), 1.2),
			put(700, 230, house("#F2A23E"), 1.05),
			hills("#B8DC8C #9CCB78", 224, [[10, 3, 0.2]]),
		].join(""),
	),
	behind(
		PAPER,
		0.4,
		[
			put(70, 302, stall("#F4609E", "#FFD24A"), 1.12),
			put(262, 304, lantern(), 1.05),
			put(400, 302, stall("#3F8FF0", "#F2704E"), 1.12),
			put(556, 304, lantern(), 1.05),
			put(690, 302, stall("#4FC23A", "#C79BFF"), 1.12),
			hills("#F2D9A0 #E4C184", 298, [[5, 4, 0.4]]),
		].join(""),
	),
	behind(
		PAPER,
		0.22,
		[
			put(30, 364, bush("#7CC46A"), 1.1),
			put(170, 366, basket(), 1.2),
			put(610, 366, basket("#FFD24A"), 1.2),
			put(720, 364, bush("#7CC46A"), 1.1),
			hills("#A8D67C #84BE62", 356, [[6, 4, 0.7]]),
		].join(""),
	),
];

/** The land is drawn all along its way, though only the beginning is seen. */
const window = `<clipPath id="window"><rect width="${WIDTH}" height="${HEIGHT}"/></clipPath>`;
const view = `${window}<g clip-path="url(#window)">${withFills(street.join(""))}</g>`;

export default { street: picture(WIDTH, HEIGHT, view, { margin: 760, density: 1, page: "street" }) };
