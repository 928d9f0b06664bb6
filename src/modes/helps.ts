import { ASSET_TYPE, WAYS } from "../core";
import { helps, UserData } from "../player";

/** What the diamonds behind the gate bring. */
const DIAMONDS = 0.03;

helps.gate = {
	count: () => UserData.Instance.getItem(ASSET_TYPE.BossRushKey),
	worth: () => DIAMONDS,
	way: () => WAYS.gate,
};
