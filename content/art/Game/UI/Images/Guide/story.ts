import { INK } from "../../../../../drawing/colors";
import { fromFile, type Light, still } from "../../../../../drawing/embed";
import { rays, sparkle } from "../../../../../drawing/lights";
import { box, glow, gradient, picture } from "../../../../../drawing/picture";
import { enemies } from "../../../../../rigs/enemies";
import { heroes } from "../../../../../rigs/heroes";

const WIDTH = 640;
const HEIGHT = 480;

const NIGHT: Light = [0.3, 0.27, 0.55];
const DAY: Light = [1, 1, 1];

/** The meadow where it all begins, at a time of day. */
function meadow(light: Light, ...sky: readonly string[]): string {
	const layer = (name: string, x: number, y: number, scale: number) =>
		`<g transform="translate(${x} ${y}) scale(${scale})">${fromFile(`art/Game/Layers/scene001/${name}.svg`, name, light)}</g>`;
	return [
		gradient("sky", ...sky),
		box(0, 0, WIDTH, HEIGHT, 0, "url(#g-sky)"),
		layer("far", -60, 40, 0.82),
		layer("mid", -90, 130, 0.86),
		layer("ground", -70, 226, 0.86),
	].join("");
}

/** A picture in a book: cream paper with round corners. */
function page(...drawing: readonly string[]): string {
	const scene = [
		`<clipPath id="g-page"><rect x="12" y="12" width="${WIDTH - 24}" height="${HEIGHT - 24}" rx="26"/></clipPath>`,
		box(0, 0, WIDTH, HEIGHT, 36, "#FFE9C4"),
		box(8, 8, WIDTH - 16, HEIGHT - 16, 29, INK),
		`<g clip-path="url(#g-page)">${drawing.join("")}</g>`,
	];
	return picture(WIDTH, HEIGHT, scene.join(""), { bleed: "all", density: 1.5 });
}

const shadow = (x: number, y: number, width: number) =>
	`<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width * 0.1}" fill="${INK}" opacity=".35"/>`;

const smoke = (x: number, y: number) =>
	`<path fill="none" stroke="#B9B2E0" stroke-width="6" stroke-linecap="round" opacity=".5" d="M${x} ${y}q-9 -12 0 -24t0 -24"/>`;

const light = (x: number, y: number, size: number) => `<circle cx="${x}" cy="${y}" r="${size}" fill="url(#g-light)"/>`;
const warm = glow("light", [0, "#FFE08A", 0.95], [0.35, "#FFB25C", 0.5], [1, "#FF9E4A", 0]);

/** The pages of the story, by the ids of their texts. */
export default {
	guide_story_1: page(
		meadow(NIGHT, "#171243", "#2A2068", "#4A3590"),
		smoke(64, 60) + smoke(109, 96) + smoke(424, 74),
		shadow(330, 420, 330),
		still(enemies.snuffer, "snuffer", { x: 320, y: 416, scale: 0.86 }),
	),
	guide_story_2: page(
		meadow(NIGHT, "#0E0A30", "#1C1550", "#33266E"),
		warm,
		light(320, 270, 300),
		shadow(322, 420, 190),
		still(heroes.wick, "wick", { x: 318, y: 418, scale: 1.16 }),
		sparkle(190, 150, 0.6, "#FFF0B8") + sparkle(452, 190, 0.45, "#FFF0B8") + sparkle(412, 96, 0.35, "#FFF0B8"),
	),
	guide_story_3: page(
		meadow(DAY, "#4FA8F2", "#9AD8FF", "#FFF3CF"),
		warm,
		rays(520, 90, 620, 18, 0.16, "#FFF6D0"),
		light(520, 90, 170),
		shadow(212, 424, 180),
		still(heroes.wick, "wick", { x: 208, y: 420, scale: 1.02 }),
		shadow(486, 414, 120),
		still(enemies.capling, "capling", { x: 480, y: 410, scale: 0.72 }),
	),
};
