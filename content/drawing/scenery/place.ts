import { FEET } from "../../world/feet";

/** Every picture of a place is so wide, and goes on from its right edge to its left one. */
export const WIDTH = 1500;

/** A place from back to front. Everything is drawn where it is seen: y counts from the top of the screen. */
export interface Place {
	/** Fills its picture; more of its lower part shows on tall screens. */
	readonly sky: string;
	readonly far: string;
	readonly mid: string;
	readonly ground: string;
}

/** The pictures of a place, by name. */
export function backdrop(place: Place): Record<keyof Place, string> {
	return {
		sky: layer(place.sky, FEET.sky, { bleed: "all", density: 1 }),
		far: layer(place.far, FEET.far, { density: 1 }),
		mid: layer(place.mid, FEET.mid),
		ground: layer(place.ground, FEET.ground),
	};
}

/** What is far away may be softer: these are the largest pictures of the game. */
function layer(drawing: string, foot: number, { bleed = "left right bottom", density = 1.3 } = {}): string {
	const size = `viewBox="0 0 ${WIDTH} ${foot}" data-bleed="${bleed}" data-density="${density}"`;
	return `<svg xmlns="http://www.w3.org/2000/svg" ${size}>${withFills(drawing)}</svg>`;
}

/**
 * Besides plain colours, drawings may be filled with "#light #dark", from top to bottom (a stop may say where: "#light@.3"),
 * with "~#color", which glows in the middle and is gone at the edge, and with "^#color", which flares up from its foot.
 */
export function withFills(drawing: string): string {
	const fills = new Map<string, string>();
	const filled = drawing.replace(/fill="([~^]?#\w+(?:@[\d.]+)?(?: #[^"]*)?)"/g, (plain, fill: string) => {
		if (!/[ ~^]/.test(fill)) return plain;
		if (!fills.has(fill)) fills.set(fill, `fill-${fills.size}`);
		return `fill="url(#${fills.get(fill)})"`;
	});
	const gradients = [...fills].map(([fill, id]) => {
		if (fill[0] === "~") return `<radialGradient id="${id}">${clearing(fill.slice(1), GLOW)}</radialGradient>`;
		const stops = fill[0] === "^" ? clearing(fill.slice(1), FLARE) : between(fill);
		return `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops}</linearGradient>`;
	});
	return `<defs>${gradients.join("")}</defs>${filled}`;
}

function between(fill: string): string {
	const stops = fill.split(" ").map((stop, i, all) => {
		const [color, offset = i / (all.length - 1)] = stop.split("@");
		return `<stop offset="${offset}" stop-color="${color}"/>`;
	});
	return stops.join("");
}

/** How much is seen of a light, from its middle to its edge or from its top to its foot. */
type Fading = readonly (readonly [offset: number, opacity: number])[];
const GLOW: Fading = [
	[0, 1],
	[0.25, 0.62],
	[0.55, 0.22],
	[1, 0],
];
const FLARE: Fading = [
	[0, 0],
	[0.45, 0.4],
	[0.78, 0.9],
	[1, 0],
];

const clearing = (color: string, fading: Fading) =>
	fading
		.map(([offset, opacity]) => `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`)
		.join("");

/** Something to put into a place: it stands on 0,0 and reaches so far to either side. */
export interface Piece {
	readonly reach: number;
	readonly drawing: string;
}

/** Puts a piece into a layer; what crosses an edge comes in again at the other. */
export function put(x: number, y: number, { reach, drawing }: Piece, scale = 1): string {
	const seen = [x - WIDTH, x, x + WIDTH].filter((at) => at + reach * scale > 0 && at - reach * scale < WIDTH);
	const size = scale === 1 ? "" : ` scale(${scale})`;
	return seen.map((at) => `<g transform="translate(${tidy(at)} ${tidy(y)})${size}">${drawing}</g>`).join("");
}

/** Many of a kind all along the way, uneven as in life but the same in every build. `make` gets a value from 0 to 1. */
export function strewn(count: number, make: (x: number, chance: number, index: number) => string): string {
	const things = Array.from({ length: count }, (_, i) => {
		const chance = ((i * 0.618034 + 0.29) * 5.37) % 1;
		return make(((i + 0.15 + chance * 0.7) / count) * WIDTH, (chance * 7.77) % 1, i);
	});
	return things.join("");
}

/** The air between: what lies behind it takes on its colour by a share. */
export function behind(air: string, share: number, drawing: string): string {
	const id = `air${air.slice(1)}${Math.round(share * 100)}`;
	const box = `filterUnits="userSpaceOnUse" x="0" y="0" width="${WIDTH}" height="${FEET.ground}"`;
	return `<filter id="${id}" ${box} color-interpolation-filters="sRGB"><feFlood flood-color="${air}" flood-opacity="${share}"/><feComposite in2="SourceGraphic" operator="atop"/></filter><g filter="url(#${id})">${drawing}</g>`;
}

export const tidy = (value: number) => Math.round(value * 10) / 10;
