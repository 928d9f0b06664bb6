import { component, type Skeleton } from "../../../engine";
import { field } from "../../fighters";
import { playLoop, playOnce } from "../clips";
import { ISkill } from "../ISkill";

/** How far before the first enemy it opens. */
const DISTANCE = 300;

/** An eye opens in the air before the enemies and shoots a ray at them. */
@component("Skill25102")
export class Skill25102 extends ISkill {
	posHeight = 200;
	spEye!: Skeleton;
	spRay!: Skeleton;

	protected override onInit(): void {
		const owner = this.getOwner().node;
		const first = field().getNearEnemys(owner);
		const x = first ? Math.max(first.node.x - DISTANCE, owner.x) : owner.x + DISTANCE;
		this.node.setPosition(x, owner.y + this.posHeight);
	}

	protected override onPlay(next: () => void): void {
		this.spRay.enabled = false;
		playOnce(this.spEye, "moyan_open", () => this.playRay(next));
	}

	private playRay(next: () => void): void {
		// Whichever ends first, the ray or one look of the eye, ends both.
		const close = () => this.playClose(next);
		this.playSound(this.skillCfg.bombSound);
		playLoop(this.spEye, "moyan_rayeye");
		this.spEye.setCompleteListener(close);
		playOnce(this.spRay, "moyan_ray", close);
		this.scheduleOnce(() => this.hurt());
	}

	private playClose(next: () => void): void {
		this.spRay.setCompleteListener(null);
		this.spRay.enabled = false;
		playOnce(this.spEye, "moyan_close", next);
	}
}
