import { UIRewardPop } from "./UIRewardPop";

export function open(): void {
	void UIRewardPop.addPop("item_coin", 1200, 240, { x: 0, y: 0 });
}
