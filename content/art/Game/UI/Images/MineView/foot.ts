import { picture } from "../../../../../drawing/picture";
import { lantern } from "../../../../../drawing/scenery/buildings";
import { hills } from "../../../../../drawing/scenery/land";
import { behind, put, withFills } from "../../../../../drawing/scenery/place";
import { mushroom } from "../../../../../drawing/scenery/plants";
import { crystals, rock, stalagmite } from "../../../../../drawing/scenery/stones";
import { chest } from "../../../../../drawing/scenery/treasure";

const WIDTH = 750;
const HEIGHT = 360;
/** The paper of the page that it lies on. */
const PAPER = "#FFE9C4";

/** Under the doors, on phones that are long enough to show it. */
const cave = [
	behind(
		PAPER,
		0.72,
		[40, 250, 520, 700].map((x, i) => put(x, 170, stalagmite("#9A86D8"), 1.3 + (i % 2) * 0.6)).join("") +
			hills("#9A86D8", 160, [[14, 4, 0.1]]),
	),
	behind(
		PAPER,
		0.5,
		[
			...[150, 610].map((x, i) => put(x, 236, crystals(["#5FE0F2", "#FF9AD0"][i]), 1.25)),
			put(400, 236, mushroom("#7CB4FF", "#F2FFFF", "#E3E0FF"), 1.1),
			hills("#8C76D0 #6E5AB8", 232, [[10, 6, 0.4]]),
		].join(""),
	),
	behind(
		PAPER,
		0.26,
		[
			put(70, 312, lantern(), 1.1),
			put(330, 316, rock("#A394E0"), 1.1),
			put(520, 316, chest(), 1.1),
			put(690, 314, crystals("#7CF0B4"), 1),
			hills("#7C68C8 #5E46A8", 306, [[8, 4, 0.7]]),
		].join(""),
	),
];

/** The land is drawn all along its way, though only the beginning is seen. */
const window = `<clipPath id="window"><rect width="${WIDTH}" height="${HEIGHT}"/></clipPath>`;
const view = `${window}<g clip-path="url(#window)">${withFills(cave.join(""))}</g>`;

export default { foot: picture(WIDTH, HEIGHT, view, { margin: 760, density: 1, page: "foot" }) };
