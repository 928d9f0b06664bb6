import { ASSET_TYPE } from "../../core";
import { UserData } from "../../player";
import { MgrRelic } from "../MgrRelic";

/** Forks, and what the first of them have found. */
export function findSampleRelics(count = 9): void {
	UserData.Instance.addItem(ASSET_TYPE.Fork, 100_000);
	const found = Array.from({ length: count }, () => MgrRelic.Instance.findRelic());
	for (const id of found.slice(0, 4)) if (id > 0) MgrRelic.Instance.equip(id);
}
