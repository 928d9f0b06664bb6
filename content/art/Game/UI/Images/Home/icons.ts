/*
 * Makes the icons of the home screen, each a picture of 64 by 64. Some drawings come from the
 * shared sets, the others are put together here as strings of SVG. All of them pass through icon,
 * which adds the common ink group, so the strings themselves go without it.
 */
import { ICONS } from "../../../../../drawing/icons";
import { LETTER } from "../../../../../drawing/letters";
import { picture } from "../../../../../drawing/picture";
import { THINGS } from "../../../../../drawing/things";

const icon = (drawing: string) => picture(64, 64, `<g class="ink">${drawing}</g>`);

/**
 * One line of the list. The tick reaches from y - 4 to y + 4, so the rows at 28 and 43 stay apart
 * and within the paper, which spans 14 to 55.
 */
const tick = (y: number) =>
	`<path d="M20 ${y}l4 4l7 -8" fill="none" stroke="#4FC23A" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round"/>` +
	`<rect x="36" y="${y - 2}" width="11" height="5" rx="2.5" fill="#CDB9A8"/>`;
const list =
	'<rect class="c1" x="9" y="7" width="46" height="54" rx="9" fill="#4A7DF0"/>' +
	'<rect x="15" y="14" width="34" height="41" rx="4" fill="#FFFBF0"/>' +
	'<rect class="c1" x="21" y="2" width="22" height="13" rx="6" fill="#FFC62E"/>' +
	tick(28) +
	tick(43);

/**
 * Their number sets the number of wedges. The last one touches the first, so these two should
 * differ as well.
 */
const WEDGES = ["#F04A5C", "#FFE27A", "#4FC23A", "#FFF5E4", "#3F8FF0", "#FFB0D4"];
const wedge = (color: string, i: number) => {
	// The point on the rim where wedge i begins (turn 0) or ends (turn 1). The end of one is
	// computed from the same fraction as the start of the next, so no gap opens between them.
	const at = (turn: number) => {
		// For i = 1 and turn 0 this is a sixth of the circle, 60 degrees, which gives the point
		// 43.0 54.1. As y grows downwards, the wedges follow each other clockwise from the right.
		const angle = ((i + turn) / WEDGES.length) * 2 * Math.PI;
		return `${(32 + 22 * Math.cos(angle)).toFixed(1)} ${(35 + 22 * Math.sin(angle)).toFixed(1)}`;
	};
	// The flags 0 1 choose the short way round, clockwise, which suits wedges of up to half a
	// turn.
	return `<path fill="${color}" d="M32 35L${at(0)}A22 22 0 0 1 ${at(1)}Z"/>`;
};
/**
 * The rim's radius is 28 and the wedges' 22, which leaves a ring of 6. The hub comes after the
 * wedges and covers the point where they meet; the pointer comes last and reaches over the rim.
 */
const wheel =
	`<circle class="c1" cx="32" cy="35" r="28" fill="#FFB52E"/>${WEDGES.map(wedge).join("")}` +
	'<circle class="c1" cx="32" cy="35" r="7.5" fill="#FFF5E4"/>' +
	'<path class="c1" fill="#8A5BE8" d="M22 2H42L34 19Q32 22 30 19Z"/>';

/**
 * The arcs of radius 6.5 span 13 units, from y 26 to 39, and bend inwards: they are the half-round
 * notches at both ends.
 */
const ticket =
	'<g transform="rotate(-14 32 32)"><path class="c1" fill="#FFB52E" d="M8 14H56Q61 14 61 19V26A6.5 6.5 0 0 0 61 39V46Q61 51 56 51H8Q3 51 3 46V39A6.5 6.5 0 0 0 3 26V19Q3 14 8 14Z"/>' +
	'<path fill="#FFE27A" d="M14 20H50V45H14Z" opacity=".7"/>' +
	'<path class="c1" fill="#F4609E" d="M32 18L36.5 27.500L47 29L39.5 36L41.5 46.500L32 41.500L22.5 46.500L24.5 36L17 29L27.5 27.500Z"/></g>';

const album =
	'<path class="c1" fill="#5B36AE" d="M8 12Q8 4 16 4H50Q57 4 57 11V53Q57 60 50 60H16Q8 60 8 52Z"/>' +
	'<path fill="#FFF5E4" d="M14 50H54V55H17Q14 55 14 52Z"/>' +
	'<path class="c1" fill="#A87BF0" d="M18 4H50Q57 4 57 11V49H18Z"/>' +
	'<path class="c1" fill="#FFD23E" d="M37.5 12L41.5 20.500L51 22L44 28.500L46 38L37.5 33.500L29 38L31 28.500L24 22L33.5 20.500Z"/>';

const wing = '<path class="c1" fill="#FFF5E4" d="M25 44C10 48 1 38 1 14C9 18 12 17 15 19C19 22 23 28 26 32Z"/>';
/**
 * The right wing is the left one mirrored, x becoming 64 - x. The flame is painted last, over the
 * inner ends of both.
 */
const blessing =
	`${wing}<g transform="translate(64 0) scale(-1 1)">${wing}</g>` +
	`<g transform="translate(10.5 6) scale(.68 .88)">${ICONS.flame}</g>`;

const calendar =
	'<rect class="c1" x="5" y="9" width="54" height="50" rx="9" fill="#FFFBF0"/>' +
	'<path class="c1" fill="#F04A5C" d="M5 25V18Q5 9 14 9H50Q59 9 59 18V25Z"/>' +
	'<rect class="c1" x="15" y="3" width="8" height="14" rx="4" fill="#FFC62E"/>' +
	'<rect class="c1" x="41" y="3" width="8" height="14" rx="4" fill="#FFC62E"/>' +
	'<path fill="#3F8FF0" d="M21 30H44V36L34 55H25L34 37.500H21Z"/>';

/**
 * With evenodd the two inner outlines become the holes of the handles, whatever way they are
 * drawn. The bowl then covers the middle of that shape.
 */
const cup =
	'<path class="c1" fill="#F09A1E" fill-rule="evenodd" d="M4 12H60C62 28 54 36 44 36H20C10 36 2 28 4 12ZM11 18C12 25 15 29 20 30V18ZM53 18H44V30C49 29 52 25 53 18Z"/>' +
	'<path class="c1" fill="#FFC62E" d="M14 5H50V22C50 35 42 42 32 42C22 42 14 35 14 22Z"/>' +
	'<path class="c1" fill="#F09A1E" d="M27 40H37V49H27Z"/><rect class="c1" x="16" y="48" width="32" height="12" rx="5" fill="#8A5BE8"/>' +
	'<path fill="#FFF3B8" d="M32 11L35 17L41.5 18L37 22.500L38 29L32 26L26 29L27 22.500L22.5 18L29 17Z"/>';

const match =
	'<path class="c1" fill="#F2C58A" d="M5 53L33 25L40 32L12 60Q8 62 5 59Q3 56 5 53Z"/>' +
	`<g transform="translate(22 -1) scale(.68)">${ICONS.flame}</g>`;

const camera =
	'<path class="c1" fill="#8A5BE8" d="M42 29L57 19Q61 17 61 22V46Q61 51 57 49L42 39Z"/>' +
	'<rect class="c1" x="3" y="13" width="43" height="41" rx="10" fill="#A87BF0"/>' +
	'<circle class="c1" cx="24.5" cy="33.5" r="11" fill="#F04A5C"/><circle cx="21" cy="29.500" r="3" fill="#FFC9D0"/>';

/** The pages at the foot of the screen, and what stands at its sides. */
export default {
	hero: icon(ICONS.helm),
	partner: icon(ICONS.paw),
	dungeon: icon(ICONS.gate),
	mine: icon(THINGS.pickaxe.join("")),
	shop: icon(ICONS.shop),
	settings: icon(ICONS.cog),
	mail: icon(LETTER),
	quests: icon(list),
	wheel: icon(wheel),
	pass: icon(ticket),
	album: icon(album),
	blessing: icon(blessing),
	challenge: icon(calendar),
	ranking: icon(cup),
	idle: icon(ICONS.chest),
	invite: icon(match),
	record: icon(camera),
	worth: icon(ICONS.sword),
	skill: icon(ICONS.flame),
};
