/*
 * Compares the memory kept before and after a fight, where the site has a driver.
 */
import { expect, inject, test } from "vitest";
import { measureKeptMemory } from "../tools/bench/drawnFight";

test.runIf(inject("driver"))("a minute of fighting leaves nothing behind", async () => {
	const { before, after } = await measureKeptMemory(inject("site"), 1);
	expect(after - before).toBeLessThan(5);
});
