import { IMove } from "../move/IMove";
import type { Bullet } from "./Bullet";

/** The path of a bullet. It moves the bullet's node, tells the bullet when it arrives, and stops itself. */
export abstract class ITrack extends IMove {
	delegate!: Bullet;

	protected override running = false;

	/** Once per shot, when the bullet and the speed are known. */
	abstract init(): void;

	protected arrive(): void {
		this.setRunning(false);
		this.delegate.bomb();
	}

	/** Moves the bullet and turns it the way it flies, never head over heels. */
	protected flyTo(x: number, y: number): void {
		const { node } = this;
		this.pointAlong(x - node.x, y - node.y);
		node.setPosition(x, y);
	}

	protected pointAlong(x: number, y: number): void {
		if (x === 0 && y === 0) return;
		const { node } = this;
		node.angle = (Math.atan2(y, x) * 180) / Math.PI;
		node.scaleY = x < 0 ? -Math.abs(node.scaleY) : Math.abs(node.scaleY);
	}
}
