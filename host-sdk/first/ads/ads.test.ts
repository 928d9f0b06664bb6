/*
 * Drives ads through the game's ad objects, the bare calls for host scripts, and the host's
 * bridge. A fake ads service answers a fixed outcome, and the tests check what the promise or
 * callback makes of it and, for the game's ads, how many toasts appear. Simulated outcomes depend
 * on the shows before them, so the order of shows within a test matters.
 */
import { describe, expect, test, vi } from "vitest";
import { adsServiceWith, loadSdk } from "../testing";

/** Shows an ad in each of these ways and tells what came of it, with the toasts. */
async function showAll(page: any) {
	const toasts: string[] = [];
	page.VxToast = (text: string) => toasts.push(text);
	const rewarded = await page.VxSdk.getRewardedVideoAsync();
	const interstitial = await page.VxSdk.getInterstitialAdAsync();
	// `allSettled` keeps a rejection as a result, so a refused rewarded ad doesn't hide what the
	// interstitial gave.
	const settled = await Promise.allSettled([rewarded.showAsync(), interstitial.showAsync()]);
	return [...settled.map((show) => (show.status === "fulfilled" ? show.value : show.reason)), toasts.length];
}

describe("the game's ads", () => {
	// A row's results are the rewarded ad's, the interstitial's and the number of toasts.
	// Interstitials show no toast, so a pair that failed makes one, not two.
	test.each([
		["no ads service", undefined, [true, true, 0]],
		["success", "success", [true, true, 0]],
		["failed", "failed", [{ code: "AD_FAILED", message: "AD_FAILED" }, false, 1]],
		["refused", "refused", [expect.objectContaining({ code: "AD_REFUSED" }), false, 1]],
		["an unknown outcome", "odd", [true, false, 0]],
	])("%s", async (_name, outcome, results) => {
		const page = await loadSdk();
		// Can be set after loading because the service is looked up at each show.
		if (outcome) page.VxAdsService = adsServiceWith(outcome);
		expect(await showAll(page)).toEqual(results);
	});

	test("test mode goes through refused, success and failed for rewarded videos alone", async () => {
		const page = await loadSdk();
		page.VxAdsService = adsServiceWith("success");
		page.VxSdk.enableTestMode();
		// Awaited one after another: the stored turn goes 1, 2, 3 and then 3 % 3 + 1 = 1, so the
		// fourth show is refused again.
		const shows = [await showAll(page), await showAll(page), await showAll(page), await showAll(page)];
		// A rejected show is told by its code; a resolved one is `true`, which has no code and
		// stands for itself.
		expect(shows.map(([rewarded]) => rewarded.code ?? rewarded)).toEqual([
			"AD_REFUSED",
			true,
			"AD_FAILED",
			"AD_REFUSED",
		]);
		expect(shows.map(([, interstitial]) => interstitial)).toEqual([true, true, true, true]);
	});
});

test("scripts of the host get the bare outcome", async () => {
	const page = await loadSdk();
	const done = vi.fn();
	page.VxNativeAds.playRewarded(done);
	// The call above ran without a service and got `success`; from here on the outcome comes from
	// the service.
	page.VxAdsService = adsServiceWith("odd");
	page.VxNativeAds.playRewarded(done);
	page.VxNativeAds.playInterstitial(done);
	page.VxNativeAds.playInterstitial();
	expect(done.mock.calls.flat()).toEqual(["success", "odd", "odd"]);
});

test("the host's bridge succeeds and fails in turn in test mode, each kind for itself", async () => {
	await loadSdk();
	const { NativeAdBridge } = await import("./NativeAdBridge");
	const { SdkKit } = await import("../SdkKit");
	const bridge = new NativeAdBridge();
	SdkKit.enableTestMode();
	const shows = await Promise.allSettled([
		bridge.showRewardedAsync(),
		bridge.showRewardedAsync(),
		bridge.showInterstitialAsync(),
		bridge.showRewardedAsync(),
	]);
	// The rewarded toggle goes true, false, true, while the interstitial between them has its own
	// toggle and starts at true.
	expect(shows.map(({ status }) => status)).toEqual(["fulfilled", "rejected", "fulfilled", "fulfilled"]);
});
