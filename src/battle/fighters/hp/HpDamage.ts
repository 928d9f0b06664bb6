import { type Amount, NumberPlus } from "../../../core";
import { Component, component, type Label, type Node, stopTweens, tween } from "../../../engine";

const CRITICAL_COLOR = "#FF4A3C";
const START_SCALE = 1.4;

/** One number that jumps out of a fighter, rises and is gone. */
@component("HpDamage")
export class HpDamage extends Component {
	/** Shows the number; a critical hit's burst hangs on it. */
	hp: Label | null = null;
	/** Only critical hits have it. */
	burst: Node | null = null;
	/** Told when the number has done its part. */
	delegate: { playComplete(number: HpDamage): void } | null = null;

	setDamage(amount: Amount, critical: boolean): void {
		if (!this.hp) return;
		this.hp.string = NumberPlus.format(amount);
		this.hp.node.color = critical ? CRITICAL_COLOR : "#FFFFFF";
		if (this.burst) this.burst.active = critical;
		if (critical) this.rise(1.1, 60);
		else this.rise(1, 50);
	}

	private rise(scale: number, height: number): void {
		const label = this.hp!.node;
		stopTweens(label);
		label.scale = START_SCALE;
		label.opacity = 0;
		label.setPosition(0, 0);
		void tween(label)
			.parallel(tween(label).to(0.05, { opacity: 255 }), tween(label).to(0.12, { scale }))
			.to(0.4, { y: height })
			.wait(0.2)
			.call(() => this.delegate?.playComplete(this))
			.start();
	}
}
