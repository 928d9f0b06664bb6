import { type IEntity, showEffect } from "../../battle";
import { type Amount, AudioPlayer } from "../../core";

/** Lets a boss strike harder from now on. One sees and hears that he is angry. */
export function riseUp(boss: IEntity, damage: Amount): void {
	if (damage === boss.damage) return;
	boss.damage = damage;
	void showEffect("explosion1", boss.node.convertToWorldSpaceAR({ x: 0, y: 20 }), { scale: 1.4 });
	void AudioPlayer.Instance.playEffect("Audios/rumble");
}
