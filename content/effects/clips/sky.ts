import { flat, large, line, oval, small } from "../../rigs/kit/shapes";
import type { Effect } from "../kit/effect";
import { coarse, fling, moved, pop } from "../kit/pieces";

/** What comes down from above: a bolt of lightning and a hammer. */
export default {
	pictures: {
		lightning: coarse(
			flat("#FFB52E", "M18 -640L-52 -430H2L-66 -236H-6L-44 -8L-30 6L64 -282H10L78 -470H26L66 -640Z") +
				flat("#FFF27A", "M28 -640L-34 -442H18L-48 -246H10L-36 0L48 -270H-4L62 -458H8L54 -640Z") +
				flat("#FFFFFF", "M34 -640L-14 -452H30L-28 -256H20L-30 -30L34 -262H-12L48 -446H4L46 -640Z"),
			0.4,
		),
		scorch: coarse(
			'<radialGradient id="scorch" gradientTransform="translate(0 0) scale(1 1)"><stop offset="0" stop-color="#FFFFFF"/><stop offset=".5" stop-color="#FFE96A" stop-opacity=".9"/><stop offset="1" stop-color="#FFC83A" stop-opacity="0"/></radialGradient><ellipse rx="110" ry="34" fill="url(#scorch)"/>',
			0.3,
		),
		spark: flat("#FFE04A", "M-2 -26L10 -6L3 -4L8 22L-10 -2L-2 -5Z") + flat("#FFFFFF", "M-1 -16L5 -4L0 -2L3 10L-5 -2Z"),
		hammer: {
			drawing:
				small("$wood", "M-11 -150L-12 -330H12L13 -150Z") +
				line("$wood:dark", 4, "M-3 -180V-230M3 -250V-310", 0.3) +
				small("$cloth", "M-14 -330H14V-296H-14Z") +
				small("$gold", "M-18 -350C-18 -364 18 -364 18 -350L16 -326H-16Z") +
				large(
					"$iron",
					"M-96 -158C-106 -158 -110 -150 -110 -140V-16C-110 -4 -104 0 -94 0H94C104 0 110 -4 110 -16V-140C110 -150 106 -158 96 -158Z",
				) +
				small("$steel", "M-116 -34H116V-12C116 0 110 6 100 6H-100C-110 6 -116 0 -116 -12Z") +
				small("$gold", "M-30 -164H30V6H-30Z") +
				flat("$ruby", oval(0, -84, 17)) +
				flat("$white", oval(-5, -90, 5)),
			line: 5,
			scale: 1,
			colors: { cloth: "#5AA0FF #3A66D8", iron: "#B9C6E2 #7484B0" },
		},
		thud: coarse(
			'<ellipse rx="120" ry="30" fill="none" stroke="#FFFFFF" stroke-width="12"/><ellipse rx="120" ry="30" fill="none" stroke="#FFE0A0" stroke-width="6"/>',
		),
		rush: coarse(flat("#FFFFFF", "M0 -150C6 -60 6 0 0 60C-6 0 -6 -60 0 -150Z", 0.8)),
	},
	clips: {
		luolei: {
			length: 0.42,
			pieces: [
				moved("scorch", [
					{ at: 0, size: [0.6, 0.8] },
					{ at: 0.05, size: [1.7, 1.6], ease: "out" },
					{ at: 0.42, size: [1.2, 0.9], opacity: 0 },
				]),
				moved("lightning", [
					{ at: 0, size: [1.3, 1] },
					{ at: 0.05, size: [1, 1] },
					{ at: 0.09, size: [0.5, 1], opacity: 0.3 },
					{ at: 0.1, size: [-0.8, 1] },
					{ at: 0.17, size: [-1.1, 1] },
					{ at: 0.26, size: [-0.1, 1], opacity: 0.6, ease: "in" },
				]),
				...fling("spark", {
					count: 8,
					reach: 130,
					from: -172,
					arc: 164,
					pointed: true,
					sink: 30,
					length: 0.34,
					size: 1.5,
				}),
				pop("gleam", 4, { y: -14, length: 0.22 }),
				pop("dust", 1.3, { x: -34, y: -8, at: 0.16, length: 0.26 }),
				pop("dust", 1, { x: 38, y: -6, at: 0.2, length: 0.22 }),
			],
		},
		luochui: {
			length: 0.42,
			pieces: [
				...[-70, 0, 66].map((x, i) =>
					moved("rush", [
						{ at: 0.24 + i * 0.02, x, y: -640, size: [0.8, 1.2], opacity: 0 },
						{ at: 0.34 + i * 0.02, x, y: -420, size: [1.2, 2] },
						{ at: 0.42, x, y: -260, size: [0.4, 1.6], opacity: 0 },
					]),
				),
				moved("hammer", [
					{ at: 0, y: -640, angle: -14, size: 0.9 },
					{ at: 0.12, y: -300, angle: 8, size: [1, 1], ease: "out" },
					{ at: 0.25, y: -360, angle: -9, size: [1.04, 0.96], ease: "inOut" },
					{ at: 0.42, y: 0, angle: 0, size: [0.94, 1.08], ease: "fall" },
				]),
			],
		},
		luochui_close: {
			length: 0.56,
			pieces: [
				moved("thud", [
					{ at: 0, size: [0.8, 0.7] },
					{ at: 0.24, size: [2.1, 1.8], opacity: 0, ease: "out" },
				]),
				...[-130, -74, 74, 130].map((x, i) => pop("dust", i % 3 ? 1.9 : 1.3, { x, y: 2, at: 0.02, length: 0.36 })),
				moved("hammer", [
					{ at: 0, size: [1.16, 0.8] },
					{ at: 0.08, size: [0.96, 1.06], ease: "out" },
					{ at: 0.16, ease: "inOut" },
					{ at: 0.26 },
					{ at: 0.34, y: 4, size: [1.06, 0.94], ease: "inOut" },
					{ at: 0.56, y: -660, angle: 6, size: [0.9, 1.1], ease: "in" },
				]),
				...fling("chip", { count: 8, reach: 170, from: -168, arc: 156, spin: 240, sink: 90, length: 0.36, size: 1.5 }),
			],
		},
	},
} satisfies Effect;
