import { cp, mkdir, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import { build, type Rolldown } from "vite";
import { CONTENT_FOLDER, type Content } from "../content";
import { siteFiles } from "./files";
import { gameScripts } from "./gameScripts";
import { contentHash, settingsScript } from "./settings";

/** Puts content and scripts together in a folder that any web server can serve from any path. */
export async function buildSite(folder: string, content: Content, options: { driver: boolean }): Promise<void> {
	const scripts = (await build(gameScripts(folder, options))) as Rolldown.RolldownOutput;
	const boot = scripts.output.find((file) => file.type === "chunk" && file.isEntry) as Rolldown.OutputChunk;

	const settings = settingsScript(content.versions);
	const settingsAddress = `src/settings.${contentHash(settings)}.js`;
	await write(join(folder, settingsAddress), settings);
	const assets = content.bundles.flatMap(({ name, files }) => files.map((file) => join(name, file.name)));
	await Promise.all(assets.map((file) => cp(join(CONTENT_FOLDER, file), join(folder, "assets", file))));
	const addresses = { settings: settingsAddress, boot: boot.fileName, modules: boot.dynamicImports };
	const files = siteFiles(addresses, options);
	await Promise.all([...files].map(async ([path, make]) => write(join(folder, path), await make())));
}

async function write(file: string, content: string | Uint8Array): Promise<void> {
	await mkdir(dirname(file), { recursive: true });
	await writeFile(file, content);
}
