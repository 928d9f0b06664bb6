import { type Button, Sprite } from "../../engine";

/** Lets a button be pressed, or makes it grey and dead. */
export function enableButton(button: Button, isEnabled: boolean): void {
	button.interactable = isEnabled;
	button.getComponent(Sprite)?.setState(isEnabled ? "normal" : "gray");
}
