import { component } from "../../../engine";
import { IBoxRewardView } from "../../../ui";

/** Reveals the cards that were in a box of the challenge. */
@component("UIDayRewardView")
export class UIDayRewardView extends IBoxRewardView {
	protected override readonly pace = 0.015;
}
