/*
 * Moves a bullet straight towards the target's current position each step, until one step covers
 * the rest.
 */
import { component } from "../../../engine";
import { ITrack } from "./ITrack";

/** Straight at the target, wherever that goes. */
@component("TrackLine")
export class TrackLine extends ITrack {
	init(): void {
		const { x, y } = this.delegate.targetPos;
		this.pointAlong(x - this.node.x, y - this.node.y);
	}

	protected onStep(dt: number): void {
		const { node } = this;
		const { x, y } = this.delegate.targetPos;
		const distance = Math.hypot(x - node.x, y - node.y);
		const way = this.speed * dt;
		// Also catches a distance of 0, which would otherwise be divided by. The last step is cut
		// short, so it never overshoots.
		if (way >= distance) {
			this.flyTo(x, y);
			this.arrive();
		} else {
			const share = way / distance;
			this.flyTo(node.x + (x - node.x) * share, node.y + (y - node.y) * share);
		}
	}
}
