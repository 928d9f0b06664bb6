import { rm } from "node:fs/promises";
import type { Browser, BrowserContext, Frame } from "playwright-core";
import { afterAll, afterEach, beforeAll, beforeEach, expect, inject, test } from "vitest";
import type { MgrLevel } from "../src/modes";
import { makeNextBuild } from "../tools/browser/nextBuild";
import { gameFrame, launchBrowser, newPhone, waitForScene } from "../tools/browser/phone";
import { type ServedBuild, serveBuild } from "../tools/site/serveBuild";

const OK = "Canvas/AlertView/panel/buttons/ok";

const site = inject("site");

let browser: Browser;
let phone: BrowserContext;
/** Has a place of its own from the start: a site whose folder changes under its server would break off what it hands out. */
let next: ServedBuild;

beforeAll(async () => {
	const folder = `.cache/sites/${process.pid}`;
	await makeNextBuild(inject("folder"), folder);
	[next, browser] = await Promise.all([serveBuild(folder), launchBrowser()]);
});
afterAll(async () => {
	await browser.close();
	await next.close();
	await rm(next.folder, { recursive: true });
});
beforeEach(async () => {
	phone = await newPhone(browser);
});
afterEach(() => phone.close());

function levelOf(game: Frame): Promise<number | undefined> {
	return game.evaluate(() => tumblewick.manager<MgrLevel>("MgrLevel")?.currNormalLevel);
}

test.runIf(inject("driver"))("who plays while a new build takes the place of his goes on in that one", async () => {
	const page = await phone.newPage();
	await page.goto(site);
	const old = await gameFrame(page);
	await waitForScene(old, "Game");
	await old.evaluate(() => {
		tumblewick.skipGuide();
		tumblewick.manager<MgrLevel>("MgrLevel")!.currNormalLevel = 12;
		const { now } = Date;
		Date.now = () => now() + 60_000; // in the first seconds of a visit nobody is asked
	});
	const oldAddress = old.url();

	await phone.route(`${site}**`, (route) => route.continue({ url: route.request().url().replace(site, next.url) }));
	const reloaded = page.waitForEvent("framenavigated");
	await old.evaluate((ok) => {
		void tumblewick.manager<MgrLevel>("MgrLevel")!.enterBossLevel(4);
		// Says yes to all that he is asked: to try again, too, where a busy site is slow to tell of its new build.
		setInterval(() => tumblewick.find(ok)?.activeInHierarchy && tumblewick.tap(ok), 1000);
	}, OK);
	await reloaded;

	const game = await gameFrame(page);
	await waitForScene(game, "Game");
	expect(game.url()).not.toBe(oldAddress);
	expect(await levelOf(game)).toBe(12);
});

test.runIf(inject("driver"))("who comes in the middle of an update isn't told of the build that he has", async () => {
	const oldOuterPage = await (await fetch(site)).text();
	const page = await phone.newPage();
	await page.route(next.url, (route) => route.fulfill({ body: oldOuterPage, contentType: "text/html" }), { times: 1 });
	await page.goto(next.url);
	const game = await gameFrame(page);
	await waitForScene(game, "Game");
	const look = page.waitForResponse(next.url);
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
