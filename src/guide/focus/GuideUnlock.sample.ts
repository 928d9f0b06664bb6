/*
 * Lights the attack button on the view, and doesn't wait for the light to arrive.
 */
import { MainPlace } from "../../core";
import type { Node } from "../../engine";
import { guidePlaces } from "../places";
import { GuideUnlock } from "./GuideUnlock";

export function fill(view: Node): void {
	void view.getComponent(GuideUnlock)!.showFocusTo(guidePlaces.find(MainPlace.AttackButton)!);
}
