import { component, type Vec2 } from "../../../engine";
import { IMove } from "./IMove";

/** Flies on while something pulls at it. */
@component("MoveGravity")
export class MoveGravity extends IMove {
	/** Turns the node the way it flies. */
	rotateByVelocity = false;
	gravity: Vec2 = { x: 0, y: -10 };

	private readonly force = { x: 0, y: 0 };

	/** Pushes once, at the next step. */
	applyForce({ x, y }: Readonly<Vec2>): void {
		this.force.x += x;
		this.force.y += y;
	}

	/** How far the next step would lead; uses the force up, but moves nothing. */
	moveDalte(dt: number): { x: number; y: number; z: number } {
		this.applyForce(this.gravity);
		const way = dt * this.speed;
		const offset = { x: (this.velocity.x + this.force.x) * way, y: (this.velocity.y + this.force.y) * way, z: 0 };
		this.clear();
		return offset;
	}

	override clear(): void {
		this.force.x = 0;
		this.force.y = 0;
	}

	protected onStep(dt: number): void {
		const { x, y } = this.moveDalte(dt);
		this.node.setPosition(this.node.x + x, this.node.y + y);
		if (this.rotateByVelocity && (x !== 0 || y !== 0)) this.node.angle = (Math.atan2(y, x) * 180) / Math.PI;
	}
}
