import { MgrUi, PROP_TYPE, UIPrefabs } from "../../core";

export function open(): void {
	const data = { heroId: 41101, unlock: { prop: PROP_TYPE.CoinAdd, value: 10 } };
	void MgrUi.Instance.openViewAsync(UIPrefabs.HeroUnlockProp, { data });
}
