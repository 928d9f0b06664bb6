import type { Amount } from "../core";
import type { Vec2 } from "../engine";

/** What the mine's rules ask of views, and the mine of the features that stand on top of it. */
export interface MineNeighbours {
	/** "+5" with an icon, where something was found. */
	finds: { addPop(icon: string, count: Amount, extra: Amount, worldPosition: Vec2): unknown };
	toast: { warn(text: string): unknown };
	plunder: {
		/** Whether a building is full of coins. */
		showRedPoint(): boolean;
		getCurQuestId(): number;
	};
}

const nothing = (): void => {};

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: MineNeighbours = {
	finds: { addPop: nothing },
	toast: { warn: nothing },
	plunder: { showRedPoint: () => false, getCurQuestId: () => 0 },
};
