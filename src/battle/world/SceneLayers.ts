/*
 * Turns the camera's position changes into steps and hands each step to the layers and their
 * copies, which onLoad pairs up. setCamera only notes where the camera stands, so the first step
 * counts from there. It moves no layer: reset has to follow to line the pairs up with the camera.
 */
import { type Camera, Component, component, instantiate } from "../../engine";
import { LayerCtrl } from "./LayerCtrl";

/** A backdrop: layers that pass at different speeds, each doubled so that the way never ends. */
@component("SceneLayers")
export class SceneLayers extends Component {
	/** Each layer, followed by its copy. */
	layers: LayerCtrl[] = [];
	camera: Camera | null = null;

	private cameraX = 0;

	override onLoad(): void {
		this.layers = this.getComponentsInChildren(LayerCtrl).flatMap((layer, order) => {
			const copy = instantiate(layer.node);
			const twin = copy.getComponent(LayerCtrl)!;
			copy.x = layer.node.x + layer.node.width;
			twin.index = 1;
			for (const one of [layer, twin]) one.setSortIdx(order);
			layer.node.parent!.addChild(copy);
			return [layer, twin];
		});
	}

	setCamera(camera: Camera): void {
		// Takes the listener off the former camera first, or both cameras would push the layers.
		this.clear();
		this.camera = camera;
		this.cameraX = camera.node.x;
		camera.node.on("position-changed", this.onCameraMove, this);
		for (const layer of this.layers) layer.setCamera(camera.node);
	}

	/** Forgets the camera. */
	clear(): void {
		this.camera?.node.off("position-changed", this.onCameraMove, this);
		this.camera = null;
	}

	reset(): void {
		for (const layer of this.layers) layer.reset();
	}

	private onCameraMove(): void {
		const { x } = this.camera!.node;
		const dx = x - this.cameraX;
		this.cameraX = x;
		for (const layer of this.layers) layer.onMove(dx);
	}
}
