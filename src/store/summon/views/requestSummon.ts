import { Language, MgrUi, SUMMON_TYPE, UIPrefabs } from "../../../core";
import { MgrToy } from "../../../heroes";
import { Alert } from "../../../ui";
import { MgrSummon, type SummonResult } from "../MgrSummon";

/** Buys a summon, if the player can pay and has room for it. He buys the next one when he has seen this one. */
export function requestSummon(type: SUMMON_TYPE, price: number): SummonResult[] | null {
	const summon = MgrSummon.Instance;
	if (summon.isShowing) return null;
	if (type !== SUMMON_TYPE.Toy) return summon.DiamondSummon(type, price);
	return hasRoomForToys(summon.getSummonCount(type, price)!) ? summon.ToyCoinSummon(type, price) : null;
}

/** Whether so many toys fit into the bag. If not, the player is asked to merge some first. */
export function hasRoomForToys(count: number): boolean {
	if (MgrToy.Instance.isCanSummonNewToys(count)) return true;
	const question = Alert.open(Language.Instance.getLangByID("ToyBagFullTip"));
	question.confirm(() => void MgrUi.Instance.openViewAsync(UIPrefabs.UIToyMergeView));
	return false;
}
