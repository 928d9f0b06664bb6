import {
	type Amount,
	ASSET_TYPE,
	form,
	GlobalEvent,
	gameDayStart,
	ITEM_TYPE,
	Kept,
	MgrBase,
	NumberPlus,
	PROP_TYPE,
	Tools,
} from "../../core";
import { appEvents, component, globalEvents } from "../../engine";
import { AssetCfg, HeroCfg, PartnerCfg, playerState } from "../../tables";
import { HeroData } from "../heroes/HeroData";
import { collectSpeed } from "../idle/collectSpeed";
import { neighbours } from "../neighbours";
import { RankActData } from "../records/RankActData";
import { UserProp } from "../stats/UserProp";
import { isOpen, isPageOpen, isPartnerSlot, isSkillSlot } from "../unlocks/gate";
import type { AssetGetType } from "../wallet/reasons";
import { UserData } from "../wallet/UserData";
import { enemyDamage, raise, withBonus, withCoinBonuses, withGain } from "./bonuses";
import * as hero from "./heroValues";
import { modifiers } from "./modifiers";
import type { PropAddation } from "./PropAddation";

/** Partner tags that single relics look for. */
const TAG_QUICKENED = 2;
const TAG_STRENGTHENED = 3;
const TAG_QUICKENED_MORE = 12;

interface Good {
	readonly id: number;
	readonly count: Amount;
}

/**
 * What the player is worth: attributes, the damage that follows from them, and the battle value. It also grants and uses
 * items of every kind.
 */
@component("MgrUser")
export class MgrUser extends MgrBase {
	declare static Instance: MgrUser;

	private readonly lastLogin = new Kept("USER-LAST-LOGIN", form.moment());

	// The hero's values with all bonuses, always up to date

	readonly calcAtk = hero.heroAtk;
	readonly calcHp = hero.heroHp;
	readonly calcHpRecovery = hero.heroHpRecovery;
	readonly calcCriticalChance = hero.heroCriticalChance;
	readonly calcCriticalDamage = hero.heroCriticalDamage;
	readonly calcTotalAspd = hero.heroAspd;
	/** The battle value. */
	readonly calcTotalAtk = hero.battleValue;
	/** The value of any attribute. */
	readonly calcProp = hero.attributeValue;

	// Names that others were promised. The game itself uses those above, and asks `UnlockCtrl` what is open.

	readonly getHeroAtk = hero.heroAtk;
	readonly getHeroHp = hero.heroHp;
	readonly getHpRecovery = hero.heroHpRecovery;
	readonly getCriticalChance = hero.heroCriticalChance;
	readonly getCriticalDamage = hero.heroCriticalDamage;
	readonly getHeroAspd = hero.heroAspd;
	readonly getHeroTotalAtk = hero.battleValue;
	readonly isUnlock = isOpen;
	readonly isSKillSlot = isSkillSlot;
	readonly isPartnerSlot = isPartnerSlot;
	/** False only for a skill slot while there is no skills' page. */
	readonly isSkillSlotUnlockCondition = (system: number): boolean => !isSkillSlot(system) || isPageOpen(system);
	readonly isPartnerSlotUnlockCondition = (system: number): boolean => !isPartnerSlot(system) || isPageOpen(system);

	override onLoad(): void {
		super.onLoad();
		modifiers.clear(); // of the game before a restart
		playerState.amountOf = (id) => UserData.Instance.getItem(id);
		playerState.isUnLockQuality = (id) => this.isUnLockQuality(id);
		playerState.ranking = (id) => RankActData.Instance.getData(id);
		appEvents.on("hide", () => this.settleWallet(true), this);
		appEvents.on("show", () => this.settleWallet(false), this);
		globalEvents.on(GlobalEvent.Restart, () => this.settleWallet(false), this);
	}

	override load(): void {
		UserData.Instance.load();
		UserProp.Instance.load();
	}

	override initLoadData(): void {
		UserProp.Instance.init();
		this.noteLogin();
		this.startTimer(() => this.noteLogin());
	}

	override update(dt: number): void {
		UserData.Instance.update(dt);
	}

	// Bonuses

	addPropAddation(modifier: PropAddation): void {
		modifiers.add(modifier);
	}

	removePorpAddation(modifier: PropAddation): void {
		modifiers.remove(modifier);
	}

	clearAddations(): void {
		modifiers.clear();
	}

	/** All bonuses to an attribute, added up; "0" when there are none. */
	calcPropAddation(prop: PROP_TYPE): string {
		return modifiers.sum(prop);
	}

	// What the bonuses make of an amount

	calcAddationCoins(coins: Amount): Amount {
		return withCoinBonuses(coins);
	}

	calcHeroExp(exp: number): number {
		const percent = Math.trunc(Number(modifiers.sum(PROP_TYPE.HeroExpAdd)));
		return percent > 0 ? exp + Math.floor((exp * percent) / 100) : exp;
	}

	calcNormalDamage(damage: Amount): Amount {
		return withBonus(damage, PROP_TYPE.NormalAtk);
	}

	calcSkillDamage(damage: Amount): Amount {
		return withBonus(damage, PROP_TYPE.SkillHurtAdd);
	}

	calcBossDamage(damage: Amount): Amount {
		return withGain(damage, PROP_TYPE.BossDamageAmount);
	}

	/** What enemies deal. */
	calcEnemyDamage(damage: Amount): Amount {
		return enemyDamage(damage);
	}

	/** The factor of all skills' cool-downs. */
	calcSkillCd(): number {
		return neighbours.debug.isNoCd ? 0 : hero.skillCdFactor();
	}

	// Squad and partners

	/** A squad member fights with a share of the battle hero's attack. */
	calcMemberAtk(heroId: number): string {
		const { atk, atkUP } = HeroCfg.Instance.get(heroId)!;
		const level = HeroData.Instance.getData(heroId)?.level ?? 1;
		return NumberPlus.div(NumberPlus.mul(hero.heroAtk(), atk + (level - 1) * atkUP), 100);
	}

	calcMemberAspd(heroId: number): Amount {
		return withBonus(HeroCfg.Instance.get(heroId)!.aspd, PROP_TYPE.PartnerAspd);
	}

	calcPartnerAtk(partnerId: number): string {
		const { atk } = neighbours.partners.getProp(partnerId);
		const raised = raise(atk, modifiers.sum(PROP_TYPE.PartnerAtk));
		if (!hasTag(partnerId, TAG_STRENGTHENED)) return raised;
		const share = NumberPlus.div(NumberPlus.mul(atk, modifiers.sum(PROP_TYPE.PartnerAtkRelic3)), 100);
		return NumberPlus.add(raised, share);
	}

	calcPartnerAspd(partnerId: number): string {
		const { aspd } = neighbours.partners.getProp(partnerId);
		let total = raise(aspd, modifiers.sum(PROP_TYPE.PartnerAspd));
		if (hasTag(partnerId, TAG_QUICKENED)) {
			total = NumberPlus.add(total, modifiers.sum(PROP_TYPE.PartnerAspdRelic2));
		}
		if (hasTag(partnerId, TAG_QUICKENED_MORE)) {
			total = NumberPlus.add(total, modifiers.sum(PROP_TYPE.PartnerAspdRelic12));
		}
		return total;
	}

	// Items

	/** Grants any item. Vouchers turn into what they are worth now. */
	addAsset(id: number, count: Amount = 1): void {
		switch (AssetCfg.Instance.get(id)!.type) {
			case ITEM_TYPE.Asset:
				UserData.Instance.addItem(id, count);
				break;
			case ITEM_TYPE.ObtainCoin:
			case ITEM_TYPE.RobCoin:
				for (const item of contentsOf(id, count)) UserData.Instance.addItem(item.id, item.count);
				break;
			default:
				UserData.Instance.addMemItem(id, count);
		}
	}

	/** Hands over what a shop sells. Answers what the buyer has got: vouchers and rings of keys open at once. */
	grantGood(id: number, count: Amount, type: AssetGetType): readonly Good[] {
		const goods = contentsOf(id, count);
		for (const good of goods) UserData.Instance.addItem(good.id, good.count, { type });
		return goods;
	}

	/** Does what the item is for, and answers what came of it; null for an item that does nothing. */
	useItem(id: number): unknown {
		const { useMethod, param = 0 } = AssetCfg.Instance.get(id)!;
		switch (useMethod) {
			case "summon":
				return this.summon(param);
			case "addAllTicket":
				this.addAllTicket(param);
				return undefined;
			default:
				return null;
		}
	}

	/** Draws cards of any kind. */
	summon(draws: number): unknown {
		return neighbours.summon.randomSummon(Number(draws));
	}

	addAllTicket(count: number): void {
		for (const key of neighbours.dungeons.dungeonKeys) UserData.Instance.addItem(key, count);
	}

	/** Whether shops may offer an item: cards only once the player has one of their quality. */
	isUnLockQuality(id: number): boolean {
		const { gear, skills, partners } = neighbours;
		switch (AssetCfg.Instance.get(id)?.type) {
			case ITEM_TYPE.Gear:
				return gear.isUnLockQuality(id);
			case ITEM_TYPE.Skill:
				return skills.isUnLockQuality(id);
			case ITEM_TYPE.Partner:
				return partners.isUnLockQuality(id);
			default:
				return true;
		}
	}

	/** Whatever comes next, everything granted so far is credited and saved. */
	private settleWallet(isAway: boolean): void {
		UserData.Instance.isAway = isAway;
		UserData.Instance.settle();
	}

	/** Once a day. */
	private noteLogin(): void {
		if ((this.lastLogin.value ?? 0) < gameDayStart()) this.lastLogin.value = Tools.GetNowTime();
	}
}

function contentsOf(id: number, count: Amount): readonly Good[] {
	if (id === ASSET_TYPE.AllKey) return neighbours.dungeons.dungeonKeys.map((key) => ({ id: key, count }));
	const { type, param = 0 } = AssetCfg.Instance.get(id)!;
	switch (type) {
		case ITEM_TYPE.ObtainCoin:
			return [{ id: ASSET_TYPE.Coin, count: NumberPlus.mul(collectSpeed(), 60 * param) }];
		case ITEM_TYPE.RobCoin:
			return Object.entries(neighbours.plunder.getAllBuildReward(param)).map(([currency, amount]) => ({
				id: Number(currency),
				count: amount,
			}));
		default:
			return [{ id, count }];
	}
}

function hasTag(partnerId: number, tag: number): boolean {
	return PartnerCfg.Instance.get(partnerId)?.flg.includes(tag) ?? false;
}
