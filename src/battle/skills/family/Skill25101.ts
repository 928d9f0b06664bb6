/*
 * Runs three clips in a row on a borrowed patch for each trigger: damage falls once, when the
 * opening clip ends, and the patch is handed back after the closing one, just before its end is
 * reported.
 */
import { Utils } from "../../../core";
import { component, type Prefab, Skeleton } from "../../../engine";
import { playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { BEHIND_ALL, enemySpan } from "../placement";

/** Patches of ground flare up between the hero and the last enemy. */
@component("Skill25101")
export class Skill25101 extends ISkill {
	posHeight = 0;
	field!: Prefab;

	protected override onInit(): void {
		this.node.setPosition(0, this.posHeight);
		this.node.zIndex = BEHIND_ALL;
	}

	protected override onPlay(next: () => void): void {
		this.spread(this.skillCfg.tiggerCnt, (ended) => this.fire(ended), next);
	}

	private fire(ended: () => void): void {
		const field = this.pieces.make(this.field, this.node);
		const figure = field.getComponentInChildren(Skeleton)!;
		// With no enemy on screen `maxX` is 0, so the bounds are then the hero's x and 0.
		field.x = Utils.randomRange(this.getOwner().node.x, enemySpan().maxX);
		this.playSound(this.skillCfg.bombSound);
		playOnce(figure, "huochang_open", () => {
			this.hurt(field);
			playOnce(figure, "huochang", () => {
				playOnce(figure, "huochang_close", () => {
					this.pieces.putBack(field);
					ended();
				});
			});
		});
	}
}
