import { publish } from "../../common/page";
import { page } from "../page";
import { type AdCallback, AdResult } from "./AdResult";
import { MiniGameAdapter } from "./MiniGameAdapter";
import { SelfLoadingProvider } from "./SelfLoadingProvider";

export class AdProviderMG extends SelfLoadingProvider {
	constructor() {
		super("VxAdsMG");
	}

	/** A preview has nothing to wait for: its platform comes with the start. */
	override isPlatformReady(): boolean {
		return MiniGameAdapter.previewScript !== "" || (page.minigame !== undefined && page.MiniGameAds !== undefined);
	}

	override initPlatform(): void {
		this.log("initPlatform");
		publish({ VxMiniGame: page.minigame });
		void MiniGameAdapter.init(() => {
			this.log("initPlatform", MiniGameAdapter, page.MiniGameAds);
			MiniGameAdapter.onPause = () => this.onAdStart();
			MiniGameAdapter.onResume = () => this.onAdEnd();
		});
	}

	/** Platforms that can't be asked are always ready. */
	override async isRewardedVideoReady(): Promise<boolean> {
		const ads = page.MiniGameAds;
		const isReady = ads?.isRewardedVideoReady ? await ads.isRewardedVideoReady() : true;
		this.log("isRewardedVideoReady", isReady);
		return isReady;
	}

	override async isInterstitialReady(): Promise<boolean> {
		const isReady = (await page.MiniGameAds?.isInterstitialReady()) ?? false;
		this.log("isInterstitialReady", isReady);
		return isReady;
	}

	override async showRewardedVideo(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showRewardedVideo(placement);
		if (await this.isRewardedVideoReady()) await MiniGameAdapter.playRewardedVideo(callback);
		else callback?.(AdResult.NotReady);
	}

	override async showInterstitial(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showInterstitial(placement);
		if (await this.isInterstitialReady()) await MiniGameAdapter.playInterstitial(callback);
		else callback?.(AdResult.NotReady);
	}

	override async showBanner(): Promise<void> {
		void super.showBanner();
		if (page.MiniGameAds?.isBannerReady()) await MiniGameAdapter.showBannerAd();
	}

	override async hideBanner(): Promise<void> {
		void super.hideBanner();
		await MiniGameAdapter.hideBannerAd();
	}
}
