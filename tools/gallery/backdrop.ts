import { readFileSync } from "node:fs";
import sharp from "sharp";
import type { Workshop } from "../content/workshop";

const SCENE = "content/art/Game/Layers/scene001";
/** The layers from back to front, and where each begins below the top. */
const LAYERS = [
	{ name: "sky", top: 0 },
	{ name: "far", top: 146 },
	{ name: "mid", top: 262 },
	{ name: "ground", top: 376 },
];

/** The part of the screen where fights happen, in design pixels; a row of feet stands at `ground`, a crowd in `lines`. */
export const FIELD = { width: 1000, height: 640, ground: 570, lines: [488, 556, 622] } as const;

/** The meadow as the game shows it, at two pixels for each design pixel. */
export async function paintField(workshop: Workshop): Promise<Buffer> {
	const scale = 2;
	const layers = await Promise.all(
		LAYERS.map(async ({ name, top }) => {
			const svg = readFileSync(`${SCENE}/${name}.svg`, "utf8");
			const above = Number(svg.match(/viewBox="\S+ (\S+)/)![1]);
			const picture = await workshop.make("picture", svg);
			const y = (top + above) * scale + picture.top;
			const { width, height } = FIELD;
			const visible = { left: 0, top: 0, width: width * scale, height: Math.min(picture.height, height * scale - y) };
			return { input: await sharp(picture.file).extract(visible).png().toBuffer(), left: picture.left, top: y };
		}),
	);
	const canvas = { width: FIELD.width * scale, height: FIELD.height * scale, channels: 4, background: "#fff" } as const;
	return sharp({ create: canvas }).composite(layers).png({ compressionLevel: 2 }).toBuffer();
}
