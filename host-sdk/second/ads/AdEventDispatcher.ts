import { page } from "../page";
import { SdkUtil } from "../SdkUtil";

/** Sends events to the analytics of the host's page, where it has one. */
export class ChannelEventReporter {
	constructor(readonly channelCode = "") {}

	reportEvent(eventName: string): void {
		if (!SdkUtil.isReportEnabled()) return;
		const details = { channelName: SdkUtil.getChannelItem() };
		page.VxAnalytics?.sendEvent(eventName, eventName, details);
		SdkUtil.logEvents("VxAdEvents", "reportEvent", this.channelCode, eventName, details);
	}
}

/** Tells all reporters what became of the game's ads. */
export class AdEventDispatcher {
	readonly reporters: ChannelEventReporter[] = [];

	addReporter(reporter: ChannelEventReporter): void {
		this.reporters.push(reporter);
	}

	reportRewardedRequest = (): void => this.report("rewarded_request");
	reportRewardedSuccess = (): void => this.report("rewarded_success");
	reportRewardedFailure = (): void => this.report("rewarded_failure");
	reportInterstitialRequest = (): void => this.report("interstitial_request");
	reportInterstitialSuccess = (): void => this.report("interstitial_success");
	reportInterstitialFailure = (): void => this.report("interstitial_failure");
	reportAdBreakRequest = (): void => this.report("break_request");
	reportAdBreakSuccess = (): void => this.report("break_success");
	reportAdBreakFailure = (): void => this.report("break_failure");
	reportPersistentShow = (): void => this.report("persistent_show");
	reportPersistentHide = (): void => this.report("persistent_hide");
	reportBannerShow = (): void => this.report("banner_show");
	reportBannerHide = (): void => this.report("banner_hide");

	private report(eventName: string): void {
		for (const reporter of this.reporters) {
			try {
				reporter.reportEvent(eventName);
			} catch (error) {
				// a report that fails must not keep the player from the ad
				SdkUtil.logEvents("VxAdEvents", "reportEvent", eventName, error);
			}
		}
	}
}
