/**
 * The host SDK as the game uses it. The page loads it before the engine. It refuses a call by rejecting; the members
 * that may be missing are offered by some hosts only.
 */
export interface HostSdk {
	getSupportedAPIs(): string[];
	getEntryPointData(): HostRecord | null;
	getPlatform(): string;

	getRewardedVideoAsync(placementId: string): Promise<HostAd | null>;
	getInterstitialAdAsync(placementId: string): Promise<HostAd | null>;
	loadBannerAdAsync(placementId: string): Promise<unknown>;
	hideBannerAdAsync(): Promise<unknown>;

	canCreateShortcutAsync(): Promise<boolean>;
	createShortcutAsync(): Promise<unknown>;
	performHapticFeedbackAsync(): Promise<unknown>;
	shareAsync(payload: HostRecord): Promise<unknown>;
	switchGameAsync(appId: string, data?: unknown): Promise<unknown>;
	updateAsync?(payload: HostRecord): Promise<unknown>;
	inviteAsync?(payload: HostRecord): Promise<unknown>;
	postSessionScoreAsync?(score: number): Promise<unknown>;

	getLeaderboardAsync(name: string): Promise<HostLeaderboard>;
	getTournamentAsync(): Promise<unknown>;

	readonly player: HostPlayer;
	readonly context: HostContext;
	readonly tournament: HostTournament;
}

export type HostRecord = Record<string, unknown>;

/** Its show resolves when the ad was seen to its end. */
export interface HostAd {
	loadAsync(): Promise<unknown>;
	showAsync(): Promise<unknown>;
}

export interface HostPlayer {
	getID(): string;
	getName(): string;
	getPhoto(): string;
	getASIDAsync(): Promise<string>;
	getDataAsync(keys: string[]): Promise<HostRecord>;
	setDataAsync(record: HostRecord): Promise<unknown>;
	canSubscribeBotAsync(): Promise<boolean>;
	subscribeBotAsync(): Promise<unknown>;
	getConnectedPlayersAsync(): Promise<unknown[]>;
}

export interface HostContext {
	getID(): string;
	getType(): string;
	createAsync(playerId: string): Promise<unknown>;
	chooseAsync(): Promise<unknown>;
	getPlayersAsync(): Promise<unknown[]>;
}

export interface HostLeaderboard {
	setScoreAsync(score: number): Promise<unknown>;
	getEntriesAsync(count: number, offset: number): Promise<unknown[]>;
}

export interface HostTournament {
	createAsync(configuration: HostRecord): Promise<unknown>;
	shareAsync(payload: HostRecord): Promise<unknown>;
	postScoreAsync?(score: number): Promise<unknown>;
}

/** The page's host SDK; nothing when the page has none. */
export function hostSdk(): HostSdk | undefined {
	return (globalThis as { VxSdk?: unknown }).VxSdk as HostSdk | undefined;
}
