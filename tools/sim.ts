import { parseArgs } from "node:util";
import { simulate } from "./sim/simulate";
import { soundContent } from "./site/soundContent";

const { values } = parseArgs({
	options: { minutes: { type: "string", default: "60" }, seed: { type: "string", default: "7" } },
});
await soundContent();
await simulate(Number(values.minutes), Number(values.seed));
process.exit(0);
