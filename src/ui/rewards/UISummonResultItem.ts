import { GEAR_TYPE, QUALITY_COLOR, SUMMON_TYPE, textOf } from "../../core";
import { component, type Label, type Node, type Sprite, type SpriteFrame, stopTweens, tween } from "../../engine";
import { AssetCfg, GearCfg } from "../../tables";
import { IUIItem } from "../items";
import { UIAssetInfo } from "../pops";
import type { SummonResult } from "./ISummonResultView";

/** Cards of this quality and above glow. */
const GLOWING = 4;

/** A card that somebody has just drawn. */
@component("UISummonResultItem")
export class UISummonResultItem extends IUIItem {
	/** The badges of weapons and armour. */
	weaponSf: SpriteFrame | null = null;
	armorSf: SpriteFrame | null = null;
	typeSprite!: Sprite;
	glowNode!: Node;
	/** Says that the player didn't have the card before. */
	newNode: Node | null = null;
	nameLabel: Label | null = null;

	private id = 0;
	private cardName = "";

	override onLoad(): void {
		this.node.on("click", this.explain, this);
	}

	/** A card that came alone shows its name; the others tell it when they are tapped. */
	introduce({ id, isNew = false }: SummonResult, name: string, isAlone: boolean): void {
		this.id = id;
		this.cardName = textOf(name);
		if (this.newNode) this.newNode.active = isNew;
		this.showName(isAlone ? this.cardName : "");
	}

	/** Gear says whether it is a weapon or an armour. */
	setType(id: number, type: SUMMON_TYPE): void {
		const isGear = [SUMMON_TYPE.Gear, SUMMON_TYPE.Weapon, SUMMON_TYPE.Armor].includes(type);
		const kind = isGear ? GearCfg.Instance.get(id)?.type : undefined;
		const badges = { [GEAR_TYPE.WEAPON]: this.weaponSf, [GEAR_TYPE.ARMOR]: this.armorSf };
		this.typeSprite.spriteFrame = kind ? badges[kind] : null;
	}

	private explain(): void {
		if (AssetCfg.Instance.get(this.id)) void UIAssetInfo.addPop(this.id, this.node);
		else this.showName(this.cardName);
	}

	private showName(name: string): void {
		if (this.nameLabel) this.nameLabel.string = name;
	}

	playGlow(quality: number): void {
		const { glowNode } = this;
		stopTweens(glowNode);
		glowNode.active = quality >= GLOWING;
		if (!glowNode.active) return;
		glowNode.color = `#${QUALITY_COLOR[quality]}`;
		void tween(glowNode).set({ scale: 1 }).to(0.25, { scale: 0.95 }).forever().start();
	}
}
