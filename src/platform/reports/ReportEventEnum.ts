/** The name of an event. Its type knows what is told with it. */
export type ReportEvent<Fields extends string = string> = string & { readonly fields?: Fields };

/**
 * Gives the name back unchanged: at run time an event is a plain string, and `fields` is never
 * set. `Fields` lives in the type alone, where `AnalyticsManager` infers it to type the parameters
 * of the operation. So `event<"Guide_ID">("Guide_Start")` lets `reportGuideStart({ Guide_ID: 3 })`
 * compile and refuses a call without `Guide_ID`. The type argument has to be written out, since
 * the name says nothing about it; without it, or with `string`, any field names pass. A new entry
 * in the list below is enough for a new operation, because `AnalyticsManager` builds its methods
 * from the entries, with the key as the method's name and this string as the event's.
 */
const event = <Fields extends string>(name: string): ReportEvent<Fields> => name;

/** Everything that happens in the game and is worth a report, by the operation of `AnalyticsManager` that reports it. */
export const ReportEventEnum = {
	// The start, and the end of a stretch of play
	reportLoadingStart: event<"FirstBegin">("Loading_Start"),
	reportLoadingFinish: event<"Loading_Duration" | "FirstBegin">("Loading_Finish"),
	reportStartLogin: event<"FirstBegin">("Start_Login"),
	reportLevelGame: event<"Summon_Gear" | "Summon_Skill" | "Summon_Partner" | "Duration">("Leave_Game"),
	reportGetLocalDataError: event<string>("Get_Local_Error"),
	reportSaveLocalDataError: event<string>("Save_Local_Error"),

	// Ads and sharing
	reportRewardVideoButtonClicked: event<"AdsType" | "OpenUi">("Ads_Click"),
	reportRewardVideoStarted: event<"AdsType" | "OpenUi">("Ads_Suc"),
	reportRewardVideoFullyWatched: event<"AdsType" | "OpenUi">("Ads_Return"),
	reportInterstitialAppear: event<"AdsType" | "OpenUi" | "Times">("Ads_Interstitial_Appear"),
	reportInterstitialShow: event<"AdsType" | "OpenUi" | "Times">("Ads_Interstitial"),
	reportBannerShow: event<"Times" | "OpenUi">("Ads_Banner"),
	reportShare: event<"Share_Type">("Share_Get"),
	reportSubscribePromission: event<"Push_Type">("Push_Get"),

	// The campaign and the dungeons
	reportLevelStart: event<"EnterType">("Level_Start"),
	reportLevelSuccess: event<"SuccessType" | "MonsterKill" | "MonsterNumber">("Level_Success"),
	reportLevelFail: event<"FailType" | "MonsterKill" | "MonsterNumber">("Level_Fail"),
	reportWaveSuccess: event<"SuccessType" | "MonsterNumber">("Wave_Success"),
	reportReChallenge: event<"StartTimes">("Level_Rechallenge"),
	reportDungeon: event<"Dungeon_Type" | "Dungeon_Level" | "Dungeon_Reward" | "Dungeon_Times" | "Dungeon_Total">(
		"Dungeon",
	),
	reportLegionRush_Choose: event<
		| "LegionRush_Level"
		| "LegionRush_Num"
		| "LegionRush_Wave"
		| "LegionRand_Id"
		| "LegionRush_PropId"
		| "LegionRush_UpNum"
		| "LegionRush_UpType"
		| "LegionRush_IsBoss"
	>("LegionRush_Choose"),
	reportLegionRush_GetRing: event<
		"LegionRush_Level" | "LegionRush_Wave" | "LegionRush_Prop" | "LegionRush_RingLevel" | "LegionRush_Quality"
	>("LegionRush_GetRing"),

	// The wallet
	reportGoldGet: event<"GetGoldNum" | "GetType">("Gold_Get"),
	reportGoldUse: event<"CostGoldNum" | "Prop_Type">("Gold_Use"),
	reportGemGet: event<"GemNum" | "GetType">("Gem_Get"),
	reportGemUse: event<"GemNum" | "GemUse_Type">("Gem_Use"),
	reportProp: event<"Prop_Cost" | "Prop_Level" | "Prop_Type">("Prop"),

	// Quests, lessons and presents
	reportDailyTask: event<"Task_ID" | "Task_Ad" | "Reward">("DailyTask"),
	reportMainTask: event<"Task_ID" | "Reward">("MainTask"),
	reportPassTask: event<"Task_ID" | "Reward" | "PremiumPass" | "PassLevel">("PassTask"),
	reportGuideStart: event<"Guide_ID">("Guide_Start"),
	reportGuideFinish: event<"Guide_ID">("Guide_Finish"),
	reportSevenLoginReward: event<"LoginReward" | "SevenLogin_ID">("SevenLogin_Reward"),
	reportSevenChallengeReward: event<"SevenChallenge_ID" | "Reward_Type" | "SevenChallenge_Points" | "LoginReward">(
		"SevenChallenge_Reward",
	),
	reportSevenChallengeFinish: event<
		"SevenChallenge_ID" | "SevenChallenge_Points" | "SevenChallenge_UnlockDay" | "SevenChallenge_FinishDay"
	>("SevenChallenge_Finish"),

	// Heroes and what they wear
	reportSummon: event<"Summon_Kind" | "Summon_Level" | "Summon_Total" | "Summon_Type">("Summon"),
	reportHeroGet: event<"Hero_ID" | "Hero_Type" | "Hero_Quality" | "Hero_Cost">("Hero_Get"),
	reportHeroLevelUp: event<"Hero_ID" | "Hero_Level" | "Hero_Quality" | "HeroExp_Num" | "Hero_Star">("Hero_LevelUp"),
	reportHeroBreak: event<"Hero_ID" | "Hero_Level" | "Hero_Quality" | "HeroExp_Num" | "Hero_Star" | "HeroBreak_Num">(
		"Hero_Break",
	),
	reportGetToy: event<"ToySummon_Level" | "Toy_Id" | "Toy_Prop" | "Toy_UnlockProp" | "Toy_Quality">("Toy_Get"),
	reportToyStrong: event<"Toy_Id" | "Hero_Id" | "Toy_Quality" | "Toy_Level" | "ToyChip_Num" | "ToyChip_Count">(
		"Toy_Streng",
	),
	reportToyMerge: event<"Toy_Id" | "Hero_Id" | "Toy_Quality" | "Toy_Level" | "ToyMaterial_Id" | "Toy_NextId">(
		"Toy_Merge",
	),
	reportTreasureFind: event<
		"Treasure_ID" | "Treasure_Type" | "Treasure_FInd_Num" | "TreasureCoin_Cost" | "TreasureCoin_Num"
	>("Treasure_Find"),
	reportTreasureLevelUp: event<
		"Treasure_ID" | "Treasure_Type" | "Treasure_Level" | "TreasureCoin_Cost" | "TreasureCoin_Num"
	>("Treasure_LevelUp"),
	reportBuyTreasure: event<
		"Precious_ID" | "Precious_Type" | "Precious_FInd_Num" | "PreciousCoin_Cost" | "PreciousCoin_Num"
	>("Precious_Find"),
	reportUpTreasure: event<
		"Precious_ID" | "Precious_Type" | "Precious_Level" | "PreciousCoin_Cost" | "PreciousCoin_Num"
	>("Precious_LevelUp"),
	reportRingStreng: event<RingFields>("Ring_Streng"),
	reportRingBreak: event<RingFields>("Ring_Break"),

	// Plunder and alchemy
	reportPlunderBuildingOut: event<
		| "Plunder_BuildingId"
		| "Plunder_BuildingType"
		| "Plunder_BuildingLevel"
		| "Plunder_Level"
		| "Plunder_HeroId"
		| "PlunderExp_Num"
		| "PreciousCoin_Num"
		| "PreciousCoin_Count"
	>("Plunder_BuildingOut"),
	reportPlunderBuildingLevelUp: event<
		"Plunder_BuildingLevel" | "Plunder_BuildingId" | "Plunder_BuildingType" | "PreciousCoin_Num" | "PreciousCoin_Cost"
	>("Plunder_BuildingLevelUp"),
	reportPlunderLevelUp: event<"Plunder_Level" | "Plunder_BuildingNum" | "Plunder_LevelReward">("Plunder_LevelUp"),
	reportPlunderQuestReward: event<"Plunder_QuestId" | "Plunder_Level" | "Plunder_QuestType" | "Plunder_QuestReward">(
		"Plunder_QuestReward",
	),
	reportAlchemyMakeHero: event<"Hero_id" | "Hero_Quality" | "Alchemy_Progress">("Alchemy_MakeHero"),
	reportAlchemyBuy: event<"Alchemy_Item" | "Alchemy_Num" | "AlchemyShopCoin_Cost" | "AlchemyShopCoin_Num">(
		"Alchemy_Buy",
	),
	reportAlchemyRefreshShop: event<"AlchemyShopCoin_Num" | "Alchemy_RefreshType" | "Alchemy_RefreshNum">(
		"Alchemy_Refresh",
	),

	// The ranking
	reportRankOpen: event<"Rank_Num" | "Rank_Period" | "Rank_MyPoint" | "RankShopCoin_Num" | "Rank_Level">("Rank_Open"),
	reportRankBossStart: event<
		| "Rank_Num"
		| "Rank_Period"
		| "Rank_MyPoint"
		| "Rank_Level"
		| "RankBoss_Level"
		| "RankBoss_CostType"
		| "RankBoss_CostNum"
	>("RankBoss_Start"),
	reportRankBossFinish: event<
		| "Rank_Num"
		| "Rank_Period"
		| "Rank_MyPoint"
		| "Rank_Level"
		| "RankBoss_Level"
		| "RankBoss_IsWin"
		| "RankPoint_Get"
		| "RankCoin_Get"
	>("RankBoss_Finish"),
	reportRankBossReward: event<
		"Rank_Num" | "MyRank_Num" | "Rank_Period" | "Rank_Level" | "Rank_LevelUp" | "RankReward_Get"
	>("Rank_Reward"),
	reportRankShopBuy: event<"RankShop_Item" | "RankShop_Num" | "RankShopCoin_Cost" | "RankShopCoin_Num">("RankShop_Buy"),
	reportRankShopRefresh: event<
		"RankShopCoin_Num" | "RankShop_RefreshType" | "RankShop_RefreshNum" | "RankShop_CostGem"
	>("RankShop_Refresh"),
};

/**
 * Shared by `reportRingStreng` and `reportRingBreak`. Each name in the union becomes a required
 * key of the parameters, so a name added here must be supplied by the callers of both. Leaving one
 * out, say `RingChip_Count`, fails to compile at the call, while its value may be anything, as the
 * values are typed `unknown`.
 */
type RingFields = "Ring_Id" | "Ring_Quality" | "Ring_Level" | "Ring_StrengLevel" | "RingChip_Num" | "RingChip_Count";
