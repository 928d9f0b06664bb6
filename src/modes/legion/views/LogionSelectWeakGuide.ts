import { Component, component, type Node, stopTweens, tween } from "../../../engine";

/** A hand that points at the gifts of a player's first wave. */
@component("LogionSelectWeakGuide")
export class LogionSelectWeakGuide extends Component {
	finger!: Node;

	show(): void {
		const { finger } = this;
		finger.active = true;
		stopTweens(finger);
		finger.scale = 1;
		void tween(finger)
			.forever(
				tween(finger).to(0.4, { scale: 0.82 }, { easing: "sineOut" }).to(0.4, { scale: 1 }, { easing: "sineIn" }),
			)
			.start();
	}

	hide(): void {
		stopTweens(this.finger);
		this.finger.active = false;
	}
}
