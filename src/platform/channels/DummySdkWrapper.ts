/*
 * Connects the game to a web portal through the script that the portal puts on the page. On init
 * the wrapper asks that script for an instance, keeps it for DummyReporter and builds the ad
 * wrapper around it. Ads then turn the portal's two answers into the callbacks of the option.
 * Player, friend and context are fixed values.
 */
import { portal as settings } from "../../../settings.json";
import { services, wait } from "../../engine";
import { type AdVideoOption, type InterstitialOption, type SdkRecord, VideoStatus } from "../SdkWrapper";
import { type AdWrapper, BasicSocialPlayer, PlainSdkWrapper } from "./PlainSdkWrapper";
import { showTestBanner } from "./TestSdkWrapper";

/** What the game uses of the web portal's script. */
export interface Portal {
	/**
	 * Answers through onSuccess or onFailed; onOpen is left out for interstitials.
	 */
	showAds(ad: {
		type: "Rewarded" | "Interstitial";
		name?: string;
		onOpen?(): void;
		onSuccess(): void;
		onFailed(): void;
	}): void;
	eventLog(event: { name: string; props: SdkRecord; onSuccess(): void; onFailed(): void }): void;
}

interface PortalPage {
	QuarrowGaming?: { createQuarrowInstance(gameId: string): Portal };
}

/** The portal's ads. A game that the portal doesn't know has none. */
export class DummyAdWrapper implements AdWrapper {
	constructor(private readonly portal: Portal | null) {}

	isVideoAvailable(): boolean {
		return false;
	}
	isInterstitialAvailable(): boolean {
		return false;
	}
	showVideo(option: AdVideoOption): Promise<VideoStatus> {
		// Resolves on failure too and leaves rejecting aside, so callers must look at the status.
		// The option's callback runs first, then the promise resolves.
		return new Promise((resolve) => {
			const onFailed = () => {
				option.onFail?.();
				resolve(VideoStatus.Fail);
			};
			// Without a portal the failure is told at once, before the caller even holds the
			// promise.
			if (!this.portal) return onFailed();
			this.portal.showAds({
				type: "Rewarded",
				name: option.AdsType,
				onOpen: () => option.onBegin?.(),
				onSuccess: () => {
					option.onSucceed?.();
					resolve(VideoStatus.Success);
				},
				onFailed,
			});
		});
	}
	showInterstitial(option: InterstitialOption): void {
		const onFailed = () => option.errCallback?.();
		const onSuccess = () => option.closeCallback?.();
		// The place in the game serves as the ad's name here, while videos send their reward type.
		if (this.portal) this.portal.showAds({ type: "Interstitial", name: option.OpenUi, onSuccess, onFailed });
		else onFailed();
	}
	showBanner(): void {
		services.log.log("showBanner");
	}
	hideBanner(): void {
		showTestBanner(false);
	}
}

/** The channel of a web portal. */
export class DummySdkWrapper extends PlainSdkWrapper {
	private static readonly instance = new DummySdkWrapper();

	readonly me = new BasicSocialPlayer("dummy_me_123456", "me_123", "1");
	connectedPlayers: BasicSocialPlayer[] = [];
	/**
	 * Until init has run there is no portal, and each request for an ad fails.
	 */
	protected ads = new DummyAdWrapper(null);
	private portal: Portal | null = null;

	static getInstance(): DummySdkWrapper {
		return DummySdkWrapper.instance;
	}

	init(): void {
		const { QuarrowGaming } = globalThis as PortalPage;
		// Needs both a game id in the settings and the script on the page, which must have run by
		// now; if either is absent, the portal is null.
		this.portal = settings.gameId && QuarrowGaming ? QuarrowGaming.createQuarrowInstance(settings.gameId) : null;
		// The ad wrapper keeps the portal it was built with, so a new portal needs a new wrapper.
		this.ads = new DummyAdWrapper(this.portal);
		this.connectedPlayers = [new BasicSocialPlayer("dummy_friend_123456", "friend_123", "2")];
	}
	/** The portal, if it knows the game. */
	getQuarrowGaming(): Portal | null {
		return this.portal;
	}
	override async getIsNetConnect(): Promise<boolean> {
		await wait(0.5);
		return true;
	}
	getContextType(): string {
		return "CHALLENGE";
	}
	getContextId(): string {
		return "context_test_987";
	}
	async createContextAsync(): Promise<void> {}
	async chooseContextAsync(): Promise<void> {}
}
