import { statSync } from "node:fs";
import { join } from "node:path";
import { createServer, createServerModuleRunner } from "vite";
import { serve } from "./processes";

/*
 * The process behind a reading. It keeps the modules that it has run: when it reads again, only those run anew that a
 * change concerns.
 */
const { environments } = await createServer({
	configFile: false,
	appType: "custom",
	logLevel: "error",
	optimizeDeps: { noDiscovery: true },
	server: { middlewareMode: true, hmr: false, ws: false, watch: null },
});
const { moduleGraph } = environments.ssr;
const modules = createServerModuleRunner(environments.ssr, { hmr: false });
let lastRead = 0;

serve(async (job, input) => {
	const started = Date.now();
	for (const file of moduleGraph.fileToModulesMap.keys()) {
		if (file.startsWith("\0")) continue; // made by the compiler
		const changed = statSync(file, { throwIfNoEntry: false })?.ctimeMs ?? started;
		if (changed >= lastRead) moduleGraph.onFileChange(file);
	}
	lastRead = started;
	const { default: read } = await modules.import(join(import.meta.dirname, "jobs", `${job}.ts`));
	return read(input);
});
