import { COLOR_RED, COLOR_WHITE } from "../../core";
import { type Button, type Label, Sprite } from "../../engine";
import { INK, PALE_LINE } from "../kit/colors";

/** A price says by its colour whether the player can pay it, and other figures whether they are what they could be. */
export function paintPrice(price: Label, isEnough: boolean, { enough = COLOR_WHITE, short = COLOR_RED } = {}): void {
	price.node.color = isEnough ? enough : short;
	price.outline = isEnough ? INK : PALE_LINE;
}

/** The same with its button, which is grey while the price is too high; a tap on it says what is short. */
export function showPrice(button: Button, price: Label, isAffordable: boolean): void {
	paintPrice(price, isAffordable);
	button.getComponent(Sprite)!.setState(isAffordable && button.interactable ? "normal" : "gray");
}
