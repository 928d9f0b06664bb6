/*
 * Draws small symbols and light effects and exports them as one map from picture name to drawing.
 * Most symbols are 64 x 64 and go through icon, which puts them into the inked group; sign adds a
 * coloured disc and strokes its mark in white. The open lock and the rays are made by replacing
 * text in finished SVG, so they depend on its exact wording: if the searched text changes, replace
 * returns its input without an error.
 */
import { INK } from "../../../../../drawing/colors";
import { ICONS } from "../../../../../drawing/icons";
import { sparkle } from "../../../../../drawing/lights";
import { glow, picture } from "../../../../../drawing/picture";

const icon = (drawing: string) => picture(64, 64, `<g class="ink">${drawing}</g>`);

/**
 * The mark is only stroked, never filled. A line of 0.5, such as V20 after 19.5, becomes a round
 * dot through its round caps.
 */
const sign = (fill: string, mark: string) =>
	icon(
		`<circle class="c1" cx="32" cy="32" r="27" fill="${fill}"/><g fill="none" stroke="#fff" stroke-width="7.5" stroke-linecap="round" stroke-linejoin="round">${mark}</g>`,
	);

const video =
	'<rect class="c1" x="4" y="13" width="56" height="40" rx="12" fill="#F04A5C"/><path fill="#fff" d="M26 23Q24 22 24 25V41Q24 44 26 43L41 35Q43 33 41 31Z"/>';

const clock =
	'<circle class="c1" cx="32" cy="32" r="28" fill="#6CC6FF"/><circle cx="32" cy="32" r="19" fill="#FFFBF0"/>' +
	`<path d="M32 21V33L40 38" fill="none" stroke="${INK}" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round"/>`;

const gain = '<path class="c1" fill="#4FC23A" d="M2 11H18V2L40 17L18 32V23H2Z"/>';

/** A mitten that points to the upper left. */
const finger =
	'<path class="c1" fill="#FFDDBF" d="M8 6Q14 0 21 7L45 31Q52 24 61 31Q74 40 80 56Q84 68 74 78Q62 90 46 84Q34 79 25 66Q21 59 28 56Q33 54 38 58L34 50L7 21Q1 13 8 6Z"/>' +
	'<path class="c1" fill="#4A7DF0" d="M84 60L96 74Q98 78 94 82L80 96Q76 99 72 96L60 84Q76 82 84 60Z"/>';

/** The bow has swung out of the lock, which is grey. */
const openLock = ICONS.lock
	.replace('class="c1"', 'class="c1" transform="rotate(-28 22 30)"')
	.replace("#FFC62E", "#C9CCE0");

/**
 * With 14 rays a step is about 25.7 degrees. Each ray covers 0.22 of a step to both sides, about
 * 11.3 degrees, and leaves a gap of about 14.4.
 */
const RAYS = 14;
const wheel = Array.from({ length: RAYS }, (_, i) => {
	// A point on the circle of radius 198 around 200 200; turn is a share of one step, counted
	// from the middle of ray i.
	const at = (turn: number) => {
		const angle = ((i + turn) / RAYS) * 2 * Math.PI;
		return `${(200 + 198 * Math.cos(angle)).toFixed(1)} ${(200 + 198 * Math.sin(angle)).toFixed(1)}`;
	};
	return `M200 200L${at(-0.22)}L${at(0.22)}Z`;
}).join("");

/**
 * For the rays, userSpaceOnUse ties the gradient to the wheel's own centre and radius, so they
 * fade from 200 200 to their tips at 198.
 */
export default {
	"arrow-gain": picture(42, 34, gain),
	"arrow-up": icon(ICONS.up),
	lock: icon(ICONS.lock),
	"lock-open": icon(openLock),
	star: icon(ICONS.star),
	info: sign("#3F8FF0", '<path d="M32 31V45M32 19.5V20"/>'),
	help: sign("#8A5BE8", '<path d="M24 25Q25 17 33 17.5Q41 19 39 27Q37 31 32 34V37M32 46.5V47"/>'),
	video: icon(video),
	clock: icon(clock),
	finger: picture(100, 100, `<g class="ink">${finger}</g>`),
	// in a colour that is seen on cream and in the dark
	ripple: picture(96, 96, '<circle cx="48" cy="48" r="41" fill="none" stroke="#FFB52E" stroke-width="8"/>'),
	glow: picture(
		200,
		200,
		`${glow("glow", [0, "#fff", 1], [0.35, "#fff", 0.55], [0.7, "#fff", 0.14], [1, "#fff", 0])}<circle cx="100" cy="100" r="100" fill="url(#g-glow)"/>`,
	),
	rays: picture(
		400,
		400,
		`${glow("rays", [0, "#fff", 0.95], [0.4, "#fff", 0.6], [1, "#fff", 0])}<path fill="url(#g-rays)" d="${wheel}"/>`.replace(
			'id="g-rays"',
			'id="g-rays" gradientUnits="userSpaceOnUse" cx="200" cy="200" r="198"',
		),
	),
	sparkle: picture(48, 48, sparkle(24, 24, 1.2)),
	shadow: picture(120, 30, `<ellipse cx="60" cy="15" rx="60" ry="14.4" fill="${INK}" opacity=".28"/>`),
};
