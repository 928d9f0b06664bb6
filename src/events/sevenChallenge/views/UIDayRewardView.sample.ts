/*
 * Opens the day reward view with six gear cards, of which the first is marked as new.
 */
import { MgrUi, SUMMON_TYPE, UIPrefabs } from "../../../core";

export function open(): void {
	const gear = [12501, 11101, 12102, 11203, 12101, 11102].map((id, index) => ({
		id,
		type: SUMMON_TYPE.Gear,
		isNew: index === 0,
	}));
	void MgrUi.Instance.openViewAsync(UIPrefabs.DayRewardView, { data: gear });
}
