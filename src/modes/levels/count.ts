import { assetItemChange, MgrRed, RED_DOT, redDotCounts } from "../../core";
import { globalEvents } from "../../engine";
import { UnlockCtrl, UserData, unlockEvents } from "../../player";
import { DUNGEONS } from "./dungeons";

/** Keys in hand for dungeons that are open. */
redDotCounts.calcDungeonKeys = () =>
	[...DUNGEONS.values()]
		.filter(({ entrance }) => entrance && UnlockCtrl.Instance.isUnlock(entrance.opens))
		.reduce((keys, { key }) => keys + Math.floor(Number(UserData.Instance.getItem(key))), 0);

/** Has the badge count anew with each key, and with each dungeon that opens. */
export function followDungeons(owner: object): void {
	const countAnew = () => MgrRed.Instance?.reCalculate(RED_DOT.DungeonKeys);
	for (const { key, entrance } of DUNGEONS.values()) {
		if (!entrance) continue;
		globalEvents.on(assetItemChange(key), countAnew, owner);
		globalEvents.on(unlockEvents[entrance.opens]!, countAnew, owner);
	}
}
