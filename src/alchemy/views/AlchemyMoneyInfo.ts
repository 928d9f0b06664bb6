import { ASSET_TYPE, GlobalEvent, NumberPlus } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { UserData } from "../../player";
import type { AddCoinLabel } from "../../ui";

const CHANGED = GlobalEvent.AssetItemChange + ASSET_TYPE.AlchemyCoin;

/** How much glow tincture the player has. */
@component("AlchemyMoneyInfo")
export class AlchemyMoneyInfo extends Component {
	coinLabel!: AddCoinLabel;

	override onLoad(): void {
		this.coinLabel.setFormatFunc((amount) => NumberPlus.format(amount));
	}

	override onEnable(): void {
		this.refresh();
		globalEvents.on(CHANGED, this.refresh, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private refresh(): void {
		this.coinLabel.setValue(UserData.Instance.getItem(ASSET_TYPE.AlchemyCoin));
	}
}
