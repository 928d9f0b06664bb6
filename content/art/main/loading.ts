import { fromFile, type Light, still } from "../../drawing/embed";
import { rays, sparkle } from "../../drawing/lights";
import { enemies } from "../../rigs/enemies";
import { heroes } from "../../rigs/heroes";
import { partners } from "../../rigs/partners";

/** Phones show between 1334 and 1750 of it; the middle holds all that matters. Lower screens show it smaller, and thus its sides. */
const TOP = -208;
const HEIGHT = 1750;
const LEFT = -72;
const WIDTH = 750 - 2 * LEFT;
/** How far everybody stands above the foot of the screen, to leave room for the loading bar. */
const LIFT = 66;

const DUSK: Light = [0.86, 0.62, 0.92];
const EVENING: Light = [0.88, 0.7, 0.86];

const sky = [
	`<linearGradient id="g-sky" x1="0" y1="${TOP}" x2="0" y2="800" gradientUnits="userSpaceOnUse"><stop offset="0" stop-color="#332C94"/><stop offset=".2" stop-color="#453BB0"/><stop offset=".55" stop-color="#8A55D8"/><stop offset=".78" stop-color="#EE9AC4"/><stop offset=".92" stop-color="#FFD0A0"/></linearGradient>`,
	'<radialGradient id="g-beam" gradientUnits="userSpaceOnUse" cx="375" cy="620" r="900"><stop offset="0" stop-color="#FFE9A8" stop-opacity=".75"/><stop offset=".35" stop-color="#fff" stop-opacity=".3"/><stop offset="1" stop-color="#fff" stop-opacity=".05"/></radialGradient>',
	'<radialGradient id="g-sun"><stop offset="0" stop-color="#FFF3B8" stop-opacity=".95"/><stop offset=".5" stop-color="#FFE08A" stop-opacity=".4"/><stop offset="1" stop-color="#FFE08A" stop-opacity="0"/></radialGradient>',
	`<rect x="${LEFT}" y="${TOP}" width="${WIDTH}" height="${HEIGHT}" fill="url(#g-sky)"/>`,
	// turned so that one beam stands upright
	`<g transform="rotate(-4 375 620)">${rays(375, 620, 1100, 20, 1, "url(#g-beam)")}</g>`,
	'<circle cx="375" cy="620" r="330" fill="url(#g-sun)"/>',
	...[
		[60, 70, 0.5],
		[350, 36, 0.4],
		[690, 110, 0.55],
		[40, 250, 0.35],
		[710, 320, 0.35],
		[128, 420, 0.4],
		[640, 470, 0.42],
		[200, -60, 0.45],
		[560, -90, 0.5],
		[90, -140, 0.35],
		[690, -30, 0.35],
	].map(([x, y, size]) => sparkle(x, y, size, "#FFF0D8")),
].join("");

/** A layer of the meadow, its left edge at x and its top at y. */
const layer = (name: string, light: Light, x: number, y: number, scale: number) =>
	`<g transform="translate(${x} ${y}) scale(${scale})">${fromFile(`art/Game/Layers/scene001/${name}.svg`, name, light)}</g>`;

const shadow = (x: number, y: number, width: number) =>
	`<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width * 0.11}" fill="#3B1F4A" opacity=".28"/>`;

const figures = [
	shadow(96, 1040, 130) + still(enemies.burrkin, "burrkin", { x: 96, y: 1036, scale: 0.9, turned: true }),
	shadow(676, 1030, 130) + still(enemies.capling, "capling", { x: 668, y: 1026, scale: 0.9 }),
	shadow(400, 1000, 400) + still(enemies.snuffer, "snuffer", { x: 386, y: 990, scale: 1.04 }),
	still(enemies.mothling, "mothling", { x: 654, y: 706, scale: 0.68 }),
	shadow(148, 1160, 180) + still(partners.mage, "mage", { x: 148, y: 1156, scale: 0.98 }),
	shadow(622, 1160, 190) + still(partners.badger, "badger", { x: 622, y: 1156, scale: 0.96, turned: true }),
	shadow(380, 1196, 240) + still(heroes.wick, "wick", { x: 376, y: 1192, scale: 1.32 }),
].join("");

const foot =
	'<linearGradient id="g-foot" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#22104A" stop-opacity="0"/><stop offset=".4" stop-color="#22104A" stop-opacity=".45"/><stop offset="1" stop-color="#22104A" stop-opacity=".82"/></linearGradient>' +
	`<rect x="${LEFT}" y="1160" width="${WIDTH}" height="450" fill="url(#g-foot)"/>`;

/** The picture that the game opens with. Bar and texts are put over its foot. */
export default [
	`<svg xmlns="http://www.w3.org/2000/svg" viewBox="${LEFT} ${TOP} ${WIDTH} ${HEIGHT}" data-box="0 0 750 1334" data-bleed="all" data-density="1.5">`,
	sky,
	`<g transform="translate(0 ${-LIFT})">`,
	layer("far", DUSK, -70, 600, 0.95),
	layer("mid", DUSK, -110, 700, 1.1),
	`<rect x="${LEFT}" y="1180" width="${WIDTH}" height="430" fill="#528646"/>`,
	layer("ground", EVENING, -100, 915, 1.28),
	figures,
	foot,
	"</g>",
	fromFile("drawing/logo.svg", "logo"),
	"</svg>",
].join("");
