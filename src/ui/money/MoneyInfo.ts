import { ASSET_TYPE, GlobalEvent, NumberPlus, UNLOCKSYS_ID } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { UnlockCtrl, UserData } from "../../player";
import type { AddCoinLabel } from "../flights/AddCoinLabel";

/** What is in the player's purse. A view may show only some of the counters. */
@component("MoneyInfo")
export class MoneyInfo extends Component {
	coinsLabel: AddCoinLabel | null = null;
	diamsLabel: AddCoinLabel | null = null;
	toyCoinLabel: AddCoinLabel | null = null;

	override onLoad(): void {
		this.coinsLabel?.setFormatFunc((amount) => NumberPlus.format(amount));
		this.diamsLabel?.setFormatFunc((amount) => String(Math.floor(Number(amount))));
	}

	override onEnable(): void {
		this.follow(this.coinsLabel, ASSET_TYPE.Coin);
		this.follow(this.diamsLabel, ASSET_TYPE.Diamond);
		this.follow(this.toyCoinLabel, ASSET_TYPE.ToyCoin);
		this.showToyCoins();
		globalEvents.on(GlobalEvent.ChangeLevel, this.showToyCoins, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private follow(label: AddCoinLabel | null, type: ASSET_TYPE): void {
		if (!label) return;
		const show = () => label.setValue(UserData.Instance.getItem(type));
		show();
		globalEvents.on(GlobalEvent.AssetItemChange + type, show, this);
	}

	/** Nobody knows toy coins before there are toys. */
	private showToyCoins(): void {
		const group = this.toyCoinLabel?.node.parent;
		if (group) group.active = UnlockCtrl.Instance?.isUnlock(UNLOCKSYS_ID.Toy) ?? false;
	}
}
