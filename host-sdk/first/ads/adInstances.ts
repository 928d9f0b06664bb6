import { SdkKit } from "../SdkKit";
import { SdkAdsBridge } from "./SdkAdsBridge";

/** An interstitial as the game holds it; it may be loaded and shown any number of times. */
export class SdkInterstitialAd {
	readonly tag = "VxInterstitial";

	async loadAsync(): Promise<boolean> {
		SdkKit.log(this.tag, "loadAsync");
		return SdkAdsBridge.loadInterstitial();
	}

	async showAsync(): Promise<boolean> {
		SdkKit.log(this.tag, "showAsync");
		return SdkAdsBridge.showInterstitial();
	}
}

/** A rewarded video as the game holds it: a resolved show has earned its reward. */
export class SdkRewardedAd {
	readonly tag = "VxRewardedVideo";

	async loadAsync(): Promise<boolean> {
		SdkKit.log(this.tag, "loadAsync");
		return SdkAdsBridge.loadRewarded();
	}

	async showAsync(): Promise<boolean> {
		SdkKit.log(this.tag, "showAsync");
		return SdkAdsBridge.showRewarded();
	}
}
