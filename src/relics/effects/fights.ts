import { BattleWorld, type EnemyEntity, showEffect } from "../../battle";
import { ENEMY_TYPE, ENTITY_GROUP, GlobalEvent, NumberPlus, QUEST_ACTIVE_ID, Utils } from "../../core";
import { component, globalEvents } from "../../engine";
import { EnemyCfg } from "../../tables";
import { MgrRelic } from "../MgrRelic";
import { IRelic } from "./IRelic";

/*
 * What changes the course of a fight.
 */

/** Enemies walk `value` percent slower while so many partners of a kind are along. */
@component("Relic0003")
export class Relic0003 extends IRelic {
	protected override listen(): void {
		globalEvents.on(GlobalEvent.PartnerEquipedChange, this.recalc, this);
	}

	protected override work(): void {
		this.slowDown(this.hasCompany ? 1 - Number(this.value) / 100 : 1);
	}

	protected override rest(): void {
		super.rest();
		this.slowDown(1);
	}

	/** Those who are there already, and all who will come. */
	private slowDown(factor: number): void {
		const relics = MgrRelic.Instance;
		relics.enemySpeedAddation = factor;
		for (const enemy of BattleWorld.Instance.enemys) {
			enemy.moveEngine.speed = relics.applyEnemySpeed(EnemyCfg.Instance.get(enemy.cfgId)!.speed);
		}
	}
}

/** Hears of every enemy that falls. */
abstract class FallenEffect extends IRelic {
	protected override listen(): void {
		globalEvents.on(GlobalEvent.QuestCommit, this.onDeed, this);
	}

	protected abstract onFall(): void;

	private onDeed(deed: QUEST_ACTIVE_ID): void {
		if (deed === QUEST_ACTIVE_ID.DefeatEnemy) this.onFall();
	}
}

/** Every enemy that falls gives the hero `value` percent of his health back. */
@component("Relic0006")
export class Relic0006 extends FallenEffect {
	protected override onFall(): void {
		const { hero } = BattleWorld.Instance;
		if (!hero.isAlive()) return;
		hero.hp = NumberPlus.add(hero.hp, NumberPlus.div(NumberPlus.mul(hero.maxHp, this.value), 100));
	}
}

/** Every so many enemies that fall, all others on the screen are hit for `value` percent of the hero's attack. */
@component("Relic0012")
export class Relic0012 extends FallenEffect {
	private fallen = 0;

	protected override onFall(): void {
		this.fallen = (this.fallen + 1) % this.param(0);
		if (this.fallen > 0) return;
		const world = BattleWorld.Instance;
		const damage = NumberPlus.div(NumberPlus.mul(world.hero.damage, this.value), 100);
		for (const enemy of world.getScreenTargets(ENTITY_GROUP.Enemy)) {
			enemy.view.playHit();
			enemy.decHp(damage);
			void showEffect("explosion1", enemy.body.node.convertToWorldSpaceAR(), { scale: 0.6 });
		}
	}
}

const LOOK_PAUSE = 0.1;

/** Does something to every boss that appears, once. */
abstract class BossEffect extends IRelic {
	/** Numbers of fighters only rise. */
	private lastSeen = 0;

	protected abstract onBoss(boss: EnemyEntity): void;

	protected override work(): void {
		this.schedule(this.lookOut, LOOK_PAUSE);
	}

	protected override rest(): void {
		super.rest();
		this.unschedule(this.lookOut);
	}

	private lookOut(): void {
		for (const enemy of BattleWorld.Instance.enemys) {
			if (enemy.uid <= this.lastSeen) continue;
			this.lastSeen = enemy.uid;
			if (enemy.enemyType === ENEMY_TYPE.Boss || enemy.enemyType === ENEMY_TYPE.Boss2) this.onBoss(enemy);
		}
	}
}

/** Bosses arrive with `value` percent of their health gone. */
@component("Relic0016")
export class Relic0016 extends BossEffect {
	protected override onBoss(boss: EnemyEntity): void {
		boss.hp = NumberPlus.sub(boss.hp, NumberPlus.div(NumberPlus.mul(boss.maxHp, this.value), 100));
	}
}

/** When a boss appears, all cards are ready at once, with a chance of `value` percent. */
@component("Relic0018")
export class Relic0018 extends BossEffect {
	protected override onBoss(): void {
		if (Utils.random(100) < Number(this.value)) BattleWorld.Instance.skillCtrl.resetSkillCd();
	}
}
