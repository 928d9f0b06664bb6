/*
 * Counts the time its fighter spends in the run state and has the hero recover whenever a full
 * period has passed; each new life starts the count again.
 */
import { GameConst } from "../../../core";
import { component } from "../../../engine";
import { Hero } from "./Hero";
import { IEntityRuningComs } from "./IEntityRuningComs";

/** Heals the hero a little each second. */
@component("HeroHPRecovery")
export class HeroHPRecovery extends IEntityRuningComs {
	private timer = 0;
	private hero: Hero | null = null;

	override enterRun(): void {
		this.timer = 0;
		this.hero = this.getComponent(Hero);
	}

	override updateRun(dt: number): void {
		this.timer += dt;
		if (this.timer < GameConst.HP_RECOVERY_FRE) return;
		// The remainder carries over, so late ticks don't stretch the average period.
		this.timer -= GameConst.HP_RECOVERY_FRE;
		this.hero?.recover();
	}
}
