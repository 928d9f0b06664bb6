/*
 * Draws contact sheets of the cast into one folder. photographCast picks the members, lets the
 * workshop make their strips and engage turn them into actors, then draws three sheets from the
 * same actors, one after the other. Two of the sheets place figures with inRows before any stage
 * is made, because the number and height of the stages follow from the rows. The workshop is
 * closed last, also after a failure.
 */
import { copyFile, mkdir, writeFile } from "node:fs/promises";
import { join } from "node:path";
import sharp from "sharp";
import { cast } from "../../content/rigs/cast";
import { STORE } from "../content";
import { Workshop } from "../content/workshop";
import { FIELD, paintField } from "./backdrop";
import { type Caption, captions, meadow, restOf, sideOf, stacked } from "./sheets";
import { type Actor, engage, Stage } from "./stage";

const FOLDER = ".cache/sheets/cast";
/** Height of the field that a row of figures is shown before. */
const FIELD_SHOWN = 360;

interface Row {
	readonly actors: { readonly actor: Actor; readonly middle: number }[];
	height: number;
}

/** Breaks the cast into rows; each figure gets the room it needs. */
function inRows(actors: readonly Actor[], width: number, roomOf: (actor: Actor) => number): Row[] {
	const rows: Row[] = [];
	// Starting at the full width makes the first figure open a row, so that the lookup of the last
	// row finds one. A figure wider than the sheet gets a row of its own.
	let x = width;
	for (const actor of actors) {
		const room = roomOf(actor);
		if (x + room > width) {
			rows.push({ actors: [], height: 0 });
			x = 10;
		}
		const row = rows[rows.length - 1];
		row.actors.push({ actor, middle: x + room / 2 });
		// The box counts y downwards from the feet, so -box.y is the reach above them, before any
		// zoom.
		row.height = Math.max(row.height, -actor.box.y);
		x += room;
	}
	return rows;
}

/** The cast on the battlefield, as large as there. */
async function battlefield(actors: readonly Actor[], workshop: Workshop): Promise<Buffer> {
	const top = FIELD.ground + 50 - FIELD_SHOWN;
	const field = await sharp(await paintField(workshop))
		.extract({ left: 0, top: top * 2, width: FIELD.width * 2, height: FIELD_SHOWN * 2 })
		.png({ compressionLevel: 1 })
		.toBuffer();
	const rows = inRows(actors, FIELD.width, ({ box }) => Math.max(box.width, 70) + 14);
	const fields = rows.map(async (row) => {
		const stage = new Stage(FIELD.width, FIELD_SHOWN, 2);
		for (const { actor, middle } of row.actors) {
			const side = sideOf(actor);
			// Centres the box rather than the feet. With box.x -20 and a width of 60, the box's
			// middle is 10 ahead of the feet; at side -1 the feet go to middle + 10, and the
			// mirrored figure is centred again.
			const x = middle - (actor.box.x + actor.box.width / 2) * side;
			stage.draw(actor, { clip: restOf(actor), time: 0, x, y: FIELD.ground - top, side });
		}
		const input = await stage.png();
		const full = await sharp(field).composite([{ input }]).png({ compressionLevel: 1 }).toBuffer();
		// This takes a second pipeline, since sharp resizes before it composites, whatever the
		// order of the calls. In a single one the figures would be larger than the shrunken field.
		return sharp(full).resize({ width: FIELD.width }).png().toBuffer();
	});
	return stacked(await Promise.all(fields), FIELD.width, FIELD_SHOWN);
}

/** Everybody with a name below, twice as large as in the game: as sharp as their pictures are. */
async function overview(actors: readonly Actor[]): Promise<Buffer> {
	const zoom = 2;
	const width = 1500;
	const rows = inRows(actors, width, ({ box }) => (Math.max(box.width, 80) + 26) * zoom);
	// A row 100 high gets (100 + 62) * 2 = 324 pixels: the feet stand 68 above its bottom, and the
	// tallest head ends 56 below its top.
	const heights = rows.map(({ height }) => Math.ceil((height + 62) * zoom));
	const total = heights.reduce((sum, height) => sum + height, 0);
	const texts: Caption[] = [];
	let top = 0;
	const layers = rows.map(async (row, i) => {
		const stage = new Stage(width, heights[i], 1);
		// Each callback runs up to its first await before the next one starts, so top adds up in
		// row order. Keep awaits below the last use of top.
		const from = top;
		top += heights[i];
		for (const { actor, middle } of row.actors) {
			const side = sideOf(actor);
			const x = middle - (actor.box.x + actor.box.width / 2) * side * zoom;
			stage.draw(actor, { clip: restOf(actor), time: 0, x, y: heights[i] - 34 * zoom, side, size: zoom });
			texts.push({ text: actor.member.key, x: middle, y: top - 6 });
		}
		return { input: await stage.png(), left: 0, top: from };
	});
	return sharp(meadow(width, heights, 50 * zoom))
		.composite([...(await Promise.all(layers)), { input: captions(width, total, texts), left: 0, top: 0 }])
		.png()
		.toBuffer();
}

/** The whole cast 60 pixels high: who is who must be seen even so, and as a mere shadow. */
async function smallest(actors: readonly Actor[]): Promise<Buffer> {
	const cell = 76;
	const columns = 16;
	const size = { width: columns * cell, height: Math.ceil(actors.length / columns) * cell };
	const stage = new Stage(size.width, size.height, 2);
	actors.forEach((actor, i) => {
		const { box } = actor;
		const zoom = 60 / Math.max(box.height, box.width);
		const side = sideOf(actor);
		const x = ((i % columns) + 0.5) * cell - (box.x + box.width / 2) * side * zoom;
		// Rests the box 8 pixels above the bottom of its cell. Figure 17 falls in column 1 of row
		// 1, so its middle is at x 114 and its lower edge at y 144.
		const y = (Math.floor(i / columns) + 1) * cell - 8 - (box.y + box.height) * zoom;
		stage.draw(actor, { clip: restOf(actor), time: 0, x, y, side, size: zoom });
	});
	const figures = await stage.png(2);
	// Colours are multiplied by 0 and replaced by a constant, while alpha passes unchanged and
	// keeps the outlines.
	const shadows = await sharp(figures).linear([0, 0, 0, 1], [59, 31, 74, 0]).png().toBuffer();
	return stacked([figures, shadows], size.width, size.height);
}

/**
 * Photographs the cast, or those of it that are named: on the battlefield, large, very small, and frame by frame in each of
 * their clips.
 */
export async function photographCast(names: readonly string[]): Promise<void> {
	const wanted = cast.filter(({ key, page }) => !names.length || names.includes(key) || names.includes(page));
	const workshop = new Workshop(STORE);
	try {
		await mkdir(FOLDER, { recursive: true });
		const strips = wanted.map(async (member) => {
			const { file } = await workshop.make("strips", member);
			await copyFile(file, join(FOLDER, `${member.key}.png`));
		});
		const actors = await engage(wanted, workshop);
		await writeFile(join(FOLDER, "battlefield.png"), await battlefield(actors, workshop));
		await writeFile(join(FOLDER, "large.png"), await overview(actors));
		await writeFile(join(FOLDER, "small.png"), await smallest(actors));
		await Promise.all(strips);
		console.log(`Sheets of ${actors.length} figures are in ${FOLDER}/`);
	} finally {
		workshop.close();
	}
}
