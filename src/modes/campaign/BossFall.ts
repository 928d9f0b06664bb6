import type { BattleWorld } from "../../battle";
import { type EnemyEntity, showEffect } from "../../battle/fighters";
import { AudioPlayer } from "../../core";
import { Shake } from "../../ui";

/** Seconds of the battle from his last blow to the burst, and until the hero has seen enough. */
const BURST = 0.62;
const WHOLE = 1.35;

/** The end of a level's boss: he falls slowly, bursts, and it rains coins, while the hero stands and watches. */
export class BossFall {
	private time = 0;
	private world: BattleWorld | null = null;

	begin(world: BattleWorld, boss: EnemyEntity): void {
		this.world = world;
		this.time = 0;
		const { hero } = world;
		hero.ai.fsm.setRunning(false);
		hero.moveEngine.setRunning(false);
		hero.view.playIdle();
		void showEffect("triumph", boss.body.node.convertToWorldSpaceAR());
	}

	/** Time passes, in seconds of the battle. Answers whether all is over, and the hero runs on. */
	advance(dt: number): boolean {
		const { world } = this;
		if (!world) return true;
		const before = this.time;
		this.time += dt;
		if (before < BURST && this.time >= BURST) {
			void AudioPlayer.Instance.playEffect("Audios/boom");
			void AudioPlayer.Instance.playEffect("Audios/coins");
			(world.getComponent(Shake) ?? world.addComponent(Shake)).play(0.35, 9, 4);
		}
		if (this.time < WHOLE) return false;
		this.world = null;
		world.hero.ai.startup();
		return true;
	}
}
