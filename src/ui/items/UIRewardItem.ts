import { type Amount, NumberPlus } from "../../core";
import { component, type Label } from "../../engine";
import { AssetCfg } from "../../tables";
import { IUIItem } from "./IUIItem";

/** Any item that can be had, and how much of it. */
@component("UIRewardItem")
export class UIRewardItem extends IUIItem {
	countLabel: Label | null = null;

	setItemInfo(id: number, amount: Amount): void {
		this.showItem(id);
		if (this.countLabel) this.countLabel.string = shortAmount(amount);
	}

	/** The item alone. An id that no table knows leaves the cell empty. */
	showItem(id: number): void {
		const asset = AssetCfg.Instance.get(id);
		this.setQuality(asset ? (AssetCfg.Instance.getAssetQuality(id) ?? -1) : -1);
		this.setIcon(asset?.icon ?? "");
	}
}

/** Letters stand for thousands only where the digits wouldn't fit. */
function shortAmount(amount: Amount): string {
	return NumberPlus.compare(amount, 100_000) ? NumberPlus.format(amount) : NumberPlus.toFixed(amount, 0);
}
