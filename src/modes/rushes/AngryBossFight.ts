import { BATTLE_STATE, EntityEvent, type IEntity, showEffect } from "../../battle";
import type { EnemyEntity } from "../../battle/fighters";
import { type Amount, AudioPlayer, NumberPlus } from "../../core";
import { type EventName, globalEvents, type Vec2 } from "../../engine";
import { TimedFight } from "./TimedFight";

/** A fight against a boss who counts the blows. The more he has taken, the angrier he gets, and the harder he strikes. */
export abstract class AngryBossFight extends TimedFight {
	/** All that he took in this fight. */
	totalDamage: Amount = "0";
	boss: EnemyEntity | null = null;

	/** Tells of a blow when it has been counted. */
	protected abstract readonly blowEvent: EventName<[damage: Amount]>;
	/** Tells that he has got angrier. */
	protected abstract readonly angerEvent: EventName<[]>;

	/** Lets him be as angry as the damage so far makes him. Answers whether that is more than before. */
	protected abstract getAngrier(): boolean;
	/** His strength at his present anger. */
	protected abstract strengthOf(boss: IEntity): { readonly hp: Amount; readonly damage: Amount };

	override enter(): void {
		globalEvents.on(this.angerEvent, this.strengthenBoss, this);
		this.totalDamage = "0";
		super.enter();
	}

	override bornEnemy(enemy: EnemyEntity, position: Vec2, bulletId: number): void {
		const { hp, damage } = this.strengthOf(enemy);
		enemy.born(position, hp, damage, bulletId);
		this.boss = enemy;
		enemy.node.on(EntityEvent.Hurt, this.countBlow, this);
		enemy.node.once(EntityEvent.Remove, () => this.forgetBoss(), this);
	}

	private countBlow(_boss: IEntity, _hp: string, damage: Amount): void {
		if (this.state !== BATTLE_STATE.Battle) return;
		this.totalDamage = NumberPlus.add(this.totalDamage, damage);
		if (this.getAngrier()) globalEvents.emit(this.angerEvent);
		globalEvents.emit(this.blowEvent, damage);
	}

	/** One sees and hears that he is angry. */
	private strengthenBoss(): void {
		const { boss } = this;
		if (!boss) return;
		const { damage } = this.strengthOf(boss);
		if (damage === boss.damage) return;
		boss.damage = damage;
		void showEffect("explosion1", boss.node.convertToWorldSpaceAR({ x: 0, y: 20 }), { scale: 1.4 });
		void AudioPlayer.Instance.playEffect("Audios/rumble");
	}

	private forgetBoss(): void {
		this.boss?.node.targetOff(this);
		this.boss = null;
	}
}
