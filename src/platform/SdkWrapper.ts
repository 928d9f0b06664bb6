/** How a rewarded video ended. */
export enum VideoStatus {
	Success = 0,
	Fail = 1,
	Cancel = 2,
}

/** Which ad is asked for, and where in the game. */
interface AdPlace {
	AdsType?: string;
	OpenUi?: string;
}

export interface AdVideoOption extends AdPlace {
	onBegin?(): void;
	onSucceed?(): void;
	onCancel?(): void;
	onFail?(): void;
}

export interface InterstitialOption extends AdPlace {
	/** How many interstitials this player has seen. */
	Times?: number;
	/** `wasSeen` is false when there was no ad to see. */
	showCallback?(wasSeen?: boolean): void;
	/** The game goes on. */
	closeCallback?(wasSeen?: boolean): void;
	/** There is no ad. A wrapper that says so leaves `closeCallback` to `AdsManager`. */
	errCallback?(): void;
}

export interface BannerOption {
	OpenUi?: string;
	Times?: number;
	showCallback?(): void;
}

export interface ShareOption {
	palceName?: string;
	/** A film to go with it, as its recorder names it. */
	film?: string;
	successCallback?(): void;
	failCallback?(): void;
}

export interface ModalOption {
	title?: string;
	contentText?: string;
	confirmText?: string;
	showCancel?: boolean;
	cancelText?: string;
	success?(): void;
	fail?(): void;
}

export enum VIDEO_STATE {
	close = 0,
	start = 1,
	end = 2,
}

/** Films the game for a video to share. */
export interface GameRecorder {
	getVideoState(): VIDEO_STATE;
	/** Seconds of the film that is being made. */
	getRecordTime(): number;
	/** The last film, once it has ended. */
	readonly film?: string;
	recordStart(): void;
	recordStop(done: () => void): void;
}

export type SdkRecord = Record<string, unknown>;

/** What every channel offers the game, and then what only some do. The game reaches it through `SdkBridge` only. */
export interface SdkWrapper {
	init(cfg: SdkRecord): void;
	getSupportedAPIs(): string[];
	getEntryPointData(): SdkRecord | null;
	shareAsync(payload: SdkRecord): Promise<unknown>;
	share(option: ShareOption): void;
	getPlayerId(): string;
	getPlayerName(): string;
	getPlayerPhotoUrl(): string;
	preloadVideo(): void;
	preloadInterstitial(): void;
	/** Nothing at all while another video runs. */
	showVideo(option: AdVideoOption): Promise<VideoStatus> | undefined;
	isVideoAvailable(): boolean;
	showInterstitial(option: InterstitialOption): void;
	isInterstitialAvailable(): boolean;
	showBannerAsync(option: BannerOption): Promise<unknown> | undefined;
	hideBanner(): void;
	playVibration(): void;
	getPlatform(): string;
	getIsNetConnect(): Promise<boolean>;
	showRightUpShare(): void;
	getGameInfo(): string;
	showModel(option: ModalOption): void;

	getContextType?(): string;
	getContextId?(): string;
	createContextAsync?(id: string): Promise<unknown>;
	chooseContextAsync?(): Promise<unknown>;
	inviteAsync?(payload: SdkRecord): Promise<unknown>;
	postSessionScoreAsync?(score: number): Promise<unknown>;
	checkShareResult?(ms: number): void;
	updateTime?(): void;
	isSupportShare?(): boolean;
	getIsIos?(): boolean;
	readonly recorder?: GameRecorder;
	/** Where the platform's own buttons end at the top of the screen, as a share of its height. */
	getMenuBottom?(): number;
	tryToSubscribeBotAsync?(): Promise<unknown>;
	createShortcutAsync?(): Promise<unknown>;
}
