import type { Amount } from "../../../core";
import { component } from "../../../engine";
import type { FollowerAi } from "../ai/FollowerAi";
import type { Hit } from "../attack/Fire";
import { IEntity, rollCritical } from "./IEntity";

/** Fights at the hero's side and takes after him: his luck is theirs. */
abstract class Follower extends IEntity {
	override calcCriticalDamage(damage: Amount): Hit {
		const leader = (this.ai as FollowerAi | null)?.follow;
		return leader
			? rollCritical(damage, leader.criticalChange, leader.criticalDamge)
			: super.calcCriticalDamage(damage);
	}
}

/** A hero of the legion who doesn't lead. */
@component("HeroMember")
export class HeroMember extends Follower {}

@component("Partner")
export class Partner extends Follower {}
