import { page } from "../page";
import { LOG_ADS, SdkUtil } from "../SdkUtil";
import { ChannelLayoutAdjuster } from "../scene/ChannelLayoutAdjuster";
import { AdEventDispatcher, ChannelEventReporter } from "./AdEventDispatcher";
import type { AdProvider } from "./AdProvider";
import { AdProviderAD } from "./AdProviderAD";
import { AdProviderAS, AdProviderDG, AdProviderQA, AdProviderQL, AdProviderXM } from "./AdProviderAS";
import { AdProviderCZ } from "./AdProviderCZ";
import { AdProviderCG, AdProviderFA } from "./AdProviderFA";
import { AdProviderGP } from "./AdProviderGP";
import { AdProviderJZ } from "./AdProviderJZ";
import { AdProviderMG } from "./AdProviderMG";
import { AdProviderPK } from "./AdProviderPK";
import { AdProviderTS } from "./AdProviderTS";
import { type AdCallback, AdResult, firstAnswer } from "./AdResult";
import { logRequests } from "./logRequests";
import { NoAdProvider } from "./NoAdProvider";

/** How a request for an ad ended. */
export interface AdOutcome {
	success: boolean;
	isDismissed?: boolean;
}

/** The ads of the platform that the page runs on, for scripts of the page. */
export class AdProviderManager {
	private static manager: AdProviderManager | null = null;

	persistentAdShown = false;
	persistentAdPrepared = false;
	readonly providers = new Map<string, AdProvider>();
	readonly logTag = "VxAds";
	/** Missing until the engine is there, and on platforms that the SDK doesn't know. */
	provider?: AdProvider;
	dispatcher?: AdEventDispatcher;
	private readonly noProvider = new NoAdProvider();

	static get instance(): AdProviderManager {
		if (!AdProviderManager.manager) {
			const manager = new AdProviderManager();
			AdProviderManager.manager = manager;
			SdkUtil.letRun(manager.logTag, "start", manager.start());
		}
		return AdProviderManager.manager;
	}

	async start(): Promise<void> {
		await SdkUtil.waitUntil(() => page.VxEngine);
		SdkUtil.letRun(this.logTag, "init", this.init());
		ChannelLayoutAdjuster.install();
	}

	async init(): Promise<void> {
		const code = SdkUtil.getProviderCode();
		this.providers
			.set("AS", new AdProviderAS())
			.set("CG", new AdProviderCG())
			.set("CZ", new AdProviderCZ())
			.set("ED", new AdProviderFA())
			.set("FA", new AdProviderFA())
			.set("GP", new AdProviderGP())
			.set("MG", new AdProviderMG())
			.set("PK", new AdProviderPK())
			.set("TS", new AdProviderTS())
			.set("XM", new AdProviderXM())
			.set("QL", new AdProviderQL())
			.set("QA", new AdProviderQA())
			.set("JZ", new AdProviderJZ())
			.set("DG", new AdProviderDG())
			.set("AD", new AdProviderAD());
		this.dispatcher = new AdEventDispatcher();
		this.dispatcher.addReporter(new ChannelEventReporter(code));
		this.provider = this.providers.get(code);
		if (this.provider) SdkUtil.letRun(this.logTag, "init", this.provider.init());
	}

	initPlatform(): void {}

	enableLogs(categories: readonly string[] = [LOG_ADS]): void {
		SdkUtil.enableLogs(categories);
		SdkUtil.log(this.logTag, "enableLogs", 1111, categories);
		SdkUtil.log(this.logTag, "enableLogs", 2222, this.provider);
		SdkUtil.log(this.logTag, "logs are on", 3333);
	}

	onAdStart(): void {
		this.current.onAdStart();
	}

	onAdEnd(): void {
		this.current.onAdEnd();
	}

	isEnabled(): boolean {
		return this.current.isEnabled();
	}

	logProviderSettings(): void {
		this.current.logSettings();
	}

	async isRewardedVideoReady(): Promise<boolean> {
		return this.current.isRewardedVideoReady();
	}

	async isInterstitialReady(): Promise<boolean> {
		return this.current.isInterstitialReady();
	}

	async loadRewardedVideo(placement: unknown, callback?: AdCallback): Promise<void> {
		SdkUtil.letRun(this.logTag, "loadRewardedVideo", this.current.loadRewardedVideo(placement, callback));
	}

	async loadInterstitial(placement: unknown, callback?: AdCallback): Promise<void> {
		await this.current.loadInterstitial(placement, callback);
	}

	/** Only callers on the "MG" channel get the outcome as a promise; elsewhere it comes through the callback alone. */
	async showRewardedVideo(placement: unknown, callback?: AdCallback): Promise<AdOutcome | undefined> {
		this.dispatcher?.reportRewardedRequest();
		const ended = this.ask(callback, {
			show: (answer) => this.current.showRewardedVideo(placement, answer),
			reportSuccess: () => this.dispatcher?.reportRewardedSuccess(),
			reportFailure: () => this.dispatcher?.reportRewardedFailure(),
		});
		if (SdkUtil.getChannelCode() !== "MG") return undefined;
		const result = await ended;
		return { success: result === AdResult.Completed, isDismissed: result === AdResult.Dismissed };
	}

	async showInterstitial(placement: unknown, callback?: AdCallback): Promise<AdOutcome | undefined> {
		this.dispatcher?.reportInterstitialRequest();
		const ended = this.ask(callback, {
			show: (answer) => this.current.showInterstitial(placement, answer),
			reportSuccess: () => this.dispatcher?.reportInterstitialSuccess(),
			reportFailure: () => this.dispatcher?.reportInterstitialFailure(),
		});
		if (SdkUtil.getChannelCode() !== "MG") return undefined;
		return { success: (await ended) === AdResult.Completed };
	}

	showAdBreak(name: string): void {
		this.dispatcher?.reportAdBreakRequest();
		SdkUtil.letRun(this.logTag, "showAdBreak", this.current.showAdBreak(name));
	}

	showBanner(): void {
		this.dispatcher?.reportBannerShow();
		SdkUtil.letRun(this.logTag, "showBanner", this.current.showBanner());
	}

	hideBanner(): void {
		this.dispatcher?.reportBannerHide();
		SdkUtil.letRun(this.logTag, "hideBanner", this.current.hideBanner());
	}

	/** Shows the ad that stays beside the game. With `waitFirst` the first call only prepares it. */
	showPersistentAd(waitFirst = false): void {
		void this.preparePersistentAd(waitFirst);
		SdkUtil.logAds(this.logTag, "showPersistentAd", this.persistentAdPrepared, this.persistentAdShown);
		if (!this.persistentAdPrepared || this.persistentAdShown || !this.provider) return;
		this.dispatcher?.reportPersistentShow();
		this.persistentAdShown = true;
		SdkUtil.letRun(this.logTag, "showPersistentAd", this.provider.showPersistentAd());
	}

	hidePersistentAd(): void {
		if (!this.persistentAdShown) return;
		this.dispatcher?.reportPersistentHide();
		this.persistentAdShown = false;
		SdkUtil.letRun(this.logTag, "hidePersistentAd", this.current.hidePersistentAd());
	}

	async preparePersistentAd(waitFirst: boolean): Promise<void> {
		if (!this.persistentAdPrepared) {
			if (waitFirst) await SdkUtil.sleep(1);
			this.persistentAdPrepared = true;
		}
		SdkUtil.logAds(this.logTag, "preparePersistentAd", this.persistentAdPrepared, this.persistentAdShown);
	}

	/** For somebody at the console: from now on every answer to a request of the page is written there. */
	hookPageConstructor(): void {
		logRequests();
	}

	private get current(): AdProvider {
		return this.provider ?? this.noProvider;
	}

	/** Shows an ad, and tells its end first the caller, then the reporters. A platform that breaks down has failed. */
	private ask(
		callback: AdCallback | undefined,
		ad: { show(answer: AdCallback): Promise<void>; reportSuccess(): void; reportFailure(): void },
	): Promise<AdResult> {
		return new Promise((resolve) => {
			const answer = firstAnswer((result) => {
				callback?.(result);
				if (result === AdResult.Completed) ad.reportSuccess();
				else ad.reportFailure();
				resolve(result);
			});
			ad.show(answer).catch((error) => {
				SdkUtil.log(this.logTag, "show", error);
				answer(AdResult.Failed);
			});
		});
	}
}
