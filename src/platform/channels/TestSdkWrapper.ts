import { director, services } from "../../engine";
import { type AdVideoOption, type InterstitialOption, type ShareOption, VideoStatus } from "../SdkWrapper";
import { type AdWrapper, BasicSocialPlayer, PlainSdkWrapper } from "./PlainSdkWrapper";

/** Ads that are over at once. Now and then there is none, as in real life. */
export class TestAdWrapper implements AdWrapper {
	isVideoAvailable(): boolean {
		return services.random() < 0.9;
	}
	isInterstitialAvailable(): boolean {
		return services.random() < 0.95;
	}
	async showVideo(option: AdVideoOption): Promise<VideoStatus> {
		if (services.random() < 0.1) {
			option.onFail?.();
			return VideoStatus.Fail;
		}
		option.onBegin?.();
		option.onSucceed?.();
		return VideoStatus.Success;
	}
	showInterstitial(option: InterstitialOption): void {
		option.showCallback?.();
		option.closeCallback?.();
	}
	showBanner(): void {
		showTestBanner(true);
	}
	hideBanner(): void {
		showTestBanner(false);
	}
}

/** Shows or hides the strip that stands for a banner, in scenes that have one. */
export function showTestBanner(isShown: boolean): void {
	const banner = director.find("Canvas/test_ad_banner");
	if (banner) banner.active = isShown;
}

/** The channel of a page without a host: for development. */
export class TestSdkWrapper extends PlainSdkWrapper {
	private static readonly instance = new TestSdkWrapper();

	readonly me = new BasicSocialPlayer("test_me", "me", "");
	protected ads = new TestAdWrapper();

	static getInstance(): TestSdkWrapper {
		return TestSdkWrapper.instance;
	}

	init(): void {
		this.ads = new TestAdWrapper();
	}
	override async shareAsync(): Promise<void> {}
	override share(option: ShareOption): void {
		option.successCallback?.();
	}
	override playVibration(): void {}
}
