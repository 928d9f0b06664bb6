/*
 * Starts the development server and a browser, opens the game as on a phone, and asks the driver
 * inside the page whether the scene, a manager and a table are there and no unexpected errors came
 * up.
 */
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
		const found = await game.evaluate(() => {
			const { find, manager, table } = tumblewick;
			// On a busy machine, files wait for hundreds of sources.
			const errors = tumblewick.errors.filter((error) => !error.includes("nothing has come"));
			// Only plain data gets out of the page, so the objects found are reduced to whether
			// they exist.
			return { errors, things: [find("Canvas"), manager("MgrUi"), table("LevelCfg")].map(Boolean) };
		});
		expect(found).toEqual({ errors: [], things: [true, true, true] });
	} finally {
		await browser.close();
		await server.close();
	}
});
