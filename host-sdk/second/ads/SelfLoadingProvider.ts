import { AdProvider } from "./AdProvider";
import { type AdCallback, AdResult } from "./AdResult";

/** For platforms that load their ads themselves: whoever asks for it beforehand hears at once that it is done. */
export class SelfLoadingProvider extends AdProvider {
	override async loadRewardedVideo(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.loadRewardedVideo(placement);
		callback?.(AdResult.Completed);
	}

	override async loadInterstitial(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.loadInterstitial(placement);
		callback?.(AdResult.Completed);
	}
}
