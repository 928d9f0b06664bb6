/*
 * The parts of the platform that are not built yet. Each does the least that the rest of the game relies on, and goes
 * when the real one comes:
 *
 *   StandInSdkWrapper   the wrappers of the channels Test, Dummy, WECHAT, BYTEDANCE and ANDROID
 *   ReporterBridge      the reporters: nothing is sent anywhere
 *   AnalyticsManager    the reports of the features, and the properties that go with every report
 *
 * Not even a stand-in have `AdsManager`, the daily ad counts, install tracking, subscription messages and the client of
 * the game's server.
 */
import {
	type AdVideoOption,
	type InterstitialOption,
	type SdkWrapper,
	type ShareOption,
	VideoStatus,
} from "./SdkWrapper";

type Properties = Record<string, unknown>;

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
		option.onBegin?.();
		option.onSucceed?.();
		return VideoStatus.Success;
	}
	showInterstitial(option: InterstitialOption): void {
		option.showCallback?.();
		option.closeCallback?.();
	}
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

/** Takes every report and property and drops it. */
export class ReporterBridge {
	static init(): void {}
	static reportEvent(_name: string, _params: Properties): void {}
	static setUserProperty(_properties: Properties): void {}
	static setOnceUserProperty(_properties: Properties): void {}
	static incUserProperty(_properties: Properties): void {}
}

/** The reports of the start-up. */
export class AnalyticsManager {
	private static readonly instance = new AnalyticsManager();
	static gameDataQuerier = { isNew: () => false };
	private static version = "";
	/** When the current stretch of play began, in milliseconds of the game clock. */
	static gameTime = 0;

	static getInstance(): AnalyticsManager {
		return AnalyticsManager.instance;
	}
	static setGameDataQuerier(querier: { isNew(): boolean }): void {
		AnalyticsManager.gameDataQuerier = querier;
	}
	static setVersion(version: string): void {
		AnalyticsManager.version = version;
	}

	reportCommonProperties(): void {
		this.setOnceUserProperty({ InstallVersion: AnalyticsManager.version });
		this.setUserProperty({ GameVersion: AnalyticsManager.version });
	}
	setUserProperty(properties: Properties): void {
		ReporterBridge.setUserProperty(properties);
	}
	setOnceUserProperty(properties: Properties): void {
		ReporterBridge.setOnceUserProperty(properties);
	}
	incUserProperty(properties: Properties): void {
		ReporterBridge.incUserProperty(properties);
	}

	reportLoadingStart(params: Properties): void {
		report("Loading_Start", params);
	}
	reportStartLogin(params: Properties): void {
		report("Start_Login", params);
	}
	reportLoadingFinish(params: Properties): void {
		report("Loading_Finish", params);
	}
	reportLevelGame(params: Properties): void {
		report("Leave_Game", params);
	}
}

/** Asking whether the player is new also notes the day of the first start. */
function report(event: string, params: Properties): void {
	ReporterBridge.reportEvent(event, { ...params, IsNew: AnalyticsManager.gameDataQuerier.isNew() });
}
