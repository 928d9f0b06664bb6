import { type Amount, SUMMON_TYPE } from "../../../core";
import { component, type Label } from "../../../engine";
import { AssetCfg } from "../../../tables";
import { UISummonResultItem } from "../../../ui";

/** Something that a fight has brought, and how much of it. */
@component("UIDwarvenKingRewardItem")
export class UIDwarvenKingRewardItem extends UISummonResultItem {
	numLabel!: Label;

	/** Shows an item of any kind; weapons and armour have their badge. */
	setItemInfo(id: number, amount: Amount): void {
		this.setQuality(AssetCfg.Instance.getAssetQuality(id) ?? -1);
		this.setIcon(AssetCfg.Instance.get(id)?.icon ?? "");
		this.setType(id, SUMMON_TYPE.Gear);
		this.setNum(amount);
	}

	setNum(amount: Amount): void {
		this.numLabel.string = String(amount);
	}
}
