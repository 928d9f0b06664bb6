import { type Amount, ENTITY_GROUP, Utils } from "../../../core";
import { Component, component, type Vec2 } from "../../../engine";
import { MgrUser } from "../../../player";
import { BulletCfg } from "../../../tables";
import { battlefield } from "../battlefield";
import type { Bullet } from "../bullets/Bullet";
import type { IEntity } from "../entities/IEntity";
import { playSound } from "./playSound";
import { showEffect } from "./showEffect";

/** What a blow deals. */
export interface Hit {
	damage: Amount;
	critical: boolean;
}

export type DamageModifier = (damage: Amount) => Amount;

/** Who strikes: a fighter, or a skill with a fire proxy of its own. */
export interface Attacker {
	readonly groupId: ENTITY_GROUP;
	readonly damage: Amount;
	calcCriticalDamage(damage: Amount): Hit;
	/** The effect that its blows leave on whom they hit; "" for the usual one. */
	getHurtEffect(): string;
}

const USUAL_EFFECT = "normal_attack";
const USUAL_SOUND = "hurt";
const CRITICAL_EFFECT_SCALE = 1.1;
/** In a crowd the hero is struck all the time: his face stays in sight. */
const HERO_EFFECT_SCALE = 0.55;

/** Works out what an attack deals, and strikes: at once, or with a bullet that starts at this node. */
@component("Fire")
export class Fire extends Component {
	owner: Attacker | null = null;
	/** The side that was attacked last; blasts hit this side. */
	targetGroupId = ENTITY_GROUP.Enemy;
	/** 0 for those who strike with what they hold. */
	bulletId = 0;

	/** One attack. The modifier has the last word on the damage. */
	fire(target: IEntity, modifier?: DamageModifier): void {
		const { owner } = this;
		if (!owner) return;
		this.targetGroupId = target.groupId;
		const hit = owner.calcCriticalDamage(owner.damage);
		let damage = withSideBonus(hit.damage, owner.groupId);
		if (modifier) damage = modifier(damage);
		if (this.bulletId > 0) void this.fireBullet(target, damage, hit.critical);
		else this.hurt(target, damage, hit.critical, owner.getHurtEffect());
	}

	async fireBullet(target: IEntity, damage: Amount, critical: boolean): Promise<void> {
		const row = BulletCfg.Instance.get(this.bulletId);
		const { uid } = target;
		const bullet = await battlefield.current?.createBullet(this.bulletId, this.node.convertToWorldSpaceAR(ORIGIN));
		if (!row || !bullet) return;
		bullet.delegate = this;
		bullet.damage = damage;
		bullet.critical = critical;
		bullet.node.scale = row.multi;
		bullet.target = target.uid === uid ? target : null;
		bullet.run();
		this.playSound(row.fireSound);
	}

	/** A bullet has arrived. */
	onBulletBomb(bullet: Bullet): void {
		const { range, damage, critical, bombView, target } = bullet;
		if (range > 0) this.explode(bullet.node, this.targetGroupId, range, damage, critical, bombView);
		else this.hurt(target, damage, critical, bombView);
	}

	/** Strikes everybody of a side around a point. */
	explode(
		point: Readonly<Vec2>,
		group: ENTITY_GROUP,
		radius: number,
		damage: Amount,
		critical: boolean,
		effect: string,
	): void {
		const targets = battlefield.current?.getRangTragets(point, radius, group) ?? [];
		for (const target of targets) this.hurt(target, damage, critical, effect);
	}

	/** One blow that lands. The dead feel nothing. */
	hurt(target: IEntity | null, damage: Amount, critical: boolean, effect: string): void {
		if (!target?.isAlive()) return;
		target.view.playHit();
		const dealt = target.isBoss ? MgrUser.Instance.calcBossDamage(damage) : damage;
		this.playHurtEffect(target, effect, critical ? CRITICAL_EFFECT_SCALE : 1);
		target.decHp(dealt, critical, this.owner?.groupId === ENTITY_GROUP.HERO);
		this.playSound(this.hurtSound);
	}

	playHurtEffect(target: IEntity, effect: string, scale = 1): void {
		const place = target.body.node.convertToWorldSpaceAR(ORIGIN);
		const share = target.groupId === ENTITY_GROUP.HERO ? HERO_EFFECT_SCALE : 1;
		void showEffect(effect || USUAL_EFFECT, place, { angle: Utils.randomRange(0, 181), scale: scale * share });
	}

	/** What is heard where it strikes. */
	protected get hurtSound(): string | undefined {
		return this.bulletId > 0 ? BulletCfg.Instance.get(this.bulletId)?.hurtSound : USUAL_SOUND;
	}

	playSound(name: string | undefined): void {
		playSound(name);
	}
}

const ORIGIN: Readonly<Vec2> = { x: 0, y: 0 };

function withSideBonus(damage: Amount, group: ENTITY_GROUP): Amount {
	if (group === ENTITY_GROUP.HERO) return MgrUser.Instance.calcNormalDamage(damage);
	if (group === ENTITY_GROUP.Enemy) return MgrUser.Instance.calcEnemyDamage(damage);
	return damage;
}
