import { AudioPlayer } from "../../core";
import { Component, component, type Node, stopTweens, tween } from "../../engine";
import { turnForever } from "../../ui";

/** Until the lid flies open: time enough to wonder what is inside. */
export const SUSPENSE = 0.55;

/** A chest that drops in, rattles and bursts open. */
@component("GiftChest")
export class GiftChest extends Component {
	/** What is only there while it is closed. */
	closed!: Node;
	/** Lid, gold and light of the open chest. */
	opened!: Node;
	rays!: Node;

	override onEnable(): void {
		const { node, rays } = this;
		this.show(false);
		stopTweens(node);
		node.angle = 0;
		node.scaleX = 0.8;
		node.scaleY = 1.2;
		void tween(node)
			.to(0.16, { scaleX: 1.12, scaleY: 0.88 }, { easing: "quadIn" })
			.to(0.12, { scaleX: 1, scaleY: 1 })
			.to(0.06, { angle: 5 })
			.to(0.07, { angle: -5 })
			.to(0.07, { angle: 4 })
			.to(0.07, { angle: 0, scaleX: 1.06, scaleY: 0.9 })
			.call(() => this.burst())
			.to(0.1, { scaleX: 0.96, scaleY: 1.1 }, { easing: "quadIn" })
			.to(0.2, { scaleX: 1, scaleY: 1 }, { easing: "backOut" })
			.start();
		turnForever(rays, 12);
	}

	private burst(): void {
		this.show(true);
		void AudioPlayer.Instance.playEffect("Audios/present");
	}

	private show(isOpen: boolean): void {
		this.closed.active = !isOpen;
		this.opened.active = isOpen;
		this.rays.active = isOpen;
	}
}
