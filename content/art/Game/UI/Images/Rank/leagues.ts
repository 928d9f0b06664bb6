import { iconOf } from "../../../../../drawing/emblem";

/** Turns what is gold in a picture into iron, and leaves the ribbon as it is. */
function inIron(drawing: string): string {
	return drawing.replaceAll(/#([\da-f]{2})([\da-f]{2})([\da-f]{2})\b/gi, (color, ...parts: string[]) => {
		const [red, green, blue] = parts.slice(0, 3).map((part) => Number.parseInt(part, 16)) as [number, number, number];
		if (red <= blue) return color;
		const light = 0.66 * (0.3 * red + 0.6 * green + 0.1 * blue);
		const tones = [light, light, 1.14 * light].map((tone) => Math.round(tone).toString(16).padStart(2, "0"));
		return `#${tones.join("")}`;
	});
}

export default {
	heitie: inIron(iconOf("sports-medal")),
	qingtong: iconOf("3rd-place-medal"),
	baiyin: iconOf("2nd-place-medal"),
	huangjin: iconOf("1st-place-medal"),
	zuanshi: iconOf("gem-stone", { with: "wing" }),
};
