import { expect, test } from "vitest";
import { gameFrame, launchBrowser, newPhone, waitForScene } from "../browser/phone";
import { startDevelopmentServer } from "./developmentServer";

test("the game runs from its sources, with its driver", async () => {
	const server = await startDevelopmentServer({ port: 0 });
	const browser = await launchBrowser();
	try {
		const page = await (await newPhone(browser)).newPage();
		await page.goto(server.url);
		const game = await gameFrame(page);
		await waitForScene(game, "Game");
		expect(await game.evaluate(() => tumblewick.errors)).toEqual([]);
	} finally {
		await browser.close();
		await server.close();
	}
});
