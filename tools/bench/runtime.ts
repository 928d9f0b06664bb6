import { build, type Rolldown } from "vite";
import { launchBrowser } from "../browser/phone";
import type { RuntimeCost } from "./runtimePage";

declare global {
	var compare: () => Promise<RuntimeCost>;
}

/** Measures what a tree of 1,000 visible nodes, 300 of them moving, costs per frame, and bare PixiJS for the same picture. */
export async function measureRuntime(): Promise<RuntimeCost> {
	const { output } = (await build({
		configFile: false,
		logLevel: "error",
		build: {
			write: false,
			target: "es2022",
			rolldownOptions: { input: "tools/bench/runtimePage.ts", output: { codeSplitting: false } },
		},
	})) as Rolldown.RolldownOutput;
	const browser = await launchBrowser();
	try {
		const page = await browser.newPage();
		await page.setContent("<!doctype html><body></body>");
		await page.addScriptTag({ type: "module", content: output[0].code });
		return await page.evaluate(() => compare());
	} finally {
		await browser.close();
	}
}
