import { BUTTONS, INK } from "../../../../../drawing/colors";
import { box, gradient, picture } from "../../../../../drawing/picture";

type Color = keyof typeof BUTTONS;

interface ButtonShape {
	width: number;
	height: number;
	round: number;
}

/** How far the face sinks when pressed, which hides the lip. */
const DEPTH = 7;

/** A face with gloss on a darker lip, 4 px of ink around them, a soft shadow below. */
function button({ width, height, round }: ButtonShape, color: Color, isPressed = false): string {
	const [top, bottom, lip] = BUTTONS[color];
	const down = isPressed ? 5 : 0;
	const face = height - 8 - (isPressed ? down : DEPTH);
	return (
		gradient("face", top, bottom) +
		(isPressed ? "" : box(0, 3, width, height, round, INK, 0.25)) +
		box(0, down, width, height - down, round, INK) +
		box(4, 4 + down, width - 8, height - 8 - down, round - 4, lip) +
		box(4, 4 + down, width - 8, face, round - 4, "url(#g-face)") +
		box(9, 8 + down, width - 18, face * 0.36, face * 0.18, "#fff", isPressed ? 0.18 : 0.32)
	);
}

const WIDE: ButtonShape = { width: 112, height: 78, round: 22 };
const SQUARE: ButtonShape = { width: 64, height: 64, round: 22 };

/** Both states have one size, so that a button doesn't jump when it is pressed. */
const wide = (color: Color, isPressed: boolean) =>
	picture(WIDE.width, WIDE.height + 3, button(WIDE, color, isPressed), { slice: [26, 30, 26, 30] });

const cross = (down: number) =>
	`<path d="M22 ${20 + down}l20 20M42 ${20 + down}l-20 20" stroke="#fff" stroke-width="8" stroke-linecap="round"/>`;

const square = (color: Color, isPressed: boolean, mark = "") =>
	picture(64, 67, button(SQUARE, color, isPressed) + mark);

const plus = `<path d="M17 10v12M11 16h12" stroke="#fff" stroke-width="5.5" stroke-linecap="round"/>`;

const SMALL: ButtonShape = { width: 50, height: 48, round: 17 };
/** Puts a card into a slot, or takes it out. */
const put = (color: Color, mark: string) =>
	picture(50, 50, `${button(SMALL, color)}<path d="${mark}" stroke="#fff" stroke-width="7" stroke-linecap="round"/>`);

/** A page turner: a plump arrow head, lit from the upper left whichever way it points. */
function turner(side: 1 | -1): string {
	const head = "M-10 -20L12 -5Q18 0 12 5L-10 20Q-17 24 -17 16V-16Q-17 -24 -10 -20Z";
	return picture(
		48,
		56,
		`<g class="ink"><g class="c1"><path fill="#FFB52E" transform="translate(24 28) scale(${side} 1)" d="${head}"/></g></g>`,
	);
}

export default {
	...Object.fromEntries(
		(Object.keys(BUTTONS) as Color[]).flatMap((color) => [
			[`button-${color}`, wide(color, false)],
			[`button-${color}-pressed`, wide(color, true)],
		]),
	),
	close: square("red", false, cross(0)),
	"close-pressed": square("red", true, cross(5)),
	round: square("blue", false),
	"round-pressed": square("blue", true),
	plus: picture(34, 34, button({ width: 34, height: 32, round: 11 }, "green") + plus),
	"put-in": put("green", "M25 13v18M16 22h18"),
	"take-out": put("red", "M16 22h18"),
	"arrow-right": turner(1),
	"arrow-left": turner(-1),
};
