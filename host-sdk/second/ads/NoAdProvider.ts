/*
 * Refuses every request for an ad without touching a platform. The two readiness checks resolve to
 * false, and loading or showing answers `NotReady` through the callback. Callers thus get an
 * answer in the same form as from a real provider and need no special case.
 */
import { AdProvider } from "./AdProvider";
import { type AdCallback, AdResult } from "./AdResult";

/** Answers while no provider is chosen: there are no ads. */
export class NoAdProvider extends AdProvider {
	constructor() {
		super("VxAdsNone");
	}

	override isEnabled(): boolean {
		return false;
	}

	override async isRewardedVideoReady(): Promise<boolean> {
		return false;
	}

	override async isInterstitialReady(): Promise<boolean> {
		return false;
	}

	/**
	 * Loading is refused too, unlike in `SelfLoadingProvider`, which answers `Completed` to it.
	 */
	override async loadRewardedVideo(_placement: unknown, callback?: AdCallback): Promise<void> {
		callback?.(AdResult.NotReady);
	}

	override async showRewardedVideo(_placement: unknown, callback?: AdCallback): Promise<void> {
		callback?.(AdResult.NotReady);
	}

	override async loadInterstitial(_placement: unknown, callback?: AdCallback): Promise<void> {
		callback?.(AdResult.NotReady);
	}

	override async showInterstitial(_placement: unknown, callback?: AdCallback): Promise<void> {
		callback?.(AdResult.NotReady);
	}
}
