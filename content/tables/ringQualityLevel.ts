import type { Tables } from "../../src/tables";
import { eachLevel } from "./curves/curve";

/** Silver shavings that a fresh ring of each quality comes apart into. A parade makes one ring. */
const fresh = { 2: 10, 3: 20, 4: 40, 5: 80, 6: 160, 7: 320 };
const levels = 16;

/** From this strengthen level to the next: half a ring for the first, eight rings for the last. */
const price = (worth: number, level: number) => Math.round((worth * (level + 1)) / 2);

/** So much of what went into a ring comes back out of it, so that nobody regrets having loved an old one. */
const refund = 0.6;

function spent(worth: number, level: number): number {
	return level === 0 ? 0 : spent(worth, level - 1) + price(worth, level - 1);
}

export default Object.fromEntries(
	Object.entries(fresh).map(([quality, worth]) => [
		quality,
		eachLevel(0, levels, (level) => ({
			costNum: level === levels ? 0 : price(worth, level),
			breakNum: worth + Math.round(spent(worth, level) * refund),
		})),
	]),
) satisfies Tables["ringQualityLevel"];
