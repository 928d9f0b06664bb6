/*
 * Makes the small signs and the large title pictures of a battle and exports them by name. Line
 * drawings pass through inked, which wraps them in a group of class ink; stop, arena and versus go
 * straight to picture. The arena is clipped to a slanting band 8 inside its dark shape, which
 * leaves an ink edge above and below.
 */
import { INK } from "../../../../../drawing/colors";
import { ICONS } from "../../../../../drawing/icons";
import { rays, sparkle } from "../../../../../drawing/lights";
import { gradient, picture } from "../../../../../drawing/picture";
import { star } from "../../../../../rigs/kit/shapes";

/**
 * The size must fit the drawing's own coordinates, since nothing is scaled here.
 */
const inked = (width: number, height: number, drawing: string) =>
	picture(width, height, `<g class="ink">${drawing}</g>`);

/** What Old Snuffer and his kind do to flames. */
const snuffer =
	'<path class="c1" fill="#B5643C" d="M30 0C38 0 38 12 31 13L27 13C20 12 22 0 30 0Z"/>' +
	'<path class="c1" fill="#FFC62E" d="M26 10H34L50 46Q30 56 10 46Z"/>' +
	'<path class="c1" fill="#FFDF7A" d="M6 42Q30 54 54 42V50Q30 63 6 50Z"/>';

/**
 * The head sets its own fill and stroke width, which win over those inherited from the group in
 * loop.
 */
const arrow = '<path d="M14 30A20 20 0 0 1 48 16" /><path d="M51 3L51 21L33 19Z" fill="#7CCBFF" stroke-width="3"/>';
/**
 * One arrow does for both halves: the second is turned by half a circle around 32,32, the middle
 * of the 64 by 64 picture.
 */
const loop = `<g fill="none" stroke="#7CCBFF" stroke-width="8" stroke-linejoin="round">${arrow}<g transform="rotate(180 32 32)">${arrow}</g></g>`;

/** Where a wave ends on the way to the boss. */
const stop =
	`<circle cx="13" cy="13" r="13" fill="${INK}"/><circle cx="13" cy="13" r="8.5" fill="#FFF1D6"/>` +
	'<circle cx="11" cy="11" r="3.5" fill="#fff"/>';

/** The ground on which hero and boss meet: his side warm, the other one dark, split by a flash. */
const arena =
	gradient("warm", "#FFD65C", "#FF8A3C") +
	gradient("dark", "#8A5BE8", "#3F2A78") +
	`<path fill="${INK}" d="M0 14L750 0V346L0 360Z"/>` +
	'<clipPath id="band"><path d="M0 22L750 8V338L0 352Z"/></clipPath><g clip-path="url(#band)">' +
	'<path fill="url(#g-warm)" d="M0 0H750V360H0Z"/>' +
	rays(150, 330, 640, 18, 0.2) +
	'<path fill="url(#g-dark)" d="M440 0H750V360H310Z"/>' +
	'<g fill="#fff" opacity=".13"><path d="M470 60H750V72H466Z"/><path d="M520 108H750V116H517Z"/><path d="M410 252H750V262H406Z"/><path d="M480 300H750V308H477Z"/></g>' +
	'<path fill="#FFF6D8" d="M428 0H452L400 150H424L318 360H298L352 196H330Z"/></g>';

/**
 * Three stars on one centre, largest first. The outer radii 128, 116 and 92 leave an ink rim of 12
 * and a red one of 24 at the points.
 */
const versus =
	`<path fill="${INK}" d="${star(150, 120, 128, 84, 13, 0.1)}"/>` +
	`<path fill="#F04A5C" d="${star(150, 120, 116, 76, 13, 0.1)}"/>` +
	`<path fill="#FFB52E" d="${star(150, 120, 92, 62, 13, 0.1)}"/>` +
	sparkle(52, 36, 0.9) +
	sparkle(250, 196, 0.7);

/**
 * The four names become keys such as advice-sword. The const assertion keeps them literal, so that
 * TypeScript can check them against ICONS.
 */
export default {
	...Object.fromEntries(
		(["sword", "shop", "star", "gate"] as const).map((name) => [`advice-${name}`, inked(64, 64, ICONS[name])]),
	),
	"icon-coin": inked(64, 64, ICONS.coin),
	boss: inked(64, 64, ICONS.skull),
	snuffer: inked(60, 60, snuffer),
	loop: inked(64, 64, loop),
	stop: picture(26, 26, stop),
	arena: picture(750, 360, arena, { bleed: "all", page: "arena" }),
	versus: picture(300, 240, versus, { page: "arena" }),
};
