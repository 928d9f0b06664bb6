/** Anything whose pixels a picture can show: a loaded texture, or a page of glyphs. Null stands for plain white. */
export type PixelPage = object | null;

/** 0xAABBGGRR, as the graphics card reads it. */
export type PackedColor = number;

export const WHITE: PackedColor = 0xffffffff;

/** "#RRGGBB" as a packed colour; anything else is white. */
export function packColor(color: string, alpha = 1): PackedColor {
	const value = Number.parseInt(color.charCodeAt(0) === 35 ? color.slice(1) : color, 16);
	const rgb = Number.isNaN(value) ? 0xffffff : value;
	return packRgb(rgb >> 16, (rgb >> 8) & 255, rgb & 255, alpha);
}

/** Channels 0 to 255, alpha 0 to 1. */
export function packRgb(red: number, green: number, blue: number, alpha: number): PackedColor {
	return (((Math.round(alpha * 255) << 24) | (blue << 16) | (green << 8) | red) >>> 0) as PackedColor;
}

const CORNERS_PER_QUAD = 4;
const NUMBERS_PER_CORNER = 4;
/** Room for a panel or a word, when one quad isn't enough. Growing by little steps costs more than the room. */
const SEVERAL = 16;

/**
 * tinted: multiplied by the node's colour; colored: in its own colours; gray: in slate; glowing: tinted, and adding its
 * light to what lies below instead of covering it.
 */
export type Look = "tinted" | "colored" | "gray" | "glowing";

/** Quads that show one page. A corner is x, y (the node's space, y up) and u, v (0 to 1, v down). */
export class QuadList {
	corners = new Float32Array(CORNERS_PER_QUAD * NUMBERS_PER_CORNER);
	/** One per corner, if `hasColors`; else all of them are white. */
	colors: Uint32Array | null = null;
	hasColors = false;
	cornerCount = 0;
	look: Look = "tinted";

	constructor(public page: PixelPage) {}

	get quadCount(): number {
		return this.cornerCount / CORNERS_PER_QUAD;
	}

	/** Room for this many quads; the graphics card keeps as much, so that a growing text rarely changes its share. */
	get capacity(): number {
		return this.corners.length / (CORNERS_PER_QUAD * NUMBERS_PER_CORNER);
	}

	add(x: number, y: number, u: number, v: number, color: PackedColor): void {
		const index = this.cornerCount++;
		if (index === this.capacity * CORNERS_PER_QUAD) this.grow();
		const at = index * NUMBERS_PER_CORNER;
		const corners = this.corners;
		corners[at] = x;
		corners[at + 1] = y;
		corners[at + 2] = u;
		corners[at + 3] = v;
		if (!this.hasColors && color !== WHITE) {
			this.hasColors = true;
			this.colors ??= new Uint32Array(this.capacity * CORNERS_PER_QUAD);
			this.colors.fill(WHITE, 0, index);
		}
		if (this.hasColors) this.colors![index] = color;
	}

	clear(): void {
		this.cornerCount = 0;
		this.hasColors = false;
	}

	private grow(): void {
		const capacity = Math.max(SEVERAL, 2 * this.capacity);
		const corners = new Float32Array(capacity * CORNERS_PER_QUAD * NUMBERS_PER_CORNER);
		corners.set(this.corners);
		this.corners = corners;
		if (!this.colors) return;
		const colors = new Uint32Array(capacity * CORNERS_PER_QUAD);
		colors.set(this.colors);
		this.colors = colors;
	}
}

/**
 * What a visual component shows, as quads in its node's space. Components draw one here without knowing who shows it;
 * lists are kept between drawings, so that what changes every frame makes no garbage.
 */
export class Picture {
	readonly lists: QuadList[] = [];
	/** Lists in use, from the front of `lists`. */
	listCount = 0;

	private current: QuadList | null = null;

	clear(): void {
		this.listCount = 0;
		this.current = null;
	}

	/** The following quads show this page, above all earlier ones. */
	use(page: PixelPage, look: Look = "tinted"): void {
		if (this.current?.page === page && this.current.look === look) return;
		const list = this.lists[this.listCount] ?? new QuadList(page);
		this.lists[this.listCount++] = list;
		list.page = page;
		list.look = look;
		list.clear();
		this.current = list;
	}

	/** Four corners make a quad, going round it; a triangle repeats its last one. */
	corner(x: number, y: number, u = 0, v = 0, color = WHITE): void {
		this.current!.add(x, y, u, v, color);
	}

	/** An upright quad; `u0`, `v0` belong to its upper left corner. */
	box(box: Edges, pixels: PixelBox | null = null, color = WHITE): void {
		const { left, bottom, right, top } = box;
		const { u0, v0, u1, v1 } = pixels ?? noPixels;
		this.corner(left, top, u0, v0, color);
		this.corner(right, top, u1, v0, color);
		this.corner(right, bottom, u1, v1, color);
		this.corner(left, bottom, u0, v1, color);
	}
}

export interface Edges {
	left: number;
	bottom: number;
	right: number;
	top: number;
}

/** A part of a page: 0 to 1 from its upper left corner. */
export interface PixelBox {
	u0: number;
	v0: number;
	u1: number;
	v1: number;
}

const noPixels: PixelBox = { u0: 0, v0: 0, u1: 0, v1: 0 };
