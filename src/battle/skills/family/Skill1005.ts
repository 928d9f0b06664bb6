import { AsyncQueue, ENTITY_GROUP, Utils } from "../../../core";
import { component, type Node, type Prefab, Skeleton, tween, view } from "../../../engine";
import { field } from "../../fighters";
import { battleSpeed } from "../../speed";
import { playLoop } from "../clips";
import { ISkill } from "../ISkill";

const RUNNERS = 8;
const RUNNER_PAUSE = 0.1;
/** Seconds for two screens. */
const RUN = 2;
/** How far behind the leader somebody is still bowled over. */
const WAKE = 20;

/** Eight of the small folk rush past from behind the hero; their leader bowls the enemies over. */
@component("Skill1005")
export class Skill1005 extends ISkill {
	leader!: Prefab;
	follower!: Prefab;

	/** Where the leader was a frame ago. */
	private leaderX = 0;
	private lane = 0;

	protected override onInit(): void {
		const { x, y } = this.getOwner().node;
		this.node.setPosition(x, y);
	}

	protected override onPlay(next: () => void): void {
		this.lane = this.node.y;
		const arrived = AsyncQueue.excuteTimes(RUNNERS, next);
		let count = 0;
		this.schedule(() => this.playRun(count++ === 0, arrived), RUNNER_PAUSE, RUNNERS);
		this.schedule(this.checkHit);
	}

	private playRun(isLeader: boolean, arrived: () => void): void {
		this.lane += Utils.random(20);
		const x = this.node.x - Utils.random(200);
		const clip = isLeader ? "run" : `zarn${Utils.randomRange(1, 4)}_run`;
		const runner = this.pieces.make(isLeader ? this.leader : this.follower, field().ground);
		const figure = runner.getComponentInChildren(Skeleton)!;
		runner.setPosition(x, this.lane);
		runner.zIndex = -this.lane;
		if (isLeader) this.leaderX = x;
		playLoop(figure, clip);
		void tween(runner)
			.to(RUN / battleSpeed.factor, { x: x + 2 * view.visibleSize.width })
			.call(() => {
				figure.setCompleteListener(() => this.pieces.putBack(runner));
				arrived();
			})
			.start();
	}

	private checkHit(): void {
		const leader = this.pieces.oldest;
		if (!leader) return;
		// At double speed, or on a slow screen, he leaps further than his wake is long: nobody must slip through.
		const reach = Math.max(WAKE, leader.x - this.leaderX);
		this.leaderX = leader.x;
		for (const { node } of field().getScreenTargets(ENTITY_GROUP.Enemy)) {
			if (isPassed(node, leader.x, reach)) {
				this.hurt(node);
				this.playSound(this.skillCfg.bombSound);
			}
		}
	}
}

function isPassed({ x }: Node, leaderX: number, reach: number): boolean {
	return x < leaderX && leaderX - x < reach;
}
