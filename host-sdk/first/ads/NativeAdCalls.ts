/*
 * Passes the outcome string of an ad to an optional callback, leaving the service, toasts and
 * simulated outcomes to the inherited methods.
 */
import { SdkKit } from "../SdkKit";
import { SdkAdsBase } from "./SdkAdsBase";

type OutcomeCallback = (outcome: string) => void;

/** Ads for scripts of the host that want the bare outcome. */
export class NativeAdCalls extends SdkAdsBase {
	static playInterstitial(callback?: OutcomeCallback): void {
		SdkKit.log(NativeAdCalls.tag, "playInterstitial", 1111);
		// The wrapper lets a caller leave the callback out, since the inherited method calls
		// `done` without checking it.
		NativeAdCalls.showInterstitialAd((outcome) => callback?.(outcome));
	}

	static playRewarded(callback?: OutcomeCallback): void {
		SdkKit.log(NativeAdCalls.tag, "playRewarded", 1111);
		NativeAdCalls.showRewardedAd((outcome) => callback?.(outcome));
	}
}
