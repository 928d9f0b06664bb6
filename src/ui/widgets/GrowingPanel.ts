import { Component, component, type Node } from "../../engine";
import { growPanel } from "./growPanel";

/** Keeps a popup's panel as high as a text or a layout on it, with what lies above and below. */
@component("GrowingPanel")
export class GrowingPanel extends Component {
	panel!: Node;
	content!: Node;
	above = 96;
	below = 56;

	override onEnable(): void {
		this.content.on("size-changed", this.follow, this);
		this.follow();
	}

	override onDisable(): void {
		this.content.off("size-changed", this.follow, this);
	}

	private follow(): void {
		growPanel(this.panel, this.content.height + this.above + this.below);
		this.content.y = (this.below - this.above) / 2;
	}
}
