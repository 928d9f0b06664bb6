import { INK } from "../../../../../drawing/colors";
import { fromFile, type Light, still } from "../../../../../drawing/embed";
import { rays, sparkle } from "../../../../../drawing/lights";
import { box, glow, gradient, picture } from "../../../../../drawing/picture";
import { stars } from "../../../../../drawing/scenery/sky";
import { enemies } from "../../../../../rigs/enemies";
import { heroes } from "../../../../../rigs/heroes";

/** Reaches from the lower edge of the text to the top of the tallest phones, so that shorter ones see less sky. */
const WIDTH = 750;
const HEIGHT = 1180;
const HORIZON = 700;

const NIGHT: Light = [0.3, 0.27, 0.55];
const DAY: Light = [1, 1, 1];

/** The meadow where it all begins, at a time of day; what shines stands behind its hills. */
function meadow(light: Light, sky: readonly string[], shining: string): string {
	const layer = (name: string, x: number, y: number) =>
		`<g transform="translate(${x} ${y}) scale(1.42)">${fromFile(`art/Game/Layers/scene001/${name}.svg`, name, light)}</g>`;
	return [
		gradient("sky", ...sky),
		box(0, 0, WIDTH, HORIZON, 0, "url(#g-sky)"),
		shining,
		layer("far", -150, 340),
		layer("mid", -190, 500),
		layer("ground", -120, 664),
	].join("");
}

/** A scene that fills the screen. */
function page(...drawing: readonly string[]): string {
	return picture(WIDTH, HEIGHT, drawing.join(""), { bleed: "all", density: 1.25 });
}

const shadow = (x: number, y: number, width: number) =>
	`<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width * 0.1}" fill="${INK}" opacity=".35"/>`;

const smoke = (x: number, y: number) =>
	`<path fill="none" stroke="#B9B2E0" stroke-width="6" stroke-linecap="round" opacity=".5" d="M${x} ${y}q-9 -12 0 -24t0 -24"/>`;

const light = (x: number, y: number, size: number) => `<circle cx="${x}" cy="${y}" r="${size}" fill="url(#g-light)"/>`;
const warm = glow("light", [0, "#FFE08A", 0.95], [0.35, "#FFB25C", 0.5], [1, "#FF9E4A", 0]);

const night = stars("#FFF6D2", 70, 480);

/** The pages of the story, by the ids of their texts. */
export default {
	guide_story_1: page(
		meadow(NIGHT, ["#171243", "#2A2068", "#5A3F9E"], night),
		smoke(120, 424) + smoke(228, 470) + smoke(640, 440),
		shadow(385, 928, 520),
		still(enemies.snuffer, "snuffer", { x: 372, y: 924, scale: 1.34 }),
	),
	guide_story_2: page(
		meadow(NIGHT, ["#0E0A30", "#1C1550", "#3D2D7C"], night),
		warm,
		light(375, 770, 440),
		shadow(378, 918, 290),
		still(heroes.wick, "wick", { x: 372, y: 914, scale: 1.7 }),
		sparkle(170, 560, 0.9, "#FFF0B8") + sparkle(594, 620, 0.7, "#FFF0B8") + sparkle(520, 470, 0.5, "#FFF0B8"),
	),
	guide_story_3: page(
		warm,
		meadow(DAY, ["#3D97EA", "#7CCBFF", "#FFF3CF"], rays(500, 380, 900, 18, 0.2, "#FFF6D0") + light(500, 380, 260)),
		shadow(236, 918, 270),
		still(heroes.wick, "wick", { x: 230, y: 914, scale: 1.5 }),
		shadow(572, 898, 180),
		still(enemies.capling, "capling", { x: 564, y: 892, scale: 1.08 }),
	),
};
