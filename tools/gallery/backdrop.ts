import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { pathToFileURL } from "node:url";
import sharp from "sharp";
import { FEET } from "../../content/world/feet";
import type { Workshop } from "../content/workshop";

export const PLACES = "content/art/Game/Layers";
const LAYERS = ["sky", "far", "mid", "ground"] as const;
const SCALE = 2;

/** The part of the screen where fights happen, in design pixels; a row of feet stands at `ground`, a crowd in `lines`. */
export const FIELD = { width: 1000, height: 640, ground: 570, lines: [488, 556, 622] } as const;

/** The drawings of a place, by layer: files of their own, or what a module makes. */
async function drawingsOf(place: string): Promise<Record<string, string>> {
	const folder = join(PLACES, place);
	const drawings: Record<string, string> = {};
	for (const file of readdirSync(folder)) {
		const path = join(folder, file);
		if (file.endsWith(".svg")) drawings[file.slice(0, -4)] = readFileSync(path, "utf8");
		else Object.assign(drawings, (await import(pathToFileURL(path).href)).default);
	}
	return drawings;
}

/** A place as the game shows it, the meadow by default, at two pixels for each design pixel. */
export async function paintField(
	workshop: Workshop,
	{
		place = "scene001",
		width = FIELD.width,
		height = FIELD.height,
	}: Partial<Record<"width" | "height", number>> & { place?: string } = {},
): Promise<Buffer> {
	const drawings = await drawingsOf(place);
	const layers = await Promise.all(
		LAYERS.map(async (layer) => {
			const picture = await workshop.make("picture", drawings[layer]);
			const scale = SCALE / picture.density;
			const left = Math.round(picture.left * scale);
			const top = FEET[layer] * SCALE - Math.round((picture.rawHeight - picture.top) * scale);
			const size = {
				width: Math.round(picture.width * scale),
				height: Math.round(picture.height * scale),
			};
			const full = await sharp(picture.file)
				.resize({ ...size, fit: "fill" })
				.png({ compressionLevel: 1 })
				.toBuffer();
			// it stands beside itself for as far as one looks
			const step = Math.round(picture.rawWidth * scale);
			const copies = Array.from({ length: Math.ceil((width * SCALE) / step) }, async (_, i) => {
				const x = left + i * step;
				const shown = {
					width: Math.min(size.width, width * SCALE - x),
					height: Math.min(size.height, height * SCALE - top),
				};
				const input = await sharp(full)
					.extract({ left: 0, top: 0, ...shown })
					.png({ compressionLevel: 1 })
					.toBuffer();
				return { input, left: x, top };
			});
			return Promise.all(copies);
		}),
	);
	const canvas = { width: width * SCALE, height: height * SCALE, channels: 4, background: "#fff" } as const;
	return sharp({ create: canvas }).composite(layers.flat()).png({ compressionLevel: 2 }).toBuffer();
}
