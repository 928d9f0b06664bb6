/*
 * Shows the host's ads and turns their outcome into a promise that resolves with nothing or
 * rejects with `failureRecord`. Both show methods take the same way: test mode answers from a
 * toggle without touching the ads service, otherwise `show` asks the service and `settle` decides.
 * The checks and notes beside them log and answer fixed values.
 */
import type { AdsService } from "../page";
import { SdkKit } from "../SdkKit";
import { SdkPart } from "../SdkPart";
import { AD_PLACEMENT, OUTCOME_FAILED, OUTCOME_SUCCESS, SdkAdsBase } from "./SdkAdsBase";

const INTERSTITIAL_PLACEMENT = "vx-bridge-interstitial";

/** Ads for the host's own bridge, as promises. In test mode shows of one kind succeed and fail in turn. */
export class NativeAdBridge extends SdkPart {
	readonly tag = "VxAdBridge";
	rewardedToggle = false;
	interstitialToggle = false;
	readonly failureRecord = { message: "The ad was not shown" };

	checkOne(): boolean {
		return this.answer("checkOne", true);
	}
	checkTwo(): boolean {
		return this.answer("checkTwo", true);
	}
	checkThree(): boolean {
		return this.answer("checkThree", true);
	}
	checkFour(): boolean {
		return this.answer("checkFour", true);
	}
	checkFive(): boolean {
		return this.answer("checkFive", true);
	}
	noteOneAsync(): Promise<void> {
		return this.resolve("noteOneAsync", undefined);
	}
	noteTwoAsync(): Promise<void> {
		return this.resolve("noteTwoAsync", undefined);
	}

	async showRewardedAsync(): Promise<void> {
		SdkKit.log(this.tag, "showRewardedAsync");
		if (SdkKit.isTestMode()) {
			// Flipped before use: the toggle starts false, so the first show resolves, the second
			// rejects and the third resolves.
			this.rewardedToggle = !this.rewardedToggle;
			return this.settle(this.rewardedToggle);
		}
		// The callback stays empty because the service also answers the outcome as its result,
		// which `show` awaits.
		const outcome = await this.show("showRewardedAsync", (service) => service.showRewarded(AD_PLACEMENT, () => {}));
		if (outcome === OUTCOME_FAILED) SdkAdsBase.showFailureToast();
		// Nothing but `success` resolves; an unknown outcome rejects here, though
		// `SdkAdsBridge.showRewarded` would resolve it.
		return this.settle(outcome === OUTCOME_SUCCESS);
	}

	async showInterstitialAsync(): Promise<void> {
		SdkKit.log(this.tag, "showInterstitialAsync");
		if (SdkKit.isTestMode()) {
			this.interstitialToggle = !this.interstitialToggle;
			return this.settle(this.interstitialToggle);
		}
		const outcome = await this.show("showInterstitialAsync", (service) =>
			service.showInterstitial(INTERSTITIAL_PLACEMENT, () => {}),
		);
		// A failed interstitial brings no toast, so the caller learns of it by the rejection.
		return this.settle(outcome === OUTCOME_SUCCESS);
	}

	/** The outcome that the ads service answers; a page without one counts every ad as shown. */
	private async show(operation: string, ask: (service: AdsService) => string | Promise<string>): Promise<string> {
		const service = SdkAdsBase.getAdsService();
		if (!service) {
			SdkKit.log(this.tag, operation, 3333, OUTCOME_SUCCESS);
			return OUTCOME_SUCCESS;
		}
		// Awaiting takes a plain string as well as a promise. An error of the service passes
		// through and rejects the show in place of `failureRecord`.
		const outcome = await ask(service);
		SdkKit.log(this.tag, operation, 4444, outcome);
		return outcome;
	}

	private settle(shown: boolean): void {
		// Both callers are async, so the throw reaches the game's side as a rejection, with the
		// same object each time.
		if (!shown) throw this.failureRecord;
	}
}
