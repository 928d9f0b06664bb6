import { Component, type Found, type Vec2 } from "../../../engine";
import { EntityRef } from "../entities/EntityRef";
import type { IEntity } from "../entities/IEntity";
import { EntityEvent } from "../entities/life";
import { FSM } from "../fsm/FSM";
import { StateCustom } from "../fsm/StateCustom";
import { IMove } from "../move/IMove";
import { EntityDir } from "../views/IEntityView";

export enum AI_STATE {
	None = 0,
	Idle = 1,
	Move = 2,
	Attack = 3,
	/** Only for helpers: the blow is done, the farewell is to come. */
	Delay = 4,
}

/** What an AI is up to, told on its node. Followers do the same. */
export const AI_EVENT = {
	EnterIdle: "enter-idle",
	EnterMove: "enter-move",
	EnterAttack: "enter-attack",
	ExitIdle: "exit-idle",
	ExitMove: "exit-move",
	ExitAttack: "exit-attack",
} as const;

/** Decides what the fighter on its node does, 30 times a second. Kinds fill in what they do in each state. */
export abstract class IAi extends Component {
	/** Set by the fighter itself. */
	entity!: Found<IEntity>;
	moveEngine!: Found<IMove>;
	fsm!: Found<FSM>;
	/** Pixels between the bodies. */
	atkRange = 0;
	/** Seconds between attacks. */
	atkFre = 0;
	/** Seconds to the next attack. */
	atkRunningTime = 0;

	private readonly aim = new EntityRef();
	private paused = false;

	/** Whom it attacks; null also when that one has left the field. */
	get target(): IEntity | null {
		return this.aim.current;
	}

	set target(target: IEntity | null | undefined) {
		this.aim.current = target;
	}

	get targetPos(): Readonly<Vec2> | null {
		return this.target?.node ?? null;
	}

	get isPause(): boolean {
		return this.paused;
	}

	override onLoad(): void {
		this.moveEngine = this.getComponent(IMove)!;
		this.node.on(EntityEvent.Dead, () => this.dead(), this);
		const fsm = this.addComponent(FSM);
		fsm.init(this);
		fsm.addState(new StateCustom(this, AI_STATE.None, this.onEnterNone));
		fsm.addState(new StateCustom(this, AI_STATE.Idle, this.onEnterIdle, this.onUpdateIdle, this.onExitIdle));
		fsm.addState(new StateCustom(this, AI_STATE.Move, this.onEnterMove, this.onUpdateMove, this.onExitMove));
		fsm.addState(new StateCustom(this, AI_STATE.Attack, this.onEnterAttack, this.onUpdateAttack, this.onExitAttack));
		this.fsm = fsm;
	}

	override onEnable(): void {
		this.fsm.enterState(AI_STATE.None);
	}

	/** Begins, or begins anew. Who has fallen stays down. */
	startup(): void {
		if (!this.entity.isAlive()) return;
		this.fsm.setRunning(true);
		this.fsm.enterState(AI_STATE.Idle);
	}

	dead(): void {
		this.fsm.setRunning(false);
		this.fsm.changeState(AI_STATE.None);
	}

	revive(): void {
		this.fsm.setRunning(true);
	}

	pause(): void {
		this.paused = true;
		this.fsm.pause();
	}

	resume(): void {
		this.paused = false;
		this.fsm.resume();
	}

	/** Whether it fights, or is about to. */
	attackEnable(): boolean {
		return this.fsm.isInState(AI_STATE.Attack);
	}

	/** Whether a living fighter is close enough to strike, whatever the height. */
	chackRange(target: IEntity | null): boolean {
		if (!target?.isAlive()) return false;
		return Math.abs(target.node.x - this.node.x) <= this.reachOf(target);
	}

	/** The same with the height. */
	changeRealRange(target: IEntity | null): boolean {
		if (!target?.isAlive()) return false;
		return Math.hypot(target.node.x - this.node.x, target.node.y - this.node.y) <= this.reachOf(target);
	}

	getEntity(): IEntity {
		return this.entity;
	}

	protected onEnterNone(): void {}
	protected onEnterIdle(): void {}
	protected onUpdateIdle(_dt: number): void {}
	protected onExitIdle(): void {}
	protected onEnterMove(): void {}
	protected onUpdateMove(_dt: number): void {}
	protected onExitMove(): void {}
	protected onEnterAttack(): void {}
	protected onUpdateAttack(_dt: number): void {}
	protected onExitAttack(): void {}

	/** Looks to one side and walks there. */
	protected walk(dir: EntityDir): void {
		this.moveEngine.head(dir, 0);
		this.entity.view.setDir(dir);
		this.entity.view.playMove();
		this.moveEngine.setRunning(true);
	}

	/** Stands still. */
	protected stand(): void {
		this.entity.view.playIdle();
		this.moveEngine.setRunning(false);
	}

	/** The side on which the target is; right when there is none. */
	protected sideOfTarget(): EntityDir {
		const target = this.targetPos;
		return target && target.x < this.node.x ? EntityDir.Left : EntityDir.Right;
	}

	private reachOf(target: IEntity): number {
		return this.atkRange + (this.entity.body.node.width + target.body.node.width) / 2;
	}
}
