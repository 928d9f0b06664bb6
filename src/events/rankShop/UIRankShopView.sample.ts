/*
 * Opens the shop with 700 ribbons and 50 diamonds; Init comes first, because the stall has no
 * goods before it.
 */
import { ASSET_TYPE, MgrUi, UIPrefabs } from "../../core";
import { UserData } from "../../player";
import { MgrRankShop } from "./MgrRankShop";

export function open(): void {
	UserData.Instance.addItem(ASSET_TYPE.RankCoin, 700);
	UserData.Instance.addItem(ASSET_TYPE.Diamond, 50);
	MgrRankShop.Instance.Init(1);
	void MgrUi.Instance.openViewAsync(UIPrefabs.UIRankShopView, { data: { rankId: 1 } });
}
