import { ASSET_TYPE } from "../../core";
import { Component, component, type Label, type Node } from "../../engine";
import { AssetCfg } from "../../tables";
import type { UIIcon } from "../../ui";

/** What something costs, on its button. */
@component("PriceTag")
export class PriceTag extends Component {
	/** Stands for videos, as on every button that shows one. */
	video!: Node;
	icon!: UIIcon;
	amount!: Label;

	/** Without a currency there is no icon. */
	show(amount: string, currency?: ASSET_TYPE): void {
		this.amount.string = amount;
		this.video.active = currency === ASSET_TYPE.Ad;
		this.icon.node.active = currency !== undefined && !this.video.active;
		if (this.icon.node.active) this.icon.icon = AssetCfg.Instance.get(currency!)!.icon;
	}
}
