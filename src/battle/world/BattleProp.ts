/*
 * Brings the fighters on the field up to date when one of the player's attributes changes. A
 * PropChange event leads through a table to the function for that attribute, which takes fresh
 * values from MgrUser and writes them to the hero, his followers or the skills. Most values are
 * replaced rather than added to, so a bonus that ends leaves no trace; the hero's HP moves by a
 * difference instead. PropValueChange goes out last, so its listeners find the new values in
 * place.
 */
import { GameConst, GlobalEvent, NumberPlus, PROP_TYPE } from "../../core";
import { Component, component, globalEvents, services } from "../../engine";
import { MgrUser } from "../../player";
import type { HeroAi } from "../fighters";
import { neighbours } from "../neighbours";
import type { BattleWorld } from "./BattleWorld";

type Refresh = (world: BattleWorld) => void;

/** What a change of an attribute means for those who are in the fight already. */
const refreshes: Readonly<Partial<Record<PROP_TYPE, Refresh>>> = {
	[PROP_TYPE.ATK]: refreshAttack,
	[PROP_TYPE.BaseAtk]: refreshAttack,
	[PROP_TYPE.AddAtk]: refreshAttack,
	[PROP_TYPE.BlessAtk]: refreshAttack,
	[PROP_TYPE.HP]: refreshHp,
	[PROP_TYPE.BaseHP]: refreshHp,
	[PROP_TYPE.HPRecovery]: refreshRecovery,
	[PROP_TYPE.HPRecoveryRate]: refreshRecovery,
	[PROP_TYPE.CriticalHitChance]: ({ hero }) => {
		hero.criticalChange = numberOf(PROP_TYPE.CriticalHitChance);
		globalEvents.emit(GlobalEvent.HeroCriticalChanceChange, hero.criticalChange);
	},
	[PROP_TYPE.CriticalHitDamage]: ({ hero }) => {
		hero.criticalDamge = MgrUser.Instance.calcProp(PROP_TYPE.CriticalHitDamage);
		globalEvents.emit(GlobalEvent.HeroCriticalDamageChange, hero.criticalDamge);
	},
	[PROP_TYPE.ASPD]: refreshAttackSpeed,
	[PROP_TYPE.BuffAspd]: refreshAttackSpeed,
	[PROP_TYPE.DoubleShot]: ({ hero }) => {
		(hero.ai as HeroAi).doubleShot = numberOf(PROP_TYPE.DoubleShot);
	},
	[PROP_TYPE.TripleShot]: ({ hero }) => {
		(hero.ai as HeroAi).tripleShot = numberOf(PROP_TYPE.TripleShot);
	},
	// These two are read when damage is dealt and coins are paid.
	[PROP_TYPE.BossDamageAmount]: () => {},
	// Even an empty function counts as an entry. Without one, onPropChange would log a warning.
	[PROP_TYPE.BlessCoins]: () => {},
	[PROP_TYPE.BlessSkill]: refreshCooldown,
	[PROP_TYPE.SkillCd]: refreshCooldown,
	[PROP_TYPE.PartnerAspd]: refreshFollowerSpeed,
	[PROP_TYPE.PartnerAspdRelic2]: refreshFollowerSpeed,
	[PROP_TYPE.PartnerAspdRelic12]: refreshFollowerSpeed,
	[PROP_TYPE.PartnerAtk]: refreshPartnerAttack,
	[PROP_TYPE.PartnerAtkRelic3]: refreshPartnerAttack,
};

/** Keeps those who fight in step with the player's attributes. */
@component("BattleProp")
export class BattleProp extends Component {
	private world!: BattleWorld;

	/**
	 * Nothing is heard before this call. BattleWorld makes it in its onLoad, before there is a
	 * hero.
	 */
	init(world: BattleWorld): void {
		this.world = world;
		globalEvents.on(GlobalEvent.PropChange, this.onPropChange, this);
	}

	private onPropChange(prop: PROP_TYPE): void {
		const { world } = this;
		const refresh = refreshes[prop];
		if (!refresh) services.log.warn(`未找到对应的属性重算方法: ${prop} ${PROP_TYPE[prop]}`);
		// Before the hero exists there is nothing to refresh: he is born with what the attributes then are.
		else if (world.hero) refresh(world);
		// Sent even if nothing was refreshed, be it for an attribute without an entry or for want
		// of a hero.
		globalEvents.emit(GlobalEvent.PropValueChange, prop);
	}
}

/**
 * For chances, which the hero holds as plain numbers. HP and damage stay as MgrUser gives them,
 * since a number keeps only some 16 digits.
 */
function numberOf(prop: PROP_TYPE): number {
	return Number(MgrUser.Instance.calcProp(prop));
}

function refreshAttack(world: BattleWorld): void {
	const { hero } = world;
	const before = hero.damage;
	hero.damage = MgrUser.Instance.calcAtk();
	// The same attack as before means no work for the followers, whose damage is left alone.
	if (NumberPlus.sub(hero.damage, before) === "0") return;
	// The partners' attributes are computed anew first, and calcPartnerAtk is asked only
	// afterwards.
	neighbours.partners.calcAllProp();
	refreshPartnerAttack(world);
	for (const member of present(world.members)) member.damage = MgrUser.Instance.calcMemberAtk(member.cfgId);
}

/** The damage taken stays the same; whoever lives keeps at least 1 HP. */
function refreshHp(world: BattleWorld): void {
	const { hero } = world;
	// Read before the maximum is overwritten, because the difference between the two is what moves
	// the HP.
	const before = hero.maxHp;
	hero.maxHp = MgrUser.Instance.calcProp(PROP_TYPE.HP);
	// A fallen hero stays at "0", however far the maximum rises.
	if (hero.hp !== "0") {
		// With 70 of 100 HP and a new maximum of 150, this gives 70 + 50 = 120, still 30 short.
		// With 20 of 150 and a new maximum of 100, it gives -30, which becomes "1".
		const hp = NumberPlus.add(hero.hp, NumberPlus.sub(hero.maxHp, before));
		hero.hp = NumberPlus.compare(hp, 1) ? hp : "1";
	}
	globalEvents.emit(GlobalEvent.HeroMaxHpChange, hero.maxHp);
	refreshRecovery(world); // follows from the HP
}

function refreshRecovery({ hero }: BattleWorld): void {
	hero.hpRecovery = MgrUser.Instance.calcProp(PROP_TYPE.HPRecovery);
	hero.hpRecoveryRage = MgrUser.Instance.calcProp(PROP_TYPE.HPRecoveryRate);
}

/**
 * atkFre falls as the speed rises: twice the speed gives half the value.
 */
function refreshAttackSpeed({ hero }: BattleWorld): void {
	hero.ai.atkFre = GameConst.ATK_FRE / Number(MgrUser.Instance.calcTotalAspd());
}

function refreshCooldown({ skillCtrl }: BattleWorld): void {
	skillCtrl.cdAddation = MgrUser.Instance.calcSkillCd();
}

/**
 * The squad is refreshed along with the partners, since its speed depends on the partners'
 * attribute too. Each follower has a value of its own, found by its cfgId.
 */
function refreshFollowerSpeed(world: BattleWorld): void {
	const user = MgrUser.Instance;
	for (const { ai, cfgId } of present(world.partners))
		ai.atkFre = GameConst.ATK_FRE / Number(user.calcPartnerAspd(cfgId));
	for (const { ai, cfgId } of present(world.members))
		ai.atkFre = GameConst.ATK_FRE / Number(user.calcMemberAspd(cfgId));
}

/**
 * Serves a change of the partners' own bonuses as well; the hero and the squad then keep their
 * damage.
 */
function refreshPartnerAttack(world: BattleWorld): void {
	for (const partner of present(world.partners)) partner.damage = MgrUser.Instance.calcPartnerAtk(partner.cfgId);
}

/**
 * An empty slot is null, so that the others keep their places. In the result the index no longer
 * tells the slot.
 */
function present<T>(slots: readonly (T | null)[]): T[] {
	return slots.filter((follower) => follower !== null);
}
