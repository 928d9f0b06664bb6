import { readdir, readFile } from "node:fs/promises";
import subsetFont from "subset-font";

/** The game's typefaces by their place on the site, each with its file. */
export const FONTS: Record<string, string> = {
	"fonts/lilita-one.woff2": fromPackage("lilita-one", "latin-400"),
	"fonts/baloo-2-700.woff2": fromPackage("baloo-2", "latin-700"),
	"fonts/baloo-2-800.woff2": fromPackage("baloo-2", "latin-800"),
	"fonts/zcool-kuaile.woff2": fromPackage("zcool-kuaile", "chinese-simplified-400"),
	"fonts/round-chinese.woff2": "content/fonts/round-chinese.woff2",
};

function fromPackage(name: string, style: string): string {
	return `node_modules/@fontsource/${name}/files/${name}-${style}-normal.woff2`;
}

export async function readFont(path: string): Promise<Buffer> {
	const font = await readFile(FONTS[path]!);
	return isChinese(path) ? subsetFont(font, await writtenInChinese(), { targetFormat: "woff2" }) : font;
}

/** They hold thousands of letters; the game writes some hundreds of them. */
function isChinese(path: string): boolean {
	return FONTS[path]!.includes("chinese");
}

/** Every Chinese letter and sign of the game's texts. */
async function writtenInChinese(): Promise<string> {
	const files = (await readdir("content", { recursive: true })).filter((file) => file.endsWith(".ts"));
	const sources = await Promise.all(files.map((file) => readFile(`content/${file}`, "utf8")));
	return [...new Set(sources.join("").match(/[\u2e80-\u9fff\uff00-\uffef]/g))].join("");
}
