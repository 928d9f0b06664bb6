/*
 * Flies a bullet along a curve whose start and bend are fixed at init, while its end is read anew
 * each step. Flight time comes from the first distance, so a target that walks off changes the
 * pace and not the time.
 */
import { Utils } from "../../../core";
import { component } from "../../../engine";
import { ITrack } from "./ITrack";

/** Closer than this, arcs are flatter. */
const FULL_ARC_DISTANCE = 260;

/** Thrown in an arc that ends on the target, also when that moves. */
@component("TrackJump")
export class TrackJump extends ITrack {
	duration = 0;
	runningTime = 0;
	jumpHeight = 80;

	readonly from = { x: 0, y: 0 };
	/** What the arc bends towards. */
	readonly control = { x: 0, y: 0 };

	init(): void {
		const { from, control, node, jumpHeight } = this;
		const target = this.delegate.targetPos;
		from.x = node.x;
		from.y = node.y;
		const distance = Math.hypot(target.x - from.x, target.y - from.y);
		// At 130 pixels and a throw of 40 this is (80 + 40) × 0.5 = 60.
		const height = (jumpHeight + Utils.randomInt(jumpHeight)) * Math.min(1, distance / FULL_ARC_DISTANCE);
		control.x = (from.x + target.x) / 2;
		control.y = (from.y + target.y) / 2 + height;
		this.duration = distance / this.speed;
		this.runningTime = 0;
		this.pointAlong(control.x - from.x, control.y - from.y);
	}

	protected onStep(dt: number): void {
		this.runningTime += dt;
		const { from, control } = this;
		const target = this.delegate.targetPos;
		// Checked before the division, so a duration of 0 arrives at once.
		if (this.runningTime >= this.duration) {
			this.flyTo(target.x, target.y);
			this.arrive();
			return;
		}
		const t = this.runningTime / this.duration;
		this.flyTo(curve(from.x, control.x, target.x, t), curve(from.y, control.y, target.y, t));
	}
}

/**
 * Passes halfway below the control point: between two ends at 0, a control of 80 peaks at 40.
 */
function curve(start: number, control: number, end: number, t: number): number {
	const toControl = start + (control - start) * t;
	const toEnd = control + (end - control) * t;
	return toControl + (toEnd - toControl) * t;
}
