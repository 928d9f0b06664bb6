import { ASSET_TYPE, UNLOCKSYS_ID, upToDate } from "../../core";
import { component, type Label } from "../../engine";
import { UserData } from "../../player";
import { MineDoorLock } from "./MineDoorLock";

/** The entry that leads to alchemy, with the tincture that is left. */
@component("MineAlchemyItem")
export class MineAlchemyItem extends MineDoorLock {
	coinNumLabel!: Label;
	override system = UNLOCKSYS_ID.Alchemy;

	override onEnable(): void {
		super.onEnable();
		upToDate(this, this.refresh);
	}

	refresh(): void {
		this.coinNumLabel.string = UserData.Instance.getItem(ASSET_TYPE.AlchemyCoin);
	}
}
