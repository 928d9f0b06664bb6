import { ASSET_TYPE, assetItemChange, GlobalEvent, UNLOCKSYS_ID } from "../../core";
import { component, globalEvents, type Label } from "../../engine";
import { UserData } from "../../player";
import { MineDoorLock } from "./MineDoorLock";

/** The entry that leads to alchemy, with the tincture that is left. */
@component("MineAlchemyItem")
export class MineAlchemyItem extends MineDoorLock {
	coinNumLabel!: Label;
	override system = UNLOCKSYS_ID.Alchemy;

	override onEnable(): void {
		super.onEnable();
		this.refresh();
		globalEvents.on(GlobalEvent.UnlockAlchemy, this.checkUnlock, this);
		globalEvents.on(assetItemChange(ASSET_TYPE.AlchemyCoin), this.refresh, this);
		for (const event of [GlobalEvent.AchemyRefreshRedDot, GlobalEvent.BuyAchemyItem, GlobalEvent.MakeHero]) {
			globalEvents.on(event, this.refresh, this);
		}
	}

	refresh(): void {
		this.coinNumLabel.string = UserData.Instance.getItem(ASSET_TYPE.AlchemyCoin);
	}
}
