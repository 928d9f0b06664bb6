/*
 * Loops one effect centred on the world camera and hands the end of the release over to the base
 * class.
 */
import { component, type Skeleton } from "../../../engine";
import { field } from "../../fighters";
import { playLoop } from "../clips";
import { LastingSkill } from "./LastingSkill";

/** Snow and wind fill the view. */
@component("Skill26102")
export class Skill26102 extends LastingSkill {
	sp!: Skeleton;

	protected override onInit(): void {
		super.onInit();
		this.syncPosition();
	}

	protected override onPlay(next: () => void): void {
		playLoop(this.sp, "wind_snow", 1);
		this.begin(next);
	}

	protected override syncPosition(): void {
		// The camera's place, not the hero's, so the view stays the centre.
		const { x, y } = field().worldCamera.node;
		this.node.setPosition(x, y);
	}
}
