/*
 * Draws bullets that are solid things, such as tools, food, stones and small creatures, as strings
 * of SVG markup. A few shared pieces, among them a stick, a flame and a glint, are combined with
 * shapes of each bullet's own and handed to shot or thing with two size numbers. Pieces joined
 * later are painted over earlier ones, so trails and wings come first and fine marks follow.
 * Drawings are laid out around 0 0, and those with a tip or a head have it on the right.
 */
import { shot, thing, wake } from "../../../drawing/shots";
import { flat, large, line, oval, place, small, soft, star } from "../../../rigs/kit/shapes";

/**
 * Colours the sticks of the drumstick and the arrow. The cork of the flask writes the same value
 * out for itself, so a change here does not reach it.
 */
const WOOD = "#C98A4B";
/**
 * Shared by the hatchet's blade, the arrow's head and both parts of the fork, so these metals
 * change together. The darker edge of the blade has its own colour and has to be matched by hand.
 */
const STEEL = "#DCEBFA";
const WHITE = "#FFFFFF";

/**
 * A highlight slightly wider than tall: a radius of 5 across gives 4 down. Its callers put it to
 * the left of the middle and above it, so the light seems to come from one side on the flask, the
 * pebble, the cannonball and the waxball.
 */
const glint = (x: number, y: number, r: number) => flat(WHITE, oval(x, y, r, r * 0.8), 0.85);

/**
 * The flame is drawn around 0 0, from -26 at the tip to 20 at the foot, so x and y name a point
 * inside it and not its foot. On the candle it is called with y -30 and size 0.75, which puts the
 * foot at -30 + 15 = -15 and the tip at -49.5. The match turns a flame by 80 degrees, so that the
 * tip points almost straight to the right.
 */
const flame = (x: number, y: number, size: number) =>
	place(
		x,
		y,
		0,
		small(
			"#FF8A2E",
			"M0 -26C3 -14 15 -9 14 5C13 15 7 20 0 20C-8 20 -14 14 -13 4C-12 -4 -6 -6 -5 -14C-2 -11 -1 -9 0 -6C2 -12 2 -18 0 -26Z",
		) + flat("#FFE873", "M1 -6C3 1 8 4 7 10C6 15 3 17 0 17C-5 17 -8 13 -7 9C-6 5 -3 4 -2 0C0 1 1 -2 1 -6Z"),
		size,
	);

/** A stick from left to right. */
const stick = (from: number, to: number, width: number, color: string) =>
	small(
		color,
		`M${from} ${-width / 2}H${to}Q${to + width / 2} 0 ${to} ${width / 2}H${from}Q${from - width / 2} 0 ${from} ${-width / 2}Z`,
	);

/**
 * Body, running wax and wick, without a flame. The export moves it down by 8 to make room, so the
 * wick, drawn from -22 to -29, ends up between -14 and -21, just where the foot of the flame
 * covers it. Move one and the other has to follow. The export has a key of the same name, but
 * inside the object literal the name still means this constant.
 */
const candle =
	small("#FFF6DE", "M-15 -16Q-15 -22 0 -22Q15 -22 15 -16V26Q15 32 0 32Q-15 32 -15 26Z") +
	flat(
		"#F1D9AE",
		"M-15 -14Q-12 2 -8 2Q-5 2 -5 -8Q0 -4 4 -8Q5 10 9 10Q13 10 15 -12V-16Q15 -20 0 -20Q-15 -20 -15 -16Z",
		0.8,
	) +
	line("#3B1F4A", 4, "M0 -22V-29");

/**
 * The bee joins these before its body, so the striped body covers their lower ends and they seem
 * to grow from its back. The larger oval reaches down to -21 + 15 = -6, while the top of the body
 * lies at -14.
 */
const wings = flat("#E3F6FF", oval(-4, -21, 11, 15), 0.95) + flat("#FFFFFF", oval(10, -22, 9, 13), 0.95);

/**
 * The rounded ends of a stick reach past its two given positions by a quarter of its width:
 * stick(-36, 24, 11) has its control points at -41.5 and 29.5, and the curve itself runs from
 * -38.75 to 26.75. Parts meant to hide an end, such as the head of the drumstick, must be joined
 * after the stick. In the shot entries the main shape stands in a group with the class ink, while
 * trails and fine marks stay outside it; the thing entries write no such group themselves.
 */
export default {
	drumstick: thing(
		84,
		30,
		stick(-36, 24, 11, WOOD) + small("#F0C27B", oval(30, 0, 11, 9)) + flat("#F04A5C", "M-30 -6H-20V6H-30Z"),
	),
	thorn: thing(
		80,
		40,
		small("#7ED957", "M-22 -13Q10 -10 38 0Q10 10 -22 13Q-30 0 -22 -13Z") +
			small("#3FA847", "M-20 -4Q-30 -22 -40 -17Q-38 -4 -20 4Z") +
			flat("#D6FBB8", "M-14 -7Q6 -5 20 -1Q4 -1 -14 -2Z", 0.9),
	),
	hatchet: thing(
		84,
		66,
		stick(-36, 28, 11, "#F04A5C") +
			large(STEEL, "M10 -8H30V8H34Q40 22 28 30Q8 30 2 20Q12 14 10 8Z") +
			flat("#9DBBE0", "M28 30Q8 30 2 20Q5 19 7 16Q16 24 32 24Q31 28 28 30Z") +
			flat("#FFE45C", "M-34 -6H-27V6H-34Z"),
	),
	feather: shot(
		96,
		36,
		`${wake(-14, 34, 14, WHITE)}<g class="ink">${small(WHITE, "M-26 -4Q-6 -18 40 0Q-6 18 -26 4L-36 8L-31 0L-36 -8Z")}</g>` +
			line("#A9C9F2", 3, "M-30 0H24") +
			flat("#A9C9F2", "M-6 -10L2 -1H-4L-12 -8ZM-6 10L2 1H-4L-12 8Z"),
	),
	flask: thing(
		60,
		74,
		small("#C98A4B", "M-8 -36H8V-24H-8Z") +
			small("#D5F5FF", "M-9 -26H9V-12Q26 -4 26 12A26 24 0 0 1 -26 12Q-26 -4 -9 -12Z") +
			flat("#6FD943", "M-24 6Q-12 0 0 6Q12 12 24 6Q25 9 24 15A24 20 0 0 1 -24 15Q-25 9 -24 6Z") +
			flat("#C9F7A0", oval(-6, 18, 5, 4)) +
			flat("#C9F7A0", oval(9, 20, 3.5, 3)) +
			glint(-13, -2, 5),
	),
	star: shot(
		72,
		72,
		`<g class="ink">${small("#FFD23E", star(0, 2, 33, 17))}</g>${flat("#FFF3B8", star(-3, 0, 15, 8), 0.9)}`,
	),
	coal: shot(
		92,
		60,
		`${wake(0, 44, 36, "#FF9A2E")}<g class="ink">${small("#6A4A66", soft([-24, -8], [-10, -24], [14, -22], [27, -6], [22, 16], [2, 25], [-19, 18]))}</g>` +
			line("#FFB52E", 5, "M-12 -16L-4 -2L-14 12M-4 -2L14 4L10 16M14 4L20 -8") +
			line("#FFF3A0", 2, "M-4 -2L14 4"),
	),
	moondisk: thing(
		68,
		68,
		large("#F4FBFF", oval(0, 0, 31)) +
			flat("#A9C9F2", oval(0, 0, 22)) +
			flat("#FFE45C", "M10 -18A19 19 0 1 0 18 10A16 16 0 0 1 10 -18Z"),
	),
	acorn: thing(
		58,
		48,
		small("#E2A052", "M-4 -17Q22 -17 30 0Q22 17 -4 17Z") +
			small("#9A5B34", "M-2 -21Q-22 -20 -22 0Q-22 20 -2 21Q5 0 -2 -21Z") +
			small("#7A4528", "M-20 -4H-29V4H-20Z") +
			flat("#FFD79A", "M4 -11Q16 -9 22 -2Q12 -5 4 -5Z", 0.9),
	),
	pebble: thing(
		50,
		44,
		small("#AEB4CE", soft([-21, 2], [-12, -15], [8, -17], [21, -4], [16, 14], [-8, 16])) +
			glint(-6, -7, 6) +
			flat("#8890AD", oval(7, 6, 4, 3)),
	),
	match: shot(
		96,
		56,
		`${wake(14, 50, 26, "#FFB52E")}<g class="ink">${stick(-38, 10, 9, "#F0C27B")}${place(20, 0, 80, flame(0, -6, 1))}</g>`,
	),
	boomerang: thing(
		72,
		72,
		large(
			"#FF9A3C",
			"M-26 -30Q-6 -34 10 -18Q30 -2 30 24Q29 33 20 32Q14 31 13 24Q10 8 -4 -2Q-14 -11 -27 -14Q-34 -17 -33 -23Q-32 -29 -26 -30Z",
		) + flat("#FFE45C", "M-24 -29L-17 -29L-19 -13L-26 -14ZM29 18L30 25L14 26L12 19Z"),
	),
	cannonball: thing(60, 60, large("#5E5A86", oval(0, 0, 27)) + glint(-9, -10, 8) + flat("#8D88BC", oval(2, -17, 4, 3))),
	bun: shot(
		66,
		74,
		line(WHITE, 5, "M-10 -22Q-16 -28 -10 -33M8 -22Q2 -28 8 -34", 0.8) +
			`<g class="ink">${large("#E9A24C", "M-29 12Q-30 -16 0 -17Q30 -16 29 12Q28 24 0 24Q-28 24 -29 12Z")}</g>` +
			line("#FFF1D6", 7, "M-20 6Q0 -4 20 6M0 -13V18"),
	),
	quill: shot(
		96,
		40,
		`<g class="ink">${small("#9A5B34", "M-40 -4Q-24 -20 16 -5L26 0L16 5Q-24 16 -40 10L-30 3Z")}${small("#F0C27B", "M14 -5L34 0L14 5Z")}</g>` +
			line("#E2B07A", 3, "M-32 2H14") +
			flat("#4A6BD8", oval(36, 0, 6, 5)),
	),
	arrow: shot(
		108,
		36,
		`${wake(-20, 30, 12, WHITE, "wake", 0.7)}<g class="ink">${stick(-36, 30, 7, WOOD)}${small(STEEL, "M26 -12L48 0L26 12L31 0Z")}` +
			`${small("#4FC23A", "M-42 -14L-28 -13L-18 -3H-34ZM-42 14L-28 13L-18 3H-34Z")}</g>`,
	),
	leaf: thing(
		70,
		44,
		small("#6FD943", "M-32 6Q-16 -20 32 -4Q10 22 -32 6Z") + line("#2E8B33", 3.5, "M-26 5Q0 4 22 -3M-8 4L-2 -7M4 2L8 9"),
	),
	fork: shot(
		96,
		36,
		`${wake(-24, 24, 10, WHITE, "wake", 0.7)}<g class="ink">${stick(-40, 6, 8, STEEL)}` +
			`${small(STEEL, "M2 -15H40V-8H18V-3.5H42V3.5H18V8H40V15H2Q-6 15 -6 0Q-6 -15 2 -15Z")}</g>`,
	),
	bee: thing(
		62,
		60,
		wings +
			small("#FFD23E", "M-24 4Q-22 -14 2 -14Q25 -13 25 4Q24 20 2 20Q-22 20 -24 4Z") +
			flat("#4A2C5E", "M-12 -12Q-6 4 -12 18L-4 20Q2 4 -4 -14Z") +
			flat("#4A2C5E", "M-24 0L-32 4L-24 8Z") +
			flat("#34183F", oval(14, 1, 3.5, 5)) +
			line("#34183F", 3.5, "M7 -6L18 -4") +
			flat("#FF8A8A", oval(17, 10, 4, 2.6), 0.9),
	),
	waxball: thing(
		66,
		70,
		large(
			"#FFF1D6",
			"M-26 -6A26 25 0 0 1 26 -6Q26 8 18 14Q16 17 16 25Q15 32 10 32Q5 32 5 25Q5 18 1 19Q-3 20 -8 19Q-12 19 -12 23Q-13 27 -16 26Q-19 25 -19 19Q-19 14 -21 10Q-26 4 -26 -6Z",
		) +
			glint(-9, -15, 8) +
			flat("#F1D9AE", "M-18 6Q0 16 20 -2Q18 14 2 15Q-12 15 -18 6Z", 0.9),
	),
	spore: thing(
		54,
		54,
		small("#FFF1D6", "M-9 2H9Q12 20 0 21Q-12 20 -9 2Z") +
			small("#F04A5C", "M-24 4Q-24 -22 0 -23Q24 -22 24 4Q0 12 -24 4Z") +
			flat(WHITE, oval(-10, -8, 5)) +
			flat(WHITE, oval(8, -12, 4)) +
			flat(WHITE, oval(13, 0, 3)),
	),
	candle: thing(60, 92, `${place(0, 8, 0, candle)}${flame(0, -30, 0.75)}`),
};
