import { type Amount, AsyncQueue, ENTITY_GROUP, NumberPlus } from "../../core";
import { Component, type Node, services, type Vec2 } from "../../engine";
import { MgrUser } from "../../player";
import type { SkillInfo } from "../../tables";
import { field, type Hero, type Hit, type IEntity, playSound, showEffect } from "../fighters";
import { battleSpeed } from "../speed";
import { Pieces } from "./Pieces";
import { worldPlaceOf } from "./placement";
import { raised, relicBoost, treasureBoost } from "./release/boosts";

const WIDEST_TURN = 60;

interface Blow {
	/** The colour in which those hit flash; red unless given. */
	readonly tint?: string;
	/** What is seen on each of them; "" for nothing. */
	readonly effect?: string;
}

/**
 * The base of every skill with a script of its own. Its node comes from a pool for one play and goes back to it, which ends
 * all timers, tweens and listeners that the play has begun; scripts only clean up what they hold beyond that.
 */
export abstract class ISkill extends Component {
	/** What one hit deals before the dice are thrown. */
	damage: Amount = "0";
	skillCfg!: SkillInfo;

	/** What it throws about. */
	protected readonly pieces = new Pieces();
	/** Ends the play that is under way. */
	private ending: (() => void) | null = null;

	/** How far it reaches to both sides; 0 hits what it touches, less everybody on screen. */
	protected get range(): number {
		return this.skillCfg.range ?? 0;
	}

	/** Readies it for a play. */
	init(skillCfg: SkillInfo): void {
		this.skillCfg = skillCfg;
		this.onInit();
	}

	/** In percent of the hero's attack. */
	setDamage(percent: Amount): void {
		this.damage = this.calcDamage(percent);
	}

	calcDamage(percent: Amount): Amount {
		return NumberPlus.div(NumberPlus.mul(this.getOwner().damage, percent), 100);
	}

	/** Whoever leads now. */
	getOwner(): Hero {
		return field().hero!;
	}

	/** Whether it is worth its while now. */
	fireEnable(): boolean {
		return true;
	}

	play(onComplete: () => void): void {
		this.pieces.clear();
		this.playSound(this.skillCfg.fireSound);
		const end = () => {
			if (this.ending !== end) return; // it was broken off, or has ended before
			this.ending = null;
			onComplete();
		};
		this.ending = end;
		this.onPlay(end);
	}

	/** Breaks off, whatever it is doing. Nobody is told. */
	clear(): void {
		this.ending = null;
		this.pieces.clear();
		this.onClear();
	}

	/** Hits whoever is in reach of a point of the ground, its own place by default. Answers them. */
	hurt(position: Readonly<Vec2> = this.node, tint?: string): readonly IEntity[] {
		const targets = this.calcHurtTragets(position, this.range);
		this.strike(targets, { tint });
		return targets;
	}

	/**
	 * Those within `range` to both sides of a point. Below 0 that is everybody on screen, at 0 whoever the point touches.
	 */
	calcHurtTragets(position: Readonly<Vec2>, range: number): readonly IEntity[] {
		if (range > 0) return field().getXRangTragets(position, range, ENTITY_GROUP.Enemy);
		const onScreen = field().getScreenTargets(ENTITY_GROUP.Enemy);
		return range < 0 ? onScreen : onScreen.filter((target) => touches(position, target));
	}

	playExplode(worldPosition: Vec2): void {
		void this.playEffect(this.skillCfg.expEffect, worldPosition);
	}

	/** Shows an effect once. Answers its node as soon as it shows. */
	async playEffect(clip: string | undefined, worldPosition: Vec2, angle = 0, scale = 1): Promise<Node | null> {
		return clip ? showEffect(clip, worldPosition, { angle, scale }) : null;
	}

	playSound(name: string | undefined): void {
		playSound(name);
	}

	/** Takes its place and looks around. */
	protected onInit(): void {}

	/** Does what it does, and ends with `next`. A promise would end it late, when the node may belong to another play. */
	protected abstract onPlay(next: () => void): void;

	/** Lets go of what its pool doesn't know. */
	protected onClear(): void {}

	/** One blow for all of them: the dice are thrown once. */
	protected strike(targets: readonly IEntity[], { tint, effect = this.skillCfg.HurtEffect }: Blow = {}): void {
		if (!targets.length) return;
		const { damage, critical } = this.rollDamage();
		for (const target of targets) {
			target.view.playHit(tint);
			target.decHp(target.isBoss ? MgrUser.Instance.calcBossDamage(damage) : damage, critical);
			void this.playEffect(effect, worldPlaceOf(target.body.node), WIDEST_TURN * services.random());
		}
	}

	/** Strikes over the time of the skill, one every so often, and goes on when the last of them has ended. */
	protected spread(count: number, strike: (ended: () => void) => void, next: () => void, isFirstAtOnce = false): void {
		const ended = AsyncQueue.excuteTimes(count, next);
		const fire = () => strike(ended);
		if (isFirstAtOnce) fire();
		this.schedule(fire, this.skillCfg.duration / count / battleSpeed.factor, isFirstAtOnce ? count - 1 : count);
	}

	private rollDamage(): Hit {
		const { id } = this.skillCfg;
		const { damage, critical } = this.getOwner().calcCriticalDamage(this.damage);
		const withBonus = MgrUser.Instance.calcSkillDamage(damage);
		return { damage: raised(withBonus, relicBoost(id), treasureBoost(id)), critical };
	}
}

/** Whether a point lies within the circle around a fighter's middle that is as wide as its body. */
function touches({ x, y }: Readonly<Vec2>, { node, body }: IEntity): boolean {
	return Math.hypot(node.x + body.node.x - x, node.y + body.node.y - y) <= body.node.width / 2;
}
