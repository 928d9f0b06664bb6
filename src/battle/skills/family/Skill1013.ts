/*
 * Throws the skill's own node to the middle of the enemies, then opens a pool there that bites a
 * fixed number of times. The last bite, not a timer, starts the closing clip and so ends the play.
 */
import { component, type Prefab, type Skeleton, tween } from "../../../engine";
import { battleSpeed } from "../../speed";
import { playLoop, playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { BEHIND_ALL, middleOfEnemies } from "../placement";

const FLIGHT = 0.5;
const ARC = 350;

/** A bottle flies into the midst of the enemies and becomes a pool that bites again and again. */
@component("Skill1013")
export class Skill1013 extends ISkill {
	sp!: Skeleton;
	bottle!: Prefab;

	private hurtCount = 0;

	protected override onInit(): void {
		const { x, y } = this.getOwner().node;
		this.node.setPosition(x, y);
		this.node.zIndex = BEHIND_ALL;
	}

	protected override onPlay(next: () => void): void {
		const { node } = this;
		const { x, y } = node;
		const middle = middleOfEnemies();
		this.sp.enabled = false;
		this.pieces.make(this.bottle, node);
		const way = tween(node).bezier(FLIGHT, [
			{ x, y },
			{ x: (middle + x) / 2, y: y + ARC },
			{ x: middle, y },
		]);
		// The turn leaves the angle at 360, so it is set back to zero before the pool opens.
		void tween(node)
			.parallel(way, tween(node).by(FLIGHT, { angle: 360 }))
			.set({ angle: 0 })
			.call(() => this.playOpen(next))
			.start();
	}

	private playOpen(next: () => void): void {
		this.pieces.clear();
		playOnce(this.sp, "duye_open", () => this.playAttack(next));
	}

	private playAttack(next: () => void): void {
		const { duration, tiggerCnt } = this.skillCfg;
		playLoop(this.sp, "duye");
		this.hurtCount = 0;
		const fire = () => this.fire(next);
		// The first bite comes at once and the schedule adds the rest: with a duration of 4 and 8
		// bites, seven follow at half-second gaps.
		fire();
		this.schedule(fire, duration / tiggerCnt / battleSpeed.factor, tiggerCnt - 1);
	}

	private fire(next: () => void): void {
		this.hurtCount++;
		this.hurt();
		this.playSound(this.skillCfg.bombSound);
		// Counting bites keeps the closing clip from starting before the last one, at any battle
		// speed.
		if (this.hurtCount === this.skillCfg.tiggerCnt) playOnce(this.sp, "duye_close", next);
	}
}
