import sharp from "sharp";
import { type Caption, captions, meadow, sideOf } from "./sheets";
import { type Actor, Stage } from "./stage";

/** Frames of a clip in its strip. */
const STEPS = 10;
/** Loops are shown this long, in seconds. */
const LOOP_SHOWN = 0.9;

/** One row for each clip of a figure, with even steps in time. */
export async function strips(actor: Actor): Promise<Buffer> {
	const { member, box, skeleton } = actor;
	const side = sideOf(actor);
	const cell = {
		width: Math.round(Math.max(150, box.width * 1.35 + 60)),
		height: Math.round(Math.max(130, -box.y * 1.3 + 60)),
	};
	const [width, height] = [cell.width * STEPS, cell.height * member.clips.length];
	const stage = new Stage(width, height, 2);
	const texts: Caption[] = [];
	member.clips.forEach((clip, row) => {
		const length = skeleton.clipLength(clip);
		const shown = clip === "run" || clip === "standby" ? Math.min(length, LOOP_SHOWN) : length;
		for (let i = 0; i < STEPS; i++) {
			const time = (i / (STEPS - 1)) * shown;
			const middle = (i + 0.5) * cell.width;
			const bottom = (row + 1) * cell.height;
			stage.draw(actor, { clip, time, x: middle - (box.x + box.width / 2) * side, y: bottom - 34, side });
			texts.push({ text: `${clip} ${time.toFixed(2)}`, x: middle, y: bottom - 4 });
		}
	});
	const rows = member.clips.map(() => cell.height);
	return sharp(meadow(width, rows, 60))
		.composite([{ input: await stage.png(2) }, { input: captions(width, height, texts) }])
		.png()
		.toBuffer();
}
