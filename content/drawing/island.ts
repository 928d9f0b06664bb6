/*
 * Builds the picture of the island as one string of layers, put together while the module loads.
 * The point lists for coast, river and roads serve twice: layers are painted from them, and isFree
 * measures against them to keep plants off water, roads and building sites. The sites come from
 * buildings with y turned over, because y grows downwards here. Layers are joined from back to
 * front, so their order decides what covers what.
 */
import { mix } from "../rigs/kit/colors";
import { flat, line, oval, puff, soft } from "../rigs/kit/shapes";
import { buildings } from "../world";
import { lantern } from "./scenery/buildings";
import type { Piece } from "./scenery/place";
import { bush, fir, flower, tree, tuft } from "./scenery/plants";
import { rock } from "./scenery/stones";

/*
 * The island on which heroes look after buildings, in the evening. Everything is drawn in the land's own places: 0,0 is
 * its middle, y counts downwards. Roads lead to where `buildings` has its places.
 */

type Point = readonly [x: number, y: number];

const COAST: readonly Point[] = [
	[-330, 985],
	[-500, 930],
	[-640, 800],
	[-590, 640],
	[-655, 470],
	[-600, 290],
	[-640, 90],
	[-590, -110],
	[-650, -310],
	[-590, -500],
	[-630, -700],
	[-500, -880],
	[-270, -930],
	[-60, -900],
	[170, -960],
	[400, -900],
	[580, -790],
	[630, -600],
	[580, -420],
	[650, -220],
	[600, -20],
	[655, 190],
	[600, 370],
	[650, 570],
	[610, 760],
	[480, 900],
	[320, 930],
	[200, 1000],
	[60, 940],
	[-130, 1010],
];

/** Where buildings stand: clear ground. */
const SITES = buildings.map(({ at: [x, y] }): Point => [x, -y]);

const RIVER: readonly Point[] = [
	[-238, -572],
	[-240, -470],
	[-270, -330],
	[-232, -120],
	[-222, 60],
	[-280, 240],
	[-236, 420],
	[-90, 570],
	[40, 680],
	[110, 860],
	[120, 1080],
];

/**
 * The later roads each begin at a point of an earlier one, such as 170,220 or 20,560, which makes
 * the junctions. Bridges are set by hand in island, so moving a road or RIVER at a crossing means
 * moving the bridge too.
 */
const ROADS: readonly (readonly Point[])[] = [
	[
		[-545, 820],
		[-440, 780],
		[-320, 730],
		[-210, 690],
		[-110, 625],
		[20, 560],
		[170, 590],
		[290, 650],
		[400, 630],
		[500, 560],
		[500, 400],
		[430, 260],
		[320, 165],
		[170, 220],
		[40, 310],
		[-90, 300],
	],
	[
		[170, 220],
		[100, 60],
		[-60, -20],
		[-210, 10],
		[-360, -10],
	],
	[
		[100, 60],
		[70, -140],
		[-50, -300],
		[60, -250],
		[200, -300],
		[310, -370],
	],
	[
		[20, 560],
		[45, 700],
		[50, 800],
	],
];

const GRASS = "#5DB887";
const DEEP = "#3C9688";

/**
 * Grows about 0,0 first and shifts afterwards, so dx and dy aren't scaled: 100,200 with dy -14 and
 * grow 0.95 becomes 95,176.
 */
const moved = (points: readonly Point[], dx: number, dy: number, grow = 1): Point[] =>
	points.map(([x, y]) => [x * grow + dx, y * grow + dy]);
const shape = (points: readonly Point[]) => soft(...points);

/** An open, soft line through points. */
function way(points: readonly Point[]): string {
	const [first, ...rest] = points;
	const middle = ([x, y]: Point, [u, v]: Point) => `${(x + u) / 2} ${(y + v) / 2}`;
	// Inner points only pull the line: each is the control point of a curve that ends halfway to
	// the next point, which keeps the joints smooth. The points 0,0 then 10,0 then 10,10 give a
	// curve to 10,5 and a straight end to 10,10.
	const bends = rest.slice(0, -1).map((point, i) => `Q${point} ${middle(point, rest[i + 1])}`);
	return `M${first}${bends.join("")}L${rest.at(-1)}`;
}

const sea = [
	flat("#456ACB", shape(moved(COAST, 0, 20, 1.17))),
	flat("#5590E2", shape(moved(COAST, 0, 28, 1.09))),
	flat("#9ADCF7", shape(moved(COAST, 0, 38, 1.025))),
	waves(),
].join("");

/**
 * The same outline shifted down by 42 and 28 shows as bands below the southern shore, like a cliff
 * under the sand. The two greens lie 6 apart, which leaves a darker rim at the lower edge.
 */
const soil = [
	flat("#5A4484", shape(moved(COAST, 0, 42))),
	flat("#8A6590", shape(moved(COAST, 0, 28))),
	flat("#F2D6A6", shape(COAST)),
	flat("#2F8A80", shape(moved(COAST, 0, -8, 0.95)), 0.4),
	flat(`${GRASS} ${DEEP}`, shape(moved(COAST, 0, -14, 0.95))),
].join("");

/** Meadows and heaths of other greens. */
const regions = [
	flat(
		"#7FD07A",
		shape([
			[-560, 640],
			[-420, 480],
			[-200, 520],
			[-80, 700],
			[-210, 860],
			[-450, 850],
		]),
		0.7,
	),
	flat("#8CD98A", oval(310, 70, 270, 180), 0.5),
	flat(
		"#4FA878",
		shape([
			[-290, 150],
			[-60, 70],
			[110, 200],
			[60, 390],
			[-150, 430],
			[-300, 330],
		]),
		0.8,
	),
	flat(
		"#B3A9C9",
		shape([
			[200, 470],
			[380, 400],
			[580, 440],
			[590, 640],
			[470, 780],
			[270, 730],
		]),
		0.75,
	),
	flat("#6FC7A8", oval(-370, -40, 210, 150), 0.6),
].join("");

const river = [
	line("#2F7F86", 92, way(RIVER), 0.55),
	line("#C9EFE0", 74, way(RIVER), 0.7),
	line("#4FA8EE", 62, way(RIVER)),
	line("#8FD4FF", 15, way(moved(RIVER, -12, 0)), 0.7),
].join("");

/** A mountain whose foot is `width` wide. Its snow runs down like wax. */
function mountain(x: number, y: number, width: number, height: number, stone: string): string {
	const at = (dx: number, dy: number) => `${Math.round(x + dx * width)} ${Math.round(y - dy * height)}`;
	const side = (sign: 1 | -1) => `${at(0.3 * sign, 0.36)} ${at(0.12 * sign, 0.86)}`;
	const right = `Q${at(0.02, 1.1)} ${at(0.12, 0.86)}Q${at(0.3, 0.36)} ${at(0.5, 0)}`;
	// The snow repeats the summit curve of the stone, so both must change together or bare stone
	// would show above it.
	return [
		flat(stone, `M${at(-0.5, 0)}Q${side(-1)}${right}Q${at(0, -0.16)} ${at(-0.5, 0)}Z`),
		flat(
			mix(stone, "#3B2A7A", 0.25),
			`M${at(0.1, 0.8)}Q${at(0.3, 0.34)} ${at(0.5, 0)}Q${at(0.3, -0.08)} ${at(0.1, -0.08)}Q${at(0.24, 0.3)} ${at(0.06, 0.6)}Z`,
			0.7,
		),
		flat(
			"#FFFFFF",
			`M${at(-0.235, 0.56)}Q${at(-0.16, 0.74)} ${at(-0.12, 0.86)}Q${at(0.02, 1.1)} ${at(0.12, 0.86)}Q${at(0.16, 0.72)} ${at(0.23, 0.56)}Q${at(0.2, 0.44)} ${at(0.15, 0.58)}Q${at(0.1, 0.3)} ${at(0.05, 0.54)}Q${at(0, 0.38)} ${at(-0.05, 0.58)}Q${at(-0.1, 0.36)} ${at(-0.14, 0.56)}Q${at(-0.2, 0.42)} ${at(-0.235, 0.56)}Z`,
		),
	].join("");
}

const mountains = [
	mountain(-20, -650, 440, 330, "#9A8FC4"),
	mountain(380, -610, 400, 290, "#9488BE"),
	mountain(-400, -610, 380, 270, "#9488BE"),
	mountain(190, -600, 380, 270, "#A99FD0"),
	mountain(-230, -590, 330, 230, "#A99FD0"),
	flat(
		"#58B287",
		shape([
			[-585, -570],
			[-420, -645],
			[-300, -590],
			[-170, -612],
			[0, -588],
			[160, -622],
			[330, -582],
			[500, -625],
			[590, -560],
			[590, -480],
			[-585, -480],
		]),
	),
	flat("#8FD4FF #4FA8EE", "M-243 -706Q-232 -712 -222 -706L-200 -560H-272Z"),
	flat("#FFFFFF", "M-240 -700L-252 -570H-244ZM-228 -700L-222 -570H-214Z", 0.7),
].join("");

/**
 * Each colour is laid for the whole network before the next, narrower one. Done road by road, the
 * edge of one road would cut across the middle of another at the junctions.
 */
const roads = (["#3A7F78", "#D9A878", "#F3D8A4"] as const)
	.map((color, i) =>
		ROADS.map((road) => line(color, [64, 54, 42][i], way(i ? road : moved(road, 4, 7)), i ? 1 : 0.35)).join(""),
	)
	.join("");

/** Planks across the river. */
const bridge = (x: number, y: number, angle: number) => {
	const planks = Array.from({ length: 8 }, (_, i) => `M${-63 + i * 18} -26V26`).join("");
	return `<g transform="translate(${x} ${y}) rotate(${angle})">${flat("#3B2A6A", "M-74 -22H74V44H-74Z", 0.25)}${line("#C98A5A", 15, planks)}${line("#8E5A4A", 8, "M-76 -30H76M-76 30H76")}${line("#E8B884", 4, "M-76 -33H76", 0.8)}</g>`;
};

/** Glints on the water around the island. */
function waves(): string {
	const glints = Array.from({ length: 46 }, (_, i) => {
		const [x, y] = COAST[i % COAST.length];
		const away = 1.13 + dice(i, 7) * 0.16;
		return `M${Math.round(x * away - 16)} ${Math.round(y * away + 30)}q9 -9 18 0q9 -9 18 0`;
	});
	return line("#BFE6FF", 4, glints.join(""), 0.55);
}

/** A pier with a boat at its end. */
const harbour = [
	flat("#2B3F9A", "M-694 850H-520V874H-694Z", 0.25),
	line("#8E5A4A", 10, "M-682 838V870M-634 838V870M-586 838V870"),
	flat("#C98A5A", "M-696 808H-520V844H-696Z"),
	flat("#E8B884", "M-696 808H-520V816H-696Z"),
	line("#9A6248", 3.5, "M-672 810V842M-648 810V842M-624 810V842M-600 810V842M-576 810V842M-552 810V842", 0.7),
].join("");

const clearings = SITES.map(([x, y]) => flat("#EAD29A", oval(x, y - 4, 168, 46), 0.45)).join("");

const stand = (x: number, y: number, { drawing }: Piece, scale = 1) =>
	`<g transform="translate(${Math.round(x)} ${Math.round(y)}) scale(${scale})">${drawing}</g>`;

/** What grows at a place, by what the land there is like. */
function growthAt(x: number, y: number, chance: number): Piece {
	// The first match wins, so the north has to be tested before y < 0, which would swallow it.
	if (y < -430) return chance < 0.7 ? fir("#4F93A0", "#F4F6FF") : rock("#A79BC6");
	if (x > 240 && y > 380) return chance < 0.5 ? rock("#B9B0D2") : fir("#3F9488");
	if (y < 0) return chance < 0.6 ? fir("#358F86") : tree("#5CB98A");
	// One chance picks both the kind and the colour, and each thirtieth moves on by one colour:
	// 0.45 gives 13.5, so 13, so the second.
	if (chance < 0.55) return tree(["#59B779", "#6FC96F", "#46A67E"][Math.floor(chance * 30) % 3]);
	return chance < 0.85 ? fir("#3A9A80") : bush("#56B37A");
}

/**
 * A flatness above 1 makes height count more, so a limit becomes a flat oval: 66 with flatness 1.5
 * reaches 66 sideways but 44 up and down.
 */
const distance = ([x, y]: Point, [u, v]: Point, flatness = 1) => Math.hypot(x - u, (y - v) * flatness);

/** Free of buildings, roads and water, and not on the beach. */
function isFree(point: Point, room: number): boolean {
	// Tests five spots on each straight leg; points[i] is its start because slice(1) shifted the
	// ends by one. A leg of 200 is tested every 50, so reach has to stay well above 25 or plants
	// could slip in between.
	const along = (points: readonly Point[], reach: number) =>
		points
			.slice(1)
			.every((end, i) =>
				[0, 0.25, 0.5, 0.75, 1].every(
					(share) =>
						distance(point, [
							points[i][0] + (end[0] - points[i][0]) * share,
							points[i][1] + (end[1] - points[i][1]) * share,
						]) > reach,
				),
			);
	const [x, y] = point;
	// A building blocks more ground above its foot than below, since it rises towards smaller y:
	// with room 34 that is 187 to each side, 300 up and 94 down. The northern limit wavers between
	// -520 and -610, so the woods don't end in a straight line.
	return (
		SITES.every(([u, v]) => Math.abs(x - u) > 170 + room / 2 || y < v - 300 || y > v + 60 + room) &&
		ROADS.every((road) => along(road, 34 + room)) &&
		along(RIVER, 50 + room) &&
		distance(point, [50, 770], 2.2) > 230 &&
		y > -520 - 90 * dice(Math.round(x), 6) &&
		isInland(point)
	);
}

/** Within the coast drawn a little smaller. */
function isInland([x, y]: Point): boolean {
	const coast = moved(COAST, 0, -10, 0.9);
	let inside = false;
	for (const [i, [u, v]] of coast.entries()) {
		const [s, t] = coast[(i + 1) % coast.length];
		// Counts the coast's edges to the right of the point; an odd number means inside. An edge
		// counts only when its ends lie on different sides of y, so t - v can't be zero. For the
		// edge 0,0 to 10,20 and the point 3,10 the crossing is at 5, right of 3.
		if (v > y !== t > y && x < ((s - u) * (y - v)) / (t - v) + u) inside = !inside;
	}
	return inside;
}

/** Chance that is the same in every build. */
function dice(i: number, salt: number): number {
	// Keeps what follows the point of a large sine, so results run from 0 up to but not including
	// 1. Each use has its own salt; sharing one would tie, say, size to place.
	const value = Math.sin(i * 127.1 + salt * 311.7) * 43758.5453;
	return value - Math.floor(value);
}

/** Woods, rocks and flowers, from back to front. */
function growth(): string {
	const spots: { x: number; y: number; drawing: string }[] = [];
	const taken: Point[] = [];
	// These are tries, not plants: a place that isn't free or lies too close to an earlier one is
	// dropped. Earlier tries win, so a changed limit can rearrange what comes after.
	for (let i = 0; i < 1500; i++) {
		const [x, y] = [(dice(i, 1) - 0.5) * 1320, (dice(i, 2) - 0.5) * 1960];
		const isLow = i % 4 === 0;
		const room = isLow ? 6 : 34;
		if (!isFree([x, y], room) || taken.some((other) => distance(other, [x, y], 1.5) < (isLow ? 40 : 66))) continue;
		taken.push([x, y]);
		const low = dice(i, 3) < 0.5 ? tuft(mix(GRASS, "#D8F59A", 0.4)) : flower(["#FFB0D4", "#FFF6E6", "#FFE27A"][i % 3]);
		const scale = (isLow ? 1.1 : 0.72) + dice(i, 4) * 0.25;
		spots.push({ x, y, drawing: stand(x, y, isLow ? low : growthAt(x, y, dice(i, 5)), Math.round(scale * 100) / 100) });
	}
	// Lamps are set by hand without isFree, and join spots before the sorting by y so that plants
	// nearer the viewer cover them.
	const lamps: Point[] = [
		[-200, 640],
		[220, 560],
		[548, 380],
		[110, 170],
		[-100, -50],
		[150, -320],
		[-480, 740],
	];
	for (const [x, y] of lamps) spots.push({ x, y, drawing: stand(x, y, lantern("#FFC85A"), 0.8) });
	return spots
		.sort((a, b) => a.y - b.y)
		.map(({ drawing }) => drawing)
		.join("");
}

/**
 * Has to match the outline of the top green in soil, or the mountains would be cut off beside the
 * meadow's edge.
 */
const MEADOW = moved(COAST, 0, -14, 0.95);
/** What ends at the water, and what ends at the beach. */
const edges = `<clipPath id="coast"><path d="${shape(COAST)}"/></clipPath><clipPath id="meadow"><path d="${shape(MEADOW)}"/></clipPath>`;

export const island = [
	sea,
	soil,
	regions,
	edges,
	`<g clip-path="url(#meadow)">${mountains}</g>`,
	`<g clip-path="url(#coast)">${river}</g>`,
	flat("#FFFFFF", puff(-236, -566, 40, 12, 9), 0.95),
	clearings,
	roads,
	harbour,
	bridge(-66, 592, -24),
	bridge(-222, 6, 4),
	growth(),
].join("");
