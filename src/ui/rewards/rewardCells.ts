import type { Amount } from "../../core";
import { type Layout, type Node, stopTweens, tween } from "../../engine";
import type { UIPool } from "../UIPool";
import { UIAssetReceiveItem } from "./UIAssetReceiveItem";

/** Something that the player gets, or has got. */
export interface RewardEntry {
	readonly id: number;
	readonly count: Amount;
	/** In place of the item's own name. */
	readonly name?: string;
}

const POP_SECONDS = 0.22;
const NEXT_CELL = 0.08;
/** However many there are, the last one comes out within this time. */
const ALL_OUT = 0.45;

/** Puts a cell for each entry into a layout. The cells go back with the pool's `clear`. */
export function placeRewards(pool: UIPool, layout: Layout, entries: readonly RewardEntry[]): Node[] {
	return entries.map(({ id, count, name }) => {
		const cell = pool.get();
		layout.node.addChild(cell);
		cell.getComponent(UIAssetReceiveItem)!.setItemData(id, count, name);
		return cell;
	});
}

/** Lets cells pop up one after another. */
export function revealOneByOne(cells: readonly Node[], delay = 0): void {
	const step = Math.min(NEXT_CELL, ALL_OUT / cells.length);
	for (const [index, cell] of cells.entries()) {
		stopTweens(cell);
		cell.scale = 0;
		void tween(cell)
			.wait(delay + index * step)
			.to(POP_SECONDS, { scale: 1 }, { easing: "backOut" })
			.start();
	}
}
