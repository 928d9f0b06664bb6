import { MaxRectsPacker } from "maxrects-packer/dist/maxrects-packer.mjs";
import sharp from "sharp";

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

/** Every phone has room for textures of this size. */
const LARGEST = 2048;
/** Between pictures, so that none shows a line of its neighbour; half of it repeats their edges. */
const GAP = 4;
const EDGE = 1;
/**
 * Outlines keep their colours, since those are averaged with care and blocks are smoothed: that shows less at these
 * settings than a higher quality without, and weighs a sixth less.
 */
const PACKING = { quality: 84, alphaQuality: 100, effort: 5, smartSubsample: true, smartDeblock: true };

/** Lays out pictures on as few pages as hold them, and paints the pages. */
export default async function makePages(
	members: PageMember[],
	output: string,
): Promise<(PageLayout & { file: string })[]> {
	const pictures = new Map(members.flatMap((member) => member.pictures).map((picture) => [picture.name, picture]));
	const pages = layOut(members);
	return Promise.all(
		pages.map(async (page, index) => {
			const file = `${output}-${index}.webp`;
			await paint(page, pictures, file);
			return { ...page, file };
		}),
	);
}

/** A member that is larger than any page gets one of its own size. */
export function layOut(members: readonly PageMember[]): PageLayout[] {
	const pages: PageLayout[] = [];
	let waiting = [...members];
	while (waiting.length) {
		const { count, bin } = fill(waiting);
		const { width, height, rects } = bin;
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
	file: string,
): Promise<void> {
	const page = Buffer.alloc(width * height * 4);
	for (const [name, [x, y]] of Object.entries(places)) {
		const { data, info } = await sharp(pictures.get(name)!.file)
			.ensureAlpha()
			.raw()
			.toBuffer({ resolveWithObject: true });
		const row = info.width * 4;
		for (let line = -EDGE; line < info.height + EDGE; line++) {
			const from = Math.min(Math.max(line, 0), info.height - 1) * row;
			const to = ((y + line) * width + x) * 4;
			if (y + line < 0 || y + line >= height) continue;
			data.copy(page, to, from, from + row);
			if (x >= EDGE) data.copy(page, to - 4, from, from + 4);
			if (x + info.width < width) data.copy(page, to + row, from + row - 4, from + row);
		}
	}
	const raw = { width, height, channels: 4 } as const;
	await sharp(page, { raw }).webp(PACKING).toFile(file);
}
