import type { NodeSource } from "../../engine/prefab";
import { heading } from "./labels";
import { stretched } from "./pictures";
import type { Place } from "./place";

export interface DarkValueOptions extends Place {
	width: number;
	size?: number;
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
