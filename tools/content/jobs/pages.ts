import { MaxRectsPacker } from "maxrects-packer/dist/maxrects-packer.mjs";
import sharp from "sharp";
import { PAGE_SIZES } from "../../../src/engine/assets/manifest";
import type { WriteFile } from "../pieces";

export interface PagePicture {
	/** The same for the same picture: it is put on the page once. */
	name: string;
	file: string;
	width: number;
	height: number;
}

/** Pictures that must lie on one page together. */
export interface PageMember {
	id: string;
	pictures: PagePicture[];
}

export interface PageLayout {
	width: number;
	height: number;
	members: string[];
	/** Pixels from the upper left corner to each picture, by name. */
	places: Record<string, [x: number, y: number]>;
}

/** One page, for large screens and for small ones. */
export interface PageFiles {
	full: string;
	small: string;
}

/** Every phone has room for textures of this size. */
const LARGEST = 2048;
/** Pages are as wide and high as so many pixels go into, so that nothing moves on those for small screens. */
const STEP = 8;
/**
 * Between pictures, so that none shows a line of its neighbour: their edges are repeated there. Pictures that are shown
 * much smaller than they are look furthest over their edge.
 */
const GAP = 8;
const EDGE = GAP / 2;
/**
 * Outlines keep their colours, since those are averaged with care and blocks are smoothed: that shows less at these
 * settings than a higher quality without, and weighs a sixth less.
 */
const PACKING = { quality: 84, alphaQuality: 100, effort: 5, smartSubsample: true, smartDeblock: true };

/** Other ways of making pictures smaller leave a faint noise around them, which weighs more than they do. */
const SHRINKING = { kernel: "cubic", fit: "fill" } as const;
const SMALL_PACKING = { ...PACKING, alphaQuality: 75 };

/** Lays out pictures on as few pages as hold them, and paints the pages. */
export default async function makePages(members: PageMember[], write: WriteFile): Promise<(PageLayout & PageFiles)[]> {
	const pictures = new Map(members.flatMap((member) => member.pictures).map((picture) => [picture.name, picture]));
	const pages = layOut(members);
	return Promise.all(
		pages.map(async (page, index) => {
			const { full, small } = await paint(page, pictures);
			return {
				...page,
				full: write(`-${index}${PAGE_SIZES.full}`, full),
				small: write(`-${index}${PAGE_SIZES.small}`, small),
			};
		}),
	);
}

/** A member that is larger than any page gets one of its own size. */
export function layOut(members: readonly PageMember[]): PageLayout[] {
	const pages: PageLayout[] = [];
	let waiting = [...members];
	while (waiting.length) {
		const { count, bin } = fill(waiting);
		const { rects } = bin;
		const [width, height] = [bin.width, bin.height].map((length) => Math.ceil(length / STEP) * STEP);
		const places = Object.fromEntries(
			rects.map(({ x, y, name }) => [name, [x ?? 0, y ?? 0]] as [string, [number, number]]),
		);
		pages.push({ width, height, places, members: waiting.slice(0, count).map(({ id }) => id) });
		waiting = waiting.slice(count);
	}
	return pages;
}

/** Finds how many of them fit on one page, from the first on. */
function fill(members: readonly PageMember[]): { count: number; bin: Bin } {
	let best: { count: number; bin: Bin } | null = null;
	let [few, many] = [1, members.length];
	let count = many;
	while (few <= many) {
		const bins = pack(members.slice(0, count));
		if (bins.length === 1) {
			best = { count, bin: bins[0] };
			few = count + 1;
		} else many = count - 1;
		count = Math.ceil((few + many) / 2);
	}
	if (!best) throw new Error(`${members[0].id} is too large for a page`);
	return best;
}

interface Bin {
	width: number;
	height: number;
	rects: { x?: number; y?: number; name: string }[];
}

function pack(members: readonly PageMember[]): Bin[] {
	const pictures = new Map(members.flatMap((member) => member.pictures).map((picture) => [picture.name, picture]));
	const options = { smart: true, pot: false, square: false, border: GAP / 2 };
	const packer = new MaxRectsPacker<any>(LARGEST, LARGEST, GAP, options);
	packer.addArray([...pictures.values()].map(({ name, width, height }) => ({ name, width, height })));
	return packer.bins;
}

async function paint(
	{ width, height, places }: PageLayout,
	pictures: Map<string, PagePicture>,
): Promise<Record<keyof PageFiles, Buffer>> {
	const page = Buffer.alloc(width * height * 4);
	for (const [name, [x, y]] of Object.entries(places)) {
		const { data, info } = await sharp(pictures.get(name)!.file)
			.ensureAlpha()
			.extend({ top: EDGE, right: EDGE, bottom: EDGE, left: EDGE, extendWith: "copy" })
			.raw()
			.toBuffer({ resolveWithObject: true });
		// A picture as large as its page has no room for edges.
		const [left, top] = [Math.max(x - EDGE, 0), Math.max(y - EDGE, 0)];
		const [cutLeft, cutTop] = [left - x + EDGE, top - y + EDGE];
		const row = Math.min(info.width - cutLeft, width - left) * 4;
		for (let line = cutTop; line < info.height && top + line - cutTop < height; line++) {
			const from = (line * info.width + cutLeft) * 4;
			data.copy(page, ((top + line - cutTop) * width + left) * 4, from, from + row);
		}
	}
	const raw = { width, height, channels: 4 } as const;
	const smaller = { width: width * PAGE_SIZES.share, height: height * PAGE_SIZES.share };
	const [full, small] = await Promise.all([
		sharp(page, { raw }).webp(PACKING).toBuffer(),
		sharp(page, { raw })
			.resize({ ...smaller, ...SHRINKING })
			.webp(SMALL_PACKING)
			.toBuffer(),
	]);
	return { full, small };
}
