import { ASSET_TYPE } from "../../core";
import { UserData } from "../../player";
import { MgrRelic } from "../MgrRelic";

/** Forks, and what the first of them have found, in all rooms that it fits into. */
export function findSampleRelics(count = 18): void {
	UserData.Instance.addItem(ASSET_TYPE.Fork, 100_000);
	const found = Array.from({ length: count }, () => MgrRelic.Instance.findRelic());
	for (const id of found) if (id > 0) MgrRelic.Instance.equip(id);
}
