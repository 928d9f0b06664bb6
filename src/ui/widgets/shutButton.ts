import { type Button, type ShutReason, Sprite } from "../../engine";
import { Toast } from "../toast/Toast";

/**
 * Gives a button a reason to be shut, or takes that reason back; it is colourful and can be pressed when nobody has one.
 * Whoever taps it meanwhile reads `why`.
 */
export function shutButton(button: Button, reason: ShutReason, isShut: boolean, why?: string): void {
	button.shut(reason, isShut, why);
	button.getComponent(Sprite)?.setState(button.interactable ? "normal" : "gray");
	if (why) button.node.on("refused", sayWhy, button);
}

function sayWhy(why: string): void {
	if (why) Toast.warn(why);
}
