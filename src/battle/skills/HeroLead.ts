import { GlobalEvent } from "../../core";
import { type Component, globalEvents, type Node } from "../../engine";
import { field } from "../fighters";

/** Ties a companion to the hero: it hears each of his steps, also when a squad member takes over. */
export class HeroLead {
	private node: Node | null = null;

	constructor(
		private readonly companion: Component,
		private readonly onStep: () => void,
	) {}

	tie(): void {
		this.follow();
		globalEvents.on(GlobalEvent.ChangeMemberToLeader, this.follow, this.companion);
	}

	untie(): void {
		this.node?.off("position-changed", this.onStep, this.companion);
		this.node = null;
		globalEvents.off(GlobalEvent.ChangeMemberToLeader, this.follow, this.companion);
	}

	private readonly follow = (): void => {
		this.node?.off("position-changed", this.onStep, this.companion);
		this.node = field().hero!.node;
		this.node.on("position-changed", this.onStep, this.companion);
	};
}
