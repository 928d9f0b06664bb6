import { expect, inject, test } from "vitest";
import { LINES, measureFirstStart } from "../tools/bench/smallPhones";

// A build with its driver carries more than players get.
test.skipIf(inject("driver"))("the first fight needs few and small files", async () => {
	const { megabytes, requests } = await measureFirstStart(inject("site"), LINES.slow4G);
	expect(megabytes).toBeLessThan(2.1);
	expect(requests).toBeLessThan(46);
});
