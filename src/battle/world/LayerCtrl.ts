import { Component, component, type Node } from "../../engine";

/** How far beyond the edge of the view a layer leaps. */
const MARGIN = 35;

/** One layer of a backdrop. It stands beside a copy of itself, and whichever falls behind leaps ahead of the other. */
@component("LayerCtrl")
export class LayerCtrl extends Component {
	/** What it follows of the camera's way: 1 stands still on the screen, 0 in the world. */
	moveScale = 0;
	/** 0 for the layer itself, 1 for its copy. */
	index = 0;

	private camera: Node | null = null;

	/** Layers lie above each other in this order. */
	setSortIdx(order: number): void {
		this.node.zIndex = order;
	}

	setCamera(camera: Node): void {
		this.camera = camera;
	}

	reset(): void {
		if (this.camera) this.node.x = this.camera.x + this.index * this.node.width;
	}

	onMove(dx: number): void {
		const { camera, node } = this;
		if (!camera) return;
		const { width } = node;
		const x = node.x + dx * this.moveScale;
		const hasLeft = x + width * (1 - node.anchorX) < camera.x - camera.width / 2 - MARGIN;
		node.x = hasLeft ? x + 2 * width : x;
	}
}
