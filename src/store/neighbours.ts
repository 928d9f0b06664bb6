import type { Amount, QUEST_STATUS } from "../core";
import type { Vec2 } from "../engine";

/** What the store needs of views, and of features that are built on top of it. */
export interface StoreNeighbours {
	/** They show what the player has just got, and credit nothing. */
	rewards: {
		open(items: readonly { readonly id: number; readonly count: Amount }[], reason: string): unknown;
		/** "+50" with an icon, which rises from this place. */
		addPop(icon: string, count: Amount, extra: Amount, worldPosition: Vec2): unknown;
	};
	/** Takes real money; answers whether it was paid. */
	payment: { requestBuy(name: string, price: number): Promise<boolean> };
	toast: { warn(text: string): unknown };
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

const nothing = (): void => {};

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: StoreNeighbours = {
	rewards: { open: nothing, addPop: nothing },
	payment: { requestBuy: async () => false },
	toast: { warn: nothing },
	passQuests: {
		resetWeeklyQuestTime: null,
		genAll: nothing,
		getAllQuest: () => new Map(),
		getData: () => undefined,
		receive: () => false,
	},
	quests: { resetDailyMoment: 0 },
};
