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
}

const nothing = (): void => {};

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: ModeNeighbours = {
	rings: { getLastRingData: () => null },
	ranking: { getCurBattleRankId: () => 0, openRankActView: nothing, reportBossStart: nothing },
	reminders: { repostHangUpMsg: nothing },
};
