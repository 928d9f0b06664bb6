import { readdirSync, readFileSync, statSync } from "node:fs";
import { assets } from "../engine";

const FOLDER = ".cache/content/assets/";

/**
 * Has the engine read the content that was built last, without its pictures: for battles and players in Node. A run never
 * depends on the disk.
 */
export async function useBuiltContent(): Promise<void> {
	assets.root = FOLDER;
	assets.source = {
		isAtHand: true,
		readText: async (url) => readFileSync(url, "utf8"),
		readPicture: async () => ({ width: 0, height: 0, image: null }),
	};
	for (const name of ["resources", "main", "Game"]) {
		assets.versions[name] = lastVersion(name);
		await assets.fetchBundle(name);
	}
}

function lastVersion(bundle: string): string {
	const folder = `${FOLDER}${bundle}/`;
	const configs = readdirSync(folder).filter((file) => file.startsWith("config."));
	const [last] = configs.sort((a, b) => statSync(folder + b).mtimeMs - statSync(folder + a).mtimeMs);
	if (!last) throw new Error(`The bundle "${bundle}" was never built: run "npm run content" first`);
	return last.split(".")[1]!;
}
