/*
 * Lets random play run for one seed after another and tells how each went. A fault doesn't stop
 * the remaining seeds; it only marks the whole run as failed.
 */
import { parseArgs } from "node:util";
import { bundlePage } from "./random/bundle";
import { live } from "./random/pages";
import { soundContent } from "./site/soundContent";

const STEPS_TOLD = 40;

const { values } = parseArgs({
	options: {
		minutes: { type: "string", default: "60" },
		// the first of them; odd ones begin as new players, even ones have everything
		seed: { type: "string", default: "1" },
		seeds: { type: "string", default: "1" },
		// a pattern of faults to pass over
		known: { type: "string" },
	},
});
const { known } = values;
const [minutes, first, count] = [values.minutes, values.seed, values.seeds].map(Number);
await soundContent();
const script = await bundlePage();
// With seed 3 and seeds 2, this plays 3 and 4.
for (let seed = first; seed < first + count; seed++) {
	const start = performance.now();
	const { steps, faults } = await live(script, { seed, minutes, known });
	const seconds = Math.round((performance.now() - start) / 1000);
	if (faults.length === 0) {
		console.log(`Seed ${seed}: ${minutes} minutes of random play in ${seconds} s, and nothing went wrong.`);
		continue;
	}
	console.error(`Seed ${seed} came upon a fault. Its last steps:`);
	// Only the last 40 steps are printed, and equal faults once.
	console.error([...steps.slice(-STEPS_TOLD), "", ...new Set(faults), ""].join("\n"));
	process.exitCode = 1;
}
// Without an argument it keeps the `exitCode` set above, and ends the process even if something
// still holds it open.
process.exit();
