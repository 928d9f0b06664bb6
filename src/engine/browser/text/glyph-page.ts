import { ExtensionType, extensions, type GlTexture, ImageSource, Texture } from "pixi.js";
import type { DrawnPage } from "../drawing/textures";

/** Kept clear around each glyph, so that none bleeds into its neighbour when it is shrunk. */
const GAP = 2;
const UPLOADER = "glyphs";

/** A canvas that is filled with glyphs, row by row. */
export class GlyphPage implements DrawnPage {
	readonly texture: Texture;
	readonly context: CanvasRenderingContext2D;
	private readonly source: GlyphSource;
	private x = GAP;
	private y = GAP;
	private rowHeight = 0;

	constructor(readonly size: number) {
		const canvas = document.createElement("canvas");
		canvas.width = canvas.height = size;
		this.context = canvas.getContext("2d", { willReadFrequently: true })!;
		this.source = new GlyphSource(this.context);
		this.texture = new Texture({ source: this.source });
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
		this.source.tell({ ...place, width, height });
		this.source.filled = Math.max(this.source.filled, place.y + height);
		return place;
	}

	/** Sends new glyphs to the graphics card. */
	upload(): void {
		if (this.source.news.length > 0) this.source.update();
	}
}

interface Area {
	x: number;
	y: number;
	width: number;
	height: number;
}

/** Knows which places of its canvas the graphics card hasn't seen. */
class GlyphSource extends ImageSource {
	override uploadMethodId = UPLOADER;
	news: Area[] = [];
	/** Rows of pixels from the top down to the last glyph. */
	filled = 0;

	constructor(readonly context: CanvasRenderingContext2D) {
		super({ resource: context.canvas });
	}

	/** Neighbours in a row go together: each area costs the same again, however small it is. */
	tell(area: Area): void {
		const last = this.news.at(-1);
		if (last?.y === area.y) {
			last.width = area.x + area.width - last.x;
			last.height = Math.max(last.height, area.height);
		} else this.news.push(area);
	}
}

/** A fight brings new digits all the time: to send the whole page for each of them would cost several frames. */
const glyphUploader = {
	extension: { type: ExtensionType.TextureUploaderWebGL, name: UPLOADER },

	upload(source: GlyphSource, card: GlTexture, gl: WebGL2RenderingContext): void {
		const { context, width, height } = source;
		if (card.width !== width) {
			gl.texImage2D(card.target, 0, card.internalFormat, width, height, 0, card.format, card.type, null);
			card.width = width;
			card.height = height;
			source.news = [{ x: 0, y: 0, width, height: source.filled }]; // a new texture is empty anyway
		}
		// The card reads the canvas by itself: browsers that guard their users against being recognised answer scripts with noise.
		for (const { x, y, width, height } of source.news) {
			gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, x);
			gl.pixelStorei(gl.UNPACK_SKIP_ROWS, y);
			gl.texSubImage2D(card.target, 0, x, y, width, height, card.format, card.type, context.canvas);
		}
		gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, 0);
		gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
		source.news = [];
	},
};

extensions.add(glyphUploader);
