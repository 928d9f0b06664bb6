import type { Palette } from "./colors";
import type { Clips } from "./motion";
import type { Point } from "./shapes";

/** What a face shows: at ease, shouting in the strike, hurt, knocked out. */
export type Look = "calm" | "shout" | "hurt" | "out";

/** One picture with the bone that carries it. */
export interface Part {
	/** Also the name of its bone, by which clips move it. */
	readonly name: string;
	/** The bone it hangs on; "root" stands at the feet. */
	readonly on: string;
	/** Where it turns. */
	readonly pivot: Point;
	/** SVG with colours by name; one for each look where the looks differ. */
	readonly drawing: string | (Partial<Record<Look, string>> & { calm: string });
	/** Width of the ink line around the whole part where it isn't the figure's own; 0 for faces and flat marks. */
	readonly line?: number;
	/** Swings after whatever carries it: 1 like a cape, 0.3 like a stiff hat. */
	readonly loose?: number;
	/** Light that adds to what lies behind it. */
	readonly glows?: boolean;
}

/** A drawn character that can move. */
export interface Figure {
	/** From back to front. */
	readonly parts: readonly Part[];
	readonly clips: Clips;
	readonly colors: Palette;
	/** Point on the ground between the feet. */
	readonly feet: Point;
	/** Which way it is drawn; it is stored facing right in any case. */
	readonly faces: "right" | "left";
	/** Design pixels for each unit of the drawing. */
	readonly scale: number;
	/** Width of its ink line in units, 4.2 by default. */
	readonly line?: number;
	/** Width of its shadow on the ground, in units. */
	readonly shadow: number;
	/** Flyers: how high above the ground they hover, in units. */
	readonly hover?: number;
}

/** Where to put a further part: just behind or in front of one that is there, or hindmost and foremost of all. */
export type Place = `behind ${string}` | `before ${string}` | "back" | "front";

/** Adds parts, each at its place; a part of the same name is replaced where it stands. */
export function withParts(parts: readonly Part[], ...extras: readonly (readonly [Place, Part])[]): Part[] {
	const all = [...parts];
	for (const [place, part] of extras) {
		const same = all.findIndex(({ name }) => name === part.name);
		if (same >= 0) all.splice(same, 1);
		const [side, mark] = place.split(" ");
		const at = all.findIndex(({ name }) => name === mark);
		if (mark && at < 0) throw new Error(`No part "${mark}" to put "${part.name}" beside`);
		const index = side === "back" ? 0 : side === "front" ? all.length : side === "behind" ? at : at + 1;
		all.splice(index, 0, part);
	}
	return all;
}

/** Puts a whole figure onto a part of another one: a rider on its mount. The names of its parts get a prefix. */
export function mounted(
	parts: readonly Part[],
	mount: { on: string; x: number; y: number; scale: number; prefix: string },
): Part[] {
	const { on, x, y, scale, prefix } = mount;
	const move = (drawing: string) => `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;
	const rename = (name: string) => (name === "root" ? on : prefix + name);
	return parts.map((part) => ({
		...part,
		name: rename(part.name),
		on: rename(part.on),
		pivot: [x + part.pivot[0] * scale, y + part.pivot[1] * scale],
		drawing:
			typeof part.drawing === "string"
				? move(part.drawing)
				: (Object.fromEntries(
						Object.entries(part.drawing).map(([look, drawing]) => [look, move(drawing)]),
					) as typeof part.drawing),
	}));
}
