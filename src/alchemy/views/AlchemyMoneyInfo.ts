/*
 * Shows the player's amount of AlchemyCoin in a label while enabled; onDisable takes off whatever
 * listens on globalEvents with this component as its target.
 */
import { ASSET_TYPE, NumberPlus } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { type AddCoinLabel, countAsset } from "../../ui";

/** How much glow tincture the player has. */
@component("AlchemyMoneyInfo")
export class AlchemyMoneyInfo extends Component {
	coinLabel!: AddCoinLabel;

	override onLoad(): void {
		this.coinLabel.setFormatFunc((amount) => NumberPlus.format(amount));
	}

	override onEnable(): void {
		countAsset(this.coinLabel, ASSET_TYPE.AlchemyCoin, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}
}
