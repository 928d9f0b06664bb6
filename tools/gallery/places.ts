/*
 * Draws places of battles with a fixed crowd of fighters in front. The crowd is engaged once and
 * drawn anew for each place, on a transparent stage that is then laid over the painted scenery.
 */
import { mkdir, readdir, writeFile } from "node:fs/promises";
import { join } from "node:path";
import sharp from "sharp";
import { cast } from "../../content/rigs/cast";
import { STORE } from "../content";
import { Workshop } from "../content/workshop";
import { PLACES, paintField } from "./backdrop";
import { restOf, sideOf } from "./sheets";
import { type Actor, engage, Stage } from "./stage";

const FOLDER = ".cache/sheets/places";
/** All of a place, down to the panel. */
const SIZE = { width: 1500, height: 680 };
/** Who stands in front, so that one sees whether fighters are readable there. */
const CROWD = [
	{ key: "wick", x: 190, y: 560 },
	{ key: "badger", x: 90, y: 618 },
	{ key: "mothling", x: 420, y: 500 },
	{ key: "burrkin", x: 520, y: 606 },
	{ key: "capling", x: 640, y: 560 },
	{ key: "dripling", x: 930, y: 540 },
	{ key: "snuffer", x: 1180, y: 500 },
];

async function photograph(place: string, crowd: readonly Actor[], workshop: Workshop): Promise<Buffer> {
	const field = await paintField(workshop, { place, ...SIZE });
	// Figures are drawn in the order of the cast, which engage keeps, not in that of CROWD; where
	// two overlap, the later one in the cast covers the other.
	const stage = new Stage(SIZE.width, SIZE.height, 1);
	for (const actor of crowd) {
		// Always finds an entry, because photographPlaces engages only members whose key is in
		// CROWD.
		const { x, y } = CROWD.find(({ key }) => key === actor.member.key)!;
		stage.draw(actor, { clip: restOf(actor), time: 0, x, y, side: sideOf(actor) });
	}
	// Brings the scenery to the size of the stage, which has one pixel for each design pixel.
	const scenery = await sharp(field).resize({ width: SIZE.width }).png({ compressionLevel: 1 }).toBuffer();
	return sharp(scenery)
		.composite([{ input: await stage.png() }])
		.png()
		.toBuffer();
}

/** Photographs the places of battles, or those that are named, with fighters in front. */
export async function photographPlaces(names: readonly string[]): Promise<void> {
	// Without names all places are taken; a name that matches no entry of the folder is passed
	// over.
	const places = (await readdir(PLACES)).filter((place) => !names.length || names.includes(place));
	const workshop = new Workshop(STORE);
	try {
		await mkdir(FOLDER, { recursive: true });
		const crowd = await engage(
			cast.filter(({ key }) => CROWD.some((one) => one.key === key)),
			workshop,
		);
		for (const place of places) await writeFile(join(FOLDER, `${place}.png`), await photograph(place, crowd, workshop));
		console.log(`Photographs of ${places.length} places are in ${FOLDER}/`);
	} finally {
		workshop.close();
	}
}
