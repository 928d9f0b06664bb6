/*
 * Lets the game run as an Android app without a host behind it. The base class passes requests for
 * ads on to the ad wrapper, which grants a video's reward straight away and draws nothing.
 * Contexts are empty and resolve at once, while sharing and the list of supported APIs throw.
 */
import { page } from "../../engine";
import { type AdVideoOption, VideoStatus } from "../SdkWrapper";
import { type AdWrapper, BasicSocialPlayer, PlainSdkWrapper } from "./PlainSdkWrapper";

/** Videos that count as seen at once, and no other ads. */
export class AndroidAdWrapper implements AdWrapper {
	isVideoAvailable(): boolean {
		return true;
	}
	isInterstitialAvailable(): boolean {
		return true;
	}
	async showVideo(option: AdVideoOption): Promise<VideoStatus> {
		// The reward is paid before the promise resolves, and onBegin is not called.
		option.onSucceed?.();
		return VideoStatus.Success;
	}
	showInterstitial(): void {}
	showBanner(): void {}
	hideBanner(): void {}
}

/** The channel of an Android app that has no store behind it yet. */
export class AndroidSdkWrapper extends PlainSdkWrapper {
	private static readonly instance = new AndroidSdkWrapper();

	readonly me = new BasicSocialPlayer("", "", "");
	protected ads = new AndroidAdWrapper();

	static getInstance(): AndroidSdkWrapper {
		return AndroidSdkWrapper.instance;
	}

	init(): void {
		this.ads = new AndroidAdWrapper();
	}
	override getSupportedAPIs(): never {
		return notImplemented();
	}
	override getPlatform(): string {
		return "Android";
	}
	override getGameInfo(): string {
		return "android plateform";
	}
	override async getIsNetConnect(): Promise<boolean> {
		// The base class always answers true; here the page is asked.
		return page.isOnline();
	}
	override share(): never {
		return notImplemented();
	}
	override showRightUpShare(): never {
		return notImplemented();
	}
	getContextType(): string {
		return "";
	}
	getContextId(): string {
		return "";
	}
	async createContextAsync(): Promise<void> {}
	async chooseContextAsync(): Promise<void> {}
}

/**
 * Its type `never` fits overrides of whatever return type.
 */
function notImplemented(): never {
	throw new Error("Method not implemented.");
}
