import {
	type Amount,
	form,
	GameConst,
	GlobalEvent,
	Kept,
	MgrBase,
	MgrUi,
	NumberPlus,
	SECOND,
	Tools,
	UIPrefabs,
} from "../core";
import { appEvents, component, globalEvents, services, type Vec2 } from "../engine";
import { UserData } from "../player";
import { BuildingCfg, BuildingLevelCfg, type BuildingRow, PlunderLevel, type PlunderQuestRow } from "../tables";
import type { UIMapCtr } from "../ui";
import { type Building, NEVER, NOBODY, type Plunder, plunderForm, type Takings } from "./buildings";
import { addExperience, LevelRewards } from "./LevelRewards";
import { coinsAt, cyclesToFill, expAt, isFull, lossBy, measureOf, onGrid, outputOf, rateOf } from "./production";
import { type RobQuest, type RobQuestState, RobQuests, RobQuestType } from "./RobQuests";
import { SpeedUp } from "./SpeedUp";

/**
 * The buildings that heroes look after. They make coins and experience in whole cycles, whether the game runs or not,
 * until they are full. Experience raises the plunder level, which opens further buildings and has all of them make more.
 */
@component("MgrRob")
export class MgrRob extends MgrBase {
	declare static Instance: MgrRob;

	private readonly kept = new Kept("robDataKey", plunderForm);
	/** Whether the player has ever looked at what plunder levels bring. */
	private readonly areRewardsSeen = new Kept("isShowRobRewardKey", form.flag());
	private readonly quests = new RobQuests((quest) => this.levelFor(quest));
	private readonly rewards = new LevelRewards();
	private readonly speedUp = new SpeedUp(
		() => this.robData,
		() => this.saveRobData(),
	);
	private mapCtr: UIMapCtr | null = null;

	override load(): void {
		this.kept.load();
		this.speedUp.bringBack();
		this.initBuildInfo();
		this.quests.load();
	}

	override initLoadData(): void {
		globalEvents.on(GlobalEvent.HeroLevelChange, this.onHeroLevelChange, this);
		// What was made meanwhile is counted before the timers go on.
		appEvents.on(GlobalEvent.GameResume, this.initBuildInfo, this);
		this.startTimer(this.fixUpdate, 0.1);
		this.startTimer(() => this.speedUp.checkEnd());
	}

	// Buildings

	getRobDataInfo(): Readonly<Plunder> {
		return this.robData;
	}

	getBuildInfo(id: number): Building | null {
		return this.robData.buildInfo.find((building) => building.id === id) ?? null;
	}

	getBuildByHero(heroId: number): Building | null {
		return this.robData.buildInfo.find((building) => building.heroId === heroId) ?? null;
	}

	isHeroEquiped(heroId: number): boolean {
		return this.getBuildByHero(heroId) !== null;
	}

	getBuildingCfg(id: number): BuildingRow {
		return BuildingCfg.Instance.get(id)!;
	}

	getBuildMaxLevel(id: number): number {
		return BuildingLevelCfg.Instance.getBuildMaxLevel(id);
	}

	isUnlockBuild(id: number): boolean {
		return this.robData.robLevel >= this.getBuildingCfg(id).unlockLevel;
	}

	getUnlockBuildNum(): number {
		return this.robData.buildInfo.filter(({ id }) => this.isUnlockBuild(id)).length;
	}

	canLvUpBuild(id: number): boolean {
		const { level } = this.getBuildInfo(id)!;
		const balance = UserData.Instance.getItem(this.getBuildingCfg(id).levelUpId);
		return level < this.getBuildMaxLevel(id) && NumberPlus.compare(balance, priceOf(id, level));
	}

	/** Builds a building, or raises its level. Answers whether it could be paid. */
	LvUpBuild(id: number): boolean {
		if (!this.canLvUpBuild(id)) return false;
		const building = this.getBuildInfo(id)!;
		UserData.Instance.subItem(this.getBuildingCfg(id).levelUpId, priceOf(id, building.level));
		building.level++;
		this.refreshBuildMaxStock(building);
		this.quests.check(RobQuestType.Build, id);
		return true;
	}

	// Heroes at work

	/** Puts a hero to work, wherever he has worked before. */
	changeBuildHero(id: number, heroId: number): void {
		this.unEquipHero(heroId);
		this.employ(this.getBuildInfo(id)!, heroId, onGrid(Tools.GetNowTime()));
	}

	unEquipHero(heroId: number): void {
		const building = heroId === NOBODY ? null : this.getBuildByHero(heroId);
		if (building) this.employ(building, NOBODY, NEVER);
	}

	/** The share of its output that a building loses with this hero, who is below the level that it asks for. */
	getRobHeroOutDiff(id: number, heroId: number): number {
		return lossBy(id, heroId);
	}

	/** The share that is left with the hero who works there: 1 from the right level on, 0 without a hero. */
	getHeroAddRate(id: number): number {
		const { heroId } = this.getBuildInfo(id)!;
		return heroId === NOBODY ? 0 : 1 - lossBy(id, heroId);
	}

	// What they make

	/** The factor of a building's output and storage. */
	getAllRate(building: Building): number {
		return rateOf(building, this.robData.robLevel);
	}

	/** Coins of a cycle. */
	getBaseOutCoin(building: Building): string {
		return measureOf(building, this.robData.robLevel, "outNum");
	}

	/** What it can hold with the hero who works there. */
	getBaseMaxStock(building: Building): string {
		return measureOf(building, this.robData.robLevel, "maxStock");
	}

	isMaxStockCoin(id: number): boolean {
		return isFull(this.getBuildInfo(id)!);
	}

	/** Cycles until it is full. */
	getMaxSheaves(id: number): number {
		return cyclesToFill(this.getBuildInfo(id)!, this.robData.robLevel);
	}

	/** Seconds of a cycle. */
	getConfigOutTime(id: number): number {
		return this.getBuildingCfg(id).time;
	}

	getSpeedUpOutTime(id: number): number {
		return this.getConfigOutTime(id) / GameConst.PLUNDER_SPEEDUP_NUM;
	}

	/** Seconds of the cycle that runs now. */
	getOutTime(id: number): number {
		return this.robData.speedUpEndTime === NEVER ? this.getConfigOutTime(id) : this.getSpeedUpOutTime(id);
	}

	/** Coins that will be there at a moment, if nobody takes any. */
	getBuildOutCoinCount(id: number, time: number): string {
		return this.isUnlockBuild(id) ? coinsAt(time, this.getBuildInfo(id)!, this.robData) : "0";
	}

	getBuildOutExp(id: number, time: number): string {
		return this.isUnlockBuild(id) ? expAt(time, this.getBuildInfo(id)!, this.robData) : "0";
	}

	/** Somebody is at work. */
	isOutCoin(): boolean {
		return this.robData.buildInfo.some(({ heroId }) => heroId !== NOBODY);
	}

	/** Somebody waits beside a full building. */
	showRedPoint(): boolean {
		return this.robData.buildInfo.some((building) => building.heroId !== NOBODY && isFull(building));
	}

	/** What all buildings make in so many hours, by coin; with nobody at work, what the first one would. */
	getAllBuildReward(hours: number): Record<string, string> {
		return outputOf(this.robData, hours);
	}

	/** Takes everything out of a building. The cycle that runs is lost. */
	receiveOutCoinAndExp(id: number): Takings {
		const building = this.getBuildInfo(id)!;
		const { stockCoin: coin, stockExp: exp } = building;
		const { outId: coinType } = this.getBuildingCfg(id);
		UserData.Instance.addItem(coinType, coin);
		Object.assign(building, { stockCoin: "0", stockExp: "0", startTime: onGrid(Tools.GetNowTime()) });
		const levelUpList = this.addRobExp(exp);
		this.rewards.owe(levelUpList);
		this.quests.check(RobQuestType.RobLevel, NOBODY);
		return { coin, exp, coinType, levelUpList };
	}

	// The speed-up

	isSpeedUp(): boolean {
		return this.speedUp.isOn;
	}

	canSpeedUp(): boolean {
		return this.speedUp.canGrow;
	}

	/** In minutes. */
	getSpeedUpRemainTime(): number {
		return this.speedUp.minutesLeft;
	}

	getSpeedUpProgress(): number {
		return this.speedUp.minutesLeft / GameConst.PLUNDER_SPEEDUP_MAXTIME;
	}

	/** Begins a speed-up, or makes it last longer. */
	addSpeedUp(): void {
		if (this.canSpeedUp()) this.speedUp.grow();
		else services.log.debug("加速时间已满");
	}

	// The plunder level

	getRobMaxLevel(): number {
		return PlunderLevel.Instance.getMaxLevel();
	}

	/** Answers the levels that this experience has brought, the lowest first. */
	addRobExp(exp: Amount): number[] {
		const levels = addExperience(this.robData, exp);
		this.saveRobData();
		return levels;
	}

	/** Levels whose rewards the player hasn't been shown, and so hasn't got. */
	getOwedLevels(): readonly number[] {
		return this.rewards.owed;
	}

	/** Gives the rewards of a level, once. Answers the cards of a box; null without one. */
	payLevelReward(level: number): unknown {
		return this.rewards.pay(level, this.getUnlockBuildNum());
	}

	/** Shows the levels that were reached one after another, from `curIndex` on. */
	popLevelUpView(upLevels: readonly number[], curIndex: number): void {
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIRobLevelUpView, { data: { upLevels, curIndex } });
	}

	/** Notes that the player has seen what levels bring. */
	setShowRobReward(): void {
		this.areRewardsSeen.value = true;
	}

	getIsShowRobReward(): boolean {
		return this.areRewardsSeen.value;
	}

	// Quests

	getCurQuestId(): number {
		return this.quests.curQuestId;
	}

	getQuestData(id: number): RobQuest | null {
		return this.quests.getData(id);
	}

	getQuestState(id: number): RobQuestState {
		return this.quests.getState(id);
	}

	checkQuest(type: RobQuestType, buildingId = NOBODY): void {
		this.quests.check(type, buildingId);
	}

	completeQuest(id: number): void {
		this.quests.complete(id);
	}

	receiveQuest(id: number): boolean {
		return this.quests.receive(id);
	}

	/** Gives the reward of the current quest, if it is complete, and goes on to the next one. */
	payQuest(sourcePos: Vec2): boolean {
		return this.quests.pay(sourcePos, this.robData.robLevel);
	}

	// The land that is open, or was last

	setMapCtr(mapCtr: UIMapCtr): void {
		this.mapCtr = mapCtr;
	}

	getMapCtr(): UIMapCtr | null {
		return this.mapCtr;
	}

	// How time passes

	/** Counts what was made while nobody looked. */
	private initBuildInfo(): void {
		const { buildInfo } = this.robData;
		const now = onGrid(Tools.GetNowTime());
		for (const building of buildInfo) {
			this.stockUp(building, now);
			const cycle = SECOND * this.getOutTime(building.id);
			building.startTime = onGrid(now - Math.max(0, (now - building.startTime) % cycle));
		}
		for (const { id } of Object.values(BuildingCfg.Instance.getAll())) {
			if (this.getBuildInfo(id)) continue;
			const building = { id, level: 0, heroId: NOBODY, startTime: NEVER, stockCoin: "0", stockExp: "0", maxStock: "0" };
			buildInfo.push({ ...building, maxStock: this.getBaseMaxStock(building) });
		}
		this.saveRobData();
	}

	/** Every building pays at the end of its cycle. */
	private fixUpdate(): void {
		const now = onGrid(Tools.GetNowTime());
		for (const building of this.robData.buildInfo) {
			const { id, heroId, startTime } = building;
			if (heroId === NOBODY || now <= startTime || isFull(building)) continue;
			if ((now - startTime) % (SECOND * this.getOutTime(id)) !== 0) continue;
			this.stockUp(building, now);
			building.startTime = now;
			this.saveRobData();
		}
	}

	/** Experience first: how much of it there is depends on the room that is left for coins. */
	private stockUp(building: Building, time: number): void {
		building.stockExp = this.getBuildOutExp(building.id, time);
		building.stockCoin = this.getBuildOutCoinCount(building.id, time);
		if (!isFull(building)) building.maxStock = this.getBaseMaxStock(building);
	}

	private employ(building: Building, heroId: number, startTime: number): void {
		Object.assign(building, { heroId, startTime });
		building.maxStock = this.getBaseMaxStock(building);
		this.saveRobData();
	}

	private onHeroLevelChange(heroId: number): void {
		const building = this.getBuildByHero(heroId);
		if (building) this.refreshBuildMaxStock(building);
	}

	/** A full building keeps its limit until it is emptied. */
	private refreshBuildMaxStock(building: Building): void {
		if (!isFull(building)) building.maxStock = this.getBaseMaxStock(building);
		this.saveRobData();
	}

	private levelFor({ questType, buildingId }: PlunderQuestRow): number {
		return questType === RobQuestType.Build ? (this.getBuildInfo(buildingId)?.level ?? 0) : this.robData.robLevel;
	}

	/** Whoever changes it saves. */
	private get robData(): Plunder {
		return this.kept.current;
	}

	private saveRobData(): void {
		this.kept.save();
	}
}

/** From a level to the next. */
function priceOf(buildingId: number, level: number): Amount {
	return BuildingLevelCfg.Instance.getCfg(buildingId, level)!.levelCost;
}
