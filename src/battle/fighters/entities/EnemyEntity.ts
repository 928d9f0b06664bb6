import { type Amount, ENEMY_TYPE } from "../../../core";
import { component, type Vec2 } from "../../../engine";
import { EnemyCfg } from "../../../tables";
import { IEntity } from "./IEntity";

/** An enemy of any size, or a house that enemies come out of. */
@component("EnemyEntity")
export class EnemyEntity extends IEntity {
	/** The coins that its death is worth; the battle mode says. */
	gold: Amount = "0";
	enemyType = ENEMY_TYPE.Normal;

	/** Everything out of the ordinary, houses too. */
	override get isBoss(): boolean {
		return this.enemyType !== ENEMY_TYPE.Normal;
	}

	override getHurtEffect(): string {
		return EnemyCfg.Instance.get(this.cfgId)?.hurtEffect ?? "";
	}

	/** Who has fallen doesn't hide the hero, who runs on over the same ground. */
	protected override onDead(): void {
		this.node.zIndex--;
	}
}

/** Feels every blow and never falls. */
@component("EnemyInvincibleEntity")
export class EnemyInvincibleEntity extends EnemyEntity {
	override get hp(): string {
		return super.hp;
	}

	override set hp(_value: Amount) {}
}

/** An enemy that fights with nothing but its own hands. */
@component("EnemyNormalAttackEntity")
export class EnemyNormalAttackEntity extends EnemyEntity {
	override born(position: Readonly<Vec2>, hp: Amount, damage: Amount): void {
		super.born(position, hp, damage, 0);
	}
}
