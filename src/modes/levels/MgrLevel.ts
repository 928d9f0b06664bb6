import { BattleWorld } from "../../battle";
import {
	type Amount,
	type ASSET_TYPE,
	form,
	GAME_LEVEL_TYPE,
	GlobalEvent,
	GuideConditionType,
	Kept,
	Language,
	MgrBase,
	NumberPlus,
	UnlockSysType,
} from "../../core";
import { component, globalEvents, services } from "../../engine";
import { AdsManager, AnalyticsManager, InsertAdType, MgrAds, OpenUIType } from "../../platform";
import { neighbours as playerNeighbours, UserData } from "../../player";
import { LevelCfg } from "../../tables";
import { Alert, Toast } from "../../ui";
import { followDungeons } from "./count";
import { DungeonKeys } from "./DungeonKeys";
import { DungeonRecords, highestDifficulty } from "./DungeonRecords";
import { DUNGEONS, type RushReward, videoOf } from "./dungeons";
import * as strengths from "./enemyStrengths";

/**
 * How far the player has come, in the campaign and in every dungeon. Dungeons are entered here, and tell here that they
 * were won. It also knows how strong the enemies of each mode are.
 */
@component("MgrLevel")
export class MgrLevel extends MgrBase {
	declare static Instance: MgrLevel;

	private readonly highest = new Kept("user-normal-unlock-level", form.number(1));
	private readonly current = new Kept("user-normal-curr-level", form.number(1));
	private readonly keys = new DungeonKeys();
	private readonly records = new DungeonRecords();

	/** The highest level of the campaign that was reached. */
	get unlockLevel(): number {
		return existingLevel(this.highest.value);
	}

	/** The level of the campaign that is being played. */
	get currNormalLevel(): number {
		return existingLevel(this.current.value);
	}

	set currNormalLevel(level: number) {
		if (level === this.currNormalLevel) return;
		this.current.value = level;
		this.reportLevel();
	}

	override load(): void {
		this.records.load();
		if (this.unlockLevel === 1) AnalyticsManager.getInstance().setUserProperty({ LevelMax: 1 });
		if (this.currNormalLevel > 1) this.reportLevel();
		this.keys.load();
	}

	override initLoadData(): void {
		this.startTimer(() => this.keys.checkTopUp());
		followDungeons(this);
	}

	// The campaign

	completeNormall(level: number): void {
		this.unlockNormalLevel(level);
	}

	/** Notes a new highest level, and starts the guide that has waited for it. */
	unlockNormalLevel(level: number): void {
		if (level <= this.unlockLevel) return;
		this.highest.value = level;
		AnalyticsManager.getInstance().setUserProperty({ LevelMax: level });
		globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.Level, level);
		const { guide } = playerNeighbours;
		const lesson = guide.getSpecialGuideEnum(GuideConditionType.UNLOCK_CUSTOMS, level);
		if (lesson) guide.checkSpecial(lesson);
	}

	// Entering dungeons

	/** Begins a dungeon if the player has a key, or watches a video for one. Answers whether it begins. */
	async enterBossLevel(mode: GAME_LEVEL_TYPE): Promise<boolean> {
		const { key, dailyVideos } = DUNGEONS.get(mode)!;
		if (!NumberPlus.compare(UserData.Instance.getItem(key), 1)) {
			if (this.getAdCount(mode) >= dailyVideos()) {
				Toast.warn(Language.Instance.getLangByID("Can't enter the dungeon anymore"));
				return false;
			}
			if (!(await this.offerKey(mode))) return false;
		}
		BattleWorld.Instance.switchGameMode(mode);
		return true;
	}

	/** The item that opens a dungeon. */
	getBossLevelKey(mode: GAME_LEVEL_TYPE): ASSET_TYPE {
		return DUNGEONS.get(mode)!.key;
	}

	getGameTicket(mode: GAME_LEVEL_TYPE): ASSET_TYPE {
		return this.getBossLevelKey(mode);
	}

	/** The keys of all dungeons that have an entrance. */
	get dungeonKeys(): readonly number[] {
		return [...DUNGEONS.values()].flatMap(({ key, entrance }) => (entrance ? [key] : [])).sort((a, b) => a - b);
	}

	/** Entries for a video since the last keys came. */
	getAdCount(mode: GAME_LEVEL_TYPE): number {
		return this.keys.videosOf(mode);
	}

	getDailyInitKeyCount(mode: GAME_LEVEL_TYPE): number {
		return DUNGEONS.get(mode)!.dailyKeys();
	}

	/** The moment, in milliseconds, from which the day of the last keys counts. */
	get lastAutoReplenished(): number {
		return this.keys.lastTopUp;
	}

	// How hard dungeons are, and how often they were won

	getCurDifficulty(mode: GAME_LEVEL_TYPE): number {
		return this.records.getCurrent(mode);
	}

	setCurDifficulty(mode: GAME_LEVEL_TYPE, difficulty: number): void {
		this.records.setCurrent(mode, difficulty);
	}

	getMaxDifficulty(mode: GAME_LEVEL_TYPE): number {
		return this.records.getHighest(mode);
	}

	setMaxDifficulty(mode: GAME_LEVEL_TYPE, difficulty: number): void {
		this.records.setHighest(mode, difficulty);
	}

	/** The last difficulty that a dungeon has, 0 where there is only one. */
	getBossLevelMaxCfgLevel(mode: GAME_LEVEL_TYPE): number {
		return highestDifficulty(mode);
	}

	getBossLevelCompleteCount(mode: GAME_LEVEL_TYPE, difficulty: number): { count: number; totalCount: number } {
		return this.records.getCount(mode, difficulty);
	}

	addBossLevelCompleteCount(mode: GAME_LEVEL_TYPE, difficulty: number): void {
		this.records.count(mode, difficulty);
	}

	/** A dungeon has ended with a result. */
	completeBossLevel(mode: GAME_LEVEL_TYPE): void {
		this.addBossLevelCompleteCount(mode, this.getCurDifficulty(mode));
		this.reportDungeon(mode);
		this.unlockDifficulty(mode);
		MgrAds.Instance.showInterstitial(InsertAdType.RushAd, OpenUIType.Rush);
	}

	/** Opens the next difficulty to a player who is at the highest one. */
	unlockDifficulty(mode: GAME_LEVEL_TYPE): void {
		if (this.records.raise(mode)) globalEvents.emit(GlobalEvent.BossLevelUnlockDifficulty, mode);
	}

	/** What a win at the current difficulty pays; undefined where that is not one item. */
	getReward(mode: GAME_LEVEL_TYPE): RushReward | undefined {
		const reward = DUNGEONS.get(mode)?.reward;
		return reward && { asset: reward.asset, count: reward.count(this.getCurDifficulty(mode)) };
	}

	/** The same for reports: "item|count". */
	calcRewardCount(mode: GAME_LEVEL_TYPE): string {
		const description = DUNGEONS.get(mode)?.describeReward?.();
		if (description !== undefined) return description;
		const reward = this.getReward(mode);
		return reward ? `${reward.asset}|${reward.count}` : "";
	}

	reportDungeon(mode: GAME_LEVEL_TYPE): void {
		const difficulty = this.getCurDifficulty(mode);
		const { count, totalCount } = this.getBossLevelCompleteCount(mode, difficulty);
		services.log.log(`levelMax=${difficulty}`, this.getMaxDifficulty(mode));
		AnalyticsManager.getInstance().reportDungeon({
			Dungeon_Type: GAME_LEVEL_TYPE[mode],
			Dungeon_Level: difficulty,
			Dungeon_Reward: this.calcRewardCount(mode),
			Dungeon_Times: count,
			Dungeon_Total: totalCount,
		});
	}

	// How strong enemies are

	calcEnemyData(enemyId: number, level: number): strengths.Strength & { readonly gold: Amount } {
		return strengths.campaignEnemy(enemyId, level);
	}

	/** The waves count from 0. */
	calcBossRushLevelData(enemyId: number, wave: number): strengths.Strength {
		return strengths.bossRushEnemy(enemyId, wave, this.getCurDifficulty(GAME_LEVEL_TYPE.BossRush));
	}

	calcGoldRushLevelData(enemyId: number): strengths.Strength {
		return strengths.goldRushEnemy(enemyId, this.getCurDifficulty(GAME_LEVEL_TYPE.GoldRush));
	}

	calCaveRushLevelData(enemyId: number): strengths.Strength {
		return strengths.caveRushEnemy(enemyId, this.getCurDifficulty(GAME_LEVEL_TYPE.CaveRush));
	}

	calcDwarvenkingRushLevelData(enemyId: number, level: number): strengths.Strength {
		return strengths.dwarvenKing(enemyId, level);
	}

	calCaveRankActivityData(bossLevel: number, stage: number): strengths.Strength & { readonly totalHp: Amount } {
		return strengths.rankBoss(bossLevel, stage);
	}

	private reportLevel(): void {
		AnalyticsManager.getInstance().setUserProperty({ Chapter: this.currNormalLevel });
	}

	/** Asks whether the player wants a key for a video. Answers whether he has earned it. */
	private offerKey(mode: GAME_LEVEL_TYPE): Promise<boolean> {
		const dungeon = DUNGEONS.get(mode)!;
		const video = videoOf(mode);
		return new Promise((resolve) => {
			const alert = Alert.open(Language.Instance.getLangByID("Watch an ad and get tickets"));
			alert.cancel(() => {
				dungeon.onVideoDeclined?.();
				resolve(false);
			});
			alert.confirmAd(() => {
				void AdsManager.getInstance().showRewardedVideo({
					AdsType: video,
					OpenUi: video,
					onSucceed: () => {
						UserData.Instance.addItem(dungeon.key, 1);
						this.keys.countVideo(mode);
						dungeon.onVideo?.();
						resolve(true);
					},
					onCancel: () => resolve(false),
					onFail: () => resolve(false),
				});
			});
		});
	}
}

/** Saves may know of levels that the campaign doesn't have any more. */
function existingLevel(saved: number): number {
	return Math.max(1, Math.min(saved, LevelCfg.Instance.getMax()));
}
