/*
 * Builds the scripts first, since settings, pages and the list of early modules need the names
 * that come out of it. Settings and assets are written directly, while the remaining files are
 * made in memory, given hashed addresses together and only then written.
 */
import { cp, mkdir, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import { build, type Rolldown } from "vite";
import { CONTENT_FOLDER, type Content } from "../content";
import { startFiles } from "../content/firstFight";
import { withHashes } from "./addresses";
import { siteFiles } from "./files";
import { gameScripts } from "./gameScripts";
import { contentHash, settingsScript } from "./settings";

/** Puts content and scripts together in a folder that any web server can serve from any path. */
export async function buildSite(folder: string, content: Content, options: { driver: boolean }): Promise<void> {
	const scripts = (await build(gameScripts(folder, options))) as Rolldown.RolldownOutput;
	const chunks = scripts.output.filter((file) => file.type === "chunk");
	const boot = chunks.find((chunk) => chunk.isEntry)!;

	const settings = settingsScript(content.versions, await startFiles(content.versions));
	// The hash in the name gives changed settings a new address. This path goes to the pages'
	// makers below, so it must be the one written here.
	const settingsAddress = `src/settings.${contentHash(settings)}.js`;
	await write(join(folder, settingsAddress), settings);
	const assets = content.bundles.flatMap(({ name, files }) => files.map((file) => join(name, file.name)));
	await Promise.all(assets.map((file) => cp(join(CONTENT_FOLDER, file), join(folder, "assets", file))));
	const early = {
		modules: [settingsAddress, boot.fileName, ...launchModules(boot, chunks)],
		data: ["internal", "resources", "main"].map((name) => `assets/${name}/config.${content.versions[name]}.json`),
	};
	const addresses = { settings: settingsAddress, boot: boot.fileName, early };
	const made = [...siteFiles(addresses, options)].map(async ([path, make]) => [path, await make()] as const);
	// All files must be made before this call, as a page's hash depends on the content of what it
	// names. The paths that come back may differ from those that went in.
	const files = withHashes(new Map(await Promise.all(made)));
	await Promise.all([...files].map(([path, file]) => write(join(folder, path), file)));
}

/** The modules that run before the launch scene: engine and launch script, and all that they import. */
function launchModules(boot: Rolldown.OutputChunk, chunks: Rolldown.OutputChunk[]): string[] {
	const modules = new Set(chunks.filter(({ name }) => name === "launch" || name === "app"));
	// A Set also visits what is added during the loop, so imports of imports are followed to the
	// end: if launch imports A and A imports B, both get in. It takes nothing twice, so circular
	// imports end too. The boot chunk stays out because the caller lists it itself.
	for (const { imports } of modules) {
		for (const chunk of chunks) if (chunk !== boot && imports.includes(chunk.fileName)) modules.add(chunk);
	}
	return [...modules].map(({ fileName }) => fileName);
}

async function write(file: string, content: string | Uint8Array): Promise<void> {
	// With the recursive option an existing folder is no error, so parallel writes may share one.
	await mkdir(dirname(file), { recursive: true });
	await writeFile(file, content);
}
