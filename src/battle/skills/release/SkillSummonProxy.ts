import type { Amount } from "../../../core";
import { Component, component } from "../../../engine";
import { field, playSound } from "../../fighters";

interface SummonPlan {
	/** The helper that comes. */
	readonly fireId: number;
	/** How many of them. */
	readonly tiggerCnt: number;
	/** Seconds from the first to the end of the skill. */
	readonly duration: number;
	/** What each deals, in percent of the hero's attack. */
	readonly value: Amount;
	/** Heard when the first of them sets off. */
	readonly bombSound?: string;
}

/** Calls the helpers of one skill: the first at once, the others evenly over the time of the skill. */
@component("SkillSummonProxy")
export class SkillSummonProxy extends Component {
	private plan: SummonPlan | null = null;
	private called = 0;
	private runningTime = 0;

	/** Begins, or begins anew. */
	appendFire(plan: SummonPlan): void {
		this.plan = plan;
		this.called = 0;
		this.runningTime = 0;
	}

	/** Time passes, in seconds of the battle. */
	fixUpdate(dt: number): void {
		const { plan } = this;
		if (!plan) return;
		if (this.runningTime >= (this.called * plan.duration) / plan.tiggerCnt) {
			if (this.called++ === 0) playSound(plan.bombSound);
			field().createHelper(plan.fireId, plan.value);
		}
		this.runningTime += dt;
		if (this.called >= plan.tiggerCnt) this.stop();
	}

	stop(): void {
		this.plan = null;
	}
}
