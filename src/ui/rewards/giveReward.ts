import { MgrUi, UIPrefabs } from "../../core";
import { type GrantOptions, MgrUser, UserData } from "../../player";
import { AssetCfg } from "../../tables";
import type { SummonResult } from "./ISummonResultView";

/**
 * Gives a reward: it flies from `options.sourcePos`. A box is opened at once instead, and its cards are shown in the view
 * for them. Answers whether it was one.
 */
export function giveReward(
	{ id, count }: { readonly id: number; readonly count: number },
	boxView: "DayRewardView" | "PassRewardView",
	options: GrantOptions,
): boolean {
	const isBox = Boolean(AssetCfg.Instance.get(id)?.useMethod);
	if (!isBox) UserData.Instance.addItem(id, count, options);
	const cards = isBox && MgrUser.Instance.useItem(id);
	if (Array.isArray(cards)) MgrUi.Instance.showResult(UIPrefabs[boxView], { data: cards as SummonResult[] });
	return isBox;
}
