import { type Amount, NumberPlus } from "../../../core";
import { Component, component, type Label, type Node, stopTweens, tween } from "../../../engine";

const INK = "#3B1F4A";
const CRITICAL = { color: "#FF4A3C", outline: "#FFF3D6", scale: 1.1, height: 60 };
const ORDINARY = { color: "#FFFFFF", outline: INK, scale: 1, height: 50 };
const START_SCALE = 1.4;

/** Numbers of one stream step aside in turns, so that each can be read. */
const ASIDE = [0, 46, -40, 20, -62, 64, -18];
let turn = 0;

/** One number that jumps out of a fighter, rises and is gone. */
@component("HpDamage")
export class HpDamage extends Component {
	hp: Label | null = null;
	/** Carries the number and its burst. */
	rising: Node | null = null;
	/** Beside the number of a critical hit. */
	burst: Node | null = null;
	/** Told when the number has done its part. */
	delegate: { playComplete(number: HpDamage): void } | null = null;

	setDamage(amount: Amount, critical: boolean): void {
		const { hp, rising, burst } = this;
		if (!hp || !rising) return;
		const look = critical ? CRITICAL : ORDINARY;
		hp.string = NumberPlus.format(amount);
		hp.outline = look.outline;
		hp.node.color = look.color;
		if (burst) {
			burst.active = critical;
			burst.x = -hp.node.width / 2 - 8;
		}
		stopTweens(rising);
		rising.scale = START_SCALE;
		rising.opacity = 0;
		rising.setPosition(ASIDE[turn++ % ASIDE.length]!, 0);
		void tween(rising)
			.parallel(tween(rising).to(0.05, { opacity: 255 }), tween(rising).to(0.12, { scale: look.scale }))
			.to(0.4, { y: look.height })
			.wait(0.2)
			.call(() => this.delegate?.playComplete(this))
			.start();
	}
}
