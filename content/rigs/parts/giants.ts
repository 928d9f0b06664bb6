import type { Part } from "../kit/figure";
import { flat, huge, large, line, small } from "../kit/shapes";

// Parts of bosses are drawn facing left around 200,220 and stand on 190,371.
type Shape = (fill: string) => string;

export const body = (drawing: string): Part => ({ name: "body", on: "root", pivot: [200, 350], drawing });

/** Something that only this boss has. */
export const prop = (
	name: string,
	on: string,
	pivot: readonly [number, number],
	drawing: string,
	loose?: number,
): Part => ({ name, on, pivot, drawing, loose });

/** A mouth that could swallow a hero, 160 wide at size 1. */
export function maw(x: number, y: number, size = 1, teeth: "fangs" | "blocks" = "fangs"): Part {
	const bite =
		teeth === "fangs"
			? "M-66 -26l9 20 12 -22ZM46 -28l10 22 12 -19ZM-50 20C-50 2 -44 -8 -36 -12C-28 -4 -24 14 -26 30ZM26 30C26 10 32 -4 40 -10C48 -2 52 8 50 21Z"
			: "M-62 -27L-58 -6H-38L-36 -29ZM-30 -29L-28 -4H-4L-4 -30ZM2 -30L4 -5H28L30 -29ZM36 -29L38 -7H56L62 -26ZM-44 22L-40 6H-18L-16 30ZM-8 32L-6 8H18L20 31Z";
	return {
		name: "mouth",
		on: "body",
		pivot: [x, y - 16 * size],
		line: 4.2,
		drawing: `<g transform="translate(${x} ${y}) scale(${size})">${
			flat("#5E1638", "M-78 -24C-50 -34 50 -34 80 -24C82 16 44 32 0 32C-44 32 -80 16 -78 -24Z") +
			flat("#FF6E86", "M-48 20C-36 -2 38 -2 50 20C36 29 18 32 0 32C-18 32 -36 29 -48 20Z") +
			small("#FFF8E6", bite)
		}</g>`,
	};
}

export const farArm = (drawing: string): Part => ({ name: "armB", on: "body", pivot: [316, 200], drawing });
export const nearArm = (drawing: string): Part => ({ name: "armF", on: "body", pivot: [104, 232], drawing });
export const feet = (far: string, near: string): Part[] => [
	{ name: "footB", on: "root", pivot: [256, 340], drawing: far },
	{ name: "footF", on: "root", pivot: [134, 344], drawing: near },
];

/** Old Snuffer's limbs, which fit many. */
export const limbs = {
	farArm: ((fill) =>
		large(fill, "M300 176C350 176 384 216 388 262C390 294 350 304 336 282C326 262 314 246 296 236Z")) as Shape,
	nearArm: ((fill) =>
		large(fill, "M96 214C118 214 128 240 114 258C100 280 76 306 56 316L20 282C40 262 66 222 96 214Z") +
		large(fill, "M2 286C4 262 40 256 58 272C76 290 70 322 46 328C20 332 0 312 2 286Z")) as Shape,
	boots: (fill: string): [string, string] => [
		large(`${fill}:far`, "M216 330H276V346C294 350 300 362 292 371H220Q208 366 212 350Z"),
		large(fill, "M92 332H152V350C166 354 172 366 164 374H72C62 364 70 352 92 348Z"),
	],
};

/** A heap of anything: wide below, round above. */
export const heap = (fill: string) =>
	huge(
		fill,
		"M30 356C14 346 18 316 40 306C52 220 84 90 190 84C300 88 330 216 344 302C370 314 374 346 356 358C300 374 84 374 30 356Z",
	);

/** A band of unlit candles for a crown around x,y. */
export function deadCandles(x: number, y: number, wax = "$wax"): string {
	const one = (dx: number, dy: number, height: number) =>
		large(
			wax,
			`M${x + dx - 13} ${y + dy}V${y + dy - height}Q${x + dx} ${y + dy - height - 8} ${x + dx + 13} ${y + dy - height}V${y + dy}Z`,
		) + line("$ink", 5, `M${x + dx} ${y + dy - height - 4}q-3 -8 3 -15`);
	return one(-66, -2, 40) + one(66, -6, 40) + one(-34, 6, 62) + one(34, 4, 60) + one(0, 10, 82);
}
