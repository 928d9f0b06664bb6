/*
 * Holds what the sheets share: captions and backgrounds drawn as SVG and rendered to PNG, a way to
 * stack pictures, and the side and clip in which a figure is shown at rest.
 */
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import type { Actor } from "./stage";

const INK = "#3B1F4A";

export interface Caption {
	readonly text: string;
	readonly x: number;
	readonly y: number;
}

/**
 * The result is transparent apart from the words, so it can be laid over a whole sheet. A
 * caption's x is its middle and its y the baseline.
 */
export function captions(width: number, height: number, texts: readonly Caption[]): Buffer {
	const style = `font-family="sans-serif" font-size="13" text-anchor="middle" fill="${INK}"`;
	const marks = texts.map(({ text, x, y }) => `<text x="${x}" y="${y}" ${style}>${text}</text>`);
	return svgToPng(width, height, marks.join(""));
}

function svgToPng(width: number, height: number, drawing: string): Buffer {
	const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing}</svg>`;
	return new Resvg(svg).render().asPng();
}

/** Sky above, meadow below, once for each row. */
export function meadow(width: number, rows: readonly number[], ground: number): Buffer {
	// Ends up as the total height, so the bands must be built before the picture is. Rows of 324
	// and 300 with a ground of 100 put meadows at 224 and 524.
	let y = 0;
	const bands = rows.map((height) => {
		const top = y;
		y += height;
		return `<rect y="${top}" width="${width}" height="${height}" fill="#C4EBFF"/><rect y="${y - ground}" width="${width}" height="${ground}" fill="#8FDC6E"/>`;
	});
	return svgToPng(width, y, bands.join(""));
}

/** Pictures one below the other. */
export function stacked(pictures: readonly Buffer[], width: number, height: number): Promise<Buffer> {
	const layers = pictures.map((input, i) => ({ input, left: 0, top: i * height }));
	const canvas = { width, height: height * pictures.length, channels: 3, background: "#F7DFA0" } as const;
	return sharp({ create: canvas }).composite(layers).png().toBuffer();
}

export const sideOf = ({ member }: Actor) => (member.shown === "left" ? -1 : 1);
/**
 * A figure without a standby clip is shown at the start of its run instead.
 */
export const restOf = ({ member }: Actor) => (member.clips.includes("standby") ? "standby" : "run");
