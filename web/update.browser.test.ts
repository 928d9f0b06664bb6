import { cp, rm } from "node:fs/promises";
import type { Browser, Frame } from "playwright-core";
import { afterAll, beforeAll, expect, inject, test } from "vitest";
import type { MgrLevel } from "../src/modes";
import { putNextBuild } from "../tools/browser/nextBuild";
import { gameFrame, launchBrowser, newPhone, waitForScene } from "../tools/browser/phone";
import { type ServedBuild, serveBuild } from "../tools/site/serveBuild";

const OK = "Canvas/AlertView/panel/buttons/ok";

let browser: Browser;
let server: ServedBuild;

beforeAll(async () => {
	const folder = `.cache/sites/${process.pid}`;
	await cp(inject("folder"), folder, { recursive: true });
	[server, browser] = await Promise.all([serveBuild(folder), launchBrowser()]);
});
afterAll(async () => {
	await browser.close(); // or it would go on reading from a folder that is gone
	await server.close();
	await rm(server.folder, { recursive: true });
});

function levelOf(game: Frame): Promise<number | undefined> {
	return game.evaluate(() => tumblewick.manager<MgrLevel>("MgrLevel")?.currNormalLevel);
}

test.runIf(inject("driver"))("who plays while a new build takes the place of his goes on in that one", async () => {
	const page = await (await newPhone(browser)).newPage();
	await page.goto(server.url);
	const old = await gameFrame(page);
	await waitForScene(old, "Game");
	await old.evaluate(() => {
		tumblewick.skipGuide();
		tumblewick.manager<MgrLevel>("MgrLevel")!.currNormalLevel = 12;
		const { now } = Date;
		Date.now = () => now() + 60_000; // in the first seconds of a visit nobody is asked
	});
	const oldAddress = old.url();

	await putNextBuild(server.folder);
	await old.evaluate(() => void tumblewick.manager<MgrLevel>("MgrLevel")!.enterBossLevel(4));
	await old.waitForFunction((ok) => tumblewick.find(ok)?.activeInHierarchy, OK);
	const reloaded = page.waitForEvent("framenavigated");
	await old.evaluate(async (ok) => {
		await tumblewick.advance(1); // until it has opened
		tumblewick.tap(ok);
	}, OK);
	await reloaded;

	const game = await gameFrame(page);
	await waitForScene(game, "Game");
	expect(game.url()).not.toBe(oldAddress);
	expect(await levelOf(game)).toBe(12);
	await page.context().close(); // the next build takes the place of the files that it may still read
});

test.runIf(inject("driver"))("who comes in the middle of an update isn't told of the build that he has", async () => {
	const oldOuterPage = await (await fetch(server.url)).text();
	await putNextBuild(server.folder);
	const page = await (await newPhone(browser)).newPage();
	await page.route(server.url, (route) => route.fulfill({ body: oldOuterPage, contentType: "text/html" }), {
		times: 1,
	});
	await page.goto(server.url);
	const game = await gameFrame(page);
	await waitForScene(game, "Game");
	const look = page.waitForResponse(server.url);
	await game.evaluate(() => {
		tumblewick.skipGuide();
		const { now } = Date;
		Date.now = () => now() + 60_000; // in the first seconds of a visit nobody is asked
		for (const type of ["pagehide", "pageshow"]) window.dispatchEvent(new Event(type));
	});
	await (await look).finished();
	await game.evaluate(() => tumblewick.advance(5));
	expect(await game.evaluate((ok) => tumblewick.find(ok) !== null, OK)).toBe(false);
});
