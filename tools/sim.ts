import { parseArgs } from "node:util";
import { simulate } from "./sim/simulate";
import { soundContent } from "./site/soundContent";

const { values } = parseArgs({
	options: { minutes: { type: "string", default: "60" }, seed: { type: "string", default: "7" } },
});
const minutes = Number(values.minutes);
await soundContent();
const start = performance.now();
await simulate(minutes, Number(values.seed));
const seconds = (performance.now() - start) / 1000;
console.log(`Played in ${seconds.toFixed(1)} s, ${Math.round((60 * minutes) / seconds)} times as fast as people do.`);
process.exit(0);
