/** What the mine asks of the features that stand on top of it. */
export interface MineNeighbours {
	plunder: {
		/** Whether a building is full of coins. */
		showRedPoint(): boolean;
		getCurQuestId(): number;
	};
}

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: MineNeighbours = {
	plunder: { showRedPoint: () => false, getCurQuestId: () => 0 },
};
