import { type Amount, BULLET_TRACK } from "../../../core";
import { Component, component, toLocal, toWorld, type Vec2 } from "../../../engine";
import type { Fire } from "../attack/Fire";
import { EntityRef } from "../entities/EntityRef";
import type { IEntity } from "../entities/IEntity";
import { EntityEvent } from "../entities/life";
import { FSM } from "../fsm/FSM";
import { StateCustom } from "../fsm/StateCustom";
import type { ITrack } from "./ITrack";
import { TrackFactory } from "./TrackFactory";

/** What happens to a bullet, told on its node. Listeners get the bullet. */
export const BulletEvent = { Run: "run", Bomb: "bomb", Remove: "Remove", Disapear: "Disapear" } as const;

export enum BulletState {
	None = 0,
	Run = 1,
	Bomb = 2,
	Disapear = 3,
	Remove = 4,
}

/** A shot on its way. It follows its target; when that falls, it flies on to where it stood. */
@component("Bullet")
export class Bullet extends Component {
	uid = -1;
	/** The effect where it strikes. */
	bombView = "";
	/** How far its blast reaches; 0 strikes the target alone. */
	range = 0;
	damage: Amount = "0";
	critical = false;
	/** Where its target was last seen. */
	targetLastPos: Readonly<Vec2> | null = null;
	trackType = BULLET_TRACK.Line;
	track: ITrack | null = null;
	/** Pixels per second. */
	speed = 0;

	private fireProxy: Fire | null = null;
	private fsm!: FSM;
	private readonly aim = new EntityRef();
	/** Whom it listens to: the target, even if that has become another fighter since. */
	private heard: IEntity | null = null;
	private readonly aimPoint = { x: 0, y: 0 };

	/** Who strikes when it arrives. */
	set delegate(fire: Fire | null) {
		this.fireProxy = fire;
	}

	get target(): IEntity | null {
		return this.aim.current;
	}

	set target(target: IEntity | null) {
		this.heard?.node.targetOff(this);
		this.heard = target;
		this.aim.current = target;
		target?.node.on(EntityEvent.Dead, this.onTargetLost, this);
		target?.node.on(EntityEvent.Remove, this.onTargetLost, this);
	}

	/** Where it should arrive, in the space that it flies in. Read it anew each time: the point is reused. */
	get targetPos(): Readonly<Vec2> {
		const target = this.target;
		if (!target) return this.targetLastPos ?? this.node;
		this.aimPoint.x = 0;
		this.aimPoint.y = 0;
		toWorld(target.body.node, this.aimPoint);
		return this.node.parent ? toLocal(this.node.parent, this.aimPoint) : this.aimPoint;
	}

	override onLoad(): void {
		const fsm = this.addComponent(FSM);
		fsm.init(this);
		fsm.addState(new StateCustom(this, BulletState.None));
		fsm.addState(new StateCustom(this, BulletState.Run, this.enterRun, null, this.exitRun));
		fsm.addState(new StateCustom(this, BulletState.Bomb, this.enterBomb));
		fsm.addState(new StateCustom(this, BulletState.Remove, this.enterRemove));
		fsm.addState(new StateCustom(this, BulletState.Disapear, () => this.emitEvent(BulletEvent.Disapear)));
		this.fsm = fsm;
	}

	override onDisable(): void {
		this.target = null;
		this.targetLastPos = null;
	}

	/** Starts. */
	run(): void {
		this.fsm.enterState(BulletState.Run);
	}

	/** It has arrived. */
	bomb(): void {
		this.fsm.changeState(BulletState.Bomb);
	}

	emitEvent(name: string): void {
		this.node.emit(name, this);
	}

	pause(): void {
		this.fsm.pause();
		this.track?.pause();
	}

	resume(): void {
		this.fsm.resume();
		this.track?.resume();
	}

	isAlive(): boolean {
		return this.fsm.isInState(BulletState.Run);
	}

	/** Has it taken away before it arrives. */
	kill(): void {
		this.emitEvent(BulletEvent.Remove);
	}

	private enterRun(): void {
		const track = TrackFactory.Instance.create(this.node, this.trackType);
		this.track = track;
		track.delegate = this;
		track.speed = this.speed;
		track.init();
		this.resume();
		this.emitEvent(BulletEvent.Run);
		track.setRunning(true);
	}

	private exitRun(): void {
		this.track?.setRunning(false);
	}

	private enterBomb(): void {
		this.emitEvent(BulletEvent.Bomb);
		this.fireProxy?.onBulletBomb(this);
		this.fsm.changeState(BulletState.Remove);
	}

	private enterRemove(): void {
		this.target = null;
		this.emitEvent(BulletEvent.Remove);
	}

	private onTargetLost(): void {
		const { x, y } = this.targetPos;
		this.targetLastPos = { x, y };
		this.target = null;
	}
}
