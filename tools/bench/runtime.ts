import { openScript } from "../browser/openScript";
import { launchBrowser } from "../browser/phone";
import type { RuntimeCost } from "./runtimePage";

declare global {
	var compare: () => Promise<RuntimeCost>;
}

/** Measures what a tree of 1,000 visible nodes, 300 of them moving, costs per frame, and bare PixiJS for the same picture. */
export async function measureRuntime(): Promise<RuntimeCost> {
	const browser = await launchBrowser();
	try {
		const page = await openScript(browser, "tools/bench/runtimePage.ts");
		return await page.evaluate(() => compare());
	} finally {
		await browser.close();
	}
}
