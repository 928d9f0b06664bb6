import { INK } from "../../../../../drawing/colors";
import { flatIcon } from "../../../../../drawing/emblem";
import { sparkle } from "../../../../../drawing/lights";
import { box, gradient, picture } from "../../../../../drawing/picture";
import { flat, large, line, oval, small } from "../../../../../rigs/kit/shapes";

const WIDTH = 700;
const HEIGHT = 660;
/** Where the grass is, and the cellar begins. */
const GROUND = 468;
/** Where rooms begin: side by side, and one above the other. */
const [LEFT, MIDDLE, RIGHT] = [34, 246, 458];
const [TOP, MAIN] = [152, 312];

const inked = (...parts: readonly string[]) => parts.map((part) => `<g class="ink">${part}</g>`).join("");
const thing = (name: string, x: number, y: number, size: number, angle = 0) =>
	inked(flatIcon(name, { x, y, size, angle }));

interface Room {
	readonly x: number;
	readonly y: number;
	readonly width?: number;
	readonly height?: number;
	/** Wallpaper, from above. */
	readonly wall: readonly [string, string];
	readonly floor: string;
}

/** A room without its front wall, as in a doll's house. */
function room(name: string, { x, y, width = 208, height = 152, wall, floor }: Room, furniture: string): string {
	return (
		gradient(name, ...wall) +
		box(x - 5, y - 5, width + 10, height + 10, 12, INK) +
		box(x, y, width, height, 8, `url(#g-${name})`) +
		flat(floor, `M${x} ${y + height - 26}h${width}v18q0 8 -8 8h${16 - width}q-8 0 -8 -8Z`) +
		flat("#FFFFFF", `M${x + 10} ${y + 5}h${width - 20}v4h${20 - width}Z`, 0.35) +
		furniture
	);
}

const stones = [
	[70, 560, 30],
	[150, 610, 22],
	[112, 520, 16],
	[560, 540, 26],
	[640, 600, 32],
	[520, 620, 18],
	[610, 512, 14],
]
	.map(
		([x, y, size]) =>
			flat("#9A6A58", oval(x!, y!, size!, size! * 0.72)) +
			flat("#B58470", oval(x! - 3, y! - 3, size! * 0.7, size! * 0.45)),
	)
	.join("");

const earth =
	gradient("earth", "#8A5A50", "#5C3A48") +
	`<path fill="url(#g-earth)" d="M0 ${GROUND + 12}H${WIDTH}V${HEIGHT - 26}Q${WIDTH} ${HEIGHT} ${WIDTH - 26} ${HEIGHT}H26Q0 ${HEIGHT} 0 ${HEIGHT - 26}Z"/>` +
	stones +
	flat(
		"#6FBF5A",
		`M0 ${GROUND}Q90 ${GROUND - 14} 200 ${GROUND}T420 ${GROUND}T700 ${GROUND - 4}V${GROUND + 24}Q600 ${GROUND + 36} 480 ${GROUND + 22}T220 ${GROUND + 26}T0 ${GROUND + 22}Z`,
	) +
	flat(
		"#97DA70",
		`M0 ${GROUND}Q90 ${GROUND - 14} 200 ${GROUND}T420 ${GROUND}T700 ${GROUND - 4}V${GROUND + 6}Q600 ${GROUND + 14} 420 ${GROUND + 8}T0 ${GROUND + 8}Z`,
	);

const roofs = inked(
	large("#6C7BE0", "M24 160L136 6L248 160Q136 134 24 160Z"),
	large("#E0566A", "M218 156L350 30L482 156Q350 130 218 156Z"),
	`${large("#8FB2F0", "M456 158C458 72 512 36 564 36S670 72 672 158Z")}${small("#3B4C9C", "M548 36H582L577 158H554Z")}`,
);

const drop = (x: number, way: 1 | -1) =>
	flat("#B8387A", `M${x} 152h${44 * way}q-4 66 ${-44 * way} 86Z`) +
	line("#FFD65C", 6, `M${x + 44 * way} 152q-4 66 ${-44 * way} 86`);

const night = [
	[484, 172, 0.35],
	[640, 180, 0.45],
	[540, 164, 0.25],
	[484, 250, 0.25],
	[600, 166, 0.2],
]
	.map(([x, y, size]) => sparkle(x!, y!, size!, "#FFF3B8"))
	.join("");

/** The house where relics feel at home: a room for each kind. Their places are in the middles of the rooms. */
const house = [
	earth,
	roofs,
	room(
		"belfry",
		{ x: LEFT, y: TOP, wall: ["#CFE0FF", "#8FA6E8"], floor: "#7A6AB8" },
		thing("bell", 38, 156, 50, 14) + thing("bell", 186, 156, 42, -14),
	),
	room("throne", { x: MIDDLE, y: TOP, wall: ["#F4A6C8", "#C8649E"], floor: "#8A3A78" }, drop(246, 1) + drop(454, -1)),
	room(
		"observatory",
		{ x: RIGHT, y: TOP, wall: ["#2E3A86", "#5C62B8"], floor: "#3A3270" },
		night + thing("ringed-planet", 608, 246, 48),
	),
	room(
		"garden",
		{ x: LEFT, y: MAIN, height: 160, wall: ["#BDEBFF", "#E2F8C8"], floor: "#7CC860" },
		thing("sunflower", 32, 388, 72) + thing("tulip", 190, 412, 44) + thing("butterfly", 188, 322, 34, 20),
	),
	room(
		"hearth",
		{ x: MIDDLE, y: MAIN, height: 160, wall: ["#FFD9A0", "#F2AE6A"], floor: "#B06A44" },
		thing("fire", 250, 404, 54) + thing("teapot", 402, 416, 46),
	),
	room(
		"workshop",
		{ x: RIGHT, y: MAIN, height: 160, wall: ["#C9E2C0", "#8FBF98"], floor: "#7A8A5A" },
		thing("gear", 468, 318, 44) + thing("toolbox", 612, 414, 48) + thing("hammer", 622, 320, 36),
	),
	room(
		"cellar",
		{ x: MIDDLE, y: 484, height: 154, wall: ["#8A78B8", "#5A4A88"], floor: "#43356E" },
		thing("amphora", 246, 572, 54) + thing("cheese-wedge", 406, 584, 42) + thing("spider-web", 418, 486, 36),
	),
	inked(flatIcon("old-key", { x: 66, y: 574, size: 38, angle: 40 })),
	inked(flatIcon("bone", { x: 570, y: 560, size: 40, angle: 10 })),
];

export default { house: picture(WIDTH, HEIGHT, house.join(""), { margin: 12 }) };
