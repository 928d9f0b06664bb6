/*
 * Puts one obstacle in the way of each start and checks that the game either gets past it or tells
 * the player. A Prepare sets up the obstacle on the phone before any page opens, as routes and
 * init scripts only touch what is loaded after them. Then open() goes as far as the game's frame,
 * and play() on to the scene "Game". The later tests are about the save, shared by tabs of one
 * phone, and about clocks and time in the background. One browser serves all tests.
 */
import type { Browser, BrowserContext, Frame, Page } from "playwright-core";
import { afterAll, beforeAll, describe, expect, inject, test as plainTest } from "vitest";
import { decipher } from "../src/core/save/cipher";
import { gameFrame, launchBrowser, newPhone, sceneOrFailure, waitForScene } from "../tools/browser/phone";

const SAVE = "LocalStoragevq1.0.0";
const CLOUD = "vx-player-data";

/** Makes something go wrong before the page opens. */
type Prepare = (phone: BrowserContext) => Promise<unknown>;

let browser: Browser;

beforeAll(async () => {
	browser = await launchBrowser();
});
afterAll(() => browser.close());

/** Each test has a phone of its own, so that all that wait do so side by side. */
const test = plainTest.extend<{ phone: BrowserContext }>({
	// biome-ignore lint/correctness/noEmptyPattern: the test runner reads there that this needs nothing else
	phone: async ({}, use) => {
		const phone = await newPhone(browser);
		// The test runs within this call; the phone is closed only after it.
		await use(phone);
		await phone.close();
	},
});

async function open(phone: BrowserContext): Promise<{ page: Page; game: Frame }> {
	const page = await phone.newPage();
	await page.goto(inject("site"), { waitUntil: "commit" }); // a file that never comes would hold up more
	return { page, game: await gameFrame(page) };
}

async function play(phone: BrowserContext): Promise<{ page: Page; game: Frame }> {
	const opened = await open(phone);
	await waitForScene(opened.game, "Game");
	return opened;
}

/** As a player does it: the page has the time to save, and nobody else is quicker. */
async function leave(page: Page): Promise<void> {
	// With runBeforeUnload, close() returns before the page is gone, so the event is awaited too.
	// Listening starts first, or a quick close would be missed.
	const closed = page.waitForEvent("close");
	await page.close({ runBeforeUnload: true });
	await closed;
}

/** What the save on the phone holds under a key. */
async function saved(game: Frame, key: string): Promise<unknown> {
	const text = await game.evaluate((item) => localStorage.getItem(item), SAVE);
	return JSON.parse(decipher(text ?? ""))[key];
}

/** Cuts off all files of that name. */
function without(files: string): Prepare {
	// An aborted request fails at once, so the page gets an error event, unlike with silent().
	return (phone) => phone.route(`**/${files}`, (route) => route.abort());
}

/** Never answers for files of that name; `times` says how often, before they come as always. */
function silent(files: string, times?: number): Prepare {
	// The handler neither answers nor aborts, which leaves the request hanging. Without a number
	// it holds for every request; with 1 the second request gets through.
	return (phone) => phone.route(`**/${files}`, () => {}, { times });
}

/** Runs a line of script right after the host's own, to change how the host answers. */
function withHost(line: string): Prepare {
	return (phone) =>
		phone.route("**/vx_sdk_1.*", async (route) => {
			const answer = await route.fetch();
			// Keeps the changed script out of the browser's cache, so that a later load without
			// the route gets the real one.
			const headers = { ...answer.headers(), "cache-control": "no-store" };
			// The semicolon closes a last statement that may lack its own.
			await route.fulfill({ response: answer, headers, body: `${await answer.text()};${line}` });
		});
}

function withStored(items: Record<string, string>): Prepare {
	// Init scripts run again on each load. Only empty places are filled, or a reload would put the
	// broken text back over a save that the game has written since.
	return (phone) =>
		phone.addInitScript((stored) => {
			for (const [item, text] of Object.entries(stored))
				if (!localStorage.getItem(item)) localStorage.setItem(item, text);
		}, items);
}

describe.concurrent("a start that cannot succeed ends in a message that can try again", () => {
	// Each case has to show the message first, and then reach the scene once the obstacle is
	// lifted.
	test.for<[string, Prepare]>([
		["the host's script is missing", without("vx_sdk_1.*")],
		["the host does not initialise", withHost("VxSdk.initializeAsync = () => Promise.reject(new Error('no'))")],
		["the host does not let the game start", withHost("VxSdk.startGameAsync = () => Promise.reject(new Error('no'))")],
		["the settings are missing", without("src/settings.*.js")],
		["the boot script is missing", without("main.*.js")],
		["the engine is missing", without("src/launch.*.js")],
		["the game's script is missing", without("src/game.*.js")],
		["the bundle of the overlays is missing", without("assets/resources/config.*")],
		["the bundle of the launch scene is missing", without("assets/main/config.*")],
		["the bundle of the game is missing", without("assets/Game/config.*")],
		["the tables are missing", without("assets/Game/tables.*")],
		["the host never answers", withHost("VxSdk.initializeAsync = () => new Promise(() => {})")],
		["the tables never come", silent("assets/Game/tables.*")],
	])("%s", async ([, prepare], { phone }) => {
		await prepare(phone);
		const { page, game } = await open(phone);
		expect((await sceneOrFailure(game, "Game")).failure).toBeTruthy();
		// Lifts the obstacle, so that the next try can succeed.
		await phone.unrouteAll();
		// What had only hung may come now, and the start go on before anybody taps.
		const goesOn = game.waitForSelector("#start-failure", { state: "detached" }).catch(() => {}); // gone with its page
		// If the message goes by itself, the click has no button left to hit; the race then lets
		// the test go on.
		await Promise.race([game.click("#start-failure button"), goesOn]);
		// The frame is looked up afresh, since trying again may have loaded the page anew.
		await waitForScene(await gameFrame(page), "Game");
	});
});

// Nobody taps anything here: the scene has to come by itself. The cloud copy is a JSON object with
// the save's text under the save's own key, so these cases have a readable wrapper around an
// unreadable save.
describe.concurrent("the game starts", () => {
	test.for<[string, Prepare]>([
		["without the host's second script", without("vx_sdk_2.*")],
		["while the host's second script hangs", silent("vx_sdk_2.*")],
		["while the phone's script and the looks of notices hang", silent("vx_{phone,sdk_toast}.*")],
		["when a file comes only after it was asked for again", silent("assets/Game/config.*", 1)],
		["where the host's platform is missing", withStored({ "vx-channel": "FAGP" })],
		["without its texts", without("assets/resources/*.cer")],
		["without its sounds", without("assets/**/*.{mp3,ogg,wav}")],
		["with a host that has lost the player's data", withHost("VxSdk.player.getDataAsync = () => Promise.reject(1)")],
		["with a host that keeps nothing", withHost("VxSdk.player.setDataAsync = () => Promise.reject(1)")],
		["with a save that cannot be read", withStored({ [SAVE]: "no save" })],
		["with a cloud copy that cannot be read", withStored({ [CLOUD]: JSON.stringify({ [SAVE]: "no save" }) })],
		["with no copy that can be read", withStored({ [SAVE]: "no", [CLOUD]: JSON.stringify({ [SAVE]: "no" }) })],
		[
			"in a browser that lacks what came in the last years",
			(phone) =>
				phone.addInitScript(() => {
					// The game has to do without these, whereas a browser without
					// Array.prototype.at is turned away in a test below.
					for (const name of ["findLast", "findLastIndex", "toSorted"]) Reflect.deleteProperty(Array.prototype, name);
					Reflect.deleteProperty(Object, "hasOwn");
					Reflect.deleteProperty(AbortSignal, "timeout");
				}),
		],
		[
			"where storage is full",
			(phone) =>
				phone.addInitScript(() => {
					// Set on the prototype, this hits localStorage and sessionStorage alike.
					// Reading still works.
					Storage.prototype.setItem = () => {
						throw new DOMException("full", "QuotaExceededError");
					};
				}),
		],
		[
			"where storage is forbidden",
			(phone) =>
				phone.addInitScript(() => {
					for (const name of ["localStorage", "sessionStorage"]) {
						// Here the mere mention of the storage throws, before any method is
						// called, so a guard around setItem alone would not do.
						Object.defineProperty(window, name, {
							get() {
								throw new DOMException("forbidden", "SecurityError");
							},
						});
					}
				}),
		],
	])("%s", async ([, prepare], { phone }) => {
		await prepare(phone);
		await play(phone);
	});
});

test.concurrent("a start that stands still says so, and goes on when the line is back", async ({ phone }) => {
	// A hanging script fires no error event, so only a count of seconds can bring this message.
	await silent("vx_sdk_1.*")(phone);
	const { game } = await open(phone);
	const message = await game.waitForSelector("#start-failure");
	await phone.unrouteAll();
	// The button is not tapped: the message has to go when the start moves again.
	await message.waitForElementState("hidden");
	await waitForScene(game, "Game");
});

test.concurrent("a browser that is too old is told so, by a message that it can read", async ({ phone }) => {
	// The code that shows the message has to run without this method as well.
	await phone.addInitScript(() => void Reflect.deleteProperty(Array.prototype, "at"));
	const { game } = await open(phone);
	await game.waitForSelector("text=too old for the game");
});

test.concurrent("a browser that can't draw is told so, and not to check its line", async ({ phone }) => {
	await phone.addInitScript(() => {
		// Null is what browsers return for a kind of context they can't provide.
		HTMLCanvasElement.prototype.getContext = () => null;
	});
	const { game } = await open(phone);
	await game.waitForSelector("text=can't draw the game");
});

test.concurrent("a missing picture neither freezes the start nor leaves it without a word", async ({ phone }) => {
	await phone.route("**/assets/Game/*.{png,webp}", (route) => route.abort());
	const { game } = await open(phone);
	// Both ends are accepted, the scene or a message.
	expect(await sceneOrFailure(game, "Game")).toBeDefined();
});

test.concurrent("two tabs at once do not break each other's save", async ({ phone }) => {
	const [first, second] = await Promise.all([play(phone), play(phone)]);
	// The tabs take turns, so the first one also runs after the second has had time to write.
	for (const { game } of [first, second, first]) await game.evaluate(() => tumblewick.advance(1));
	await first.game.evaluate(() => tumblewick.language("zh"));
	await second.game.evaluate(() => tumblewick.language("en"));
	const { game } = await play(phone);
	// Either tab may have the last word on the language; the save only has to be readable.
	expect(["en", "zh"]).toContain(await saved(game, "language"));
	// Two starts at once may both read 0 and write 1, which makes this third one 2. So 3 can't be
	// demanded.
	expect(await saved(game, "openNum")).toBeGreaterThan(1);
});

test.concurrent("an older tab takes nothing back from a newer one, and goes on from there when it is touched", async ({
	phone,
}) => {
	const old = await play(phone);
	const newer = await play(phone);
	await newer.game.evaluate(() => tumblewick.language("zh"));
	await leave(newer.page);
	// Gives the old tab, which still has the former language in memory, time in which it could
	// write over the newer save.
	await old.game.evaluate(() => tumblewick.advance(5));
	expect(await saved(old.game, "language")).toBe("zh");

	// Listens before the tap, since the tap itself sets off the reload.
	const reloaded = old.page.waitForEvent("framenavigated");
	await old.page.touchscreen.tap(180, 300);
	await reloaded;
	const game = await gameFrame(old.page);
	await waitForScene(game, "Game");
	// The old tab counted 1, the newer one 2, and the reload 3, so it went on from the newer save.
	expect([await saved(game, "language"), await saved(game, "openNum")]).toEqual(["zh", 3]);
});

test.concurrent("what changed last is saved when the page closes", async ({ phone }) => {
	const { page, game } = await play(phone);
	await game.evaluate(() => tumblewick.advance(0.1));
	await leave(page);
	const again = await play(phone);
	// This start counts 2 only if the first one's 1 was written before its page was gone.
	expect(await saved(again.game, "openNum")).toBe(2);
});

test.concurrent("a clock set back a day loses nothing", async ({ phone }) => {
	await play(phone);
	// Added after the first visit, so only the second one has the early clock, and times noted
	// before lie a day ahead of it.
	await phone.addInitScript(() => {
		// The original is kept aside, or the new function would call itself without end.
		const now = Date.now;
		Date.now = () => now() - 24 * 60 * 60 * 1000;
	});
	const { game } = await play(phone);
	expect(await saved(game, "openNum")).toBe(2);
});

test.concurrent("after an hour in the background the game goes on", async ({ phone }) => {
	const { game } = await play(phone);
	const become = (state: "hidden" | "visible") =>
		game.evaluate((value) => {
			// An own property hides the browser's getter. It must be configurable, or the second
			// call, for "visible", would throw.
			Object.defineProperty(document, "visibilityState", { value, configurable: true });
			// The browser notices no change here, so the event has to be sent by hand.
			document.dispatchEvent(new Event("visibilitychange"));
		}, state);
	await become("hidden");
	// The clock jumps while the page counts as hidden, so the whole hour has passed when it is
	// shown again.
	await game.evaluate(() => {
		const now = Date.now;
		Date.now = () => now() + 60 * 60 * 1000;
	});
	await become("visible");
	// a timer of the game only fires while frames run
	await game.evaluate(
		() => new Promise<void>((fired) => tumblewick.manager("MgrUi")?.scheduleOnce(() => fired(), 0.1)),
	);
	expect(await game.evaluate(() => tumblewick.errors)).toEqual([]);
});
