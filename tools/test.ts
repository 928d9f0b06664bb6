/*
 * Runs the project's checks and adds up their results. Chromium and the content come first, in
 * turn; then the checks that can run side by side; then the browser tests, one run after another.
 * A step that fails becomes a counted result, so the later ones still run and the sum covers them.
 */
import { findChromium } from "./browser/chromium";
import { buildContent } from "./content";
import { buildSite } from "./site/build";
import { attempt, check, conclude, tests } from "./test/results";

const BROWSER_TESTS = "tools/browser/vitest.config.ts";

const results = [await attempt("Chromium", async () => findChromium()), await attempt("Content", buildContent)];
results.push(
	...(await Promise.all([
		check("Types", "typescript/bin/tsc", "-p", "."),
		check("Style", "@biomejs/biome/bin/biome", "ci", "--colors=off"),
		check("Rooms", "tsx/dist/cli.mjs", "tools/checks/rooms.ts"),
		tests("Unit tests", "vitest.config.ts"),
		check("Random play", "tsx/dist/cli.mjs", "tools/random.ts", "--seeds", "4", "--minutes", "15"),
	])),
);

// also builds the folders that players get, and plays the game from them
if (process.argv.includes("--builds")) {
	// One folder is finished before the next is begun, and the content is built anew for each.
	for (const [folder, driver] of [
		["dist", false],
		["dist-test", true],
	] as const) {
		results.push(await attempt(`Build ${folder}`, async () => buildSite(folder, await buildContent(), { driver })));
	}
	// Only dist-test carries the driver, so dist is played just with the files that match
	// web/start.
	results.push(await tests("Browser tests", BROWSER_TESTS, { settings: { SITE: "dist-test" } }));
	results.push(await tests("Play dist", BROWSER_TESTS, { files: "web/start", settings: { SITE: "dist" } }));
} else {
	results.push(await tests("Browser tests", BROWSER_TESTS));
}
conclude(results);
