import { type Amount, AsyncQueue, type ENTITY_GROUP, NumberPlus, Utils } from "../../../core";
import { Component, type Found, type Size, Skeleton, type Vec2 } from "../../../engine";
import { neighbours } from "../../neighbours";
import { IAi } from "../ai/IAi";
import { type Attacker, type DamageModifier, Fire, type Hit } from "../attack/Fire";
import { fireVolley } from "../attack/fireVolley";
import { battlefield } from "../battlefield";
import { FSM } from "../fsm/FSM";
import { StateCustom } from "../fsm/StateCustom";
import { HpMgr } from "../hp/HpMgr";
import { IMove } from "../move/IMove";
import { IEntityView } from "../views/IEntityView";
import { EntityBody } from "./EntityBody";
import { IEntityRuningComs } from "./IEntityRuningComs";
import { EntityEvent, EntityState } from "./life";

/**
 * A fighter: its strength, its life, and the parts of its prefab that walk, think, strike and show it.
 *
 * Fighters are pooled. A node that left the field comes back as somebody else with another `uid`, so whoever remembers a
 * fighter over time does it with an `EntityRef`.
 */
export abstract class IEntity extends Component implements Attacker {
	/** Unique among all fighters and shots of a game. */
	uid = -1;
	/** The row of its kind's table. */
	cfgId = -1;
	groupId!: ENTITY_GROUP;
	maxHp = "0";
	damage: Amount = "0";
	/** Percent. */
	criticalChange = 0;
	/** What a critical hit deals, in percent of an ordinary one. */
	criticalDamge: Amount = "100";

	// The parts of its prefab. Every fighter has them all, even if it never walks or strikes.
	moveEngine!: Found<IMove>;
	view!: Found<IEntityView>;
	fireProxy!: Found<Fire>;
	body!: Found<EntityBody>;
	ai!: Found<IAi>;
	runningComs: readonly IEntityRuningComs[] = [];
	/** Killed by the game itself, not by a blow. */
	suicide = false;
	/** The hit box as it was drawn, before any scale. */
	bodySize: Size = { width: 0, height: 0 };
	deadtDuration = 0;
	dispearDuration = 0;
	/** Shots of a volley that are still to come. */
	readonly repeatQueue = new AsyncQueue();

	protected fsm: FSM | null = null;
	private _hp = "0";

	/** Always between 0 and `maxHp`. */
	get hp(): string {
		return this._hp;
	}

	set hp(value: Amount) {
		let hp = String(value);
		if (NumberPlus.compare(hp, this.maxHp)) hp = this.maxHp;
		if (NumberPlus.compare("0", hp)) hp = "0";
		const old = this._hp;
		if (hp === old) return;
		this._hp = hp;
		this.emitEntityEvent(EntityEvent.HpChanged, hp, old);
		this.onHpChanged(hp, old);
	}

	/** Gets the boss bonus of those who strike it. */
	get isBoss(): boolean {
		return false;
	}

	override onLoad(): void {
		this.moveEngine = this.getComponent(IMove)!;
		this.view = this.getComponentInChildren(IEntityView)!;
		this.fireProxy = this.getComponentInChildren(Fire)!;
		this.body = this.getComponentInChildren(EntityBody)!;
		this.ai = this.getComponent(IAi)!;
		this.runningComs = this.getComponents(IEntityRuningComs);
		this.fireProxy.owner = this;
		this.ai.entity = this;
		this.takeMeasure();
		this.buildStates();
	}

	/** Enters the fight. */
	born(position: Readonly<Vec2>, hp: Amount, damage: Amount, bulletId: number): void {
		this._hp = String(hp);
		this.maxHp = neighbours.debug.isMiao ? "0" : this._hp;
		this.damage = damage;
		this.fireProxy.bulletId = bulletId;
		this.suicide = false;
		this.node.setPosition(position.x, position.y);
		this.node.zIndex = -position.y;
		this.run();
	}

	/** Back to before it was born. */
	reset(): void {
		this.repeatQueue.clear();
		this.fsm?.enterState(EntityState.None);
	}

	clear(): void {
		this.moveEngine.clear();
		this.reset();
	}

	run(): void {
		this.fsm?.enterState(EntityState.Run);
	}

	/** Falls at the next tick of its life. */
	dead(): void {
		if (!this.fsm?.isInState(EntityState.Dead)) this.fsm?.changeNextState(EntityState.Dead);
	}

	/** Falls at once, with no blow shown. Who is falling already is left in peace. */
	kill(): void {
		if (!this.isAlive()) return;
		this.hp = "0";
		this.suicide = true;
		this.fsm?.changeState(EntityState.Dead);
	}

	remove(): void {
		this.node.emit("remove", this);
	}

	/**
	 * Takes damage. Who has no HP left takes none, and when the fight is decided everybody keeps the last one. The hero's own
	 * blows are shown larger.
	 */
	decHp(damage: Amount, isCritical = false, isHeros = false): void {
		const taken = neighbours.debug.isWudi ? "0" : damage;
		if (this._hp === "0") return;
		const least = battlefield.current?.isDecided ? "1" : "0";
		this.hp = NumberPlus.compare(taken, this._hp) ? least : NumberPlus.sub(this._hp, taken);
		this.emitEntityEvent(EntityEvent.Hurt, this._hp, taken);
		if (this._hp === "0") this.dead();
		HpMgr.addHpDamage(this.body.node, taken, isCritical, this, isHeros);
	}

	isAlive(): boolean {
		return this.fsm?.curr?.id === EntityState.Run;
	}

	/** Fallen, and gone from sight. */
	get hasVanished(): boolean {
		return (this.fsm?.curr?.id ?? EntityState.None) >= EntityState.Disapear;
	}

	/** One blow or shot, with the clip squeezed into `interval` seconds. */
	attack(target: IEntity, interval = 1): void {
		this.view.playAttack(interval);
		this.fireProxy.fire(target);
	}

	/** Several shots close behind each other, in one movement. */
	repeatAttack(target: IEntity, shots: number, interval: number, modifier?: DamageModifier): void {
		this.view.playAttack(interval);
		fireVolley(this, this.repeatQueue, target, shots, () => this.fireProxy.fire(target, modifier));
	}

	clearRepeatQueue(): void {
		this.repeatQueue.clear();
	}

	/** Throws the dice for a critical hit. A chance of c percent hits c + 1 times in a hundred. */
	calcCriticalDamage(damage: Amount): Hit {
		return rollCritical(damage, this.criticalChange, this.criticalDamge);
	}

	emitEntityEvent(name: string, ...args: unknown[]): void {
		this.node.emit(name, this, ...args);
	}

	setViewScale(scale: number): void {
		this.view.setViewScale(scale);
		this.body.node.setContentSize(this.bodySize.width * scale, this.bodySize.height * scale);
	}

	pause(): void {
		this.moveEngine.pause();
		this.view.pause();
		this.ai.pause();
		this.fsm?.pause();
		this.repeatQueue.enable = false;
	}

	resume(): void {
		this.moveEngine.resume();
		this.view.resume();
		this.ai.resume();
		this.fsm?.resume();
		this.repeatQueue.enable = true;
	}

	protected onActive(): void {}
	protected onDead(): void {}
	protected onRemove(): void {}
	protected onHpChanged(_hp: string, _old: string): void {}

	/** The effect that its blows leave on whom they hit; "" for the usual one. */
	getHurtEffect(): string {
		return "";
	}

	/** Its size on the field is that of its figure; who has none keeps the size that its prefab gives. */
	private takeMeasure(): void {
		const box = this.view.getComponent(Skeleton)?.skeletonData?.box;
		if (box) {
			this.node.setContentSize(box.width, box.height);
			this.node.setAnchor(0.5, -box.y / box.height); // it stands on its feet
			this.body.fit(box);
			// Shots start in front of the breast.
			this.fireProxy.node.setPosition(this.body.node.width / 2, this.body.node.y);
		}
		this.bodySize = { width: this.body.node.width, height: this.body.node.height };
	}

	private buildStates(): void {
		const fsm = this.addComponent(FSM);
		fsm.init(this);
		fsm.addState(new StateCustom(this, EntityState.None));
		fsm.addState(new StateCustom(this, EntityState.Run, this.enterRun, this.updateRun));
		fsm.addState(new StateCustom(this, EntityState.Dead, this.enterDead, this.updateDead));
		fsm.addState(new StateCustom(this, EntityState.Disapear, this.enterDisapear, this.updateDisapear));
		fsm.addState(new StateCustom(this, EntityState.Remove, this.enterRemove));
		fsm.setRunning(true);
		this.fsm = fsm;
	}

	private enterRun(): void {
		this.onActive();
		this.view.playMove();
		for (const part of this.runningComs) part.enterRun?.();
	}

	private updateRun(dt: number): void {
		for (const part of this.runningComs) part.updateRun?.(dt);
	}

	private enterDead(): void {
		this.moveEngine.setRunning(false);
		this.emitEntityEvent(EntityEvent.Dead);
		// Its death may have ended the wave, and the field was cleared and filled anew: then this is somebody else already.
		if (!this.fsm!.isInState(EntityState.Dead)) return;
		this.repeatQueue.clear();
		this.onDead();
		this.deadtDuration = this.view.playDead();
	}

	private updateDead(): void {
		if (this.fsm!.timeElapsed > this.deadtDuration) this.fsm!.changeState(EntityState.Disapear);
	}

	private enterDisapear(): void {
		this.emitEntityEvent(EntityEvent.Disapear);
		this.dispearDuration = this.view.playDisapear();
	}

	private updateDisapear(): void {
		if (this.fsm!.timeElapsed > this.dispearDuration) this.fsm!.changeState(EntityState.Remove);
	}

	private enterRemove(): void {
		this.onRemove();
		this.emitEntityEvent(EntityEvent.Remove);
	}
}

/** The same dice for everybody; `chance` and `power` in percent. */
export function rollCritical(damage: Amount, chance: number, power: Amount): Hit {
	const critical = chance >= 100 || Utils.randomInt(100) <= chance;
	return { damage: critical ? NumberPlus.div(NumberPlus.mul(damage, power), 100) : damage, critical };
}
