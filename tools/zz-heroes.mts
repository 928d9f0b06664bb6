/*
 * Serves a new build, opens it on a page of phone size and hands helpers for driving the game to
 * the module named on the command line. Page and server are closed even when a step throws.
 */
import { launchBrowser, gameFrame, newPhone, waitForScene } from "./browser/phone";
import { serveNewBuild } from "./site/serveBuild";
const [, , steps, height = "1334", language = "en"] = process.argv;
const server = await serveNewBuild();
const browser = await launchBrowser();
try {
	const phone = await newPhone(browser, { width: 750, height: Number(height), density: 2 });
	const page = await phone.newPage();
	await page.goto(server.url);
	let game = await gameFrame(page);
	await waitForScene(game, "Game"); await game.evaluate(() => (tumblewick as any).skipGuide());
	// Saves first, so that progress outlasts the new page. The frame is replaced too, and the
	// helpers read that variable at each call, so they follow.
	const reload = async () => {
		await game.evaluate(() => tumblewick.save());
		await page.reload();
		game = await gameFrame(page);
		await waitForScene(game, "Game"); await game.evaluate(() => (tumblewick as any).skipGuide());
	};
	if (language !== "en") { await game.evaluate((l) => tumblewick.language(l), language); await reload(); }
	// A function reaches the page as source text and can't see this process's variables; what it
	// needs goes in arg. Its text may call __name, so one that returns its argument is put there
	// first.
	const run = async (fn: any, arg?: any) => { await game.evaluate("globalThis.__name = (f) => f"); return game.evaluate(fn, arg); };
	const advance = (s: number) => game.evaluate((t) => tumblewick.advance(t), s);
	// A tap that fails is logged by its first line, and the game's time still advances.
	const tap = async (path: string, s = 0.5) => { try { await game.evaluate((p) => tumblewick.tap(p), path); } catch (e) { console.log(String(e).split("\n")[0]); } await advance(s); };
	const shot = async (name: string) => { await page.screenshot({ path: `.cache/photos/zz-${name}.png` }); console.log(`.cache/photos/zz-${name}.png`); };
	await (await import(steps)).default({ run, advance, tap, shot, reload, page });
	console.log("errors:", (await game.evaluate(() => tumblewick.errors.slice())).map((e: string) => e.slice(0, 900)));
} finally {
	await browser.close();
	await server.close();
}
