import { type Browser, type BrowserContext, chromium, type Frame, type Page } from "playwright-core";
import { findChromium } from "./chromium";

const USER_AGENT =
	"Mozilla/5.0 (Linux; Android 14; Phone) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0.0.0 Mobile Safari/537.36";

export interface PhoneOptions {
	/** Size of the screen in design pixels. */
	width?: number;
	height?: number;
	/** Pixels of the screen for each of the page; 2 gives pictures in the design's size, 1 costs a quarter of the time. */
	density?: number;
	/** Whether it gets the pictures of a large screen, though less is drawn. */
	hasLargeScreen?: boolean;
	/** Pictures a second at most. Nobody watches, and a drawn page without a graphics card keeps a whole core busy. */
	frameRate?: number;
	locale?: string;
	/** What another phone's `storageState()` told; nothing is stored on a phone without it. */
	storage?: StorageState;
}

export type StorageState = Awaited<ReturnType<BrowserContext["storageState"]>>;

export function launchBrowser(): Promise<Browser> {
	return chromium.launch({
		executablePath: findChromium(),
		// the same pictures everywhere, and cheaper than a page drawn by a graphics card that is only simulated
		args: ["--disable-gpu", "--enable-unsafe-swiftshader", "--autoplay-policy=no-user-gesture-required"],
	});
}

/** A new phone. Its pages share one storage, like the tabs of a browser. */
export async function newPhone(browser: Browser, options: PhoneOptions = {}): Promise<BrowserContext> {
	const { width = 750, height = 1334, density = 1, frameRate = 20, locale = "en-US", storage } = options;
	const viewport = { width: width / 2, height: height / 2 };
	const phone = await browser.newContext({
		viewport,
		screen: options.hasLargeScreen ? { width: 1080, height: 2400 } : viewport,
		deviceScaleFactor: density,
		hasTouch: true,
		isMobile: true,
		userAgent: USER_AGENT,
		locale,
		storageState: storage,
	});
	await phone.addInitScript(drawAtMost(frameRate));
	// A start takes a few seconds, but many minutes on a busy machine; the page says by itself when it stands still.
	phone.setDefaultTimeout(14 * 60_000);
	return phone;
}

/** A script for the page. A text, because compilers mark functions in ways that no page understands. */
function drawAtMost(frameRate: number): string {
	return `{
		const request = window.requestAnimationFrame.bind(window);
		let last = 0;
		window.requestAnimationFrame = (callback) => {
			const wait = last + ${1000 / frameRate} - performance.now();
			const draw = (time) => callback((last = time));
			return wait > 0 ? setTimeout(() => request(draw), wait) : request(draw);
		};
	}`;
}

/** The frame of the outer page in which the game runs. */
export async function gameFrame(page: Page): Promise<Frame> {
	const frame = await (await page.waitForSelector("#iframe")).contentFrame();
	if (!frame) throw new Error("The outer page frames no game");
	return frame;
}

/** Waits until a scene runs; or until the start has failed, then gives what the page says. */
export async function sceneOrFailure(game: Frame, scene: string): Promise<{ failure: string | null }> {
	const outcome = await game.waitForFunction((wanted) => {
		const message = document.querySelector("#start-failure small");
		if (message) return { failure: message.textContent };
		return globalThis.VxEngine?.director.scene?.name === wanted && { failure: null };
	}, scene);
	// A page that begins anew takes its answer with it: what comes of the second start counts.
	return (await outcome.jsonValue().catch(() => sceneOrFailure(game, scene))) || { failure: "" };
}

/** Waits until a scene runs; fails with what the page says instead. */
export async function waitForScene(game: Frame, name: string): Promise<void> {
	const { failure } = await sceneOrFailure(game, name);
	if (failure !== null) throw new Error(`The start failed: ${failure}`);
}
