/*
 * Carries the game's calls to the host SDK found on the page, and hands videos and interstitials
 * to a `FbInstantAdWrapper`. `SdkBridge` takes the shared instance on the `FACEBOOK` channel and
 * calls `init` once, which renews the ad wrapper. Refusals go two ways: plain forwards let them
 * reach the caller, while calls run through `attempt` log them and give null. Besides the ad
 * wrapper, the only state is the share image, which has to be set before a tournament is created
 * to appear in it.
 */
import { host as settings } from "../../settings.json";
import { services } from "../engine";
import { FbInstantAdWrapper, messageOf } from "./FbInstantAdWrapper";
import { type HostRecord, type HostSdk, hostSdk } from "./hostSdk";
import type { AdVideoOption, BannerOption, InterstitialOption, SdkRecord, SdkWrapper, VideoStatus } from "./SdkWrapper";

const TOURNAMENT_SECONDS = 7 * 24 * 3600;

/** The channel of the host SDK that the page brings. An operation the host doesn't offer is refused like any other. */
export class FbInstantSdkWrapper implements SdkWrapper {
	/**
	 * Built while the class is still being defined, before the two constants below have values, so
	 * a field initialiser of the instance must not read them.
	 */
	private static readonly instance = new FbInstantSdkWrapper();
	static readonly kLeaderboardEntryCount = 30;
	static readonly kLeaderboardEntryOffset = 0;

	adMgr = new FbInstantAdWrapper();
	shareImage = "";

	/** There before the bridge is set up, because the save already reads its cloud copy through it. */
	static getInstance(): FbInstantSdkWrapper {
		return FbInstantSdkWrapper.instance;
	}

	/**
	 * Looked up anew on each use, so the instance can exist before the host does. The `!` is no
	 * check: without a host, the first property read throws.
	 */
	private get host(): HostSdk {
		return hostSdk()!;
	}

	init(cfg: SdkRecord): void {
		this.adMgr = new FbInstantAdWrapper();
		this.adMgr.init(cfg);
	}

	getSupportedAPIs(): string[] {
		return this.host.getSupportedAPIs();
	}
	getEntryPointData(): HostRecord | null {
		return this.host.getEntryPointData();
	}
	getPlatform(): string {
		return this.host.getPlatform();
	}
	async getIsNetConnect(): Promise<boolean> {
		return true;
	}
	/** The id under which reports know the game. */
	getGameInfo(): string {
		return settings.appId;
	}
	playVibration(): void {
		// The host may lack the operation, so its list is asked first. `attempt` then catches a
		// refusal, which would otherwise be an unhandled rejection, as nobody awaits it.
		if (this.getSupportedAPIs().includes("performHapticFeedbackAsync")) {
			void attempt("performHapticFeedbackAsync", () => this.host.performHapticFeedbackAsync());
		}
	}
	showModel(): void {}

	// Ads

	preloadVideo(): void {
		void this.adMgr.preloadVideo();
	}
	preloadInterstitial(): void {
		void this.adMgr.preloadInterstitial();
	}
	isVideoAvailable(): boolean {
		return this.adMgr.isVideoAvailable();
	}
	isInterstitialAvailable(): boolean {
		return this.adMgr.isInterstitialReady();
	}
	showVideo(option: AdVideoOption): Promise<VideoStatus> {
		return this.adMgr.showVideo(option);
	}
	showInterstitial(option: InterstitialOption): void {
		this.adMgr.showInterstitial(option);
	}
	async showBannerAsync(option: BannerOption): Promise<void> {
		let shown: Promise<unknown>;
		try {
			// Only a throw from the call itself is logged here. A rejected promise leaves through
			// `await shown` instead, so `showCallback` is skipped and the caller has to catch it,
			// as `AdsManager.showBanner` does.
			shown = this.host.loadBannerAdAsync(settings.banner);
		} catch (error) {
			services.log.warn(`Banner failed to load: ${messageOf(error)}`);
			return;
		}
		await shown;
		option.showCallback?.();
	}
	async hideBanner(): Promise<void> {
		try {
			await this.host.hideBannerAdAsync();
		} catch (error) {
			services.log.warn(`Banner failed to hide: ${messageOf(error)}`);
		}
	}

	// The player

	getPlayerId(): string {
		return this.host.player.getID();
	}
	getPlayerName(): string {
		return this.host.player.getName();
	}
	getPlayerPhotoUrl(): string {
		return this.host.player.getPhoto();
	}
	getConnectedPlayersAsync(): Promise<unknown[]> {
		return this.host.player.getConnectedPlayersAsync();
	}
	/** The player's data kept by the host, by key. */
	async getDataAsync(keys: string[]): Promise<HostRecord> {
		return this.host.player.getDataAsync(keys);
	}
	async setDataAsync(record: HostRecord): Promise<void> {
		await this.host.player.setDataAsync(record);
	}

	/** Offers an icon on the phone's home screen; goes on without waiting for the player's answer. */
	async createShortcutAsync(): Promise<false | undefined> {
		// False means that no shortcut can be offered, undefined that the offer was started. A
		// rejection of this first question isn't caught and reaches the caller.
		if (!(await this.host.canCreateShortcutAsync())) return false;
		void attempt("createShortcutAsync", () => this.host.createShortcutAsync());
	}

	/** Offers the host's messages about the game; never refuses and doesn't wait for the player's answer. */
	async tryToSubscribeBotAsync(): Promise<false | undefined> {
		const { player } = this.host;
		try {
			if (!(await player.canSubscribeBotAsync())) return false;
			// Not awaited, so the surrounding `try` can't see this promise reject; it needs a
			// handler of its own. The `catch` covers the question before it and anything thrown
			// directly.
			player.subscribeBotAsync().then(
				() => services.log.log("subscribe bot succeded."),
				(error) => services.log.log(error),
			);
		} catch (error) {
			services.log.log("tryToSubscribeBotAsync error", error);
		}
	}

	// Sharing and other players

	async shareAsync(payload: HostRecord): Promise<unknown> {
		return this.host.shareAsync(payload);
	}
	share(): void {}
	showRightUpShare(): void {}
	/**
	 * The `!` only satisfies the compiler. Because the method is `async`, calling an operation
	 * that the host lacks rejects the promise instead of throwing at the caller.
	 */
	async inviteAsync(payload: HostRecord): Promise<unknown> {
		return this.host.inviteAsync!(payload);
	}
	async postSessionScoreAsync(score: number): Promise<unknown> {
		return this.host.postSessionScoreAsync!(score);
	}
	async switchGameAsync(appId: string, data?: unknown): Promise<unknown> {
		return this.host.switchGameAsync(appId, data);
	}
	async updateCustomAsync(payload: HostRecord): Promise<unknown> {
		return this.host.updateAsync!(payload);
	}
	async updateLeaderboardAsync(payload: HostRecord): Promise<unknown> {
		return this.host.updateAsync!(payload);
	}

	getContextType(): string {
		return this.host.context.getType();
	}
	getContextId(): string {
		return this.host.context.getID();
	}
	async createContextAsync(id: string): Promise<unknown> {
		return this.host.context.createAsync(id);
	}
	async chooseContextAsync(): Promise<unknown> {
		return this.host.context.chooseAsync();
	}
	async getContextPlayersAsync(): Promise<unknown[]> {
		return this.host.context.getPlayersAsync();
	}

	/** Null when the host refuses. */
	async setLeaderboardScoreAsync(name: string, score: number): Promise<unknown> {
		// The lookup is inside the callback, so a refused leaderboard ends in null just like a
		// refused score.
		return attempt("setLeaderboardScoreAsync", async () => (await this.leaderboard(name)).setScoreAsync(score));
	}
	async getLeaderboardEntriesAsync(name: string): Promise<unknown[] | null> {
		const { kLeaderboardEntryCount, kLeaderboardEntryOffset } = FbInstantSdkWrapper;
		return attempt("getLeaderboardEntriesAsync", async () =>
			(await this.leaderboard(name)).getEntriesAsync(kLeaderboardEntryCount, kLeaderboardEntryOffset),
		);
	}
	/** Every context has leaderboards of its own. */
	private leaderboard(name: string) {
		// With the name `best` in context `42`, the host is asked for `best.42`.
		return this.host.getLeaderboardAsync(`${name}.${this.getContextId()}`);
	}

	setShareImage(image: string): void {
		this.shareImage = image;
	}
	async createTournamentAsync(score: number): Promise<unknown> {
		// The end is given in whole seconds while the clock counts milliseconds: at 1,000,500 ms
		// `now` is 1000, and `endTime` is 1000 + 604,800 = 605,800.
		const now = Math.floor(services.now() / 1000);
		return attempt("createTournamentAsync", () =>
			this.host.tournament.createAsync({
				initialScore: score,
				data: { tournamentLevel: "hard" },
				config: {
					title: "Championships",
					image: this.shareImage,
					sortOrder: "HIGHER_IS_BETTER",
					scoreFormat: "NUMERIC",
					endTime: now + TOURNAMENT_SECONDS,
				},
			}),
		);
	}
	async getTournamentAsync(): Promise<unknown> {
		return attempt("getTournamentAsync", () => this.host.getTournamentAsync());
	}
	async postTournamentScoreAsync(score: number): Promise<unknown> {
		return attempt("postTournamentScoreAsync", () => this.host.tournament.postScoreAsync!(score));
	}
	async tournamentShareAsync(score: number, data: HostRecord): Promise<unknown> {
		return this.host.tournament.shareAsync({ score, data });
	}
	async shareTournamentAsync(score: number): Promise<unknown> {
		// A refused lookup also gives null, so it leads to a new tournament too. A refused
		// creation doesn't stop the share, which is still attempted and may itself end in null.
		if (!(await this.getTournamentAsync())) await this.createTournamentAsync(score);
		return attempt("shareTournament", () => this.tournamentShareAsync(score, {}));
	}
}

/** What the host answers; null, with a line in the log, when it refuses. */
async function attempt<T>(operation: string, ask: () => Promise<T>): Promise<T | null> {
	try {
		// The `await` matters: returning the bare promise would let a rejection slip past the
		// `catch`.
		return await ask();
	} catch (error) {
		services.log.log(operation, error);
		return null;
	}
}
