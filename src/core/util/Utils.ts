import { type Sprite, services, wait } from "../../engine";

/** Chance, and a few small things that many views need. */
export class Utils {
	/** 0 ≤ result < n, not whole. */
	static random(n: number): number {
		return n * services.random();
	}

	/** A whole number from a to b − 1. */
	static randomRange(a: number, b: number): number {
		return Math.floor(services.random() * (b - a)) + a;
	}

	/** A whole number from 0 to n − 1. */
	static randomInt(n: number): number {
		return Math.floor(90071992547400 * services.random()) % n;
	}

	/** An index drawn by weight. What `total` exceeds the weights by falls to the last one. */
	static getRandIndex(weights: readonly number[], total?: number | null): number {
		const drawn = Utils.random(total ?? weights.reduce((sum, weight) => sum + weight, 0));
		let sum = 0;
		const index = weights.findIndex((weight) => drawn < (sum += weight));
		return index < 0 ? weights.length - 1 : index;
	}

	static getElementByWeight(list: readonly number[]): number | undefined;
	static getElementByWeight<T>(list: readonly T[], weightOf: (element: T) => number, total?: number): T | undefined;
	static getElementByWeight<T>(
		list: readonly T[],
		weightOf: (element: T) => number = Number,
		total?: number,
	): T | undefined {
		return list[Utils.getRandIndex(list.map(weightOf), total)];
	}

	static setGray(sprite: Sprite): void {
		sprite.setState("gray");
	}

	static setNormal(sprite: Sprite): void {
		sprite.setState("normal");
	}

	/** Seconds of the page's own time: it runs on while the game is paused. */
	static wait(seconds: number): Promise<void> {
		return wait(seconds);
	}
}
