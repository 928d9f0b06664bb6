/*
 * Opens the popup with two presents taken. InitData comes first, as it loads the saved count that
 * is then replaced.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { WeekMgr } from "./WeekMgr";

/** The third morning. */
export function open(): void {
	WeekMgr.Instance.InitData();
	WeekMgr.Instance.weekReceiveDays = 2;
	void MgrUi.Instance.openViewAsync(UIPrefabs.WeekRewardView);
}
