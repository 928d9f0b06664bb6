/*
 * Draws a snail on its way to a mailbox, as a single picture. The mailbox is a list of pieces from
 * back to front: post, body, front, flag. The snail is added after them.
 */
import { standing } from "../../../../../drawing/guests";
import { picture } from "../../../../../drawing/picture";
import { flat, large, oval, small } from "../../../../../rigs/kit/shapes";
import { partners } from "../../../../../rigs/partners";

const WIDTH = 360;
const HEIGHT = 220;

/**
 * Wraps one piece at a time, so that each gets an ink group of its own.
 */
const inked = (drawing: string) => `<g class="ink">${drawing}</g>`;

/**
 * The post ends at y 208 and the snail stands at 206, so both share one ground.
 */
const mailbox = [
	large("#B5643C", "M70 150H92V208H70Z"),
	large("#4A9BF0", "M40 86H118Q148 90 148 122V160H40Z") + flat("#9FD0FF", "M52 93H116Q130 95 137 104H52Z"),
	large("#2C6FD8", "M40 86C66 86 72 104 72 122V160H8V122C8 104 14 86 40 86Z") +
		flat("#1F4FA8", "M20 126H60V135H20Z") +
		flat("#FFF1D6", "M26 112H54V128H26Z"),
	small("#F04A5C", "M108 124H117V106H138V120H117V144H108Z") + flat("#FFE27A", oval(112.5, 141, 4)),
];

/** The postman is on his way. He has been for a while. */
const snail = picture(
	WIDTH,
	HEIGHT,
	mailbox.map(inked).join("") + standing(partners.snail!, "snail", { x: 262, y: 206, scale: 0.84, turned: true }),
	{ margin: 40 },
);

export default { snail };
