/*
 * Holds what the channels without a real host have in common, so that a subclass adds little more
 * than a player, a source of ads, its contexts and its init. Requests for ads go on to `ads` and
 * questions about the player to `me`. The rest is answered with fixed values, a log entry or a
 * short wait, and subclasses override what differs.
 */
import { services, wait } from "../../engine";
import type { AdVideoOption, InterstitialOption, SdkRecord, SdkWrapper, ShareOption, VideoStatus } from "../SdkWrapper";

/** Somebody who plays, on channels that have no accounts. */
export class BasicSocialPlayer {
	/**
	 * The parameters become the read-only fields that the getters return.
	 */
	constructor(
		readonly id: string,
		readonly name: string,
		readonly photo: string,
	) {}

	getID(): string {
		return this.id;
	}
	getName(): string {
		return this.name;
	}
	getPhoto(): string {
		return this.photo;
	}
}

/** Where a channel's ads come from. */
export interface AdWrapper {
	isVideoAvailable(): boolean;
	isInterstitialAvailable(): boolean;
	/**
	 * Tells the outcome twice, through the callbacks of the option and through the promise.
	 */
	showVideo(option: AdVideoOption): Promise<VideoStatus>;
	showInterstitial(option: InterstitialOption): void;
	showBanner(): void;
	hideBanner(): void;
}

/** A channel with ads and nothing else: who shares or invites is content with that. */
export abstract class PlainSdkWrapper implements SdkWrapper {
	abstract readonly me: BasicSocialPlayer;
	/**
	 * Read anew at each call, so a subclass may replace it in init and the next request goes to
	 * the new one.
	 */
	protected abstract ads: AdWrapper;

	abstract init(): void;

	getSupportedAPIs(): string[] {
		return ["switchGameAsync"];
	}
	getEntryPointData(): SdkRecord {
		// The same record at each start, since no link or message led the player here.
		return { returnReward: { ts: 1110 }, referrer: 1 };
	}
	getPlatform(): string {
		return "WEB";
	}
	getGameInfo(): string {
		return "plateForm is web, Development and debugging";
	}
	async getIsNetConnect(): Promise<boolean> {
		return true;
	}
	playVibration(): void {
		services.log.log("playVibration");
	}
	showModel(): void {}

	preloadVideo(): void {}
	preloadInterstitial(): void {}
	isVideoAvailable(): boolean {
		return this.ads.isVideoAvailable();
	}
	isInterstitialAvailable(): boolean {
		return this.ads.isInterstitialAvailable();
	}
	showVideo(option: AdVideoOption): Promise<VideoStatus> {
		return this.ads.showVideo(option);
	}
	showInterstitial(option: InterstitialOption): void {
		this.ads.showInterstitial(option);
	}
	/**
	 * Resolves as soon as the ad source has been called, and an error thrown there becomes a
	 * rejection.
	 */
	async showBannerAsync(): Promise<void> {
		this.ads.showBanner();
	}
	hideBanner(): void {
		this.ads.hideBanner();
	}

	getPlayerId(): string {
		return this.me.getID();
	}
	getPlayerName(): string {
		return this.me.getName();
	}
	getPlayerPhotoUrl(): string {
		return this.me.getPhoto();
	}

	async shareAsync(payload: SdkRecord): Promise<void> {
		services.log.log("shareAsync(), payload=", payload);
	}
	share(_option: ShareOption): void {}
	showRightUpShare(): void {
		services.log.log("showRightUpShare");
	}
	/**
	 * Invites nobody, but takes a moment as a real dialog would.
	 */
	inviteAsync(): Promise<void> {
		return wait(0.5);
	}
	/**
	 * The score is only logged, after the wait; it is neither stored nor sent.
	 */
	async postSessionScoreAsync(score: number): Promise<void> {
		await wait(0.5);
		services.log.log(`postSessionScoreAsync(${score}) done.`);
	}
}
