import { component, view, Widget } from "../../engine";

/** Below this, the shelf would not show a whole row of its goods and the beginning of the next. */
const LOW = 1290;
/** So much of the wall can be spared. */
const WALL = 160;

/** Moves up over the kitchen's wall on low screens. */
@component("BelowWall")
export class BelowWall extends Widget {
	/** From the upper edge, with the whole wall. */
	place = 0;

	override updateAlignment(): void {
		this.top = this.place - Math.min(WALL, Math.max(0, LOW - view.visibleSize.height));
		super.updateAlignment();
	}
}
