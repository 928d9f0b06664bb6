import { expect, inject, test } from "vitest";
import { measureGraphicsMemory } from "../tools/bench/smallPhones";

test.runIf(inject("driver"))(
	"pictures leave the graphics card when nothing has shown them for a while",
	async () => {
		// All pictures together take 600 MB. The tour has moved the game on, to a fight of more and other figures.
		const { fight, afterTour, later } = await measureGraphicsMemory(inject("site"));
		expect(fight).toBeLessThan(90);
		expect(afterTour).toBeLessThan(200);
		expect(later).toBeLessThan(170);
	},
	600_000,
);
