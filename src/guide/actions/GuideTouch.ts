import { GlobalEventTarget, GuideVerifactionEvent } from "../../core";
import { Component, component, type Node } from "../../engine";
import { guidePlaces, type PlaceRules } from "../places";

/** Makes its node a place that steps can point at, and tells the guide of taps on it. */
@component("GuideTouch")
export class GuideTouch extends Component {
	/** The number of the place, 0 if code gives it. */
	id = 0;
	/** Further numbers, for what many lessons begin with. */
	ids: number[] = [];

	override onLoad(): void {
		this.node.on("touch-end", this.onTouchEnd, this);
		for (const id of [this.id, ...this.ids]) if (id !== 0) this.setId(id);
	}

	/** Gives the place one more number. */
	setId(id: number): void {
		guidePlaces.add(id, this.node);
	}

	private onTouchEnd(): void {
		GlobalEventTarget.emit(GuideVerifactionEvent.CLICK_IN_REGIN, this.node, this.id);
	}
}

/** Tells what the step of this number points at, and what it waits for beside its place. */
export function pointAt(id: number, node: Node, rules?: PlaceRules): void {
	if (!node.getComponent(GuideTouch)) node.addComponent(GuideTouch);
	guidePlaces.move(id, node, rules);
}
