import { type Amount, AsyncQueue, NumberPlus } from "../../../core";
import { component } from "../../../engine";
import { MgrUser } from "../../../player";
import { Fire, field, fireVolley, type IEntity } from "../../fighters";
import { isReached } from "../time";

interface ShotPlan {
	/** 0 and below strike at once. */
	readonly bulletId: number;
	/** Seconds from volley to volley. */
	readonly interval: number;
	readonly duration: number;
	/** Of the hero's attack. */
	readonly damagePercent: Amount;
	/** Shots of a volley. */
	readonly repeatCount: number;
}

/** Shoots for one skill: a volley at a random enemy, again and again while the skill acts. */
@component("SkillBulletProxy")
export class SkillBulletProxy extends Fire {
	damagePercent: Amount = "0";
	interval = 0;
	duration = 0;
	repeatCount = 1;
	/** Since the last volley, and since the release. */
	runningTime = 0;
	runningTotalTime = 0;

	private _running = false;
	private readonly volley = new AsyncQueue();

	/** Begins, or begins anew. */
	appendFire(plan: ShotPlan): void {
		Object.assign(this, plan);
		this.runningTime = 0;
		this.runningTotalTime = 0;
		this._running = true;
	}

	/** Time passes, in seconds of the battle. */
	fixUpdate(dt: number): void {
		if (!this._running) return;
		this.runningTime += dt;
		this.runningTotalTime += dt;
		if (!isReached(this.runningTime, this.interval)) return;
		this.runningTime -= this.interval;
		this.doFire();
		if (isReached(this.runningTotalTime, this.duration)) this._running = false;
	}

	stop(): void {
		this._running = false;
		this.volley.clear();
		this.unscheduleAll();
	}

	override fire(target: IEntity): void {
		this.targetGroupId = target.groupId;
		const { owner } = this;
		if (!owner) return;
		const percent = NumberPlus.div(NumberPlus.mul(owner.damage, this.damagePercent), 100);
		const hit = owner.calcCriticalDamage(percent);
		const damage = MgrUser.Instance.calcSkillDamage(hit.damage);
		if (this.bulletId > 0) void this.fireBullet(target, damage, hit.critical);
		else this.hurt(target, damage, hit.critical, owner.getHurtEffect());
	}

	protected override get hurtSound(): string | undefined {
		return this.bulletId > 0 ? super.hurtSound : undefined;
	}

	private doFire(): void {
		const { hero } = field();
		const [target] = field().getRandomTarget();
		if (!hero || !target) return;
		this.owner = hero;
		const muzzle = hero.fireProxy.node.convertToWorldSpaceAR();
		const { x, y } = this.node.parent?.convertToNodeSpaceAR(muzzle) ?? muzzle;
		this.node.setPosition(x, y);
		fireVolley(this, this.volley, target, this.repeatCount, () => this.fire(target));
	}
}
