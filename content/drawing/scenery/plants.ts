/*
 * Draws plants around the point 0,0, with y negative upwards, and pairs the markup with a reach,
 * from which `put` tells whether a plant crosses an edge and needs a copy at the other one. Shapes
 * are joined in paint order, so later ones cover earlier ones. Callers choose the main colours,
 * and many of the shades are mixed from these.
 */
import { mix } from "../../rigs/kit/colors";
import { place as at, flat, line, oval, puff, small } from "../../rigs/kit/shapes";
import type { Piece } from "./place";

/**
 * The fill is written as given, so a gradient such as "#light #dark" works here once the drawing
 * has gone through `withFills`.
 */
const leafy = (fill: string, d: string) => `<path class="s2" fill="${fill}" d="${d}"/>`;
const LEAF_DARK = "#1F6E5A";

/** A round tree, 135 high; what hangs in it is drawn over its crown, whose middle is at 0,-88. */
export function tree(leaves: string, trunk = "#9A6A52", hung = ""): Piece {
	const dark = mix(leaves, LEAF_DARK, 0.3);
	const light = mix(leaves, "#FFF6A8", 0.35);
	// The crown reaches down to about -42 and the trunk up to -56, so the crown must come after
	// the trunk to hide its flat top.
	return {
		reach: 70,
		drawing: [
			small(trunk, "M-10 4Q-5 -20 -7 -56H8Q6 -20 12 4Z"),
			leafy(leaves, puff(0, -88, 52, 46, 9)),
			flat(light, puff(-16, -106, 22, 15, 7), 0.5),
			[
				[-22, -78],
				[16, -100],
				[12, -66],
				[34, -82],
			]
				.map(([x, y]) => flat(dark, oval(x, y, 9, 5), 0.4))
				.join(""),
			hung,
		].join(""),
	};
}

/**
 * A bare string instead of a Piece: the places are in the coordinates of `tree`, around its crown
 * at 0,-88, ready to be passed as `hung`.
 */
export const apples = (color = "#F2503F") =>
	[
		[-30, -84],
		[-6, -62],
		[24, -74],
		[4, -108],
		[34, -102],
		[-22, -112],
	]
		.map(([x, y]) => small(color, oval(x, y, 6.5, 6)) + flat("#FFD9C4", oval(x - 2, y - 2, 2, 1.6), 0.9))
		.join("");

/** A fir, 130 high; with snow on its boughs if a colour is given. */
export function fir(needles: string, snow?: string): Piece {
	const boughs =
		"M-46 -16Q-20 -38 -14 -60Q-28 -58 -34 -60Q-10 -84 0 -128Q10 -84 34 -60Q28 -58 14 -60Q20 -38 46 -16Q0 -2 -46 -16Z";
	// The outer curves of the top snow repeat those of `boughs`, such as 0,-128 to 34,-60, and the
	// lower snow ends on the same tips at 46 and -46. Change both paths together.
	const cover =
		"M0 -128Q10 -84 34 -60Q24 -62 18 -68Q12 -58 4 -70Q-4 -58 -10 -70Q-20 -58 -34 -60Q-10 -84 0 -128ZM-16 -46Q-10 -36 -2 -44Q6 -32 14 -46Q22 -32 46 -16Q34 -18 26 -24Q14 -12 4 -24Q-8 -12 -20 -24Q-32 -14 -46 -16Q-24 -32 -16 -46Z";
	return {
		reach: 52,
		drawing: flat("#8A5E4E", "M-7 2V-24H7V2Z") + leafy(needles, boughs) + (snow ? flat(snow, cover, 0.96) : ""),
	};
}

export const bush = (leaves: string): Piece => ({
	reach: 72,
	drawing:
		leafy(leaves, "M-60 14C-70 -14 -48 -26 -34 -22C-28 -50 16 -52 24 -26C44 -34 66 -14 58 14Z") +
		flat(
			mix(leaves, "#FFF6A8", 0.4),
			"M-44 -10C-40 -20 -28 -20 -24 -14C-18 -36 4 -38 10 -28C-4 -30 -14 -22 -16 -8Q-34 -14 -44 -10Z",
			0.45,
		),
});

/** A tuft of grass. */
export const tuft = (color: string): Piece => ({
	reach: 22,
	drawing: flat(color, "M-14 0Q-16 -12 -20 -16Q-8 -14 -6 -4Q-6 -20 0 -26Q6 -18 5 -4Q10 -14 20 -15Q14 -10 13 0Z"),
});

/**
 * Five petals stand 1.257 radians apart, a fifth of a full turn, on a circle of 5.5 around 0,-16.
 * With their radius of 5 they reach 10.5 to the side, within the reach of 12.
 */
export const flower = (petals: string, heart = "#FFD84A", stem = "#3E9A4A"): Piece => ({
	reach: 12,
	drawing:
		line(stem, 3, "M0 0V-12") +
		flat(
			petals,
			[-1, 0, 1, 2, 3].map((i) => oval(5.5 * Math.cos(i * 1.257), -16 + 5.5 * Math.sin(i * 1.257), 5)).join(""),
		) +
		flat(heart, oval(0, -16, 3.6)),
});

/** Reeds and cattails, 90 high. */
export function reeds(blades: string, heads = "#A5643C"): Piece {
	const dark = mix(blades, LEAF_DARK, 0.35);
	// The heads come after the stems to cover their tips, and the light blades come last to stand
	// in front.
	return {
		reach: 40,
		drawing: [
			flat(dark, "M-22 4Q-20 -40 -36 -62Q-12 -46 -13 4ZM10 4Q14 -44 34 -58Q24 -34 22 4Z"),
			line(dark, 3.5, "M-8 2Q-10 -50 -14 -84M6 2Q6 -50 12 -70"),
			small(heads, "M-19 -92Q-14 -98 -10 -92L-9 -66Q-13 -61 -17 -66ZM8 -78Q12 -84 16 -77L15 -54Q11 -50 8 -55Z"),
			flat(
				blades,
				"M-12 4Q-8 -44 -2 -66Q6 -40 2 4ZM-32 4Q-30 -20 -44 -34Q-20 -28 -22 4ZM16 4Q20 -22 38 -32Q32 -14 28 4Z",
			),
		].join(""),
	};
}

/** Leaves on the water, with a flower on them. */
export const lily = (leaf: string, petals?: string): Piece => ({
	reach: 34,
	drawing:
		flat(mix(leaf, LEAF_DARK, 0.4), oval(0, 3, 28, 8)) +
		flat(leaf, "M0 0L24 -5A28 8 0 1 0 27 3Z") +
		(petals
			? small(petals, "M-14 -6Q-12 -16 -5 -14Q-2 -24 3 -14Q11 -16 11 -6Q-1 0 -14 -6Z") +
				flat("#FFE27A", oval(-1, -7, 4, 2.5))
			: ""),
});

/** A mushroom, 100 high; its cap may glow. */
export function mushroom(cap: string, spots: string, stem = "#F6E7D2"): Piece {
	// The cap hides the top of the stem. Its lower edge sags to about -40 and the shade on the
	// stem to -37, so just a thin strip of shadow shows below it.
	return {
		reach: 62,
		drawing: [
			small(stem, "M-15 2Q-8 -24 -11 -54H13Q8 -24 17 2Q0 8 -15 2Z"),
			flat(mix(stem, "#7A4BC0", 0.35), "M-11 -54H13L11 -40Q0 -34 -10 -40Z", 0.8),
			`<path class="c2" fill="${cap}" d="M-58 -48C-56 -86 -28 -104 2 -104C32 -104 56 -84 58 -48C40 -38 -40 -38 -58 -48Z"/>`,
			flat(spots, `${oval(-26, -72, 9, 7)}${oval(6, -86, 11, 7)}${oval(34, -64, 8, 7)}${oval(-2, -58, 6, 4.5)}`, 0.9),
		].join(""),
	};
}

/** Fern: leaves that arch to both sides. */
export const fern = (color: string): Piece => ({
	reach: 44,
	drawing: [-64, -34, 0, 34, 64]
		.map((angle, i) =>
			at(0, 2, angle, flat(i % 2 ? mix(color, LEAF_DARK, 0.25) : color, "M-3 0Q-11 -22 0 -44Q11 -22 3 0Z")),
		)
		.join(""),
});

/** An old oak, hollow inside; a light in it makes it a home. 190 high. */
export function oak(bark: string, leaves: string, inside: string): Piece {
	const dark = mix(bark, "#3B1F4A", 0.4);
	// The smaller light is laid into the dark hollow, which leaves a rim around it. The three
	// crowns come last because they cover the tips of the branches.
	return {
		reach: 110,
		drawing: [
			`<path class="c2" fill="${bark}" d="M-46 6Q-26 -8 -28 -40Q-30 -72 -44 -92Q-58 -104 -78 -106Q-56 -118 -38 -106Q-34 -126 -46 -146Q-24 -138 -16 -112Q-6 -126 -2 -152Q12 -132 10 -112Q26 -122 34 -142Q44 -124 32 -104Q52 -112 74 -104Q46 -96 34 -76Q26 -56 28 -36Q30 -10 52 6Q0 14 -46 6Z"/>`,
			flat(dark, "M-14 -24C-16 -52 -8 -62 1 -62C12 -62 17 -48 14 -24C12 -10 -12 -10 -14 -24Z"),
			flat(inside, "M-8 -24C-10 -46 -5 -54 1 -54C9 -54 12 -44 9 -24C7 -15 -7 -15 -8 -24Z"),
			line(dark, 3.5, "M-24 -76Q-18 -64 -20 -50M20 -78Q16 -70 18 -60M-26 -10Q-20 -16 -21 -24", 0.5),
			leafy(leaves, puff(-58, -130, 44, 30, 8)),
			leafy(leaves, puff(54, -130, 46, 30, 8)),
			leafy(mix(leaves, "#FFF6A8", 0.12), puff(-2, -162, 52, 32, 9)),
		].join(""),
	};
}

/** A willow by the water, 150 high. */
export function willow(leaves: string, trunk = "#8C6A5A"): Piece {
	const dark = mix(leaves, LEAF_DARK, 0.28);
	const strands = [-58, -38, -18, 4, 26, 46, 62].map((x, i) => {
		// The remainder makes the lengths uneven: the feet are at -34, -21, -32, -19, -30, -17 and
		// -28, so strands with an odd index hang lower.
		const foot = -34 + ((i * 13) % 24);
		return `M${x - 14} -96Q${x - 16} -60 ${x - 6} ${foot}Q${x + 10} -60 ${x + 12} -98Z`;
	});
	// The odd strands are drawn twice: dark behind the crown with all the others, then in the leaf
	// colour over it. The second copy covers the first exactly, and the even ones stay dark.
	return {
		reach: 82,
		drawing: [
			small(trunk, "M-12 4Q-4 -30 -8 -80H10Q4 -30 14 4Z"),
			flat(dark, strands.join("")),
			leafy(leaves, puff(0, -106, 66, 38, 10)),
			flat(leaves, strands.filter((_, i) => i % 2).join("")),
			flat(mix(leaves, "#FFFFD0", 0.4), puff(-22, -122, 26, 12, 7), 0.5),
		].join(""),
	};
}
