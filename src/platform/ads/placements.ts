/** What a rewarded video pays for. Reports carry these texts. */
export const VideoType = {
	/** Followed by "_" and the id of what is bought. */
	AdShop: "AdShop",
	AdPass: "AdPass",
	AdGear: "AdGear",
	AdSkill: "AdSkill",
	AdPartner: "AdPartner",
	AdToy: "AdToy",
	AdQuest: "AdQuest",
	AdSpin: "AdSpin",
	AdGold: "AdGold",
	AdDiamand: "AdDiamand",
	AdBless1: "AdBless1",
	AdBless2: "AdBless2",
	AdBless3: "AdBless3",
	AdObtain: "AdObtain",
	AdBossRush: "AdBossRush",
	AdGoldRush: "AdGoldRush",
	AdDwarvenKing: "AdDwarvenKing",
	AdCaveRush: "AdCaveRush",
	AdLegionRush: "AdLegionRush",
	AdRankBoss: "AdRankBoss",
	AdLegionReFresh: "AdLegionReFresh",
	AdMine: "AdMine",
	AdDrill: "AdDrill",
	AdBomb: "AdBomb",
	AdMineResearch: "AdMineResearch",
	Mail: "Mail",
	AdTrait: "AdTrait",
	AdHeroExp: "AdHeroExp",
	AdSpeedUp: "AdSpeedUp",
	Rob: "Plunder",
	AdPlunderSpeedUp: "AdPlunderSpeedUp",
	AdSpeedUpAlch: "AdSpeedUpAlch",
	AdAlchRefresh: "AdAlchRefresh",
} as const;

/** Where in the game an ad is offered. */
export const OpenUIType = {
	LevelSuecess: "LevelSuecess",
	LevelFailed: "LevelFailed",
	Shop: "Shop",
	Setting: "Setting",
	Hero: "Hero",
	Partner: "Partner",
	Battle: "Battle",
	Mine: "Mine",
	Collection: "Collection",
	Bless: "Bless",
	DayTask: "DayTask",
	Roulette: "Roulette",
	Pass: "Pass",
	Idle: "Idle",
	Rush: "Rush",
	Rob: "Plunder",
} as const;
export type OpenUIType = (typeof OpenUIType)[keyof typeof OpenUIType];

/** When an interstitial comes. */
export const InsertAdType = {
	/** A view or a page of the menu closes. */
	UICloseAd: "UICloseAd",
	/** A level of the campaign has ended. */
	LevelAd: "LevelAd",
	/** A fight of another mode has ended. */
	RushAd: "RushAd",
} as const;
export type InsertAdType = (typeof InsertAdType)[keyof typeof InsertAdType];

/** Rewards that a video pays only a few times a day. */
export enum AD_TYPE {
	Pickax = 0,
	Drill = 1,
	Bomb = 2,
	Tailt = 3, // trait points
	Exp = 4, // hero experience
}
