import type { AudioClip } from "./assets/asset";

/** How far from its own pitch a common sound may be played. */
const SWAY = 0.05;
/** Steps of this share of the range never come back to where they were, and none is small. */
const GOLDEN = 0.618034;

export interface Playing {
	/** Times its own speed, and so its pitch. */
	readonly rate: number;
	readonly volume: number;
}

/** Keeps a fight pleasant to hear: a common sound never comes twice in a row in the same way, and many make room for one another. */
export class Crowd {
	private readonly turns = new Map<string, number>();

	/** How a clip is played that joins so many other sounds. */
	join({ url, role }: AudioClip, others: number): Playing {
		if (role !== "common") return { rate: 1, volume: 1 };
		const turn = (this.turns.get(url) ?? 0) + 1;
		this.turns.set(url, turn);
		return { rate: 1 + SWAY * (2 * ((turn * GOLDEN) % 1) - 1), volume: 1 / Math.sqrt(1 + others) };
	}
}
