import type { InlineConfig } from "vite";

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
			target: "es2022",
			modulePreload: { polyfill: false },
			chunkSizeWarningLimit: 2000,
			rolldownOptions: {
				input: { main: "web/boot.ts" },
				// Of the skeletons' package only the bones are used, not its own way of drawing.
				treeshake: { moduleSideEffects: [{ test: /pixi-dragonbones-runtime/, sideEffects: false }] },
				output: {
					entryFileNames: "[name].[hash].js",
					chunkFileNames: "src/[name].[hash].js",
					assetFileNames: "src/[name].[hash][extname]",
				},
			},
		},
	};
}
