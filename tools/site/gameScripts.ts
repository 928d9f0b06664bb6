import type { InlineConfig } from "vite";

/** Those that have everything the scripts can't do without, or get it from the page (`web/page/olderBrowsers.ts`). */
export const OLDEST_BROWSERS = ["chrome92", "safari15.4", "ios15.4", "firefox91"];

/** A build says what is wrong, and not which of its own parts was slow on a busy machine. */
export const checks = { bundlerTimings: false };

/** How the game's own scripts are bundled: the boot script first, the rest in the parts that it asks for. */
export function gameScripts(folder: string, { driver }: { driver: boolean }): InlineConfig {
	return {
		configFile: false,
		logLevel: "warn",
		base: "./",
		publicDir: false,
		define: { __DRIVER__: JSON.stringify(driver) },
		build: {
			outDir: folder,
			emptyOutDir: true,
			target: OLDEST_BROWSERS,
			modulePreload: { polyfill: false },
			chunkSizeWarningLimit: 2000,
			rolldownOptions: {
				input: { main: "web/boot.ts" },
				checks,
				// Older browsers need fields written out. Defined one by one, they cost ten times as much as assigned.
				transform: { assumptions: { setPublicClassFields: true } },
				// Of the skeletons' package only the bones are used, not its own way of drawing.
				treeshake: { moduleSideEffects: [{ test: /pixi-dragonbones-runtime/, sideEffects: false }] },
				output: {
					hashCharacters: "hex", // as in all other names, so that a server can tell what never changes
					entryFileNames: "[name].[hash].js",
					chunkFileNames: "src/[name].[hash].js",
					assetFileNames: "src/[name].[hash][extname]",
				},
			},
		},
	};
}
