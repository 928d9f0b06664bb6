import { flatIcon } from "../../../../../drawing/emblem";
import { standing } from "../../../../../drawing/guests";
import { picture } from "../../../../../drawing/picture";
import { partners } from "../../../../../rigs/partners";

const WIDTH = 360;
const HEIGHT = 220;

/** The postman is on his way. He has been for a while. */
const snail = picture(
	WIDTH,
	HEIGHT,
	`<g class="ink">${flatIcon("closed-mailbox-with-lowered-flag", { x: 6, y: 86, size: 150 })}</g>` +
		standing(partners.snail!, "snail", { x: 262, y: 206, scale: 0.84, turned: true }),
	{ margin: 40 },
);

export default { snail };
