import { readFile } from "node:fs/promises";
import { AVATARS, avatar } from "./avatars";
import { FONTS, readFont } from "./fonts";
import { licences } from "./licences";
import { PAGE_SCRIPTS, pageScript } from "./pageScripts";
import { gamePage, outerPage, type ScriptAddresses } from "./pages";

type Make = () => Promise<string | Uint8Array>;

/**
 * Everything on the site but the bundles and the game's own scripts, by its place: the development server makes a file
 * when it is asked for, the build makes them all.
 */
export function siteFiles(addresses: ScriptAddresses, { driver }: { driver: boolean }): Map<string, Make> {
	const files = new Map<string, Make>([
		["index.html", outerPage],
		["game.html", () => gamePage(addresses)],
		["icon.svg", () => readFile("web/icon.svg")],
		["licences.txt", licences],
		["vx_sdk/vx_sdk_toast.css", () => readFile("web/vx_sdk/vx_sdk_toast.css")],
	]);
	if (driver) files.set("gallery.html", () => readFile("tools/gallery/gallery.html"));
	for (const [path, entry] of Object.entries(PAGE_SCRIPTS)) files.set(path, () => pageScript(entry));
	for (const path of Object.keys(FONTS)) files.set(path, () => readFont(path));
	for (const path of Object.keys(AVATARS)) files.set(path, () => avatar(path));
	return files;
}
