import { Component, component, globalEvents, view } from "../../engine";

/** Enlarges a picture until it covers the screen, whatever shape that has. */
@component("BackgroundFix")
export class BackgroundFix extends Component {
	override onEnable(): void {
		this.cover();
		globalEvents.on("view-resized", this.cover, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private cover(): void {
		const { width, height } = view.visibleSize;
		this.node.scale = Math.max(width / this.node.width, height / this.node.height);
	}
}
