import { reportError } from "../../engine";

interface Fact {
	readonly read: () => unknown;
	readonly value: unknown;
}

/** What somebody who watches is reading now. */
let facts: Map<unknown, Fact> | null = null;

/**
 * Reads something that may change while it is shown, so that whoever shows it can tell. `key` sets it apart from other facts;
 * what `read` reads on the way doesn't count.
 */
export function fact<T>(key: unknown, read: () => T): T {
	const watched = facts;
	if (!watched) return read();
	facts = null;
	try {
		const value = read();
		watched.set(key, { read, value });
		return value;
	} finally {
		facts = watched;
	}
}

/** Runs `show`, and answers how to tell whether any fact that it has read is another by now, also when it has failed. */
export function watch(show: () => void): () => boolean {
	const outer = facts;
	const own = new Map<unknown, Fact>();
	facts = own;
	try {
		show();
	} catch (error) {
		reportError(error, "Showing");
	} finally {
		facts = outer;
	}
	return () => [...own.values()].some(({ read, value }) => read() !== value);
}
