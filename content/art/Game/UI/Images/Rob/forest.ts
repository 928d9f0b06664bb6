/*
 * Draws two places among trees, a hollow tree with hives and a mushroom house. Each is handed to
 * site as layers from back to front, with the shapes that light up and those that show activity
 * kept apart. Coordinates have the ground near y 0, and up is negative. The two results are merged
 * into one export, so their keys must differ.
 */
import { drips } from "../../../../../drawing/scenery/buildings";
import { arched, door, frameOf, round, site } from "../../../../../drawing/sites";
import { flat, huge, large, line, oval, puff, small } from "../../../../../rigs/kit/shapes";

const leaves = (fill: string, x: number, y: number, rx: number, ry: number, bumps: number) =>
	`<path class="s2" fill="${fill}" d="${puff(x, y, rx, ry, bumps)}"/>`;

/**
 * The origin is at the foot of the hive, and the cord reaches up to -58 before scaling.
 */
const hive = (x: number, y: number, size: number) =>
	`<g transform="translate(${x} ${y}) scale(${size})">${[
		line("#8A5E4E", 5, "M0 -40V-58"),
		large("#F6B63E", "M-30 0C-40 -24 -20 -44 0 -44C20 -44 40 -24 30 0Q0 12 -30 0Z"),
		line("#C47F22", 4, "M-33 -14Q0 -4 33 -14M-28 -30Q0 -22 28 -30", 0.75),
		flat("#6B3B2E", oval(0, -6, 9, 8)),
	].join("")}</g>`;

/**
 * Wings come first, so that the body covers where they join.
 */
const bee = (x: number, y: number) =>
	flat("#FFFFFF", oval(x - 3, y - 10, 6, 8) + oval(x + 7, y - 9, 5, 7), 0.95) +
	small("#FFD24A", oval(x, y, 11, 8)) +
	line("#4A2C3E", 4, `M${x - 3} ${y - 6}v12M${x + 4} ${y - 6}v12`);

/**
 * The hives follow the leaves, so their cords show in front of them. Lights repeat the places of
 * the openings: a hive at y -94 and size 0.95 has its hole at -94 - 6 × 0.95, about -100, which is
 * where its light is. Move both together, and likewise the window and its arch.
 */
const grove = site("grove", {
	parts: [
		small("#8E5A48", "M-122 4Q-112 -50 -120 -110H-88Q-94 -50 -82 4Z") + leaves("#58B85E", -104, -142, 58, 52, 9),
		small("#8E5A48", "M88 4Q98 -50 92 -104H124Q118 -50 130 4Z") + leaves("#4FAE62", 110, -132, 58, 50, 9),
		huge("#B5724A", "M-66 8Q-44 -40 -50 -160H50Q44 -40 70 8Q40 16 22 6Q0 16 -20 6Q-40 16 -66 8Z") +
			line("#8E5236", 5, "M-40 -20Q-32 -70 -38 -128M40 -74Q34 -100 38 -130", 0.55),
		leaves("#7BD05E", 0, -218, 118, 66, 12) +
			flat("#C6F08A", puff(-36, -246, 44, 20, 8), 0.55) +
			flat("#3E9A5A", oval(40, -216, 18, 8) + oval(-66, -208, 16, 7) + oval(80, -230, 12, 6), 0.45),
		large("#FFB52E", `${drips(-50, 50, -172, 34)}M-50 -171Q-54 -192 -30 -190Q0 -202 30 -190Q54 -192 50 -171Z`) +
			flat("#FFEFA8", `${oval(-28, -180, 11, 4.5)}${oval(26, -166, 4, 8)}`, 0.9),
		hive(-96, -94, 0.95),
		hive(104, -86, 0.85),
		door(-14, 4, 48, 68),
		frameOf(0, -94, 30, 36, "#FFE2B0"),
		line("#EFB06A", 7, "M42 8L56 -84M76 8L88 -84") + line("#EFB06A", 6, "M46 -16H80M50 -42H83M54 -68H86"),
	],
	lights: [arched(0, -94, 30, 36), round(-96, -100, 9), round(104, -91, 8)],
	busy: [bee(-62, -122), bee(-136, -76), bee(72, -112)],
});

/** White dots on a red cap. */
const dots = [
	[-78, -196, 22, 15],
	[-14, -238, 26, 17],
	[58, -214, 24, 18],
	[104, -168, 17, 12],
	[-52, -152, 13, 9],
	[-118, -158, 13, 10],
]
	.map(([x, y, rx, ry]) => small("#FFF6E6", oval(x, y, rx, ry)))
	.join("");

/**
 * The little mushroom comes first and stands behind the house. The dots share a layer with the cap
 * and must follow its shape. Each window has the same four numbers in its frame and its light. The
 * chimney is last, with a slanting foot that sits on the cap, and the puff floats just above its
 * top.
 */
const inn = site("inn", {
	parts: [
		small("#FFEBCB", "M92 6Q90 -20 98 -44H124Q130 -20 128 6Z") +
			large("#FF9A4A", "M74 -36Q78 -82 112 -84Q148 -80 150 -36Q112 -22 74 -36Z") +
			small("#FFF6E6", oval(102, -60, 9, 7) + oval(128, -52, 7, 6)),
		huge("#FFEBCB", "M-76 8Q-94 -70 -62 -156H62Q94 -70 76 8Q0 20 -76 8Z") +
			line("#E6C49A", 5, "M-50 -142Q-58 -124 -58 -112M50 -142Q58 -124 58 -112M0 -146V-130", 0.8),
		huge("#F2503F", "M-156 -134C-158 -216 -78 -282 0 -284C80 -282 160 -216 156 -134C108 -104 -108 -104 -156 -134Z") +
			dots +
			flat("#FFFFFF", "M-120 -200Q-84 -252 -26 -266Q-66 -238 -96 -190Q-108 -180 -120 -200Z", 0.3),
		line("#A8643C", 8, "M-74 -74H-128") +
			line("#A8643C", 4, "M-120 -74V-62M-92 -74V-62") +
			large("#EFB06A", "M-136 -62H-78V-24H-136Z") +
			flat(
				"#8E5236",
				"M-122 -50h20v14q0 6 -6 6h-8q-6 0 -6 -6ZM-102 -46h4q6 0 6 5q0 6 -8 6h-2v-3h2q4 0 4 -3q0 -2 -3 -2h-3Z",
			),
		door(0, 6, 52, 78, "#C4703C"),
		frameOf(-50, -72, 30, 38, "#C98A5A") + frameOf(50, -72, 30, 38, "#C98A5A"),
		frameOf(0, -142, 34, 40, "#FFE2B0"),
		small("#C98A5A", "M64 -236V-282H92V-222Z") + small("#E2A878", "M58 -290H98V-276H58Z"),
	],
	lights: [arched(-50, -72, 30, 38), arched(50, -72, 30, 38), arched(0, -142, 34, 40)],
	busy: [small("#F4EEFF", puff(84, -304, 15, 9, 6, 1.2))],
});

/** Places among trees. */
export default { ...grove, ...inn };
