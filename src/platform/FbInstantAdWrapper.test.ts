/*
 * Checks that ads are kept ready, shown and reported, against a stubbed host whose ads load and
 * show as two mocks decide. Timers are fake, so the pauses between load attempts pass at once when
 * a test advances the clock. Each test starts its own wrapper, and the stubs are undone after it.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { services } from "../engine";
import { FbInstantAdWrapper } from "./FbInstantAdWrapper";
import { VideoStatus } from "./SdkWrapper";

const AD_APIS = ["getRewardedVideoAsync", "getInterstitialAdAsync"];

let loadAsync: ReturnType<typeof vi.fn>;
let showAsync: ReturnType<typeof vi.fn>;
let warn: ReturnType<typeof vi.spyOn>;

/** A started wrapper on a host whose ads load and show as the two mocks say. */
async function start(supported = AD_APIS): Promise<FbInstantAdWrapper> {
	const getAd = async () => ({ loadAsync, showAsync });
	vi.stubGlobal("VxSdk", {
		getSupportedAPIs: () => supported,
		getRewardedVideoAsync: getAd,
		getInterstitialAdAsync: getAd,
	});
	const ads = new FbInstantAdWrapper();
	ads.init({});
	await settled();
	return ads;
}

/**
 * Zero milliseconds let pending promises run without moving the clock, so no retry pause ends.
 */
const settled = () => vi.advanceTimersByTimeAsync(0);

/** A video request that writes down which of its callbacks ran. */
function videoRequest() {
	const calls: string[] = [];
	const note = (name: string) => () => void calls.push(name);
	return { calls, option: { onBegin: note("begin"), onSucceed: note("succeed"), onFail: note("fail") } };
}

beforeEach(() => {
	vi.useFakeTimers();
	loadAsync = vi.fn(async () => true);
	showAsync = vi.fn(async () => true);
	warn = vi.spyOn(services.log, "warn").mockImplementation(() => {});
});
afterEach(() => {
	vi.useRealTimers();
	vi.restoreAllMocks();
	vi.unstubAllGlobals();
});

describe("rewarded videos", () => {
	test("a video seen to its end pays once, and the next one is loaded", async () => {
		const ads = await start();
		const { calls, option } = videoRequest();
		expect(await ads.showVideo(option)).toBe(VideoStatus.Success);
		expect(calls).toEqual(["begin", "succeed"]);
		await settled();
		expect(ads.isVideoAvailable()).toBe(true);
	});

	test("a refused show fails, and the next one is loaded", async () => {
		showAsync.mockRejectedValue({ code: "AD_REFUSED" });
		const ads = await start();
		const { calls, option } = videoRequest();
		expect(await ads.showVideo(option)).toBe(VideoStatus.Fail);
		expect(calls).toEqual(["begin", "fail"]);
		await settled();
		expect(ads.isVideoAvailable()).toBe(true);
	});

	test("a host without ads loads none and answers every request with a failure", async () => {
		const ads = await start([]);
		expect(loadAsync).not.toHaveBeenCalled();
		const { calls, option } = videoRequest();
		expect(await ads.showVideo(option)).toBe(VideoStatus.Fail);
		// With no ad to show, onBegin is left out.
		expect(calls).toEqual(["fail"]);
	});
});

test("interstitials let the game go on, shown, refused or missing", async () => {
	// The first show succeeds, the second is refused with a bare false.
	showAsync.mockResolvedValueOnce(true).mockRejectedValueOnce(false);
	const ads = await start();
	const calls: string[] = [];
	const option = {
		closeCallback: (wasSeen?: boolean) => calls.push(wasSeen ? "seen" : "go on"),
		showCallback: (wasSeen?: boolean) => calls.push(wasSeen ? "show" : "no show"),
	};
	for (const _outcome of ["shown", "refused"]) {
		ads.showInterstitial(option);
		await settled();
	}
	// Empties the list in place, as if no ad had loaded. This answer comes within the call, so
	// nothing has to settle before the check.
	ads.readyInterstitials.length = 0;
	ads.showInterstitial(option);
	expect(calls).toEqual(["seen", "show", "go on", "no show", "go on", "no show"]);
});

test("an ad that does not load is tried four times in all, then left", async () => {
	loadAsync.mockRejectedValue(new Error("offline"));
	// Only videos are supported, so interstitials add nothing to the counts.
	await start(["getRewardedVideoAsync"]);
	// The first retry follows at once, the next ones after 30 seconds each: one second short of
	// that there were two loads.
	await vi.advanceTimersByTimeAsync(29_000);
	expect(loadAsync).toHaveBeenCalledTimes(2);
	await vi.advanceTimersByTimeAsync(600_000);
	expect(loadAsync).toHaveBeenCalledTimes(4);
	// The first failure is logged with another text, so four loads leave three of these.
	const failures = warn.mock.calls.filter(([text]: unknown[]) => text === "ad failed to preload: offline");
	expect(failures).toHaveLength(3);
});
