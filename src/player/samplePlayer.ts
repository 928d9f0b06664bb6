import { ASSET_TYPE } from "../core";
import { SysUnlockCfg } from "../tables";
import { UnlockData } from "./unlocks/UnlockData";
import { UserData } from "./wallet/UserData";

const { Tailt, Sp, Break_SP, ToyCoin, ToyChip, MineCube, MinePickax, AlchemyCoin, SlimeExp, Fork } = ASSET_TYPE;

/** Views look like this after some weeks: every system is open, and there is something of everything. */
export function enrichSamplePlayer(): void {
	for (const system of SysUnlockCfg.Instance.getAllType()) UnlockData.Instance.unlock(system);
	UserData.Instance.addCoin("48200000");
	UserData.Instance.addDiams(3280);
	const some = [Tailt, Sp, Break_SP, ToyCoin, ToyChip, MineCube, MinePickax, AlchemyCoin, SlimeExp, Fork];
	for (const item of some) UserData.Instance.addItem(item, 240);
}
