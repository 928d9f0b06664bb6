import { Component, component, type Label, type Node } from "../../engine";
import { growPanel } from "./growPanel";

/** Keeps a popup's panel as high as the text on it, with what lies above and below. */
@component("TextPanel")
export class TextPanel extends Component {
	panel!: Node;
	text!: Label;
	above = 96;
	below = 56;

	override onEnable(): void {
		this.text.node.on("size-changed", this.follow, this);
		this.follow();
	}

	override onDisable(): void {
		this.text.node.off("size-changed", this.follow, this);
	}

	private follow(): void {
		growPanel(this.panel, this.text.node.height + this.above + this.below);
		this.text.node.y = (this.below - this.above) / 2;
	}
}
