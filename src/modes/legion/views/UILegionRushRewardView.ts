import { SpecialGuideEnum } from "../../../core";
import { component } from "../../../engine";
import { neighbours } from "../../../player";
import { UIGiftsView } from "../../rushes/views/UIGiftsView";

/** The cards that a won parade brings home. */
@component("UILegionRushRewardView")
export class UILegionRushRewardView extends UIGiftsView {
	override onDisable(): void {
		super.onDisable();
		neighbours.guide.checkSpecial(SpecialGuideEnum.TouchHeroButton5);
	}
}
