import type { Figure } from "../rigs/kit/figure";
import { INK } from "./colors";
import { still } from "./embed";

export interface Stand {
	readonly x: number;
	/** Of the feet. */
	readonly y?: number;
	readonly scale: number;
	readonly turned?: boolean;
}

/** A character at rest with its shadow on the ground, in a picture of some place. */
export function standing(figure: Figure, name: string, { x, y = 0, scale, turned }: Stand): string {
	const shadow = `<ellipse cx="${x}" cy="${y - 2}" rx="${105 * scale}" ry="${22 * scale}" fill="${INK}" opacity=".28"/>`;
	return shadow + still(figure, name, { x, y, scale, turned });
}
