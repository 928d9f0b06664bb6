import { INK } from "../../../../../drawing/colors";
import { ICONS } from "../../../../../drawing/icons";
import { box, gradient, picture } from "../../../../../drawing/picture";

/** The ground of a skill's button. */
const slot = (light: string, shade: string, gloss = 0.45) =>
	picture(
		78,
		78,
		gradient("slot", light, shade) +
			box(0, 0, 78, 78, 22, INK) +
			box(4, 4, 70, 70, 18, shade) +
			box(7, 7, 64, 64, 15, "url(#g-slot)") +
			box(13, 9, 52, 5, 2.5, "#fff", gloss),
		{ bleed: "all" },
	);

/** A running blessing, small enough for a row of three. */
const medal = (light: string, shade: string, sign: string) =>
	picture(
		36,
		36,
		gradient("medal", light, shade) +
			`<circle cx="18" cy="18" r="18" fill="${INK}"/><circle cx="18" cy="18" r="14.5" fill="url(#g-medal)"/>` +
			`<g transform="translate(7 7) scale(.34)">${sign}</g>`,
		{ bleed: "all" },
	);

export default {
	"slot-ready": slot("#8A6CE0", "#46318F"),
	"slot-acting": slot("#FFF3B8", "#FFB52E", 0.8),
	"slot-closed": slot("#A9AFC9", "#7C83A6"),
	"slot-empty": picture(
		40,
		40,
		'<path fill="#fff" opacity=".38" d="M16 4Q16 1 20 1Q24 1 24 4V16H36Q39 16 39 20Q39 24 36 24H24V36Q24 39 20 39Q16 39 16 36V24H4Q1 24 1 20Q1 16 4 16H16Z"/>',
	),
	"bless-1": medal("#8BEA5A", "#2E9A4B", ICONS.coin),
	"bless-2": medal("#FF9E8E", "#E0394F", ICONS.sword),
	"bless-3": medal("#A9C4FF", "#4A63D8", ICONS.bolt),
	/** Lies over a skill that cools down, or under one that acts. */
	veil: picture(64, 64, box(0, 0, 64, 64, 15, "#fff"), { bleed: "all" }),
};
