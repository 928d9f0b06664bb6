/*
 * Puts the view on the middle of the attack button, converted into the space of the view's parent,
 * and opens its first bubble 100 below; the view must have a parent by then.
 */
import { MainPlace, textOf } from "../../core";
import { Label, type Node } from "../../engine";
import { UserData } from "../../player";
import { guidePlaces, middleOf } from "../places";

/** The hand on a button, with a word below it. */
export function fill(view: Node): void {
	UserData.Instance.addCoin("20");
	const { x, y } = view.parent!.convertToNodeSpaceAR(middleOf(guidePlaces.find(MainPlace.AttackButton)!));
	view.setPosition(x, y);
	const bubble = view.getChildByName("textDilalog")!;
	bubble.setPosition(-10, -100);
	bubble.active = true;
	bubble.getComponentInChildren(Label)!.string = textOf("guide_attack");
}
