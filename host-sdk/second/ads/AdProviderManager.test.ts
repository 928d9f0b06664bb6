import { beforeEach, expect, test, vi } from "vitest";
import { openPage, startEngine } from "../testing";

beforeEach(() => {
	vi.useFakeTimers();
});

/** A page with ad breaks that end as `status` says, and the names of the events that its analytics get. */
async function openReportingPage(channelItem: string, status?: string) {
	const events: string[] = [];
	const { page } = await openPage(channelItem, {
		VxAdBreaks: { start: (adBreak: any) => adBreak.adBreakDone({ status }) },
		VxAnalytics: {
			sendEvent: (name: string, _label: string, details: object) => events.push(name, ...Object.values(details)),
		},
	});
	await startEngine();
	return { ads: page.VxAds, events };
}

test("the page's analytics hear of a request and, after the caller, of its end", async () => {
	const { ads, events } = await openReportingPage("FAAS-tail", "dismissed");
	const heardBefore = vi.fn(() => [...events]);
	expect(await ads.showRewardedVideo("place", heardBefore)).toBeUndefined();
	expect(heardBefore.mock.results[0].value).toEqual(["rewarded_request", "FAAS-tail"]);
	expect(events).toEqual(["rewarded_request", "FAAS-tail", "rewarded_failure", "FAAS-tail"]);
});

test("analytics that fail keep nobody from an ad", async () => {
	const { ads } = await openReportingPage("FAAS", "viewed");
	vi.stubGlobal("VxAnalytics", {
		sendEvent() {
			throw new Error("no analytics today");
		},
	});
	const heard = vi.fn();
	await ads.showRewardedVideo("place", heard);
	expect(heard).toHaveBeenCalledExactlyOnceWith("completed");
});

test("the app's own channel reports nothing", async () => {
	const { ads, events } = await openReportingPage("FAFA");
	await ads.showRewardedVideo("place");
	ads.showBanner();
	expect(events).toEqual([]);
});

test.each([
	["viewed", { success: true, isDismissed: false }],
	["dismissed", { success: false, isDismissed: true }],
	["odd", { success: false, isDismissed: false }],
])("callers on the MG channel wait for the outcome: %s", async (status, outcome) => {
	const { ads } = await openReportingPage("MGAS", status);
	expect(await ads.showRewardedVideo("place")).toEqual(outcome);
	expect(await ads.showInterstitial("place")).toEqual({ success: true });
});

test("before the engine is there, no ad is ready", async () => {
	const { page } = await openPage("FAFA");
	const answer = vi.fn();
	await page.VxAds.showRewardedVideo("place", answer);
	expect(answer.mock.calls).toEqual([["notReady"]]);
	expect(await page.VxAds.isRewardedVideoReady()).toBe(false);
	await startEngine();
	expect(await page.VxAds.isRewardedVideoReady()).toBe(true);
});

test("the persistent ad is prepared by the first call, and shown once until it is hidden", async () => {
	const { ads, events } = await openReportingPage("FAAS");
	const told = () => events.splice(0).filter((name) => name !== "FAAS");
	ads.hidePersistentAd();
	ads.showPersistentAd(true);
	await vi.advanceTimersByTimeAsync(1000);
	expect(told()).toEqual([]);
	ads.showPersistentAd(true);
	ads.showPersistentAd();
	expect(told()).toEqual(["persistent_show"]);
	ads.hidePersistentAd();
	ads.showPersistentAd();
	expect(told()).toEqual(["persistent_hide", "persistent_show"]);
});
