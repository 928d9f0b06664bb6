import { GlobalEvent } from "../../core";
import { Component, component, globalEvents, stopTweens, tween } from "../../engine";

const SECONDS = 0.15;

/** Leaves the screen to a boss for as long as he makes his entrance, which would cut what stands around the fight in half. */
@component("MakesWay")
export class MakesWay extends Component {
	override onEnable(): void {
		globalEvents.on(GlobalEvent.BossEntrance, this.show, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		stopTweens(this.node);
		this.node.opacity = 255;
	}

	private show(isBossEntering: boolean): void {
		stopTweens(this.node);
		void tween(this.node)
			.to(SECONDS, { opacity: isBossEntering ? 0 : 255 })
			.start();
	}
}
