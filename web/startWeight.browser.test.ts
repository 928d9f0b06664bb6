import { expect, inject, test } from "vitest";
import { measureFirstStart, measureGraphicsMemory } from "../tools/bench/smallPhones";

const hasDriver = inject("driver");

test.skipIf(hasDriver)("the first fight needs few and small files", async () => {
	const { megabytes, requests } = await measureFirstStart(inject("site"));
	expect(megabytes).toBeLessThan(2.3);
	expect(requests).toBeLessThan(50);
});

test.runIf(hasDriver)(
	"pictures leave the graphics card when nothing has shown them for a while",
	async () => {
		const { fight, afterTour, later } = await measureGraphicsMemory(inject("site"));
		expect(fight).toBeLessThan(90);
		expect(afterTour).toBeLessThan(160);
		expect(later).toBeLessThan(fight + 10);
	},
	600_000,
);
