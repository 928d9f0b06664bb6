// The shared vocabulary. Saves, tables and prefabs hold these numbers: never renumber, never rename.

/** Wallet items, and from Equip on the four classes of cards. The save and the tables hold these numbers. */
export enum ASSET_TYPE {
	Cash = 0, // price currency of goods bought with real money (price shown as "$" and two decimals)
	Coin = 1, // gold coins
	Diamond = 2, // diamonds
	SlimeExp = 3, // hero experience item
	BossRushKey = 4, // entry key of the boss rush
	GoldRushKey = 5, // entry key of the gold rush
	CaveRushKey = 6, // entry key of the cave rush
	DwarvenKing = 7, // entry key of the dwarven-king rush
	HeroLegion = 8, // entry key of the legion run
	AllKey = 9, // shop good that is used at once when bought (its asset row names the effect)
	Sp = 10, // mastery points
	Tailt = 11, // trait points
	Fork = 12, // relic currency (won in the cave rush)
	ToyCoin = 13, // toy summon currency
	AlchemyCoin = 14, // alchemy currency
	RingChip = 20, // ring material
	RankTicket = 21, // entry ticket of the ranking boss
	ToyChip = 22, // toy material
	Break_SP = 24, // break-mastery points
	SlimeBreakExp = 25, // hero break material
	Ad = 99, // price currency of goods paid by watching rewarded ads
	MineCube = 100, // mine cubes
	MinePickax = 101, // pickaxes
	MineDrill = 102, // drills
	MineBomb = 103, // bombs
	RankPoint = 200, // ranking points (credited to the player's ranking record, not to the wallet)
	RankCoin = 201, // ranking shop currency
	PassExp = 1000, // battle-pass experience (credited to the pass, not to the wallet)
	SummonBox = 2000, // summon box
	SummonBoxBig = 2001, // big summon box
	SummonBoxSuper = 2002, // super summon box
	RobCoin1 = 3001,
	RobCoin2 = 3002,
	RobCoin3 = 3003,
	RobBuild1 = 4001,
	RobBuild2 = 4002,
	RobBuild3 = 4003,
	RobBuild4 = 4004,
	RobBuild5 = 4005,
	RobBuild6 = 4006,
	RobBuild7 = 4007,
	RobBuild8 = 4008,
	Equip = 10002, // class of gear cards
	Skill = 10003, // class of skill cards
	Hero = 10004, // class of heroes
	Partner = 10005, // class of partner cards
}

/** What the buildings of the island make. */
export const PLUNDER_COINS = [ASSET_TYPE.RobCoin1, ASSET_TYPE.RobCoin2, ASSET_TYPE.RobCoin3] as const;

/** Class of an asset row: where a grant of it goes. */
export enum ITEM_TYPE {
	Asset = 1,
	Gear = 2,
	Skill = 3,
	Hero = 4,
	Partner = 5,
	ObtainCoin = 6,
	RobCoin = 7,
}

/** Attributes of fighters, the battle and the side games. 1 to 8 are the ones bought with coins. */
export enum PROP_TYPE {
	NONE = 0,
	ATK = 1,
	HP = 2,
	HPRecovery = 3,
	ASPD = 4,
	CriticalHitChance = 5,
	CriticalHitDamage = 6,
	DoubleShot = 7,
	TripleShot = 8,
	MoveSpeed = 9,
	CoinAdd = 10,
	SkillHurtAdd = 11,
	PartnerAspd = 12,
	BossDamageAmount = 13,
	SkillCd = 14,
	BlessCoins = 15,
	BlessAtk = 16,
	BlessSkill = 17,
	HeroExpAdd = 18,
	NormalAtk = 19,
	HPRecoveryRate = 20,
	PartnerAspdRelic2 = 21,
	PartnerAtkRelic3 = 22,
	PartnerAtk = 23,
	PartnerAspdRelic12 = 24,
	BaseAtk = 50,
	BaseHP = 51,
	AddAtk = 52,
	BossBattleTime = 53,
	PickaxSpeed = 100,
	PickaxMax = 101,
	CubeAdd = 102,
	ResearchSpeedAdd = 103,
	BuffAspd = 201,
	EnemyDamagePercent = 1100,
}

/** How a modifier's value applies. */
export enum PROP_PRECENT_TYPE {
	Percent = 1,
	Value = 2,
}

/** What a player does that can advance a quest. */
export enum QUEST_ACTIVE_ID {
	DefeatEnemy = 1, // an enemy dies in battle
	ClearStage = 2, // a normal level (or, while looping, a wave cycle) is cleared
	ClearBoss = 3, // a boss-rush battle is won
	ClearGold = 4, // a gold-rush battle is won
	Summon = 5, // cards are summoned
	SummonGear = 6, // gear cards are summoned
	SummonSkill = 7, // skill cards are summoned
	SummonPartner = 8, // partner cards are summoned
	WatchAds = 9, // a rewarded ad is watched to the end
	DailyQuest = 10, // a daily quest's reward is taken
	EnhanceAtk = 11,
	EnhanceHp = 12,
	EnhanceHPRecovery = 13,
	EnhanceAspd = 14,
	EnhanceCriticalHitChance = 15,
	EnhanceCriticalHitDamage = 16,
	EnhanceDouble = 17,
	EnhanceTriple = 18,
	EnhanceSkill = 19, // skill cards level up
	EnhanceGear = 20, // gear cards level up
	EnhancePartner = 21, // partner cards level up
	MineDig = 22, // a mine tile is dug out
	MineResearch = 23, // a mine research level completes
	UserLogin = 24, // a new game day begins (also set to 1 on the very first start)
	ObtainReceive = 25, // idle rewards are collected
	ClearDwarvenKing = 27, // a dwarven-king battle is won
	MineUseDrill = 28, // a drill is used
	MineUseBomb = 29, // a bomb is used
	MineUsePickax = 30, // a pickaxe is used
	ReceiveChest = 31, // the flying chest's reward is taken
	ReceiveBless = 32, // a blessing is taken
	HeroLvup = 33, // a hero levels up
	ClearCaveRush = 34, // a cave-rush battle is won
	GetRelic = 35, // a relic is gained
	EnhanceRelic = 36, // a relic levels up
	ClearLegionRush = 37, // a legion run is won
}

export enum QUEST_TYPE {
	Daily = 1,
	Chain = 2,
	Pass = 3,
	SevenChallenge = 4,
}

/** Count adds up from 0; Set follows the best total of the activity. */
export enum QUEST_VALUE_UPDATE_TYPE {
	Count = 1,
	Set = 2,
}

export enum QUEST_STATUS {
	Close = 0, // not open
	Job = 1, // in progress
	InAD = 2, // may be completed by watching an ad
	Complete = 3, // done, reward waiting
	Finish = 4, // reward taken
}

/** Reset cycle of shop goods and pass quests. */
export enum CYCLE_TYPE {
	None = 0,
	Daily = 1,
	Weekly = 2,
	Month = 3,
	Forever = 4,
}

/** Systems that unlock in play. Slot n of partners and skills is Partner or Skill + n - 1. */
export enum UNLOCKSYS_ID {
	None = 0,
	Mine = 101,
	Rob = 102, // plunder
	Alchemy = 103,
	BossRush = 201,
	GoldRush = 202,
	Relices = 203,
	Trait = 204,
	HeroRush = 205, // legion run, rings
	Shop = 300,
	Equip = 301,
	Partner = 401,
	PartnerCol2 = 402,
	PartnerCol3 = 403,
	PartnerCol4 = 404,
	PartnerCol5 = 405,
	Skill = 501,
	SkillCol2 = 502,
	SkillCol3 = 503,
	SkillCol4 = 504,
	SkillCol5 = 505,
	SkillCol6 = 506,
	Hero = 601,
	Mastery = 602,
	Atlas = 701, // collection
	Wheel = 702, // roulette
	Sign = 703, // sign-in
	Pass = 704,
	Task = 705, // quests
	Hangup = 706, // idle rewards
	Bless = 707,
	FlyChest = 708,
	DoubleShotAtribute = 801,
	TripleShotAtribute = 802,
	SevenChallenge = 901,
	Rank = 902,
	Toy = 1001,
	Invite = 1011,
}

/** What an unlock threshold is compared with. */
export enum UnlockSysType {
	None = 0,
	Level = 1, // highest normal level reached
	MineDeep = 2, // mine depth
	Task = 3, // chain quest reached
	DoubleShot = 4, // level of the ASPD attribute
	TripleShot = 5, // level of the DoubleShot attribute
}

export enum UNLOCK_STATE {
	Locked = 0,
	Unlocked = 1,
	WaitUnlock = 2, // condition met, the unlock not shown yet
}

/** Battle modes. */
export enum GAME_LEVEL_TYPE {
	Normal = 0,
	BossRush = 1,
	GoldRush = 2,
	DwarvenKing = 4,
	CaveRush = 6,
	LegionRush = 7,
	RankActivity = 8,
}

/** Side of a fighter. */
export enum ENTITY_GROUP {
	HERO = 1,
	Partner = 2,
	Helper = 3,
	Enemy = 4,
}

/** Boss2 gets no HP bar of its own. */
export enum ENEMY_TYPE {
	Normal = 1,
	Boss = 2,
	House = 3,
	Boss2 = 4,
}

/** A hero's own skill, or a card. */
export enum SKILL_TYPE {
	Hero = 1,
	Summon = 2,
}

/** How a skill is carried out. */
export enum SKILL_FIRE_TYPE {
	Bullet = 0,
	Summon = 1,
	Buff = 2,
	Script = 3,
}

/** Ready, acting, cooling down. */
export enum SKILL_STATE {
	Idle = 0,
	Duration = 1,
	Cd = 2,
}

/** Flight path. */
export enum BULLET_TRACK {
	Line = 1,
	Jump = 2,
	Drop = 3,
	Fly = 4,
}

export enum GEAR_TYPE {
	WEAPON = 1,
	ARMOR = 2,
}

export enum SUMMON_TYPE {
	Skill = 1,
	Partner = 2,
	Gear = 3,
	Weapon = 4,
	Armor = 5,
	Toy = 6,
}

export enum ENHANCE_TYPE {
	Gear = 1,
	Skill = 2,
	Panter = 3,
}

export enum COLLECTION_TYPE {
	Gear = 1,
	Skill = 2,
	Partner = 3,
}

export enum MASTERY_TYPE {
	Common = 1,
	Break = 2,
}

export enum SHOP_TYPE {
	Pass = 0,
	Package = 1,
	Daily = 2,
	Weekly = 3,
	Currency = 4,
}

export enum SHOP_GOODS_TYPE {
	Asset = 1,
	Gear = 2,
	Skill = 3,
	Partner = 4,
	Slime = 5,
	RmAd = 6,
	AutoBlessing = 7,
}

export enum SHOP_TRIGGER_ID {
	None = 0,
	Level = 1,
	Login = 2,
	StartDate = 3,
	CloseDate = 4,
	PayLower = 5,
	PayUpper = 6,
	Sys = 7,
	Hero = 8,
	Pass = 9,
	Interval = 10,
	SlimeLevel = 11,
}

export enum RANK_TYPE {
	HeiTie = 1,
	QingTong = 2,
	BaiYing = 3,
	HuangJin = 4,
	ZunaShi = 5,
}

export enum RANK_UP_TYPE {
	Up = 1,
	Keep = 2,
	Down = 3,
}

export enum BOSS_COST_TYPE {
	Ticket = 1,
	Ad = 2,
	Diamond = 3,
}

export enum LegionUpType {
	None = 0,
	Plimber = 1,
	Ring = 2,
}

export enum LegionHeroRingAddType {
	None = 0,
	AddLevel = 1,
	AddQuality = 2,
}

/** Pages of the bottom menu. */
export enum MenuPageId {
	Hero = 0,
	Panter = 1,
	Boss = 2,
	Mine = 3,
	Shop = 4,
}

/** Toggles of the bottom menu. */
export enum MenuToggleType {
	Hero = 0,
	Partner = 1,
	Battle = 2,
	Mine = 3,
	Shop = 4,
}

export enum ToggleHeroType {
	Hero = 0,
	Skill = 1,
	Mastery = 2,
}

export enum ToggleShopType {
	Summon = 0,
	Package = 1,
	LimitedShop = 2,
	Currency = 3,
}

/** Side a sliding popup comes from. */
export enum Direction {
	LEFT = 0,
	RIGHT = 1,
	TOP = 2,
	BOTTOM = 3,
}

/** How players come by a hero. */
export enum HeroSource {
	Start = 0,
	/** The challenge of the first seven days. */
	SevenDays = 1,
	Diamonds = 2,
	Pass = 3,
	Alchemy = 5,
}
