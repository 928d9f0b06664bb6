/*
 * Keeps a companion behind the hero that grows in, shoots at random targets at an even interval
 * for the skill's duration, then shrinks away and reports the end. Its shots go through a `Fire`
 * that has this skill as its owner; asked as an attacker, it passes critical damage on to the hero
 * and takes the hurt effect from its own row.
 */
import { type Amount, ENTITY_GROUP } from "../../../core";
import { component, type Skeleton, tween } from "../../../engine";
import { type Attacker, type Fire, field, type Hit } from "../../fighters";
import { battleSpeed } from "../../speed";
import { playLoop, playOnce } from "../clips";
import { HeroLead } from "../HeroLead";
import { ISkill } from "../ISkill";

const GROWTH = 0.3;
const FAREWELL = 1;
const SHRINK = 0.3;

/** A sprite floats behind the hero's shoulder and shoots for him. It fights as one of his side. */
@component("Skill26103")
export class Skill26103 extends ISkill implements Attacker {
	sp!: Skeleton;
	fireProxy!: Fire;
	readonly groupId = ENTITY_GROUP.HERO;

	private readonly lead = new HeroLead(this, () => this.syncPosition());

	override onLoad(): void {
		this.fireProxy.owner = this;
	}

	calcCriticalDamage(damage: Amount): Hit {
		return this.getOwner().calcCriticalDamage(damage);
	}

	getHurtEffect(): string {
		return this.skillCfg.HurtEffect ?? "";
	}

	protected override onInit(): void {
		this.fireProxy.bulletId = this.skillCfg.fireId;
		this.syncPosition();
		playLoop(this.sp, "jingling_standby");
		this.lead.tie();
	}

	protected override onPlay(next: () => void): void {
		const { duration, tiggerCnt } = this.skillCfg;
		const pace = battleSpeed.factor;
		this.node.scale = 0;
		void tween(this.node)
			.to(GROWTH / pace, { scale: 1 })
			.call(() => {
				// Both clocks start once it has grown. A duration of 10 with 5 triggers at factor
				// 2 gives a shot every second and the farewell after 5.
				this.schedule(this.fixedUpdate, duration / tiggerCnt / pace);
				this.scheduleOnce(() => this.complate(next), duration / pace);
			})
			.start();
	}

	protected override onClear(): void {
		this.lead.untie();
	}

	private syncPosition(): void {
		const { node, body } = this.getOwner();
		// Half of both widths and a gap of 10: a body 100 wide and a sprite 80 wide stand 100
		// apart.
		const back = (body.node.width + this.node.width) / 2 + 10;
		this.node.setPosition(node.x - back, node.y + body.node.height / 2 + 70);
	}

	/** One shot. */
	private fixedUpdate(): void {
		// Without a target this shot is dropped, and the timer runs on.
		const [target] = field().getRandomTarget();
		if (!target) return;
		playOnce(this.sp, "jingling_attack", () => playLoop(this.sp, "jingling_standby"));
		this.fireProxy.fire(target);
	}

	/** It shoots on while it leaves. */
	private complate(next: () => void): void {
		void tween(this.node).wait(FAREWELL).to(SHRINK, { scale: 0 }).call(next).start();
	}
}
