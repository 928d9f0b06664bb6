import { SdkKit } from "../SdkKit";
import { OUTCOME_FAILED, OUTCOME_REFUSED, OUTCOME_SUCCESS, SdkAdsBase } from "./SdkAdsBase";

/** Turns the outcomes of ads into promises: the way the game's own ads take. */
export class SdkAdsBridge extends SdkAdsBase {
	static readonly adFailureError = { code: "AD_FAILED", message: "AD_FAILED" };
	static readonly adRefusalError = { code: "AD_REFUSED", message: "The ad was closed before its end" };

	static loadInterstitial(): Promise<boolean> {
		SdkKit.log(SdkAdsBridge.tag, "loadInterstitial", 1111);
		return SdkKit.resolvedWith(true);
	}

	static loadRewarded(): Promise<boolean> {
		SdkKit.log(SdkAdsBridge.tag, "loadRewarded", 1111);
		return SdkKit.resolvedWith(true);
	}

	static showInterstitial(): Promise<boolean> {
		SdkKit.log(SdkAdsBridge.tag, "showInterstitial");
		return new Promise((resolve, reject) => {
			SdkAdsBridge.showInterstitialAd((outcome) => {
				if (outcome === OUTCOME_SUCCESS) resolve(true);
				else reject(false);
			});
		});
	}

	/** Rejects only when the ad failed or was left early: an outcome it doesn't know earns the reward. */
	static showRewarded(): Promise<boolean> {
		SdkKit.log(SdkAdsBridge.tag, "showRewarded");
		return new Promise((resolve, reject) => {
			SdkAdsBridge.showRewardedAd((outcome) => {
				if (outcome === OUTCOME_FAILED) reject(SdkAdsBridge.adFailureError);
				else if (outcome === OUTCOME_REFUSED) reject(SdkAdsBridge.adRefusalError);
				else resolve(true);
			});
		});
	}
}
