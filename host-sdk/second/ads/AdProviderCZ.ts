import { page } from "../page";
import { SdkUtil } from "../SdkUtil";
import { type AdCallback, AdResult } from "./AdResult";
import { SelfLoadingProvider } from "./SelfLoadingProvider";

const PLACEMENT = "vx-game";

/** The platform says itself when an ad begins and ends. */
export class AdProviderCZ extends SelfLoadingProvider {
	constructor() {
		super("VxAdsCZ");
	}

	override isPlatformReady(): boolean {
		return !SdkUtil.isMissing(page.CzPlatform);
	}

	override initPlatform(): void {
		const platform = page.CzPlatform!;
		platform.addListener(platform.AD_STARTED, () => this.onAdStart());
		platform.addListener(platform.AD_ENDED, () => this.onAdEnd());
	}

	override async showRewardedVideo(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showRewardedVideo(placement);
		this.show({ isRewarded: true, refused: AdResult.NotReady, broken: AdResult.Failed }, callback);
	}

	override async showInterstitial(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showInterstitial(placement);
		this.show({ isRewarded: false, refused: AdResult.Failed, broken: AdResult.NotReady }, callback);
	}

	private show(ad: { isRewarded: boolean; refused: AdResult; broken: AdResult }, callback?: AdCallback): void {
		const platform = page.CzPlatform;
		if (!platform?.showAd || platform.getAdState() > 0) {
			callback?.(ad.refused);
			return;
		}
		platform.showAd({
			completeCallback: (completion) => {
				if (completion.isError) callback?.(ad.broken);
				else callback?.(completion.isWatched() ? AdResult.Completed : AdResult.Dismissed);
			},
			placementId: PLACEMENT,
			fullscreen: false,
			isRewarded: ad.isRewarded,
		});
	}
}
