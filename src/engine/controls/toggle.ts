import { Component } from "../component";
import type { Node } from "../node";
import { component } from "../registry";
import { Button } from "./button";

/** A button that is on or off. Each tap makes its node emit "toggle", with the toggle; code that sets it makes none. */
@component("Toggle")
export class Toggle extends Button {
	/** A second quick tap would switch it back. */
	override isOnce = true;

	private _checkMark: Node | null = null;
	private _isChecked = false;

	/** Shown while it is on. */
	get checkMark(): Node | null {
		return this._checkMark;
	}

	set checkMark(node: Node | null) {
		this._checkMark = node;
		this.showMark();
	}

	/** Switching it on switches off the others of its group. */
	get isChecked(): boolean {
		return this._isChecked;
	}

	set isChecked(isChecked: boolean) {
		this._isChecked = isChecked;
		this.showMark();
		if (isChecked) this.group?.clearOthers(this);
	}

	/** The nearest group above it. */
	get group(): ToggleGroup | null {
		return this.getComponentInParent(ToggleGroup);
	}

	/** Switches it on as a tap does, "toggle" included. */
	check(): void {
		this.isChecked = true;
		this.node.emit("toggle", this);
	}

	protected override click(): void {
		super.click();
		const group = this.group;
		this.isChecked = !this.isChecked || (group !== null && !group.allowNone);
		this.node.emit("toggle", this);
	}

	private showMark(): void {
		if (this._checkMark) this._checkMark.active = this._isChecked;
	}
}

/** At most one of the toggles below its node is on. */
@component("ToggleGroup")
export class ToggleGroup extends Component {
	/** A tap on the toggle that is on switches it off. */
	allowNone = false;

	/** In the order of the tree, hidden ones too. */
	get toggles(): Toggle[] {
		return this.getComponentsInChildren(Toggle).filter((toggle) => toggle.group === this);
	}

	get checked(): Toggle | null {
		return this.toggles.find((toggle) => toggle.isChecked) ?? null;
	}

	/** @internal */
	clearOthers(chosen: Toggle): void {
		for (const toggle of this.toggles) if (toggle !== chosen && toggle.isChecked) toggle.isChecked = false;
	}
}
