import { page } from "../page";
import { SdkUtil } from "../SdkUtil";
import { type AdCallback, AdResult } from "./AdResult";
import { type AdBreak, DISMISSED, logged, VIEWED } from "./adBreaks";
import { SelfLoadingProvider } from "./SelfLoadingProvider";

const SETTINGS_KEY = "vx-ad-break-settings";

const RESULTS = new Map<string | undefined, AdResult>([
	[DISMISSED, AdResult.Dismissed],
	[VIEWED, AdResult.Completed],
]);

/** For channels whose pages take ad breaks. */
export class AdProviderAS extends SelfLoadingProvider {
	constructor(logTag = "VxAdsAS") {
		super(logTag);
	}

	getAdBreakFn(): ((adBreak: AdBreak) => void) | null | undefined {
		return page.VxAdBreaks?.start;
	}

	/** Whether the page takes ad breaks; the callback hears when it doesn't. */
	hasAdBreakFn(callback?: AdCallback): boolean {
		const start = this.getAdBreakFn();
		const isThere = start !== undefined && start !== null;
		this.log("hasAdBreakFn", start, isThere);
		if (!isThere) callback?.(AdResult.NotReady);
		return isThere;
	}

	override async init(): Promise<void> {
		SdkUtil.letRun(this.logTag, "init", super.init());
		this.log("init", "begun");
	}

	override logSettings(): void {
		super.logSettings();
		this.log("logSettings", localStorage.getItem(SETTINGS_KEY));
	}

	override async showRewardedVideo(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showRewardedVideo(placement);
		if (!this.hasAdBreakFn(callback)) return;
		this.startBreak({
			type: "rewarded",
			name: "reward",
			beforeAd: () => this.onAdStart(),
			afterAd: () => {},
			beforeReward: (show) => show(), // the player has asked for it already
			adDismissed: () => {},
			adViewed: () => {},
			adBreakDone: (outcome) => {
				callback?.(RESULTS.get(outcome?.status) ?? AdResult.NotReady);
				this.onAdEnd();
			},
		});
	}

	override async showInterstitial(placement: unknown, callback?: AdCallback): Promise<void> {
		void super.showInterstitial(placement);
		if (!this.hasAdBreakFn(callback)) return;
		this.startBreak({
			type: "interstitial",
			name: "next",
			beforeAd: () => this.onAdStart(),
			afterAd: () => {},
			adBreakDone: () => {
				callback?.(AdResult.Completed);
				this.onAdEnd();
			},
		});
	}

	override async showAdBreak(name: string): Promise<void> {
		void super.showAdBreak(name);
		if (!this.hasAdBreakFn()) return;
		this.startBreak({
			type: "pause",
			name,
			beforeAd: () => this.onAdStart(),
			afterAd: () => this.onAdEnd(),
			adBreakDone: () => {},
		});
	}

	private startBreak(adBreak: AdBreak): void {
		this.log("startBreak", adBreak);
		page.VxAdBreaks!.start!(logged(adBreak, (...line) => this.log(...line)));
	}
}

export class AdProviderXM extends AdProviderAS {
	constructor(logTag = "VxAdsXM") {
		super(logTag);
	}
}

export class AdProviderQL extends AdProviderAS {
	constructor(logTag = "VxAdsQL") {
		super(logTag);
	}
}

export class AdProviderDG extends AdProviderAS {
	constructor(logTag = "VxAdsDG") {
		super(logTag);
	}
}

export class AdProviderQA extends AdProviderAS {
	constructor(logTag = "VxAdsQA") {
		super(logTag);
	}
}
