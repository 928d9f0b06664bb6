import type { QUEST_STATUS } from "../core";
import type { Vec2 } from "../engine";

/** What the store needs of features that are built on top of it. */
export interface StoreNeighbours {
	/** Takes real money; answers whether it was paid. */
	payment: { requestBuy(name: string, price: number): Promise<boolean> };
	passQuests: {
		/** When the quests of the week are replaced. */
		readonly resetWeeklyQuestTime: number | null;
		/** Draws other quests for a new season. */
		genAll(): void;
		getAllQuest(): ReadonlyMap<number, PassQuest>;
		getData(id: number): PassQuest | undefined;
		/** Pays a complete quest; the reward flies from this place. */
		receive(id: number, sourcePos: Vec2): boolean;
	};
	quests: {
		/** When the quests of the day are replaced. */
		readonly resetDailyMoment: number;
	};
}

/** How far the player is with a quest of the pass. */
export interface PassQuest {
	readonly id: number;
	readonly cur: number;
	readonly max: number;
	readonly status: QUEST_STATUS;
}

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: StoreNeighbours = {
	payment: { requestBuy: async () => false },
	passQuests: {
		resetWeeklyQuestTime: null,
		genAll: () => {},
		getAllQuest: () => new Map(),
		getData: () => undefined,
		receive: () => false,
	},
	quests: { resetDailyMoment: 0 },
};
