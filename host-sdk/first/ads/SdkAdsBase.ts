import { type AdsService, page } from "../page";
import { SdkKit } from "../SdkKit";

export const OUTCOME_SUCCESS = "success";
export const OUTCOME_FAILED = "failed";
export const OUTCOME_REFUSED = "refused";

/** Names the game's ad place to the ads service. */
export const AD_PLACEMENT = "vx-game";

const SIMULATED_OUTCOME_KEY = "vx-simulated-outcome";
const FAILURE_TOAST = "The ad could not be shown. Please try again later.";
const REFUSAL_TOAST = "Watch the ad to its end to get the reward.";

/** What all ad classes share: the page's ads service, the toasts, and the outcomes simulated in test mode. */
export class SdkAdsBase {
	static readonly tag: string = "VxAds";

	static getAdsService(): AdsService | null | undefined {
		return page.VxAdsService;
	}

	static isAdsServiceAvailable(): boolean {
		return SdkAdsBase.getAdsService() != null;
	}

	static showFailureToast(): void {
		SdkKit.log(SdkAdsBase.tag, "showFailureToast");
		page.VxToast?.(FAILURE_TOAST);
	}

	static showRefusalToast(): void {
		SdkKit.log(SdkAdsBase.tag, "showRefusalToast");
		page.VxToast?.(REFUSAL_TOAST);
	}

	/** Refused, success, failed, and again from the start; the place in the round outlives the page. */
	static nextSimulatedOutcome(): string {
		const storage = page.VxEngine?.localStorage ?? localStorage;
		const turn = (Number(storage.getItem(SIMULATED_OUTCOME_KEY)) % 3) + 1;
		storage.setItem(SIMULATED_OUTCOME_KEY, String(turn));
		const outcome = [OUTCOME_REFUSED, OUTCOME_SUCCESS, OUTCOME_FAILED][turn - 1];
		SdkKit.log(SdkAdsBase.tag, "nextSimulatedOutcome", turn, outcome);
		return outcome;
	}

	/** Shows an interstitial and hands on its outcome; a page without an ads service counts every ad as shown. */
	protected static showInterstitialAd(done: (outcome: string) => void): void {
		SdkAdsBase.showAd("showInterstitial", done);
	}

	/** The same for a rewarded ad, with a toast when it brings no reward. */
	protected static showRewardedAd(done: (outcome: string) => void): void {
		SdkAdsBase.showAd("showRewarded", (outcome) => {
			if (outcome === OUTCOME_FAILED) SdkAdsBase.showFailureToast();
			else if (outcome === OUTCOME_REFUSED) SdkAdsBase.showRefusalToast();
			done(outcome);
		});
	}

	private static showAd(kind: "showInterstitial" | "showRewarded", done: (outcome: string) => void): void {
		const service = SdkAdsBase.getAdsService();
		if (!service) {
			SdkKit.log(SdkAdsBase.tag, kind, 3333, OUTCOME_SUCCESS);
			done(OUTCOME_SUCCESS);
			return;
		}
		service[kind](AD_PLACEMENT, (reported) => {
			const simulated = kind === "showRewarded" && SdkKit.isTestMode();
			const outcome = simulated ? SdkAdsBase.nextSimulatedOutcome() : reported;
			SdkKit.log(SdkAdsBase.tag, kind, 4444, outcome);
			done(outcome);
		});
	}
}
