import { setFontSource } from "../visuals/text/fonts";
import { TextComponent } from "../visuals/text/text-component";
import type { Stage } from "./drawing/stage";
import { GlyphAtlas } from "./text/glyph-atlas";

/** A change of the window's size comes in many steps; texts are drawn anew after the last one. */
const RESIZE_REST = 200;

/** Draws texts in the page's fonts, sharp on the screen they are on. */
export class Texts {
	private readonly atlas: GlyphAtlas;
	private density = 0;
	private resting: ReturnType<typeof setTimeout> | undefined;
	private arriving: ReturnType<typeof setTimeout> | undefined;

	constructor(private readonly stage: Stage) {
		this.atlas = new GlyphAtlas((texture) => stage.release(texture));
		stage.beforeDraw = () => this.atlas.upload();
		// Fonts arrive late, and the Chinese one only when the first text needs it. Not every browser tells when all are there.
		for (const face of document.fonts) {
			face.loaded.then(
				() => this.redrawSoon(),
				() => {}, // texts keep the next face in line
			);
		}
	}

	/** Screen pixels per design pixel. */
	setDensity(density: number): void {
		if (density === this.density) return;
		const isFirst = this.density === 0;
		this.density = density;
		clearTimeout(this.resting);
		if (isFirst) this.redraw();
		else this.resting = setTimeout(() => this.redraw(), RESIZE_REST);
	}

	/** Several faces may come at once. */
	private redrawSoon(): void {
		clearTimeout(this.arriving);
		this.arriving = setTimeout(() => this.density && this.redraw());
	}

	redraw(): void {
		this.atlas.setDensity(this.density);
		setFontSource(this.atlas);
		this.stage.eachNode((node) => {
			for (const component of node.components) if (component instanceof TextComponent) component.rearrange();
		});
	}
}
