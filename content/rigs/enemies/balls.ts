/*
 * Builds a keyed table of round enemies, each made by handing `ball` a set of colors, SVG drawings
 * and optional settings for face, extras, softness, height or scale. Drawings are strings joined
 * with `+`, and SVG paints in document order, so a later piece covers an earlier one and
 * reordering the terms changes what shows. Names such as `$fur` in a drawing refer to keys in that
 * entry's `colors`, so renaming a color means changing the drawings too. Extras pair a layer slot
 * such as "behind body" with a part that has its own pivot. The whole table is built once, when
 * the module loads.
 */
import { ball } from "../bodies/ball";
import type { Figure, Part } from "../kit/figure";
import { flat, large, line, oval, place, puff, small, tufts } from "../kit/shapes";

/**
 * Draws one arm around a local origin at the shoulder, then moves it to `x`, two units below the
 * pivot, so a single path serves both sides. SVG applies the rightmost transform first: the flip
 * happens about the shoulder and the move follows. Swapping them would negate the move as well and
 * throw the arm to negative x. The path point (-46, 30) lands at (-18, 142) for x = 28 unmirrored,
 * and at (192, 142) for x = 146 mirrored. The paint is `$bark`, which woodknock defines in its
 * colors. The caller picks the layer, so the same shape can sit behind the body or in front.
 */
const stumpArm = (name: string, x: number, mirrored: boolean): Part => ({
	name,
	on: "body",
	pivot: [x, 110],
	drawing: `<g transform="translate(${x} 112)${mirrored ? " scale(-1 1)" : ""}">${small("$bark", "M6 -10C-12 -12 -30 4 -36 24L-46 30L-34 36L-36 46L-26 40L-18 46L-16 34C-12 22 0 14 8 10Z")}</g>`,
});

/** The enemies by key. */

/** Round ones on small feet. */
export const balls: Record<string, Figure> = {
	burrkin: ball({
		colors: { fur: "#FFC24A #D8702A" },
		body:
			large(
				"$fur",
				"M90 32Q99.9 18.2 111 15.3Q111.1 30.3 116 37.2Q131.1 28.4 142.5 29.9Q136 43.7 137.6 51.9Q155.2 49.5 164.9 55.3Q153 65.4 150.9 73.5Q168 78.1 174.3 87Q159.1 91.7 153.6 98.3Q167.3 109 169.2 119.6Q153.3 118.1 145.4 122Q153.2 137 150.4 147.4Q136.5 140 127.6 140.5Q128.2 157.2 121.1 165.6Q111.6 153.5 103.3 150.7Q96.6 166.1 86.5 171.1Q83.1 156.5 76.7 150.7Q63.9 162.3 52.4 162.9Q55.7 148.3 52.4 140.5Q35.7 146.2 24.9 142.5Q34.3 130.3 34.6 122Q16.8 120.8 8.6 113.3Q22.5 105.7 26.4 98.3Q10.7 90.4 6.4 80.4Q22.3 78.8 29.1 73.5Q18.2 60.3 18.7 49.6Q33.9 54.1 42.4 51.9Q38.1 35.7 43.2 26Q55.2 36 64 37.2Q67.1 20.8 75.9 13.9Q82.5 27.6 90 32Z",
			) + small("#FFE2A8", oval(78, 102, 47, 42)),
		attack: "spin",
	}),
	sootling: ball({
		colors: { fur: "#B5A6DC #6E5AA6", boot: "#5C4A8C" },
		body:
			large("$fur", puff(88, 96, 66, 60, 13, 1.12)) +
			flat("$fur:light", "M44 66C52 48 68 40 84 40C72 50 62 58 56 72C52 78 42 74 44 66Z", 0.6),
		face: {
			eyes: [
				{ at: [58, 96], rx: 16, ry: 20 },
				{ at: [104, 98], rx: 17, ry: 21 },
			],
			under: flat("$white", `${oval(58, 96, 19, 23)}${oval(104, 98, 20, 24)}`),
			over: "",
			mouth: { at: [80, 130], size: 8, kind: "sulk" },
		},
		soft: 1,
	}),
	woodknock: ball({
		colors: { bark: "#C58A5C #7E4E3A", wood: "#FFD9A0", boot: "#6B4032" },
		body:
			large(
				"$bark",
				"M28 64C24 40 150 36 150 62C148 96 152 126 166 158C142 150 134 168 116 160C100 170 78 170 64 160C46 168 34 152 10 160C26 126 32 96 28 64Z",
			) +
			small("$wood", "M28 60C26 36 152 34 150 60C146 80 34 82 28 60Z") +
			line("#D89A5C", 4, "M48 60C50 48 126 46 130 58C126 70 58 72 52 62M72 60C76 54 104 54 106 58") +
			line("$bark:dark", 4, "M36 104C40 118 38 130 32 142M142 96C140 110 144 122 148 132M104 148L106 158", 0.5),
		face: {
			over: line("$ink", 7, "M38 84L68 94M88 94L120 84"),
			eyes: [
				{ at: [56, 107], rx: 10.5, ry: 13 },
				{ at: [104, 107], rx: 11.5, ry: 14 },
			],
			mouth: { at: [98, 148], size: 11, kind: "sulk" },
		},
		extras: [
			["behind body", stumpArm("armB", 146, true)],
			["front", stumpArm("armF", 28, false)],
			[
				"before eyes",
				{
					name: "nose",
					on: "body",
					pivot: [80, 120],
					drawing:
						small("$bark", "M88 142C66 148 34 144 8 134C4 126 12 122 20 124C44 130 70 130 88 128Z") +
						small("$leaf", "M20 124C8 116 6 104 14 96C26 102 28 114 20 124Z"),
				},
			],
		],
		soft: 0.35,
		height: 20,
		scale: 0.54,
	}),
	lampjaw: ball({
		colors: {
			scale: "#6FE0CE #1F8F9E",
			belly: "#E4FFF0",
			fin: "#FFB05A #EE6A3C",
			boot: "#1F7A8A",
			lamp: "#FFF8B8 #FFC83A",
		},
		body:
			large("$scale", tufts(90, 96, 62, 58, 12, 15, 0.05)) +
			flat("$belly", "M36 118C60 132 120 132 144 116C138 140 116 152 90 152C62 152 42 140 36 118Z") +
			flat("$scale:dark", `${oval(124, 62, 7, 5)}${oval(108, 52, 5, 4)}${oval(138, 80, 5, 4)}`, 0.35),
		face: {
			over: "",
			eyes: [
				{ at: [56, 84], rx: 12, ry: 15 },
				{ at: [102, 84], rx: 13, ry: 16 },
			],
			under: flat("$white", `${oval(56, 84, 15.5, 18.5)}${oval(102, 84, 16.5, 19.5)}`),
			mouth: { at: [76, 118], size: 30, kind: "teeth" },
		},
		extras: [
			[
				"behind body",
				{
					name: "lure",
					on: "body",
					pivot: [104, 40],
					loose: 0.9,
					drawing:
						line("$scale", 7, "M108 46C112 10 76 -14 44 2C36 6 32 12 32 18") +
						small("$lamp", oval(32, 32, 15)) +
						flat("$white", oval(27, 27, 5), 0.9),
				},
			],
			[
				"behind body",
				{
					name: "finB",
					on: "body",
					pivot: [150, 96],
					loose: 0.6,
					drawing: small(
						"$fin",
						"M146 84C164 70 184 66 196 72C190 82 190 90 196 98C190 106 190 114 194 122C178 126 160 118 146 108Z",
					),
				},
			],
		],
		soft: 1,
	}),
	saltling: ball({
		colors: { salt: "#FFE4EE #F59AC0", facet: "#FFFFFF", boot: "#B8628E" },
		body:
			large("$salt", "M88 14L128 34L134 60L164 78L158 130L120 160H58L20 132L14 84L44 66L50 34Z") +
			flat("$facet", "M88 14L50 34L44 66L86 56ZM44 66L14 84L20 132L50 110Z", 0.55) +
			flat("#D9689C", "M134 60L164 78L158 130L126 112Z", 0.35),
		face: { over: line("$ink", 5.5, "M44 78L68 85M86 85L112 78"), mouth: { at: [78, 128], size: 9, kind: "sulk" } },
		soft: 0.25,
		extras: [
			[
				"behind body",
				{
					name: "shards",
					on: "body",
					pivot: [88, 90],
					drawing:
						large("$salt", "M50 76L8 62L2 34L26 24L56 50Z") +
						flat("$facet", "M26 24L2 34L30 48Z", 0.55) +
						large("$salt", "M112 50L118 6L140 -6L158 14L146 66Z") +
						flat("$facet", "M118 6L140 -6L134 24Z", 0.55),
				},
			],
		],
	}),
	gearbug: ball({
		colors: { brass: "#FFE88A #E8A030@.55 #B8662A", trim: "#C9704E", boot: "#8A4A3A", steel: "#DDE8F8 #9AB0D4" },
		body:
			large("$brass", "M22 110C18 62 52 28 98 28C144 28 172 66 168 112C166 142 134 154 96 154C56 154 26 142 22 110Z") +
			line("$brass:dark", 5, "M96 30C110 60 114 110 106 152M132 40C150 62 158 90 156 120", 0.4) +
			flat("$trim", "M24 104C20 82 30 62 46 52C66 66 84 88 88 118C88 136 78 150 62 148C40 142 28 128 24 104Z") +
			small("$gold", `${oval(128, 70, 6)}${oval(136, 104, 6)}${oval(122, 134, 5)}`),
		face: {
			over: line("$ink", 5.5, "M30 84L52 92M64 92L86 86"),
			eyes: [
				{ at: [44, 108], rx: 9, ry: 13 },
				{ at: [72, 110], rx: 10, ry: 13.5 },
			],
			under: flat("$cream", `${oval(44, 108, 12, 16)}${oval(72, 110, 13, 16.5)}`),
			mouth: { at: [60, 134], size: 8, kind: "flat" },
		},
		extras: [
			[
				"behind body",
				{
					name: "key",
					on: "body",
					pivot: [150, 70],
					loose: 0.8,
					drawing: place(
						148,
						72,
						40,
						small("$steel", "M-5 6V-26H5V6Z") +
							small(
								"$steel",
								"M0 -26C-14 -22 -34 -30 -32 -46C-30 -62 -8 -62 0 -48C8 -62 30 -62 32 -46C34 -30 14 -22 0 -26ZM-18 -46a6 6 0 1 0 .1 0ZM18 -46a6 6 0 1 0 .1 0Z",
							),
					),
				},
			],
			[
				"behind body",
				{
					name: "feelers",
					on: "body",
					pivot: [52, 56],
					loose: 0.8,
					drawing:
						line("$brass:dark", 6, "M48 60C42 38 30 26 14 22M66 50C64 32 56 18 42 10") +
						small("$steel", `${oval(12, 20, 8)}${oval(40, 8, 8)}`),
				},
			],
		],
		soft: 0.3,
	}),
	obsidian: ball({
		colors: { glass: "#E08AB8 #7E2F66", facet: "#FFD4EA", crack: "#FFD24A", boot: "#6A2858", bark: "$glass" },
		body:
			large("$glass", "M60 20L112 12L146 44L170 88L154 146L112 164H56L16 140L8 86L30 46Z") +
			flat("$facet", "M60 20L30 46L8 86L44 78L70 50ZM112 12L60 20L70 50L104 40Z", 0.45) +
			line("$crack", 7, "M146 56L126 74L138 96L118 120L126 144"),
		face: {
			over: line("$ink", 7, "M36 84L66 94M86 94L116 84"),
			mouth: { at: [76, 134], size: 11, kind: "flat" },
			eyes: [
				{ at: [54, 106], rx: 10.5, ry: 13 },
				{ at: [98, 106], rx: 11.5, ry: 14 },
			],
			under: flat("$white", `${oval(54, 106, 13.5, 16)}${oval(98, 106, 14.5, 17)}`),
		},
		extras: [
			[
				"behind body",
				{
					name: "armB",
					on: "body",
					pivot: [156, 104],
					drawing: small("$glass", "M148 92L184 100L192 134L172 150L156 132Z"),
				},
			],
			[
				"front",
				{
					name: "armF",
					on: "body",
					pivot: [22, 108],
					drawing:
						small("$glass", "M28 94L-4 108L-12 140L10 154L28 134Z") + flat("$facet", "M28 94L-4 108L8 116Z", 0.5),
				},
			],
		],
		soft: 0.2,
		height: 18,
		scale: 0.54,
	}),
};
