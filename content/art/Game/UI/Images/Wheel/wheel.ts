import { INK } from "../../../../../drawing/colors";
import { ICONS } from "../../../../../drawing/icons";
import { glow, gradient, picture } from "../../../../../drawing/picture";

/** What the game's wheel has; a picture more or less would show in every slot. */
const SLOTS = 9;
const SIZE = 600;
const MIDDLE = SIZE / 2;
/** Of the coloured disc, and of the rim around it. */
const DISC = 262;
const RIM = 296;
const LAMPS = 18;

const COLORS = ["#FFE59A", "#FFB9D2", "#BFE3FF"];

/** A point so many turns clockwise from the top. */
function at(turn: number, radius: number): string {
	const angle = turn * 2 * Math.PI;
	return `${(MIDDLE + radius * Math.sin(angle)).toFixed(1)} ${(MIDDLE - radius * Math.cos(angle)).toFixed(1)}`;
}

function wedge(radius: number, slot = 0): string {
	const [from, to] = [slot - 0.5, slot + 0.5].map((edge) => edge / SLOTS);
	return `M${MIDDLE} ${MIDDLE}L${at(from, radius)}A${radius} ${radius} 0 0 1 ${at(to, radius)}Z`;
}

const slots = Array.from({ length: SLOTS }, (_, slot) => slot);
const circle = (radius: number, fill: string, more = "") =>
	`<circle cx="${MIDDLE}" cy="${MIDDLE}" r="${radius}" fill="${fill}"${more}/>`;

/** It turns, so that neither light nor shade may fall on it from one side. */
const disc = picture(
	SIZE,
	SIZE,
	glow("depth", [0, "#FFFFFF", 0.5], [0.55, "#FFFFFF", 0], [0.8, "#7A3A8A", 0], [1, "#7A3A8A", 0.34]) +
		slots.map((slot) => `<path fill="${COLORS[slot % 3]}" d="${wedge(DISC, slot)}"/>`).join("") +
		circle(DISC, "url(#g-depth)") +
		slots
			.map(
				(slot) => `<path stroke="${INK}" stroke-width="5" d="M${MIDDLE} ${MIDDLE}L${at((slot + 0.5) / SLOTS, DISC)}"/>`,
			)
			.join(""),
	{ margin: 0, density: 1.5 },
);

const ring = (outer: number, inner: number) => {
	const hole = (radius: number, sweep: number) =>
		`M${MIDDLE - radius} ${MIDDLE}A${radius} ${radius} 0 1 ${sweep} ${MIDDLE + radius} ${MIDDLE}A${radius} ${radius} 0 1 ${sweep} ${MIDDLE - radius} ${MIDDLE}Z`;
	return hole(outer, 1) + hole(inner, 0);
};

const lamps = (count: number, first: number, draw: (place: string) => string) =>
	Array.from({ length: count }, (_, i) => draw(at((i * (LAMPS / count) + first + 0.5) / LAMPS, (DISC + RIM) / 2))).join(
		"",
	);
const put = (place: string, drawing: string) => `<g transform="translate(${place})">${drawing}</g>`;

/** Stands still around the disc. */
const rim = picture(
	SIZE,
	SIZE,
	gradient("gold", "#FFE98A", "#FFC62E", "#E8922A") +
		`<g class="ink2"><path class="c2" fill="url(#g-gold)" fill-rule="evenodd" d="${ring(RIM, DISC - 6)}"/></g>` +
		circle(DISC - 9, "none", ` stroke="${INK}" stroke-width="10" opacity=".22"`) +
		lamps(LAMPS, 0, (place) => put(place, `<circle r="9.5" fill="${INK}"/><circle r="7" fill="#C87A2E"/>`)),
	{ margin: 20, density: 1.5 },
);

/** Every second lamp burns; turned by one lamp, the others do. */
const lights = picture(
	SIZE,
	SIZE,
	glow("lamp", [0, "#FFF6C8", 0.95], [0.35, "#FFE27A", 0.55], [1, "#FFB52E", 0]) +
		lamps(LAMPS / 2, 0, (place) => put(place, '<circle r="26" fill="url(#g-lamp)"/><circle r="7.5" fill="#FFFBE0"/>')),
	{ margin: 24, density: 1 },
);

/** Lies over the slot that has won. */
const winner = picture(
	SIZE,
	SIZE,
	`<radialGradient id="g-win" gradientUnits="userSpaceOnUse" cx="${MIDDLE}" cy="${MIDDLE}" r="${DISC}"><stop offset=".2" stop-color="#FFF6C8" stop-opacity="0"/><stop offset="1" stop-color="#FFF6C8"/></radialGradient>` +
		`<path fill="url(#g-win)" stroke="#FFFFFF" stroke-width="9" stroke-linejoin="round" d="${wedge(DISC - 8)}"/>`,
	{ margin: 0 },
);

const hub = picture(
	120,
	120,
	gradient("wax", "#C79BFF", "#8A5BE8", "#5B36AE") +
		gradient("rim", "#FFE98A", "#FFC62E", "#E8922A") +
		'<g class="ink2"><circle class="c2" cx="60" cy="60" r="56" fill="url(#g-rim)"/></g>' +
		`<circle cx="60" cy="60" r="42" fill="${INK}"/><circle class="c2" cx="60" cy="60" r="38" fill="url(#g-wax)"/>` +
		`<g class="ink" transform="translate(30 26) scale(.94)">${ICONS.flame}</g>`,
);

/** Its pin is at the top; the tip hangs into the slots. */
const pointer = picture(
	84,
	116,
	gradient("drop", "#FF8E86", "#F04A5C", "#B02A4C") +
		gradient("pin", "#FFE98A", "#FFC62E", "#E8922A") +
		'<g class="ink2"><path class="c2" fill="url(#g-drop)" d="M42 2C64 2 80 18 80 38C80 62 56 84 42 112C28 84 4 62 4 38C4 18 20 2 42 2Z"/></g>' +
		'<g class="ink"><circle class="c1" cx="42" cy="38" r="17" fill="url(#g-pin)"/></g>',
);

export default { disc, rim, lights, winner, hub, pointer };
