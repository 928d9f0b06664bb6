/*
 * Plays the game in a real browser, from the outer page to the scene "Game", and checks what
 * remains: errors, saves, the language. Each test has its own phone, so what is stored lasts from
 * one play() to the next inside a test, but not beyond it. Tests under withDriver steer the game
 * through tumblewick, which is there only in a build with the driver.
 */
import type { Browser, BrowserContext, Frame, Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, beforeEach, expect, inject, test } from "vitest";
import { decipher } from "../src/core/save/cipher";
import { gameFrame, launchBrowser, newPhone, waitForScene } from "../tools/browser/phone";

const site = inject("site");
const withDriver = test.runIf(inject("driver"));

let browser: Browser;
let phone: BrowserContext;
let page: Page;
let errors: string[];

beforeAll(async () => {
	browser = await launchBrowser();
});
afterAll(() => browser.close());

beforeEach(async () => {
	errors = [];
	phone = await newPhone(browser);
	page = await phone.newPage();
	page.on("pageerror", (error) => errors.push(String(error)));
	// Counts what the page catches and merely logs, which "pageerror" does not tell of.
	page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
});
afterEach(() => phone.close());

async function play() {
	await page.goto(site);
	const game = await gameFrame(page);
	await waitForScene(game, "Game");
	return game;
}

test("the game runs from the outer page to its main scene without an error", async () => {
	const game = await play();
	// takeSettings clears this global, so undefined here means that the boot script has read it.
	expect(await game.evaluate(() => globalThis.bootSettings)).toBeUndefined();
	expect(await game.evaluate(() => typeof globalThis.tumblewick)).toBe(inject("driver") ? "object" : "undefined");
	expect(errors).toEqual([]);

	// An inline script runs during append if the page allows it, so the title tells the answer at
	// once.
	const runsStrangers = () => {
		const script = document.createElement("script");
		script.textContent = "document.title = 'strange'";
		document.body.append(script);
		return document.title === "strange";
	};
	expect(await game.evaluate(runsStrangers)).toBe(false);
});

/** How often the game says it was started on this phone, by the save in this storage. */
async function startsCounted(
	game: Frame,
	storage: "localStorage" | "sessionStorage" = "localStorage",
): Promise<number> {
	const text = await game.evaluate((name) => window[name].getItem("LocalStoragevq1.0.0"), storage);
	return JSON.parse(decipher(text ?? "")).openNum;
}

test("a reload keeps the save", async () => {
	expect(await startsCounted(await play())).toBe(1);
	// A lost save would begin counting at 1 again.
	expect(await startsCounted(await play())).toBe(2);
});

test("where the host has a storage of its own, the save is there and nowhere else", async () => {
	// Runs before the page's own scripts on every load, so the game meets this storage from its
	// first line on.
	await phone.addInitScript(() => {
		localStorage.setItem("vx-channel", "FACG");
		Object.assign(globalThis, { CgPlatform: { game: { storage: sessionStorage } } });
		Object.assign(globalThis, { setImmediate: setTimeout }); // some hosts' scripts bring what else only Node has
	});
	await play();
	const game = await play();
	expect(await startsCounted(game, "sessionStorage")).toBe(2);
	expect(await game.evaluate(() => localStorage.getItem("LocalStoragevq1.0.0"))).toBeNull();
});

withDriver("the first two levels play themselves, and a reload goes on from there", async () => {
	const levelOf = (game: Frame) =>
		game.evaluate(() => (tumblewick.manager("MgrLevel") as { currNormalLevel?: number } | null)?.currNormalLevel);
	const game = await play();
	await game.evaluate(() => tumblewick.skipGuide());
	// At most 60 rounds of two seconds each; it stops early once level 3 is reached.
	for (let seconds = 0; seconds < 120 && (await levelOf(game)) !== 3; seconds += 2) {
		await game.evaluate(() => tumblewick.advance(2));
	}
	expect(await levelOf(game)).toBe(3);
	expect(await levelOf(await play())).toBe(3);
	expect(errors).toEqual([]);
});

withDriver("the game speaks the language that the save asks for", async () => {
	const game = await play();
	await game.evaluate(() => tumblewick.language("zh"));
	await page.reload();
	const again = await gameFrame(page);
	await again.waitForFunction(() => {
		const nodes = [tumblewick.find("App")];
		// The loop also visits what is pushed while it runs, so it walks the whole tree below App.
		// Without an App yet it finds nothing, and the wait goes on.
		for (const node of nodes) nodes.push(...(node?.children ?? []));
		return nodes.some((node) => /[一-鿿]/.test(node?.getComponent(VxEngine!.classes.Label)?.string ?? ""));
	});
	await waitForScene(again, "Game");
	expect(errors).toEqual([]);
});
