/*
 * Draws what belongs to the sky, mostly as finished strings at their place in the picture; only
 * the cloud is a Piece that still has to be put somewhere. Stars and garlands are spread over the
 * full WIDTH through `strewn` and `put`, and the aurora borrows `band` from the land. Glows and
 * curtains use the "~" and "^" fills, which get their meaning in `withFills`.
 */
import { flat, line, oval, star } from "../../rigs/kit/shapes";
import { FEET } from "../../world/feet";
import { band, type Wave } from "./land";
import { type Piece, put, strewn, tidy, WIDTH } from "./place";

/**
 * As high as the viewBox that `backdrop` gives the sky, so a gradient spans the whole picture. It
 * covers everything before it and has to come first.
 */
export const sky = (colors: string) => flat(colors, `M0 0H${WIDTH}V${FEET.sky}H0Z`);

/** Soft light around a point. */
export const glow = (color: string, x: number, y: number, rx: number, ry = rx, opacity = 1) =>
	flat(`~${color}`, oval(x, y, rx, ry), opacity);

/** The sun with its halo and rays. */
export function sun(color: string, x: number, y: number, size: number, halo = "#FFFFFF"): string {
	const reach = size * 7.5;
	// Each ray is 12 degrees wide, with 18 degrees free before the next. All share one path, so
	// the glow fades from the middle of the sun; as separate paths, each ray would glow around its
	// own middle.
	const rays = Array.from({ length: 12 }, (_, i) => {
		const [from, to] = [i * 30 + 4, i * 30 + 16].map((degrees) => (degrees * Math.PI) / 180);
		const end = (angle: number) => `${tidy(x + reach * Math.cos(angle))} ${tidy(y + reach * Math.sin(angle))}`;
		return `M${x} ${y}L${end(from)}L${end(to)}Z`;
	});
	return [
		flat(`~${halo}`, rays.join(""), 0.5),
		glow(halo, x, y, size * 4.4, undefined, 0.8),
		flat(color, oval(x, y, size)),
	].join("");
}

export function moon(x: number, y: number, size: number, color = "#FFF6D2"): string {
	return [
		glow(color, x, y, size * 4, undefined, 0.6),
		flat(color, oval(x, y, size)),
		flat("#E8CF9E", oval(x - size * 0.3, y - size * 0.2, size * 0.2), 0.6),
		flat("#E8CF9E", oval(x + size * 0.3, y + size * 0.3, size * 0.26), 0.6),
		flat("#E8CF9E", oval(x + size * 0.25, y - size * 0.45, size * 0.12), 0.6),
	].join("");
}

export const cloud = (light: string, shade: string): Piece => ({
	reach: 130,
	drawing:
		flat(light, "M-50 40C-76 40 -80 8 -52 6C-50 -22 -6 -30 6 -6C28 -18 54 -2 48 16C72 18 68 40 48 40Z") +
		flat(
			shade,
			"M-50 40C-64 40 -72 30 -70 20C-58 32 -30 26 -20 20C-6 32 20 28 26 18C36 28 54 26 62 24C64 34 58 40 48 40Z",
		),
});

/** Stars of two sizes, denser above. */
export const stars = (color: string, count: number, foot = 380) =>
	strewn(count, (x, chance, i) => {
		// The power pulls stars upwards: a chance of 0.5 gives about 137 with the default foot,
		// not 202.
		const y = 12 + foot * chance ** 1.6;
		if (i % 6) return flat(color, oval(tidy(x), tidy(y), 1.6 + (i % 3) * 0.7), 0.5 + (i % 4) * 0.15);
		return flat(color, star(tidy(x), tidy(y), 8, 2.2, 4), 0.95);
	});

/** Curtains of northern light, one above the other. */
export function aurora(colors: readonly string[], y: number): string {
	const curtains = colors.map((color, i) => {
		// Whole numbers of waves make the curtain meet itself at the picture's edges. The shifts
		// grow with the index so that the curtains don't run in parallel.
		const waves: readonly Wave[] = [
			[24, 2, i * 0.29],
			[13, 5, i * 0.17],
		];
		return band(`^${color}`, y - 130 + i * 42, 150, waves, 0.75);
	});
	return curtains.join("");
}

/** A cord that hangs between points all along the way, with things on it. */
export function garland(
	y: number,
	spans: number,
	sag: number,
	hung: { cord: string; count: number; thing: (index: number) => Piece },
): string {
	const length = WIDTH / spans;
	// The same curve as the cord below, whose control point lies at twice the sag because a
	// quadratic curve goes halfway to it. With sag 30, a thing in the middle hangs 30 below `y`,
	// just on the cord.
	const heightOf = (share: number) => y + 4 * sag * share * (1 - share);
	const cords = Array.from({ length: spans }, (_, i) => {
		const things = Array.from({ length: hung.count }, (_, k) => {
			const share = (k + 0.5) / hung.count;
			return put((i + share) * length, heightOf(share), hung.thing(i * hung.count + k));
		});
		return line(hung.cord, 3, `M${i * length} ${y}q${length / 2} ${sag * 2} ${length} 0`) + things.join("");
	});
	return cords.join("");
}
