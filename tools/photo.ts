import { mkdirSync } from "node:fs";
import { parseArgs } from "node:util";
import type { Frame, Page, Request } from "playwright-core";
import type { Stage } from "../src/core";
import { gameFrame, launchBrowser, newPhone, type StorageState, waitForScene } from "./browser/phone";
import { serveNewBuild } from "./site/serveBuild";

const FOLDER = ".cache/photos";

/** Waits until a node is on the screen, and holds the frames there. */
function holdAt(game: Frame, path: string): Promise<unknown> {
	return game.waitForFunction((path) => {
		if (!globalThis.tumblewick?.find(path)?.activeInHierarchy) return false;
		VxEngine?.loop.pause();
		return true;
	}, path);
}

/** Moments of the start. */
const SCREENS: Record<string, (game: Frame) => Promise<unknown>> = {
	Splash: (game) => holdAt(game, "App"),
	Loading: (game) => holdAt(game, "App/loading"),
	Game: async (game) => {
		await waitForScene(game, "Game");
		await game.evaluate(() => tumblewick.skipGuide());
		await runAhead(game);
	},
	StartFailure: async (game) => {
		await waitForScene(game, "Game"); // a page that still misses a script would load again instead
		await game.evaluate(async () => {
			showStartFailure?.("The bundle “main” could not be loaded");
			await Promise.all(document.getAnimations().map(({ finished }) => finished));
		});
	},
};

const { values, positionals: names } = parseArgs({
	allowPositionals: true,
	options: {
		size: { type: "string", default: "750x1334" },
		language: { type: "string", default: "en" },
		// seconds that the game runs on before the picture; one lets a view open
		after: { type: "string", default: "1" },
	},
});
const [width, height] = values.size.split("x").map(Number);
if (!names.length || !width || !height || width % 2 || height % 2) {
	console.error("npm run photo -- <view, prefab or screen> … [--size 750x1624] [--language zh] [--after 20]");
	console.error("Sizes are even numbers: a phone has two pixels for each point.");
	console.error(`Screens: ${Object.keys(SCREENS).join(", ")}. Views and prefabs go by their names in the gallery.`);
	process.exit(1);
}

const server = await serveNewBuild();
const browser = await launchBrowser();
mkdirSync(FOLDER, { recursive: true });
try {
	const storage = values.language === "en" ? undefined : await speaking(values.language);
	for (const name of names) await photograph(name, storage);
} finally {
	await browser.close();
	await server.close();
}

/** On a phone of its own: what one view's sample has saved would bring popups to the start of the next. */
async function photograph(name: string, storage?: StorageState): Promise<void> {
	const phone = await newPhone(browser, { width, height, density: 2, storage });
	const page = await phone.newPage();
	const isLoading = followRequests(page);
	await page.goto(server.url);
	const game = await gameFrame(page);
	if (SCREENS[name]) await SCREENS[name](game);
	else await openView(game, name, isLoading);
	const file = `${FOLDER}/${name}.${values.language}.${values.size}.png`;
	await page.screenshot({ path: file });
	await phone.close();
	console.log(file);
}

async function openView(game: Frame, name: string, isLoading: () => boolean): Promise<void> {
	await waitForScene(game, "Game");
	await game.evaluate(() => tumblewick.skipGuide());
	await game.evaluate((view) => gallery.show(view), name);
	await allIsThere(game, isLoading);
	await runAhead(game);
	await allIsThere(game, isLoading);
}

/** Frames can be run ahead, files can't: waits until for a moment none has been on its way, and no view. */
async function allIsThere(game: Frame, isLoading: () => boolean): Promise<void> {
	const isComing = () => tumblewick.manager<Stage>("Stage")?.views.isComing ?? false;
	for (let quiet = 0; quiet < 5; ) {
		await game.waitForTimeout(60);
		quiet = isLoading() || (await game.evaluate(isComing)) ? 0 : quiet + 1;
	}
}

function followRequests(page: Page): () => boolean {
	const underway = new Set<Request>();
	page.on("request", (request) => underway.add(request));
	for (const end of ["requestfinished", "requestfailed"] as const)
		page.on(end as "requestfinished", (request) => underway.delete(request));
	return () => underway.size > 0;
}

async function runAhead(game: Frame): Promise<void> {
	await game.evaluate((seconds) => tumblewick.advance(seconds), Number(values.after));
	await game.waitForFunction(() => gallery.isComplete());
}

/** What a phone has stored whose player has chosen a language. */
async function speaking(language: string): Promise<StorageState> {
	const phone = await newPhone(browser);
	const page = await phone.newPage();
	await page.goto(server.url);
	const game = await gameFrame(page);
	await waitForScene(game, "Game");
	await game.evaluate((code) => tumblewick.language(code), language);
	await page.close();
	const storage = await phone.storageState();
	await phone.close();
	return storage;
}
