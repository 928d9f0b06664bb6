import { component, type Skeleton } from "../../../engine";
import { playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { amongEnemies, worldPlaceOf } from "../placement";

/** A giant hammer falls among the enemies, then lifts. */
@component("Skill23101")
export class Skill23101 extends ISkill {
	sp!: Skeleton;

	protected override onPlay(next: () => void): void {
		this.node.setPosition(amongEnemies(), this.getOwner().node.y);
		playOnce(this.sp, "luochui", () => {
			playOnce(this.sp, "luochui_close", next);
			this.playExplode(worldPlaceOf(this.node));
			this.hurt();
		});
	}
}
