/*
 * Keeps up to three counters in step with the player's assets while the component is enabled.
 * Enabling writes the present amounts and subscribes to their changes; disabling drops the
 * subscriptions, and what changed meanwhile shows at the next enabling.
 */
import { ASSET_TYPE, NumberPlus, UNLOCKSYS_ID, upToDate } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { UnlockCtrl } from "../../player";
import type { AddCoinLabel } from "../flights/AddCoinLabel";
import { countAsset } from "./countAsset";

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
		if (this.coinsLabel) countAsset(this.coinsLabel, ASSET_TYPE.Coin, this);
		if (this.diamsLabel) countAsset(this.diamsLabel, ASSET_TYPE.Diamond, this);
		if (this.toyCoinLabel) countAsset(this.toyCoinLabel, ASSET_TYPE.ToyCoin, this);
		upToDate(this, this.showToyCoins);
	}

	override onDisable(): void {
		// `countAsset` registers its listeners with this component as their target; if they
		// stayed, each enabling would add another set.
		globalEvents.targetOff(this);
	}

	/** Nobody knows toy coins before there are toys. */
	private showToyCoins(): void {
		// Switches the label's parent, so that the picture beside the amount goes with it. Without
		// an `UnlockCtrl` the counter is hidden.
		const group = this.toyCoinLabel?.node.parent;
		if (group) group.active = UnlockCtrl.Instance?.isUnlock(UNLOCKSYS_ID.Toy) ?? false;
	}
}
