/*
 * What the scripts use and the oldest browsers that play the game, those of iOS 15.4 and Chrome 92, don't have yet. It is
 * there before any other script runs.
 */

function add(owner: object, members: Record<string, unknown>): void {
	for (const [name, value] of Object.entries(members)) {
		if (!(name in owner)) Object.defineProperty(owner, name, { value, configurable: true, writable: true });
	}
}

type Test = (member: unknown, index: number, list: readonly unknown[]) => unknown;

function findLastIndex(this: readonly unknown[], test: Test): number {
	let index = this.length - 1;
	while (index >= 0 && !test(this[index], index, this)) index--;
	return index;
}

add(Array.prototype, {
	findLastIndex,
	findLast(this: readonly unknown[], test: Test) {
		return this[findLastIndex.call(this, test)];
	},
	toSorted(this: readonly unknown[], compare?: (a: unknown, b: unknown) => number) {
		return [...this].sort(compare);
	},
});

// biome-ignore lint/suspicious/noPrototypeBuiltins: this is what stands in for the better way
add(Object, { hasOwn: (owner: object, name: PropertyKey) => Object.prototype.hasOwnProperty.call(owner, name) });

add(AbortSignal, {
	timeout(milliseconds: number) {
		const controller = new AbortController();
		setTimeout(() => controller.abort(new DOMException("It took too long", "TimeoutError")), milliseconds);
		return controller.signal;
	},
});
