/*
 * Draws one bonus of a hero as an icon and explains it on a tap. setProp gives the content,
 * showBreakNode and setStatus the look, and the tap uses what these have stored. Whether breakNode
 * is active decides which of two windows opens. showBreakNode and setStatus both switch the node
 * that holds the level, so the later call wins.
 */
import { AssetMgr, BUNDLE_NAMES, MgrUi, PROP_TYPE, QUALITY_SPRITE_PATH, UIPrefabs } from "../../core";
import { Component, component, type Label, type Node, type Sprite } from "../../engine";
import { HeroData } from "../../player";
import { PropCfg } from "../../tables";
import type { UIIcon } from "../../ui";
import { MgrHero } from "../MgrHero";

const NOBODY = -1;

/** A bonus that comes with one of a hero's levels, or what his breaks add. A tap explains it. */
@component("UIHeroLevelPropIcon")
export class UIHeroLevelPropIcon extends Component {
	iconSprite!: UIIcon;
	lvLabel!: Label;
	breakNode!: Node;
	breakLabel!: Label;
	bgSprite!: Sprite;

	propId: PROP_TYPE = PROP_TYPE.NONE;
	propValue: number | string = 0;
	unlockLv = 0;
	unlockStatus = false;

	private heroId = NOBODY;
	private breakLevel = 0;

	override onLoad(): void {
		this.node.on("click", this.onClick, this);
	}

	setProp(prop: PROP_TYPE, value: number | string, unlockLevel: number): void {
		this.propId = prop;
		this.propValue = value;
		this.unlockLv = unlockLevel;
		this.iconSprite.icon = PropCfg.Instance.get(prop)!.icon;
		this.lvLabel.string = `LV${unlockLevel}`;
	}

	/** Bright, without the level that it has just waited for; or grey with it. */
	setStatus(isUnlocked: boolean): void {
		this.unlockStatus = isUnlocked;
		// A showBreakNode(false) after setStatus(true) would bring the level back, so setStatus
		// belongs last for an unlocked bonus.
		this.lvLabel.node.parent!.active = !isUnlocked;
		const state = isUnlocked ? "normal" : "gray";
		this.iconSprite.getComponent<Sprite>("Sprite")!.setState(state);
		this.bgSprite.setState(state);
	}

	/** Makes it the icon of a hero's breaks, or an ordinary one again. */
	showBreakNode(isBreak: boolean, heroId = NOBODY): void {
		this.heroId = heroId;
		// Kept for the tap, which explains the breaks as they were when the icon was painted.
		this.breakLevel = MgrHero.Instance.getBreakLevel(heroId);
		this.breakNode.active = isBreak;
		this.breakLabel.string = String(this.breakLevel);
		this.lvLabel.node.parent!.active = !isBreak;
		const frame = isBreak ? "item_quality_5" : "item_empty";
		this.bgSprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${QUALITY_SPRITE_PATH}/${frame}`);
	}

	private onClick(): void {
		const { propId: prop, propValue: value, unlockLv: level, unlockStatus: unlocked, node: target } = this;
		if (!this.breakNode.active) {
			void MgrUi.Instance.openViewAsync(UIPrefabs.HeroLevelPropPop, { data: { level, prop, value, unlocked, target } });
			return;
		}
		const { breakLevel } = this;
		const heroes = HeroData.Instance;
		// The value given to setProp is left aside for a break: the window gets the figure for
		// this hero and the one for all heroes, both asked for at the tap.
		const ofHero = heroes.getBreakPropValue(this.heroId, breakLevel);
		const data = { breakLevel, prop, value: ofHero, totoalValue: heroes.getAllHeroBreakPropValue(), target };
		void MgrUi.Instance.openViewAsync(UIPrefabs.HeroBreakLevelProp, { data });
	}
}
