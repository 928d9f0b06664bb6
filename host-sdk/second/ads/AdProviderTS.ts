/*
 * Turns each request into an ad break for `page.VxHost.tsAds` and the page's calls back into an
 * `AdResult`. Both kinds go through `startBreak`, which hands over a logged break or, without that
 * object, runs the refusal. The start and end of an ad hang on `beforeAd` and `afterAd` alone, so
 * a break without an ad reports neither.
 */
import { page } from "../page";
import { SdkUtil } from "../SdkUtil";
import { type AdCallback, AdResult, firstAnswer } from "./AdResult";
import { type AdBreak, logged } from "./adBreaks";
import { SelfLoadingProvider } from "./SelfLoadingProvider";

export class AdProviderTS extends SelfLoadingProvider {
	constructor() {
		super("VxAdsTS");
	}

	getAdApi(): { adBreak(adBreak: AdBreak): void } | undefined {
		return page.VxHost?.tsAds;
	}

	override isPlatformReady(): boolean {
		return !SdkUtil.isMissing(this.getAdApi());
	}

	override async showRewardedVideo(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showRewardedVideo(placement);
		// For a video seen to its end, `adViewed` answers `Completed`, and the `NotReady` of the
		// later `adBreakDone` is dropped.
		const answer = firstAnswer(callback);
		this.startBreak(
			{
				type: "rewarded",
				beforeAd: () => this.onAdStart(),
				afterAd: () => this.onAdEnd(),
				beforeReward: (show) => show(), // the player has asked for it already
				adDismissed: () => answer(AdResult.Dismissed),
				adViewed: () => answer(AdResult.Completed),
				adBreakDone: () => answer(AdResult.NotReady), // unless one of the others came first
			},
			() => answer(AdResult.NotReady),
		);
	}

	override async showInterstitial(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showInterstitial(placement);
		this.startBreak(
			{
				type: "interstitial",
				beforeAd: () => this.onAdStart(),
				afterAd: () => this.onAdEnd(),
				// Counts as completed even if no ad came; `Failed` is left for a missing ad
				// object.
				adBreakDone: () => callback?.(AdResult.Completed),
			},
			() => callback?.(AdResult.Failed),
		);
	}

	private startBreak(adBreak: AdBreak, refuse: () => void): void {
		if (this.isPlatformReady()) this.getAdApi()!.adBreak(logged(adBreak, (...line) => this.log(...line)));
		else refuse();
	}
}
