import { component, Widget } from "../../engine";
import { panelHeight } from "./measures";

/** Covers what lies below the fight, down to the foot of the screen. */
@component("LowerHalf")
export class LowerHalf extends Widget {
	override updateAlignment(): void {
		Object.assign(this, { left: 0, right: 0, bottom: 0 });
		this.node.height = panelHeight();
		super.updateAlignment();
	}
}
