/*
 * Drives `page.VxAds` against a fake of each platform and checks two things: the answer each
 * request gets, and the order in which the game is paused and resumed. The helpers at the top
 * build page objects that replay a fixed course of events, and the large table pairs them with
 * channel items. Two more tests cover what the table can't: the waiting time between ads, and
 * named breaks. Each case opens its page before it starts the engine.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { openPage, startEngine } from "../testing";

beforeEach(() => {
	vi.useFakeTimers();
	vi.spyOn(console, "error").mockImplementation(() => {});
});

const no = async () => {
	throw new Error("no ad");
};

/** Calls the ad break's functions of these names, as the page of an "AS" or "TS" channel does. */
const takesBreaks =
	(...calls: string[]) =>
	(adBreak: any) => {
		for (const call of calls) {
			// "adBreakDone viewed" becomes `adBreakDone({ status: "viewed" })`, while a bare
			// "beforeAd" is called with undefined.
			const [name, status] = call.split(" ");
			if (name === "beforeReward") adBreak.beforeReward?.(() => {});
			else adBreak[name]?.(status && { status });
		}
	};
const asPage = (...calls: string[]) => ({ VxAdBreaks: { start: takesBreaks(...calls) } });
const tsPage = (...calls: string[]) => ({ VxHost: { tsAds: { adBreak: takesBreaks(...calls) } } });

/**
 * A `state` above 0 means that no ad can be shown; otherwise `showAd` reports the completion at
 * once.
 */
const czPage = (completion: object, state = 0) => ({
	CzPlatform: {
		addListener() {},
		getAdState: () => state,
		showAd: (options: any) => options.completeCallback(completion),
	},
});
const gpPage = (show: () => Promise<unknown>) => ({ GpPlatform: { showRewarded: show, showInterstitial: show } });
/**
 * Plays an ad that starts and earns its reward; a break that skips `onStart` stands for one where
 * no ad ran.
 */
const seen = async (onStart: () => void) => {
	onStart();
	return true;
};
/**
 * `start` rejects in every PK case, so these also show that ads still work after a failed start.
 */
const pkPage = (startRewardedBreak: (onStart: () => void) => Promise<unknown>) => ({
	PkPlatform: { start: no, startRewardedBreak },
});

/** Ads that end as these events say, one after the other. */
function jzPage(...events: [name: "onLoad" | "onError" | "onClose", value?: unknown][]) {
	const create = () => {
		// Kept per ad, so the rewarded video and the interstitial don't hear each other's events.
		const heard: Record<string, (value: unknown) => void> = {};
		const listen = (name: string) => (fn: (value: unknown) => void) => {
			heard[name] = fn;
		};
		return {
			onLoad: listen("onLoad"),
			onError: listen("onError"),
			onClose: listen("onClose"),
			load() {
				// Replays the events during `load`, in the order given, so a close can arrive
				// before the ad counts as loaded. Events without a listener are skipped.
				for (const [name, value] of events) heard[name]?.(value);
			},
			show: async () => {},
		};
	};
	return { VxHost: { jzAds: { createRewardedVideo: create, createInterstitial: create } } };
}

/**
 * An empty `minigame` is enough to start, as only its presence is checked when there is no preview
 * address. `isReady` is asked about interstitials alone: with false, the video still ends as
 * completed.
 */
const mgPage = (show: () => Promise<unknown>, isReady = true) => ({
	minigame: {},
	MiniGameAds: { isInterstitialReady: () => isReady, showRewardedVideo: show, showInterstitial: show },
});

/**
 * What the engine hears around an ad that ran.
 */
const STOPPED = ["pause", "music 0", "resume", "music 1"];
/**
 * An end without a start: the platform reported that it was done though no ad had begun.
 */
const GOES_ON = ["resume", "music 1"];

describe("each platform ends a rewarded video and an interstitial in its way", () => {
	// `results` holds the answer to the rewarded video, then that to the interstitial. `calls`
	// joins the engine calls of both, so "PK, seen" has `STOPPED` just once: its interstitial is
	// answered without an ad.
	test.each<[name: string, channelItem: string | null, platform: object, results: string[], calls: string[]]>([
		["no channel item", null, {}, ["completed", "completed"], []],
		["FA", "FAFA", {}, ["completed", "completed"], []],
		["CG", "FACG", {}, ["completed", "completed"], []],
		["an unknown platform", "FA??", {}, ["notReady", "notReady"], []],

		["AS without ad breaks", "FAAS", {}, ["notReady", "notReady"], []],
		[
			"AS, seen",
			"FAAS",
			asPage("beforeAd", "adBreakDone viewed"),
			["completed", "completed"],
			[...STOPPED, ...STOPPED],
		],
		[
			"QL, closed",
			"FAQL",
			asPage("beforeAd", "adBreakDone dismissed"),
			["dismissed", "completed"],
			[...STOPPED, ...STOPPED],
		],
		["DG, no ad", "FADG", asPage("adBreakDone"), ["notReady", "completed"], [...GOES_ON, ...GOES_ON]],

		["TS without its object", "FATS", {}, ["notReady", "failed"], []],
		[
			"TS, seen",
			"FATS",
			tsPage("beforeAd", "adViewed", "afterAd", "adBreakDone"),
			["completed", "completed"],
			[...STOPPED, ...STOPPED],
		],
		["TS, no ad", "FATS", tsPage("adBreakDone"), ["notReady", "completed"], []],

		["CZ without ads", "FACZ", { CzPlatform: { addListener() {}, getAdState: () => 0 } }, ["notReady", "failed"], []],
		["CZ, busy", "FACZ", czPage({}, 1), ["notReady", "failed"], []],
		["CZ, broken", "FACZ", czPage({ isError: true }), ["failed", "notReady"], []],
		["CZ, seen", "FACZ", czPage({ isWatched: () => true }), ["completed", "completed"], []],
		["CZ, closed", "FACZ", czPage({ isWatched: () => false }), ["dismissed", "dismissed"], []],

		[
			"GP, seen",
			"FAGP",
			gpPage(async () => ({ completed: true })),
			["completed", "completed"],
			[...STOPPED, ...STOPPED],
		],
		["GP, no reward", "FAGP", gpPage(async () => ({})), ["failed", "notReady"], [...STOPPED, ...STOPPED]],
		["GP, broken", "FAGP", gpPage(no), ["failed", "failed"], [...STOPPED, ...STOPPED]],

		["PK, seen", "FAPK", pkPage(seen), ["completed", "completed"], STOPPED],
		["PK, no reward", "FAPK", pkPage(async () => false), ["failed", "completed"], GOES_ON],
		["PK, broken", "FAPK", pkPage(no), ["failed", "completed"], GOES_ON],

		["JZ without its object", "FAJZ", {}, ["failed", "failed"], []],
		["JZ, seen", "FAJZ", jzPage(["onLoad"], ["onClose", { isEnded: true }]), ["completed", "completed"], []],
		["JZ, closed", "FAJZ", jzPage(["onClose", { isEnded: false }], ["onLoad"]), ["dismissed", "completed"], []],
		["JZ, broken twice", "FAJZ", jzPage(["onError", "no"], ["onError", "no"]), ["failed", "failed"], []],

		["MG, seen", "FAMG", mgPage(async () => {}), ["completed", "completed"], [...STOPPED, ...STOPPED]],
		[
			"MG, closed",
			"FAMG",
			mgPage(() => Promise.reject({ message: "dismissed early" })),
			["dismissed", "failed"],
			[...STOPPED, ...STOPPED],
		],
		["MG, broken: the player keeps the reward", "FAMG", mgPage(no), ["completed", "failed"], [...STOPPED, ...STOPPED]],
		["MG, nothing to show", "FAMG", mgPage(async () => {}, false), ["completed", "notReady"], STOPPED],
		["MG without its object", "FAMG", {}, ["failed", "notReady"], []],
	])("%s", async (_name, channelItem, platform, results, expectedCalls) => {
		const { page } = await openPage(channelItem, { ...platform });
		const { calls } = await startEngine();
		const answers: string[] = [];
		// Both run on the same page, so the interstitial also meets whatever state the video left
		// behind.
		for (const show of ["showRewardedVideo", "showInterstitial"]) {
			await page.VxAds[show]("place", (result: string) => answers.push(result));
			// Lets answers that are still under way arrive before the next ad begins.
			await vi.advanceTimersByTimeAsync(0);
		}
		expect(answers).toEqual(results);
		expect(calls).toEqual(expectedCalls);
	});
});

test("AD keeps a distance between an interstitial and the ad before", async () => {
	// Read anew at each show, so the test can change how the next ad ends.
	let outcome = "completed";
	const service = { show: (done: (result: string) => void) => done(outcome) };
	const adPlatform = { rewarded: { game: service }, interstitial: { game: service } };
	const { page } = await openPage("FAAD", { VxHost: { adPlatform } });
	const { calls } = await startEngine();
	const answers: string[] = [];
	// Seconds count from the step before, so the shows below fall at 59, 60, 61, 105, 105 and 106
	// seconds.
	const show = async (kind: string, secondsLater: number) => {
		await vi.advanceTimersByTimeAsync(secondsLater * 1000);
		await page.VxAds[kind]("place", (result: string) => answers.push(result));
		return answers.at(-1);
	};
	// The first interstitial has to wait as well: it is refused at 59 seconds and shown at 60.
	expect(await show("showInterstitial", 59)).toBe("notReady");
	expect(calls).toEqual([]);
	expect(await show("showInterstitial", 1)).toBe("completed");
	// Only 1 second after the interstitial: rewarded videos keep no distance.
	expect(await show("showRewardedVideo", 1)).toBe("completed");
	// At 105 seconds the video shown at 61 is 44 seconds back, one too few.
	expect(await show("showInterstitial", 44)).toBe("notReady");
	outcome = "notReady";
	expect(await show("showRewardedVideo", 0)).toBe("notReady");
	outcome = "completed";
	// At 106 seconds that video is 45 seconds back. The failed one at 105 did not restart the
	// wait, or this would be refused.
	expect(await show("showInterstitial", 1)).toBe("completed");
	// Six shows, six answers. Without this count, a show that stayed silent would pass by
	// repeating the answer before it.
	expect(answers).toHaveLength(6);
});

test("a named break stops the game only while an ad runs", async () => {
	const { page } = await openPage("FAAS", asPage("beforeAd", "afterAd", "adBreakDone"));
	const { calls } = await startEngine();
	page.VxAds.showAdBreak("level");
	// `adBreakDone` after `afterAd` adds no second resume.
	expect(calls).toEqual(STOPPED);
	// Swapped on the open page, which works because the function is looked up at each break.
	page.VxAdBreaks.start = takesBreaks("adBreakDone");
	page.VxAds.showAdBreak("level");
	// The list keeps growing over the test, so an unchanged one means that the break without an ad
	// called nothing.
	expect(calls).toEqual(STOPPED);
});
