import { readFile } from "node:fs/promises";
import { pageScript } from "./pageScripts";
import { withPolicy } from "./policy";
import { readProjectSettings } from "./settings";

/** Where the game page finds the scripts that it loads in turn. */
export interface ScriptAddresses {
	settings: string;
	boot: string;
	/** What the launch scene will ask for, fetched while the host is still initialising. */
	early: { modules: string[]; data: string[] };
}

export async function gamePage(addresses: ScriptAddresses): Promise<string> {
	const { channelWord, miniGamePreview } = readProjectSettings();
	const values: Record<string, string> = {
		channelWord: insideScript(JSON.stringify(channelWord)),
		analyticsTag: analyticsTag(),
		miniGamePreview: escapeAttribute(miniGamePreview),
		preloads: [
			...addresses.early.modules.map((module) => `<link rel="modulepreload" href="${module}">`),
			...addresses.early.data.map((file) => `<link rel="preload" as="fetch" crossorigin href="${file}">`),
		].join("\n"),
		pageStyle: await readFile("web/page/page.css", "utf8"),
		settingsScript: addresses.settings,
		bootScript: addresses.boot,
		startScript: insideScript(await pageScript("web/page/start.ts")),
	};
	const template = await readFile("web/game.html", "utf8");
	return withPolicy(template.replace(/%(\w+)%/g, (mark, name) => values[name] ?? mark).replace(/\n{2,}/g, "\n"));
}

export async function outerPage(): Promise<string> {
	const script = insideScript(await pageScript("web/page/outer.ts"));
	const template = await readFile("web/index.html", "utf8");
	return withPolicy(
		template.replace("%outerScript%", () => script),
		{ frames: true },
	);
}

/** The analytics vendor's tag, which never holds up the page; none unless the settings name an address. */
function analyticsTag(): string {
	const { analytics, version } = readProjectSettings();
	if (!analytics.address) return "";
	const query = new URLSearchParams({ appid: analytics.appId, vn: version.replaceAll(".", ""), vc: version });
	return `<script async src="${escapeAttribute(`${analytics.address}?${query}`)}"></script>`;
}

function escapeAttribute(text: string): string {
	return text.replaceAll("&", "&amp;").replaceAll('"', "&quot;").replaceAll("<", "&lt;");
}

function insideScript(code: string): string {
	return code.replaceAll("</script", "<\\/script").replaceAll("<!--", "<\\!--");
}
