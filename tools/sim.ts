/*
 * Simulates a player for the given minutes and prints how much faster than real time that went.
 */
import { parseArgs } from "node:util";
import { players } from "./sim/players";
import { simulate } from "./sim/simulate";
import { soundContent } from "./site/soundContent";

const { values } = parseArgs({
	options: {
		minutes: { type: "string", default: "60" },
		seed: { type: "string", default: "7" },
		player: { type: "string", default: "keen" },
	},
});
const { player } = values;
if (!(player in players)) throw new Error(`Nobody is called "${player}": try ${Object.keys(players).join(" or ")}`);
const minutes = Number(values.minutes);
await soundContent();
/**
 * The clock starts after the content is ready, so that its preparation doesn't count.
 */
const start = performance.now();
await simulate({ minutes, seed: Number(values.seed), player });
const seconds = (performance.now() - start) / 1000;
// For example, 60 minutes played in 12 s give 3600 / 12 = 300 times.
console.log(`Played in ${seconds.toFixed(1)} s, ${Math.round((60 * minutes) / seconds)} times as fast as people do.`);
process.exit(0);
