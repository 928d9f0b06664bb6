import { ASSET_TYPE } from "../../core";
import { Component, component, EngineEvent, globalEvents } from "../../engine";
import { ViewAnimCtrl } from "../anim";
import type { AddCoinLabel } from "./AddCoinLabel";
import { UIAssetFlyView } from "./UIAssetFlyView";

/** Makes its node the place that icons of one asset fly to, as long as it is on the screen. */
@component("UIAssetFlyItem")
export class UIAssetFlyItem extends Component {
	/** A currency, or a kind of card such as `ASSET_TYPE.Equip`. */
	assetType = ASSET_TYPE.Coin;
	/** Counts when the icons land. */
	addCoinLabel: AddCoinLabel | null = null;

	override onEnable(): void {
		// The place is known when layouts have settled, and in a popup when that has come to rest.
		this.scheduleOnce(this.register);
		this.getComponentInParent(ViewAnimCtrl)?.node.on("anim-in-done", this.register, this);
		globalEvents.on(EngineEvent.ViewResized, this.registerSoon, this);
	}

	override onDisable(): void {
		this.unschedule(this.register);
		this.getComponentInParent(ViewAnimCtrl)?.node.off("anim-in-done", this.register, this);
		globalEvents.off(EngineEvent.ViewResized, this.registerSoon, this);
		UIAssetFlyView.Instance?.unregister(this.assetType, this);
	}

	private registerSoon(): void {
		this.scheduleOnce(this.register);
	}

	private readonly register = (): void => {
		const place = this.node.convertToWorldSpaceAR();
		UIAssetFlyView.Instance?.register(this.assetType, place, this.addCoinLabel, this);
	};
}
