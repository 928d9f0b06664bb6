/*
 * Opens the result popup with eleven fixed gear cards, the two new ones first, after giving the
 * player 3000 diamonds for another summon.
 */
import { MgrUi, SUMMON_TYPE, UIPrefabs } from "../../../core";
import { UserData } from "../../../player";

const NEW = [12501, 12402];
const OWNED = [11101, 12102, 11203, 12101, 11102, 12203, 11301, 12201, 11103];

export function open(): void {
	UserData.Instance.addDiams(3000);
	const results = [...NEW.map((id) => ({ id, isNew: true })), ...OWNED.map((id) => ({ id, isNew: false }))];
	void MgrUi.Instance.openViewAsync(UIPrefabs.SummonResult, { data: { type: SUMMON_TYPE.Gear, results } });
}
