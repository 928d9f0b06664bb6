import { Component, component, EngineEvent, globalEvents, view } from "../engine";

/** Shows its node smaller on screens that are too low for it, such as a tablet's. */
@component("LowScreen")
export class LowScreen extends Component {
	/** What it needs besides its own height; by default it needs as much as the game is drawn for. */
	margin = Number.POSITIVE_INFINITY;

	private authoredScale = 1;

	override onLoad(): void {
		this.authoredScale = this.node.scale;
	}

	override onEnable(): void {
		this.fit();
		this.node.on("size-changed", this.fit, this);
		globalEvents.on(EngineEvent.ViewResized, this.fit, this);
	}

	override onDisable(): void {
		this.node.off("size-changed", this.fit, this);
		globalEvents.off(EngineEvent.ViewResized, this.fit, this);
	}

	fit(): void {
		const wanted = Math.min(this.node.height + this.margin, view.designSize.height);
		this.node.scale = this.authoredScale * Math.min(1, view.visibleSize.height / wanted);
	}
}
