import { defineConfig } from "vitest/config";

/** The tests that need no page; those named `*.browser.test.ts` run in a real browser (`tools/browser/vitest.config.ts`). */
export default defineConfig({
	test: {
		include: ["{src,web,host-sdk,content,tools}/**/*.test.ts"],
		exclude: ["**/*.browser.test.ts"],
		testTimeout: 30_000, // only a test that hangs takes so long, also on a busy machine
	},
});
