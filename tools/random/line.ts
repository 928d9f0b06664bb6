import { assets, wait } from "../../src/engine";

/** Seconds. */
const LONGEST_LOAD = 3;

/** Lets half of the files come late, as on a poor line: whoever waits for a view may have gone on meanwhile. */
export function slowDown(random: () => number): void {
	const { readText, ...source } = assets.source;
	assets.source = {
		...source,
		readText: async (url) => {
			if (random() < 0.5) await wait(random() * LONGEST_LOAD);
			return readText(url);
		},
	};
}
