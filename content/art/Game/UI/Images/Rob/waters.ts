/*
 * Draws a boat house by a pond and a mill in a shell, and merges what the two `site` calls return
 * into the default export. Small helpers return SVG markup or bare path data for given places, and
 * the lists of parts stack these from back to front. Lights are described apart from the shapes
 * that they belong to, so the numbers of windows and jars stand twice and must agree. All the
 * curves are computed once, when the module loads.
 */
import { arched, door, frameOf, type Light, site } from "../../../../../drawing/sites";
import { flat, huge, large, line, oval, small } from "../../../../../rigs/kit/shapes";

/**
 * One nearly closed arc with a notch. At size 1 it runs from 26, -8 the long way round to 22, -10,
 * and the straight edges to x, y cut out the narrow wedge between. Swapping the large-arc flag
 * would leave just a sliver.
 */
const pad = (x: number, y: number, size: number) =>
	small(
		"#4FBF6A",
		`M${x} ${y}L${x + 26 * size} ${y - 8 * size}A${28 * size} ${13 * size} 0 1 1 ${x + 22 * size} ${y - 10 * size}Z`,
	);

/**
 * The middle petal peaks at y - 23, not y - 32: a quadratic curve gets only halfway from its ends
 * to its control point.
 */
const lily = (x: number, y: number) =>
	small(
		"#FF9AC8",
		`M${x - 18} ${y - 6}Q${x - 14} ${y - 22} ${x - 6} ${y - 14}Q${x} ${y - 32} ${x + 6} ${y - 14}Q${x + 14} ${y - 22} ${x + 18} ${y - 6}Q${x} ${y + 6} ${x - 18} ${y - 6}Z`,
	) + flat("#FFE27A", oval(x, y - 7, 5, 4));

/** A jar with a lid; the fireflies in it are the light. */
const jar = (x: number, y: number, size = 1) =>
	`<g transform="translate(${x} ${y}) scale(${size})">${large("#CFEBFF", "M-16 0Q-22 -2 -22 -10V-34Q-22 -46 -12 -48V-54H12V-48Q22 -46 22 -34V-10Q22 -2 16 0Z")}${small("#E2A04A", "M-15 -64H15V-53H-15Z")}</g>`;
/**
 * Takes the same arguments as `jar`, but multiplies by `size` itself, since no group scales it.
 * For 56, -18, 0.9 the middle is at y = -18 - 21.6 = -39.6, with radii 11.7 and 13.5, inside the
 * glass.
 */
const inJar = (x: number, y: number, size = 1): Light => ({
	shape: oval(x, y - 24 * size, 13 * size, 15 * size),
	at: [x, y - 24 * size],
	reach: 58 * size,
});

/**
 * The water follows the boat house to cover the feet of its posts; the jetty follows the water,
 * and the jars stand on the jetty. Every `jar` here has an `inJar` with equal numbers, where the
 * default size stands for 1.
 */
const pond = site("pond", {
	ground: flat("#3E8A5E", oval(0, -34, 172, 62), 0.5),
	parts: [
		// reeds
		line("#3E9A5A", 6, "M-128 -70Q-130 -120 -140 -150M-118 -70Q-116 -110 -120 -134M-138 -64Q-148 -96 -158 -112") +
			line("#8E5236", 13, "M-140 -152V-174M-120 -136V-156"),
		// the boat house
		small("#8E5A3E", "M6 -64H18V-110H6ZM112 -64H124V-110H112Z") +
			large("#FFE9C8", "M0 -92V-168H130V-92Z") +
			line("#D9A873", 5, "M2 -118H128M2 -144H128", 0.6) +
			huge(
				"#3FA7D6",
				"M-24 -158Q20 -186 44 -236Q65 -256 86 -236Q110 -186 154 -158Q140 -146 124 -156Q110 -144 96 -155Q80 -143 65 -154Q50 -143 34 -155Q20 -144 6 -156Q-10 -146 -24 -158Z",
			) +
			flat("#B8ECFF", "M10 -166Q42 -192 56 -230Q62 -222 54 -196Q46 -176 34 -168Z", 0.5),
		huge("#4FB6EC", oval(0, -38, 158, 50)) +
			flat("#8FDCFF", oval(-14, -48, 112, 28), 0.7) +
			line("#E6F9FF", 5, "M-96 -52H-62M-30 -28H10M56 -14H88", 0.8),
		pad(-92, -28, 0.9) + pad(-48, -8, 1.1),
		lily(-46, -14),
		// the jetty
		large("#D9964E", "M34 -76H112L132 6H26Z") +
			line("#9A5E34", 4, "M33 -58H116M31 -38H121M29 -18H126", 0.75) +
			line("#9A5E34", 7, "M28 4V14M130 4V14"),
		door(34, -92, 38, 58, "#5E7AC8"),
		frameOf(92, -108, 30, 32, "#FFFFFF"),
		jar(56, -18, 0.9) + jar(102, -26, 1),
		jar(80, 4, 0.76),
	],
	lights: [arched(92, -108, 30, 32), inJar(56, -18, 0.9), inJar(102, -26), inJar(80, 4, 0.76)],
});

/**
 * The shine sits up and to the left. Its farthest edge is about 0.78 of the radius from the
 * middle, so it stays inside at whatever size.
 */
const pearl = (x: number, y: number, size: number) =>
	small("#FFF1F8", oval(x, y, size)) + flat("#FFFFFF", oval(x - size * 0.3, y - size * 0.35, size * 0.32));

/** Spokes and buckets of the wheel, around its middle. */
const wheel = (x: number, y: number, size: number) => {
	// Starts at the right and goes clockwise, since y grows downwards: with a count of 8, i = 2 is
	// the bottom. Joining without a separator suits both path commands and whole elements.
	const around = (count: number, make: (cos: number, sin: number) => string) =>
		Array.from({ length: count }, (_, i) => make(Math.cos((i / count) * 6.2832), Math.sin((i / count) * 6.2832))).join(
			"",
		);
	// Spokes run past the rim, which lies at 0.86 of the size, and the pearls cover their ends.
	// Both use a count of 8, which keeps them in line.
	return [
		line("#B5724A", 11, oval(x, y, size * 0.86)),
		line(
			"#B5724A",
			8,
			around(8, (cos, sin) => `M${x} ${y}L${(x + size * cos).toFixed(1)} ${(y + size * sin).toFixed(1)}`),
		),
		small("#E2A04A", oval(x, y, 13)),
		around(8, (cos, sin) => pearl(x + size * cos, y + size * sin, 11)),
	].join("");
};

/** Winds from its rim to the middle; `turns` times around. */
function spiral(x: number, y: number, size: number, turns: number, from = 0): string {
	// Sixteen points to a turn, rounded to whole steps: 2.2 turns become 35 steps and 36 points.
	const steps = Math.round(turns * 16);
	const points = Array.from({ length: steps + 1 }, (_, i) => {
		const angle = from + (i / 16) * 2 * Math.PI;
		// The extra 4 keeps the line from closing up in the middle. With 35 steps and a size of 92
		// the last point is still about 6.7 away from it.
		const reach = size * (1 - i / (steps + 4)) ** 1.15;
		return `${(x + reach * Math.cos(angle)).toFixed(1)} ${(y + reach * Math.sin(angle) * 0.94).toFixed(1)}`;
	});
	return `M${points.join("L")}`;
}

/** Ridges that run from the rim towards the middle. */
const ridges = (x: number, y: number, size: number) =>
	Array.from({ length: 9 }, (_, i) => {
		// Nine angles from 0.9 to 1.86 times pi: from the left side over the top to the right,
		// leaving the underside bare.
		const angle = Math.PI * (0.9 + i * 0.12);
		const at = (share: number, lag: number) =>
			`${(x + size * share * Math.cos(angle + lag)).toFixed(1)} ${(y + size * share * 0.94 * Math.sin(angle + lag)).toFixed(1)}`;
		// The growing lag bends the ridge. At size 128 it ends 89.6 from the middle, just inside
		// the 92 at which the mill's spiral starts.
		return `M${at(0.99, 0)}Q${at(0.84, 0.02)} ${at(0.7, 0.12)}`;
	}).join("");

/**
 * Ridges and spiral share the middle 8, -138 and the same flattening of 0.94; change one and the
 * shell no longer fits together. The wheel is last, so it lies over the shell's edge.
 */
const mill = site("mill", {
	ground:
		flat("#4FB6EC", "M40 26Q44 -6 110 -22Q160 -30 178 -14Q176 14 150 28Q96 40 40 26Z", 0.95) +
		line("#E6F9FF", 5, "M92 14H126M132 -4H160", 0.8),
	parts: [
		small("#FF8FA0", "M-14 -264Q4 -304 26 -268Z"),
		huge(
			"#FFD3BC",
			"M-150 8Q-164 -40 -128 -76C-140 -200 -70 -272 16 -272C108 -270 146 -196 138 -122C130 -60 96 -8 40 6Q-50 20 -150 8Z",
		) +
			line("#F09A8A", 8, ridges(8, -138, 128), 0.65) +
			line("#E07A78", 9, spiral(8, -138, 92, 2.2, 2.4), 0.9) +
			flat("#FFFFFF", "M-106 -150Q-94 -232 -22 -254Q-64 -214 -80 -146Q-94 -132 -106 -150Z", 0.45),
		large("#FFF1E6", "M-160 12Q-168 -56 -112 -92Q-84 -98 -72 -76Q-52 -40 -62 12Q-110 20 -160 12Z"),
		door(-110, 8, 46, 68, "#3F8FC0"),
		frameOf(-22, -10, 30, 36, "#FFFFFF"),
		frameOf(28, -24, 26, 32, "#FFFFFF"),
		wheel(112, -50, 56),
	],
	lights: [arched(-22, -10, 30, 36), arched(28, -24, 26, 32)],
});

/** Places by the water. */
export default { ...pond, ...mill };
