import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import type { BootSettings, BundleVersions } from "../../web/settings";

/** Build settings of the project, kept in `settings.json`. */
export interface ProjectSettings {
	/** Label of this build of the app for the analytics vendor. */
	channelWord: string;
	/** The analytics vendor's page tag; without an address no page loads it. */
	analytics: { address: string; appId: string };
	/** The script of the "MG" platform, for a build that is tried outside it; without an address no page loads it. */
	miniGamePreview: string;
	/** Where reports of new players go, and the game's own server; without an address nothing is sent. */
	webHook: string;
	server: { address: string };
	/** Addresses that a platform's own scripts and ads come from, for a site that adds them to its pages. */
	trustedHosts: string[];
	/** The app's version, from `package.json`. */
	version: string;
}

export function readProjectSettings(): ProjectSettings {
	const { version } = readJson("package.json");
	return { ...readJson("settings.json"), version };
}

/** The script that hands the boot script its settings. */
export function settingsScript(
	bundleVers: BundleVersions,
	start = { fight: [] as string[], later: [] as string[] },
): string {
	const settings: BootSettings = {
		platform: "instant-games",
		groupList: ["default", "ui", "world"],
		collisionMatrix: [[false], [false, false], [false, false, false]],
		hasResourcesBundle: true,
		hasStartSceneBundle: false,
		remoteBundles: [],
		subpackages: [],
		launchScene: "BuildRes/Views/Scenes/Splash",
		orientation: "portrait",
		jsList: [],
		bundleVers,
		ahead: { fight: start.fight.map(addressOf), later: start.later.map(addressOf) },
	};
	return `globalThis.bootSettings = ${JSON.stringify(settings, null, "\t")};\n`;
}

function addressOf(file: string): string {
	return `assets/${file}`;
}

/** The short text in a file's name that changes with its content. */
export function contentHash(content: string | Uint8Array): string {
	return createHash("sha256").update(content).digest("hex").slice(0, 8);
}

function readJson(file: string) {
	return JSON.parse(readFileSync(file, "utf8"));
}
