import { readFile } from "node:fs/promises";

/** The game's typefaces by their place on the site, each with the package that carries it. */
export const FONTS: Record<string, string> = {
	"fonts/lilita-one.woff2": "lilita-one/files/lilita-one-latin-400-normal.woff2",
	"fonts/baloo-2-700.woff2": "baloo-2/files/baloo-2-latin-700-normal.woff2",
	"fonts/baloo-2-800.woff2": "baloo-2/files/baloo-2-latin-800-normal.woff2",
	"fonts/zcool-kuaile.woff2": "zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2",
};

export function readFont(path: string): Promise<Buffer> {
	return readFile(`node_modules/@fontsource/${FONTS[path]}`);
}
