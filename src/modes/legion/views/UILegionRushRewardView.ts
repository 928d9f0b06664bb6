/*
 * Shows the gifts through UIGiftsView and lets the guide point at the receive button.
 */
import { SpecialGuideEnum } from "../../../core";
import { type Button, component } from "../../../engine";
import { neighbours } from "../../../player";
import { UIGiftsView } from "../../rushes/views/UIGiftsView";

/** The cards that a won parade brings home. */
@component("UILegionRushRewardView")
export class UILegionRushRewardView extends UIGiftsView {
	receiveBtn!: Button;

	override onLoad(): void {
		super.onLoad();
		// Comes after the inherited loading, and needs `receiveBtn` to be bound.
		neighbours.guide.pointAt(SpecialGuideEnum.TouchLegionRushReward2, this.receiveBtn.node);
	}
}
