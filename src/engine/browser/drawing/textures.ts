import { Texture as PixiTexture } from "pixi.js";
import { Texture } from "../../assets/asset";
import type { PixelPage } from "../../visuals/picture";

/** Pixels on the graphics card: a picture file, or a page of glyphs. */
export interface DrawnPage {
	readonly texture: PixiTexture;
}

/** Whether a picture must be read before it can be shown, for the first time or again. */
export function isAbsent(page: PixelPage): boolean {
	return page instanceof Texture && page.isValid && !page.isReady;
}

/** What the graphics card knows a page as. A picture that is missing or was freed shows nothing. */
export function textureOf(page: PixelPage): PixiTexture {
	if (page === null) return PixiTexture.WHITE;
	const drawn = (page instanceof Texture ? page.image : page) as DrawnPage | null;
	return drawn && !drawn.texture.destroyed ? drawn.texture : PixiTexture.EMPTY;
}
