/*
 * Draws the small pictures of the game as captioned grids, one sheet for each folder.
 * photographIcons reads the art, filters it by path and by the beginnings of names, and groups it
 * by folder; sheetOf then has the workshop render each picture and lays pictures and captions out
 * by the same cell positions.
 */
import { mkdir, writeFile } from "node:fs/promises";
import { basename, dirname, join } from "node:path";
import sharp from "sharp";
import { STORE } from "../content";
import readArt from "../content/jobs/readArt";
import { Workshop } from "../content/workshop";
import { captions } from "./sheets";

const FOLDER = ".cache/sheets/icons";
const COLUMNS = 14;
const CELL = { width: 110, height: 104 };
const SIDE = 72;

/** Photographs all small pictures of the game, one sheet for each folder; or only those whose name begins so. */
export async function photographIcons(beginnings: readonly string[]): Promise<void> {
	const workshop = new Workshop(STORE);
	try {
		const { pictures } = await readArt("content");
		const icons = pictures.filter(
			({ path }) =>
				path.startsWith("UI/Images/") &&
				(!beginnings.length || beginnings.some((beginning) => basename(path).startsWith(beginning))),
		);
		const folders = [...new Set(icons.map(({ path }) => dirname(path)))];
		await mkdir(FOLDER, { recursive: true });
		for (const folder of folders) {
			const own = icons.filter(({ path }) => dirname(path) === folder);
			// Flattens the path into a file name: UI/Images/a/b becomes a-b. Pictures directly in
			// UI/Images have no trailing slash to match, so their sheet is UI-Images.
			const file = join(FOLDER, `${folder.replace("UI/Images/", "").replaceAll("/", "-")}.png`);
			await writeFile(file, await sheetOf(own, workshop));
		}
		console.log(`Photographs of ${icons.length} pictures are in ${FOLDER}/`);
	} finally {
		workshop.close();
	}
}

async function sheetOf(icons: readonly { path: string; svg: string }[], workshop: Workshop): Promise<Buffer> {
	// Picture 15 lands in column 1 of row 1, at left 110 and top 104.
	const placeOf = (i: number) => ({
		left: (i % COLUMNS) * CELL.width,
		top: Math.floor(i / COLUMNS) * CELL.height,
	});
	const layers = await Promise.all(
		icons.map(async ({ svg }, i) => {
			const { file } = await workshop.make("picture", svg);
			// Pads pictures that aren't square with transparency, so that each fills 72 x 72 and
			// the fixed offsets below centre it.
			const input = await sharp(file)
				.resize({ width: SIDE, height: SIDE, fit: "contain", background: "#0000" })
				.toBuffer();
			const { left, top } = placeOf(i);
			return { input, left: left + (CELL.width - SIDE) / 2, top: top + 6 };
		}),
	);
	const width = COLUMNS * CELL.width;
	const height = Math.ceil(icons.length / COLUMNS) * CELL.height;
	const names = icons.map(({ path }, i) => {
		const { left, top } = placeOf(i);
		return { text: basename(path).slice(0, 16), x: left + CELL.width / 2, y: top + CELL.height - 8 };
	});
	return sharp({ create: { width, height, channels: 3, background: "#FFE9C4" } })
		.composite([...layers, { input: captions(width, height, names), left: 0, top: 0 }])
		.png()
		.toBuffer();
}
