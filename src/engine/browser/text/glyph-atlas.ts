import type { Texture } from "pixi.js";
import { type Font, type FontSource, type Glyph, isWide } from "../../visuals/text/fonts";
import { cssFont } from "./faces";
import { GlyphPage } from "./glyph-page";

const PAGE_SIZE = 1024;
/** Characters are measured at this size, and the measures scaled. */
const MEASURED_SIZE = 100;
/** Borders are as wide as so many parts of a pixel: shrunk texts have any width, and would share no character otherwise. */
const BORDER_STEPS = 4;
/** How far the drop lies below a bordered character, in font sizes. */
const DROP = 0.07;

type GlyphSet = Map<string, Glyph | null>;

interface Measures {
	advances: Map<string, number>;
	capHeight: number;
}

/**
 * Characters of the page's fonts, drawn once in white at the size that the screen shows them, and collected on few pages. A
 * text that changes every frame then costs no more than one that doesn't.
 */
export class GlyphAtlas implements FontSource {
	private pages: GlyphPage[] = [];
	private readonly glyphs = new Map<string, GlyphSet>();
	private readonly measures = new Map<string, Measures>();
	/** What each character covers, by font and character: its border and its face ask for the same. */
	private readonly inks = new Map<string, TextMetrics>();
	private readonly ruler = document.createElement("canvas").getContext("2d")!;
	private density = 1;

	/** `release` is told of each page that no text will show any more. */
	constructor(private readonly release: (texture: Texture) => void) {}

	/** Screen pixels per design pixel. All texts must be drawn anew after a change. */
	setDensity(density: number): void {
		this.density = density;
		this.clear();
	}

	/** Forgets all characters, because the fonts have changed. */
	clear(): void {
		for (const page of this.pages) this.release(page.texture);
		this.pages = [];
		this.glyphs.clear();
		this.measures.clear();
		this.inks.clear();
	}

	advance(character: string, next: string, font: Font): number {
		const { advances } = this.measuresOf(font);
		const pair = character + next;
		let advance = advances.get(pair);
		if (advance === undefined) {
			advance = this.measureAdvance(character, next, font);
			advances.set(pair, advance);
		}
		return advance * font.size;
	}

	capHeight(font: Font): number {
		return this.measuresOf(font).capHeight * font.size;
	}

	glyph(character: string, font: Font, border: number): Glyph | null {
		const pixels = Math.max(1, Math.round(font.size * this.density));
		const edge = Math.round(border * this.density * BORDER_STEPS) / BORDER_STEPS;
		const set = this.setOf(`${cssFont(font, pixels)}/${edge}`);
		let glyph = set.get(character);
		if (glyph === undefined) {
			glyph = this.drawGlyph(character, font, pixels, edge);
			set.set(character, glyph);
		}
		return glyph;
	}

	/** Sends characters drawn since the last frame to the graphics card. */
	upload(): void {
		for (const page of this.pages) page.upload();
	}

	private setOf(key: string): GlyphSet {
		let set = this.glyphs.get(key);
		if (!set) this.glyphs.set(key, (set = new Map()));
		return set;
	}

	private measuresOf(font: Font): Measures {
		const key = cssFont(font, MEASURED_SIZE);
		let measures = this.measures.get(key);
		if (!measures) {
			this.ruler.font = cssFont(font, MEASURED_SIZE);
			const capHeight = this.ruler.measureText("H").actualBoundingBoxAscent / MEASURED_SIZE;
			this.measures.set(key, (measures = { advances: new Map(), capHeight }));
		}
		return measures;
	}

	private measureAdvance(character: string, next: string, font: Font): number {
		// Chinese characters stand in squares of their own, and make too many pairs to measure each.
		if (next && (isWide(character) || isWide(next))) return this.advance(character, "", font) / font.size;
		this.ruler.font = cssFont(font, MEASURED_SIZE);
		const width = this.ruler.measureText(character + next).width / MEASURED_SIZE;
		// Pairs such as "AV" move together.
		return next ? width - this.advance(next, "", font) / font.size : width;
	}

	private inkOf(character: string, cssName: string): TextMetrics {
		const key = cssName + character;
		let ink = this.inks.get(key);
		if (!ink) {
			this.ruler.font = cssName;
			ink = this.ruler.measureText(character);
			this.inks.set(key, ink);
		}
		return ink;
	}

	private drawGlyph(character: string, font: Font, pixels: number, border: number): Glyph | null {
		const cssName = cssFont(font, pixels);
		const ink = this.inkOf(character, cssName);
		const drop = border > 0 ? pixels * DROP : 0;
		// One pixel more on each side for soft edges.
		const left = Math.ceil(ink.actualBoundingBoxLeft + border) + 1;
		const ascent = Math.ceil(ink.actualBoundingBoxAscent + border) + 1;
		const width = left + Math.ceil(ink.actualBoundingBoxRight + border) + 1;
		const height = ascent + Math.ceil(ink.actualBoundingBoxDescent + border + drop) + 1;
		if (
			ink.actualBoundingBoxRight + ink.actualBoundingBoxLeft <= 0 ||
			width > PAGE_SIZE / 2 ||
			height > PAGE_SIZE / 2
		) {
			return null;
		}
		const { page, x, y } = this.reserve(width, height);
		const context = page.context;
		context.font = cssName;
		context.fillStyle = context.strokeStyle = "#fff";
		context.lineJoin = "round";
		context.lineWidth = 2 * border;
		if (border > 0) {
			context.strokeText(character, x + left, y + ascent + drop);
			context.strokeText(character, x + left, y + ascent);
		} else context.fillText(character, x + left, y + ascent);
		const size = page.size;
		return {
			page,
			pixels: { u0: x / size, v0: y / size, u1: (x + width) / size, v1: (y + height) / size },
			left: -left / this.density,
			right: (width - left) / this.density,
			top: ascent / this.density,
			bottom: (ascent - height) / this.density,
		};
	}

	private reserve(width: number, height: number): { page: GlyphPage; x: number; y: number } {
		const last = this.pages.at(-1);
		const place = last?.reserve(width, height);
		if (last && place) return { page: last, ...place };
		const page = new GlyphPage(PAGE_SIZE);
		this.pages.push(page);
		return { page, ...page.reserve(width, height)! };
	}
}
