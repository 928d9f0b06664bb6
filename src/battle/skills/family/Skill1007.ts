import { component, type Skeleton } from "../../../engine";
import { battleSpeed } from "../../speed";
import { playOnce } from "../clips";
import { ISkill } from "../ISkill";

/** Seconds until the blade is down. */
const FALL = 0.2;
/** Whoever is nearer than this share of its range makes it worth the swing. */
const WORTHWHILE = 0.8;

/** A great blade comes down ahead of the hero. */
@component("Skill1007")
export class Skill1007 extends ISkill {
	sp!: Skeleton;

	override fireEnable(): boolean {
		return this.calcHurtTragets(this.node, WORTHWHILE * this.range).length > 0;
	}

	protected override onInit(): void {
		const { x, y, height } = this.getOwner().node;
		this.node.setPosition(x + this.range / 2, y + height / 2);
	}

	protected override onPlay(next: () => void): void {
		playOnce(this.sp, "chop", next);
		this.scheduleOnce(() => this.hurt(), FALL / battleSpeed.factor);
	}
}
