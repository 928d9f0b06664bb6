import { graphicsMemory, watchGraphicsMemory } from "../browser/graphicsMemory";
import { gameFrame, launchBrowser, newPhone, waitForScene } from "../browser/phone";
import { passMinutes, passSeconds, tourViews } from "../browser/tour";
import { type Line, watchTraffic } from "../browser/traffic";

export const LINES = {
	slow4G: { speed: 1.6, delay: 150 },
	fast4G: { speed: 9, delay: 85 },
} satisfies Record<string, Line>;

export interface FirstStart {
	seconds: number;
	/** In MB, as compressed as they came. */
	megabytes: number;
	requests: number;
}

/** What the graphics card may hold, in MB. Later the game shows another fight, with up to all its figures. */
export const MOST_GRAPHICS = { fight: 90, afterTour: 200, later: 170 };

/** Opens the game on a new phone with a line of that speed, until somebody stands against the hero. */
export async function measureFirstStart(site: string, line: Line, hasLargeScreen = true): Promise<FirstStart> {
	const browser = await launchBrowser();
	try {
		// Small, because a machine without a graphics card must keep up.
		const page = await (await newPhone(browser, { width: 376, height: 668, hasLargeScreen })).newPage();
		const traffic = await watchTraffic(page, line);
		const begin = performance.now();
		await page.goto(site, { waitUntil: "commit" });
		const game = await gameFrame(page);
		await waitForScene(game, "Game");
		// Behind the fight, more comes that it doesn't need.
		const weight = { megabytes: traffic.bytes / 1e6, requests: traffic.requests.length };
		await game.waitForFunction(() => battleWorld?.enemys.length);
		return { seconds: (performance.now() - begin) / 1000, ...weight };
	} finally {
		await browser.close();
	}
}

/** Graphics memory in MB: in the first fight, when every view was open once, and five minutes later. */
export interface GraphicsMemory {
	fight: number;
	afterTour: number;
	later: number;
}

/** Needs a game with its driver. */
export async function measureGraphicsMemory(site: string): Promise<GraphicsMemory> {
	const browser = await launchBrowser();
	try {
		const phone = await newPhone(browser, { width: 376, height: 812, hasLargeScreen: true, frameRate: 10 });
		await watchGraphicsMemory(phone);
		const page = await phone.newPage();
		await page.goto(site, { waitUntil: "commit" });
		const game = await gameFrame(page);
		await waitForScene(game, "Game");
		await game.waitForFunction(() => battleWorld?.enemys.length);
		await page.waitForTimeout(3000); // the main screen shows its pictures when they are there
		const fight = await graphicsMemory(game);
		await game.evaluate(() => tumblewick.skipGuide());
		await tourViews(game);
		await passSeconds(game, 16); // what has just been seen is kept for a moment
		const afterTour = await graphicsMemory(game);
		await passMinutes(game, 5);
		return { fight, afterTour, later: await graphicsMemory(game) };
	} finally {
		await browser.close();
	}
}
