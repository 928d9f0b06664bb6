import { snail, spiral } from "./bodies/snail";
import { STUB_COLORS, stubParts } from "./bodies/stub";
import { type Figure, mounted } from "./kit/figure";
import { place } from "./kit/shapes";
import { weapons } from "./parts/weapons";

const rider = mounted(stubParts({ weapon: place(0, 0, 0, weapons.lance, 1.25), lean: 78, legs: false }), {
	on: "shell",
	x: 20,
	y: -82,
	scale: 0.78,
	prefix: "rider-",
});

/** Those who come when a skill calls. */
export const helpers: Record<string, Figure> = {
	/** A Stub in the saddle of a snail, at a snail's idea of a gallop. */
	rider: snail({
		colors: {
			...STUB_COLORS,
			slime: "#FFD0DC #F08AA8",
			shell: "#8FD8FF #4A82E0",
			shellLine: "#2F58B8",
			trim: "#E8504F",
			lance: "#FFFFFF #FFC4C4",
		},
		shell: spiral,
		extras: rider.map((part) => ["before shell", part] as const).reverse(),
		scale: 0.56,
	}),
};
