import type { Font } from "../../visuals/text/fonts";

const FALLBACK = '"ZCOOL KuaiLe", "PingFang SC", "Noto Sans CJK SC", "Microsoft YaHei", sans-serif';

/** What a canvas calls a font. */
export function cssFont({ face, bold }: Font, pixels: number): string {
	return face === "title"
		? `400 ${pixels}px "Lilita One", ${FALLBACK}`
		: `${bold ? 800 : 700} ${pixels}px "Baloo 2", ${FALLBACK}`;
}
