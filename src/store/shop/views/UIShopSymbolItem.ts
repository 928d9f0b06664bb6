import type { Amount } from "../../../core";
import { component, type Label, type Node } from "../../../engine";
import { AssetCfg } from "../../../tables";
import { UIAssetInfo, type UIIcon, UIRewardItem } from "../../../ui";

/** One of the things that a purchase gives. A tap tells what it is. */
@component("UIShopSymbolItem")
export class UIShopSymbolItem extends UIRewardItem {
	assetId = 0;

	override onLoad(): void {
		this.node.on("click", () => void UIAssetInfo.addPop(this.assetId, this.node), this);
	}

	override setItemInfo(id: number, amount: Amount): void {
		this.assetId = id;
		super.setItemInfo(id, amount);
		if (this.quality < 1) this.setQuality(1);
		this.countLabel!.string = `x${this.countLabel!.string}`;
	}
}

/** The same for packs that may give twice as much. */
@component("UIShopCurrencySymbol")
export class UIShopCurrencySymbol extends UIShopSymbolItem {
	/** What it would be otherwise, crossed out. */
	preCount!: Node;
	preCountLabel!: Label;
	preLine!: Node;
	/** More of the same picture, from the back on. */
	heap: UIIcon[] = [];

	/** 0 when nothing is doubled. */
	setPreCount(count: number): void {
		this.preCount.active = count > 0;
		this.preCountLabel.string = String(count);
		this.preLine.width = this.preCountLabel.node.width + 12;
	}

	/** Shows the good so many times, as far as there is room. */
	setHeap(size: number): void {
		const { icon } = AssetCfg.Instance.get(this.assetId)!;
		for (const [index, picture] of this.heap.entries()) picture.icon = this.heap.length - index < size ? icon : "";
	}
}
