import { expect, inject, test } from "vitest";
import { measureGraphicsMemory } from "../tools/bench/smallPhones";

test.runIf(inject("driver"))(
	"pictures leave the graphics card when nothing has shown them for a while",
	async () => {
		// The tour has moved the game on: what it shows then is not quite what the first fight showed.
		const { fight, afterTour, later } = await measureGraphicsMemory(inject("site"));
		expect(fight).toBeLessThan(90);
		expect(afterTour).toBeLessThan(160);
		expect(later).toBeLessThan(105);
	},
	600_000,
);
