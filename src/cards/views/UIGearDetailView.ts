import { AssetMgr, BUNDLE_NAMES, COLOR_GREEN, GEAR_TYPE, IMAGE_ICON_PATH, Language, NumberPlus } from "../../core";
import { component, type Label, type Node, type Sprite } from "../../engine";
import { GearCfg } from "../../tables";
import { type CardLook, UIDetailView } from "../../ui";
import { MgrGear } from "../MgrGear";

const WORSE = "#df1aff";

/** Shows what a gear is worth, and how that compares with what the hero wears. */
export abstract class UIGearValues extends UIDetailView {
	/** What wearing it gives. */
	equipValueLabel!: Label;
	/** The comparison; hidden for the gear that is worn. */
	addationNode!: Node;
	equipAddationLabel!: Label;
	arrawSprite!: Sprite;

	protected override getCfgData(id: number): CardLook {
		return GearCfg.Instance.get(id)!;
	}

	protected override refreshDetail(): void {
		const id = this.itemId;
		const { level, count, needed } = MgrGear.Instance.getProgress(id);
		const worth = MgrGear.Instance.calcEquipedProp(id, level);
		this.setLevel(level);
		this.setProgress(count, needed);
		this.setOwnedValue(MgrGear.Instance.calcOwnedProp(id, level));
		this.equipValueLabel.string = `+${NumberPlus.format(worth)}%`;
		this.compare(worth);
	}

	private compare(worth: string): void {
		const worn = MgrGear.Instance.getCurrEquipId(GearCfg.Instance.get(this.itemId)!.type);
		this.addationNode.active = worn !== this.itemId;
		if (worn === this.itemId) {
			this.equipAddationLabel.string = "";
			return;
		}
		const level = MgrGear.Instance.getData(worn)?.level ?? 1;
		const ofWorn = worn < 0 ? "0" : MgrGear.Instance.calcEquipedProp(worn, level);
		const isWorse = worn >= 0 && NumberPlus.compare(ofWorn, worth);
		const difference = isWorse ? NumberPlus.sub(ofWorn, worth) : NumberPlus.sub(worth, ofWorn);
		this.equipAddationLabel.string = `${NumberPlus.format(difference)}%`;
		this.equipAddationLabel.node.color = isWorse ? WORSE : COLOR_GREEN;
		const arrow = `${IMAGE_ICON_PATH}/icon_arrow_${isWorse ? "down" : "up"}`;
		this.arrawSprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, arrow);
	}
}

/** Everything about a weapon or an armour, wherever one is offered. */
@component("UIGearDetailView")
export class UIGearDetailView extends UIGearValues {
	/** The attribute that the gear raises. */
	typeLabel!: Label;

	protected override refreshDetail(): void {
		super.refreshDetail();
		const isWeapon = GearCfg.Instance.get(this.itemId)!.type === GEAR_TYPE.WEAPON;
		this.typeLabel.string = Language.Instance.getLangByID(isWeapon ? "ATK" : "HP");
	}

	protected override readonly whatIsShort = "";

	protected override getBtnEequipInteractable(): boolean {
		return true;
	}

	protected override getBtnEnhanceInteractable(): boolean {
		return true;
	}

	/** It is only shown where gear is offered, without buttons. */
	protected override onClickEquip(): void {}
	protected override onClickEnhance(): void {}
}
