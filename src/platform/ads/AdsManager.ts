import { form, GameConst, GlobalEvent, Kept, Language, QUEST_ACTIVE_ID, Singleton, Tools } from "../../core";
import { globalEvents, services } from "../../engine";
import { ChannelManager, ChannelType } from "../ChannelManager";
import { channelScripts } from "../channelScripts";
import { neighbours } from "../neighbours";
import { AnalyticsManager } from "../reports/AnalyticsManager";
import { SdkBridge } from "../SdkBridge";
import { type AdVideoOption, type BannerOption, type InterstitialOption, VideoStatus } from "../SdkWrapper";
import { levelBand } from "./levelBand";

const interstitials = new Kept("InterstitialTimes", form.number());
const banners = new Kept("BannerTimes", form.number());
/** Seconds after which a video that was never answered keeps nobody waiting, nor another one from being asked for. */
const PATIENCE = 120;

/** Where every feature asks for ads: reports them, counts those that were seen, and keeps interstitials apart. */
@Singleton
export class AdsManager {
	declare static readonly getInstance: () => AdsManager;

	/** When the last video ended, or the last interstitial was asked for or ended, by the game's clock. */
	recentAdTime = Tools.GetNowTime();
	/** Whether that was a video: then interstitials wait longer. */
	rewardAdCd = false;
	/** When the video was asked for that is still running. */
	private videoAskedAt: number | null = null;

	getReporter(): AnalyticsManager {
		return AnalyticsManager.getInstance();
	}

	/**
	 * Shows a video and calls exactly one of `onSucceed`, which grants the reward, `onCancel` and `onFail`. The player is told
	 * why there is no reward. Only one video runs at a time: who asks meanwhile is told that it was cancelled. A video that
	 * doesn't answer counts as cancelled in the end; if it does answer later, it still pays.
	 */
	async showRewardedVideo(option: AdVideoOption): Promise<VideoStatus> {
		if (this.isVideoRunning) {
			option.onCancel?.();
			return VideoStatus.Cancel;
		}
		const { AdsType, OpenUi } = option;
		const reporter = this.getReporter();
		const askedAt = Tools.GetNowTime();
		this.videoAskedAt = askedAt;
		let hasBegun = false;
		let isAnswered = false;
		const answer = (react: () => void) => () => {
			if (isAnswered) return;
			isAnswered = true;
			if (this.videoAskedAt === askedAt) this.videoAskedAt = null;
			react();
		};
		reporter.reportRewardVideoButtonClicked({ AdsType, OpenUi });
		const video = SdkBridge.showVideo({
			AdsType,
			OpenUi,
			onBegin: () => {
				hasBegun = true;
				reporter.reportRewardVideoStarted({ AdsType, OpenUi });
				option.onBegin?.();
			},
			onSucceed: answer(() => {
				option.onSucceed?.();
				this.saveRecentAdTime(true);
				reporter.reportRewardVideoFullyWatched({ AdsType, OpenUi });
				trackVideo();
				reporter.incUserProperty({ AdsNum: 1 });
				globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.WatchAds);
			}),
			onCancel: answer(() => {
				option.onCancel?.();
				sayWhy("video_cancelled");
			}),
			onFail: answer(() => {
				option.onFail?.();
				// the host says itself what became of its film; some others call it a failure when one is closed early
				const isToldByHost = hasBegun && ChannelManager.getChannelType() === ChannelType.FACEBOOK;
				if (!isToldByHost) sayWhy(hasBegun ? "video_cancelled" : "video_none");
			}),
		});
		return inTime(video);
	}

	/** Whether a video was asked for and not answered yet. */
	get isVideoRunning(): boolean {
		return this.videoAskedAt !== null && Tools.GetNowTime() - this.videoAskedAt < 1000 * PATIENCE;
	}

	/** Shows an interstitial if the last ad is over, and long enough ago; otherwise `closeCallback` runs at once. */
	showInterstitialIfCooldown(option: InterstitialOption): boolean {
		if (this.isVideoRunning || !this.isInterstitialCooldown()) {
			option.closeCallback?.();
			return false;
		}
		this.showInterstitial(option);
		return true;
	}

	/** Only an ad that was on the screen counts. One that was refused, or still runs, keeps the next one away as well. */
	showInterstitial(option: InterstitialOption): void {
		const { AdsType, OpenUi } = option;
		const reporter = this.getReporter();
		this.saveRecentAdTime(false);
		SdkBridge.showInterstitial({
			AdsType,
			OpenUi,
			showCallback: (wasSeen = true) => {
				if (!wasSeen) return;
				option.Times = this.getInterstitialTimes();
				reporter.reportInterstitialAppear({ AdsType, OpenUi, Times: option.Times });
				option.showCallback?.();
			},
			closeCallback: (wasSeen = true) => {
				if (wasSeen) {
					this.addInterstitialTime();
					option.Times = this.getInterstitialTimes();
					reporter.reportInterstitialShow({ AdsType, OpenUi, Times: option.Times });
					this.saveRecentAdTime(false);
				}
				option.closeCallback?.();
			},
			errCallback: () => {
				option.errCallback?.();
				option.closeCallback?.();
			},
		});
	}

	/** Whether the pause since the last ad is over. */
	isInterstitialCooldown(): boolean {
		const pause = this.getInterstitialCd();
		return pause >= 0 && Tools.GetNowTime() - this.recentAdTime >= pause * 1000;
	}

	/** Seconds between the last ad and an interstitial; −1 while there are none. */
	getInterstitialCd(): number {
		const band = levelBand(neighbours.levels.currNormalLevel);
		if (band === null) return -1;
		return this.rewardAdCd ? GameConst.INADS_REWARD_CD : GameConst.INADS_LEVEL_CD[band];
	}

	saveRecentAdTime(wasVideo: boolean): void {
		this.recentAdTime = Tools.GetNowTime();
		this.rewardAdCd = wasVideo;
	}

	/** Interstitials that this player has seen. */
	getInterstitialTimes(): number {
		return interstitials.value;
	}

	addInterstitialTime(): void {
		interstitials.value++;
	}

	getBannerTimes(): number {
		return banners.value;
	}

	addBannerTime(): void {
		banners.value++;
	}

	showBanner(option: BannerOption): void {
		const { OpenUi } = option;
		const showCallback = () => {
			this.addBannerTime();
			option.Times = this.getBannerTimes();
			this.getReporter().reportBannerShow({ Times: option.Times, OpenUi });
			option.showCallback?.();
		};
		SdkBridge.showBannerAsync({ OpenUi, showCallback })?.catch(() => {}); // a screen without a banner lacks nothing
	}

	hideBanner(): void {
		SdkBridge.hideBanner();
	}
}

function inTime(video: Promise<VideoStatus>): Promise<VideoStatus> {
	return new Promise((resolve) => {
		const stopWaiting = services.after(PATIENCE, () => resolve(VideoStatus.Cancel));
		void video.then(resolve).finally(stopWaiting);
	});
}

/** One channel tells a tracking service how many videos new players see. */
function trackVideo(): void {
	if (ChannelManager.getChannelType() !== ChannelType.WECHAT) return;
	const { TrackingIOMgr } = channelScripts();
	TrackingIOMgr.addWatchNum();
	TrackingIOMgr.reportEvent();
}

function sayWhy(reason: string): void {
	neighbours.toast.tip(Language.Instance.getLangByID(reason));
}
