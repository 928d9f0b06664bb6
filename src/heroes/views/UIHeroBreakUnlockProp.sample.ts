/*
 * Raises the sample heroes, then opens the news of a break for BROKEN_HERO.
 */
import { MgrUi, PROP_TYPE, UIPrefabs } from "../../core";
import { BROKEN_HERO, raiseSampleHeroes } from "./sampleHeroes";

export function open(): void {
	raiseSampleHeroes();
	const data = { heroId: BROKEN_HERO, unlock: { prop: PROP_TYPE.ATK, value: 8 } };
	void MgrUi.Instance.openViewAsync(UIPrefabs.HeroBreakUnlockProp, { data });
}
