import type { Browser, Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from "vitest";
import { openScript } from "../../../tools/browser/openScript";
import { launchBrowser } from "../../../tools/browser/phone";
import type {} from "./easel";

let browser: Browser;
let page: Page;

beforeAll(async () => {
	browser = await launchBrowser();
});
afterAll(() => browser.close());

beforeEach(async () => {
	page = await openScript(browser, "src/engine/browser/easel.ts");
	await page.evaluate(() => easel.open());
});
afterEach(() => page.close());

test("the mouse taps what it points at", async () => {
	await page.evaluate(() => {
		const node = easel.square(easel.canvasNode, "#FF0000", 150, 225, 150);
		const taps: string[] = [];
		Object.assign(globalThis, { taps });
		node.on("touch-start", ({ x, y }) => taps.push(`start ${Math.round(x)},${Math.round(y)}`));
		node.on("touch-end", () => taps.push("end"));
	});
	const canvas = (await (await page.$("canvas"))!.boundingBox())!;
	await page.mouse.click(canvas.x + 70, canvas.y + 20);
	await page.mouse.click(canvas.x + 20, canvas.y + 20);
	expect(await page.evaluate("taps")).toEqual(["start 150,225", "end"]);
});

test("the game hears of a hidden page inside the page's own event, and no frames run until it is seen again", async () => {
	const heard = await page.evaluate(async () => {
		const { appEvents, loop } = easel.engine;
		const heard: string[] = [];
		appEvents.on("hide", () => heard.push("hide"));
		appEvents.on("show", () => heard.push("show"));
		const become = (state: string) => {
			Object.defineProperty(document, "visibilityState", { value: state, configurable: true });
			document.dispatchEvent(new Event("visibilitychange"));
			heard.push(state);
		};
		loop.resume();
		become("hidden");
		loop.afterDraw(() => heard.push("frame"));
		await new Promise((resolve) => setTimeout(resolve, 300));
		become("visible");
		await new Promise<void>((drawn) => loop.afterDraw(drawn));
		return heard;
	});
	expect(heard).toEqual(["hide", "hidden", "show", "visible", "frame"]);
});

test("a host may put its own storage in place of the page's", async () => {
	const texts = await page.evaluate(() => {
		const { storage } = easel.engine;
		const kept = new Map<string, string>([["save", "from the host"]]);
		globalThis.VxEngine!.localStorage = {
			getItem: (key) => kept.get(key) ?? null,
			setItem: (key, text) => void kept.set(key, text),
			removeItem: (key) => void kept.delete(key),
		};
		const first = storage.getItem("save");
		storage.setItem("save", "new");
		return [first, kept.get("save")];
	});
	expect(texts).toEqual(["from the host", "new"]);
});

test("sounds end when they are over, paused time aside; one that cannot be read ends too", async () => {
	const ended = await page.evaluate(async () => {
		const { AudioClip, audioEngine } = easel.engine;
		const clip = new AudioClip(easel.silence(0.2), 0.2);
		const long = new AudioClip(easel.silence(0.6), 0.6);
		const broken = new AudioClip("data:audio/wav;base64,AAAA", 0.2);
		const ended: string[] = [];
		const play = (name: string, sound: InstanceType<typeof AudioClip>, loop = false) => {
			const id = audioEngine.play(sound, loop, 1);
			const end = new Promise<void>((resolve) => audioEngine.setFinishCallback(id, resolve));
			return { id, end: end.then(() => void ended.push(name)) };
		};
		play("loop", clip, true);
		audioEngine.stop(play("stopped", clip).id);
		const paused = play("paused", long);
		await Promise.all([play("effect", clip).end, play("broken", broken).end]);
		audioEngine.pause(paused.id);
		await new Promise((resolve) => setTimeout(resolve, 800));
		ended.sort().push("-");
		audioEngine.resume(paused.id);
		await paused.end;
		return ended;
	});
	expect(ended).toEqual(["broken", "effect", "-", "paused"]);
});
