import type { Browser, BrowserContext } from "playwright-core";
import { afterAll, beforeAll, expect, inject, test } from "vitest";
import { BadLine, type Fault } from "../tools/browser/badLine";
import { gameFrame, launchBrowser, newPhone, waitForScene } from "../tools/browser/phone";

const TRAINING_LIST = "Canvas/game/lower/stats/list/rows";

/** Files that fail in the same start, by address and text of the game page; a page begins anew once for all its scripts. */
const GROUPS: Record<string, (address: string, page: string) => boolean> = {
	"the game page and the host SDK": (address) => /game\.html|vx_sdk_1/.test(address),
	"each other script of the host": (address) => /vx_sdk\/(?!vx_sdk_1).*\.js/.test(address),
	"each script until the launch scene": (address, page) => isOwnScript(address) && page.includes(nameOf(address)),
	"each script behind it": (address, page) => isOwnScript(address) && !page.includes(nameOf(address)),
	"each other file": (address) => !/\.(js|html)/.test(address),
};
const FAULTS: Fault[] = ["refused", "cut off", "silent"];
const cases = Object.keys(GROUPS).flatMap((group) => FAULTS.map((fault) => [group, fault] as const));

let browser: Browser;
let line: BadLine;
let page: string;
/** What a start asks for, but the outer page. */
const addresses = new Set<string>();

/** Players have no driver, which reads the tables before the game does. */
function isOwnScript(address: string): boolean {
	return /\.js$/.test(address) && !/vx_sdk|driver|tables/.test(address);
}

function nameOf(address: string): string {
	return address.slice(address.lastIndexOf("/") + 1);
}

/** Starts the game; answers how many stats can be trained then, and what went wrong. */
async function start(phone: BrowserContext): Promise<{ stats: number; errors: readonly string[] }> {
	const tab = await phone.newPage();
	await tab.goto(inject("site"), { waitUntil: "commit" });
	const game = await gameFrame(tab);
	await waitForScene(game, "Game");
	const stats = await game.evaluate((path) => tumblewick.find(path)?.children.length ?? 0, TRAINING_LIST);
	const errors = await game.evaluate(() => tumblewick.errors);
	await phone.close();
	return { stats, errors };
}

beforeAll(async () => {
	browser = await launchBrowser();
	line = new BadLine(inject("site"));
	await line.open();
	const phone = await newPhone(browser);
	phone.on("request", (request) => addresses.add(request.url()));
	await start(phone);
	addresses.delete(inject("site"));
	page = await (await fetch(new URL("game.html", inject("site")))).text();
});
afterAll(async () => {
	line.close();
	await browser.close();
});

test.concurrent.each(cases)("the game starts whole when %s is once %s", async (group, fault) => {
	const failing = [...addresses].filter((address) => GROUPS[group]!(address, page));
	expect(failing).not.toEqual([]);
	const phone = await newPhone(browser, { frameRate: 5 });
	await line.failOnce(phone, fault, failing);
	expect(await start(phone)).toEqual({ stats: 8, errors: [] });
});
