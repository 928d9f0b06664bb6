import { Component, component, ScrollView } from "../../engine";

/** With so much or more hidden below, it is as dark as it gets. */
const FULL = 30;
const DARK = 150;

/** Lies at the lower edge of what can be scrolled, and shows while there is more below. */
@component("MoreBelow")
export class MoreBelow extends Component {
	override lateUpdate(): void {
		const list = this.node.parent!.getComponent(ScrollView)!;
		const hidden = list.getMaxScrollOffset().y - list.getScrollOffset().y;
		this.node.opacity = DARK * Math.min(1, Math.max(0, hidden / FULL));
	}
}
