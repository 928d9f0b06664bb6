import { rmSync } from "node:fs";
import { build } from "vite";

const FOLDER = ".cache/random";

/** Makes one script of the whole game and of who plays it. Nothing loads while it runs, so that a seed always leads to the same life. */
export async function bundlePage(): Promise<string> {
	const file = `page.${process.pid}.mjs`; // others may play at the same time
	await build({
		configFile: false,
		logLevel: "error",
		publicDir: false,
		build: {
			ssr: "tools/random/page.ts",
			outDir: FOLDER,
			emptyOutDir: false,
			target: "node20",
			minify: false,
			rolldownOptions: { output: { codeSplitting: false, entryFileNames: file } },
		},
	});
	process.once("exit", () => rmSync(`${FOLDER}/${file}`));
	return `${FOLDER}/${file}`;
}
