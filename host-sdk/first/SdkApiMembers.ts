/*
 * Defines the operations that callers find directly on the API object, answered with fixed values
 * or newly made ad, leaderboard and tournament objects. `InstantApi.instance` builds one of these
 * and lets `DeepAssign` copy its own enumerable fields across. Functions are copied as references,
 * and being arrow functions they keep `this` bound to the instance made here, so `resolve`,
 * `answer` and `reject` are still found after the copy. The loading bar is shared state: progress
 * reports feed it until the start of the game removes it.
 */
import { SdkInterstitialAd, SdkRewardedAd } from "./ads/adInstances";
import { loadingBar } from "./LoadingBar";
import { SdkLeaderboard } from "./parts/SdkLeaderboard";
import { SdkTournament } from "./parts/SdkTournament";
import { SdkKit } from "./SdkKit";
import { SdkPart } from "./SdkPart";

/**
 * The top-level operations of the API object. They are fields, not methods, because the API object gets them by
 * copying this object's own fields.
 */
export class SdkApiMembers extends SdkPart {
	/**
	 * Being a field, this is copied onto the API object too, but `logArgs` reads it from the
	 * original instance.
	 */
	readonly tag = "VxApi";

	// Start of the game
	initializeAsync = () => this.resolve("initializeAsync", true);
	setLoadingProgress = (progress: number): void => loadingBar.show(progress);
	/**
	 * Removing the bar also marks it as gone for good, so a report of 50 that arrives after this
	 * call draws nothing, even if no bar was shown before.
	 */
	startGameAsync = () => {
		loadingBar.remove();
		return this.resolve("startGameAsync", true);
	};

	// What the host offers and says about itself
	getSupportedAPIs = () => this.answer("getSupportedAPIs", [...SUPPORTED_APIS]);
	isEnabledAsync = () => this.resolve("isEnabledAsync", false);
	getPlatform = () => this.answer("getPlatform", "WEB");
	getRegionText = () => this.answer("getRegionText", "none");
	getInfoText = () => this.answer("getInfoText", "vx");
	getEntryPointAsync = () => this.resolve("getEntryPointAsync", "game");
	/**
	 * Builds a new object on each call instead of handing out one shared record.
	 */
	getEntryPointData = (): Record<string, unknown> => this.answer("getEntryPointData", {});

	// Ads
	getInterstitialAdAsync = () => this.resolve("getInterstitialAdAsync", new SdkInterstitialAd());
	/**
	 * The argument is evaluated on each call, so two requests construct two ad objects.
	 */
	getRewardedVideoAsync = () => this.resolve("getRewardedVideoAsync", new SdkRewardedAd());
	getRewardedAdAsync = () => this.resolve("getRewardedAdAsync", new SdkRewardedAd());
	loadBannerAdAsync = () => this.resolve("loadBannerAdAsync", true);
	hideBannerAdAsync = () => this.resolve("hideBannerAdAsync", true);

	// Other players, other games
	getLeaderboardAsync = () => this.resolve("getLeaderboardAsync", new SdkLeaderboard());
	/**
	 * Constructs another tournament object, apart from the one that the API object holds in its
	 * `tournament` field.
	 */
	getTournamentAsync = () => this.resolve("getTournamentAsync", new SdkTournament());
	/**
	 * Hands its empty list to `reject`, where `queryAsync` hands one to `resolve`, so the two
	 * can't be treated alike.
	 */
	getTournamentListAsync = () => this.reject("getTournamentListAsync", []);
	shareAsync = () => this.reject("shareAsync", false);
	switchGameAsync = () => this.resolve("switchGameAsync", true);

	// The phone
	canCreateShortcutAsync = () => this.resolve("canCreateShortcutAsync", false);
	createShortcutAsync = () => this.resolve("createShortcutAsync", []);
	performHapticFeedbackAsync = () => this.resolve("performHapticFeedbackAsync", undefined);

	// Messages to the host, which has no use for them here
	noteAsync = () => this.resolve("noteAsync", undefined);
	sendAsync = () => this.resolve("sendAsync", undefined);
	queryAsync = () => this.resolve("queryAsync", []);
	commitAsync = () => this.reject("commitAsync", true);
	/**
	 * Spreads the values, so the log gets them one by one after the tag and the name, not as a
	 * single list.
	 */
	logArgs = (...values: unknown[]): void => SdkKit.log(this.tag, "logArgs", ...values);
	notifyPlatform = () => this.answer("notifyPlatform", undefined);
	setExtraData = () => this.answer("setExtraData", undefined);
	signalEnd = () => this.answer("signalEnd", undefined);
	onNotice = () => this.answer("onNotice", undefined);
}

/** Callers look an operation up here before they use it; the order is part of the interface. */
const SUPPORTED_APIS = [
	"initializeAsync",
	"startGameAsync",
	"setLoadingProgress",
	"getPlatform",
	"getInfoText",
	"getRegionText",
	"getSupportedAPIs",
	"getEntryPointAsync",
	"getEntryPointData",
	"getInterstitialAdAsync",
	"getRewardedVideoAsync",
	"getRewardedAdAsync",
	"loadBannerAdAsync",
	"hideBannerAdAsync",
	"performHapticFeedbackAsync",
	"queryAsync",
	"noteAsync",
	"sendAsync",
	"isEnabledAsync",
	"canCreateShortcutAsync",
	"createShortcutAsync",
	"getLeaderboardAsync",
	"getTournamentAsync",
	"getTournamentListAsync",
	"shareAsync",
	"switchGameAsync",
	"setExtraData",
	"logArgs",
	"notifyPlatform",
	"onNotice",
	"context.createAsync",
	"player.getDataAsync",
	"player.setDataAsync",
	"player.canSubscribeBotAsync",
	"tournament.createAsync",
	"tournament.shareAsync",
	"tournament.getTournamentListAsync",
	"signalEnd",
	"tournament.getID",
	"capabilities.canOpenAsync",
	"capabilities.canLinkAsync",
	"requests.requestAsync",
	"setLogEnabled",
	"enableTestMode",
	"init",
	"getBaseUrl",
	"loadRemotePicture",
	"commitAsync",
] as const;
