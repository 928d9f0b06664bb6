import { bytedance as bytedanceSettings, wechat as wechatSettings } from "../../../../settings.json";

/** The mini-game platforms' interface as the game uses it: callbacks for questions, objects for ads. */
export interface MiniGameApi {
	createRewardedVideoAd(options: { adUnitId: string; multiton: boolean }): VideoAd;
	createInterstitialAd(options: { adUnitId: string }): InterstitialAd;
	createBannerAd(options: { adUnitId: string; adIntervals: number; style: Omit<BannerStyle, "realHeight"> }): BannerAd;

	getSystemInfoSync(): SystemInfo;
	getSystemInfo(handlers: { success(info: SystemInfo): void }): void;
	getAccountInfoSync(): { miniProgram?: { appId?: string } };
	getNetworkType(handlers: { success(answer: { networkType: string }): void; fail(reason: unknown): void }): void;
	setKeepScreenOn(options: { keepScreenOn: boolean }): void;
	login(handlers: { success(answer: { code?: string }): void; fail(reason: unknown): void }): void;

	showLoading(options: { title: string }): void;
	hideLoading(): void;
	showModal(options: {
		title?: string;
		content?: string;
		confirmText?: string;
		showCancel?: boolean;
		cancelText: string;
		success?(): void;
		fail(reason: unknown): void;
	}): void;

	shareAppMessage(content: ShareContent): void;
	showShareMenu(options: { withShareTicket: boolean; menus: string[] }): void;
	onShareAppMessage(makeContent: () => ShareContent): void;

	/** These two are ByteDance's. */
	getGameRecorderManager?(): FilmCamera;
	getMenuButtonLayout?(): { readonly bottom: number };

	requestSubscribeMessage(options: {
		tmplIds: readonly string[];
		success(answer: SubscribeAnswer): void;
		fail(reason: unknown): void;
	}): void;
}

export interface FilmCamera {
	/** Ends by itself after so many seconds. */
	start(options: { duration: number }): void;
	stop(): void;
	onStart(listener: () => void): void;
	onStop(listener: (film?: { readonly videoPath: string }) => void): void;
	onError(listener: () => void): void;
}

interface Ad {
	/** Resolves when it can be seen. */
	show(): Promise<unknown>;
	destroy(): void;
	onError(listener: (reason: unknown) => void): void;
}

export interface VideoAd extends Ad {
	load(): Promise<unknown>;
	/** Tells whether the player has seen it to its end. */
	onClose(listener: (result?: { isEnded?: boolean }) => void): void;
	offClose(): void;
	offError(): void;
}

export interface InterstitialAd extends Ad {
	load(): unknown;
	onLoad(listener: () => void): void;
	offLoad(listener: () => void): void;
	onClose(listener: () => void): void;
	offClose(): void;
	offError(): void;
}

export interface BannerAd extends Ad {
	readonly style: BannerStyle;
	hide(): void;
	onResize(listener: () => void): void;
	onLoad(listener: () => void): void;
}

interface BannerStyle {
	left: number;
	top: number;
	width: number;
	readonly realHeight: number;
}

interface SystemInfo {
	readonly windowWidth: number;
	readonly windowHeight: number;
	readonly screenHeight: number;
	readonly platform: string;
	readonly model: string;
	/** How fast the device is; the platform doesn't know it of phones by Apple. */
	readonly benchmarkLevel: number;
}

export interface ShareContent {
	title: string;
	imageUrlId?: string;
	imageUrl?: string;
	/** What is shared besides; "video" for a film. */
	channel?: string;
	extra?: { videoPath: string };
	success?(): void;
	fail?(): void;
}

/** The player's choice by template, besides how the question itself went. */
export type SubscribeAnswer = { readonly errMsg: string } & Readonly<Record<string, string | undefined>>;

interface MiniGameSettings {
	readonly rewardedVideo: string;
	readonly interstitial: string;
	readonly banner: string;
	readonly shareTitle: string;
	readonly menuShareTitle: string;
	readonly sharePictures: readonly { readonly id: string; readonly address: string }[];
}

/** A platform and what it knows the game by. */
export interface MiniGamePlatform {
	readonly api: MiniGameApi;
	readonly settings: MiniGameSettings;
}

interface PlatformGlobals {
	wx: MiniGameApi;
	tt: MiniGameApi;
}

export const wechat: MiniGamePlatform = {
	settings: wechatSettings,
	get api() {
		return (globalThis as unknown as PlatformGlobals).wx;
	},
};

export const bytedance: MiniGamePlatform = {
	settings: bytedanceSettings,
	get api() {
		return (globalThis as unknown as PlatformGlobals).tt;
	},
};
