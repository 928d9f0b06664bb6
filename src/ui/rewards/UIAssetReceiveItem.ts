/*
 * Adds a name to the reward cell. `setItemData` fills the cell through `setItemInfo` and then
 * translates the name.
 */
import { type Amount, Language } from "../../core";
import { component, type Label } from "../../engine";
import { AssetCfg } from "../../tables";
import { UIRewardItem } from "../items";

/** A reward with its name. */
@component("UIAssetReceiveItem")
export class UIAssetReceiveItem extends UIRewardItem {
	nameLabel: Label | null = null;

	/**
	 * Unless the caller gives a name, the table's is used; an unknown id falls back to an empty
	 * one.
	 */
	setItemData(id: number, amount: Amount, name = AssetCfg.Instance.get(id)?.name ?? ""): void {
		this.setItemInfo(id, amount);
		if (this.nameLabel) this.nameLabel.string = Language.Instance.getLangByID(name);
	}
}
