import type { Font } from "../../visuals/text/fonts";

/** Chinese in titles. It comes in one weight: browsers fatten it in sentences, until the strokes run together. */
const CHINESE_TITLES = '"ZCOOL KuaiLe"';
/** Faces of the devices themselves, which have the weight. */
const CHINESE_TEXTS = '"PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", sans-serif';

let texts: string | null = null;

/** What a canvas calls a font. */
export function cssFont({ face, bold }: Font, pixels: number): string {
	if (face === "title") return `400 ${pixels}px "Lilita One", ${CHINESE_TITLES}, ${CHINESE_TEXTS}`;
	texts ??= isChineseKnown() ? CHINESE_TEXTS : CHINESE_TITLES;
	return `${bold ? 800 : 700} ${pixels}px "Baloo 2", ${texts}`;
}

/** A device without Chinese letters draws the same box for all of them. */
function isChineseKnown(): boolean {
	const [one, other] = ["永", "国"].map((character) => {
		const canvas = document.createElement("canvas");
		canvas.width = canvas.height = 20;
		const context = canvas.getContext("2d")!;
		context.font = `16px ${CHINESE_TEXTS}`;
		context.fillText(character, 2, 16);
		return context.getImageData(0, 0, 20, 20).data.join();
	});
	return one !== other;
}
