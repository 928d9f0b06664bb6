/*
 * Goes from Idle straight into Move, then between Move and Attack as the target comes into reach
 * or leaves it. A dead or missing target leads to None, which has no update, so it rests there
 * until startup runs again.
 */
import { component } from "../../../engine";
import { AI_STATE, IAi } from "./IAi";

/** Walks up to its target and strikes as long as that is within reach. */
@component("EnemyAI")
export class EnemyAI extends IAi {
	protected override onEnterNone(): void {
		this.stand();
	}

	protected override onEnterIdle(): void {
		this.stand();
	}

	protected override onUpdateIdle(_dt: number): void {
		this.fsm.changeState(AI_STATE.Move);
	}

	protected override onEnterMove(): void {
		this.walk(this.sideOfTarget());
	}

	protected override onUpdateMove(_dt: number): void {
		if (!this.target?.isAlive()) this.fsm.changeState(AI_STATE.None);
		else if (this.chackRange(this.target)) this.fsm.changeState(AI_STATE.Attack);
	}

	protected override onExitMove(): void {
		this.stand();
	}

	protected override onEnterAttack(): void {
		this.moveEngine.setRunning(false);
		// Zero makes the first blow fall on the first update, not one atkFre later.
		this.atkRunningTime = 0;
	}

	protected override onUpdateAttack(dt: number): void {
		this.atkRunningTime -= dt;
		if (this.atkRunningTime > 0) return;
		// Added, not set, so the overshoot counts: at -0.02 with atkFre 0.5, the next blow is due
		// in 0.48 s.
		this.atkRunningTime += this.atkFre;
		const { target } = this;
		if (!target?.isAlive()) this.fsm.changeState(AI_STATE.None);
		else if (this.chackRange(target)) this.entity.attack(target, this.atkFre);
		else this.fsm.changeState(AI_STATE.Move);
	}
}
