/*
 * Composes a cave wall of 750 by 900 as one string of SVG. The gradients and glows are defined
 * under short names and used further on as url(#g-name), so a name has to change in both places.
 * Everything else is layered over them from back to front.
 */
import { glow, gradient, picture } from "../../../../../drawing/picture";
import { flat, line, oval } from "../../../../../rigs/kit/shapes";

const WIDTH = 750;
const HEIGHT = 900;

/**
 * Each is x, width and length. The first, -10, 70 and 150, spans -30 to 80 at its root and has its
 * tip at x 25. Roots start at y -10, so their flat upper edge stays out of sight.
 */
const spikes = [
	[-10, 70, 150],
	[62, 44, 84],
	[130, 60, 210],
	[206, 40, 96],
	[560, 46, 120],
	[628, 56, 230],
	[700, 70, 140],
]
	.map(([x, width, length]) =>
		flat(
			"#2A2768",
			`M${x! - 20} -10H${x! + width! + 20}Q${x! + width! * 0.7} ${length! * 0.4} ${x! + width! / 2} ${length}Q${x! + width! * 0.3} ${length! * 0.4} ${x! - 20} -10Z`,
		),
	)
	.join("");

/**
 * The steps across add up to the full 750, and the way back takes the same 750, so a new width
 * needs new numbers here. Odd bands first arch upwards, even ones sag.
 */
const strata = [150, 330, 520, 690]
	.map((y, i) =>
		flat("#2B2A6B", `M0 ${y}q190 ${i % 2 ? -46 : 40} 380 0t370 ${i % 2 ? 24 : -20}v34q-190 30 -370 8t-380 4Z`, 0.28),
	)
	.join("");

/** A crystal that leans: its light side, and the other. */
const crystal = (x: number, y: number, size: number, lean: number, light: string, dark: string) =>
	`<g transform="translate(${x} ${y}) rotate(${lean}) scale(${size})">${flat(dark, "M-22 0L-26 -92L0 -128L26 -92L22 0Z")}${flat(light, "M-22 0L-26 -92L0 -128L4 0Z")}</g>`;

/**
 * Feet lie 20 below the lower edge, enough to hide the base even where a crystal leans by 24
 * degrees.
 */
const crystals =
	`<circle cx="60" cy="${HEIGHT - 40}" r="230" fill="url(#g-blue)"/><circle cx="700" cy="${HEIGHT - 60}" r="250" fill="url(#g-rose)"/>` +
	crystal(150, HEIGHT + 20, 0.8, 24, "#5C7BE0", "#3F55B8") +
	crystal(30, HEIGHT + 20, 1.6, -8, "#6E93F0", "#4660C8") +
	crystal(92, HEIGHT + 20, 1.1, 12, "#8FB8FF", "#5673D8") +
	crystal(620, HEIGHT + 20, 0.9, -22, "#9A68D8", "#6A42B0") +
	crystal(726, HEIGHT + 20, 1.7, 8, "#A878E8", "#7148BC") +
	crystal(664, HEIGHT + 20, 1.2, -10, "#C49BF8", "#8A5BD8");

/** What somebody has worked out on the wall, half wiped away. */
const chalk = `<g opacity=".17">${[
	"M70 262a34 34 0 1 0 .1 0M70 278a18 18 0 1 0 .1 0M70 250v12M70 330v12M24 296h12M104 296h12",
	"M640 330l60 -60M650 268q40 -22 64 14",
	"M30 560h90M30 580h60M44 600h80M130 552l18 16l-18 16",
	"M610 540q20 -50 40 0t40 0t40 0M606 590h110M640 610h70",
	"M330 130h90M350 150h50",
]
	.map((path) => line("#FFFFFF", 5, path))
	.join("")}</g>`;

/**
 * Remainders spread the specks without chance: i = 2 gives x 177.4, y 542.6, radius 3.5 and
 * opacity 0.15.
 */
const dust = Array.from({ length: 46 }, (_, i) =>
	flat("#FFFFFF", oval((i * 463.7) % WIDTH, (i * 271.3) % HEIGHT, 1.5 + (i % 4)), 0.07 + (i % 3) * 0.04),
).join("");

/**
 * The lamp's light falls on the bands but not on the spikes, which are drawn after it and stay
 * dark.
 */
const wall =
	gradient("wall", "#4A5BB4", "#3A4496", "#2B2A6B") +
	glow("lamp", [0, "#9FB4FF", 0.42], [1, "#9FB4FF", 0]) +
	glow("blue", [0, "#6E93F0", 0.45], [1, "#6E93F0", 0]) +
	glow("rose", [0, "#B07CF0", 0.42], [1, "#B07CF0", 0]) +
	`<path fill="url(#g-wall)" d="M0 0H${WIDTH}V${HEIGHT}H0Z"/>` +
	strata +
	`<ellipse cx="375" cy="260" rx="420" ry="360" fill="url(#g-lamp)"/>` +
	spikes +
	chalk +
	crystals +
	dust;

/** The wall behind the research: a cave that has served as a blackboard. */
export default { study: picture(WIDTH, HEIGHT, wall, { bleed: "all", density: 1 }) };
