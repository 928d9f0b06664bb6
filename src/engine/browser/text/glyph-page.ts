import { ImageSource, Texture } from "pixi.js";
import type { DrawnPage } from "../drawing/textures";

/** Kept clear around each glyph, so that none bleeds into its neighbour when it is shrunk. */
const GAP = 2;

/** A canvas that is filled with glyphs, row by row. */
export class GlyphPage implements DrawnPage {
	readonly texture: Texture;
	readonly context: CanvasRenderingContext2D;
	private x = GAP;
	private y = GAP;
	private rowHeight = 0;
	private isChanged = false;

	constructor(readonly size: number) {
		const canvas = document.createElement("canvas");
		canvas.width = canvas.height = size;
		this.context = canvas.getContext("2d")!;
		this.texture = new Texture({ source: new ImageSource({ resource: canvas }) });
	}

	/** The upper left corner of a free place; null when the page is full. */
	reserve(width: number, height: number): { x: number; y: number } | null {
		if (this.x + width + GAP > this.size) {
			this.x = GAP;
			this.y += this.rowHeight + GAP;
			this.rowHeight = 0;
		}
		if (this.y + height + GAP > this.size) return null;
		const place = { x: this.x, y: this.y };
		this.x += width + GAP;
		this.rowHeight = Math.max(this.rowHeight, height);
		this.isChanged = true;
		return place;
	}

	/** Sends new glyphs to the graphics card. */
	upload(): void {
		if (this.isChanged) this.texture.source.update();
		this.isChanged = false;
	}
}
