import { type Browser, type BrowserContext, chromium, type Frame, type Page } from "playwright-core";
import { findChromium } from "./chromium";

const PIXEL_RATIO = 2;
const USER_AGENT =
	"Mozilla/5.0 (Linux; Android 14; Phone) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0.0.0 Mobile Safari/537.36";

export interface PhoneOptions {
	/** Pixels of the screen. */
	width?: number;
	height?: number;
	locale?: string;
}

export function launchBrowser(): Promise<Browser> {
	return chromium.launch({
		executablePath: findChromium(),
		args: ["--use-angle=swiftshader", "--enable-unsafe-swiftshader", "--autoplay-policy=no-user-gesture-required"],
	});
}

/** A phone with nothing stored on it yet. Its pages share one storage, like the tabs of a browser. */
export function newPhone(browser: Browser, options: PhoneOptions = {}): Promise<BrowserContext> {
	const { width = 750, height = 1334, locale = "en-US" } = options;
	return browser.newContext({
		viewport: { width: width / PIXEL_RATIO, height: height / PIXEL_RATIO },
		deviceScaleFactor: PIXEL_RATIO,
		hasTouch: true,
		isMobile: true,
		userAgent: USER_AGENT,
		locale,
	});
}

/** The frame of the outer page in which the game runs. */
export async function gameFrame(page: Page): Promise<Frame> {
	const frame = await (await page.waitForSelector("#iframe")).contentFrame();
	if (!frame) throw new Error("The outer page frames no game");
	return frame;
}

/** Waits until a scene runs, or fails with what the page says instead. */
export async function waitForScene(game: Frame, name: string): Promise<void> {
	const outcome = await game.waitForFunction((wanted) => {
		const failure = document.querySelector("#start-failure small")?.textContent;
		if (failure) return failure;
		return globalThis.tumblewick?.scene === wanted && "running";
	}, name);
	const said = await outcome.jsonValue();
	if (said !== "running") throw new Error(`The start failed: ${said}`);
}
