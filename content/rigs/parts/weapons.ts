import { flat, large, line, oval, small } from "../kit/shapes";

/** Turns a drawing of a weapon in the hero's hand upright, with the hand at 0,0. */
const fromHand = (drawing: string) => `<g transform="rotate(-22) translate(-177 -203)">${drawing}</g>`;

/** Weapons stand upright with the hand at 0,0. */
export const weapons = {
	sword: fromHand(
		small("#7A4B3A", "M172 188l12 4 -7 22q-8 2 -12 -4Z") +
			small("$steel", "M179 176L202 106C208 92 222 80 236 76C240 90 236 106 230 118L205 186Z") +
			line("#86ABE0", 4, "M194 174L219 106") +
			small("$gold", "M162 174q4 -11 15 -7l32 11q10 5 6 14q-5 8 -15 4l-32 -11q-9 -3 -6 -11Z") +
			flat("$ruby", oval(189, 182, 5.5)),
	),
	crystalWand: fromHand(
		`<g transform="rotate(14 182 204) translate(4 12)">${
			small("$wood", "M176 228L190 122l9 1L186 229Z") +
			small("$gold", "M174 122C170 92 222 92 216 126C208 138 182 136 174 122Z") +
			small("$gem", "M196 70L214 92L200 120L182 96Z")
		}</g>`,
	),
	mallet: `<g transform="translate(12 6) rotate(-24) translate(-188 -190)"><g transform="rotate(24 178 186)">${
		small("#C97B45", "M172 212L196 110l12 3L184 215Z") +
		large("$timber", "M168 72L236 88q8 2 6 10l-7 30q-2 8 -10 6L158 118q-8 -2 -6 -10l7 -30q2 -8 9 -6Z") +
		small(
			"#C6D6EE",
			"M168 72l14 3 -11 46 -13 -3q-8 -2 -6 -10l7 -30q2 -8 9 -6ZM222 85l14 3q8 2 6 10l-7 30q-2 8 -10 6l-14 -3Z",
		)
	}</g></g>`,
};
