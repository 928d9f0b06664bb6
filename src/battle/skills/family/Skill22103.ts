/*
 * Plays one clip at a place among the enemies and strikes once at its start.
 */
import { component, type Skeleton } from "../../../engine";
import { playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { amongEnemies } from "../placement";

/** One bolt of lightning strikes among the enemies. */
@component("Skill22103")
export class Skill22103 extends ISkill {
	sp!: Skeleton;

	protected override onPlay(next: () => void): void {
		this.node.setPosition(amongEnemies(), this.getOwner().node.y);
		playOnce(this.sp, "luolei", next);
		// Without a delay the strike waits for the scheduler's next turn and does not fall inside
		// onPlay.
		this.scheduleOnce(() => this.hurt());
	}
}
