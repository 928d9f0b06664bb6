import { services } from "../../../engine";
import type {
	AdVideoOption,
	BannerOption,
	InterstitialOption,
	ModalOption,
	SdkRecord,
	SdkWrapper,
	ShareOption,
	VideoStatus,
} from "../../SdkWrapper";
import { TrackingIOMgr } from "../TrackingIOMgr";
import { Banner } from "./Banner";
import { Interstitial } from "./Interstitial";
import { type MiniGamePlatform, type SubscribeAnswer, wechat } from "./MiniGamePlatform";
import { RewardedVideo } from "./RewardedVideo";
import { Sharing } from "./Sharing";

/** The platform's ads. The first one that is seen registers the installation for tracking. */
export class WxAdWrapper {
	readonly video: RewardedVideo;
	readonly interstitial: Interstitial;
	readonly banner: Banner;

	constructor(platform: MiniGamePlatform) {
		const registerOnce = () => TrackingIOMgr.registerOnce();
		this.video = new RewardedVideo(platform, registerOnce);
		this.interstitial = new Interstitial(platform, registerOnce);
		this.banner = new Banner(platform, registerOnce);
	}

	init(): void {
		services.log.log("AdManager.init()");
		this.interstitial.preload();
		this.video.preload();
	}
}

/** The channel of the WeChat mini-games. */
export class WxAdManager implements SdkWrapper {
	private static readonly instance = new WxAdManager(wechat);

	private ads: WxAdWrapper;
	private readonly sharing: Sharing;
	/** Cached as soon as the platform tells it. */
	private appId = "";
	/** Until the platform has answered, the game holds back what is forbidden there. */
	private isIos = true;

	constructor(protected readonly platform: MiniGamePlatform) {
		this.ads = new WxAdWrapper(platform);
		this.sharing = new Sharing(platform);
	}

	static getInstance(): WxAdManager {
		return WxAdManager.instance;
	}

	init(): void {
		this.ads = new WxAdWrapper(this.platform);
		this.ads.init();
		this.readAppId();
		this.platform.api.getSystemInfo({
			success: ({ platform }) => {
				this.isIos = platform === "ios";
			},
		});
	}
	getSupportedAPIs(): string[] {
		return [];
	}
	getEntryPointData(): null {
		return null;
	}
	getPlatform(): string {
		return "";
	}
	/** The id under which reports know the game. */
	getGameInfo(): string {
		return this.appId || this.readAppId() || "get appid fail: unknow";
	}
	getIsIos(): boolean {
		return this.isIos;
	}
	getIsNetConnect(): Promise<boolean> {
		return new Promise((resolve) => {
			this.platform.api.getNetworkType({
				success: (answer) => {
					services.log.log("getNetwork Succ: ", answer);
					resolve(answer.networkType !== "none");
				},
				fail: (reason) => {
					services.log.warn("getNetwork Fail: ", reason);
					resolve(false);
				},
			});
		});
	}
	playVibration(): void {}
	showModel({ contentText, cancelText = "取消", fail, ...option }: ModalOption): void {
		this.platform.api.showModal({
			...option,
			content: contentText,
			cancelText,
			fail: (reason) => {
				fail?.();
				services.log.error("show Model fail: ", reason);
			},
		});
	}

	private readAppId(): string {
		this.appId = this.platform.api.getAccountInfoSync().miniProgram?.appId ?? "";
		return this.appId;
	}

	// Ads

	preloadVideo(): void {}
	preloadInterstitial(): void {}
	isVideoAvailable(): boolean {
		return true;
	}
	isInterstitialAvailable(): boolean {
		return true;
	}
	showVideo(option: AdVideoOption): Promise<VideoStatus> | undefined {
		return this.ads.video.show(option);
	}
	showInterstitial(option: InterstitialOption): void {
		this.ads.interstitial.show(option);
	}
	showBannerAsync(option: BannerOption): Promise<void> {
		services.log.log("showBannerAsync()");
		return this.ads.banner.show(option);
	}
	hideBanner(): void {
		this.ads.banner.hide();
	}

	// The player, whom the platform keeps to itself

	getPlayerId(): string {
		return "";
	}
	getPlayerName(): string {
		return "";
	}
	getPlayerPhotoUrl(): string {
		return "";
	}

	// Sharing, and messages to players who have left

	isSupportShare(): boolean {
		return true;
	}
	async shareAsync(payload: SdkRecord): Promise<void> {
		services.log.log("shareAsync(), payload=", payload);
	}
	share(option: ShareOption): void {
		this.sharing.share(option);
	}
	checkShareResult(ms: number): void {
		this.sharing.checkShareResult(ms);
	}
	showRightUpShare(): void {
		this.sharing.showRightUpShare();
	}

	/**
	 * Asks whether the game may send the player messages of these templates. Rejects when the platform refuses the question;
	 * `onAnswer` hears of every answer, also of one that is no success.
	 */
	getSubscribePermissions(
		templates: readonly string[],
		onAnswer: (answer: SubscribeAnswer) => void,
	): Promise<SubscribeAnswer> {
		return new Promise((resolve, reject) => {
			this.platform.api.requestSubscribeMessage({
				tmplIds: templates,
				success: (answer) => {
					services.log.log("Subscribe Success: ", answer);
					onAnswer(answer);
					if (answer.errMsg === "requestSubscribeMessage:ok") resolve(answer);
					else reject(answer);
				},
				fail: (reason) => {
					services.log.log("Subscribe Fail: ", reason);
					reject(reason);
				},
			});
		});
	}
}
