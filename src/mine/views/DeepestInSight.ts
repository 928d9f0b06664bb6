import { component, Widget } from "../../engine";
import { MINE_BOTTOM_PREROW_COUNT, MINE_MAX_ROW_COUNT, MINE_TILE_SIZE } from "../tiles";

/** From the first row that is kept down to the deepest lit one. */
const DUG = (MINE_MAX_ROW_COUNT - MINE_BOTTOM_PREROW_COUNT) * MINE_TILE_SIZE.height;

/** Lets the rows begin below the counters; on short screens as much higher as the deepest of them needs to be reached. */
@component("DeepestInSight")
export class DeepestInSight extends Widget {
	/** Heights of what covers the rows above, and of what must stay free below. */
	head = 0;
	foot = 0;

	override updateAlignment(): void {
		this.top = Math.min(this.head, this.node.parent!.height - this.foot - DUG);
		super.updateAlignment();
	}
}
