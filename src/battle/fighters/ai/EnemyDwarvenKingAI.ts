import { GameConst } from "../../../core";
import { component } from "../../../engine";
import { EnemyAI } from "./EnemyAI";
import { AI_STATE } from "./IAi";

/** Takes blows for a while before he takes his opponent seriously, and then strikes for as long as he can reach him. */
@component("EnemyDwarvenKingAI")
export class EnemyDwarvenKingAI extends EnemyAI {
	/** Seconds since his last bout ended. */
	delayAtkTime = 0;

	private get isPatient(): boolean {
		return this.delayAtkTime < GameConst.DWARVENKING_ATTACK_CD;
	}

	override startup(): void {
		this.delayAtkTime = 0;
		super.startup();
	}

	protected override onUpdateIdle(dt: number): void {
		this.delayAtkTime += dt;
		if (!this.target?.isAlive()) this.fsm.changeState(AI_STATE.None);
		else if (!this.chackRange(this.target)) this.fsm.changeState(AI_STATE.Move);
		else if (!this.isPatient) this.fsm.changeState(AI_STATE.Attack);
	}

	protected override onUpdateMove(dt: number): void {
		this.delayAtkTime += dt;
		if (!this.target?.isAlive()) this.fsm.changeState(AI_STATE.None);
		else if (this.chackRange(this.target)) this.fsm.changeState(this.isPatient ? AI_STATE.Idle : AI_STATE.Attack);
	}

	protected override onExitAttack(): void {
		this.delayAtkTime = 0;
	}
}
