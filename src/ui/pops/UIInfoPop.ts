import { GlobalEvent } from "../../core";
import { Component, component, globalEvents, type Node, view } from "../../engine";

/** Between the popup and what it explains, and at least to the edges of the screen. */
const GAP = 8;

let shown: UIInfoPop | null = null;

/** The base of small popups that explain something beside it. The next touch anywhere takes them away, and so does the next one. */
@component("UIInfoPop")
export class UIInfoPop extends Component {
	override onEnable(): void {
		shown?.remove();
		shown = this;
		globalEvents.on(GlobalEvent.TouchScreen, this.remove, this);
	}

	override onDisable(): void {
		if (shown === this) shown = null;
		globalEvents.off(GlobalEvent.TouchScreen, this.remove, this);
	}

	/** Stands above or below a node: on the other side when there is no room, and never beyond the sides. */
	standBeside(anchor: Node, above: boolean): void {
		const { node } = this;
		if (!node.parent) return; // a second finger has taken it away already
		const box = anchor.getBoundingBoxToWorld();
		const { width, height } = view.visibleSize;
		const higher = box.y + box.height + GAP + node.height / 2;
		const lower = box.y - GAP - node.height / 2;
		const fitsAbove = higher + node.height / 2 <= height / 2;
		const fitsBelow = lower - node.height / 2 >= -height / 2;
		const side = (width - node.width) / 2 - GAP;
		const place = node.parent.convertToNodeSpaceAR({
			x: Math.max(-side, Math.min(side, box.x + box.width / 2)),
			y: (above ? fitsAbove || !fitsBelow : fitsAbove && !fitsBelow) ? higher : lower,
		});
		node.setPosition(place.x, place.y);
	}

	private remove(): void {
		this.node.emit("remove", this);
	}
}
