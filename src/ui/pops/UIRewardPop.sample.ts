import type { Node } from "../../engine";
import { UIRewardPop } from "./UIRewardPop";

/** Stands still: in the game it is gone after a second. */
export function fill(view: Node): void {
	const { icon, countLabel, extraLabel } = view.getComponent(UIRewardPop)!;
	icon.icon = "item_coin";
	countLabel.string = "+1200";
	extraLabel.string = "+240";
	view.y = 300;
}
