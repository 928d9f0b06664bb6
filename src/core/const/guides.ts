/** The steps of the guide's main line. */
export enum MainStep {
	FirstUpgrade = 1,
	FirstQuest = 2,
	/** Shows where the first quest is paid. */
	FirstReward = 3,
}

/** What the guide's main line points at. */
export enum MainPlace {
	/** Several lists show it in turn. */
	AttackButton = 1,
	/** Who taps it asks for the way to the quest. */
	QuestBar = 3,
}

/**
 * The lessons that features give when players first reach them, by the place that a step points at. Steps of one hundred
 * belong together.
 */
export enum SpecialGuideEnum {
	None = 0,
	// mine
	TouchMineMenu = 201,
	TouchMine = 202,
	TouchMineItem = 203,
	// skills
	TouchSkillShopMenu = 301,
	TouchShopSummonSkill = 302,
	TouchSkillButton = 303,
	CloseSkillView = 304,
	TouchHeroButton = 305,
	TouchUpgradeSkillButton = 306,
	TouchSkillItem = 307,
	TouchEquipSkillButton = 308,
	TouchCloseSkillView = 309,
	TouchAutoSkillButton = 310,
	// gear
	TouchGearShopMenu = 401,
	TouchShopSummonGear = 402,
	TouchGearButton = 403,
	CloseGearView = 404,
	TouchHeroButton2 = 405,
	TouchUpgradeGearButton = 406,
	TouchWeaponView = 407,
	TouchWeaponItem = 408,
	TouchEquipWeaponButton = 409,
	TouchClosEquipWeaponButton = 410,
	TouchArmorView = 411,
	TouchArmorItem = 412,
	TouchEquipArmorButton = 413,
	// partners
	TouchPartnerShopMenu = 501,
	TouchShopSummonPartner = 502,
	TouchPartnerButton = 503,
	ClosePartnerView = 504,
	TouchUpgradePartnerButton = 505,
	TouchPartnerItem = 506,
	TouchEquipPartnerButton = 507,
	// boss
	TouchBossMenu = 601,
	TouchBossButton = 602,
	// battle
	TouchBattleButton = 701,
	TouchCoinButton = 702,
	// traits
	TouchTraitMenu = 801,
	TouchTraitToggle = 802,
	TouchChangButton = 803,
	TouchBattleButton2 = 804,
	TouchSnowButton = 805,
	// mine research
	TouchResearchMenu = 900,
	TouchSearchButton = 901,
	TouchUpgradeMineButton = 902,
	// hero and mastery
	TouchHeroButton3 = 1001,
	TouchChangeHero = 1002,
	TouchUpgradeHeroButton = 1003,
	TouchCloseHeroView = 1004,
	TouchMasteryButton = 1005,
	TouchUpgradeMastery = 1006,
	// cave rush
	TouchCaveRushMenu = 1101,
	TouchCaveRushButton = 1102,
	// relics
	TouchCaveRushReward = 1200,
	TouchHeroButton4 = 1201,
	TouchRelicToggle = 1202,
	TouchSearchRelicButton = 1203,
	TouchAnyWhere = 1204,
	TouchRelicIcon = 1205,
	TouchRelicItem = 1206,
	TouchRelicEquipButton = 1207,
	// legion run
	TouchLegionRushMenu = 1301,
	TouchLegionRushButton = 1302,
	// rings
	TouchLegionRushReward = 1401,
	TouchLegionRushReward2 = 1402,
	TouchHeroButton5 = 1403,
	TouchHeroToggle = 1404,
	TouchRingButton = 1405,
	TouchRingItem = 1406,
	TouchRingEquipButton = 1407,
	// plunder and treasures
	TouchMineButton = 1501,
	TouchMineRobButton = 1502,
	TouchFirstBuild = 1503,
	TouchBuildLevelUp = 1504,
	TouchPutHeroButton = 1505,
	TouchRobButton = 1506,
	TouchClosePutView = 1507,
	TouchCloseLevelUpView = 1508,
	TouchBuildReward = 1509,
	TouchGetRobReward = 1510,
	TouchRobLevelButton = 1511,
	TouchCloseRewardButton = 1512,
	TouchAchieveReward = 1513,
	TouchQuitRobView = 1514,
	TouchTreasureButton = 1515,
	TouchTreasure = 1516,
	TouchTreasureItem = 1517,
	TouchBuyTreasure = 1518,
	TouchTreasureEquip = 1519,
	// toys
	UnlockToy = 1601,
	TouchShopSummonButton = 1602,
	TouchShopSummonToy = 1603,
	TouchSummonToyClose = 1604,
	TouchHeroButton6 = 1605,
	TouchHeroInfoButton = 1606,
	TouchToyView = 1607,
	TouchFirstToy = 1608,
	TouchEquipToyButton = 1609,
	TouchCombineButton = 1610,
	TouchCloseToyView = 1611,
	// alchemy
	TouchAlchemyMineButton = 1701,
	UnlockAlchemy = 1702,
	TouchAlchemyDayReward = 1703,
	TouchAlchemyRecieveRerward = 1704,
	TouchAlchemyShop = 1705,
	// hero break
	TouchBreakHeroMenu = 1801,
	TouchBreakChangeHero = 1802,
	TouchBreakHero = 1803,
	TouchEnterBreakButton = 1804,
	TouchBreakButton = 1805,
	// break mastery
	TouchBreakMasteryMenu = 1901,
	TouchBreakMasteryButon = 1902,
	TouchBreakMasteryToggle = 1903,
	TouchBreakMasteryProp = 1904,
	// the first spell
	TouchFirstSkill = 2001,
}

/** Places that no lesson points at, but the hand that leads to quests and to whatever helps. */
export enum GuidePlace {
	DailyQuests = 9001,
	ClaimDailyQuest = 9013,
	IdleChest = 9002,
	TakeIdleRewards = 9007,
	/** The hero's picture, behind which he is raised. */
	Hero = 9003,
	/** Among all heroes the one whom it is best to raise, and then his button. */
	RaiseHero = 9010,
	/** A mastery that the points do for, and then its button. */
	LearnMastery = 9023,
	ImproveWeapons = 9004,
	ImproveArmour = 9008,
	ImproveSkills = 9005,
	ImprovePartners = 9006,
	/** Puts the best idle card into a slot. */
	JoinSkill = 9011,
	JoinPartner = 9012,
	Blessings = 9009,
	Wheel = 9014,
	SpinWheel = 9015,
	/** The challenge of the first week, and the button that claims all. */
	Challenge = 9016,
	ClaimChallenge = 9017,
	/** What costs nothing on the counter of the shop. */
	MorningGift = 9021,
	/** The arrows at the gate's difficulty. */
	EasierGate = 9020,
	HarderGate = 9022,
	Album = 9018,
	RaiseCollection = 9019,
	/** The button of a stat is so many above the stat, that of a blessing above its kind. */
	Stat = 9100,
	Bless = 9200,
}

const Step = SpecialGuideEnum;

/** From the main screen to the buttons that players need most, place by place. */
export const WAYS = {
	summonGear: [Step.TouchGearShopMenu, Step.TouchShopSummonGear, Step.TouchGearButton],
	summonSkills: [Step.TouchSkillShopMenu, Step.TouchShopSummonSkill, Step.TouchSkillButton],
	summonPartners: [Step.TouchPartnerShopMenu, Step.TouchShopSummonPartner, Step.TouchPartnerButton],
	wearWeapon: [
		Step.TouchHeroButton2,
		Step.TouchUpgradeGearButton,
		Step.TouchWeaponView,
		Step.TouchWeaponItem,
		Step.TouchEquipWeaponButton,
	],
	wearArmour: [
		Step.TouchHeroButton2,
		Step.TouchUpgradeGearButton,
		Step.TouchArmorView,
		Step.TouchArmorItem,
		Step.TouchEquipArmorButton,
	],
	improveWeapons: [Step.TouchHeroButton2, Step.TouchUpgradeGearButton, Step.TouchWeaponView, GuidePlace.ImproveWeapons],
	improveArmour: [Step.TouchHeroButton2, Step.TouchUpgradeGearButton, Step.TouchArmorView, GuidePlace.ImproveArmour],
	joinSkill: [Step.TouchHeroButton, Step.TouchUpgradeSkillButton, GuidePlace.JoinSkill],
	improveSkills: [Step.TouchHeroButton, Step.TouchUpgradeSkillButton, GuidePlace.ImproveSkills],
	joinPartner: [Step.TouchUpgradePartnerButton, GuidePlace.JoinPartner],
	improvePartners: [Step.TouchUpgradePartnerButton, GuidePlace.ImprovePartners],
	raiseHero: [Step.TouchHeroButton3, Step.TouchUpgradeGearButton, GuidePlace.Hero, GuidePlace.RaiseHero],
	learnMastery: [Step.TouchHeroButton3, Step.TouchMasteryButton, GuidePlace.LearnMastery],
	dig: [Step.TouchMineMenu, Step.TouchMine],
	research: [Step.TouchMineMenu, Step.TouchSearchButton, Step.TouchUpgradeMineButton],
	emptyIdleChest: [GuidePlace.IdleChest, GuidePlace.TakeIdleRewards],
	easierGate: [Step.TouchBossMenu, GuidePlace.EasierGate],
	harderGate: [Step.TouchBossMenu, GuidePlace.HarderGate],
	gate: [Step.TouchBossMenu, Step.TouchBossButton],
} as const satisfies Readonly<Record<string, readonly number[]>>;
