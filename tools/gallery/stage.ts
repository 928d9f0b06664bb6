import sharp from "sharp";
import type { CastMember } from "../../content/rigs/cast";
import { SkeletonData, Texture } from "../../src/engine";
import { Picture } from "../../src/engine/visuals/picture";
import { atlasOf } from "../content/skeletons";
import type { Workshop } from "../content/workshop";

// The skeletons' package asks for these of a browser when it is loaded. Newer versions of Node have the first, and keep it.
globalThis.navigator ??= { userAgent: "" } as Navigator;
globalThis.requestAnimationFrame = () => 0;
export const { makeRig } = await import("../../src/engine/browser/skeletons/rig");

/** Pixels in four channels, alpha not multiplied in. */
export interface Pixels {
	readonly data: Uint8Array;
	readonly width: number;
	readonly height: number;
}

/** A figure ready to be drawn at any moment of its clips, by the game's own skeletons. */
export interface Actor {
	readonly member: CastMember;
	readonly skeleton: SkeletonData;
	readonly page: Pixels;
	/** Design pixels around it at rest, from the feet, x forwards and y down. */
	readonly box: Box;
}

interface Box {
	readonly x: number;
	readonly y: number;
	readonly width: number;
	readonly height: number;
}

/** Has the content build draw figures, as they will be in the game. */
export async function engage(members: readonly CastMember[], workshop: Pick<Workshop, "make">): Promise<Actor[]> {
	const parts = await Promise.all(members.map((member) => workshop.make("figure", member)));
	const input = members.map(({ path }, i) => ({ id: path, pictures: parts[i].pictures }));
	const pages = await workshop.make("pages", input);
	const pixels = await Promise.all(pages.map(({ full }) => pixelsOf(full)));
	return members.map((member, i) => {
		const on = pages.findIndex((page) => page.members.includes(member.path));
		const texture = new Texture("", pages[on].width, pages[on].height, pixels[on]);
		const json = parts[i].json as { armature: { aabb: Box }[] };
		const skeleton = new SkeletonData(parts[i].json, [{ atlas: atlasOf(input[i], pages[on]), page: texture }]);
		return { member, skeleton, page: pixels[on], box: json.armature[0].aabb };
	});
}

async function pixelsOf(file: string): Promise<Pixels> {
	const { data, info } = await sharp(file).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
	return { data, width: info.width, height: info.height };
}

export interface Pose {
	readonly clip: string;
	readonly time: number;
	/** Where its feet stand, in design pixels. */
	readonly x: number;
	readonly y: number;
	/** -1 faces left. */
	readonly side?: 1 | -1;
	readonly size?: number;
}

interface Look {
	readonly opacity: number;
	/** Light that adds to what is below. */
	readonly adds: boolean;
}

/** A picture that figures are drawn on without a browser: for contact sheets. */
export class Stage {
	private readonly data: Float32Array;
	readonly pixelWidth: number;
	readonly pixelHeight: number;

	constructor(
		width: number,
		height: number,
		private readonly resolution: number,
	) {
		this.pixelWidth = Math.round(width * resolution);
		this.pixelHeight = Math.round(height * resolution);
		this.data = new Float32Array(this.pixelWidth * this.pixelHeight * 4);
	}

	/** Puts a picture without gaps below all that is drawn; it must be as large as the stage. */
	lay({ data }: Pixels): void {
		this.data.set(data);
		for (let alpha = 3; alpha < data.length; alpha += 4) this.data[alpha] = 1;
	}

	draw({ skeleton, page }: Pick<Actor, "skeleton" | "page">, { clip, time, x, y, side = 1, size = 1 }: Pose): void {
		const rig = makeRig(skeleton);
		if (!rig) throw new Error("The skeleton cannot be read");
		const picture = new Picture();
		rig.draw(picture, clip, time);
		const scale = size * this.resolution;
		for (const list of picture.lists) {
			for (let corner = 0; corner < list.cornerCount; corner += 4) {
				const at = (i: number) => {
					const [px, py, u, v] = list.corners.subarray((corner + i) * 4, (corner + i) * 4 + 4);
					const place = [x * this.resolution + px * side * scale, y * this.resolution - py * scale];
					return [...place, u * page.width, v * page.height];
				};
				const opacity = list.hasColors ? (list.colors![corner] >>> 24) / 255 : 1;
				this.paint(page, at(0), at(1), at(3), { opacity, adds: list.look === "glowing" });
			}
		}
	}

	/** Draws the parallelogram between a corner and its two neighbours. */
	private paint(page: Pixels, corner: number[], right: number[], below: number[], look: Look): void {
		const [ax, ay] = [right[0] - corner[0], right[1] - corner[1]];
		const [bx, by] = [below[0] - corner[0], below[1] - corner[1]];
		const area = ax * by - ay * bx;
		if (Math.abs(area) < 1e-6) return;
		const xs = [corner[0], right[0], below[0], right[0] + bx];
		const ys = [corner[1], right[1], below[1], right[1] + by];
		const clamp = (value: number, most: number) => Math.max(0, Math.min(most, value));
		const [left, most] = [
			clamp(Math.floor(Math.min(...xs)), this.pixelWidth),
			clamp(Math.ceil(Math.max(...xs)), this.pixelWidth),
		];
		const [top, last] = [
			clamp(Math.floor(Math.min(...ys)), this.pixelHeight),
			clamp(Math.ceil(Math.max(...ys)), this.pixelHeight),
		];
		const [width, height] = [right[2] - corner[2], below[3] - corner[3]];
		const { data, width: across } = page;
		const { opacity, adds } = look;
		const out = this.data;
		for (let py = top; py < last; py++) {
			for (let px = left; px < most; px++) {
				const [dx, dy] = [px + 0.5 - corner[0], py + 0.5 - corner[1]];
				const s = (dx * by - dy * bx) / area;
				const t = (dy * ax - dx * ay) / area;
				if (s < 0 || s >= 1 || t < 0 || t >= 1) continue;
				// Pages keep a gap around each picture, so its border may be read beyond.
				const u = corner[2] + s * width - 0.5;
				const v = corner[3] + t * height - 0.5;
				const [u0, v0] = [Math.floor(u), Math.floor(v)];
				const [fu, fv] = [u - u0, v - v0];
				let [red, green, blue, alpha] = [0, 0, 0, 0];
				for (let i = 0; i < 4; i++) {
					const from = ((v0 + (i >> 1)) * across + u0 + (i & 1)) * 4;
					const share = opacity * (data[from + 3] / 255) * (i & 1 ? fu : 1 - fu) * (i >> 1 ? fv : 1 - fv);
					red += data[from] * share;
					green += data[from + 1] * share;
					blue += data[from + 2] * share;
					alpha += share;
				}
				if (alpha === 0) continue;
				const at = (py * this.pixelWidth + px) * 4;
				const under = adds ? 1 : 1 - alpha;
				out[at] = out[at] * under + red;
				out[at + 1] = out[at + 1] * under + green;
				out[at + 2] = out[at + 2] * under + blue;
				out[at + 3] = Math.min(1, out[at + 3] * under + alpha);
			}
		}
	}

	/** What was drawn, shrunk to one pixel for each `shrink`. */
	async png(shrink = 1): Promise<Buffer> {
		const bytes = Buffer.alloc(this.data.length);
		for (let i = 0; i < this.data.length; i += 4) {
			const alpha = this.data[i + 3];
			for (let c = 0; c < 3; c++) bytes[i + c] = alpha ? Math.min(255, this.data[i + c] / alpha) : 0;
			bytes[i + 3] = alpha * 255;
		}
		const raw = { width: this.pixelWidth, height: this.pixelHeight, channels: 4 as const };
		const width = Math.round(this.pixelWidth / shrink);
		return sharp(bytes, { raw }).resize({ width, kernel: "lanczos3" }).png({ compressionLevel: 2 }).toBuffer();
	}
}
