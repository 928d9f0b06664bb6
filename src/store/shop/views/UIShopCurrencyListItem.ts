import { component } from "../../../engine";
import { MgrShop } from "../MgrShop";
import { IUIShopListItem } from "./IUIShopListItem";
import type { UIShopCurrencySymbol } from "./UIShopSymbolItem";

/** A pack of supplies. The first of each cycle may hold twice as much, and shows it. */
@component("UIShopCurrencyListItem")
export class UIShopCurrencyListItem extends IUIShopListItem {
	override refresh(): void {
		const row = this.getCfg();
		const isDoubled = MgrShop.Instance.isDoubled(row);
		for (const [index, { id, count }] of row.goods.entries()) {
			const symbol = this.shopSymbols[index] as UIShopCurrencySymbol;
			symbol.setItemInfo(id, isDoubled ? 2 * count : count);
			symbol.setPreCount(isDoubled ? count : 0);
			symbol.setHeap(row.price);
		}
		super.refresh();
		this.limitLabel.string = ""; // the other number in brackets counts films
	}
}
