import { MgrUi, PROP_TYPE, UIPrefabs } from "../../core";

export function open(): void {
	const data = { heroId: 41101, unlock: { prop: PROP_TYPE.ATK, value: 8 } };
	void MgrUi.Instance.openViewAsync(UIPrefabs.HeroBreakUnlockProp, { data });
}
