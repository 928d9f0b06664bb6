/*
 * Shows one reward as icon, quality and amount, with a badge that marks gear as weapon or armour.
 */
import { type Amount, GEAR_TYPE, ITEM_TYPE, NumberPlus } from "../../core";
import { component, type Label, type Sprite, type SpriteFrame } from "../../engine";
import { AssetCfg, GearCfg } from "../../tables";
import { IUIItem } from "../../ui";

/** Something that the island has brought, and how much of it. */
@component("UIRobLevelUpRewardItem")
export class UIRobLevelUpRewardItem extends IUIItem {
	/** Tells weapons from armour. */
	typeSprite!: Sprite;
	weaponSf: SpriteFrame | null = null;
	armorSf: SpriteFrame | null = null;
	countLabel!: Label;

	id = 0;

	setItemInfo(id: number, count: Amount): void {
		// The same id again changes only the amount and leaves the picture alone.
		if (id !== this.id) {
			this.id = id;
			this.refresh();
		}
		this.setCount(count);
	}

	setCount(count: Amount): void {
		this.countLabel.string = `x${NumberPlus.format(count)}`;
	}

	refresh(): void {
		const asset = AssetCfg.Instance.get(this.id);
		// An unknown id keeps the former picture, though setItemInfo still writes the new amount.
		if (!asset) return;
		const gearType = asset.type === ITEM_TYPE.Gear ? GearCfg.Instance.get(this.id)?.type : undefined;
		this.typeSprite.node.active = gearType !== undefined;
		// Anything but a weapon gets the armour frame, even what is no gear, but there the badge
		// is hidden.
		this.typeSprite.spriteFrame = gearType === GEAR_TYPE.WEAPON ? this.weaponSf : this.armorSf;
		this.setIcon(asset.icon);
		this.setQuality(AssetCfg.Instance.getAssetQuality(this.id) ?? -1);
	}
}
