import { ASSET_TYPE, GlobalEvent, NumberPlus } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { UserData } from "../../player";
import type { AddCoinLabel } from "../../ui";

/** The coins that buildings make. */
@component("RobMoneyInfo")
export class RobMoneyInfo extends Component {
	robCoin1Label!: AddCoinLabel;
	robCoin2Label!: AddCoinLabel;
	robCoin3Label!: AddCoinLabel;

	override onLoad(): void {
		for (const [label] of this.counters) label.setFormatFunc((amount) => NumberPlus.format(amount));
	}

	override onEnable(): void {
		for (const [label, coin] of this.counters) {
			const show = () => label.setValue(UserData.Instance.getItem(coin));
			show();
			globalEvents.on(GlobalEvent.AssetItemChange + coin, show, this);
		}
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private get counters(): readonly (readonly [AddCoinLabel, ASSET_TYPE])[] {
		return [
			[this.robCoin1Label, ASSET_TYPE.RobCoin1],
			[this.robCoin2Label, ASSET_TYPE.RobCoin2],
			[this.robCoin3Label, ASSET_TYPE.RobCoin3],
		];
	}
}
