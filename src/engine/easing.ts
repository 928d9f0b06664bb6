/**
 * Curves that turn the share of a tween's time into the share of its way, looked up by name; they
 * start at 0 and arrive at 1, give or take rounding.
 */
const halfTurn = Math.PI / 2;
const overshoot = 1.70158;

function bounceOut(t: number): number {
	if (t < 1 / 2.75) return 7.5625 * t * t;
	if (t < 2 / 2.75) return 7.5625 * (t - 1.5 / 2.75) ** 2 + 0.75;
	if (t < 2.5 / 2.75) return 7.5625 * (t - 2.25 / 2.75) ** 2 + 0.9375;
	return 7.5625 * (t - 2.625 / 2.75) ** 2 + 0.984375;
}

/** How far a tween has come (0 to 1) after a share of its time. */
export const easings = {
	linear: (t: number) => t,
	sineIn: (t: number) => 1 - Math.cos(t * halfTurn),
	sineOut: (t: number) => Math.sin(t * halfTurn),
	quadIn: (t: number) => t * t,
	quartOut: (t: number) => 1 - (1 - t) ** 4,
	cubicInOut: (t: number) => (t < 0.5 ? 4 * t ** 3 : 1 - 4 * (1 - t) ** 3),
	// Leaves the range on purpose: about -0.088 at half time, as `backOut` is about 1.088 there.
	backIn: (t: number) => t * t * ((overshoot + 1) * t - overshoot),
	backOut: (t: number) => 1 + (t - 1) ** 2 * ((overshoot + 1) * (t - 1) + overshoot),
	bounceOut,
	smooth: (t: number) => t * t * (3 - 2 * t),
};

export type Easing = keyof typeof easings;
