import { component } from "../../../engine";
import { MgrAds } from "../../../platform";
import { IBoxRewardView } from "../../../ui";

/** Reveals the cards of a box that the pass has given. */
@component("UIPassRewardView")
export class UIPassRewardView extends IBoxRewardView {
	protected override readonly pace = 0.018;

	override onEnable(): void {
		super.onEnable();
		MgrAds.Instance.hideBanner();
	}
}
