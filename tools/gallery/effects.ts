/*
 * Draws the clips of effects as strips of frames over the battlefield. photographEffects paints
 * the field once, widens it, and goes through the effect modules one by one: reelOf loads and
 * builds an effect, boxOf measures a clip, and strip cuts that box out of the field and draws the
 * frames on it. Measures are in design pixels from the clip's origin until strip turns them into
 * pixels of the field.
 */
import { mkdir, readdir, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { pathToFileURL } from "node:url";
import sharp from "sharp";
import type { Effect } from "../../content/effects/kit/effect";
import { SkeletonData, Texture } from "../../src/engine";
import { Picture } from "../../src/engine/visuals/picture";
import { STORE } from "../content";
import { atlasOf } from "../content/skeletons";
import { Workshop } from "../content/workshop";
import { FIELD, paintField } from "./backdrop";
import { makeRig, type Pixels, Stage } from "./stage";

const FOLDER = ".cache/sheets/effects";
const SOURCES = "content/effects";
/** Added around the battlefield, for effects that reach beyond it. */
const ROOM = 700;
/** Pixels for each design pixel while it is drawn. */
const SCALE = 2;
/** How high above the ground the game shows a clip, where that isn't on it. */
const ABOVE_GROUND: Readonly<Record<string, number>> = {
	"man-eater_open": 50,
	"man-eater_attack": 50,
	"man-eater_close": 50,
	chop: 84,
	yujian: 100,
	chongjibo_open: 50,
	chongjibo: 50,
	chongjibo_close: 50,
	kuangbao_open: 230,
	kuangbao: 230,
	kuangbao_close: 230,
	kuang_open: 84,
	kuang: 84,
	kuang_close: 84,
	zarn_fly: 440,
	moyan_open: 200,
	moyan_rayeye: 200,
	moyan_ray: 200,
	moyan_close: 200,
	jingling_standby: 130,
	jingling_attack: 130,
};
/** Frames in each strip. */
const STEPS = 12;

interface Reel {
	readonly name: string;
	readonly effect: Effect;
	readonly actor: { readonly skeleton: SkeletonData; readonly page: Pixels };
}

async function reelOf(name: string, workshop: Workshop): Promise<Reel> {
	// An import would resolve a relative path against this module, whereas SOURCES counts from the
	// working directory, hence the absolute file URL.
	const source = pathToFileURL(join(SOURCES, `${name}.ts`)).href;
	const { default: effect } = (await import(source)) as { default: Effect };
	const { json, pictures } = await workshop.make("effect", { name, effect });
	const member = { id: name, pictures };
	const [page] = await workshop.make("pages", [member]);
	const { data, info } = await sharp(page.full).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
	const pixels = { data, width: info.width, height: info.height };
	const skeleton = new SkeletonData(json, [
		{ atlas: atlasOf(member, page), page: new Texture("", page.width, page.height) },
	]);
	console.log(`${name}: a page of ${page.width} x ${page.height}`);
	return { name, effect, actor: { skeleton, page: pixels } };
}

/** Pixels around all that a clip shows, from its middle; y points down. */
function boxOf({ actor, effect }: Reel, clip: string) {
	const rig = makeRig(actor.skeleton)!;
	// The least that is shown of a clip. The limits below cap its growth: a corner at x 500 moves
	// the right side only to 420.
	const box = { left: -60, right: 60, top: -60, bottom: 30 };
	const most = { x: 420, up: 760, down: 300 };
	// Samples 25 moments, including both ends of the clip, so that movement between the frames of
	// the strip is mostly measured too.
	for (let step = 0; step <= 2 * STEPS; step++) {
		const picture = new Picture();
		rig.draw(picture, clip, (step / (2 * STEPS)) * effect.clips[clip].length);
		for (const { corners, cornerCount } of picture.lists) {
			for (let corner = 0; corner < cornerCount; corner++) {
				// Each corner takes four numbers, of which x and y come first. The rig counts y
				// upwards, the box downwards.
				const [x, y] = [corners[corner * 4], -corners[corner * 4 + 1]];
				box.left = Math.max(-most.x, Math.min(box.left, x));
				box.right = Math.min(most.x, Math.max(box.right, x));
				box.top = Math.max(-most.up, Math.min(box.top, y));
				box.bottom = Math.min(most.down, Math.max(box.bottom, y));
			}
		}
	}
	return {
		left: Math.floor(box.left),
		right: Math.ceil(box.right),
		top: Math.floor(box.top),
		bottom: Math.ceil(box.bottom),
	};
}

/** A clip frame by frame on the battlefield, as large as in the game. */
async function strip(reel: Reel, clip: string, field: Buffer): Promise<Buffer> {
	const { effect, actor } = reel;
	const { length } = effect.clips[clip];
	const box = boxOf(reel, clip);
	const [width, height] = [box.right - box.left, box.bottom - box.top];
	// A box 300 wide gives 6 columns and 2 rows. One 380 wide gives 5 columns and 3 rows, and then
	// 15 frames are drawn, so that the grid has no holes.
	const columns = Math.max(1, Math.min(STEPS, Math.floor(1900 / width)));
	const rows = Math.ceil(STEPS / columns);
	const corner = {
		left: ROOM + FIELD.width / 2 + box.left,
		top: ROOM + FIELD.ground - (ABOVE_GROUND[clip] ?? 0) + box.top,
	};
	// sharp cuts out whole pixels only. The box has whole sides, and SCALE makes half of an odd
	// field width whole again.
	const place = { left: corner.left * SCALE, top: corner.top * SCALE, width: width * SCALE, height: height * SCALE };
	const data = await sharp(field).extract(place).ensureAlpha().raw().toBuffer();
	const frames = Array.from({ length: columns * rows }, (_, i) => {
		const stage = new Stage(width, height, SCALE);
		// The piece of field has exactly the stage's size in pixels, as lay demands. Each stage
		// copies it, so one buffer serves all frames.
		stage.lay({ data, width: place.width, height: place.height });
		// Takes the middle of each frame's share of the clip: with 12 frames and a length of 1.2,
		// the first is at 0.05. The position moves the box's upper left corner to the stage's.
		stage.draw(actor, { clip, time: ((i + 0.5) / (columns * rows)) * length, x: -box.left, y: -box.top });
		return stage.png(SCALE);
	});
	const tiles = (await Promise.all(frames)).map((input, i) => ({
		input,
		left: (i % columns) * width,
		top: Math.floor(i / columns) * height,
	}));
	const canvas = { width: columns * width, height: rows * height, channels: 4, background: "#fff" } as const;
	return sharp({ create: canvas }).composite(tiles).png().toBuffer();
}

/** Photographs effects, or only the clips that are named, frame by frame on the battlefield. */
export async function photographEffects(names: readonly string[]): Promise<void> {
	const files = (await readdir(SOURCES)).filter((file) => file.endsWith(".ts"));
	const workshop = new Workshop(STORE);
	let count = 0;
	try {
		await mkdir(FOLDER, { recursive: true });
		const room = ROOM * SCALE;
		// Repeats the field's edge pixels outwards, so that boxes reaching past the battlefield
		// can still be cut out.
		const field = await sharp(await paintField(workshop))
			.extend({ top: room, bottom: room, left: room, right: room, extendWith: "copy" })
			.png({ compressionLevel: 1 })
			.toBuffer();
		for (const file of files) {
			// Every effect is built, even if names are given, because its clips are known only
			// once its module is loaded.
			const reel = await reelOf(file.slice(0, -3), workshop);
			for (const clip of Object.keys(reel.effect.clips)) {
				if (names.length && !names.includes(clip) && !names.includes(reel.name)) continue;
				await writeFile(join(FOLDER, `${reel.name}-${clip}.png`), await strip(reel, clip, field));
				count++;
			}
		}
		console.log(`Strips of ${count} clips are in ${FOLDER}/`);
	} finally {
		workshop.close();
	}
}
