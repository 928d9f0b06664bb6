import { expect, inject, test } from "vitest";
import { LINES, measureFirstStart } from "../tools/bench/smallPhones";

// A build with its driver carries more than players get.
test.skipIf(inject("driver")).each([
	["large", 2.1],
	["small", 1.8],
])("the first fight needs few and small files on a %s screen", async (screen, most) => {
	const { megabytes, requests } = await measureFirstStart(inject("site"), LINES.slow4G, screen === "large");
	expect(megabytes).toBeLessThan(most);
	expect(requests).toBeLessThan(46);
});
