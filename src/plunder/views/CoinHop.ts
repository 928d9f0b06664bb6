/*
 * Plays a short hop of a coin with an amount on its label. The node stays transparent from loading
 * until play, which puts it back at its start and runs rise, drift and fade side by side.
 */
import { type Amount, NumberPlus } from "../../core";
import { Component, component, type Label, services, stopTweens, tween } from "../../engine";

const HEIGHT = 150;
const REACH = 90;
const FLIGHT = 0.9;

/** A coin that jumps out of a building and says how much was earned. */
@component("CoinHop")
export class CoinHop extends Component {
	label!: Label;

	override onLoad(): void {
		this.node.opacity = 0;
	}

	play(amount: Amount): void {
		const { node } = this;
		const x = (services.random() * 2 - 1) * REACH;
		this.label.string = `+${NumberPlus.format(amount)}`;
		// A hop still under way would go on moving the node after the reset.
		stopTweens(node);
		Object.assign(node, { x: 0, y: HEIGHT, scale: 0.4, opacity: 255 });
		// Up to 280 in 0.36 seconds, down to 110 in 0.54; the fade takes the last 0.27.
		void tween(node)
			.parallel(
				tween(node)
					.to(FLIGHT * 0.4, { y: HEIGHT + 130, scale: 1 }, { easing: "quartOut" })
					.to(FLIGHT * 0.6, { y: HEIGHT - 40 }, { easing: "quadIn" }),
				tween(node).to(FLIGHT, { x }),
				tween(node)
					.wait(FLIGHT * 0.7)
					.to(FLIGHT * 0.3, { opacity: 0 }),
			)
			.start();
	}
}
