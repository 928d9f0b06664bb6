import type { PixelBox, PixelPage } from "../picture";

/** "title" for titles, buttons and numbers, "text" for sentences. */
export type FontFace = "title" | "text";

export interface Font {
	face: FontFace;
	size: number;
	bold: boolean;
}

/** A drawn character, placed by its start on the base line; design pixels, y up. */
export interface Glyph {
	page: PixelPage;
	pixels: PixelBox;
	left: number;
	bottom: number;
	right: number;
	top: number;
}

/** Where the measures and the pictures of characters come from. */
export interface FontSource {
	/** How far the pen moves from `character` to the next one. */
	advance(character: string, next: string, font: Font): number;
	/** The height of capitals. */
	capHeight(font: Font): number;
	/** The character in white, or its border, `border` wide, with a drop below; null where nothing is drawn. */
	glyph(character: string, font: Font, border: number): Glyph | null;
}

const wide =
	/[\u1100-\u115f\u2e80-\ua4cf\uac00-\ud7a3\uf900-\ufaff\ufe30-\ufe4f\uff00-\uff60\uffe0-\uffe6\u{1f300}-\u{1faff}\u{20000}-\u{3fffd}]/u;

export function isWide(character: string): boolean {
	return wide.test(character);
}

/** Measures that are the same on every machine, near those of the real faces. */
const estimates: FontSource = {
	advance(character, _next, font) {
		return font.size * share(character);
	},
	capHeight: (font) => font.size * 0.7,
	glyph: () => null,
};

function share(character: string): number {
	if (isWide(character)) return 1;
	if (character === "\u2009") return 0.2;
	if (" .,:;!'|ijl".includes(character)) return 0.26;
	if ("frtI1()[]-".includes(character)) return 0.4;
	if ("mwMW%@".includes(character)) return 0.85;
	return character >= "a" && character <= "z" ? 0.52 : 0.58;
}

let source = estimates;
let version = 0;

/** Puts real fonts in place of the estimates, or the estimates back. */
export function setFontSource(next: FontSource | null): void {
	source = next ?? estimates;
	version++;
}

export function fonts(): FontSource {
	return source;
}

/** Texts laid out under another version have other measures than now. */
export function fontVersion(): number {
	return version;
}
