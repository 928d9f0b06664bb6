import type { Part } from "../kit/figure";
import { flat, large, line, oval, place, small } from "../kit/shapes";

/** Far and near wing of a small moth: "wingFar" and "wing". */
export const mothWings: readonly [string, string] = [
	large("$wingFar", "M118 92C120 50 140 18 172 14C196 16 196 62 176 86C160 102 132 104 118 92Z"),
	`<g transform="translate(14 -4)">${
		large(
			"$wing",
			"M112 104C122 62 158 30 200 32C226 38 220 84 196 104C206 116 198 138 178 138C150 140 122 128 112 104Z",
		) +
		small("#FFF1A8", oval(184, 66, 17, 19)) +
		flat("#6B3BB8", oval(185, 67, 8, 10)) +
		flat("#FFF1A8", oval(172, 116, 9, 8))
	}</g>`,
];

export const mothFeelers: Part = {
	name: "feelers",
	on: "body",
	pivot: [84, 72],
	loose: 0.7,
	drawing: small(
		"$feeler",
		"M72 72C66 52 52 38 32 34C24 34 24 44 32 46C46 50 56 60 62 76ZM94 68C94 48 86 30 70 18C62 14 57 23 63 29C74 38 82 54 84 70Z",
	),
};

/** A feeler like a fern, growing from x,y. */
export const fern = (x: number, y: number, angle: number, fill: string): string =>
	place(
		x,
		y,
		angle,
		small(
			fill,
			"M-3 0L-4 -14L-16 -20L-8 -26L-20 -34L-10 -40L-19 -50L-8 -54L-12 -64L2 -78L12 -62L8 -54L18 -48L9 -40L18 -32L8 -26L14 -18L4 -14L3 0Z",
		) + line(`${fill}:dark`, 3, "M0 -6L1 -64", 0.4),
	);
