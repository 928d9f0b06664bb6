/** Why something is granted. Reports carry these texts. */
export enum AssetGetType {
	Obtain = "Obtain", // idle rewards
	ExtraObtain = "ExtraObtain", // the idle bonus
	Basic = "Basic", // coins of killed enemies
	GoldRush = "GoldRush",
	GoldBox = "GoldBox", // the flying chest with coins
	ReturnGift = "ReturnGift",
	BossRush = "BossRush",
	MainTask = "MainTask", // chain quests
	DailyTask = "DailyTask",
	SevenLogin = "SevenLogin",
	GemBox = "GemBox", // the flying chest with diamonds, a shared recording
	ShopFree = "ShopFree",
	Shop = "Shop",
	Spin = "Spin",
	Mine = "Mine",
	Pass = "Pass",
	SevenChallenge = "SevenChallenge",
	Compensation = "Compensation",
	Trait = "Trait",
	Hero = "Hero",
	Ring = "Ring",
	PlunderQuest = "PlunderQuest",
	PlunderLevel = "PlunderLevel",
	RankShop = "RankShop",
	RankBoss = "RankBoss",
	RankEndReward = "RankEndReward",
	Toy = "Toy",
	Invite = "ShareFriend",
	AlchemyReward = "AlchemyReward",
	AlchemyShop = "AlchemyShop",
}

/** Why something is spent. */
export enum AssetUseType {
	Gear = "Gear",
	Skill = "Skill",
	Partner = "Partner",
	Hero = "Hero",
	Mine = "Mine",
	Mastery = "Mastery", // masteries and traits
	RankShop = "RankShop",
	AlchemyShop = "AlchemyShop",
}
