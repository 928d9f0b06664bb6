import { NumberPlus } from "../../../src/core";

/** A figure for every level, day or rank. */
export type Curve = (at: number) => number;

/**
 * The curve through these points, all above 0. It grows by shares: halfway between 10 and 1000 lies 100. It bends gently
 * at the points, never falls between two that rise, and goes on as it ended.
 */
export function through(points: Readonly<Record<number, number>>): Curve {
	const x = Object.keys(points)
		.map(Number)
		.toSorted((a, b) => a - b);
	const y = x.map((at) => Math.log(points[at]));
	const slopes = x.slice(1).map((to, k) => (y[k + 1] - y[k]) / (to - x[k]));
	// Steepness at each point; the harmonic mean keeps a rising curve rising.
	const steep = x.map((_, k) => {
		const before = slopes[k - 1] ?? slopes[k];
		const after = slopes[k] ?? before;
		return before * after > 0 ? (2 * before * after) / (before + after) : 0;
	});
	return (at) => {
		const next = x.findIndex((to) => to > at);
		if (next === 0) return Math.exp(y[0] + steep[0] * (at - x[0]));
		if (next < 0) return Math.exp(y[y.length - 1] + steep[steep.length - 1] * (at - x[x.length - 1]));
		const k = next - 1;
		const width = x[next] - x[k];
		const t = (at - x[k]) / width;
		return Math.exp(
			y[k] * (1 + 2 * t) * (1 - t) ** 2 +
				y[next] * t * t * (3 - 2 * t) +
				width * (steep[k] * t * (1 - t) ** 2 - steep[next] * t * t * (1 - t)),
		);
	};
}

/** A figure that players can read: so many leading digits, then zeros. */
export function rounded(value: number, digits = 3): number {
	return value === 0 ? 0 : Number(value.toPrecision(digits));
}

/** An amount in letter units, as tables hold it: 1234567 is "1.23B". */
export function amount(value: number): string {
	const figure = rounded(value);
	return figure < 1000 ? String(figure) : NumberPlus.format(figure);
}

/** One entry for every level from `first` to `last`. */
export function eachLevel<T>(first: number, last: number, make: (level: number) => T): Record<number, T> {
	const all: Record<number, T> = {};
	for (let level = first; level <= last; level++) all[level] = make(level);
	return all;
}

/** Rows by their ids. */
export function byId<T extends { readonly id: number }>(rows: readonly T[]): Record<number, T> {
	return Object.fromEntries(rows.map((row) => [row.id, row]));
}

/** What a table plans for one of those whom `content/world` names. */
export function planFor<Plan>(plans: Readonly<Record<string, Plan>>, { key }: { readonly key: string }): Plan {
	if (!(key in plans)) throw new Error(`says nothing of "${key}", whom content/world names`);
	return plans[key]!;
}
