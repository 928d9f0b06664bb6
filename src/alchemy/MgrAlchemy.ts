import {
	ASSET_TYPE,
	endOfDay,
	form,
	GameConst,
	GlobalEvent,
	gameDayStart,
	HeroSource,
	HOUR,
	isDayOver,
	Kept,
	Language,
	MgrBase,
	MINUTE,
	SpecialGuideEnum,
	storedMoment,
	Tools,
	UNLOCKSYS_ID,
} from "../core";
import { component, globalEvents } from "../engine";
import { MgrSevenChallenge } from "../events";
import { MgrHero } from "../heroes";
import { AnalyticsManager } from "../platform";
import { AssetGetType, HeroData, neighbours as playerNeighbours, UnlockCtrl, UserData } from "../player";
import { AlchemyHeroCfg, HeroCfg, type HeroRow } from "../tables";
import { Toast } from "../ui";
import { MgrAlchemyShop } from "./MgrAlchemyShop";
import { type AlchemyHero, type AlchemyRecord, MAKE_STATUS, NEVER, NOBODY, newHero, recordForm } from "./makes";

/** Percent of a hero that is complete. */
export const WHOLE = 100;

/** Where heroes are made out of alchemy coins, one at a time and a step each night. */
@component("MgrAlchemy")
export class MgrAlchemy extends MgrBase {
	declare static Instance: MgrAlchemy;

	private readonly kept = new Kept("alchemyDataKey", form.json(recordForm));

	override load(): void {
		this.kept.load();
	}

	override initLoadData(): void {
		this.record.lastDayResetTimeStamp = storedMoment(this.record.lastDayResetTimeStamp, gameDayStart());
		for (const hero of this.heroes()) hero.makeStamp = storedMoment(hero.makeStamp);
		this.checkMake();
		this.schedule(this.fixUpdate, 1);
		if (this.isOpen()) MgrAlchemyShop.Instance.init();
	}

	getData(): Readonly<AlchemyRecord> {
		return this.record;
	}

	// Heroes

	/** Who is being made, −1 for nobody. */
	getCurHeroId(): number {
		return this.record.curMakeHeroId;
	}

	isMaking(): boolean {
		return this.record.curMakeHeroId !== NOBODY;
	}

	getHeroData(heroId: number): AlchemyHero {
		const { heroDatas } = this.record;
		if (!heroDatas.has(heroId)) heroDatas.set(heroId, newHero(heroId));
		return heroDatas.get(heroId)!;
	}

	/** Everybody who can be made now. What has begun can always be finished. */
	getHeroListData(): HeroRow[] {
		const isOpen = MgrSevenChallenge.Instance.isOpen();
		const isBegun = (id: number) => [MAKE_STATUS.Making, MAKE_STATUS.Done].includes(this.getHeroData(id).status);
		return Object.values(HeroCfg.Instance.getAll()).filter(
			({ id, unlockType }) =>
				unlockType === HeroSource.Alchemy || (unlockType === HeroSource.SevenDays && (!isOpen || isBegun(id))),
		);
	}

	/** Percent of the hero that are there. Who has joined the player already is whole, wherever he came from. */
	getHeroProgress(heroId: number): number {
		if (HeroData.Instance.getData(heroId)) return WHOLE;
		const perMake = AlchemyHeroCfg.Instance.getPerProgress(HeroCfg.Instance.get(heroId)!.grade);
		return Math.min(WHOLE, this.getHeroData(heroId).makeNums * perMake);
	}

	isUnlocked(heroId: number): boolean {
		return this.getHeroProgress(heroId) === WHOLE;
	}

	/** Of those who can be made now. */
	getFinishedHeroNum(): number {
		return this.getHeroListData().filter(({ id }) => this.isUnlocked(id)).length;
	}

	/** Makes that wait to be looked at. */
	getFinishedRedPointCount(): number {
		return this.heroes().filter(({ status }) => status === MAKE_STATUS.Done).length;
	}

	/** Lets a finished hero join the player's own. */
	getHero(heroId: number): void {
		MgrHero.Instance.unlock(heroId);
	}

	// Making

	isCanMakeHero(): boolean {
		return this.getCoins() >= GameConst.ALCHEMY_HERO_NUM;
	}

	makeHero(heroId: number): void {
		if (!this.isCanMakeHero()) {
			Toast.tip(Language.Instance.getLangByID("alchemy_coin_not_enough"));
			return;
		}
		this.record.curMakeHeroId = heroId;
		Object.assign(this.getHeroData(heroId), { makeStamp: Tools.GetNowTime(), status: MAKE_STATUS.Making });
		this.save();
		UserData.Instance.subItem(ASSET_TYPE.AlchemyCoin, GameConst.ALCHEMY_HERO_NUM);
		globalEvents.emit(GlobalEvent.MakeHero, heroId);
	}

	/** Milliseconds that the running make still takes, −1 when none runs. */
	getMakeHeroRemainTime(): number {
		if (!this.isMaking()) return -1;
		const { makeStamp, speedUpNums } = this.getHeroData(this.getCurHeroId());
		const saved = speedUpNums * GameConst.ALCHEMY_HERO_SPEED_TIME * MINUTE;
		return GameConst.ALCHEMY_HERO_TIME * HOUR - (Tools.GetNowTime() - makeStamp + saved);
	}

	speedUp(heroId: number): void {
		this.getHeroData(heroId).speedUpNums++;
		this.save();
		globalEvents.emit(GlobalEvent.AlchemySpeedUp, heroId);
	}

	/** The time is up. */
	finishMakeHero(heroId: number): void {
		this.record.curMakeHeroId = NOBODY;
		Object.assign(this.getHeroData(heroId), { makeStamp: NEVER, speedUpNums: 0, status: MAKE_STATUS.Done });
		this.save();
		globalEvents.emit(GlobalEvent.FinishMakeHero, heroId);
	}

	/** Adds a finished make to the hero. */
	confirmMakeHero(heroId: number): void {
		const hero = this.getHeroData(heroId);
		hero.status = MAKE_STATUS.Confirm;
		hero.makeNums++;
		this.save();
		globalEvents.emit(GlobalEvent.ConfirmMakeHero, heroId);
		AnalyticsManager.getInstance().reportAlchemyMakeHero({
			Hero_id: heroId,
			Hero_Quality: HeroCfg.Instance.get(heroId)!.grade,
			Alchemy_Progress: this.getHeroProgress(heroId),
		});
	}

	// The alchemy day, which begins at eight, and its free coins

	/** Milliseconds until the next one. */
	getDayResetRemainTime(): number {
		return Math.max(0, endOfDay(this.record.lastDayResetTimeStamp) - Tools.GetNowTime());
	}

	isDayCoinFree(): boolean {
		return this.record.freeRewardNums === 0;
	}

	getAlchemyDayRewardNum(): number {
		const { ALCHEMY_OUT_INIT, ALCHEMY_OUT_ADD, ALCHEMY_MAX_ADD } = GameConst;
		const furtherHeroes = HeroData.Instance.getAllDatas().size - 1;
		return ALCHEMY_OUT_INIT + Math.min(ALCHEMY_MAX_ADD, ALCHEMY_OUT_ADD * furtherHeroes);
	}

	/** Some of today's coins would be lost, because the player holds so many. */
	isWillOverMaxAlchemyCoin(): boolean {
		return this.getCoins() + this.getAlchemyDayRewardNum() > GameConst.ALCHEMY_MAX_INIT;
	}

	/** Today's coins without those for which there is no room. */
	getRealAddDayRewardNum(): number {
		const room = Math.max(0, GameConst.ALCHEMY_MAX_INIT - this.getCoins());
		return Math.min(this.getAlchemyDayRewardNum(), room);
	}

	/** Gives today's free coins and answers how many; whoever shows them tells the counters. */
	getDayFreeCoin(): number {
		if (!this.isDayCoinFree()) return 0;
		const coins = this.getRealAddDayRewardNum();
		this.record.freeRewardNums = 1;
		this.save();
		UserData.Instance.addMemItem(ASSET_TYPE.AlchemyCoin, coins, { type: AssetGetType.AlchemyReward });
		return coins;
	}

	/** Shows the player where alchemy is, once it is open. */
	checkGuide(): void {
		if (UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Alchemy)) {
			playerNeighbours.guide.checkSpecial(SpecialGuideEnum.TouchAlchemyMineButton);
		}
	}

	private fixUpdate(): void {
		this.checkDay();
		this.checkMake();
	}

	private checkDay(): void {
		if (!isDayOver(this.record.lastDayResetTimeStamp)) return;
		MgrAlchemyShop.Instance.dayReset();
		this.record.lastDayResetTimeStamp = gameDayStart();
		this.record.freeRewardNums = 0;
		this.save();
		globalEvents.emit(GlobalEvent.AlchemyDayReset);
	}

	private checkMake(): void {
		if (this.isMaking() && this.getMakeHeroRemainTime() <= 0) this.finishMakeHero(this.getCurHeroId());
	}

	private getCoins(): number {
		return Math.trunc(Number(UserData.Instance.getItem(ASSET_TYPE.AlchemyCoin)));
	}

	private isOpen(): boolean {
		return UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Alchemy);
	}

	private heroes(): AlchemyHero[] {
		return [...this.record.heroDatas.values()];
	}

	/** Whoever changes it saves. */
	private get record(): AlchemyRecord {
		return this.kept.current;
	}

	private save(): void {
		this.kept.save();
	}
}
