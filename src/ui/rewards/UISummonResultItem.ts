import { GEAR_TYPE, QUALITY_COLOR, SUMMON_TYPE } from "../../core";
import { component, type Node, type Sprite, type SpriteFrame, stopTweens, tween } from "../../engine";
import { GearCfg } from "../../tables";
import { IUIItem } from "../items";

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

	/** Gear says whether it is a weapon or an armour. */
	setType(id: number, type: SUMMON_TYPE): void {
		const isGear = [SUMMON_TYPE.Gear, SUMMON_TYPE.Weapon, SUMMON_TYPE.Armor].includes(type);
		const kind = isGear ? GearCfg.Instance.get(id)?.type : undefined;
		const badges = { [GEAR_TYPE.WEAPON]: this.weaponSf, [GEAR_TYPE.ARMOR]: this.armorSf };
		this.typeSprite.spriteFrame = kind ? badges[kind] : null;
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
