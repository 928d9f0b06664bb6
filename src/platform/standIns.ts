/*
 * The parts of the platform that are not built yet. Each does the least that the rest of the game relies on, and goes
 * when the real one comes:
 *
 *   StandInSdkWrapper   in a file of its own: the channels Test, Dummy, WECHAT, BYTEDANCE and ANDROID
 *   AnalyticsManager    the reports of the managers that are there, without the properties that go with every report
 *   ReporterBridge      sends nothing anywhere
 *
 * Install tracking, subscription messages and the client of the game's server are missing altogether.
 */
type Properties = Record<string, unknown>;

/** Takes every report and property and drops it. */
export class ReporterBridge {
	static init(): void {}
	static reportEvent(_name: string, _params: Properties): void {}
	static setUserProperty(_properties: Properties): void {}
	static setOnceUserProperty(_properties: Properties): void {}
	static incUserProperty(_properties: Properties): void {}
}

/** The reports of the start-up, the levels, heroes, relics, quests and the tutorial. */
export class AnalyticsManager {
	private static readonly instance = new AnalyticsManager();
	static gameDataQuerier = { isNew: () => false };
	private static version = "";
	/** When the current stretch of play began, in milliseconds of the game clock. */
	static gameTime = 0;

	static getInstance(): AnalyticsManager {
		return AnalyticsManager.instance;
	}
	static setGameDataQuerier(querier: { isNew(): boolean }): void {
		AnalyticsManager.gameDataQuerier = querier;
	}
	static setVersion(version: string): void {
		AnalyticsManager.version = version;
	}
	static setNormalLevelID(_level: number): void {}

	reportCommonProperties(): void {
		this.setOnceUserProperty({ InstallVersion: AnalyticsManager.version });
		this.setUserProperty({ GameVersion: AnalyticsManager.version });
	}
	setUserProperty(properties: Properties): void {
		ReporterBridge.setUserProperty(properties);
	}
	setOnceUserProperty(properties: Properties): void {
		ReporterBridge.setOnceUserProperty(properties);
	}
	incUserProperty(properties: Properties): void {
		ReporterBridge.incUserProperty(properties);
	}

	reportLoadingStart(params: Properties): void {
		report("Loading_Start", params);
	}
	reportStartLogin(params: Properties): void {
		report("Start_Login", params);
	}
	reportLoadingFinish(params: Properties): void {
		report("Loading_Finish", params);
	}
	reportLevelGame(params: Properties): void {
		report("Leave_Game", params);
	}
	reportRewardVideoButtonClicked(params: Properties): void {
		report("Ads_Click", params);
	}
	reportRewardVideoStarted(params: Properties): void {
		report("Ads_Suc", params);
	}
	reportRewardVideoFullyWatched(params: Properties): void {
		report("Ads_Return", params);
	}
	reportInterstitialAppear(params: Properties): void {
		report("Ads_Interstitial_Appear", params);
	}
	reportInterstitialShow(params: Properties): void {
		report("Ads_Interstitial", params);
	}
	reportBannerShow(params: Properties): void {
		report("Ads_Banner", params);
	}
	/** Too many to report all: only on the debug panel's wish, which isn't there yet. */
	reportGoldGet(_params: Properties): void {}
	reportGoldUse(params: Properties): void {
		report("Gold_Use", params);
	}
	reportGemGet(params: Properties): void {
		report("Gem_Get", params);
	}
	reportGemUse(params: Properties): void {
		report("Gem_Use", params);
	}
	reportProp(params: Properties): void {
		report("Prop", params);
	}
	reportHeroGet(params: Properties): void {
		report("Hero_Get", params);
	}
	reportLevelStart(params: Properties): void {
		report("Level_Start", params);
	}
	reportLevelSuccess(params: Properties): void {
		report("Level_Success", params);
	}
	reportLevelFail(params: Properties): void {
		report("Level_Fail", params);
	}
	reportWaveSuccess(params: Properties): void {
		report("Wave_Success", params);
	}
	reportReChallenge(params: Properties): void {
		report("Level_Rechallenge", params);
	}
	reportDungeon(params: Properties): void {
		report("Dungeon", params);
	}
	reportLegionRush_Choose(params: Properties): void {
		report("LegionRush_Choose", params);
	}
	reportLegionRush_GetRing(params: Properties): void {
		report("LegionRush_GetRing", params);
	}
	reportRankOpen(params: Properties): void {
		report("Rank_Open", params);
	}
	reportRankBossStart(params: Properties): void {
		report("RankBoss_Start", params);
	}
	reportRankBossFinish(params: Properties): void {
		report("RankBoss_Finish", params);
	}
	reportRankBossReward(params: Properties): void {
		report("Rank_Reward", params);
	}
	reportSevenChallengeFinish(params: Properties): void {
		report("SevenChallenge_Finish", params);
	}
	reportSevenChallengeReward(params: Properties): void {
		report("SevenChallenge_Reward", params);
	}
	reportSevenLoginReward(params: Properties): void {
		report("SevenLogin_Reward", params);
	}
	reportRankShopBuy(params: Properties): void {
		report("RankShop_Buy", params);
	}
	reportRankShopRefresh(params: Properties): void {
		report("RankShop_Refresh", params);
	}
	reportHeroLevelUp(params: Properties): void {
		report("Hero_LevelUp", params);
	}
	reportHeroBreak(params: Properties): void {
		report("Hero_Break", params);
	}
	reportMainTask(params: Properties): void {
		report("MainTask", params);
	}
	reportDailyTask(params: Properties): void {
		report("DailyTask", params);
	}
	reportSummon(params: Properties): void {
		report("Summon", params);
	}
	reportPassTask(params: Properties): void {
		report("PassTask", params);
	}
	reportGuideStart(params: Properties): void {
		report("Guide_Start", params);
	}
	reportGuideFinish(params: Properties): void {
		report("Guide_Finish", params);
	}
	reportGetToy(params: Properties): void {
		report("Toy_Get", params);
	}
	reportToyStrong(params: Properties): void {
		report("Toy_Streng", params);
	}
	reportToyMerge(params: Properties): void {
		report("Toy_Merge", params);
	}
	reportTreasureFind(params: Properties): void {
		report("Treasure_Find", params);
	}
	reportTreasureLevelUp(params: Properties): void {
		report("Treasure_LevelUp", params);
	}
	reportBuyTreasure(params: Properties): void {
		report("Precious_Find", params);
	}
	reportUpTreasure(params: Properties): void {
		report("Precious_LevelUp", params);
	}
	reportRingStreng(params: Properties): void {
		report("Ring_Streng", params);
	}
	reportRingBreak(params: Properties): void {
		report("Ring_Break", params);
	}
	reportPlunderBuildingOut(params: Properties): void {
		report("Plunder_BuildingOut", params);
	}
	reportPlunderBuildingLevelUp(params: Properties): void {
		report("Plunder_BuildingLevelUp", params);
	}
	reportPlunderLevelUp(params: Properties): void {
		report("Plunder_LevelUp", params);
	}
	reportPlunderQuestReward(params: Properties): void {
		report("Plunder_QuestReward", params);
	}
	reportAlchemyMakeHero(params: Properties): void {
		report("Alchemy_MakeHero", params);
	}
	reportAlchemyBuy(params: Properties): void {
		report("Alchemy_Buy", params);
	}
	reportAlchemyRefreshShop(params: Properties): void {
		report("Alchemy_Refresh", params);
	}
}

/** Asking whether the player is new also notes the day of the first start. */
function report(event: string, params: Properties): void {
	ReporterBridge.reportEvent(event, { ...params, IsNew: AnalyticsManager.gameDataQuerier.isNew() });
}
