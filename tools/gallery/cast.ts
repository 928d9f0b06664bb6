import { mkdir, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { cast } from "../../content/rigs/cast";
import { type Actor, engage, Stage } from "./stage";

const FOLDER = ".cache/sheets/cast";
const INK = "#3B1F4A";

/** Writing on a sheet. */
function captions(width: number, height: number, texts: readonly { text: string; x: number; y: number }[]): Buffer {
	const marks = texts.map(
		({ text, x, y }) =>
			`<text x="${x}" y="${y}" font-family="sans-serif" font-size="13" fill="${INK}" text-anchor="middle">${text}</text>`,
	);
	return new Resvg(
		`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${marks.join("")}</svg>`,
	)
		.render()
		.asPng();
}

/** Sky above, meadow below, once for each row. */
function meadow(width: number, rows: readonly number[], ground: number): Buffer {
	let y = 0;
	const bands = rows.map((height) => {
		const band = `<rect y="${y}" width="${width}" height="${height}" fill="#C4EBFF"/><rect y="${y + height - ground}" width="${width}" height="${ground}" fill="#8FDC6E"/>`;
		y += height;
		return band;
	});
	return new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${y}">${bands.join("")}</svg>`)
		.render()
		.asPng();
}

/** Everybody at rest, as large as on the battlefield, or larger. */
async function overview(actors: readonly Actor[], zoom: number): Promise<Buffer> {
	const width = 1500;
	const rows: { actors: { actor: Actor; x: number }[]; height: number }[] = [];
	let x = width;
	for (const actor of actors) {
		const { box } = actor;
		const room = (Math.max(box.width, 80) + 26) * zoom;
		if (x + room > width) {
			rows.push({ actors: [], height: 0 });
			x = 10;
		}
		const row = rows[rows.length - 1];
		row.actors.push({ actor, x: x + room / 2 });
		row.height = Math.max(row.height, (-box.y + 62) * zoom);
		x += room;
	}
	const heights = rows.map(({ height }) => Math.ceil(height));
	const total = heights.reduce((sum, height) => sum + height, 0);
	const stage = new Stage(width, total, 2);
	const texts: { text: string; x: number; y: number }[] = [];
	let y = 0;
	rows.forEach((row, i) => {
		y += heights[i];
		for (const { actor, x: middle } of row.actors) {
			const { member, box } = actor;
			const side = member.shown === "left" ? -1 : 1;
			const clip = member.clips.includes("standby") ? "standby" : "run";
			const offset = (box.x + box.width / 2) * side * zoom;
			stage.draw(actor, { clip, time: 0, x: middle - offset, y: y - 34 * zoom, side, size: zoom });
			texts.push({ text: member.key, x: middle, y: y - 6 });
		}
	});
	return sharp(meadow(width, heights, 50 * zoom))
		.composite([{ input: await stage.png(2) }, { input: captions(width, total, texts) }])
		.png()
		.toBuffer();
}

/** One row for each clip of a figure, with even steps in time. */
async function strips(actor: Actor): Promise<Buffer> {
	const { member, box, skeleton } = actor;
	const side = member.shown === "left" ? -1 : 1;
	const steps = 10;
	const cell = {
		width: Math.round(Math.max(150, box.width * 1.35 + 60)),
		height: Math.round(Math.max(130, -box.y * 1.25 + 50)),
	};
	const width = cell.width * steps;
	const height = cell.height * member.clips.length;
	const stage = new Stage(width, height, 2);
	const texts: { text: string; x: number; y: number }[] = [];
	member.clips.forEach((clip, row) => {
		const length = skeleton.clipLength(clip);
		const shownLength = clip === "run" || clip === "standby" ? Math.min(length, 0.9) : length;
		for (let i = 0; i < steps; i++) {
			const time = (i / (steps - 1)) * shownLength;
			const x = (i + 0.5) * cell.width - (box.x + box.width / 2) * side;
			const y = (row + 1) * cell.height - 22;
			stage.draw(actor, { clip, time, x, y, side });
			texts.push({ text: `${clip} ${time.toFixed(2)}`, x: (i + 0.5) * cell.width, y: (row + 1) * cell.height - 4 });
		}
	});
	return sharp(
		meadow(
			width,
			member.clips.map(() => cell.height),
			40,
		),
	)
		.composite([{ input: await stage.png(2) }, { input: captions(width, height, texts) }])
		.png()
		.toBuffer();
}

/** Photographs the cast: an overview in battle size and in double size, and a strip of frames for every clip. */
export async function photographCast(names: readonly string[]): Promise<void> {
	const actors = await engage(
		cast.filter(({ key, page }) => !names.length || names.includes(key) || names.includes(page)),
	);
	await mkdir(FOLDER, { recursive: true });
	await writeFile(join(FOLDER, "game-size.png"), await overview(actors, 1));
	await writeFile(join(FOLDER, "large.png"), await overview(actors, 2));
	for (const actor of actors) await writeFile(join(FOLDER, `${actor.member.key}.png`), await strips(actor));
	console.log(`Sheets of ${actors.length} figures are in ${FOLDER}/`);
}
