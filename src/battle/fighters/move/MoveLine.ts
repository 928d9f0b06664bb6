/*
 * Moves a node by speed times time along its direction; HeroMove differs only in its component
 * name.
 */
import { component } from "../../../engine";
import { IMove } from "./IMove";

/** Straight on. */
@component("MoveLine")
export class MoveLine extends IMove {
	protected onStep(dt: number): void {
		const way = this.speed * dt;
		this.node.setPosition(this.node.x + this.velocity.x * way, this.node.y + this.velocity.y * way);
	}
}

@component("HeroMove")
export class HeroMove extends MoveLine {}
