/*
 * Plays three clips in a row, each begun when the one before ends, and strikes once as the second
 * starts. Skill1009 keeps this sequence and replaces clips, pace and place.
 */
import { component, type Skeleton } from "../../../engine";
import { battleSpeed } from "../../speed";
import { playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { amongEnemies } from "../placement";

/** Thorns shoot up among the enemies, stab and sink. */
@component("Skill1006")
export class Skill1006 extends ISkill {
	sp!: Skeleton;

	protected readonly clips = { open: "jingji_open", attack: "jingji_attack", close: "jingji_close" };
	/** How many times faster than the battle its clips run. */
	protected readonly pace: number = 1;

	protected override onPlay(next: () => void): void {
		// Must come before the strike, which is dealt around the node.
		this.takePlace();
		const { open, attack, close } = this.clips;
		this.playClip(open, () => {
			this.playClip(attack, () => this.playClip(close, next));
			this.playFire();
		});
	}

	protected takePlace(): void {
		this.node.setPosition(amongEnemies(), this.getOwner().node.y);
	}

	/**
	 * Both factors multiply: pace 2 at battle speed 2 runs a clip four times as fast.
	 */
	private playClip(clip: string, next: () => void): void {
		playOnce(this.sp, clip, next, this.pace * battleSpeed.factor);
	}

	private playFire(): void {
		this.hurt();
		this.playSound(this.skillCfg.bombSound);
	}
}
