import { LocalStorage } from "./LocalStorage";

type Attempt<T> = { result: T } | { error: unknown };

/**
 * Runs a step of the start that reads records of the save. When it fails and succeeds without one of them, or without
 * several, these are set aside: nobody is locked out by a record that can't be read. Otherwise it fails as it did.
 */
export function tolerate<T>(step: () => T): T {
	const before = LocalStorage.snapshot();
	const first = attempt(step);
	if ("result" in first) return first.result;

	const without = new Set<string>();
	const retry = () => {
		LocalStorage.restore(before, without);
		return attempt(step);
	};
	let last: Attempt<T> = retry();
	// Code breaks soon after it has read what it can't use, so the record that was read last goes first.
	while ("error" in last) {
		const suspect = [...LocalStorage.asked].reverse().find((key) => before[key] != null && !without.has(key));
		if (suspect === undefined) {
			LocalStorage.restore(before);
			throw first.error;
		}
		without.add(suspect);
		last = retry();
	}
	for (const key of [...without].slice(0, -1)) {
		without.delete(key);
		if ("error" in retry()) without.add(key);
	}
	const final = retry();
	if ("error" in final) throw first.error;
	for (const key of without) LocalStorage.setAside(key, before[key]);
	return final.result;
}

function attempt<T>(step: () => T): Attempt<T> {
	LocalStorage.asked.clear();
	try {
		return { result: step() };
	} catch (error) {
		return { error };
	}
}
