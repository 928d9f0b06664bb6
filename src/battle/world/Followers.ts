/*
 * Creates, places and removes the partners and squad members that accompany the hero, and keeps
 * them in the world's slot arrays. A new follower gets its body from the spawning and is born
 * beside the hero; `join` then sets its attack rhythm, ties it to the hero and starts its AI. Both
 * kinds leave through `removeFrom`. The world's hero has to be set before, because each follower's
 * AI is pointed at him.
 */
import { type Amount, ENTITY_GROUP, GameConst, MEMBER_PREFAB_URL } from "../../core";
import type { Vec2 } from "../../engine";
import { HeroData, MgrUser } from "../../player";
import { HeroCfg, PartnerCfg } from "../../tables";
import type { FollowerAi, HeroMember, HeroMemberView, Partner } from "../fighters";
import { neighbours } from "../neighbours";
import type { BattleWorld } from "./BattleWorld";
import { Factory } from "./Factory";
import type { Spawning } from "./Spawning";

/** Whoever helps the hero is never hit. */
export const FOLLOWER_HP = "100";
const MEMBER_SCALE = 0.8;

type Follower = Partner | HeroMember;

/** Those who walk and fight around the hero, each in a slot of his own: partners, and in the parade the squad. */
export class Followers {
	constructor(
		private readonly world: BattleWorld,
		private readonly spawning: Spawning,
	) {}

	createPartner(partnerId: number, slot: number): Partner | null {
		const { world } = this;
		const row = PartnerCfg.Instance.get(partnerId);
		// Emptied before anything can fail, so an unknown id or a missing body leaves the slot
		// free instead of keeping the former partner.
		this.removePartner(slot);
		const partner = row && this.spawning.place<Partner>(row.viewUrl, ENTITY_GROUP.Partner, partnerId);
		if (!partner) return null;
		const offset = world.partnerPosOffset[slot]!;
		partner.born(
			this.spawning.besideHero(offset),
			FOLLOWER_HP,
			MgrUser.Instance.calcPartnerAtk(partnerId),
			row.bulletId,
		);
		partner.setViewScale(neighbours.partners.getPartnerViewScale(partnerId));
		this.join(partner, offset, MgrUser.Instance.calcPartnerAspd(partnerId));
		world.partners[slot] = partner;
		return partner;
	}

	createPartners(): void {
		// Goes by the offsets, not by who is standing there, so empty slots are filled too. An id
		// of 0 counts as equipped; only negative ones clear the slot.
		this.world.partnerPosOffset.forEach((_, slot) => {
			const partnerId = neighbours.partners.getEquipedId(slot);
			if (partnerId >= 0) this.createPartner(partnerId, slot);
			else this.removePartner(slot);
		});
	}

	async changePartner(slot: number, partnerId: number): Promise<void> {
		this.removePartner(slot);
		if (partnerId < 0) return;
		await this.world.load(() => Factory.Instance.loadPartners(partnerId));
		// The choice may have changed during the load. If slot 0 is switched to 3 and then to 5
		// before 3 has loaded, the call for 3 ends here without creating anybody.
		if (neighbours.partners.getEquipedId(slot) === partnerId) this.createPartner(partnerId, slot);
	}

	removePartner(slot: number): void {
		this.removeFrom(this.world.partners, slot);
	}

	clearPartners(): void {
		this.world.partners.forEach((_, slot) => void this.removePartner(slot));
		this.world.partners = [];
	}

	/** Puts the partners around a new hero. */
	lineUpPartners(): void {
		this.world.partners.forEach((partner, slot) => {
			if (partner) this.follow(partner, this.world.partnerPosOffset[slot]!);
		});
	}

	/**
	 * Unlike `createPartner`, this neither empties nor fills the slot; `createMembers` does both
	 * around it. An id without a row throws.
	 */
	createMember(heroId: number, slot: number): HeroMember | null {
		const { bulletId, uiAnim } = HeroCfg.Instance.get(heroId)!;
		const member = this.spawning.place<HeroMember>(MEMBER_PREFAB_URL, ENTITY_GROUP.Partner, heroId);
		if (!member) return null;
		const view = member.view as HeroMemberView;
		view.createView(uiAnim);
		view.setViewScale(MEMBER_SCALE);
		const offset = this.world.memberPosOffset[slot]!;
		member.born(this.spawning.besideHero(offset), FOLLOWER_HP, MgrUser.Instance.calcMemberAtk(heroId), bulletId);
		this.join(member, offset, MgrUser.Instance.calcMemberAspd(heroId));
		return member;
	}

	createMembers(): void {
		HeroData.Instance.battleMembers.forEach((heroId, slot) => {
			this.removeMember(slot);
			this.world.members[slot] = this.createMember(heroId, slot);
		});
	}

	removeMember(slot: number): void {
		this.removeFrom(this.world.members, slot);
	}

	clearMembers(): void {
		this.world.members.forEach((_, slot) => void this.removeMember(slot));
		this.world.members = [];
	}

	private join(follower: Follower, offset: Vec2, attackSpeed: Amount): void {
		const ai = follower.ai as FollowerAi;
		// A higher attack speed gives a smaller value: speed 2 halves `ATK_FRE`.
		ai.atkFre = GameConst.ATK_FRE / Number(attackSpeed);
		// Place, offset and hero are set before the AI starts.
		this.follow(follower, offset);
		ai.startup();
		this.spawning.joinPause(follower);
	}

	private follow(follower: Follower, offset: Vec2): void {
		const ai = follower.ai as FollowerAi;
		const { x, y } = this.spawning.besideHero(offset);
		follower.node.setPosition(x, y);
		ai.followOffset = offset;
		// Takes the hero of this moment, which is why a new one calls for `lineUpPartners`.
		ai.follow = this.world.hero;
	}

	private removeFrom(slots: (Follower | null)[], slot: number): void {
		const follower = slots[slot];
		if (!follower) return;
		// Cleared before recycling, so the field no longer lists a follower that is being handed
		// back. An empty slot returned earlier, so removing twice does no harm.
		slots[slot] = null;
		this.spawning.recycle(follower);
	}
}
