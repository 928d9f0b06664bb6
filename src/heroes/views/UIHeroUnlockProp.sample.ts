/*
 * Raises the sample heroes, then opens the news popup with a coin bonus of 10.
 */
import { MgrUi, PROP_TYPE, UIPrefabs } from "../../core";
import { raiseSampleHeroes } from "./sampleHeroes";

export function open(): void {
	raiseSampleHeroes();
	const data = { heroId: 41101, unlock: { prop: PROP_TYPE.CoinAdd, value: 10 } };
	void MgrUi.Instance.openViewAsync(UIPrefabs.HeroUnlockProp, { data });
}
