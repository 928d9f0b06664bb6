/*
 * Runs rewarded breaks on `page.PkPlatform`, where the value that `startRewardedBreak` resolves to
 * decides the reward. A truthy value gives `Completed`, any other `Failed`. The start of an ad is
 * reported from within the platform's call, its end once that call has settled, and the answer
 * follows last.
 */
import { page } from "../page";
import { SdkUtil } from "../SdkUtil";
import { type AdCallback, AdResult } from "./AdResult";
import { SelfLoadingProvider } from "./SelfLoadingProvider";

/** A platform without interstitials: they count as shown. */
export class AdProviderPK extends SelfLoadingProvider {
	constructor() {
		super("VxAdsPK");
	}

	override isPlatformReady(): boolean {
		return !SdkUtil.isMissing(page.PkPlatform);
	}

	override initPlatform(): void {
		page.PkPlatform!.start().then(
			() => this.log("start", "done"),
			(error) => this.log("start", error),
		);
		this.installInputGuards();
	}

	override async showRewardedVideo(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showRewardedVideo(placement);
		const isEarned = await this.showBreak();
		callback?.(isEarned ? AdResult.Completed : AdResult.Failed);
	}

	override async showInterstitial(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showInterstitial(placement);
		callback?.(AdResult.Completed);
	}

	private async showBreak(): Promise<unknown> {
		try {
			return await page.PkPlatform!.startRewardedBreak(() => this.onAdStart());
		} finally {
			// Runs even when the platform began no ad, so an end can be reported without a start
			// before it.
			this.onAdEnd();
		}
	}
}
