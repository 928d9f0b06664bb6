import { host as settings, webHook } from "../../settings.json";
import { page } from "../engine";
import { ChannelManager, ChannelType } from "./ChannelManager";
import { channelScripts } from "./channelScripts";
import { FbInstantSdkWrapper } from "./FbInstantSdkWrapper";
import { hostSdk } from "./hostSdk";
import {
	type AdVideoOption,
	type BannerOption,
	type GameRecorder,
	type InterstitialOption,
	type ModalOption,
	type SdkRecord,
	type SdkWrapper,
	type ShareOption,
	VideoStatus,
} from "./SdkWrapper";

/** Names that `isSupportAPI` is asked for. */
export const SupportAPI = { switchGameAsync: "switchGameAsync" } as const;

const SDK_NAMES: Record<ChannelType, string> = {
	[ChannelType.Test]: "test",
	[ChannelType.Dummy]: "dummy",
	[ChannelType.WECHAT]: "wx",
	[ChannelType.BYTEDANCE]: "tt",
	[ChannelType.ANDROID]: "android",
	[ChannelType.FACEBOOK]: "facebook",
};

/** The one door to the platform: hands every call to the wrapper of the channel. */
export class SdkBridge {
	private static sdkWrapper: SdkWrapper | null = null;
	private static inited = false;
	private static sdkName = "";
	private static _channel = ChannelType.Test;

	/** Picks the wrapper and starts it, once. A platform that fails to start takes ads away, not the game. */
	static initSdk(cfg: SdkRecord): void {
		if (SdkBridge.inited) return;
		SdkBridge.inited = true;
		const channel = ChannelManager.getChannelType();
		if (ChannelManager.isMiniGame()) SdkBridge._channel = channel;
		SdkBridge.sdkName = SDK_NAMES[channel];
		SdkBridge.sdkWrapper =
			channel === ChannelType.FACEBOOK ? FbInstantSdkWrapper.getInstance() : channelScripts().getWrapper(channel);
		try {
			if (channel === ChannelType.WECHAT) channelScripts().TrackingIOMgr.init();
			SdkBridge.sdkWrapper.init(cfg);
		} catch {
			// every call guards itself against a platform that isn't there
		}
	}

	/** Tells the game's server who plays, if the build settings name one. Rejects when the host doesn't say who. */
	static async getASIDAsync(): Promise<void> {
		if (ChannelManager.getChannelType() !== ChannelType.FACEBOOK || !webHook) return;
		const { player } = hostSdk()!;
		const asid = await player.getASIDAsync();
		const ids = { asid, psid: player.getID(), appid: settings.appId, timezone: page.timezoneOffset() };
		const headers = { "content-type": "application/json" };
		page.post(`${webHook}/game-fallback`, JSON.stringify(ids), { headers }).catch(() => {}); // the game needs nothing from the answer
	}

	/** The mini-game channel, else `Test`; features ask `ChannelManager`. */
	static getChannelType(): ChannelType {
		return SdkBridge._channel;
	}
	static getSdkName(): string {
		return SdkBridge.sdkName;
	}
	static getSupportedAPIs(): string[] {
		return SdkBridge.wrapper.getSupportedAPIs();
	}
	static isSupportAPI(name: string): boolean {
		return SdkBridge.getSupportedAPIs().includes(name);
	}

	// Ads: a failing platform never reaches the feature that asked

	/** Nothing to do: wrappers load the next ad by themselves. */
	static preloadVideo(): void {}
	static preloadInterstitial(): void {}

	static isRewardVideoAvailable(): boolean {
		return quietly(() => SdkBridge.wrapper.isVideoAvailable()) ?? false;
	}
	/** `Cancel`, without a call of the option's, while another video runs. */
	static async showVideo(option: AdVideoOption): Promise<VideoStatus> {
		try {
			return (await SdkBridge.wrapper.showVideo(option)) ?? VideoStatus.Cancel;
		} catch {
			option.onFail?.();
			return VideoStatus.Fail;
		}
	}
	static showInterstitial(option: InterstitialOption): void {
		quietly(() => SdkBridge.wrapper.showInterstitial(option));
	}
	static showBannerAsync(option: BannerOption): Promise<unknown> | undefined {
		return quietly(() => SdkBridge.wrapper.showBannerAsync(option));
	}
	static hideBanner(): void {
		quietly(() => SdkBridge.wrapper.hideBanner());
	}

	// Everything else: what the wrapper does, the caller sees

	static shareAsync(payload: SdkRecord): Promise<unknown> {
		return SdkBridge.wrapper.shareAsync(payload);
	}
	static share(option: ShareOption): void {
		SdkBridge.wrapper.share(option);
	}
	static isSupportShare(): boolean {
		return SdkBridge.wrapper.isSupportShare?.() ?? false;
	}
	static showRightUpShare(): void {
		SdkBridge.wrapper.showRightUpShare();
	}
	/** Pays for a share that ended while the game was away for at least `ms`. */
	static checkShareResult(ms: number): void {
		SdkBridge.wrapper.checkShareResult?.(ms);
	}
	static getPlayerId(): string {
		return SdkBridge.wrapper.getPlayerId();
	}
	static getPlayerName(): string {
		return SdkBridge.wrapper.getPlayerName();
	}
	static getPlayerPhotoUrl(): string {
		return SdkBridge.wrapper.getPlayerPhotoUrl();
	}
	static getPlatform(): string {
		return SdkBridge.wrapper.getPlatform();
	}
	static getIsIos(): boolean {
		return SdkBridge.wrapper.getIsIos?.() ?? false;
	}
	/** Null where the game can't be filmed. */
	static get recorder(): GameRecorder | null {
		return SdkBridge.wrapper.recorder ?? null;
	}
	static getMenuBottom(): number {
		return SdkBridge.wrapper.getMenuBottom?.() ?? 0;
	}
	static getIsNetConnect(): Promise<boolean> {
		return SdkBridge.wrapper.getIsNetConnect();
	}
	static getGameInfo(): string {
		return SdkBridge.wrapper.getGameInfo();
	}
	static playVibration(): void {
		SdkBridge.wrapper.playVibration();
	}
	static showModel(option: ModalOption): void {
		SdkBridge.wrapper.showModel(option);
	}
	static updateTime(): void {
		SdkBridge.wrapper.updateTime?.();
	}
	static async tryToSubscribeBotAsync(): Promise<void> {
		await SdkBridge.wrapper.tryToSubscribeBotAsync?.();
	}
	static async createShortcutAsync(): Promise<void> {
		await SdkBridge.wrapper.createShortcutAsync?.();
	}

	private static get wrapper(): SdkWrapper {
		if (!SdkBridge.sdkWrapper) throw new Error("The platform is used before it is set up");
		return SdkBridge.sdkWrapper;
	}
}

function quietly<T>(ask: () => T): T | undefined {
	try {
		return ask();
	} catch {
		return undefined;
	}
}
