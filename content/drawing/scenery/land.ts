import { mix } from "../../rigs/kit/colors";
import { flat, line, oval } from "../../rigs/kit/shapes";
import { strewn, tidy, WIDTH } from "./place";

/** A wave of a skyline: its height, how often it rises along the way, and where it begins (0 to 1). */
export type Wave = readonly [height: number, times: number, shift?: number];

/** The height of a skyline at a point. */
export function heightAt(x: number, y: number, waves: readonly Wave[]): number {
	return waves.reduce(
		(sum, [height, times, shift = 0]) => sum - height * Math.sin(2 * Math.PI * ((times * x) / WIDTH + shift)),
		y,
	);
}

/** The line of a skyline from left to right, to be closed or followed by another. */
function skyline(y: number, waves: readonly Wave[]): string {
	const step = 25;
	const points = Array.from({ length: WIDTH / step + 1 }, (_, i) => [i * step, heightAt(i * step, y, waves)] as const);
	const path = points.slice(1).map(([x, height], i) => {
		const [before, beforeHeight] = points[i];
		return `Q${tidy(before)} ${tidy(beforeHeight)} ${tidy((before + x) / 2)} ${tidy((beforeHeight + height) / 2)}`;
	});
	return `M0 ${tidy(points[0][1])}${path.join("")}L${WIDTH} ${tidy(points[0][1])}`;
}

/** Rolling land that fills everything below its skyline. */
export const hills = (fill: string, y: number, waves: readonly Wave[], foot = 760) =>
	flat(fill, `${skyline(y, waves)}V${foot}H0Z`);

/** A band between two heights, as a stripe of light, mist or water. */
export function band(fill: string, y: number, height: number, waves: readonly Wave[], opacity = 1): string {
	const lower = waves.map(([rise, times, shift = 0]) => [rise * 0.8, times, shift + 0.06] as const);
	const back = Array.from({ length: 61 }, (_, i) => {
		const x = WIDTH - i * 25;
		return `L${x} ${tidy(heightAt(x, y + height, lower))}`;
	});
	return flat(fill, `${skyline(y, waves)}${back.join("")}Z`, opacity);
}

interface Ground {
	/** The land beside the path, from light to dark, and the light on its brow. */
	readonly land: string;
	readonly brow: string;
	/** Shade where the land meets the path. */
	readonly dark: string;
	readonly path: string;
	/** The trodden middle of the path. */
	readonly light: string;
	/** Ruts and pebbles. */
	readonly mark: string;
	/** How the land ends at the path: tufts of grass, drifts of snow and sand, or a kerb of stones. */
	readonly edge?: "tufts" | "drifts" | "kerb";
	/** A paved path has neither ruts nor pebbles. */
	readonly paved?: boolean;
	/** Lies on the path, under its edges. */
	readonly laid?: string;
}

const BROW: readonly Wave[] = [
	[5, 3],
	[4, 5, 0.3],
];
const TREAD: readonly Wave[] = [
	[5, 2, 0.1],
	[4, 3, 0.6],
];

/** The way that fighters walk on: calm in the middle, where their feet are. */
export function ground({
	land,
	brow,
	dark,
	path,
	light,
	mark,
	edge = "tufts",
	paved = false,
	laid = "",
}: Ground): string {
	const [upper, lower] = land.split(" ");
	const [rise, tread] = edge === "kerb" ? [[], []] : [BROW, TREAD];
	return [
		hills(land, 386, rise),
		band(brow, 386, 7, rise, 0.8),
		band(dark, 434, 140, tread, 0.5),
		band(path, 440, 124, tread),
		band(light, 468, 56, tread, 0.5),
		laid,
		...(paved ? [] : wear(light, mark)),
		edges[edge](mix(upper, lower, 0.15), 432, 1),
		edges[edge](mix(upper, lower, 0.5), 574, -1),
	].join("");
}

/** What feet and wheels have left. */
function wear(light: string, mark: string): string[] {
	return [
		strewn(13, (x, chance, i) => {
			const y = i % 2 ? 478 + chance * 14 : 536 + chance * 12;
			return ruts(mark, x, y, 50 + chance * 70);
		}),
		strewn(18, (x, chance, i) =>
			flat(
				i % 2 ? light : mark,
				oval(Math.min(WIDTH - 14, Math.max(14, x)), 456 + ((chance * 9.7) % 1) * 96, 6 + chance * 7, 4),
			),
		),
	];
}

const ruts = (color: string, x: number, y: number, length: number) => {
	const from = Math.min(WIDTH - length - 8, Math.max(8, x - length / 2));
	return line(color, 5, `M${tidy(from)} ${tidy(y)}q${tidy(length / 2)} -6 ${tidy(length)} 0`, 0.8);
};

/** Lines across the path, a little aslant: the joints of planks or slabs. */
export function joints(color: string, count: number, slant = 16): string {
	const lines = Array.from({ length: count }, (_, i) => {
		const x = tidy(((i + 0.5) / count) * WIDTH);
		return `M${x + slant / 2} 442L${x - slant / 2} 566`;
	});
	return line(color, 3.5, lines.join(""), 0.55);
}

/** `side` 1 hangs over the path from above, -1 grows over it from below. */
const edges = {
	tufts: (color: string, y: number, side: 1 | -1) => {
		const tufts = Array.from({ length: 40 }, (_, i) => `q18.75 ${tidy(side * (9 + ((i * 8.2) % 17)))} 37.5 0`);
		return flat(color, `M0 ${y}${tufts.join("")}V${y - side * 12}H0Z`);
	},
	drifts: (color: string, y: number, side: 1 | -1) => {
		const drifts = Array.from({ length: 10 }, (_, i) => {
			const depth = side * (12 + ((i * 7) % 12));
			return `c40 ${depth} 100 ${depth} 150 0`;
		});
		return flat(color, `M0 ${y}${drifts.join("")}V${y - side * 14}H0Z`);
	},
	kerb: (color: string, y: number) => {
		const stones = (inset: number, height: number) =>
			Array.from({ length: 25 }, (_, i) => {
				const length = 48 - 2 * inset;
				return `M${i * 60 + 6 + inset} ${y - 9}h${length}q6 0 6 6v${height}q0 6 -6 6h${-length}q-6 0 -6 -6v${-height}q0 -6 6 -6Z`;
			}).join("");
		return (
			flat(mix(color, "#3B1F4A", 0.3), `M0 ${y - 11}H${WIDTH}V${y + 13}H0Z`) +
			flat(mix(color, "#FFFFFF", 0.12), stones(0, 8)) +
			flat(mix(color, "#FFFFFF", 0.34), stones(2, -5))
		);
	},
};
