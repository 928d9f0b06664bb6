/*
 * Drives the mini-game channel through `WxAdManager` against a mocked platform, and checks what
 * the player and the callbacks get to notice. Callbacks, mask events, battle calls and loading
 * notices all write to the one list `heard`, so a test can check their order across objects. Tests
 * raise the platform's events by hand and move time on with `game.run`. The last group checks the
 * tracking calls, with a stubbed global and a stored counter.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { GlobalEvent, Tools } from "../../../core";
import { startTestGame, type TestGame } from "../../../core/testing";
import { globalEvents, services, storage } from "../../../engine";
import { neighbours } from "../../neighbours";
import { type AdVideoOption, VideoStatus } from "../../SdkWrapper";
import { TrackingIOMgr } from "../TrackingIOMgr";
import type { MiniGameApi } from "./MiniGamePlatform";
import { WxAdManager } from "./WxAdManager";

const settings = {
	rewardedVideo: "video-unit",
	interstitial: "interstitial-unit",
	banner: "banner-unit",
	shareTitle: "Tumblewick!",
	menuShareTitle: "Tumblewick!",
	sharePictures: [1, 2, 3].map((n) => ({ id: `picture-${n}`, address: `https://pictures.test/${n}` })),
};
const refuse = () => Promise.reject(new Error("refused"));

let game: TestGame;
let heard: string[];
let api: ReturnType<typeof makeApi>;
let wrapper: WxAdManager;

const note = (name: string) => () => void heard.push(name);
const option = (): AdVideoOption => ({
	onBegin: note("begin"),
	onSucceed: note("succeed"),
	onCancel: note("cancel"),
	onFail: note("fail"),
});

/** An ad whose events the test raises: `ad.close({ isEnded: true })`. */
function makeAd() {
	// Holds one listener per event: registering replaces the former one, and the `off` methods put
	// back an empty function whatever they are given. `load` resolves but doesn't raise the load
	// event, so a test must call `loaded` itself.
	const ad = {
		close: (_result?: object) => {},
		error: (_reason?: unknown) => {},
		loaded: () => {},
		load: vi.fn(async () => {}),
		show: vi.fn(async () => {}),
		hide: vi.fn(),
		destroy: vi.fn(),
		style: { left: 0, top: 0, width: 0, realHeight: 0 },
		onClose: (listener: () => void) => void (ad.close = listener),
		onError: (listener: () => void) => void (ad.error = listener),
		onLoad: (listener: () => void) => void (ad.loaded = listener),
		onResize() {},
		offClose: () => void (ad.close = () => {}),
		offError: () => void (ad.error = () => {}),
		offLoad: () => void (ad.loaded = () => {}),
	};
	return ad;
}

function makeApi() {
	const videos = [makeAd()];
	const interstitials = [makeAd()];
	const banners = [makeAd()];
	/** Hands out the first ad and from then on fresh ones. */
	const dealer = (ads: ReturnType<typeof makeAd>[]) => {
		let dealt = 0;
		// The first call returns the ad at index 0, which a test can prepare beforehand. The
		// second finds index 1 empty, makes an ad and stores it there, so from the first call on
		// the array's length tells how many were created.
		return vi.fn(() => (ads[dealt++] ??= makeAd()));
	};
	return {
		videos,
		interstitials,
		banners,
		createRewardedVideoAd: dealer(videos),
		createInterstitialAd: dealer(interstitials),
		createBannerAd: dealer(banners),
		getSystemInfoSync: () => ({ windowWidth: 400, windowHeight: 800 }),
		getSystemInfo: vi.fn(),
		getAccountInfoSync: () => ({ miniProgram: { appId: "app-1" } }),
		showLoading: ({ title }: { title: string }) => void heard.push(title),
		hideLoading: note("hide notice"),
		shareAppMessage: vi.fn(),
		requestSubscribeMessage: vi.fn(),
	};
}

beforeEach(async () => {
	game = await startTestGame();
	heard = [];
	api = makeApi();
	globalEvents.on(GlobalEvent.ShowMask, (isShown) => heard.push(`mask ${isShown}`));
	neighbours.battle = { pause: note("pause"), resume: note("resume") };
	wrapper = new WxAdManager({ api: api as unknown as MiniGameApi, settings });
	// Preloading creates the first video and the first interstitial and loads each once. The list
	// and the mock must be in place by now; a banner is created only when shown.
	wrapper.init();
});

describe("a rewarded video", () => {
	const ended = (how: string) => ["hide notice", "mask false", "resume", how];

	it.each([
		{ result: { isEnded: true }, status: VideoStatus.Success, how: "succeed" },
		{ result: { isEnded: false }, status: VideoStatus.Cancel, how: "cancel" },
	])("stops the battle, and ends in a $how when the player closes it so", async ({ result, status, how }) => {
		const answer = wrapper.showVideo(option());
		// The first request is registered before `showVideo` returns, so the second is turned away
		// in the same tick and adds nothing to `heard`.
		expect(wrapper.showVideo(option())).toBeUndefined();
		await game.run(0.1);
		expect(heard).toEqual(["mask true", "pause", "广告加载中...", "hide notice", "begin"]);
		api.videos[0].close(result);
		expect(await answer).toBe(status);
		// Skips the five entries checked above. The mask and the battle are released before the
		// option's callback runs.
		expect(heard.slice(5)).toEqual(ended(how));
		// One load comes from the preload, the other from the close handler.
		expect(api.videos[0].load).toHaveBeenCalledTimes(2); // the next one is on its way
	});

	it("is loaded once more when it doesn't show", async () => {
		// Only the first show is refused; the retry loads the ad and then gets the mock's normal
		// answer.
		api.videos[0].show.mockImplementationOnce(refuse);
		void wrapper.showVideo(option());
		await game.run(0.1);
		expect(heard).toContain("begin");
	});

	it.each(["load", "show"] as const)(
		"that can't %s again says so, fails, and leaves room for the next",
		async (step) => {
			// The first show must fail in both cases, or the retry would never start. After that
			// either the load or the second show is refused.
			api.videos[0].show.mockImplementationOnce(refuse);
			api.videos[0][step].mockImplementation(refuse);
			const answer = wrapper.showVideo(option());
			// The notice stands for 2 seconds before the failure is reported: at 1.9 it is still
			// the latest entry, at 2.1 the video has ended.
			await game.run(1.9);
			expect(heard.at(-1)).toBe("广告未就绪，请稍后重试！");
			await game.run(0.2);
			expect(await answer).toBe(VideoStatus.Fail);
			expect(heard.slice(-4)).toEqual(ended("fail"));
			expect(wrapper.showVideo(option())).toBeDefined();
		},
	);

	it("isn't answered twice when the platform fails after its end", async () => {
		void wrapper.showVideo(option());
		await game.run(0.1);
		const [first] = api.videos;
		const { error } = first;
		first.close({ isEnded: true });
		// No video runs any more, so the handler schedules no failure and just discards the ad.
		// The next request therefore creates the second one.
		error();
		const count = heard.length;
		void wrapper.showVideo(option());
		// Longer than the 2 seconds after which a belated failure would reach the new request.
		await game.run(3);
		expect(heard.slice(count)).not.toContain("fail");
		expect(api.videos).toHaveLength(2);
	});

	it("fails at once in a build without an ad unit", async () => {
		wrapper = new WxAdManager({
			api: api as unknown as MiniGameApi,
			settings: { ...settings, rewardedVideo: "", interstitial: "" },
		});
		// The wrapper from `beforeEach` has already created a video, and that call must not count
		// here.
		api.createRewardedVideoAd.mockClear();
		wrapper.init();
		expect(await wrapper.showVideo(option())).toBe(VideoStatus.Fail);
		wrapper.showInterstitial({ errCallback: note("no interstitial") });
		expect(heard.at(-1)).toBe("no interstitial");
		expect(api.createRewardedVideoAd).not.toHaveBeenCalled();
	});
});

describe("an interstitial", () => {
	const ask = () =>
		wrapper.showInterstitial({
			showCallback: note("shown"),
			closeCallback: note("closed"),
			errCallback: note("error"),
		});

	it("is refused while another one shows, and makes room when it closes", async () => {
		// A refused request calls none of its callbacks, so the log is the one place where it
		// shows. It is noted before "shown" because the refusal is immediate, while the first
		// request still waits for the ad.
		services.log = { ...services.log, error: note("log") };
		ask();
		ask();
		await game.run(0.1);
		expect(heard).toEqual(["log", "shown"]);
		api.interstitials[0].close();
		ask();
		await game.run(0.1);
		expect(heard.slice(2)).toEqual(["closed", "shown"]);
	});

	it("is made anew after an error of the platform, and shows once it is loaded", async () => {
		// No request is running, so this error calls nobody back; it only drops the preloaded ad.
		api.interstitials[0].error();
		ask();
		await game.run(0.1);
		expect(heard).toEqual([]);
		api.interstitials[1].loaded();
		await game.run(0.1);
		expect(heard).toEqual(["shown"]);
	});
});

it("a banner is used again for half a minute, and stays hidden when it loads late", async () => {
	await wrapper.showBannerAsync({ showCallback: note("shown") });
	// At 29 seconds the banner is younger than its 30 and is reused; at 31 it is replaced. Only
	// the first request carries a callback, hence the single "shown".
	await game.run(29);
	await wrapper.showBannerAsync({});
	expect(api.banners).toHaveLength(1);
	await game.run(2);
	await wrapper.showBannerAsync({});
	expect([api.banners.length, heard]).toEqual([2, ["shown"]]);
	wrapper.hideBanner();
	const [, banner] = api.banners;
	// Forgets the direct call from `hideBanner`, so that only the delayed look, 2 seconds later,
	// can satisfy the check.
	banner.hide.mockClear();
	banner.loaded();
	await game.run(2.1);
	expect(banner.hide).toHaveBeenCalled();
});

it.each([
	{ seconds: 2.9, end: "fail" },
	{ seconds: 3, end: "success" },
])("a player who shares and is away for $seconds s has shared: $end", ({ seconds, end }) => {
	wrapper.share({ successCallback: note("success"), failCallback: note("fail") });
	expect(api.shareAppMessage.mock.calls[0][0].imageUrlId).toMatch(/^picture-[123]$/);
	// Kept apart because the replacement calls it; reading `services.now` inside would recurse
	// without end.
	const { now } = services;
	services.now = () => now() + seconds * 1000; // no frame runs meanwhile
	wrapper.checkShareResult(3000);
	// The first check has settled the share: 2900 ms falls short of 3000, while exactly 3000 is
	// enough. This one finds nothing pending and must stay silent.
	wrapper.checkShareResult(3000);
	expect(heard).toEqual([end]);
});

describe("tracking", () => {
	const tracking = { event: vi.fn(), register: vi.fn() };

	beforeEach(() => {
		vi.stubGlobal("TrackingIO", tracking);
		// The mocks are shared by the whole group, so calls from the previous test have to go.
		tracking.event.mockClear();
		tracking.register.mockClear();
		TrackingIOMgr.init();
	});

	it("hears of an installation once, at its first ad", async () => {
		for (let i = 0; i < 2; i++) await wrapper.showBannerAsync({});
		expect(tracking.register).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(/^UUID_\w{30}$/), {});
		TrackingIOMgr.init();
		await wrapper.showBannerAsync({});
		expect(tracking.register).toHaveBeenCalledTimes(1);
	});

	it("hears of the videos of the first day, and calls those from the 29th on the 29th", async () => {
		// From 27 the three rounds count to 28, 29 and 30, and the last is still reported as 29.
		storage.setItem("by_hotCloudWatchNum", "27");
		TrackingIOMgr.init();
		const watch = () => {
			TrackingIOMgr.addWatchNum();
			TrackingIOMgr.reportEvent();
		};
		for (let i = 0; i < 3; i++) watch();
		expect(tracking.event.mock.calls.map(([name]) => name)).toEqual(["event_28", "event_29", "event_29"]);
		// With 25 hours gone the first day is over: the fourth round sends no event, yet the
		// stored count goes on to 31.
		Tools.serverTime += 25 * 3_600_000;
		watch();
		expect(tracking.event).toHaveBeenCalledTimes(3);
		expect(storage.getItem("by_hotCloudWatchNum")).toBe("31");
	});
});
