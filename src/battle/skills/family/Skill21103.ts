/*
 * Lets spread start the falls one after another, the first at once. Each picks its own place among
 * the enemies, strikes when its falling clip ends and reports back after the closing clip.
 */
import { component, type Prefab, Skeleton } from "../../../engine";
import { field } from "../../fighters";
import { playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { amongEnemies, worldPlaceOf } from "../placement";
import { extraStrikes } from "../release/boosts";

/** A heavy little fellow drops on the enemies again and again. */
@component("Skill21103")
export class Skill21103 extends ISkill {
	fellow!: Prefab;

	protected override onInit(): void {
		this.node.setPosition(0, 0);
	}

	protected override onPlay(next: () => void): void {
		const { id, tiggerCnt } = this.skillCfg;
		this.spread(tiggerCnt + extraStrikes(id), (ended) => this.playFall(ended), next, true);
	}

	private playFall(ended: () => void): void {
		const fellow = this.pieces.make(this.fellow, field().ground);
		const figure = fellow.getComponentInChildren(Skeleton)!;
		fellow.setPosition(amongEnemies(), this.getOwner().node.y);
		playOnce(figure, "zarn_ya", () => {
			this.playExplode(worldPlaceOf(fellow));
			// Strikes around the fellow, because the skill's own node stays at the origin.
			this.hurt(fellow);
			playOnce(figure, "zarn_ya_close", () => {
				// He is given back before his end is reported, since the last report may finish
				// the skill.
				this.pieces.putBack(fellow);
				ended();
			});
		});
	}
}
