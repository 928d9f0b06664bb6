/** What quests need of features that are built on top of them, or not at all yet. */
export interface QuestNeighbours {
	/** The battle pass: who has it may claim its quests, and they pay it experience. */
	pass: {
		readonly passActive: boolean;
		readonly premiumActive: boolean;
		readonly level: number;
		addExp(amount: number): void;
	};
}

/** Neutral until `src/app` introduces the real ones. */
export const neutralNeighbours = (): QuestNeighbours => ({
	pass: { passActive: false, premiumActive: false, level: 1, addExp: () => {} },
});

export const neighbours = neutralNeighbours();
