import { ASSET_TYPE, MgrUi, type PrefabEntry } from "../../core";
import { UserData } from "../../player";
import { MgrAlchemy } from "../MgrAlchemy";
import { MgrAlchemyShop } from "../MgrAlchemyShop";

/** Opens something of the kitchen when it is open, there are drops, and some heroes have been begun. */
export function openInKitchen(entry: PrefabEntry, data?: unknown): void {
	MgrAlchemyShop.Instance.init();
	UserData.Instance.setItem(ASSET_TYPE.AlchemyCoin, 215);
	const [first, second] = MgrAlchemy.Instance.getHeroListData();
	MgrAlchemy.Instance.getHeroData(first.id).makeNums = 1;
	MgrAlchemy.Instance.getHeroData(second.id).makeNums = 1;
	void MgrUi.Instance.openViewAsync(entry, { data });
}
