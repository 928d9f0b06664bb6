import { MgrUi, UIPrefabs } from "../../core";
import { type AssetGetType, MgrUser, UserData } from "../../player";
import { AssetCfg } from "../../tables";
import type { SummonResult } from "./ISummonResultView";
import { UIAssetReceiveView } from "./UIAssetReceiveView";

interface Gift {
	readonly id: number;
	readonly count: number;
}

/** Gives all that one tap has brought. Goods are shown in one popup, and the cards out of boxes in a view of their own. */
export function giveGifts(
	gifts: readonly Gift[],
	reason: AssetGetType,
	boxView: "DayRewardView" | "PassRewardView",
): void {
	const isBox = ({ id }: Gift) => Boolean(AssetCfg.Instance.get(id)?.useMethod);
	const goods = gifts.filter((gift) => !isBox(gift));
	for (const { id, count } of goods) UserData.Instance.addItem(id, count, { type: reason });
	if (goods.length > 0) UIAssetReceiveView.showResult(goods, reason);
	const boxes = gifts.filter(isBox).flatMap(({ id, count }) => Array.from({ length: count }, () => id));
	const cards = boxes.flatMap((id) => (MgrUser.Instance.useItem(id) ?? []) as SummonResult[]);
	if (cards.length > 0) MgrUi.Instance.showResult(UIPrefabs[boxView], { data: cards });
}
