import { ASSET_TYPE, textOf } from "../../../core";
import { component, instantiate, type Node, type ProgressBar } from "../../../engine";
import { MgrShop } from "../MgrShop";
import { IUIShopListItem } from "./IUIShopListItem";

/** An offer of the day or the week. Where it takes several videos, a bar has a part for each. */
@component("UIShopLimitListItem")
export class UIShopLimitListItem extends IUIShopListItem {
	progress!: ProgressBar;
	/** The line between two parts of the bar. */
	progressLine!: Node;

	override refresh(): void {
		super.refresh();
		const { currency, price } = this.getCfg();
		const isShared = currency === ASSET_TYPE.Ad && price > 1;
		this.progress.node.active = isShared;
		if (!isShared) return;
		this.progress.progress = MgrShop.Instance.getData(this.shopId)!.adCnt / price;
		this.drawLines(price - 1);
	}

	/** Its bar says how many are watched. */
	protected override videosText(_watched: number, price: number): string {
		return textOf("shop_price_desc", { value: price });
	}

	private drawLines(count: number): void {
		const { progressLine, progress } = this;
		const strip = progressLine.parent!;
		while (strip.children.length < count) strip.addChild(instantiate(progressLine));
		for (const [index, line] of strip.children.entries()) {
			line.active = index < count;
			line.x = ((index + 1) / (count + 1) - 0.5) * progress.node.width;
		}
	}
}
