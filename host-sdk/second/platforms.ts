import type { AdBreak } from "./ads/adBreaks";
import type { AsyncKeyValueStorage, KeyValueStorage } from "./storage/storages";

/*
 * What the platforms that show the game put on their pages, as far as the SDK uses it. A page has the objects of one
 * platform at most.
 */
export interface PlatformGlobals {
	CgPlatform?: { game?: { storage?: KeyValueStorage } };
	CzPlatform?: CzPlatform;
	GpPlatform?: GpPlatform;
	PkPlatform?: PkPlatform;
	XmPlatform?: XmPlatform;
	minigame?: MiniGame;
	MiniGameAds?: MiniGameAds;
	MiniGameAnalytics?: { track(name: unknown, details: unknown): void };
	VxAdBreaks?: { start?: ((adBreak: AdBreak) => void) | null };
	/** The object under which the page of a host keeps the platforms that have no global of their own. */
	VxHost?: HostPage;
	VxAnalytics?: { sendEvent(name: string, label: string, details: { channelName: string | null }): void };
}

export interface HostPage {
	tsGame?: { ready(): void };
	tsAds?: { adBreak(options: AdBreak): void };
	jzAds?: JzAds;
	jzRewardedUnit?: string;
	jzInterstitialUnit?: string;
	adPlatform?: AdPlatform;
	XmPlatform?: XmPlatform;
}

export interface CzPlatform {
	storage: AsyncKeyValueStorage;
	AD_STARTED: string;
	AD_ENDED: string;
	addListener(event: string, fn: () => void): void;
	/** More than 0 while no ad can be shown. */
	getAdState(): number;
	showAd?(options: CzAdOptions): void;
}

export interface CzAdOptions {
	completeCallback(completion: { isError: boolean; isWatched(): boolean }): void;
	placementId: string;
	fullscreen: boolean;
	isRewarded: boolean;
}

export interface GpPlatform {
	storage: KeyValueStorage;
	sendValue(value: unknown): void;
	sendCount(value: unknown): void;
	showRewarded(): Promise<GpResponse>;
	showInterstitial(): Promise<GpResponse>;
}

export interface GpResponse {
	completed?: boolean;
}

export interface PkPlatform {
	start(): Promise<unknown>;
	ready(): void;
	step(): void;
	prepareBreak(): void;
	startBreak(onStart: () => void): Promise<unknown>;
	/** Answers whether the reward is earned. */
	startRewardedBreak(onStart: () => void): Promise<unknown>;
}

export interface XmPlatform {
	loadingStart(): void;
	loadingEnd(): void;
}

export interface JzAds {
	createRewardedVideo(options: { adUnitId?: string }): JzAd;
	createInterstitial(options: { adUnitId?: string }): JzAd;
}

export interface JzAd {
	onLoad(fn: () => void): void;
	onError(fn: (error: unknown) => void): void;
	onClose(fn: (result?: { isEnded?: boolean }) => void): void;
	load(): void;
	show(): Promise<unknown>;
}

/** Ad services by name. Their answers are the texts of `AdResult`. */
export interface AdPlatform {
	rewarded?: Record<string, AdService | undefined>;
	interstitial?: Record<string, AdService | undefined>;
}

export interface AdService {
	show(onResult: (result: any) => void, onError: (error: unknown) => void): void;
}

export interface MiniGame {
	initializeAsync(): Promise<unknown>;
	startGameAsync(): Promise<unknown>;
	ready(): void;
	/** Data of the player that the platform keeps. */
	playerData: {
		readDataAsync(keys: readonly string[]): Promise<object>;
		writeDataAsync(data: object): Promise<unknown>;
	};
	getLanguage(): string;
	setScoreAsync(score: unknown): Promise<unknown>;
	canAddShortcutAsync(): Promise<boolean>;
	addShortcutAsync(): Promise<unknown>;
	store: MiniGameStore;
}

export interface MiniGameStore {
	onReady(fn: () => void): void;
	setCatalog(catalog: unknown): void;
	purchaseAsync(item: { productId: string }): Promise<Purchase>;
	getPurchasesAsync(): Promise<Purchase[]>;
	consumeAsync(purchaseToken: string): Promise<unknown>;
}

export interface Purchase {
	productId: string;
	purchaseToken: string;
}

export interface MiniGameAds {
	isRewardedVideoReady?(): Promise<boolean> | boolean;
	isInterstitialReady(): Promise<boolean> | boolean;
	isBannerReady(): unknown;
	showRewardedVideo(): Promise<unknown>;
	showInterstitial(): Promise<unknown>;
	showBanner(): Promise<unknown>;
	hideBanner(): Promise<unknown>;
}
