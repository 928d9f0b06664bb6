import { component, view, Widget } from "../../engine";

/** Below this, the shelf would show no whole row of its goods. */
const LOW = 1270;
/** So much of the wall can be spared. */
const WALL = 140;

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
