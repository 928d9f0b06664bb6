/*
 * Makes an explosion of any size and length out of one fixed pattern. The pieces name their
 * pictures by string, so an effect that uses the pattern must also take in the pictures exported
 * here. Size stretches places, reach and drawings alike, while length alone sets the pace.
 */
import { flat, puff } from "../../rigs/kit/shapes";
import type { EffectPicture, EffectPiece } from "./effect";
import { coarse, fling, moved } from "./pieces";

/**
 * The lighter shape is smaller and sits up and to the left, which leaves a dark rim mostly below
 * and to the right.
 */
const cloud = (dark: string, light: string) => flat(dark, puff(0, 0, 34, 31, 8)) + flat(light, puff(-6, -7, 22, 19, 7));

/**
 * Drawn around 0,0 because it is used twice: the white copy at 0.74 leaves a yellow rim on all
 * sides.
 */
const FLASH =
	"M0 -120L16 -44L70 -84L44 -24L122 -6L48 20L84 74L22 44L4 122L-16 46L-76 80L-44 20L-120 4L-46 -20L-78 -82L-18 -44Z";

/** What every explosion is made of. */
export const blastPictures: Record<string, string | EffectPicture> = {
	flash: coarse(`${flat("#FFE27A", FLASH)}<g transform="scale(0.74)">${flat("#FFFFFF", FLASH)}</g>`),
	fireball: coarse(
		flat("#F4572E", puff(0, 0, 66, 62, 11)) +
			flat("#FF9A2E", puff(-5, -6, 53, 49, 10)) +
			flat("#FFE27A", puff(-9, -10, 36, 33, 9)) +
			flat("#FFFFFF", puff(-11, -12, 20, 18, 7)),
		0.7,
	),
	soot: coarse(cloud("#5A3A68", "#8A6494"), 0.7),
	ash: coarse(cloud("#8A6494", "#C8A8C4"), 0.7),
	streakfire:
		flat("#FFB52E", "M0 -46C7 -14 7 10 0 22C-7 10 -7 -14 0 -46Z") +
		flat("#FFFFFF", "M0 -28C4 -8 4 6 0 14C-4 6 -4 -8 0 -28Z"),
};

/** Where the clouds of an explosion go, and how large each is. */
const CLOUDS = [
	{ x: -84, y: 14, size: 0.9 },
	{ x: 80, y: 18, size: 1 },
	{ x: -58, y: -52, size: 1.2 },
	{ x: 62, y: -46, size: 1.05 },
	{ x: 4, y: -86, size: 1.3 },
	{ x: -10, y: 34, size: 0.8 },
];

/** A flash, a ball of fire, and clouds that shrink away. At size 1 it is as wide as two fighters. */
export function blast(
	size: number,
	{ length, x = 0, y = 0 }: { length: number; x?: number; y?: number },
): EffectPiece[] {
	// Turns a share of the explosion into seconds: with a length of 0.5, a share of 0.08 is 0.04
	// seconds. Shares have to grow from key to key within a piece.
	const at = (share: number) => share * length;
	// Clouds come first and so lie behind the fire, which hides their start. The flash is over at
	// 0.2, just when the fireball is largest, and the streaks end at 0.06 + 0.6 = 0.66, together
	// with the fireball.
	return [
		...CLOUDS.map((cloud, i) => {
			// Here "cloud" is a row of the table, not the drawing function above. Rise is taken
			// away because y points down: for the first cloud at size 0.62, a way of 1.1 with a
			// rise of 8 gives x -57.3 and y 4.6 from the middle.
			const place = (way: number, rise = 0) => ({ x: x + cloud.x * size * way, y: y + (cloud.y * way - rise) * size });
			// Clouds never fade; they shrink to size 0. The angle grows with the index, so that
			// clouds with the same drawing don't look alike.
			return moved(i % 2 ? "ash" : "soot", [
				{ at: at(0.08), ...place(0.2), size: 0.3 * size },
				{ at: at(0.34), ...place(1), size: cloud.size * size, angle: i * 30, ease: "out" },
				{ at: at(0.6), ...place(1.1, 8), size: cloud.size * size * 0.9, angle: i * 30 + 10 },
				{ at: at(1), ...place(1.16, 22), size: 0, angle: i * 30 + 30, ease: "in" },
			]);
		}),
		moved("fireball", [
			{ at: at(0.04), x, y, size: 0.4 * size },
			{ at: at(0.2), x, y, size: 1.24 * size, angle: 14, ease: "out" },
			{ at: at(0.36), x, y: y - 6 * size, size: 1.1 * size, angle: 20 },
			{ at: at(0.66), x, y: y - 20 * size, size: 0, angle: 50, ease: "in" },
		]),
		moved("flash", [
			{ at: 0, x, y, size: 0.5 * size },
			{ at: at(0.08), x, y, size: 1.1 * size, angle: 8 },
			{ at: at(0.2), x, y, size: 0.2 * size, angle: 20, ease: "in" },
		]),
		...fling("streakfire", {
			count: 9,
			reach: 150 * size,
			pointed: true,
			x,
			y,
			at: at(0.06),
			length: at(0.6),
			size: 1.2 * size,
		}),
	];
}
