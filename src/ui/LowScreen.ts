import { Component, component, globalEvents, view } from "../engine";

/** Shows its node smaller on screens that are lower than the game is drawn for, such as a tablet's. */
@component("LowScreen")
export class LowScreen extends Component {
	private authoredScale = 1;

	/** What the node's scale is on the screen as it is now, when nothing moves it. */
	get scale(): number {
		return this.authoredScale * Math.min(1, view.visibleSize.height / view.designSize.height);
	}

	override onLoad(): void {
		this.authoredScale = this.node.scale;
	}

	override onEnable(): void {
		this.fit();
		globalEvents.on("view-resized", this.fit, this);
	}

	override onDisable(): void {
		globalEvents.off("view-resized", this.fit, this);
	}

	private fit(): void {
		this.node.scale = this.scale;
	}
}
