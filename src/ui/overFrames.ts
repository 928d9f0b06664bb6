import type { Component } from "../engine";

/**
 * Makes the first entries of a list now and as many in each frame that follows: all at once would hold up a weak phone. Called
 * in `onLoad`, it goes on where it was when its view is closed meanwhile and opened again.
 */
export function makeOverFrames<T>(
	owner: Component,
	entries: readonly T[],
	perFrame: number,
	make: (entry: T) => void,
): void {
	let made = 0;
	const makeNext = () => {
		const next = entries.slice(made, made + perFrame);
		made += perFrame;
		next.forEach(make);
	};
	makeNext();
	owner.schedule(makeNext, 0, Math.ceil(entries.length / perFrame) - 1);
}
