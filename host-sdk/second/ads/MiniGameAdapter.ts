import { loadScript } from "../../../web/vx_sdk/loadScript";
import { page } from "../page";
import type { Purchase } from "../platforms";
import { SdkUtil } from "../SdkUtil";
import { type AdCallback, AdResult } from "./AdResult";
import { DISMISSED } from "./adBreaks";

const TAG = "VxMiniGame";
const DEFAULT_LANGUAGE = "en";

type PurchaseCallback = (productId: string, isDone: boolean) => void;

/** The "MG" platform: its ads, its store and its analytics. Until it has started, it refuses nearly everything. */
export class MiniGameAdapter {
	/**
	 * Where builds for trying the game outside the platform find the platform's script; the page names it on the tag of
	 * this script. Without an address the platform must be on the page already.
	 */
	static previewScript = globalThis.document?.currentScript?.dataset.miniGamePreview ?? "";
	static inited = false;
	static storeReady = false;
	/** Called before and after each full-screen ad. */
	static onPause: (() => void) | null = null;
	static onResume: (() => void) | null = null;

	static async init(callback?: () => void): Promise<void> {
		if (!(await attempt("init", startPlatform))) return;
		log("init", page.minigame, page.MiniGameAds);
		MiniGameAdapter.inited = true;
		callback?.();
	}

	static playRewardedVideo(callback?: AdCallback): Promise<void> {
		return MiniGameAdapter.play("playRewardedVideo", callback, {
			ask: () => page.MiniGameAds!.showRewardedVideo(),
			// Only who closes the video loses the reward; a fault of the platform is not the player's.
			resultOfFailure: (message) => (message.includes(DISMISSED) ? AdResult.Dismissed : AdResult.Completed),
		});
	}

	static playInterstitial(callback?: AdCallback): Promise<void> {
		return MiniGameAdapter.play("playInterstitial", callback, {
			ask: () => page.MiniGameAds!.showInterstitial(),
			resultOfFailure: () => AdResult.Failed,
		});
	}

	static async showBannerAd(): Promise<void> {
		if (!isStarted("showBannerAd")) return;
		await attempt("showBannerAd", () => page.MiniGameAds!.showBanner());
	}

	static async hideBannerAd(): Promise<void> {
		if (!isStarted("hideBannerAd")) return;
		await attempt("hideBannerAd", () => page.MiniGameAds!.hideBanner());
	}

	/** The language that the platform speaks with the player. */
	static passThroughQuery(): string {
		return isStarted("passThroughQuery") ? page.minigame!.getLanguage() : DEFAULT_LANGUAGE;
	}

	static sendAnalyticsEvent(name: unknown, details: unknown): void {
		if (isStarted("sendAnalyticsEvent")) page.MiniGameAnalytics!.track(name, details);
	}

	/** Sends the platform a score. */
	static async callWithFlag(score: unknown, callback?: (isDone: boolean) => void): Promise<void> {
		if (!isStarted("callWithFlag")) return;
		const sent = await attempt("callWithFlag", () => page.minigame!.setScoreAsync(score));
		callback?.(sent !== null);
	}

	static forwardToStore(catalog: unknown): void {
		page.minigame!.store.setCatalog(catalog);
	}

	/** Puts the game on the home screen. Where the platform has no place for it, the callback hears nothing. */
	static async askThenAct(callback: (isDone: boolean) => void): Promise<void> {
		if (!isStarted("askThenAct")) return;
		const answer = await attempt("askThenAct", () => page.minigame!.canAddShortcutAsync());
		if (!answer) callback(false);
		else if (answer.value) callback((await attempt("askThenAct", () => page.minigame!.addShortcutAsync())) !== null);
	}

	/** Hands out what was paid for and never consumed, as soon as the store opens. */
	static settlePendingPurchases(callback?: PurchaseCallback): void {
		if (!isStarted("settlePendingPurchases")) return;
		const { store } = page.minigame!;
		store.onReady(async () => {
			MiniGameAdapter.storeReady = true;
			const pending = await attempt("settlePendingPurchases", () => store.getPurchasesAsync());
			const purchases = pending?.value ?? [];
			log("settlePendingPurchases", ...purchases.map(({ productId }) => productId)); // the tokens are worth money
			for (const purchase of purchases) void consume(purchase, callback);
		});
	}

	static async purchaseItem(item: { productId: string }, callback?: PurchaseCallback): Promise<void> {
		if (!isStarted("purchaseItem")) return;
		if (!MiniGameAdapter.storeReady) {
			log("purchaseItem", "the store is closed");
			return;
		}
		const bought = await attempt(`purchaseItem ${item.productId}`, () => page.minigame!.store.purchaseAsync(item));
		if (bought) await consume(bought.value, callback);
		else callback?.(item.productId, false);
	}

	private static async play(
		operation: string,
		callback: AdCallback | undefined,
		ad: { ask(): Promise<unknown>; resultOfFailure(message: string): AdResult },
	): Promise<void> {
		if (!isStarted(operation)) {
			callback?.(AdResult.Failed);
			return;
		}
		MiniGameAdapter.onPause?.();
		let result = AdResult.Completed;
		try {
			await ad.ask();
		} catch (error) {
			result = ad.resultOfFailure(messageOf(error));
			console.error(operation, messageOf(error));
		}
		MiniGameAdapter.onResume?.();
		callback?.(result);
	}
}

async function startPlatform(): Promise<void> {
	if (MiniGameAdapter.previewScript) {
		await loadScript(MiniGameAdapter.previewScript);
		await page.minigame!.initializeAsync();
		await page.minigame!.startGameAsync();
	} else if (!page.minigame || !page.MiniGameAds) {
		throw new Error("The platform is not on this page");
	}
}

async function consume({ productId, purchaseToken }: Purchase, callback?: PurchaseCallback): Promise<void> {
	const consumed = await attempt(`consume ${productId}`, () => page.minigame!.store.consumeAsync(purchaseToken));
	callback?.(productId, consumed !== null);
}

/** What the platform answers; null when it fails, which the console tells. */
async function attempt<T>(operation: string, ask: () => Promise<T>): Promise<{ value: T } | null> {
	try {
		const value = await ask();
		log(operation, "done");
		return { value };
	} catch (error) {
		console.error(operation, messageOf(error));
		return null;
	}
}

function isStarted(operation: string): boolean {
	if (!MiniGameAdapter.inited) log(operation, "the platform has not started");
	return MiniGameAdapter.inited;
}

function log(operation: string, ...values: unknown[]): void {
	SdkUtil.logAds(TAG, operation, ...values);
}

function messageOf(error: unknown): string {
	return error instanceof Error ? error.message : String((error as { message?: unknown } | null)?.message ?? error);
}
