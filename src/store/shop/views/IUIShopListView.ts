import { AssetPool, SHOP_ITEM_PATH, SHOP_TYPE } from "../../../core";
import { Component, component } from "../../../engine";
import { ShopCfg, type ShopInfo } from "../../../tables";
import { MgrShop } from "../MgrShop";
import { IUIShopListItem } from "./IUIShopListItem";

const ROW = 3;

/** All goods of a kind that are on sale, in the layout on its node. */
@component("IUIShopListView")
export class IUIShopListView extends Component {
	shopType = SHOP_TYPE.Package;
	items: IUIShopListItem[] = [];

	override onEnable(): void {
		if (this.items.length === 0) this.createItems();
		this.freshItems();
	}

	/** A row in each frame: all at once would hold up a weak phone. */
	createItems(): void {
		const goods = [...(ShopCfg.Instance.getTypes(this.shopType) ?? [])].sort((a, b) => a.priority - b.priority);
		const next = goods.slice(this.items.length, this.items.length + ROW);
		this.items.push(...next.map((row) => this.createItem(row)));
		if (this.items.length === goods.length) return;
		this.scheduleOnce(() => {
			this.createItems();
			this.freshItems();
		});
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
