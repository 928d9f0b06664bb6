/*
 * Keeps two amounts counting while the component is enabled, and drops its global listeners when
 * it is disabled.
 */
import { ASSET_TYPE, NumberPlus } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { type AddCoinLabel, countAsset } from "../../ui";

/** Counts the ribbons of the fair, and the diamonds beside them. */
@component("RankMoneyInfo")
export class RankMoneyInfo extends Component {
	coinsLabel!: AddCoinLabel;
	diamsLabel!: AddCoinLabel;

	override onLoad(): void {
		for (const label of [this.coinsLabel, this.diamsLabel]) {
			// Set in onLoad, ahead of the first count in onEnable, so that amounts appear without
			// decimals from the start.
			label.setFormatFunc((amount) => NumberPlus.toFixed(amount, 0));
		}
	}

	override onEnable(): void {
		countAsset(this.coinsLabel, ASSET_TYPE.RankCoin, this);
		countAsset(this.diamsLabel, ASSET_TYPE.Diamond, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}
}
