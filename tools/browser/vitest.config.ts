import { defineConfig } from "vitest/config";

/** The tests that play the game in a real browser. */
export default defineConfig({
	test: {
		include: ["{src,web,host-sdk,tools}/**/*.browser.test.ts"],
		globalSetup: "tools/browser/serveSite.ts",
		silent: "passed-only",
		// Only for what would never end: how long a start takes depends on what else the machine does.
		testTimeout: 15 * 60_000,
		hookTimeout: 15 * 60_000,
		maxWorkers: 4,
	},
});
