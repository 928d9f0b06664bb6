/*
 * Passes a tap on to MgrToy as the new selection, and draws both of its marks from there.
 */
import { component, Toggle } from "../../../engine";
import { MgrToy } from "../MgrToy";
import { ToyItem } from "./ToyItem";

/** A toy of the bag. A tap shows its details. */
@component("UIToyListItem")
export class UIToyListItem extends ToyItem {
	override onLoad(): void {
		this.node.on("toggle", this.onToggle, this);
	}

	override freshView(toyId: number): void {
		super.freshView(toyId);
		const toys = MgrToy.Instance;
		this.setEquip(toyId === toys.getEquipToyId());
		// Overrides what the tap did to the toggle, so the check mark follows the shared
		// selection.
		this.getComponent(Toggle)!.isChecked = toyId === toys.getSelectId();
	}

	private onToggle(): void {
		MgrToy.Instance.selectToy(this.toyId);
	}
}
