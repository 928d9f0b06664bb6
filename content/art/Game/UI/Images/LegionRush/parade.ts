/*
 * Draws what the parade needs: gift cards, the stool for a place in the squad, the signs of a
 * boss, and two closing scenes, one won and one lost. Cards and scenes are each built by one
 * function that takes colours and extra drawings as strings. Within a picture the later string
 * lies over the earlier, so the order of the lists is the order of depth. Scattered confetti and
 * rain are computed once at load and handed to the scenes as finished strings.
 */
import { INK } from "../../../../../drawing/colors";
import { still } from "../../../../../drawing/embed";
import { placed } from "../../../../../drawing/emblem";
import { ICONS } from "../../../../../drawing/icons";
import { rays, sparkle } from "../../../../../drawing/lights";
import { box, gradient, picture } from "../../../../../drawing/picture";
import { heroes } from "../../../../../rigs/heroes";
import type { Look } from "../../../../../rigs/kit/figure";

const CARD_WIDTH = 420;
const CARD_HEIGHT = 138;
/** The coloured end of a card, on which its picture lies. */
const END = 132;

/** A gift with its label. Enemies that come along are no gift: strong ones show on the other end. */
function card(light: string, dark: string, edge: string, lip: string, mark = ""): string {
	// With END at 132 this runs from x 4 to 132 and from y 4 to 128, rounded only on the left. The
	// bottom matches that of the cream box, 4 + 124, so the lip stays visible beneath both.
	const end = `M23 4H${END}V${CARD_HEIGHT - 10}H23Q4 ${CARD_HEIGHT - 10} 4 ${CARD_HEIGHT - 29}V23Q4 4 23 4Z`;
	// The rays are centred at x 68, the middle of the coloured end, and are clipped to its
	// outline; without the clip they would run across the label.
	const drawing = [
		gradient("end", light, dark),
		box(0, 0, CARD_WIDTH, CARD_HEIGHT, 26, edge),
		box(4, 4, CARD_WIDTH - 8, CARD_HEIGHT - 8, 22, lip),
		box(4, 4, CARD_WIDTH - 8, CARD_HEIGHT - 14, 22, "#FFFBF0"),
		`<path fill="url(#g-end)" d="${end}"/><path fill="${edge}" opacity=".35" d="M${END} 4h3v${CARD_HEIGHT - 14}h-3Z"/>`,
		`<clipPath id="end"><path d="${end}"/></clipPath><g clip-path="url(#end)">${rays(END / 2 + 2, 64, 120, 10, 0.22)}</g>`,
		box(22, 8, END - 34, 4, 2, "#fff", 0.6),
		mark,
	];
	// Both ends keep 140 units, which leaves 140 of the 420 between them. The mark of a strong
	// card starts at x 358, well inside the right end, which begins at 280.
	return picture(CARD_WIDTH, CARD_HEIGHT, drawing.join(""), { slice: [0, 140, 0, END + 8] });
}

const skull = (x: number, y: number, size: number) =>
	`<g class="ink"><g transform="translate(${x} ${y}) scale(${size})">${ICONS.skull}</g></g>`;

const flame = (x: number, y: number, scale: number) =>
	`<g class="ink"><g transform="translate(${x} ${y}) scale(${scale})">${ICONS.flame}</g></g>`;

const WIDTH = 560;
const HEIGHT = 236;

/** What has become of the parade, seen through a window. */
function scene(air: readonly string[], street: string, light: string, guests: readonly string[]): string {
	// Everything inside the window is clipped to its rounded corners. The frame follows after the
	// clipped group, so its stroke covers the cut edge and isn't cut itself. The street's path has
	// 560 written out and must follow WIDTH if that changes.
	return picture(
		WIDTH,
		HEIGHT,
		gradient("air", ...air) +
			`<clipPath id="window"><rect width="${WIDTH}" height="${HEIGHT}" rx="24"/></clipPath><g clip-path="url(#window)">` +
			`<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#g-air)"/>${light}` +
			`<path fill="${street}" d="M0 186Q280 164 560 186V240H0Z"/>${guests.join("")}</g>` +
			`<rect x="2" y="2" width="${WIDTH - 4}" height="${HEIGHT - 4}" rx="22" fill="none" stroke="${INK}" stroke-width="4"/>`,
		{ margin: 60, page: "parade" },
	);
}

function marcher(key: string, x: number, scale: number, look: Look = "calm"): string {
	const figure = heroes[key];
	// A part with a single drawing serves every look. One with several uses the look asked for, or
	// calm if it has none of that name. Parts and figure are copied, so the shared heroes stay as
	// they are.
	const parts = figure.parts.map((part) =>
		typeof part.drawing === "string" ? part : { ...part, drawing: part.drawing[look] ?? part.drawing.calm },
	);
	// Feet stand at 222, in front of the street's edge, which lies between 175 and 186.
	const y = 222;
	return (
		`<ellipse cx="${x}" cy="${y - 2}" rx="${100 * scale}" ry="${20 * scale}" fill="${INK}" opacity=".28"/>` +
		still({ ...figure, parts }, key, { x, y, scale })
	);
}

const CONFETTI = ["#FF6E8A", "#FFE27A", "#5FD0F2", "#7CE08A", "#FFFFFF"];
const confetti = Array.from({ length: 34 }, (_, i) => {
	// Multiples wrapped by the remainder look scattered, yet give the same picture on each build.
	// Piece 5 lands at 685 % 560 = 125 and 305 % 150 = 5. As y stays below 150, no piece starts on
	// the street.
	const [x, y] = [(i * 137) % WIDTH, (i * 61) % 150];
	return `<rect x="${x}" y="${y}" width="9" height="5" rx="1" fill="${CONFETTI[i % 5]}" transform="rotate(${i * 47} ${x} ${y})"/>`;
}).join("");

const rain = Array.from({ length: 22 }, (_, i) => {
	// Drop 6 starts at 582 % 560 = 22 and 20 + 318 % 150 = 38, and ends 6 further left and 18
	// lower.
	const [x, y] = [(i * 97) % WIDTH, 20 + ((i * 53) % 150)];
	return `<path stroke="#DCE8FF" stroke-width="3" stroke-linecap="round" opacity=".7" d="M${x} ${y}l-6 18"/>`;
}).join("");

export default {
	card: card("#8FD3FF", "#4A86E8", INK, "#E9C998"),
	"card-strong": card("#FF9A7A", "#D83A54", "#7A1F3C", "#E08A7A", skull(CARD_WIDTH - 62, 70, 0.82)),
	// where somebody stands in the squad: a wooden stool with a rim, which is painted white, to be tinted
	place: picture(
		128,
		44,
		`<ellipse cx="64" cy="24" rx="64" ry="20" fill="#5A4A66"/><ellipse cx="64" cy="19" rx="60" ry="16" fill="#fff"/>`,
	),
	"place-top": picture(
		128,
		44,
		'<clipPath id="seat"><ellipse cx="64" cy="18" rx="51" ry="11.5"/></clipPath><g clip-path="url(#seat)">' +
			'<rect width="128" height="44" fill="#F2C88A"/><path stroke="#C98F56" stroke-width="2" fill="none" d="M0 12H128M0 18H128M0 24H128"/>' +
			'<path fill="#fff" opacity=".3" d="M0 6H128V11H0Z"/></g>',
	),
	"boss-waits": picture(64, 64, `<g opacity=".9">${skull(4, 4, 0.88)}</g>`),
	"boss-comes": picture(84, 84, flame(2, -10, 1.25) + skull(12, 18, 0.96)),
	won: scene(["#3E4FB8", "#8F7AE0", "#FFB7A0"], "#F2C88A", rays(280, 230, 420, 22, 0.25, "#FFE9A0"), [
		placed("balloon", 42, 26, 56, -12),
		placed("balloon", 464, 20, 58, 10),
		confetti,
		marcher("tam", 140, 0.6, "shout"),
		marcher("nettle", 420, 0.6, "shout"),
		marcher("wick", 280, 0.72, "shout"),
		sparkle(210, 40, 0.8),
		sparkle(368, 60, 0.6),
	]),
	lost: scene(["#5F6E9C", "#A8B6CC"], "#8C94B0", "", [
		placed("raincloud", 216, 2, 92),
		rain,
		placed("umbrella", 418, 148, 66, 150),
		placed("drum", 84, 158, 62, -74),
		marcher("wick", 272, 0.62, "hurt"),
	]),
};
