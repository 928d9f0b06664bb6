import { Component, component, director, EngineEvent, globalEvents, view } from "../../engine";
import { spareBelow } from "./measures";

/** Does something with a node whenever the screen changes its shape, and at the beginning. */
abstract class ViewFit extends Component {
	protected abstract fit(viewHeight: number): void;

	override onEnable(): void {
		this.onResize();
		globalEvents.on(EngineEvent.ViewResized, this.onResize, this);
	}

	override onDisable(): void {
		globalEvents.off(EngineEvent.ViewResized, this.onResize, this);
	}

	private onResize(): void {
		this.fit(view.visibleSize.height);
	}
}

/** Keeps the fight right above the panel, whose height depends on the screen's. */
@component("CameraHeight")
export class CameraHeight extends ViewFit {
	/** What of the world lies at the foot of an ordinary screen. */
	footY = 0;

	protected fit(viewHeight: number): void {
		this.node.y = this.footY - spareBelow() + viewHeight / 2;
	}
}

/** Keeps the upper edge of the sky at that of the screen. Tall screens stretch it a little. */
@component("SkyHeight")
export class SkyHeight extends ViewFit {
	/** The sky reaches down to here at least. */
	footY = 0;
	private drawnHeight = 0;

	protected fit(viewHeight: number): void {
		const { node } = this;
		this.drawnHeight ||= node.height;
		node.y = (director.worldCamera?.y ?? 0) + viewHeight / 2;
		node.height = Math.max(this.drawnHeight, node.y - this.footY);
	}
}
