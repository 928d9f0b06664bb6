import type { Amount } from "../core";
import type { Node, Vec2 } from "../engine";

/** What the mine's rules ask of views, and the mine of the guide, which is built on top of it. */
export interface MineNeighbours {
	/** "+5" with an icon, where something was found. */
	finds: { addPop(icon: string, count: Amount, extra: Amount, worldPosition: Vec2): unknown };
	toast: { warn(text: string): unknown };
	guide: {
		checkSpecial(id: number): void;
		isCompleteSpecial(id: number): boolean;
		/** Ticks off the earlier steps of the same introduction. */
		completePreSpecialGuide(id: number): void;
		/** Makes a node the one that a step points at. */
		markTarget(node: Node, id: number): void;
	};
}

const nothing = (): void => {};

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: MineNeighbours = {
	finds: { addPop: nothing },
	toast: { warn: nothing },
	guide: {
		checkSpecial: nothing,
		isCompleteSpecial: () => true,
		completePreSpecialGuide: nothing,
		markTarget: nothing,
	},
};
