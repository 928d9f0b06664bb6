import { Component } from "../component";
import { director } from "../director";
import type { Vec2 } from "../geometry";
import { component } from "../registry";

/**
 * A world's camera shows the nodes beside it and all below them, with its own place in the middle of the view. Any other one
 * stands for the interface, which doesn't move.
 */
@component("Camera")
export class Camera extends Component {
	showsWorld = false;

	override onEnable(): void {
		if (this.showsWorld) director.worldCamera = this.node;
	}

	override onDisable(): void {
		if (director.worldCamera === this.node) director.worldCamera = null;
	}

	/** Where the interface shows a point of the world. */
	worldToUi(point: Vec2): Vec2 {
		return director.worldToUi(point);
	}
}
