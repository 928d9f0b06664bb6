/*
 * Holds the short effects for digging: tiles that crumble, a pick's stroke, a drill at work, a
 * find and an explosion. Clips name their pictures by string, so the names must match the keys in
 * the same object, and the explosion works only because the shared blast pictures are spread in.
 * The drill has three drawings, each shown for 0.04 seconds, which fill its loop of 0.12 exactly.
 */
import { flat, large, line, oval, puff, small } from "../rigs/kit/shapes";
import { blast, blastPictures } from "./kit/blast";
import type { Effect, EffectPiece } from "./kit/effect";
import { coarse, fling, moved, pop } from "./kit/pieces";

/**
 * The light shape shares its upper corners with the dark one and leaves the lower side uncovered,
 * as a face in shadow. Light comes first here, while the function for dust below takes dark first.
 */
const lump = (light: string, dark: string) =>
	flat(dark, "M-19 6L-15 -13L3 -19L19 -6L13 13L-4 18Z") + flat(light, "M-15 -13L3 -19L19 -6L2 -2L-8 4Z");
const cloud = (dark: string, light: string) =>
	flat(dark, puff(0, 0, 30, 24, 8), 0.9) + flat(light, puff(-5, -6, 18, 13, 7), 0.9);

/** Turns of the drill's thread, a little further down in each picture, so that it seems to spin. */
const THREADS = [0, 1, 2];
/**
 * Draws four slanted bands across the drill, lower on the left than on the right, as on a screw.
 */
const thread = (turn: number) =>
	Array.from({ length: 4 }, (_, i) => {
		// Bands are 22 apart and each turn moves them by 7.3, about a third of that. Three turns
		// make 21.9, so going from the last picture back to the first looks like one more step
		// down.
		const y = -34 + i * 22 + turn * 7.3;
		// Half the width of a band: 30 down to the middle, then less toward the point. At y 32 it
		// is 30 - 10.88 = 19.12.
		const width = 30 - Math.max(0, y) * 0.34;
		return flat(
			"#7C8CC4",
			`M${-width} ${y + 8}Q0 ${y + 12} ${width} ${y - 6}L${width} ${y}Q0 ${y + 20} ${-width} ${y + 15}Z`,
		);
	}).join("");

/** Where the pieces of a tile come from. */
const PIECES = [
	[-34, -30, 1],
	[2, -36, 0.8],
	[34, -26, 1.1],
	[-30, 6, 1.2],
	[6, 0, 1.1],
	[38, 10, 0.8],
	[-20, 34, 0.8],
	[20, 36, 1],
] as const;

/** A tile breaks: its pieces start apart, turn and drop, and some dust goes up. */
function crumble(piece: string, dust: string, length: number): EffectPiece[] {
	// Dust comes before the lumps and so lies behind them, and it is gone after 0.7 of the length.
	// The lumps don't fade; they shrink to 0.6 of their size and vanish with the clip. Over half a
	// second, the first one goes from -34,-30 up to -57.8,-58 at 0.15 seconds, then falls to
	// -71.4,80. The turn grows with x, so lumps on the left roll one way and those on the right
	// the other.
	return [
		...[-36, 0, 38].map((x, i) => pop(dust, i === 1 ? 1.2 : 0.9, { x, y: i === 1 ? -12 : 20, length: length * 0.7 })),
		...PIECES.map(([x, y, size], i) =>
			moved(piece, [
				{ at: 0, x, y, size: size * 1.3, angle: i * 70 },
				{ at: length * 0.3, x: x * 1.7, y: y * 1.4 - 16, size: size * 1.2, angle: i * 70 + x * 2, ease: "out" },
				{ at: length, x: x * 2.1, y: y + 110, size: size * 0.6, angle: i * 70 + x * 6, ease: "in" },
			]),
		),
	];
}

/** What happens to the tiles of the mine, each 105 pixels wide, around their middles. */
export default {
	pictures: {
		...blastPictures,
		stone: lump("#C9CEF2", "#8086BC"),
		clod: lump("#E2A56C", "#A8663F"),
		grit: cloud("#9CA2D4", "#D5D9F5"),
		dirt: cloud("#C08A62", "#E8C49A"),
		gleam: flat("#FFFFFF", "M0 -20Q2.500 -2.500 20 0Q2.500 2.500 0 20Q-2.500 2.500 -20 0Q-2.500 -2.500 0 -20Z"),
		halo: coarse(
			'<circle r="52" fill="none" stroke="#FFE27A" stroke-width="9"/><circle r="52" fill="none" stroke="#FFFFFF" stroke-width="4"/>',
			0.7,
		),
		pick: {
			drawing:
				small("$wood", "M-6 -62H6L8 60Q0 66 -8 60Z") +
				small(
					"$steel",
					"M-62 -34C-40 -66 40 -66 62 -34C40 -48 20 -50 10 -46L8 -38H-8L-10 -46C-20 -50 -40 -48 -62 -34Z",
				),
			line: 4.2,
			scale: 0.9,
			colors: { wood: "#C98A4C #9A5A3C", steel: "#F4FBFF #A9C9F2" },
		},
		...Object.fromEntries(
			THREADS.map((turn) => [
				`drill${turn}`,
				{
					drawing:
						small("$wood", "M-44 -84H44Q50 -84 50 -77Q50 -70 44 -70H-44Q-50 -70 -50 -77Q-50 -84 -44 -84Z") +
						small("$steel", "M-10 -72H10V-40H-10Z") +
						large("$steel", "M-32 -44H32L26 -4L4 58Q0 64 -4 58L-26 -4Z") +
						thread(turn),
					line: 4.2,
					colors: { wood: "#E5546A #B0304C", steel: "#F4FBFF #B9CDEE" },
				},
			]),
		),
		spark: line("#FFE27A", 6, "M0 -12V12"),
		pebble: flat("#C9A27C", oval(0, 0, 7, 6)) + flat("#F0D8B4", oval(-2, -2, 3.5, 2.5)),
	},
	clips: {
		boom: { length: 0.5, pieces: blast(0.62, { length: 0.5 }) },
		stone2: { length: 0.5, pieces: crumble("stone", "grit", 0.5) },
		stone3: { length: 0.42, pieces: crumble("clod", "dirt", 0.42) },
		// the stroke lands after 0.06 seconds
		pick: {
			length: 0.22,
			pieces: [
				moved("pick", [
					{ at: 0, x: 62, y: -44, angle: 46 },
					{ at: 0.06, x: 40, y: 4, angle: -34, ease: "in" },
					{ at: 0.13, x: 42, y: 0, angle: -28 },
					{ at: 0.22, x: 58, y: -26, angle: 10, opacity: 0 },
				]),
				...fling("spark", { count: 5, reach: 44, pointed: true, x: -14, y: -8, at: 0.06, length: 0.14, size: 0.9 }),
			],
		},
		find: {
			length: 0.5,
			pieces: [
				pop("halo", 0.9, { length: 0.3, glows: true }),
				...fling("gleam", { count: 6, reach: 66, length: 0.5, size: 1.1, spin: 60, glows: true }),
			],
		},
		bit: {
			length: 0.12,
			loops: true,
			pieces: [
				...[-150, -118, -62, -30].map((angle, i) => {
					// A point on the way out from 0,40, near the tip of the drill, to a circle of
					// 78 pixels. The angles are below 0 and y points down, so pebbles fly up: at
					// -150 degrees the full way ends at about -67.5,1.
					const way = (share: number) => ({
						x: Math.cos((angle * Math.PI) / 180) * 78 * share,
						y: 40 + Math.sin((angle * Math.PI) / 180) * 78 * share,
					});
					// Every second pebble starts 0.03 seconds later, and both kinds take 0.09, so
					// the later ones end exactly with the loop and none is cut off.
					return moved("pebble", [
						{ at: i % 2 ? 0 : 0.03, ...way(0.25), size: 1.2 },
						{ at: i % 2 ? 0.09 : 0.12, ...way(1), size: 0.7 },
					]);
				}),
				...THREADS.map((turn) =>
					moved(`drill${turn}`, [
						{ at: turn * 0.04, x: turn === 1 ? 1.5 : -1.5 },
						{ at: (turn + 1) * 0.04, x: turn === 1 ? -1.5 : 1.5 },
					]),
				),
			],
		},
	},
} satisfies Effect;
