/*
 * Writes how many of one asset the player holds, over the number that a day brings. The icon is
 * set at each enabling, while the text is left to upToDate.
 */
import { ASSET_TYPE, upToDate } from "../../../core";
import { Component, component, type Label, type Sprite } from "../../../engine";
import { UserData } from "../../../player";
import { DUNGEONS } from "../../levels/dungeons";
import { showKeyIcon } from "./UIBossLevelItem";

/** Counts one kind of keys, against what a day brings. */
@component("UIBossKeyCount")
export class UIBossKeyCount extends Component {
	assetType = ASSET_TYPE.BossRushKey;
	keyCountLabel!: Label;
	assetIcon!: Sprite;

	override onEnable(): void {
		showKeyIcon(this.assetIcon, this.assetType, 35);
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		// The daily number comes from the first registered dungeon that takes this asset as its
		// key.
		const daily = [...DUNGEONS.values()].find(({ key }) => key === this.assetType)?.dailyKeys();
		this.keyCountLabel.string = `${UserData.Instance.getItem(this.assetType)}/${daily}`;
	}
}
