import { ASSET_TYPE, GameConst, GlobalEvent } from "../../../core";
import { Component, component, globalEvents, type Label, type Sprite } from "../../../engine";
import { UserData } from "../../../player";
import { showKeyIcon } from "./UIBossLevelItem";

/** Counts one kind of keys, against what a day brings. */
@component("UIBossKeyCount")
export class UIBossKeyCount extends Component {
	assetType = ASSET_TYPE.BossRushKey;
	keyCountLabel!: Label;
	assetIcon!: Sprite;

	override onEnable(): void {
		showKeyIcon(this.assetIcon, this.assetType, 35);
		this.refresh();
		globalEvents.on(GlobalEvent.AssetItemChange + this.assetType, this.refresh, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private refresh(): void {
		const daily =
			this.assetType === ASSET_TYPE.HeroLegion ? GameConst.LEGION_KEY_NUM : GameConst.BOSS_AUTO_REPLENISHED_COUNT;
		this.keyCountLabel.string = `${UserData.Instance.getItem(this.assetType)}/${daily}`;
	}
}
