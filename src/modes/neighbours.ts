/** What the battle modes need of managers that are built on top of them, or not at all yet. */
export interface ModeNeighbours {
	/** The ring that the last parade has made. */
	rings: { getLastRingData(): { readonly originId: number; readonly id: number } | null };
	/** The Summer Fair, where players are ranked. */
	ranking: {
		getCurBattleRankId(): number;
		openRankActView(rankId: number): void;
		reportBossStart(rankId: number, costType: number, costCount: number): void;
	};
	/** Messages that bring players back. */
	reminders: { repostHangUpMsg(): void };
	/** Ads at the edge of the screen while a view is open. */
	banners: { showBanner(place: string): void; hideBanner(): void };
}

const nothing = (): void => {};

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: ModeNeighbours = {
	rings: { getLastRingData: () => null },
	ranking: { getCurBattleRankId: () => 0, openRankActView: nothing, reportBossStart: nothing },
	reminders: { repostHangUpMsg: nothing },
	banners: { showBanner: nothing, hideBanner: nothing },
};
