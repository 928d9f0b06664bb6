import type { Browser, Page } from "playwright-core";
import { build, type Rolldown } from "vite";

const built = new Map<string, Promise<string>>();

/** Opens an empty page that runs one script of the project, built as for players. */
export async function openScript(browser: Browser, entry: string): Promise<Page> {
	const script = built.get(entry) ?? buildScript(entry);
	built.set(entry, script);
	const page = await browser.newPage();
	await page.setContent("<!doctype html><body></body>");
	// Only of a script with an address does the page say when it has run.
	const url = await page.evaluate(
		(text) => URL.createObjectURL(new Blob([text], { type: "text/javascript" })),
		await script,
	);
	await page.addScriptTag({ type: "module", url });
	return page;
}

async function buildScript(entry: string): Promise<string> {
	const { output } = (await build({
		configFile: false,
		logLevel: "error",
		build: {
			write: false,
			target: "es2022",
			rolldownOptions: { input: entry, output: { codeSplitting: false } },
		},
	})) as Rolldown.RolldownOutput;
	return output[0].code;
}
