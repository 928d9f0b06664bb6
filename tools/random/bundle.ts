import { build } from "vite";

const FOLDER = ".cache/random";

/** Makes one script of the whole game and of who plays it. Nothing loads while it runs, so that a seed always leads to the same life. */
export async function bundlePage(): Promise<string> {
	await build({
		configFile: false,
		logLevel: "error",
		publicDir: false,
		build: {
			ssr: "tools/random/page.ts",
			outDir: FOLDER,
			target: "node20",
			minify: false,
			rolldownOptions: { output: { codeSplitting: false, entryFileNames: "page.mjs" } },
		},
	});
	return `${FOLDER}/page.mjs`;
}
