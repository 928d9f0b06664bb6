import { SdkUtil } from "../SdkUtil";
import { type AdCallback, AdResult } from "./AdResult";
import { SelfLoadingProvider } from "./SelfLoadingProvider";

/** For channels without ads: every request counts as seen to its end, at once, and nothing is reported. */
export class AdProviderFA extends SelfLoadingProvider {
	constructor(logTag = "VxAdsFA") {
		super(logTag);
	}

	override async init(): Promise<void> {
		await super.init();
		SdkUtil.setReportEnabled(false);
	}

	override async showRewardedVideo(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showRewardedVideo(placement);
		callback?.(AdResult.Completed);
	}

	override async showInterstitial(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showInterstitial(placement);
		callback?.(AdResult.Completed);
	}
}

export class AdProviderCG extends AdProviderFA {
	constructor() {
		super("VxAdsCG");
	}
}
