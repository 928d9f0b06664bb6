import { GameConst, MgrBase, Tools } from "../core";
import { component } from "../engine";
import { BattleChestData } from "../player";

const MINUTE = 60_000;

/** Says when the next chest flies over the battle. */
@component("MgrBattleChest")
export class MgrBattleChest extends MgrBase {
	declare static Instance: MgrBattleChest;

	override load(): void {
		BattleChestData.Instance.load();
	}

	override initLoadData(): void {}

	/** Milliseconds left of a wait that began at this moment of the game's clock; 0 or less when it is over. */
	getCdTime(timePoint: number): number {
		return timePoint + GameConst.CHEST_CD * MINUTE - Tools.GetNowTime();
	}
}
