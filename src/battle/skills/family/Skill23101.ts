import { component, type Skeleton } from "../../../engine";
import { playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { amongEnemies, worldPlaceOf } from "../placement";

/** A giant hammer falls among the enemies, then lifts. */
@component("Skill23101")
export class Skill23101 extends ISkill {
	sp!: Skeleton;

	protected override onInit(): void {
		// Who stands nearer than the middle of the field is seen in front of it.
		this.node.zIndex = 0;
	}

	protected override onPlay(next: () => void): void {
		this.node.setPosition(amongEnemies(), this.getOwner().node.y);
		playOnce(this.sp, "luochui", () => {
			playOnce(this.sp, "luochui_close", next);
			this.playExplode(worldPlaceOf(this.node));
			this.hurt();
		});
	}
}
