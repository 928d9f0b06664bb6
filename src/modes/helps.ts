import { ASSET_TYPE, UNLOCKSYS_ID, WAYS } from "../core";
import { helps, UnlockCtrl, UserData } from "../player";

/** What the diamonds behind the gate bring. */
const DIAMONDS = 0.03;

helps.gate = {
	count: () =>
		UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.BossRush) ? UserData.Instance.getItem(ASSET_TYPE.BossRushKey) : 0,
	worth: () => DIAMONDS,
	way: () => WAYS.gate,
};
