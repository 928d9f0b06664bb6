import { type ASSET_TYPE, assetItemChange } from "../../core";
import { type Component, globalEvents } from "../../engine";
import { UserData } from "../../player";
import type { AddCoinLabel } from "../flights/AddCoinLabel";

/**
 * Lets a counter show how much the player has of something, until its view stops listening. It waits for the event, as that
 * comes when what flies to the counter has landed.
 */
export function countAsset(label: AddCoinLabel, asset: ASSET_TYPE, view: Component): void {
	const show = () => label.setValue(UserData.Instance.getItem(asset));
	show();
	globalEvents.on(assetItemChange(asset), show, view);
}
