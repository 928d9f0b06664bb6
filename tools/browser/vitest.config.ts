import { defineConfig } from "vitest/config";

/** The tests that play the game in a real browser. */
export default defineConfig({
	test: {
		include: ["{src,web,host-sdk,tools}/**/*.browser.test.ts"],
		globalSetup: "tools/browser/serveSite.ts",
		testTimeout: 120_000,
		hookTimeout: 120_000,
		maxWorkers: 4,
	},
});
