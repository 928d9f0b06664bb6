import { page } from "../page";
import type { GpResponse } from "../platforms";
import { SdkUtil } from "../SdkUtil";
import { type AdCallback, AdResult } from "./AdResult";
import { SelfLoadingProvider } from "./SelfLoadingProvider";

export class AdProviderGP extends SelfLoadingProvider {
	constructor() {
		super("VxAdsGP");
	}

	override isPlatformReady(): boolean {
		return !SdkUtil.isMissing(page.GpPlatform);
	}

	override initPlatform(): void {
		this.installInputGuards();
	}

	override async showRewardedVideo(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showRewardedVideo(placement);
		const isCompleted = await this.show(() => page.GpPlatform!.showRewarded());
		callback?.(isCompleted ? AdResult.Completed : AdResult.Failed);
	}

	override async showInterstitial(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showInterstitial(placement);
		const isCompleted = await this.show(() => page.GpPlatform!.showInterstitial());
		callback?.(isCompleted ? AdResult.Completed : AdResult.NotReady);
	}

	/** The game stands still until the ad has ended, also when it fails. */
	private async show(ask: () => Promise<GpResponse>): Promise<boolean> {
		this.onAdStart();
		try {
			const response = await ask();
			return Boolean(response[AdResult.Completed]);
		} finally {
			this.onAdEnd();
		}
	}
}
