/*
 * Answers the platform's calls by itself, with fixed values and without asking anything outside.
 * Videos, interstitials and shares run the caller's callbacks straight away, so a feature takes
 * its normal course although nothing was shown. The instance is shared but holds no state.
 */
import {
	type AdVideoOption,
	type InterstitialOption,
	type SdkWrapper,
	type ShareOption,
	VideoStatus,
} from "./SdkWrapper";

/** A channel without a platform behind it: every ad counts as seen at once, nobody else is there. */
export class StandInSdkWrapper implements SdkWrapper {
	private static readonly instance = new StandInSdkWrapper();

	static getInstance(): StandInSdkWrapper {
		return StandInSdkWrapper.instance;
	}

	init(): void {}
	getSupportedAPIs(): string[] {
		return [];
	}
	getEntryPointData(): null {
		return null;
	}
	getPlatform(): string {
		return "WEB";
	}
	getGameInfo(): string {
		return "";
	}
	async getIsNetConnect(): Promise<boolean> {
		return true;
	}

	preloadVideo(): void {}
	preloadInterstitial(): void {}
	isVideoAvailable(): boolean {
		return true;
	}
	isInterstitialAvailable(): boolean {
		return true;
	}
	async showVideo(option: AdVideoOption): Promise<VideoStatus> {
		// Both callbacks run before the promise is returned, so `AdsManager` sees the video begun
		// and answered within its own call.
		option.onBegin?.();
		option.onSucceed?.();
		return VideoStatus.Success;
	}
	showInterstitial(option: InterstitialOption): void {
		// Called without `wasSeen`, which `AdsManager` takes as true: with 4 seen so far, it
		// reports 4 on appearing and 5 on closing.
		option.showCallback?.();
		option.closeCallback?.();
	}
	/**
	 * Resolves without running `showCallback`, so `AdsManager` counts no banner.
	 */
	async showBannerAsync(): Promise<void> {}
	hideBanner(): void {}

	getPlayerId(): string {
		return "";
	}
	getPlayerName(): string {
		return "";
	}
	getPlayerPhotoUrl(): string {
		return "";
	}
	getContextType(): string {
		return "";
	}
	getContextId(): string {
		return "";
	}
	async createContextAsync(): Promise<void> {}
	async chooseContextAsync(): Promise<void> {}
	async shareAsync(): Promise<void> {}
	share(option: ShareOption): void {
		option.successCallback?.();
	}
	async inviteAsync(): Promise<void> {}
	async postSessionScoreAsync(): Promise<void> {}
	showRightUpShare(): void {}
	playVibration(): void {}
	showModel(): void {}
}
