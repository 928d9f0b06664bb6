/*
 * Runs the sequence of Skill1006 around its owner at double pace: a clip of one second takes half
 * a second at battle speed 1.
 */
import { component } from "../../../engine";
import { Skill1006 } from "./Skill1006";

/** A fast ring bursts from the hero. */
@component("Skill1009")
export class Skill1009 extends Skill1006 {
	protected override readonly clips = { open: "chongjibo_open", attack: "chongjibo", close: "chongjibo_close" };
	protected override readonly pace = 2;

	protected override takePlace(): void {
		const { x, y } = this.getOwner().node;
		this.node.setPosition(x, y + 50);
	}
}
