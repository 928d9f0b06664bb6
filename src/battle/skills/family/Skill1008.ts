/*
 * Supplies the place, the clip and the starting moment; LastingSkill deals the blows and ends the
 * play.
 */
import { component, type Skeleton } from "../../../engine";
import { field } from "../../fighters";
import { playOnce } from "../clips";
import { LastingSkill } from "./LastingSkill";

const HEIGHT = 100;
const FIRST_CUT = 0.15;

/** A sword hovers in the middle of the view and slices everything below it. */
@component("Skill1008")
export class Skill1008 extends LastingSkill {
	sp!: Skeleton;

	override fireEnable(): boolean {
		return this.calcHurtTragets(this.node, this.range).length > 0;
	}

	protected override onInit(): void {
		// Forgets the hits of an earlier play and ties syncPosition to the camera.
		super.onInit();
		const { x, y } = this.getOwner().node;
		this.node.setPosition(x, y + HEIGHT);
	}

	protected override onPlay(next: () => void): void {
		playOnce(this.sp, "yujian");
		// This delay ignores battle speed; the time after begin follows it.
		this.scheduleOnce(() => this.begin(next), FIRST_CUT);
	}

	protected override syncPosition(): void {
		this.node.setPosition(field().worldCamera.node.x, this.getOwner().node.y + HEIGHT);
	}
}
