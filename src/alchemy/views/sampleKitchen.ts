import { ASSET_TYPE, MgrUi, type PrefabEntry } from "../../core";
import { HeroData, UserData } from "../../player";
import { MgrAlchemy } from "../MgrAlchemy";
import { MgrAlchemyShop } from "../MgrAlchemyShop";

/** How often each hero has been made; the first one is finished. */
const MAKES = [100, 2, 1, 3];

/** Opens something of the kitchen as it is after some weeks. */
export function openInKitchen(entry: PrefabEntry, data?: unknown): void {
	MgrAlchemyShop.Instance.init();
	UserData.Instance.setItem(ASSET_TYPE.AlchemyCoin, 215);
	const heroes = MgrAlchemy.Instance.getHeroListData();
	for (const [index, makes] of MAKES.entries()) MgrAlchemy.Instance.getHeroData(heroes[index]!.id).makeNums = makes;
	if (!HeroData.Instance.getData(heroes[0]!.id)) HeroData.Instance.unlock(heroes[0]!.id);
	void MgrUi.Instance.openViewAsync(entry, { data });
}
