import { COLOR_RED, COLOR_WHITE } from "../../core";
import { type Button, type Label, Sprite } from "../../engine";

/** Of a price on its button, which says whether the player can pay it. */
export function priceColor(isAffordable: boolean): string {
	return isAffordable ? COLOR_WHITE : COLOR_RED;
}

/** The same with its button, which is grey while the price is too high; a tap on it says what is short. */
export function showPrice(button: Button, price: Label, isAffordable: boolean): void {
	price.node.color = priceColor(isAffordable);
	button.getComponent(Sprite)!.setState(isAffordable && button.interactable ? "normal" : "gray");
}
