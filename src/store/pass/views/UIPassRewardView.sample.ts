/*
 * Opens the reward view with eight fixed gear cards, the first marked as new.
 */
import { MgrUi, SUMMON_TYPE, UIPrefabs } from "../../../core";

const CARDS = [12501, 12402, 11101, 12102, 11203, 12101, 11102, 12203];

export function open(): void {
	const data = CARDS.map((id, index) => ({ id, type: SUMMON_TYPE.Gear, isNew: index === 0 }));
	void MgrUi.Instance.openViewAsync(UIPrefabs.PassRewardView, { data });
}
