import { isSkyLow, LOW_SIDE, SIDE } from "../../battle/sky";
import { component, Widget } from "../../engine";

const BUTTON_WIDTH = 84;
const GAP = 8;

/** Buttons from the screen's edge on, two in a row; on low screens all in one. */
@component("SideButtons")
export class SideButtons extends Widget {
	/** Down to here the platform has buttons of its own. */
	taken = 0;

	private isLow = false;

	override updateAlignment(): void {
		const isLow = isSkyLow();
		if (isLow !== this.isLow) this.node.scale = isLow ? LOW_SIDE.scale : 1; // some channels have a scale of their own
		this.isLow = isLow;
		this.top = Math.max(this.taken, (isLow ? LOW_SIDE : SIDE).top);
		this.node.width = (isLow ? 5 : 2) * (BUTTON_WIDTH + GAP) - GAP;
		super.updateAlignment();
	}
}
