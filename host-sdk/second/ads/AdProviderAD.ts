import { page } from "../page";
import type { AdService } from "../platforms";
import { type AdCallback, AdResult, firstAnswer } from "./AdResult";
import { SelfLoadingProvider } from "./SelfLoadingProvider";

/** Under this name the platform keeps the game's ads of each kind. */
const SERVICE = "game";
const SECONDS_BETWEEN_ADS = 45;
/** The first interstitial waits this much longer. */
const EXTRA_SECONDS_AT_START = 15;

/** Interstitials keep a distance from the ad before. */
export class AdProviderAD extends SelfLoadingProvider {
	lastAdShownAt = Date.now() + EXTRA_SECONDS_AT_START * 1000;

	constructor() {
		super("VxAdsAD");
	}

	hasAdApi(): boolean {
		const platform = page.VxHost?.adPlatform;
		const parts = [platform, platform?.rewarded?.[SERVICE], platform?.interstitial];
		this.log("hasAdApi", ...parts);
		return parts.every(Boolean);
	}

	isInterstitialCooledDown(): boolean {
		return (Date.now() - this.lastAdShownAt) / 1000 >= SECONDS_BETWEEN_ADS;
	}

	override async showRewardedVideo(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showRewardedVideo(placement);
		this.show(page.VxHost?.adPlatform?.rewarded?.[SERVICE], callback);
	}

	override async showInterstitial(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showInterstitial(placement);
		this.log("showInterstitial", new Date().toString(), new Date(this.lastAdShownAt).toString());
		if (this.isInterstitialCooledDown()) this.show(page.VxHost?.adPlatform?.interstitial?.[SERVICE], callback);
		else callback?.(AdResult.NotReady);
	}

	/** The platform answers in the values of `AdResult`. */
	private show(service: AdService | undefined, callback?: AdCallback): void {
		if (!this.hasAdApi() || !service) {
			callback?.(AdResult.NotReady);
			return;
		}
		const answer = firstAnswer(callback);
		this.onAdStart();
		service.show(
			(result) => {
				this.log("result", result);
				answer(result);
				this.onAdEnd();
				if (result !== AdResult.NotReady) this.lastAdShownAt = Date.now();
			},
			(error) => {
				this.log("error", error);
				answer(AdResult.NotReady);
				this.onAdEnd();
			},
		);
	}
}
