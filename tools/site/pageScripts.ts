import { build, type Rolldown } from "vite";
import { checks, OLDEST_BROWSERS } from "./gameScripts";

/** The scripts that the pages load by themselves, each a plain script of its own, by their place on the site. */
export const PAGE_SCRIPTS: Record<string, string> = {
	"vx_sdk/vx_sdk_1.js": "host-sdk/first/index.ts",
	"vx_sdk/vx_sdk_2.js": "host-sdk/second/index.ts",
	"vx_sdk/vx_phone.js": "host-sdk/phone/index.ts",
	"vx_sdk/vx_sdk_toast.js": "web/vx_sdk/vx_sdk_toast.ts",
	"vx_sdk/vx_sdk_function.js": "web/vx_sdk/vx_sdk_function.ts",
	"vx_sdk/ui_adapter.js": "web/vx_sdk/ui_adapter.ts",
};

/** Bundles a source file into one script that any page can run without modules. */
export async function pageScript(entry: string): Promise<string> {
	const result = await build({
		configFile: false,
		logLevel: "warn",
		publicDir: false,
		build: {
			write: false,
			target: OLDEST_BROWSERS,
			lib: { entry, formats: ["iife"], name: "page" },
			rolldownOptions: { checks, output: { name: undefined, exports: "none" } },
		},
	});
	const [output] = result as Rolldown.RolldownOutput[];
	return output.output[0].code.trim();
}
