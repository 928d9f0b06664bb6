import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH } from "../../core";
import { Component, component, type Label, type Sprite } from "../../engine";
import { AssetCfg } from "../../tables";
import { paintPrice } from "../../ui";
import { canAfford } from "../MgrTeasure";

/** What owning a treasure adds to an attribute. */
@component("TeasureEffectItem")
export class TeasureEffectItem extends Component {
	nameLabel!: Label;
	valueLabel!: Label;

	showItem(text: string, value: string): void {
		this.nameLabel.string = text;
		this.valueLabel.string = `+${value}`;
	}
}

/** Something that a treasure costs. */
@component("TeasureMaterialItem")
export class TeasureMaterialItem extends Component {
	icon!: Sprite;
	amountLabel!: Label;

	/** The amount as tables write it, such as "1.5A". */
	showItem(asset: number, amount: string): void {
		const path = `${IMAGE_ICON_PATH}/${AssetCfg.Instance.get(asset)!.icon}`;
		this.icon.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, path);
		this.amountLabel.string = amount;
		paintPrice(this.amountLabel, canAfford(asset, amount));
	}
}
