import { type Camera, Component, component, type Node } from "../../engine";
import { battleSpeed } from "../speed";

/** What the camera closes of its distance in a frame, however long that takes. */
const PACE = 0.08;
const ARRIVED = 2;

enum State {
	Idle = 1,
	Move = 2,
}

/** Lets the world's camera follow the hero sideways, always a little behind. */
@component("CameraCtrl")
export class CameraCtrl extends Component {
	camera!: Camera;

	private followed: Node | null = null;
	private offsetX = 0;
	private state = State.Idle;

	get target(): Node | null {
		return this.followed;
	}

	set target(node: Node | null) {
		if (node === this.followed) return;
		this.unregisterEvent();
		this.followed = node;
		this.registerEvent();
	}

	/** Keeps the target from now on where it stands on the screen now. */
	initOffset(): void {
		this.offsetX = this.followed!.x - this.camera.node.x;
	}

	registerEvent(): void {
		this.followed?.on("position-changed", this.startMove, this);
	}

	unregisterEvent(): void {
		this.followed?.off("position-changed", this.startMove, this);
	}

	startMove(): void {
		this.state = State.Move;
	}

	stopMove(): void {
		this.state = State.Idle;
	}

	/** Jumps to where it would come to rest. */
	reset(): void {
		if (this.followed) this.camera.node.x = this.followed.x - this.offsetX;
	}

	override lateUpdate(): void {
		if (this.state !== State.Move || !this.followed) return;
		const { node } = this.camera;
		const goal = this.followed.x - this.offsetX;
		const way = goal - node.x;
		if (Math.abs(way) < ARRIVED) {
			this.state = State.Idle;
			node.x = goal;
		} else {
			node.x += way * PACE * battleSpeed.factor;
		}
	}
}
