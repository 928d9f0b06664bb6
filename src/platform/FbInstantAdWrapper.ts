/*
 * Loads ads of the host ahead of time and hands them out one by one. init fills the two ready
 * lists and needs the host to be there already; a show takes an ad off its list, reports the
 * outcome through callbacks, and asks for the next. An ad whose load fails goes to loadAgain,
 * which tries it a few more times.
 */
import { host as settings } from "../../settings.json";
import { services, wait } from "../engine";
import { type HostAd, hostSdk } from "./hostSdk";
import { type AdVideoOption, type InterstitialOption, type SdkRecord, VideoStatus } from "./SdkWrapper";

/**
 * Counted after the first load, so an ad gets four tries in all; the pause is in seconds.
 */
const LOAD_RETRIES = 3;
const RETRY_PAUSE = 30;

/** Keeps one rewarded video and one interstitial of the host loaded, and shows them. */
export class FbInstantAdWrapper {
	static readonly kMaxVideoInstance = 1;
	static readonly kMaxInterstitialInstance = 1;

	readonly readyVideos: HostAd[] = [];
	readonly readyInterstitials: HostAd[] = [];
	cfg: SdkRecord = {};

	init(cfg: SdkRecord): void {
		this.cfg = cfg;
		this.preloadAds();
	}

	preloadAds(): void {
		if (this.isRewardedVideoSupported()) {
			for (let i = 0; i < FbInstantAdWrapper.kMaxVideoInstance; i++) void this.preloadVideo();
		}
		if (this.isInterstitialSupported()) {
			for (let i = 0; i < FbInstantAdWrapper.kMaxInterstitialInstance; i++) void this.preloadInterstitial();
		}
	}

	async preloadVideo(): Promise<void> {
		if (this.readyVideos.length >= FbInstantAdWrapper.kMaxVideoInstance) return;
		// Passed as a function so that a request that fails does so inside preload's try.
		await preload(this.readyVideos, () => hostSdk()!.getRewardedVideoAsync(settings.rewardedVideo));
	}

	async preloadInterstitial(): Promise<void> {
		await preload(this.readyInterstitials, () => hostSdk()!.getInterstitialAdAsync(settings.interstitial));
	}

	isRewardedVideoSupported(): boolean {
		return hostSdk()!.getSupportedAPIs().includes("getRewardedVideoAsync");
	}

	isInterstitialSupported(): boolean {
		return hostSdk()!.getSupportedAPIs().includes("getInterstitialAdAsync");
	}

	isVideoAvailable(): boolean {
		return this.readyVideos.length > 0;
	}

	isInterstitialReady(): boolean {
		return this.readyInterstitials.length > 0;
	}

	/** A video closed early counts as failed: the host does not tell one from the other. */
	showVideo(option: AdVideoOption): Promise<VideoStatus> {
		return new Promise((resolve) => {
			const succeed = (): void => {
				resolve(VideoStatus.Success);
				option.onSucceed?.();
				void this.preloadVideo();
			};
			const fail = (): void => {
				void this.preloadVideo();
				resolve(VideoStatus.Fail);
				option.onFail?.();
			};
			// Taken off the list before it is shown, so the next request cannot get the same ad.
			const ad = this.readyVideos.shift();
			if (!ad) {
				fail();
				return;
			}
			option.onBegin?.();
			// With both handlers in one then, an error thrown by succeed does not lead to fail as
			// well.
			ad.showAsync().then(succeed, fail);
		});
	}

	/** The host tells of an ad only when it is over. Both callbacks run in any case. */
	showInterstitial(option: InterstitialOption): void {
		const finish = (wasSeen: boolean): void => {
			option.closeCallback?.(wasSeen);
			option.showCallback?.(wasSeen);
			void this.preloadInterstitial();
		};
		const ad = this.readyInterstitials.shift();
		if (!ad) {
			finish(false);
			return;
		}
		ad.showAsync().then(
			() => finish(true),
			() => finish(false),
		);
	}

	/** Banners go through the host directly. */
	showBanner(): void {}
	hideBanner(): void {}
}

async function preload(ready: HostAd[], ask: () => Promise<HostAd | null>): Promise<void> {
	let ad: HostAd | null = null;
	try {
		ad = await ask();
		// A host may answer with no ad; that is neither logged nor tried again.
		if (!ad) return;
		await ad.loadAsync();
		ready.push(ad);
	} catch (error) {
		services.log.warn("The host has no ad:", error);
		// Without an ad the request itself failed, and there is nothing to load again.
		if (ad) await loadAgain(ready, ad);
	}
}

async function loadAgain(ready: HostAd[], ad: HostAd): Promise<void> {
	for (let attempt = 0; attempt < LOAD_RETRIES; attempt++) {
		try {
			await ad.loadAsync();
			ready.push(ad);
			return;
		} catch (error) {
			services.log.warn(`ad failed to preload: ${messageOf(error)}`);
			// The pause follows each failure, also the last: the tries fall at 0, 30 and 60
			// seconds if loading itself takes no time.
			await wait(RETRY_PAUSE);
		}
	}
}

/** Hosts refuse with errors, records or bare values. */
export function messageOf(error: unknown): unknown {
	// An Error gives its text; a bare false has no message and comes back as it is.
	return (error as Error | null)?.message ?? error;
}
