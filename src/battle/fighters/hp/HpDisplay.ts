import { AssetPool, ENEMY_TYPE, ENTITY_GROUP, NumberPlus } from "../../../core";
import {
	Component,
	component,
	Label,
	ProgressBar,
	type Sprite,
	type SpriteFrame,
	stopTweens,
	tween,
} from "../../../engine";
import { isSkyLow, LOW_SIDE, SIDE, TITLE_FOOT } from "../../sky";
import type { EnemyEntity } from "../entities/EnemyEntity";
import type { IEntity } from "../entities/IEntity";
import { EntityEvent } from "../entities/life";
import { belowTitle } from "./belowTitle";

const GAP = 20;
/** Bars stay so far below what lies above them. */
const BELOW = 14;

/** The HP bar of one fighter. It shows from the first wound on, and a trail tells how much the last blow took. */
@component("HpDisplay")
export class HpDisplay extends Component {
	/** The trail. */
	hpBarBg: Sprite | null = null;
	hpBarBgWidth = 0;
	/** Tells at a glance whose side a fighter is on. */
	heroFill: SpriteFrame | null = null;
	enemyFill: SpriteFrame | null = null;

	private hpBar: ProgressBar | null = null;
	private hpLabel: Label | null = null;
	private fighter: IEntity | null = null;

	get entity(): IEntity | null {
		return this.fighter;
	}

	set entity(entity: IEntity | null) {
		this.fighter?.node.targetOff(this);
		this.fighter = entity;
		if (!entity) return;
		entity.node.on(EntityEvent.HpChanged, this.onHpChanged, this);
		entity.node.on(EntityEvent.Dead, this.onDead, this);
		entity.node.on(EntityEvent.Remove, this.onRemove, this);
		entity.node.on("position-changed", this.follow, this);
	}

	override onLoad(): void {
		this.hpBar = this.getComponent(ProgressBar);
		this.hpLabel = this.getComponentInChildren(Label);
		this.hpBarBgWidth = this.hpBarBg?.node.width ?? 0;
	}

	override onEnable(): void {
		const { fighter, node } = this;
		if (!fighter) return;
		node.opacity = (fighter as EnemyEntity).enemyType === ENEMY_TYPE.House ? 255 : 0;
		const filling = this.hpBar?.barSprite;
		if (filling) filling.spriteFrame = fighter.groupId === ENTITY_GROUP.Enemy ? this.enemyFill : this.heroFill;
		const share = this.show(fighter.hp);
		if (this.hpBarBg) {
			stopTweens(this.hpBarBg.node);
			this.hpBarBg.node.width = this.hpBarBgWidth * share;
		}
		const body = fighter.body.node;
		const y = fighter.node.y + body.y + body.height / 2 + GAP;
		// The bar of a boss is so wide that it would reach below the buttons.
		const foot = isSkyLow() ? LOW_SIDE.foot : fighter.isBoss ? SIDE.foot : TITLE_FOOT;
		node.setPosition(fighter.node.x, belowTitle(y, foot + BELOW));
	}

	override onDisable(): void {
		this.entity = null;
	}

	private follow(): void {
		if (this.fighter) this.node.x = this.fighter.node.x;
	}

	private onHpChanged(_entity: IEntity, hp: string): void {
		this.node.opacity = 255;
		const share = this.show(hp);
		const trail = this.hpBarBg?.node;
		if (!trail) return;
		stopTweens(trail);
		void tween(trail)
			.wait(0.06)
			.to(0.18, { width: this.hpBarBgWidth * share }, { easing: "sineIn" })
			.start();
	}

	private onDead(): void {
		this.node.opacity = 0;
		if (this.hpBarBg) stopTweens(this.hpBarBg.node);
	}

	private onRemove(): void {
		AssetPool.Instance.put(this);
	}

	/** Answers what share of its HP the fighter has. */
	private show(hp: string): number {
		const share = NumberPlus.percent(hp, this.fighter!.maxHp);
		if (this.hpBar) this.hpBar.progress = share;
		if (this.hpLabel) this.hpLabel.string = NumberPlus.format(hp);
		return share;
	}
}
