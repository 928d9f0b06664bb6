/*
 * Shows one interstitial at a time and leads the platform's events back to the request that is
 * running. A single ad object is reused: it loads again after each close, and an error drops it so
 * that a later request creates another. A request occupies `running` from `show` until close or
 * failure.
 */
import { services } from "../../../engine";
import type { InterstitialOption } from "../../SdkWrapper";
import type { InterstitialAd, MiniGamePlatform } from "./MiniGamePlatform";

/** The platform's ad between two things that the player does. */
export class Interstitial {
	private ad: InterstitialAd | null = null;
	/** What the ad on the screen was asked with. */
	private running: InterstitialOption | null = null;

	constructor(
		private readonly platform: MiniGamePlatform,
		private readonly onShown: () => void,
	) {}

	/** Fetches the ad before anybody asks for it. */
	preload(): void {
		if (this.platform.settings.interstitial) this.ad ??= this.create();
	}

	show(option: InterstitialOption): void {
		if (this.running) {
			services.log.error("正在展示插屏");
			return;
		}
		this.running = option;
		// An ad that exists is shown at once, even if it is still loading; a rejected show ends in
		// `errCallback`.
		if (this.ad) void this.play(this.ad);
		else if (this.platform.settings.interstitial) this.playOnceLoaded((this.ad = this.create()));
		else this.fail();
	}

	private playOnceLoaded(ad: InterstitialAd): void {
		const play = (): void => {
			// Each close loads the ad again, so a listener left here would show the next one
			// unasked.
			ad.offLoad(play);
			void this.play(ad);
		};
		ad.onLoad(play);
	}

	private async play(ad: InterstitialAd): Promise<void> {
		try {
			await ad.show();
		} catch {
			return this.fail();
		}
		this.onShown();
		this.running?.showCallback?.();
	}

	private fail(): void {
		const { running } = this;
		// Cleared before the callback, so that the callback may ask for another ad.
		this.running = null;
		running?.errCallback?.();
	}

	private create(): InterstitialAd {
		const { api, settings } = this.platform;
		const ad = api.createInterstitialAd({ adUnitId: settings.interstitial });
		ad.onClose(() => {
			const { running } = this;
			this.running = null;
			running?.closeCallback?.();
			ad.load();
		});
		ad.onError(() => {
			ad.offClose();
			ad.offError();
			ad.destroy();
			this.ad = null;
			this.fail();
		});
		ad.load();
		return ad;
	}
}
