import { readFileSync } from "node:fs";
import { join } from "node:path";
import { paint } from "../rigs/kit/colors";
import type { Figure } from "../rigs/kit/figure";

/** Red, green and blue of a time of day: scenery is multiplied by it. */
export type Light = readonly [red: number, green: number, blue: number];

/** What an SVG file in `content/` draws, for use inside another drawing. */
export function fromFile(file: string, name: string, light?: Light): string {
	const inner = insideOf(readFileSync(join(import.meta.dirname, "..", file), "utf8"));
	return withOwnIds(
		light ? inner.replace(/#(?:[\da-f]{6}|[\da-f]{3})\b/gi, (color) => lit(color, light)) : inner,
		name,
	);
}

/** Finished pictures one over the other, such as the layers of a place. */
export function layered(pictures: Readonly<Record<string, string>>, name: string): string {
	return Object.entries(pictures)
		.map(([layer, svg]) => withOwnIds(insideOf(svg), `${name}-${layer}`))
		.join("");
}

function insideOf(svg: string): string {
	return svg.replace(/^[\s\S]*?<svg\b[^>]*>/, "").replace(/<\/svg>\s*$/, "");
}

function lit(color: string, light: Light): string {
	const digits = color.length === 4 ? [...color.slice(1)].map((digit) => digit + digit).join("") : color.slice(1);
	const channels = light.map((share, i) => Math.round(Number.parseInt(digits.slice(i * 2, i * 2 + 2), 16) * share));
	return `#${channels.map((channel) => channel.toString(16).padStart(2, "0")).join("")}`;
}

/** A character at rest, its feet on a point; `turned` faces the other way. */
export function still(
	figure: Figure,
	name: string,
	place: { x: number; y: number; scale: number; turned?: boolean },
): string {
	const { x, y, scale, turned } = place;
	const parts = figure.parts.map((part) => {
		const { drawing, gradients } = paint(
			typeof part.drawing === "string" ? part.drawing : part.drawing.calm,
			figure.colors,
		);
		const { line = figure.line ?? 4.2 } = part;
		const look = line === 0 ? "" : ` class="${line > 5 ? "ink2" : "ink"}"`;
		return withOwnIds(`${gradients}<g${look}>${drawing}</g>`, `${name}-${part.name}`);
	});
	const [feetX, feetY] = figure.feet;
	const size = `scale(${turned ? -scale : scale} ${scale})`;
	return `<g transform="translate(${x} ${y}) ${size} translate(${-feetX} ${-feetY})">${parts.join("")}</g>`;
}

/** Gradients of different drawings must not share a name; filters are common to all. */
function withOwnIds(drawing: string, name: string): string {
	const ids = [...drawing.matchAll(/\bid="([^"]+)"/g)].map(([, id]) => id);
	return ids.reduce(
		(text, id) => text.replaceAll(`id="${id}"`, `id="${name}-${id}"`).replaceAll(`url(#${id})`, `url(#${name}-${id})`),
		drawing,
	);
}
