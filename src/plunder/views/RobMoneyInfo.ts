/*
 * Shows the amounts of three coins, formatted by NumberPlus. The format is set once on loading,
 * and the labels are tied to their assets each time the component is enabled.
 */
import { ASSET_TYPE, NumberPlus } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { type AddCoinLabel, countAsset } from "../../ui";

/** The coins that buildings make. */
@component("RobMoneyInfo")
export class RobMoneyInfo extends Component {
	robCoin1Label!: AddCoinLabel;
	robCoin2Label!: AddCoinLabel;
	robCoin3Label!: AddCoinLabel;

	override onLoad(): void {
		for (const label of [this.robCoin1Label, this.robCoin2Label, this.robCoin3Label]) {
			label.setFormatFunc((amount) => NumberPlus.format(amount));
		}
	}

	override onEnable(): void {
		countAsset(this.robCoin1Label, ASSET_TYPE.RobCoin1, this);
		countAsset(this.robCoin2Label, ASSET_TYPE.RobCoin2, this);
		countAsset(this.robCoin3Label, ASSET_TYPE.RobCoin3, this);
	}

	/**
	 * Takes off the global listeners that have this component as their target.
	 */
	override onDisable(): void {
		globalEvents.targetOff(this);
	}
}
