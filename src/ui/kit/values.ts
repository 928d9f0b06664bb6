import type { NodeSource } from "../../engine/prefab";
import { INK } from "./colors";
import { heading } from "./labels";
import { stretched } from "./pictures";
import type { Place } from "./place";

export interface DarkValueOptions extends Place {
	width: number;
	size?: number;
}

/** The name of a quality in white, on a capsule "<name>Ground" that its view paints in the quality's colour. */
export function qualityName(name: string, { width, size = 27, ...place }: DarkValueOptions): NodeSource[] {
	return [
		stretched(`${name}Edge`, "tag", { ...place, width: width + 8, height: size + 23, color: INK }),
		stretched(`${name}Ground`, "tag", { ...place, width, height: size + 15 }),
		heading(name, { ...place, size, box: [width - 28, size + 9] }),
	];
}

/**
 * A value or a word on a dark capsule of its own, where its view paints it in colours that nobody could read on cream. The label
 * has the name itself.
 */
export function darkValue(name: string, { width, size = 27, ...place }: DarkValueOptions): NodeSource[] {
	return [
		stretched(`${name}Ground`, "pill", { ...place, width, height: size + 15 }),
		heading(name, { ...place, size, box: [width - 28, size + 9] }),
	];
}
