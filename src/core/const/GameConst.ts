/**
 * The tuning numbers of the game: prices, daily counts, cool-downs, limits. These are the built-in defaults;
 * the table "const" replaces some of them while the tables load, before any manager reads its data.
 */
export const GameConst = {
	// Heroes and battle
	/** hero id: hero unlocked and made the battle hero when the hero record is created */
	DEFAULT_HERO_ID: 41101,
	/** seconds: base attack interval; an entity's interval is this divided by its attack speed */
	ATK_FRE: 1,
	/** seconds: tick of the hero's HP regeneration (flat regeneration plus a percentage of max HP each tick) */
	HP_RECOVERY_FRE: 1,
	/** experience: experience of one hero experience item (SlimeExp) before the HeroExpAdd bonus (which adds its percentage, rounded down) */
	INITIAL_EXP: 50,
	/** ads per day: rewarded ads that give hero experience items */
	HERO_EXP_AD_NUMBER: 2,
	/** items: hero experience items per such ad */
	HERO_EXP_AD_GET_NUMBER: 1,
	/** levels: levels each break adds to a hero's level cap */
	HERO_BREAK_LEVEL_NUM: 20,
	/** items: break material (SlimeBreakExp) cost of the first break */
	HERO_BREAK_SPORE_NUM: 20,
	/** items: added to that cost for each break already made */
	HERO_BREAK_SPORE_ADD: 5,
	/** diamonds: diamond cost of the first break */
	HERO_BREAK_GEM_NUM: 10000,
	/** diamonds: added to that cost for each break already made */
	HERO_BREAK_GEM_ADD: 10000,
	/** breaks: a hero whose break count is above this cannot break again */
	HERO_BREAK_MAX_NUM: 5,
	// Battle modes, keys and tickets
	/** seconds: time limit of a normal level's boss wave, plus the BossBattleTime attribute */
	LIMITTIME_STAGE: 30,
	/** seconds: boss-rush battle time */
	LIMITTIME_BOSSRUSH: 60,
	/** seconds: gold-rush battle time */
	LIMITTIME_GOLDRUSH: 40,
	/** seconds: cave-rush battle time */
	LIMITTIME_CAVERUSH: 40,
	/** seconds: battle time of the dwarven-king rush and of the legion run */
	LIMITTIME_DWARVENKING: 50,
	/** seconds: ranking-boss battle time */
	RANKBOSS_TIME: 60,
	/** seconds: time the dwarven king waits between attacks */
	DWARVENKING_ATTACK_CD: 8,
	/** enemy id: the dwarven king */
	DWARVENKING_BOSS_ID: 11016,
	/** diamonds: boss-rush win reward is this plus 10 per difficulty */
	BOSS_RUSH_BASE_REWARD_COUNT: 500,
	/** keys: each game day a boss mode's key count is raised to this if lower */
	BOSS_AUTO_REPLENISHED_COUNT: 2,
	/** keys per day: keys of a boss mode obtainable by rewarded ads */
	BOSS_AD_REPLENISHED_COUNT: 2,
	/** keys: daily refill level of the legion-run key */
	LEGION_KEY_NUM: 1,
	/** keys per day: legion-run keys obtainable by ads */
	LEGION_AD_REPLENISHED_COUNT: 2,
	/** refreshes: ad refreshes of the legion boon choice; the refresh button shows only while fewer have been used */
	LEGION_AD_REFRESH_NUM: 1,
	/** tickets: daily refill level of ranking tickets; also set when the ranking first opens and the player holds none */
	RANKBOSSFREE: 2,
	/** tickets per day: ranking tickets obtainable by ads */
	RANKBOSS_ADSNUM: 2,
	// Summon
	/** diamonds: price of the small card summon (11 cards) */
	SUMMON_PRICE_NORMAL: 500,
	/** diamonds: price of the large card summon (35 cards) */
	SUMMON_PRICE_FULL: 1500,
	/** toy coins: price of the single toy summon (1 toy) */
	SUMMON_TOY_PRICE_NORMAL: 10,
	/** toy coins: price of the tenfold toy summon (10 toys) */
	SUMMON_TOY_PRICE_FULL: 100,
	/** minutes: least time between two ad summons of one pool */
	SUMMON_AD_INTERVAL: 8,
	/** ad summons per game day: per pool */
	SUMMON_AD_DAILY_COUNT: 3,
	/** cards: cards of an ad summon: this plus the pool's ad summons so far */
	SUMMON_AD_INITIAL: 11,
	/** cards: cap of that count; the toy pool's ad summon always gives 1 */
	SUMMON_AD_LIMIT: 35,
	/** cards per level: entry k − 1 is the number of summons that lifts a pool from summon level k to k + 1; a pool whose level is past the list's end is at the maximum */
	SUMMON_LVUP_COUNTS: [] as number[],
	// Mine, plunder, alchemy and toys
	/** pickaxes: the pickaxe count is set to this when the mine is first set up */
	PICKAX_INITIAL_NUMBER: 100,
	/** seconds: time to regenerate one pickaxe; the effective time is 100 × 900 ÷ (100 + the PickaxSpeed attribute) */
	PICKAX_DEFAULT_CD: 900,
	/** pickaxes: regeneration stops at this plus the PickaxMax attribute */
	PICKAX_DEFAULT_MAX_CNT: 60,
	/** pickaxes: per rewarded ad */
	PICKAX_AD_NUMBER: 15,
	/** ads per day: limit for each of the pickaxe, drill and bomb ads */
	PICKAX_AD_DAILY_COUNT: 2,
	/** drills: per ad */
	DRILL_AD_GET_NUMBER: 1,
	/** bombs: per ad */
	BOMB_AD_GET_NUMBER: 1,
	/** seconds: least time between two ad speed-ups of mine research */
	MINE_RESEARCH_AD_CD: 600,
	/** percent: production bonus of a building whose assigned hero's kind matches the building's kind */
	PLUNDER_BUILDINGTYPE_ADD: 50,
	/** divisor: production time is divided by this while a speed-up runs */
	PLUNDER_SPEEDUP_NUM: 2,
	/** minutes: time one speed-up adds */
	PLUNDER_SPEEDUP_TIME: 60,
	/** minutes: full length of the speed-up bar; a further speed-up is refused while the remaining time is at least 180 − 60 */
	PLUNDER_SPEEDUP_MAXTIME: 180,
	/** alchemy coins: base of the daily free alchemy coins */
	ALCHEMY_OUT_INIT: 100,
	/** alchemy coins: added per owned hero beyond the first */
	ALCHEMY_OUT_ADD: 15,
	/** alchemy coins: cap of that addition */
	ALCHEMY_MAX_ADD: 20,
	/** alchemy coins: holding cap: the daily grant is cut so that the held amount does not pass it */
	ALCHEMY_MAX_INIT: 300,
	/** alchemy coins: cost of making one hero */
	ALCHEMY_HERO_NUM: 30,
	/** hours: time to make a hero */
	ALCHEMY_HERO_TIME: 16,
	/** minutes: time cut by one ad speed-up of the making */
	ALCHEMY_HERO_SPEED_TIME: 60,
	/** ads: ad speed-ups allowed per making */
	ALCHEMY_HERO_SPEED_AD_TIME: 2,
	/** refreshes: ad refreshes of the alchemy shop */
	ALCHEMY_PROP_AD_TIME: 2,
	/** qualities: a toy's first, second and third property unlock at these qualities; below 2 none is unlocked */
	TOY_PROP_UNLOCK_QUALITY: [2, 5, 7],
	/** toys: capacity of the toy bag */
	TOY_BAG_MAX: 100,
	// Cards, relics, treasures, traits, mastery and blessings
	/** copies: at a gear card's level cap, every 5 copies merge into 1 card of the next gear */
	GEARMAXLEVEL_NUM: 5,
	/** copies: the same for skill cards */
	SKILLMAXLEVEL_NUM: 5,
	/** copies: the same for partner cards */
	PARTNERMAXLEVEL_NUM: 5,
	/** factor: a relic's effect value is multiplied by this at its maximum level */
	RELIC_TIMES: 70,
	/** factor: a treasure's HP and attack values are multiplied by this at its maximum level */
	TREASURE_TIMES: 10,
	/** trait points: the trait point count is set to this when the trait record is first created */
	TRAIT_INITIAL: 10,
	/** ads per day: ads that give trait points */
	TRAIT_AD_NUMBER: 2,
	/** trait points: per ad */
	TRAIT_AD_GET_NUMBER: 50,
	/** trait points: the ad offer shows only while the player holds at most this many */
	TRAIT_MIN_NUMBER_AD: 25,
	/** diamonds: resetting the common or the break mastery tree */
	MASTERY_RESET_PRICE: 10,
	/** minutes: duration of a blessing */
	BLESS_DURATION: 20,
	// Idle rewards, chest, pass, roulette, shops and quests
	/** minutes: idle time that accrues rewards at most (12 hours) */
	IDLE_REWARD_MAX_TIME: 720,
	/** minutes: one gear roll per this much idle time */
	IDLE_REWARD_GEAR_TIME: 10,
	/** minutes: the idle bonus grants this many minutes of idle coin income (the highest unlocked normal level's coins per idle minute), with one gear roll per IDLE_REWARD_GEAR_TIME */
	EXTRA_OBTAIN: 360,
	/** minutes: least time between two idle bonuses */
	EXTRA_OBTAINCD: 60,
	/** cooldown of the flying battle chest, read by the battle-chest manager */
	CHEST_CD: 10,
	/** minutes of coin income: content of the gold chest: the coins per idle minute times 200 */
	CHEST_GOLD_AMOUNT: 200,
	/** diamonds: content of the diamond chest */
	CHEST_DIAMAND_AMOUNT: 500,
	/** shop row id: the premium battle pass; it activates when the ads watched for it reach that row's price */
	PASS_SHOPID: 1,
	/** levels: battle-pass levels */
	PASS_MAX_LEVEL: 30,
	/** pass experience: per pass level; at the last level every further 20 gives one extra reward */
	PASS_MAX_EXP: 20,
	/** spins per day: the count restarts when the calendar day of the game clock changes */
	ROULETTE_SPIN_MAX_COUNT: 5,
	/** seconds: least time between spins */
	ROULETTE_SPIN_INTERVAL: 5,
	/** shop row id: the free good of the shop; its red dot listens to that row's purchase event */
	SHOP_FREE_ID: 2001,
	/** refreshes: free refreshes of the ranking shop */
	RANKSHOP_FREENUM: 2,
	/** diamonds: refresh number t (counted from 0) costs (t − 2 + 1) × 100 once the free ones are used */
	RANKSHOP_GEMADD: 100,
	/** diamonds: gift of the update-compensation popup */
	NEW_VERSION_UPDATE_REWERD: 2000,
	/** quest id: first quest of the quest chain; the chain's title shows the quest's position, its id − CHAIN_QUEST_DEFAULT_ID + 1 */
	CHAIN_QUEST_DEFAULT_ID: 1,
	/** quest id: the task and child-activation weak guides hide once the current chain quest id is above this */
	GUIDE_END: 20050,
	/** days: the seven-day challenge stays open from its day 1 to day 28 */
	SEVENCHALLENGE_LAST_TIME: 28,
	// Ads, sharing and subscriptions
	/** normal levels: bands of interstitial pacing: none up to level 11, then bands from 11, 32 and 51 */
	INADS_LEVELPART_ID: [11, 32, 51],
	/** seconds: least time between interstitials in each band */
	INADS_LEVEL_CD: [90, 90, 45],
	/** seconds: least time between an interstitial and a preceding rewarded ad */
	INADS_REWARD_CD: 90,
	/** seconds: interval of the scrolling notice banner */
	SCROLL_TIP_CD: 60,
	/** seconds: length of a gameplay recording for sharing */
	SHARE_VIDEO_DURATION: 15,
	/** invites per day: limit of the share view's invite button */
	DAILY_SHARE_COUNT: 3,
	/** hours: wait before asking again for the store-refresh notice after the player allowed it */
	SUBSCRIBE_PROMISS_STORE_CD: 24,
	/** hours: the same for the idle-earnings notice */
	SUBSCRIBE_PROMISS_HANGUP_CD: 20,
	/** hours: the same for the challenge-count notice */
	SUBSCRIBE_PROMISS_CHALLENGE_CD: 24,
	/** hours: the same for the version-update notice */
	SUBSCRIBE_PROMISS_VERSION_CD: 30,
	/** hours: wait after the player refused the store-refresh notice */
	SUBSCRIBE_REJECT_STORE_CD: 48,
	/** hours: the same for the idle-earnings notice */
	SUBSCRIBE_REJECT_HANGUP_CD: 48,
	/** hours: the same for the challenge-count notice */
	SUBSCRIBE_REJECT_CHALLENGE_CD: 48,
	/** hours: the same for the version-update notice */
	SUBSCRIBE_REJECT_VERSION_CD: 30,
	// Player
	/** the player's display name */
	PLAYER_NAME: "Player",
};
