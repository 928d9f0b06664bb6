/**
 * Every event that the game's rooms send to one another. The names are a contract: they are sent exactly as written,
 * leading blanks and odd spellings included. The remark behind a name lists its arguments.
 * "game-pause" and "game-resume" travel on the application bus, all others on the global one.
 */
export const GlobalEvent = {
	GamePause: "game-pause",
	GameResume: "game-resume",
	TouchScreen: "global-touch-screen", // the touch
	LaunchSceneBefore: "launch-scene-before",
	CloseAllView: "close-all-view",
	WorldInitComplete: "game-world-init-complete",
	Restart: "restart",
	LoginOut: "logout",
	ChangeGameMode: "change-game-mode",
	RedDotRefresh: "red-dot-refresh", // the red-dot id
	AssetItemChange: "asset-item-change", // - (name completed by the asset id)
	ChangeLevelWave: "change-level-wave",
	ChangeLevelToBoss: "change-level-to-boss",
	ChangeLevel: "change-level",
	RestartLevel: "restart-level",
	SwitchGameMode: "switch-gameMode",
	BossRushLevelChangeWave: "boss-rush-level-changewave",
	CaveRushLevelChangeWave: "cave-rush-level-changewave",
	ChangeMenu: "change-menu", // page (MenuPageId), tab (ToggleHeroType or ToggleShopType)
	HeroHpChange: "user-hero-hp-change", // HP, max HP, change
	HeroMaxHpChange: "user-hero-max-hp-change", // max HP
	HeroExpChange: "user-hero-exp-change", // hero id
	HeroUnlockProp: "user-hero-unlock-prop", // hero id, unlocked property
	HeroUnlockSkill: "user-hero-unlock-skill", // hero id, unlocked skill
	HeroLevelChange: "user-hero-level-change", // hero id
	HeroTotalLevelChange: "user-hero-total-level-change",
	HeroCriticalDamageChange: "user-hero-critical-damage-change", // critical damage
	HeroCriticalChanceChange: "user-hero-critical-chance-change", // critical chance
	PropChange: "prop-change", // attribute (PROP_TYPE), whether only a fight changes it for some seconds
	PropValueChange: "prop-value-change", // attribute (PROP_TYPE)
	RouletteSendReward: "roulette-send-reward",
	ChangeBattleHero: "user-change-battle-hero",
	HeroUnlock: "user-hero-unlock", // hero id
	ChangeHeroSkill: "user-change-hero-skill", // new skill id, previous skill id
	EquipWeaponChange: "user-equip-weapon-change", // new gear id, previous gear id
	EquipArmorChange: "user-equip-armor-change", // new gear id, previous gear id
	EquipRingChange: "user-equip-ring-change",
	GearOwnedChange: "user-equip-weapon-own-change",
	GearLevelUp: "user-gear-level-up", // level change {id, prev, curr}
	GearLevelUpAll: "user-gear-level-up-all", // gear kind or none, list of level changes
	GearTrans: "user-gear-trans", // merge result
	GearTransAll: "user-gear-trans-all", // gear kind, merge results
	SkillTrans: "user-skill-trans", // merge result
	SkillTransAll: "user-skill-trans-all", // merge results
	PartnerTrans: "user-partner-trans", // merge result
	PartnerTransAll: "user-partner-trans-all", // merge results
	SummonSuccess: "summon-success", // summon pool (SUMMON_TYPE)
	SummonExpChange: "summon-exp-change", // summon pool
	SummonLevelChange: "summon-level-change", // summon pool
	PartnerOwnedChange: "partner-owned-change",
	PartnerLevelUp: "partner-level-up", // level change {id, prev, curr}
	PartnerLevelUpAll: "partner-level-up-all", // list of level changes
	PartnerEquipedChange: "partner-equiped-change", // slot, previous partner id
	PartnerOpenUIEquipSelectSlot: "partner-open-ui-equip-select-slot", // partner id
	SkillOwnedChange: "skill-owned-change",
	SkillLevelUp: "skill-level-up", // level change {id, prev, curr}
	SkillLevelUpAll: "skill-level-up-all", // list of level changes
	SkillEquipedChange: "skill-equiped-change", // slot, previous skill id
	SkillOpenUIEquipSelectSlot: "skill-open-ui-equip-select-slot", // skill id
	ReleaseSkill: "skill-release", // skill id, slot index
	BossLevelUnlockDifficulty: "boss-level-unlock-new-difficulty", // mode (GAME_LEVEL_TYPE)
	GoldRushBossHurt: "gold-rush-boss-hurt",
	MineResearchStartUpgrading: "mine-research-upgrading",
	MineResearchDone: "mine-research-done",
	CompleteResearch: "complete-research", // research id
	MineResearchComplete: "mine-research-complete", // research id
	MineResearchUnlock: "mine-research-unlock", // research id
	QuestCommit: "quest-commit", // activity (QUEST_ACTIVE_ID), optional total
	QuestBatchCommit: "quest-batch-commit", // activity, count, optional total
	ChainQuestStatusChange: "chain-quest-progress-change", // quest id
	ChainQuestProgressChange: "chain-quest-progress-change", // quest id
	MasteryUnlock: "mastery-unlock", // mastery id
	MasteryLvChange: "mastery-lvup", // mastery id
	MasteryBreakLvChange: "mastery-break-lvup", // mastery id
	DailyQuestStatusChange: "daily-quest-status-change", // quest id
	DailyQuestComplete: "daily-quest-complete", // quest
	DailyQuestProgressChange: "daily-quest-progress-change", // quest id
	DailyQuestReset: "quest-daily-reset",
	PassQuestReset: "quest-pass-reset",
	PassActivePremium: "pass-active-premium",
	PassReceivedPremium: "pass-received-premium",
	PassReceivedNormal: "pass-received-normal",
	PassReceivedExtral: "pass-received-extral",
	PassQuestProgress: "pass-quest-progress-change", // quest id
	PassQuestComplete: "pass-quest-complete", // quest id
	PassQuestReceived: "pass-quest-received", // quest
	PassExpChange: "pass-exp-change",
	PassLevelChange: "pass-level-change",
	PassExtralExpChange: "pass-extra-exp-change",
	RouletteCountChange: "roulette-count-change",
	CollectionUnlock: "collection-unlock", // collection ids
	CollectionLvup: "collection-lvup", // collection
	CompleteAllQuest: "complete-all-quest",
	ObtainRewardUpdate: "obtain-reward-reward-change",
	ObtainIdleReceived: "obtain-idle-reward-received",
	ObtainBonusReceived: "obtain-bonus-reward-received",
	ShopPurchaseSuccess: "shop-purchase-success", // shop row id, doubled flag; the form completed by the row id carries the doubled flag only
	CloseWeekView: "close-weekView",
	BlessTakeEffect: "bless-take-effect", // blessing type
	UnlockValueChange: "unlock-change", // condition kind (UnlockSysType), current value
	UnlockMine: "unlock-mine", // system id (UNLOCKSYS_ID)
	UnlockBossRush: "unlock-boss", // system id (UNLOCKSYS_ID)
	UnlockGoldRush: "unlock-goldrush", // system id (UNLOCKSYS_ID)
	UnlockDwarvenKingRush: "unlock-dwarvenKing", // system id (UNLOCKSYS_ID)
	UnlockHeroRush: "unlock-herorush", // system id (UNLOCKSYS_ID)
	UnlockShop: "unlock-shop", // system id (UNLOCKSYS_ID)
	UnlockEquip: "unlock-equip", // system id (UNLOCKSYS_ID)
	UnlockPartner: "unlock-partner", // system id (UNLOCKSYS_ID)
	UnlockPartnerCol2: "unlock-partnercol2", // system id (UNLOCKSYS_ID)
	UnlockPartnerCol3: "unlock-partnercol3", // system id (UNLOCKSYS_ID)
	UnlockPartnerCol4: "unlock-partnercol4", // system id (UNLOCKSYS_ID)
	UnlockPartnerCol5: "unlock-partnercol5", // system id (UNLOCKSYS_ID)
	UnlockSkill: "unlock-skill", // system id (UNLOCKSYS_ID)
	UnlockSkillCol2: "unlock-skillcol2", // system id (UNLOCKSYS_ID)
	UnlockSkillCol3: "unlock-skillcol3", // system id (UNLOCKSYS_ID)
	UnlockSkillCol4: "unlock-skillcol4", // system id (UNLOCKSYS_ID)
	UnlockSkillCol5: "unlock-skillcol5", // system id (UNLOCKSYS_ID)
	UnlockSkillCol6: "unlock-skillcol6", // system id (UNLOCKSYS_ID)
	UnlockHero: "unlock-hero", // system id (UNLOCKSYS_ID)
	UnlockTrait: "unlock-trait", // system id (UNLOCKSYS_ID)
	UnlockMastery: "unlock-mastery", // system id (UNLOCKSYS_ID)
	UnlockRelices: "unlock-relices", // system id (UNLOCKSYS_ID)
	UnlockAtlas: "unlock-atlas", // system id (UNLOCKSYS_ID)
	UnlockWheel: "unlock-wheel", // system id (UNLOCKSYS_ID)
	UnlockSign: "unlock-sign", // system id (UNLOCKSYS_ID)
	UnlockPass: "unlock-pass", // system id (UNLOCKSYS_ID)
	UnlockTask: "unlock-task", // system id (UNLOCKSYS_ID)
	UnlockHungup: "unlock-huangup", // system id (UNLOCKSYS_ID)
	UnlockBless: "unlock-bless", // system id (UNLOCKSYS_ID)
	UnlockFlyChest: "UnlockFlyChest", // system id (UNLOCKSYS_ID)
	UnlockDoubleShotAtribute: "unlock-doubleshot-atribute", // system id (UNLOCKSYS_ID)
	UnlockTripleShotAtribute: "unlock-tripleshot-atribute", // system id (UNLOCKSYS_ID)
	UnlockSevenChallenge: "unlock-seven-chanllenge", // system id (UNLOCKSYS_ID)
	UnlockRob: "unlock-rob", // system id (UNLOCKSYS_ID)
	UnlockRank: "unlock-rank", // system id (UNLOCKSYS_ID)
	UnlockToy: "unlock-toy", // system id (UNLOCKSYS_ID)
	UnlockInvite: "unlock-invite", // system id (UNLOCKSYS_ID)
	UnlockAlchemy: "unlock-alchemy", // system id (UNLOCKSYS_ID)
	ShowPageView: "show-page-view", // page (MenuToggleType), optional tab
	ClosePageView: "close-page-view", // page (MenuToggleType)
	EquipGearItem: "equip-gear-item",
	GuideScrollToFirst: "guide-scroll-to-first",
	DwarvenKingBossHurt: "dwarvenking-boss-hurt", // damage
	AtkChange: "warvenking-atkchange",
	GuideScrollToLast: "guide-scroll-to-last", // scroll offset (350, 600 or 850)
	GuideScrollToSummonLast: "guide-scroll-to-summon-last",
	CloseMineView: "close-mine-view",
	CloseAllMineView: "close-all-mine-view",
	GuideScrollToMineLast: "guide-scroll-to-mine-last",
	ShopWeekRefresh: "shop-week-refresh",
	ShopDailyefresh: "shop-daily-refresh",
	TraitSlotLockStatusChange: "trait-slot-lock-status-change",
	DwarvenkingComplete: "dwarvenking-complete",
	BattleStart: "battle-start",
	BattleComplete: "battle-complete",
	ShowBattleChest: "show-battle-chest",
	BossGuide: "boos-guide",
	BossTip: "boos-tip",
	BossEntrance: "boss-entrance", // whether it begins or is over
	SevenChallengeQuestStatusChange: "sevenChallenge-quest-status-change", // quest id or none
	SevenChallengeQuestProgressChange: "sevenChallenge-quest-progress-change", // quest id
	SevenChallengeChangeTab: "seven-Challenge-change-tab", // day
	FreshMail: "fresh-mail", // mail id
	ShowMask: "show-mask", // show flag
	GuideTextShow: "guide-text-show", // show flag, position (0 or 1), text
	RelicEquipedChange: "relic-equiped-change", // relic
	RelicLvup: "relic-lvup", // relic
	FreshRingInfoView: "fresh-ring-info-view",
	FreshRingView: "fresh-ring-view", // ring
	RemoveRing: "remove-ring", // ring
	EquipRing: "equip-ring",
	SelectRing: "select-ring", // ring, selected flag
	UpdateSelectView: "update-select-view",
	ChangeMemberToLeader: "ChangeMemberToLeader", // member
	AddRobHero: "AddRobHero", // hero id, building id
	RemoveRobHero: "RemoveRobHero", // hero id, building id
	LvUpBuild: " LvUpBuild", // building id
	RefreshRobLevel: " RefreshRobLevel", // building id or list of level-ups
	RobSpeedUp: "rob-speed-up", // on/off flag or none
	RobLevelUp: "rob-level-up", // list of level-ups
	RobDetailClose: "rob-detail-close",
	ShowSeleted: "show-selected", // building id
	FinishRoblevel: "finish-rob-level",
	MoveToTargetBuild: "move-to-target-build", // building id
	RobRedPointRefresh: "rob-red-point-refresh",
	FreshRankShop: "fresh-rank-shop",
	TreasureEquip: "treasure-equip",
	SetMineDigDeep: "set-mine-dig-depp", // depth
	RankBattleEnd: "rank-battle-end", // ranking id, won flag
	RankActivityBossHurt: "rank-activity-boss-hurt", // damage
	RankActivityAtributeChange: "rank-activity-attribute-change",
	RankRefreshPlayer: "rank-refresh-player", // ranking id
	RankRefreshRedDot: "rank-refresh-red-dot",
	ShareRefreshList: "share-refresh-list",
	HeroBreak: "hero-break",
	FreshToyView: "fresh-toy-view", // toy id
	RemoveToy: "remove-toy",
	SelectToy: "select-toy",
	FreshToyListView: "fresh-toy-list-view", // optional list of toy ids
	EquipToyChange: "user-equip-toy-change",
	SelectMergeToy: "select-merge-oy", // toy id
	UnSelectMergeToy: "un-select-merge-oy", // toy id
	SelectToySure: "select-toy-sure", // toy id
	SelectToyCancell: "select-toy-cancell", // toy id
	MergeSuccess: "merge-success",
	MakeHero: "make-hero", // hero id
	FinishMakeHero: "finish-make-hero", // hero id
	ConfirmMakeHero: "confirm-make-hero", // hero id
	AlchemyDayReset: "alchemy-day-reset",
	AlchemySelectedHero: "alchemy-selected-hero", // hero id
	FreshAchemyShop: "fresh-alchemy-shop",
	ObtainAchemyCoin: "obtain-alchemy-coin",
	AlchemySpeedUp: "alchemy-speedd-up", // hero id
	AchemyRefreshRedDot: "achemy-refresh-red-dot",
	BuyAchemyItem: "buy-alchemy-item",
} as const;
