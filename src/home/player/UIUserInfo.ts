/*
 * Fills in the leader's name and portrait and the summed level of the heroes. On enabling, it
 * hands one drawing method for each of the two concerns to `upToDate`.
 */
import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH, Language, upToDate } from "../../core";
import { Component, component, type Label, type Sprite } from "../../engine";
import { HeroData } from "../../player";
import { HeroCfg } from "../../tables";

/** Who leads, and the player's level: that of all heroes together. */
@component("UIUserInfo")
export class UIUserInfo extends Component {
	levelLabel!: Label;
	nameLabel!: Label;
	portrait!: Sprite;

	override onEnable(): void {
		upToDate(this, this.showLevel);
		upToDate(this, this.showLeader);
	}

	private showLevel(): void {
		this.levelLabel.string = String(HeroData.Instance.totalLevel);
	}

	private showLeader(): void {
		const hero = HeroCfg.Instance.get(HeroData.Instance.battleId);
		// Without a table entry for `battleId` the name and portrait stay as they were, since
		// there is nothing to read them from.
		if (!hero) return;
		this.nameLabel.string = Language.Instance.getLangByID(hero.name);
		this.portrait.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${hero.icon}`);
	}
}
