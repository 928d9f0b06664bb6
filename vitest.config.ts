import { defineConfig } from "vitest/config";

/** Tests that start the whole game, or put another file in the place of one: nobody shares their modules. */
const ALONE = [
	"src/app/**/*.test.ts",
	"src/platform/subscriptions/*.test.ts",
	"{web,host-sdk,content,tools}/**/*.test.ts",
];
const BROWSER = "**/*.browser.test.ts";

// The same days on every machine, and some of 23 and 25 hours among them.
process.env.TZ = "America/New_York";

/** The tests that need no page; those named `*.browser.test.ts` run in a real browser (`tools/browser/vitest.config.ts`). */
export default defineConfig({
	test: {
		testTimeout: 30_000, // only a test that hangs takes so long, also on a busy machine
		// It would keep the lists of `import.meta.glob<Type>(…)` for good: only without a type it sees that they change.
		experimental: { fsModuleCache: true },
		globalSetup: "tools/test/latestContent.ts",
		silent: "passed-only", // tests of what fails make the game complain
		projects: [
			{
				extends: true,
				test: {
					name: "rooms",
					include: ["src/**/*.test.ts"],
					exclude: [BROWSER, ...ALONE],
					// Loading the same files for every test would take longer than all the tests.
					isolate: false,
					pool: "threads", // which hand each other modules sooner than processes do
					setupFiles: "tools/test/afresh.ts",
				},
			},
			// Begins first, as projects are taken in the order of their names: the longest tests are here.
			{ extends: true, test: { name: "alone", include: ALONE, exclude: [BROWSER] } },
		],
	},
});
