import { component } from "../../../engine";
import type { Hero } from "./Hero";
import { IEntity } from "./IEntity";

/** Summoned by a skill, with the hero's luck. */
export abstract class Helper extends IEntity {
	/** The hero who called it. */
	assistant: Hero | null = null;

	/** Heard with its blow. */
	abstract playHurtSound(): void;
}

@component("helper23103")
export class helper23103 extends Helper {
	override getHurtEffect(): string {
		return "explosion1";
	}

	override playHurtSound(): void {
		this.fireProxy.playSound("hit_blade");
	}
}
