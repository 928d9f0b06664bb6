import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import { type RenderedImage, Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { type Palette, paint } from "../../../content/rigs/kit/colors";
import { seenBox } from "../jobs/picture";
import { Pieces, type WriteFile } from "../pieces";
import { filters } from "./filters";

export interface Drawing {
	readonly drawing: string;
	readonly colors: Palette;
	/** Width of the ink line around it; 0 for none. */
	readonly line: number;
	readonly light: "left" | "right";
	/** Pixels for each unit. */
	readonly density: number;
	/** The finished picture is turned over, light and all. */
	readonly mirrored: boolean;
}

/** A picture without empty borders. */
export interface Picture {
	/** The same for the same picture. */
	readonly name: string;
	readonly png: Buffer;
	readonly width: number;
	readonly height: number;
	/** Where its middle lies in the drawing, in units. */
	readonly x: number;
	readonly y: number;
}

/** As it lies on the disk. */
type StoredPicture = Omit<Picture, "name" | "png"> & { readonly file: string };

const drawn = new Pieces(".cache/rigs");
/** Changes when the same source gives another picture than before. */
const EDITION = 4;
/** Clear pixels around what is seen: without them, turned parts would end in steps. */
const HEM = 2;
/** Room around a part for its line and for soft edges, in units. */
const MARGIN = 16;
/** Turned shapes are shaded in an upright box around them, which is larger by up to this share. */
const TURNED_MARGIN = 0.35;

const pictures = new Map<string, Promise<Picture>>();

/** Draws a part; what was drawn before is taken from the disk. */
export function draw(source: Drawing): Promise<Picture> {
	const { drawing, gradients } = paint(source.drawing, source.colors);
	const { line, light, density, mirrored } = source;
	const key = createHash("sha1")
		.update(JSON.stringify([EDITION, drawing, gradients, line, light, density, mirrored]))
		.digest("hex")
		.slice(0, 16);
	let picture = pictures.get(key);
	if (!picture) pictures.set(key, (picture = findOrDraw(key, { ...source, drawing }, gradients)));
	return picture;
}

async function findOrDraw(name: string, source: Drawing, gradients: string): Promise<Picture> {
	const { file, ...facts } =
		drawn.find<StoredPicture>(name) ?? (await drawn.make(name, (write) => render(source, gradients, write)));
	return { ...facts, name, png: readFileSync(file) };
}

async function render(source: Drawing, gradients: string, write: WriteFile): Promise<StoredPicture> {
	const { drawing, line, light, density, mirrored } = source;
	const open = '<svg xmlns="http://www.w3.org/2000/svg" viewBox=';
	const shapes = drawing.replace(/ class="\w+"/g, "");
	const box = new Resvg(`${open}"0 0 100 100"><defs>${gradients}</defs>${shapes}</svg>`, {
		font: { loadSystemFonts: false },
	}).getBBox();
	if (!box) throw new Error(`Nothing to see in ${drawing}`);
	const margin = MARGIN + (drawing.includes("rotate(") ? TURNED_MARGIN * Math.max(box.width, box.height) : 0);
	const [left, top] = [Math.floor(box.x - margin), Math.floor(box.y - margin)];
	const [width, height] = [Math.ceil(box.width + 2 * margin + 1), Math.ceil(box.height + 2 * margin + 1)];
	const looks = filters({ light, line, width: box.width, height: box.height });
	const svg = `<defs>${gradients}</defs>${looks}<g${line ? ' class="edge"' : ""}>${drawing}</g>`;
	const full = new Resvg(`${open}"${left} ${top} ${width} ${height}">${svg}</svg>`, {
		fitTo: { mode: "zoom", value: density },
		font: { loadSystemFonts: false },
	}).render();
	const seen = seenBox(full.pixels, full.width, full.height);
	if (!seen) throw new Error(`Nothing to see in ${drawing}`);
	if (seen.left < HEM || seen.top < HEM || seen.right > full.width - HEM || seen.bottom > full.height - HEM) {
		throw new Error(`A drawing reaches the edge of its picture: ${drawing}`);
	}
	const corner = { left: seen.left - HEM, top: seen.top - HEM };
	const size = { width: seen.right + HEM - corner.left, height: seen.bottom + HEM - corner.top };
	const raw = { ...size, channels: 4, premultiplied: true } as const;
	const pixels = cutOut(full, { ...corner, ...size }, mirrored);
	const png = await sharp(pixels, { raw }).png({ compressionLevel: 3 }).toBuffer();
	return {
		...size,
		x: left + (corner.left + size.width / 2) / density,
		y: top + (corner.top + size.height / 2) / density,
		file: write(".png", png),
	};
}

interface PixelBox {
	readonly left: number;
	readonly top: number;
	readonly width: number;
	readonly height: number;
}

function cutOut({ pixels, width }: RenderedImage, box: PixelBox, mirrored: boolean): Buffer {
	const from = new Uint32Array(pixels.buffer, pixels.byteOffset, pixels.length / 4);
	const cut = new Uint32Array(box.width * box.height);
	for (let y = 0; y < box.height; y++) {
		const start = (box.top + y) * width + box.left;
		const row = from.subarray(start, start + box.width);
		cut.set(mirrored ? row.toReversed() : row, y * box.width);
	}
	return Buffer.from(cut.buffer);
}
