import type { Font } from "../../visuals/text/fonts";

/** Chinese in titles is playful; in sentences, and wherever it is small, it is round and plain. */
const CHINESE = { playful: '"ZCOOL KuaiLe"', plain: '"Round Chinese"' };
/** From this size on strokes of the playful one can be told apart. */
const LARGE = 28;
/** Faces of the devices themselves, for names of players and whatever else the game doesn't write. */
const OTHERS = '"PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", sans-serif';

/** What a canvas calls a font. */
export function cssFont({ face, bold, size }: Font, pixels: number): string {
	if (face === "text") return `${bold ? 800 : 700} ${pixels}px "Baloo 2", ${CHINESE.plain}, ${OTHERS}`;
	return `400 ${pixels}px "Lilita One", ${size < LARGE ? CHINESE.plain : CHINESE.playful}, ${OTHERS}`;
}
