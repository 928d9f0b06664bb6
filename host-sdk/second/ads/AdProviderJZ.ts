import { page } from "../page";
import type { JzAds } from "../platforms";
import { SdkUtil } from "../SdkUtil";
import { type AdCallback, AdResult, firstAnswer } from "./AdResult";
import { SelfLoadingProvider } from "./SelfLoadingProvider";

/** Every ad is an object of its own, which is loaded and then shown. The game runs on under it. */
export class AdProviderJZ extends SelfLoadingProvider {
	constructor() {
		super("VxAdsJZ");
	}

	getPlatformApi(): JzAds | undefined {
		return page.VxHost?.jzAds;
	}

	override isPlatformReady(): boolean {
		return !SdkUtil.isMissing(this.getPlatformApi());
	}

	override initPlatform(): void {
		this.log("initPlatform", this.getPlatformApi());
	}

	override async showRewardedVideo(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showRewardedVideo(placement);
		const answer = firstAnswer(callback);
		const ad = this.getPlatformApi()!.createRewardedVideo({ adUnitId: page.VxHost!.jzRewardedUnit });
		ad.onLoad(() => {
			ad.show().then(
				() => this.log("shown"),
				(error) => this.fail(error, answer),
			);
		});
		ad.onError((error) => {
			console.error(error);
			this.fail(error, answer);
		});
		ad.onClose((result) => answer(result?.isEnded ? AdResult.Completed : AdResult.Dismissed));
		ad.load();
	}

	override async showInterstitial(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showInterstitial(placement);
		const answer = firstAnswer(callback);
		const ad = this.getPlatformApi()!.createInterstitial({ adUnitId: page.VxHost!.jzInterstitialUnit });
		ad.onLoad(() => {
			ad.show().then(
				() => answer(AdResult.Completed),
				(error) => this.fail(error, answer),
			);
		});
		ad.onError((error) => this.fail(error, answer));
		ad.load();
	}

	private fail(error: unknown, answer: AdCallback): void {
		this.log("failed", error);
		answer(AdResult.Failed);
	}
}
