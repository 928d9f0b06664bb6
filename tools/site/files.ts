import { readFile } from "node:fs/promises";
import sharp from "sharp";
import { AVATARS, avatar } from "./avatars";
import { FONTS, readFont } from "./fonts";
import { licences } from "./licences";
import { PAGE_SCRIPTS, pageScript } from "./pageScripts";
import { gamePage, outerPage, type ScriptAddresses } from "./pages";

/** Pixels of the icon that phones put on their home screen. */
const HOME_SCREEN_ICON = 180;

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
		[
			"icon.png",
			() =>
				sharp("web/icon.svg", { density: 300 })
					.resize(HOME_SCREEN_ICON)
					.flatten({ background: "#2b1a3a" })
					.png()
					.toBuffer(),
		],
		["frame.svg", () => readFile("web/frame.svg")],
		["licences.txt", licences],
		["vx_sdk/vx_sdk_toast.css", () => readFile("web/vx_sdk/vx_sdk_toast.css")],
	]);
	if (driver) files.set("gallery.html", () => readFile("tools/gallery/gallery.html"));
	for (const [path, entry] of Object.entries(PAGE_SCRIPTS)) files.set(path, () => pageScript(entry));
	for (const path of Object.keys(FONTS)) files.set(path, () => readFont(path));
	for (const path of Object.keys(AVATARS)) files.set(path, () => avatar(path));
	return files;
}
