import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import type { WriteFile } from "../pieces";
import { RESOLUTION } from "../resolution";
import { outline, volume } from "../rigs/filters";

/** A finished picture without its transparent edges. */
export interface Picture {
	/** The file with its pixels. */
	file: string;
	/** Pixels of what is left. */
	width: number;
	height: number;
	/** The whole drawing, and how much of it was cut at the upper left corner. */
	rawWidth: number;
	rawHeight: number;
	left: number;
	top: number;
	slice?: [top: number, right: number, bottom: number, left: number];
	/** Pixels for each design pixel. */
	density: number;
	/** Keeps it apart from the rest of its folder, with others that say the same. */
	page?: string;
}

type Side = "top" | "right" | "bottom" | "left";
const SIDES: readonly Side[] = ["top", "right", "bottom", "left"];

/** Fainter than anybody sees. */
const FAINT = 4;

const FILTERS = [
	"<style>.c1{filter:url(#c1)}.c2{filter:url(#c2)}.c3{filter:url(#c3)}.s2{filter:url(#s2)}</style>",
	"<style>.ink{filter:url(#ink)}.ink2{filter:url(#ink2)}</style>",
	volume("c1", [3, 4], [1.8, 2.4]),
	volume("c2", [6, 8], [2.6, 3.4]),
	volume("c3", [11, 15], [4, 5]),
	volume("s2", [9, 9], [3, 4], 1, ".7 0 0 0 0 0 .86 0 0 0 0 0 .86 0 .05"),
	outline("ink", 4.2, { x: 0.4, y: 0.4 }),
	outline("ink2", 5.5, { x: 0.4, y: 0.4 }),
].join("");

/**
 * Renders a drawing with light, shade and ink line, and cuts off its empty edges. The drawing says with `data-slice` which
 * borders don't stretch, with `data-bleed` at which sides it may run on beyond the edge ("all", or their names), with
 * `data-box` which part of it counts as its size, when lines and lights reach further, and with `data-page` what it is used
 * together with, other than its folder. `data-density` saves memory where few would see that a picture is softer.
 */
export default async function drawPicture(svg: string, write: WriteFile): Promise<Picture> {
	const [opening] = svg.match(/<svg\b[^>]*>/) ?? [];
	if (!opening) throw new Error("it is no SVG");
	const attribute = (name: string) => opening.match(new RegExp(`\\b${name}="([^"]*)"`))?.[1];
	const density = Number(attribute("data-density") ?? RESOLUTION);
	const image = new Resvg(
		svg.replace(opening, () => opening + FILTERS),
		{
			fitTo: { mode: "zoom", value: density },
			font: { loadSystemFonts: false },
		},
	).render();
	const { width, height, pixels } = image;

	const seen = seenBox(pixels, width, height);
	if (!seen) throw new Error("there is nothing to see on it");
	const cut = cutSides(pixels, width, height).filter((side) => !mayBleed(attribute("data-bleed"), side));
	if (cut.length) throw new Error(`it is cut off at the ${cut.join(" and ")}: leave room, or say data-bleed`);

	const view = numbers(attribute("viewBox"));
	const own = attribute("data-box") ? numbers(attribute("data-box")) : view;
	const [left, top, rawWidth, rawHeight] = [own[0] - view[0], own[1] - view[1], own[2], own[3]].map((value) =>
		Math.round(value * density),
	);
	const slice = attribute("data-slice") && sliceOf(attribute("data-slice")!, rawWidth, rawHeight);
	// What stretches keeps its empty edges: its borders count from them.
	const kept = slice ? { left, top, right: left + rawWidth, bottom: top + rawHeight } : seen;
	if (seen.left < kept.left || seen.top < kept.top || seen.right > kept.right || seen.bottom > kept.bottom) {
		throw new Error("it reaches beyond its own size, which cannot be stretched");
	}
	const size = { width: kept.right - kept.left, height: kept.bottom - kept.top };
	const raw = { width, height, channels: 4, premultiplied: true } as const;
	const png = await sharp(pixels, { raw })
		.extract({ left: kept.left, top: kept.top, ...size })
		.png({ compressionLevel: 3 })
		.toBuffer();
	return {
		file: write(".png", png),
		...size,
		rawWidth,
		rawHeight,
		left: kept.left - left,
		top: kept.top - top,
		density,
		...(slice && { slice }),
		...(attribute("data-page") && { page: attribute("data-page") }),
	};
}

function numbers(text = ""): number[] {
	const values = text
		.trim()
		.split(/[\s,]+/)
		.map(Number);
	if (values.length !== 4 || values.some(Number.isNaN)) throw new Error(`"${text}" are not four numbers`);
	return values;
}

function mayBleed(bleed: string | undefined, side: Side): boolean {
	return bleed === "all" || Boolean(bleed?.split(" ").includes(side));
}

function sliceOf(text: string, width: number, height: number): NonNullable<Picture["slice"]> {
	const [top, right, bottom, left] = numbers(text);
	if ((left + right) * RESOLUTION >= width || (top + bottom) * RESOLUTION >= height) {
		throw new Error(`data-slice="${text}" leaves nothing to stretch on ${width / RESOLUTION} x ${height / RESOLUTION}`);
	}
	return [top, right, bottom, left];
}

/** The smallest box around all that is seen; null for an empty picture. */
export function seenBox(pixels: Uint8Array, width: number, height: number) {
	let [left, top, right, bottom] = [width, height, 0, 0];
	for (let y = 0; y < height; y++) {
		const row = y * width * 4 + 3;
		let first = 0;
		while (first < width && pixels[row + first * 4] <= FAINT) first++;
		if (first === width) continue;
		let last = width - 1;
		while (pixels[row + last * 4] <= FAINT) last--;
		left = Math.min(left, first);
		right = Math.max(right, last + 1);
		top = Math.min(top, y);
		bottom = y + 1;
	}
	return right ? { left, top, right, bottom } : null;
}

/** The sides at which something is seen on the outermost pixels. */
export function cutSides(pixels: Uint8Array, width: number, height: number): Side[] {
	const box = seenBox(pixels, width, height);
	if (!box) return [];
	const reached = {
		top: box.top === 0,
		right: box.right === width,
		bottom: box.bottom === height,
		left: box.left === 0,
	};
	return SIDES.filter((side) => reached[side]);
}
