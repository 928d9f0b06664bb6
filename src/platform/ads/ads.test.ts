/*
 * Plays the host for AdsManager and MgrAds: spies on SdkBridge catch each request for an ad, and a
 * test answers it, repeats the answer or leaves it open. Reports, user properties, quest events
 * and the callbacks of the ads all write into one list, so comparing that list checks their order
 * as well as their number. Before each test the ad manager is made anew, at level 40 and outside a
 * guide. Pauses between ads pass by moving the running time, while the test of the day lets the
 * game itself run.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { GlobalEvent, LocalStorage, Singleton, Tools } from "../../core";
import { startTestGame, type TestGame } from "../../core/testing";
import { globalEvents } from "../../engine";
import { ChannelManager, ChannelType } from "../ChannelManager";
import { neighbours } from "../neighbours";
import { TestReporter } from "../reports/Reporter";
import { ReporterBridge } from "../reports/ReporterBridge";
import { SdkBridge } from "../SdkBridge";
import { type AdVideoOption, type InterstitialOption, VideoStatus } from "../SdkWrapper";
import { AdsManager } from "./AdsManager";
import { MgrAds } from "./MgrAds";
import { AD_TYPE, InsertAdType } from "./placements";

let ads: AdsManager;
let game: TestGame;
/** What was reported, shown, counted and called, in order. */
let heard: string[];
const note = (name: string) => () => void heard.push(name);

beforeEach(async () => {
	// Two seconds before eight in local time, so that the last test can cross the border of the
	// day within a few seconds.
	game = await startTestGame({ now: new Date(2024, 4, 1, 7, 59, 58).getTime() });
	heard = [];
	ReporterBridge.sReporter = Object.assign(new TestReporter(), {
		reportEvent: (name: string) => heard.push(name),
		incUserProperty: (properties: object) => heard.push(JSON.stringify(properties)),
	});
	globalEvents.on(GlobalEvent.QuestCommit, (quest) => heard.push(`quest ${quest}`));
	beAtLevel(40);
	neighbours.guide = { isInGuide: () => false };
	// A manager left over from the test before would bring its running video and the time of its
	// last ad along.
	forgetAds();
	ads = AdsManager.getInstance();
});
afterEach(() => vi.restoreAllMocks());

/** What the game knows of running ads ends with the page. */
function forgetAds(): void {
	Singleton.forgetAll((instance) => !(instance instanceof AdsManager));
}

function beAtLevel(currNormalLevel: number): void {
	neighbours.levels = { currNormalLevel, lastAutoReplenished: 0 };
}

function later(seconds: number): void {
	// Takes seconds, while the running time counts milliseconds. Nothing else runs meanwhile,
	// neither timers nor the clock that tells the day.
	Tools.runningTime += seconds * 1000;
}

describe("a rewarded video", () => {
	let host: AdVideoOption;
	const ask = () =>
		ads.showRewardedVideo({
			AdsType: "AdObtain",
			onSucceed: note("pay"),
			onCancel: note("cancel"),
			onFail: note("fail"),
		});

	beforeEach(() => {
		vi.spyOn(SdkBridge, "showVideo").mockImplementation((option) => {
			host = option;
			// Never settles, so a video goes on until the test calls one of the kept callbacks.
			return new Promise(() => {});
		});
	});

	// The first answer ends the video: the second success and the late failure leave no trace in
	// the list. The reward comes before the count, so "pay" stands ahead of the property and the
	// quest.
	it("pays first and then counts, once, however often the host answers", () => {
		void ask();
		host.onBegin!();
		host.onSucceed!();
		host.onSucceed!();
		host.onFail!();
		expect(heard).toEqual(["Ads_Click", "Ads_Suc", "pay", "Ads_Return", '{"AdsNum":1}', "quest 9"]);
	});

	// The last column holds the arguments of each tip. On the host's channel a failure after the
	// beginning gives no tip from the game, since a second one would repeat what the host says.
	it.each([
		["before it begins", ChannelType.FACEBOOK, false, [["video_none"]]],
		["at the host, which tells the player itself", ChannelType.FACEBOOK, true, []],
		["elsewhere", ChannelType.Test, true, [["video_cancelled"]]],
	])("that fails %s is explained once", (_where, channel, hasBegun, said) => {
		vi.spyOn(ChannelManager, "getChannelType").mockReturnValue(channel);
		const tip = vi.fn();
		neighbours.toast = { tip };
		void ask();
		if (hasBegun) host.onBegin!();
		host.onFail!();
		expect(tip.mock.calls).toEqual(said);
	});

	it.each(["cancel", "fail"] as const)("that ends in a %s pays nothing", (end) => {
		void ask();
		// The video has not begun here. The list ends with the callback, so neither a success nor
		// a count was reported.
		host[end === "fail" ? "onFail" : "onCancel"]!();
		expect(heard).toEqual(["Ads_Click", end]);
	});

	it("is refused while another one runs, unless that one is never answered", async () => {
		void ask();
		const first = host;
		// The refused request calls its own onCancel and reports no click, hence a single
		// "Ads_Click" in the list.
		expect(await ask()).toBe(VideoStatus.Cancel);
		expect(heard).toEqual(["Ads_Click", "cancel"]);
		later(121);
		void ask();
		expect(host).not.toBe(first);
		// The answer of the abandoned video comes late. It must not end the second one, which is
		// still running.
		first.onSucceed!();
		expect(ads.isVideoRunning).toBe(true);
	});
});

describe("an interstitial", () => {
	let isThere: boolean;

	beforeEach(() => {
		isThere = true;
		// Answers within the call. The close callback comes in any case and says whether an ad was
		// seen; the show callback comes only for a real one.
		vi.spyOn(SdkBridge, "showInterstitial").mockImplementation((option: InterstitialOption) => {
			if (isThere) option.showCallback?.();
			option.closeCallback?.(isThere);
		});
	});

	// Level 11 gets no ad however long the wait, level 12 gets one after 90 seconds. At level 60,
	// 45 seconds are enough after an interstitial but not after a video.
	it.each([
		{ level: 11, wasVideo: false, seconds: 9999, isDue: false },
		{ level: 12, wasVideo: false, seconds: 89, isDue: false },
		{ level: 12, wasVideo: false, seconds: 90, isDue: true },
		{ level: 40, wasVideo: true, seconds: 89, isDue: false },
		{ level: 40, wasVideo: true, seconds: 90, isDue: true },
		{ level: 60, wasVideo: false, seconds: 45, isDue: true },
		{ level: 60, wasVideo: true, seconds: 45, isDue: false },
	])("at level $level, $seconds s after an ad (a video: $wasVideo), comes: $isDue", ({ isDue, ...since }) => {
		beAtLevel(since.level);
		ads.saveRecentAdTime(since.wasVideo);
		later(since.seconds);
		expect(ads.showInterstitialIfCooldown({ closeCallback: note("go on") })).toBe(isDue);
		// The game waits for this callback, so it must come last whether an ad was shown or
		// refused.
		expect(heard.at(-1)).toBe("go on");
	});

	it("counts only when there was something to see, and keeps the next one away in any case", () => {
		later(90);
		isThere = false;
		ads.showInterstitial({ closeCallback: note("go on") });
		// False means here that the next ad may not come yet. The 90 seconds had passed, so the
		// attempt that showed nothing has started the pause again.
		expect([heard, ads.getInterstitialTimes(), ads.isInterstitialCooldown()]).toEqual([["go on"], 0, false]);
		isThere = true;
		ads.showInterstitial({});
		expect(heard.slice(1)).toEqual(["Ads_Interstitial_Appear", "Ads_Interstitial"]);
		expect([ads.getInterstitialTimes(), ads.isInterstitialCooldown()]).toEqual([1, false]);
	});

	it("never comes on top of another ad", () => {
		// Neither kind of ad is ever answered, so each stays open for the rest of the test.
		vi.mocked(SdkBridge.showInterstitial).mockImplementation(() => {});
		vi.spyOn(SdkBridge, "showVideo").mockReturnValue(new Promise(() => {}));
		later(90);
		const isAsked = () => ads.showInterstitialIfCooldown({});
		expect([isAsked(), isAsked()]).toEqual([true, false]);
		// Lets the pause after the interstitial pass, so that time alone does not explain the last
		// refusal.
		later(90);
		void ads.showRewardedVideo({});
		expect(isAsked()).toBe(false);
	});

	it("comes as soon as the first pause since the start is over", () => {
		forgetAds();
		const manager = game.app.addComponent(MgrAds);
		// Loading makes the new AdsManager, whose pause starts at this moment. Made only by the
		// request 90 seconds later, it would still be at the start of its pause and refuse.
		manager.load();
		later(90);
		manager.showInterstitial(InsertAdType.RushAd, "Battle");
		expect(heard).toContain("Ads_Interstitial");
	});

	it("comes only after some of the levels, and never into a guide", () => {
		const manager = game.app.addComponent(MgrAds);
		const comesAfter = (level: number) => {
			beAtLevel(level);
			// Far longer than any pause in these tests, so only the level decides.
			later(1000);
			heard = [];
			manager.showInterstitial(InsertAdType.LevelAd, "Battle");
			return heard.length > 0;
		};
		// With the first border at 11, level 14 is three levels on and gets an ad, 13 does not.
		// Level 11 gets none, as the first stretch starts beyond its border. In the last stretch
		// every second level counts: 51 and 53, but not 52.
		expect([11, 13, 14, 32, 34, 35, 51, 52, 53].filter(comesAfter)).toEqual([14, 32, 35, 51, 53]);
		neighbours.guide = { isInGuide: () => true };
		// Level 14 had its ad a moment ago, so the guide alone makes the difference.
		expect(comesAfter(14)).toBe(false);
	});
});

it("counts the videos of a day, which begins at eight", async () => {
	const manager = game.app.addComponent(MgrAds);
	manager.load();
	// Begins a day, as none is stored yet, and starts the timer that later clears the counts
	// without a call from the test.
	manager.initLoadData();
	manager.addTodayTimes(AD_TYPE.Drill);
	manager.addTodayTimes(AD_TYPE.Drill);
	expect([manager.getAdTimes(AD_TYPE.Drill), manager.getAdTimes(AD_TYPE.Bomb)]).toEqual([2, 0]);
	expect(LocalStorage.getItem("ad_daily_times_key")).toEqual({ 1: 2 });
	// It is 7:59:59 now, still the old day, and the count survives being read from the storage
	// again.
	await game.run(1);
	manager.load();
	expect(manager.getAdTimes(AD_TYPE.Drill)).toBe(2);
	await game.run(3);
	expect(manager.getAdTimes(AD_TYPE.Drill)).toBe(0);
	// The stored date is the start of the day at eight, not the moment when the timer noticed it.
	expect(LocalStorage.getItem("ad_daily_date_key")).toBe(new Date(2024, 4, 1, 8).getTime());
});
