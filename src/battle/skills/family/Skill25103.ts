import { component, type Skeleton } from "../../../engine";
import { battleSpeed } from "../../speed";
import { playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { middleOfEnemies } from "../placement";

const FIRST_JOLT = 0.2;
/** Behind all fighters, in front of whatever else lies on the ground. */
const ORDER = -750;

/** The ground cracks below the enemies. */
@component("Skill25103")
export class Skill25103 extends ISkill {
	sp!: Skeleton;

	protected override onInit(): void {
		this.node.setPosition(middleOfEnemies(), this.getOwner().node.y);
		this.node.zIndex = ORDER;
	}

	protected override onPlay(next: () => void): void {
		playOnce(this.sp, "earthquake", next);
		this.scheduleOnce(() => this.hurt(), FIRST_JOLT / battleSpeed.factor);
	}
}
