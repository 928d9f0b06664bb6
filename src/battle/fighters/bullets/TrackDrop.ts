import { component } from "../../../engine";
import { ITrack } from "./ITrack";

/** How far above its target a bullet turns downwards. */
const HEIGHT = 420;

/** Up, over the target, and down on it. */
@component("TrackDrop")
export class TrackDrop extends ITrack {
	private isFalling = false;

	init(): void {
		const target = this.delegate.targetPos;
		// What starts above its target has nothing to climb.
		this.isFalling = this.node.y >= target.y + HEIGHT / 2;
		const top = this.isFalling ? target.y : target.y + HEIGHT;
		this.pointAlong(target.x - this.node.x, top - this.node.y);
	}

	protected onStep(dt: number): void {
		const target = this.delegate.targetPos;
		const rest = this.approach(target.x, this.isFalling ? target.y : target.y + HEIGHT, this.speed * dt);
		if (rest < 0) return;
		if (this.isFalling) {
			this.arrive();
		} else {
			this.isFalling = true;
			if (this.approach(target.x, target.y, rest) >= 0) this.arrive();
		}
	}

	/** Flies on towards a point; answers how much of the way is left over once it is there, else −1. */
	private approach(x: number, y: number, way: number): number {
		const { node } = this;
		const distance = Math.hypot(x - node.x, y - node.y);
		if (way >= distance) {
			this.flyTo(x, y);
			return way - distance;
		}
		const share = way / distance;
		this.flyTo(node.x + (x - node.x) * share, node.y + (y - node.y) * share);
		return -1;
	}
}
