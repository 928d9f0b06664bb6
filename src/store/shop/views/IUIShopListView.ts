/*
 * Builds an entry for each good of one kind and shows or hides it by whether the shop sells it
 * now. The kind must be set before onLoad, which reads it once; later enabling only checks the
 * entries again.
 */
import { AssetPool, SHOP_ITEM_PATH, SHOP_TYPE, upToDate } from "../../../core";
import { Component, component } from "../../../engine";
import { ShopCfg, type ShopInfo } from "../../../tables";
import { makeOverFrames } from "../../../ui";
import { MgrShop } from "../MgrShop";
import { IUIShopListItem } from "./IUIShopListItem";

const ROW = 3;

/** All goods of a kind that are on sale, in the layout on its node. */
@component("IUIShopListView")
export class IUIShopListView extends Component {
	shopType = SHOP_TYPE.Package;
	items: IUIShopListItem[] = [];

	override onLoad(): void {
		// Sorts a copy, since sort would otherwise reorder the table's own array. A kind without
		// goods gives an empty list.
		const goods = [...(ShopCfg.Instance.getTypes(this.shopType) ?? [])].sort((a, b) => a.priority - b.priority);
		makeOverFrames(this, goods, ROW, (row) => {
			const item = this.createItem(row);
			this.items.push(item);
			showIfOnSale(item);
		});
	}

	override onEnable(): void {
		upToDate(this, this.freshItems);
	}

	/** Shows what is on sale now. */
	freshItems(): void {
		for (const item of this.items) showIfOnSale(item);
	}

	private createItem({ id, resPrefab }: ShopInfo): IUIShopListItem {
		const node = AssetPool.Instance.createObject(`${SHOP_ITEM_PATH}/${resPrefab}`)!;
		this.node.addChild(node);
		const item = node.getComponent(IUIShopListItem)!;
		item.setCfg(id);
		return item;
	}
}

/**
 * Entries are hidden, not removed, so goods can return when their conditions hold again.
 */
function showIfOnSale(item: IUIShopListItem): void {
	item.node.active = MgrShop.Instance.checkShopEnable(item.getCfg());
}
