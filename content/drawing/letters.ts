const paper = "#FFF1D6";
const fold = "#FFD9A0";

/** An envelope with a flame in its seal, 64 by 64, without the ink line. */
export const LETTER =
	`<rect class="c1" x="3" y="12" width="58" height="43" rx="9" fill="${paper}"/>` +
	`<path class="c1" fill="${fold}" d="M4 18Q5 12 12 12H52Q59 12 60 18L37 37Q32 41 27 37Z"/>` +
	'<circle class="c1" cx="32" cy="37" r="10" fill="#F04A5C"/>' +
	'<path fill="#FFE27A" d="M33 30q5 7 4 10q-1 4 -5 4q-5 0 -5 -4q0 -4 6 -10Z"/>';

/** The same, opened: the letter looks out. */
export const OPEN_LETTER =
	`<path class="c1" fill="${fold}" d="M3 28L27 7Q32 3 37 7L61 28V40H3Z"/>` +
	'<path class="c1" fill="#FFFFFF" d="M12 14Q12 10 16 10H48Q52 10 52 14V46H12Z"/>' +
	'<path fill="#C9B3CC" d="M19 17H45V20H19ZM19 24H45V27H19ZM19 31H35V34H19Z"/>' +
	`<path class="c1" fill="${paper}" d="M3 28L32 46L61 28V51Q61 60 52 60H12Q3 60 3 51Z"/>`;
