import { component, type Node, stopTweens, type Tween, tween, type Vec2 } from "../../engine";
import { ViewAnimBase } from "./ViewAnimBase";

/** Lets a row of nodes slide in from the left, one after another. */
@component("ViewAnimMoveNodes")
export class ViewAnimMoveNodes extends ViewAnimBase {
	nodes: Node[] = [];
	/** Its children are moved instead of `nodes`. */
	nodeRoot: Node | null = null;
	distance = 0;
	reverseLoop = false;
	delayTime = 0;
	interval = 0;

	private places: { node: Node; place: Vec2 }[] = [];

	override initialize(): void {
		const nodes = this.nodeRoot ? this.nodeRoot.children : this.nodes;
		this.places = nodes.map((node) => ({ node, place: { x: node.x, y: node.y } }));
	}

	/** Takes the nodes and their places anew, after the row has changed. */
	resetInit(): void {
		this.initialize();
	}

	protected createInAction(duration: number): Tween {
		const inOrder = this.reverseLoop ? [...this.places].reverse() : this.places;
		inOrder.forEach(({ node, place }, k) => {
			stopTweens(node);
			node.opacity = 0;
			node.setPosition(place.x - this.distance, place.y);
			tween(node)
				.wait(this.delayTime + (k + 1) * this.interval)
				.parallel(
					tween(node).by(duration, { x: this.distance }, { easing: "sineOut" }),
					tween(node).to(duration, { opacity: 255 }, { easing: "sineOut" }),
				)
				.start();
		});
		return tween(this.node).to(0.1, { opacity: this._originOpacity });
	}

	protected createOutAction(duration: number): Tween {
		for (const { node, place } of this.places) {
			stopTweens(node);
			node.opacity = 255;
			node.setPosition(place.x, place.y);
			tween(node).to(duration, { opacity: 0 }, { easing: "sineOut" }).start();
		}
		return tween(this.node);
	}
}
