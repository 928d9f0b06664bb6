import { ASSET_TYPE, GameConst, GlobalEvent, Language, MgrBase, MgrUi, NumberPlus, SpecialGuideEnum } from "../core";
import { component, globalEvents, services } from "../engine";
import { AD_TYPE, AnalyticsManager, MgrAds } from "../platform";
import {
	AssetGetType,
	AssetUseType,
	growthWith,
	HeroData,
	type HeroRecord,
	levelBonuses,
	MgrUser,
	neighbours,
	UserData,
} from "../player";
import { HeroCfg, HeroExpCfg } from "../tables";
import { Toast } from "../ui";

const NOBODY = -1;
/** What the point for masteries is worth that each level brings. */
const MASTERY = 0.005;

export interface BreakPrice {
	readonly breakExp: number;
	readonly diamonds: number;
}

/** What players do with their heroes: raise them, choose who leads, and break through. The roster itself is `HeroData`. */
@component("MgrHero")
export class MgrHero extends MgrBase {
	declare static Instance: MgrHero;

	override load(): void {
		HeroData.Instance.load();
	}

	override initLoadData(): void {}

	/** Adds a hero to the roster. False if he is there already. */
	unlock(heroId: number): boolean {
		if (HeroData.Instance.getData(heroId)) {
			services.log.warn("已经拥有该角色");
			return false;
		}
		HeroData.Instance.unlock(heroId);
		globalEvents.emit(GlobalEvent.HeroUnlock, heroId);
		return true;
	}

	/** Buys a hero for diamonds. */
	buy(heroId: number): boolean {
		if (HeroData.Instance.getData(heroId)) return false;
		const { unlockCost } = HeroCfg.Instance.get(heroId)!;
		if (!UserData.Instance.decDiams(unlockCost, { type: AssetUseType.Hero })) {
			Toast.warn(Language.Instance.getLangByID("Not enough Gem!"));
			return false;
		}
		return this.unlock(heroId);
	}

	/** Makes a hero the one who fights. */
	equip(heroId: number): boolean {
		if (!HeroData.Instance.getData(heroId)) {
			services.log.warn("未拥有该角色");
			return false;
		}
		if (HeroData.Instance.battleId === heroId) return false;
		HeroData.Instance.battleId = heroId;
		globalEvents.emit(GlobalEvent.ChangeBattleHero);
		MgrUi.Instance?.closeAll();
		return true;
	}

	// Levels

	/** Spends a shard on a hero's experience. Answers whether it did. */
	enhance(heroId: number): boolean {
		const hero = HeroData.Instance.getData(heroId);
		if (!hero || isFullyGrown(hero) || waitsForFirstBreak(hero)) return false;
		if (!UserData.Instance.subItem(ASSET_TYPE.SlimeExp, 1)) {
			Toast.warn(Language.Instance.getLangByID("Not enough Experience Shard"));
			return false;
		}
		const levelBefore = hero.level;
		HeroData.Instance.addExp(heroId, experienceOfShard());
		if (hero.level !== levelBefore) {
			this.reportHeroLevelUp(heroId, hero.level);
			this.checkGuide();
		}
		return true;
	}

	/** Adds the shard for a video that was seen. */
	payForVideo(): void {
		MgrAds.Instance.addTodayTimes(AD_TYPE.Exp);
		const { SlimeExp } = ASSET_TYPE;
		UserData.Instance.addItem(SlimeExp, GameConst.HERO_EXP_AD_GET_NUMBER, { type: AssetGetType.Hero });
	}

	/** Whether shards can't raise a hero: he waits for a break, or has come to the end of the road. */
	isAtLimit(heroId: number): boolean {
		const hero = HeroData.Instance.getData(heroId);
		return hero !== undefined && (isFullyGrown(hero) || this.isCanBreak(heroId));
	}

	/** The heroes who would rise if they got all shards. */
	lvupEnableHeros(): number[] {
		const shards = Math.trunc(Number(UserData.Instance.getItem(ASSET_TYPE.SlimeExp)));
		if (shards <= 0) return [];
		const gain = experienceOfShard() * shards;
		return roster()
			.filter((hero) => !isFullyGrown(hero) && hero.exp + gain > HeroExpCfg.Instance.get(hero.level)!)
			.map(({ id }) => id);
	}

	// Breaks: each lifts a hero's highest level

	/** Whether a hero stands exactly at the level that only a break leads beyond. */
	isCanBreak(heroId: number): boolean {
		const hero = HeroData.Instance.getData(heroId);
		if (!hero || hero.breakNums > GameConst.HERO_BREAK_MAX_NUM || isFullyGrown(hero)) return false;
		return hero.level === maxLevelOf(hero) + hero.breakNums * GameConst.HERO_BREAK_LEVEL_NUM;
	}

	/** The price in break material after so many breaks. */
	getBreakNeedBreakExpNum(breaks: number): number {
		return GameConst.HERO_BREAK_SPORE_NUM + breaks * GameConst.HERO_BREAK_SPORE_ADD;
	}

	/** The price in diamonds, which is paid as well. */
	getBreakNeedDiamsNum(breaks: number): number {
		return GameConst.HERO_BREAK_GEM_NUM + breaks * GameConst.HERO_BREAK_GEM_ADD;
	}

	/** What a hero's next break costs. The roster's first one is free. */
	getBreakPrice(heroId: number): BreakPrice {
		if (this.getBreakTotalNums() === 0) return { breakExp: 0, diamonds: 0 };
		const breaks = this.getBreakLevel(heroId);
		return { breakExp: this.getBreakNeedBreakExpNum(breaks), diamonds: this.getBreakNeedDiamsNum(breaks) };
	}

	/** The heroes who only wait for the player to pay their next break. */
	getReadyToBreak(): number[] {
		const wallet = UserData.Instance;
		return roster().flatMap(({ id }) => {
			const { breakExp, diamonds } = this.getBreakPrice(id);
			const canPay =
				NumberPlus.compare(wallet.diams, diamonds) &&
				NumberPlus.compare(wallet.getItem(ASSET_TYPE.SlimeBreakExp), breakExp);
			return this.isCanBreak(id) && canPay ? id : [];
		});
	}

	/** Who would gain by what the player has. Who waits for a break needs its price: shards would be lost on him. */
	getReadyToRise(): number[] {
		return [...this.lvupEnableHeros().filter((id) => !this.isAtLimit(id)), ...this.getReadyToBreak()];
	}

	/** Of those the one who brings most if he rises as far as he can, and by what share the player would be stronger. */
	getBestToRise(): { readonly id: number; readonly growth: number } | undefined {
		const ready = this.getReadyToRise().map((id) => ({
			id,
			growth: growthOf(HeroData.Instance.getData(id)!, this.isCanBreak(id)),
		}));
		return ready.sort((a, b) => b.growth - a.growth)[0];
	}

	/** Pays, and has a hero break through. Answers false when something is missing. */
	breakThrough(heroId: number): boolean {
		if (!this.getReadyToBreak().includes(heroId)) return false;
		const { breakExp, diamonds } = this.getBreakPrice(heroId);
		UserData.Instance.subItem(ASSET_TYPE.SlimeBreakExp, breakExp);
		UserData.Instance.decDiams(diamonds);
		HeroData.Instance.break(heroId);
		return true;
	}

	/** How often a hero has broken through. */
	getBreakLevel(heroId: number): number {
		return HeroData.Instance.getData(heroId)?.breakNums ?? 0;
	}

	getBreakTotalNums(): number {
		return roster().reduce((sum, { breakNums }) => sum + breakNums, 0);
	}

	/** The first hero who is at the highest level of an unbroken one, −1 for none. */
	getFirstBreakHeroId(): number {
		return roster().find((hero) => hero.level === maxLevelOf(hero))?.id ?? NOBODY;
	}

	/** The first hero who is beyond it, −1 for none. */
	getOver100HeroId(): number {
		return roster().find((hero) => hero.level > maxLevelOf(hero))?.id ?? NOBODY;
	}

	/** Shows the player where heroes break through, as soon as the first one can. */
	checkGuide(): void {
		if (this.getBreakTotalNums() > 0 || this.getFirstBreakHeroId() === NOBODY) return;
		neighbours.guide.checkSpecial(SpecialGuideEnum.TouchBreakHeroMenu);
	}

	// Reports

	reportHeroLevelUp(heroId: number, level: number): void {
		AnalyticsManager.getInstance().reportHeroLevelUp(this.growthOf(heroId, level));
	}

	reportHeroBreak(heroId: number, level: number): void {
		AnalyticsManager.getInstance().reportHeroBreak({
			...this.growthOf(heroId, level),
			HeroBreak_Num: UserData.Instance.getItem(ASSET_TYPE.SlimeBreakExp),
		});
	}

	private growthOf(heroId: number, level: number) {
		return {
			Hero_ID: heroId,
			Hero_Level: level,
			Hero_Quality: HeroCfg.Instance.get(heroId)?.grade,
			HeroExp_Num: UserData.Instance.getItem(ASSET_TYPE.SlimeExp),
			Hero_Star: this.getBreakLevel(heroId),
		};
	}
}

/** The owned heroes in rising order of their ids. */
function roster(): HeroRecord[] {
	return [...HeroData.Instance.getAllDatas().values()].sort((a, b) => a.id - b.id);
}

function experienceOfShard(): number {
	return MgrUser.Instance.calcHeroExp(GameConst.INITIAL_EXP);
}

function growthOf({ id, level, exp, breakNums, breakAdd }: HeroRecord, isBreak: boolean): number {
	if (isBreak) return growthWith([[breakAdd, HeroData.Instance.getBreakPropValue(id, breakNums + 1)]]);
	let left = exp + experienceOfShard() * Number(UserData.Instance.getItem(ASSET_TYPE.SlimeExp));
	let reached = level;
	const highest = HeroExpCfg.Instance.getMaxLv();
	while (reached < highest && left >= HeroExpCfg.Instance.get(reached)!) {
		left -= HeroExpCfg.Instance.get(reached++)!;
	}
	const bonuses = levelBonuses(id, level, reached);
	return MASTERY * (reached - level) + growthWith(bonuses.map((bonus) => [bonus, bonus.value]));
}

/** No hero rises any further. */
function isFullyGrown({ level }: HeroRecord): boolean {
	return level >= HeroExpCfg.Instance.getMaxLv();
}

/** The highest level of a hero who has never broken through. */
function maxLevelOf({ id }: HeroRecord): number {
	return HeroCfg.Instance.get(id)!.maxLevel;
}

/** A shard would be lost on him. */
function waitsForFirstBreak(hero: HeroRecord): boolean {
	return hero.breakNums === 0 && hero.level >= maxLevelOf(hero);
}
