import { COLOR_RED, COLOR_WHITE } from "../../core";
import { type Button, type Label, Sprite } from "../../engine";
import { INK, PALE_LINE } from "../kit/colors";

/** A price says by its colour whether the player can pay it. */
export function paintPrice(price: Label, isAffordable: boolean): void {
	price.node.color = isAffordable ? COLOR_WHITE : COLOR_RED;
	price.outline = isAffordable ? INK : PALE_LINE;
}

/** The same with its button, which is grey while the price is too high; a tap on it says what is short. */
export function showPrice(button: Button, price: Label, isAffordable: boolean): void {
	paintPrice(price, isAffordable);
	button.getComponent(Sprite)!.setState(isAffordable && button.interactable ? "normal" : "gray");
}
