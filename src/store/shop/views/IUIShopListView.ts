import { AssetPool, SHOP_ITEM_PATH, SHOP_TYPE } from "../../../core";
import { Component, component } from "../../../engine";
import { ShopCfg, type ShopInfo } from "../../../tables";
import { MgrShop } from "../MgrShop";
import { IUIShopListItem } from "./IUIShopListItem";

/** All goods of a kind that are on sale, in the layout on its node. */
@component("IUIShopListView")
export class IUIShopListView extends Component {
	shopType = SHOP_TYPE.Package;
	items: IUIShopListItem[] = [];

	override onEnable(): void {
		if (this.items.length === 0) this.createItems();
		this.freshItems();
	}

	createItems(): void {
		const rows = [...(ShopCfg.Instance.getTypes(this.shopType) ?? [])];
		rows.sort((a, b) => a.priority - b.priority);
		this.items = rows.map((row) => this.createItem(row));
	}

	/** Shows what is on sale now, as it is now. */
	freshItems(): void {
		for (const item of this.items) {
			item.node.active = MgrShop.Instance.checkShopEnable(item.getCfg());
			item.refresh();
		}
	}

	private createItem({ id, resPrefab }: ShopInfo): IUIShopListItem {
		const node = AssetPool.Instance.createObject(`${SHOP_ITEM_PATH}/${resPrefab}`)!;
		this.node.addChild(node);
		const item = node.getComponent(IUIShopListItem)!;
		item.setCfg(id);
		return item;
	}
}
