import { Component, type Vec2 } from "../../../engine";
import { battleSpeed, withoutHitch } from "../../speed";

/** Moves its node, in battle time. Subclasses say how. */
export abstract class IMove extends Component {
	/** Pixels per second. */
	speed = 0;

	protected running = true;
	private paused = false;
	private readonly direction = { x: 1, y: 0 };

	/** Which way, with a length of 1. Written values are copied. */
	get velocity(): Readonly<Vec2> {
		return this.direction;
	}

	set velocity({ x, y }: Readonly<Vec2>) {
		this.head(x, y);
	}

	/** Sets the direction without an object for it. */
	head(x: number, y: number): void {
		const length = Math.hypot(x, y) || 1;
		this.direction.x = x / length;
		this.direction.y = y / length;
	}

	get isPause(): boolean {
		return this.paused;
	}

	setRunning(isRunning: boolean): void {
		this.running = isRunning;
	}

	pause(): void {
		this.paused = true;
	}

	resume(): void {
		this.paused = false;
	}

	/** Forgets what is left of an earlier motion. */
	clear(): void {}

	isStatic(tolerance = 1): boolean {
		const { x, y } = this.direction;
		return Math.abs(x * this.speed) <= tolerance && Math.abs(y * this.speed) <= tolerance;
	}

	/** Whether two points are closer than `radius`. */
	chackRange(a: Readonly<Vec2>, b: Readonly<Vec2>, radius: number): boolean {
		return (a.x - b.x) ** 2 + (a.y - b.y) ** 2 < radius ** 2;
	}

	override lateUpdate(dt: number): void {
		this.step(dt * battleSpeed.factor);
	}

	step(dt: number): void {
		if (this.paused || !this.running) return;
		this.onStep(withoutHitch(dt));
	}

	protected abstract onStep(dt: number): void;
}
