import { expect, inject, test } from "vitest";
import { MOST_GRAPHICS, measureGraphicsMemory } from "../tools/bench/smallPhones";

test.runIf(inject("driver"))("pictures leave the graphics card when nothing has shown them for a while", async () => {
	// All pictures together take 600 MB. The tour has moved the game on, to a fight of more and other figures.
	const { fight, afterTour, later } = await measureGraphicsMemory(inject("site"));
	expect(fight).toBeLessThan(MOST_GRAPHICS.fight);
	expect(afterTour).toBeLessThan(MOST_GRAPHICS.afterTour);
	expect(later).toBeLessThan(MOST_GRAPHICS.later);
});
