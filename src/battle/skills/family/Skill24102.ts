import { component, type Skeleton } from "../../../engine";
import { playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { middleOfEnemies } from "../placement";

/** Somebody brave carries a bomb into the midst of the enemies. */
@component("Skill24102")
export class Skill24102 extends ISkill {
	sp!: Skeleton;

	protected override onPlay(next: () => void): void {
		this.node.setPosition(middleOfEnemies(), this.getOwner().node.y);
		playOnce(this.sp, "zarn_zhadan", () => {
			playOnce(this.sp, "explosion1", next);
			this.hurt();
		});
	}
}
