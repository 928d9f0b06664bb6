import { redDotCounts } from "../../core";
import { UnlockCtrl, UserData } from "../../player";
import { DUNGEONS } from "./dungeons";

/** Keys in hand for dungeons that are open. */
redDotCounts.calcDungeonKeys = () =>
	[...DUNGEONS.values()]
		.filter(({ entrance }) => entrance && UnlockCtrl.Instance.isUnlock(entrance.opens))
		.reduce((keys, { key }) => keys + Math.floor(Number(UserData.Instance.getItem(key))), 0);
