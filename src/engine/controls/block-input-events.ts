import { Component } from "../component";
import { component } from "../registry";
import { type TouchEvent2D, touchNames } from "../touch";

/** Keeps touches on its node from everything that lies below it, and from its ancestors. */
@component("BlockInputEvents")
export class BlockInputEvents extends Component {
	override onEnable(): void {
		for (const name of touchNames) this.node.on(name, this.block, this);
	}

	override onDisable(): void {
		this.node.targetOff(this);
	}

	private block(event: TouchEvent2D): void {
		event.stop();
	}
}
