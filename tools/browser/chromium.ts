/*
 * Looks for an executable browser and gives its path, or throws if there is none. When CHROMIUM is
 * set it decides alone: a wrong value ends in an error, not in a search for another browser.
 * Otherwise the searches run one after the other, and the installation is tried only when the
 * others have found nothing. All of them rest on one test, whether this process may execute the
 * file.
 */
import { type SpawnSyncOptions, spawnSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"];
const MAC = [
	"/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
	"/Applications/Chromium.app/Contents/MacOS/Chromium",
];

function isProgram(file: string): boolean {
	try {
		accessSync(file, constants.X_OK);
		return true;
	} catch {
		return false;
	}
}

function onPath(names: string[]): string | undefined {
	const folders = (process.env.PATH ?? "").split(delimiter);
	// Names go before folders: for the names a, b and the folders /x, /y it tries /x/a, /y/a,
	// /x/b, /y/b, so an earlier name wins wherever it lies.
	return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

function installOnDebian(): string | undefined {
	// Where the platform has no getuid the call gives undefined, which is not 0, so nothing is
	// installed there.
	if (process.getuid?.() !== 0 || !onPath(["apt-get"])) return undefined;
	console.log("Installing Chromium …");
	const options: SpawnSyncOptions = {
		stdio: ["ignore", "ignore", "inherit"],
		env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
	};
	spawnSync("apt-get", ["update", "-qq"], options);
	spawnSync("apt-get", ["install", "-y", "-qq", "--no-install-recommends", "chromium"], options);
	return onPath(NAMES);
}

/** The Chromium to test with: the one that CHROMIUM names, the machine's own, or on a Debian server a new one. */
export function findChromium(): string {
	const named = process.env.CHROMIUM;
	if (named) {
		const found = isProgram(named) ? named : onPath([named]);
		if (!found) throw new Error(`CHROMIUM names "${named}", which is no program.`);
		return found;
	}
	const found = onPath(NAMES) ?? MAC.find(isProgram) ?? installOnDebian();
	if (found) return found;
	throw new Error(
		"The browser tests need Chromium or Chrome. Install one, or say where it is: CHROMIUM=/path/to/chrome npm test",
	);
}
