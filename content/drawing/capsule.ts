import { INK } from "./colors";
import { box, gradient, picture } from "./picture";

/** The ground of a hero's level, to be stretched sideways. */
export const capsule = (light: string, shade: string) =>
	picture(
		60,
		36,
		gradient("capsule", light, shade) +
			box(0, 0, 60, 36, 18, INK) +
			box(3, 3, 54, 30, 15, "url(#g-capsule)") +
			box(14, 6, 32, 5, 2.5, "#fff", 0.35),
		{ slice: [0, 18, 0, 18], bleed: "all" },
	);
