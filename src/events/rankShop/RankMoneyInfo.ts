import { type Amount, ASSET_TYPE, GlobalEvent, NumberPlus } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { UserData } from "../../player";
import type { AddCoinLabel } from "../../ui";

/** Counts the ribbons of the fair, and the diamonds beside them. */
@component("RankMoneyInfo")
export class RankMoneyInfo extends Component {
	coinsLabel!: AddCoinLabel;
	diamsLabel!: AddCoinLabel;

	override onEnable(): void {
		this.follow(this.coinsLabel, ASSET_TYPE.RankCoin);
		this.follow(this.diamsLabel, ASSET_TYPE.Diamond);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private follow(label: AddCoinLabel, asset: ASSET_TYPE): void {
		const show = () => label.setValue(UserData.Instance.getItem(asset));
		label.setFormatFunc(wholeNumber);
		show();
		globalEvents.on(GlobalEvent.AssetItemChange + asset, show, this);
	}
}

function wholeNumber(amount: Amount): string {
	return NumberPlus.toFixed(amount, 0);
}
