import { ENEMY_TYPE, Utils } from "../../../core";
import { component, type Node } from "../../../engine";
import { battlefield } from "../battlefield";
import type { EnemyEntity } from "../entities/EnemyEntity";
import { EntityEvent } from "../entities/life";
import { EnemyAIRunAway } from "./EnemyAIRunAway";
import { AI_EVENT, AI_STATE, IAi } from "./IAi";

const CHECK_PAUSE = 0.06;

/** Walks to the nearest enemy on screen, strikes until it falls, and takes the next. */
@component("HeroAi")
export class HeroAi extends IAi {
	/** Chances in percent. One throw of the dice decides both, so only a chance above the triple shot's counts. */
	doubleShot = 0;
	tripleShot = 0;
	/** Seconds until it looks again how far the target is. */
	checkFre = CHECK_PAUSE;
	/** The target runs away, and the hero keeps up with it. */
	attackFollow = false;
	/** Where that target was when the hero last moved with it. */
	readonly followPosition = { x: 0, y: 0 };

	/** The node whose death it listens for. */
	private watched: Node | null = null;

	/** It freezes as it is: the hero will rise again. */
	override dead(): void {
		this.fsm.setRunning(false);
	}

	protected override onEnterNone(): void {
		this.fsm.setRunning(false);
		this.moveEngine.setRunning(false);
	}

	protected override onEnterIdle(): void {
		this.stand();
		this.node.emit(AI_EVENT.EnterIdle);
	}

	protected override onUpdateIdle(): void {
		this.pickTarget();
		this.fsm.changeState(this.chackRange(this.target) ? AI_STATE.Attack : AI_STATE.Move);
	}

	protected override onExitIdle(): void {
		this.node.emit(AI_EVENT.ExitIdle);
	}

	protected override onEnterMove(): void {
		this.walk(this.sideOfTarget());
		this.checkFre = CHECK_PAUSE;
		this.node.emit(AI_EVENT.EnterMove);
	}

	protected override onUpdateMove(dt: number): void {
		if (!this.target) this.pickTarget();
		this.checkFre -= dt;
		if (this.checkFre >= 0) return;
		this.checkFre = CHECK_PAUSE;
		const target = this.targetPos;
		if (target && Math.abs(target.x - this.node.x) <= this.atkRange) this.fsm.changeState(AI_STATE.Attack);
	}

	protected override onExitMove(): void {
		this.stand();
		this.node.emit(AI_EVENT.ExitMove);
	}

	protected override onEnterAttack(): void {
		this.atkRunningTime = 0;
		this.moveEngine.setRunning(false);
		this.node.emit(AI_EVENT.EnterAttack);
		this.watchTarget();
		this.beginFollow();
	}

	protected override onUpdateAttack(dt: number): void {
		this.atkRunningTime -= dt;
		if (this.atkRunningTime <= 0) this.strike();
		if (this.fsm.curr?.id === AI_STATE.Attack) this.keepUp();
	}

	protected override onExitAttack(): void {
		this.entity.clearRepeatQueue();
		this.unwatch();
		this.node.emit(AI_EVENT.ExitAttack);
	}

	private strike(): void {
		this.atkRunningTime += this.atkFre;
		const { target } = this;
		if (!target?.isAlive()) {
			this.fsm.changeState(AI_STATE.Idle);
			return;
		}
		if (!this.chackRange(target)) {
			this.atkRunningTime = 0;
			this.fsm.changeState(AI_STATE.Idle);
			return;
		}
		this.entity.repeatAttack(target, this.rollShots(), this.atkFre);
		// Houses don't fight back: whoever comes out of them is more urgent.
		if ((target as EnemyEntity).enemyType === ENEMY_TYPE.House) this.pickTarget();
		if (this.target !== target) this.beginFollow();
	}

	private rollShots(): number {
		const roll = Utils.randomInt(100);
		if (roll < this.tripleShot) return 3;
		return roll < this.doubleShot ? 2 : 1;
	}

	private pickTarget(): void {
		this.target = battlefield.current?.getNearEnemys(this.node);
	}

	private watchTarget(): void {
		this.unwatch();
		this.watched = this.target?.node ?? null;
		this.watched?.once(EntityEvent.Dead, this.onTargetDead, this);
	}

	private unwatch(): void {
		this.watched?.targetOff(this);
		this.watched = null;
	}

	private onTargetDead(): void {
		if (this.fsm.curr?.id !== AI_STATE.Attack) return;
		this.pickTarget();
		if (!this.target) {
			this.fsm.changeState(AI_STATE.Idle);
			return;
		}
		this.watchTarget();
		this.beginFollow();
	}

	/** From here on it moves with a target that runs away, and stays where it is for any other. */
	private beginFollow(): void {
		const { target, followPosition } = this;
		this.attackFollow = target?.ai instanceof EnemyAIRunAway;
		followPosition.x = target?.node.x ?? 0;
		followPosition.y = target?.node.y ?? 0;
	}

	/** Moves as far as a target that runs away. */
	private keepUp(): void {
		const { target, followPosition } = this;
		if (!this.attackFollow || !target) return;
		this.node.x += target.node.x - followPosition.x;
		followPosition.x = target.node.x;
		followPosition.y = target.node.y;
	}
}
