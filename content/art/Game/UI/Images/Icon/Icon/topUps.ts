/*
 * Draws one button face in two colourings, yellow for the state that is on and grey for the other.
 */
import { BUTTONS, INK } from "../../../../../../drawing/colors";
import { box, gradient, picture } from "../../../../../../drawing/picture";
import { small } from "../../../../../../rigs/kit/shapes";

const WIDTH = 150;
/**
 * The lip ends at 14 + 44 = 58 and the face at 4 + 47 = 51, so 7 units of lip show beneath. The
 * film sign ends at x 55.
 */
const HEIGHT = 62;

/** Asks for a video; the number of those that are left stands beside the sign. */
const face = ([light, dark, lip]: readonly [string, string, string], film: string) =>
	picture(
		WIDTH,
		HEIGHT,
		[
			gradient("face", light, dark),
			box(0, 0, WIDTH, HEIGHT, 18, INK),
			box(4, 14, WIDTH - 8, HEIGHT - 18, 14, lip),
			box(4, 4, WIDTH - 8, HEIGHT - 15, 14, "url(#g-face)"),
			box(12, 8, WIDTH - 24, 8, 4, "#FFFFFF", 0.45),
			`<g class="ink">${small(film, "M18 17H50Q55 17 55 22V38Q55 43 50 43H18Q13 43 13 38V22Q13 17 18 17Z")}</g>`,
			'<path fill="#FFFFFF" d="M29 22L43 30L29 38Z"/>',
		].join(""),
	);

export default {
	mine_btn_mine_02_on: face(BUTTONS.yellow, "#F04A5C"),
	mine_btn_mine_02: face(BUTTONS.grey, "#9A7A9A"),
};
