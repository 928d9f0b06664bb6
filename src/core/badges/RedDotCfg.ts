/*
 * Describes as data which badges exist, how they add up and which events make them count again.
 * MgrRed reads the table twice: createNodes takes method and parent to build the tree, and
 * registerEvents later takes the events and listens to each. An event clears the badge's count and
 * those of its ancestors, which is why entries that only sum need no events of their own. Each
 * parent named here is such a summing entry. A parent missing from the table would be skipped
 * silently, and its child would count for itself alone.
 */
import type { EventName } from "../../engine";
import { ASSET_TYPE, assetItemChange, GameConst, GlobalEvent, PLUNDER_COINS, shopPurchase, slotEvents } from "../const";
import { RED_DOT } from "./RED_DOT";

/**
 * An entry has both a method and events, or neither. One with a method shows just its own count:
 * RedDotNode would ignore the children of such a node, so a badge that is to sum must not name a
 * method.
 */
export type RedDotEntry = {
	/** The node that counts this one too. */
	readonly parent?: RED_DOT;
} & (Counter | Sum);

/**
 * The method is looked up in redDotCounts whenever the badge counts, not when the tree is built,
 * so a feature may add its function later. The compiler takes any string here: a misspelt name
 * gives a badge that stays at 0.
 */
interface Counter {
	/** Name of the count function. */
	readonly method: string;
	/** Events after which the count may have changed. */
	readonly event: EventName | readonly EventName[];
}

/** Sums its children. */
interface Sum {
	/**
	 * Declared as undefined so that method can be read from either kind of entry without a check
	 * of the kind first.
	 */
	readonly method?: undefined;
	/**
	 * Keeps events from being given without a method. In registerEvents the missing value becomes
	 * an empty list, so nothing is registered for a sum.
	 */
	readonly event?: undefined;
}

/* Events that several badges share. */
const DAILY_QUESTS = [GlobalEvent.DailyQuestStatusChange, GlobalEvent.DailyQuestComplete];
/**
 * Shared by the badge for single items and the three that feed CollectionAll. The item badge has
 * no parent, so it adds nothing to that sum.
 */
const COLLECTIONS = [GlobalEvent.CollectionUnlock, GlobalEvent.CollectionLvup];
/**
 * Four badges listen to these, so one gear event makes onEvent run four times. The two level-up
 * counts stand alone, while the weapon and armor red counts feed HeroToggle and add one equip
 * event each.
 */
const GEAR = [
	GlobalEvent.GearOwnedChange,
	GlobalEvent.GearLevelUp,
	GlobalEvent.GearLevelUpAll,
	GlobalEvent.GearTrans,
	GlobalEvent.GearTransAll,
];
/**
 * Only SkillLvupCount takes the whole list. FreeSkillSlots names SkillOwnedChange itself and adds
 * equipping and slots, as levels do not matter to its events.
 */
const SKILLS = [
	GlobalEvent.SkillOwnedChange,
	GlobalEvent.SkillLevelUp,
	GlobalEvent.SkillLevelUpAll,
	GlobalEvent.SkillTrans,
	GlobalEvent.SkillTransAll,
];
/**
 * The same pattern as for skills: PartnerLvupCount takes all of these, FreePartnerSlots only the
 * change of ownership. Both feed PartnerMenu.
 */
const PARTNERS = [
	GlobalEvent.PartnerOwnedChange,
	GlobalEvent.PartnerLevelUp,
	GlobalEvent.PartnerLevelUpAll,
	GlobalEvent.PartnerTrans,
	GlobalEvent.PartnerTransAll,
];
/**
 * Spread into the ad badges and into SUMMONS. Don't name one of these again beside the spread:
 * registerEvents makes a new listener for each name in a list, so a repeated name would count and
 * broadcast twice.
 */
const SUMMON_SYSTEMS = [
	GlobalEvent.UnlockShop,
	GlobalEvent.UnlockEquip,
	GlobalEvent.UnlockPartner,
	GlobalEvent.UnlockSkill,
];
/**
 * What may change the summon counts: a summon, the amount of either currency, toys and unlocks.
 * Note that map also passes the index, so a second parameter of assetItemChange would receive 0
 * and 1 here.
 */
const SUMMONS = [
	GlobalEvent.SummonSuccess,
	...[ASSET_TYPE.Diamond, ASSET_TYPE.ToyCoin].map(assetItemChange),
	GlobalEvent.FreshToyListView,
	GlobalEvent.UnlockToy,
	...SUMMON_SYSTEMS,
];
/** Read late: a table may change the number. */
const freeGift = () => shopPurchase(GameConst.SHOP_FREE_ID);
/**
 * Used by two badges, of which only RelicToggle has a parent. Giving RelicsToSeeTo the same parent
 * would add its count to HeroMenu as well.
 */
const RELICS = [
	assetItemChange(ASSET_TYPE.Fork),
	GlobalEvent.RelicLvup,
	GlobalEvent.RelicEquipedChange,
	GlobalEvent.UnlockRelices,
	GlobalEvent.ChainQuestStatusChange,
];
/**
 * One event for each plunder coin, worked out when the module loads: a coin added to the list at
 * run time would not be heard. Four badges of the island and its treasures use it.
 */
const ISLAND_COINS = PLUNDER_COINS.map(assetItemChange);
/**
 * Shared by the research badge, which adds CompleteResearch and feeds HeroMine, and by the badge
 * for single items, which has no parent.
 */
const MINE_RESEARCH = [
	GlobalEvent.UnlockMine,
	GlobalEvent.MineResearchStartUpgrading,
	GlobalEvent.MineResearchComplete,
	GlobalEvent.MineResearchDone,
	GlobalEvent.MineResearchUnlock,
	assetItemChange(ASSET_TYPE.MineCube),
];

/** The tree of badges. */
export const RedDotCfg: Readonly<Record<Exclude<RED_DOT, RED_DOT.RedRoot>, RedDotEntry>> = {
	[RED_DOT.QUEST_CHAIN]: { method: "calcChainCount", event: GlobalEvent.ChainQuestStatusChange },
	[RED_DOT.QUEST_DAILY]: { method: "calcDailyEnable", event: DAILY_QUESTS },
	[RED_DOT.QUEST_ALL_DAILY]: { method: "calcAllDailyCount", event: DAILY_QUESTS },
	[RED_DOT.QUEST_PASS]: {
		parent: RED_DOT.PassHallMenu,
		method: "calcQuestPassCount",
		event: [
			GlobalEvent.PassQuestComplete,
			GlobalEvent.PassQuestReceived,
			GlobalEvent.PassQuestReset,
			GlobalEvent.PassActivePremium,
		],
	},
	[RED_DOT.CollectionItem]: { method: "calcCollectionEnable", event: COLLECTIONS },
	[RED_DOT.CollectionAll]: {},
	[RED_DOT.CollectionGear]: { parent: RED_DOT.CollectionAll, method: "calcCollectionGear", event: COLLECTIONS },
	[RED_DOT.CollectionSkill]: { parent: RED_DOT.CollectionAll, method: "calcCollectionSkill", event: COLLECTIONS },
	[RED_DOT.CollectionPartner]: { parent: RED_DOT.CollectionAll, method: "calcCollectionPartner", event: COLLECTIONS },
	[RED_DOT.HeroToggle]: { parent: RED_DOT.HeroMenu },
	[RED_DOT.SkilToggle]: { parent: RED_DOT.HeroMenu },
	[RED_DOT.WeaponLvupCount]: { method: "calcWeaponLvupCount", event: GEAR },
	[RED_DOT.ArmorLvupCount]: { method: "calcArmorLvupCount", event: GEAR },
	[RED_DOT.SkillLvupCount]: { parent: RED_DOT.SkilToggle, method: "calcSkillCount", event: SKILLS },
	[RED_DOT.HeroEnhance]: {
		parent: RED_DOT.HeroToggle,
		method: "calcHeroEnhanceExpCount",
		event: [
			...[ASSET_TYPE.SlimeExp, ASSET_TYPE.SlimeBreakExp, ASSET_TYPE.Diamond].map(assetItemChange),
			GlobalEvent.HeroExpChange,
			GlobalEvent.HeroLevelChange,
			GlobalEvent.HeroBreak,
			GlobalEvent.UnlockHero,
		],
	},
	[RED_DOT.HeroMenu]: {},
	[RED_DOT.PartnerLvupCount]: { parent: RED_DOT.PartnerMenu, method: "calcPartnerCount", event: PARTNERS },
	[RED_DOT.PartnerMenu]: {},
	[RED_DOT.RouletteCount]: { method: "calcRouletteCount", event: GlobalEvent.RouletteCountChange },
	[RED_DOT.PassCount]: {
		parent: RED_DOT.PassHallMenu,
		method: "calcPassCount",
		event: [
			GlobalEvent.PassActivePremium,
			GlobalEvent.PassLevelChange,
			GlobalEvent.PassExpChange,
			GlobalEvent.PassExtralExpChange,
			GlobalEvent.PassReceivedNormal,
			GlobalEvent.PassReceivedPremium,
			GlobalEvent.PassReceivedExtral,
		],
	},
	[RED_DOT.PassHallMenu]: {},
	[RED_DOT.MasteryToggle]: {
		parent: RED_DOT.HeroMenu,
		method: "calceMasteryCount",
		event: [
			...[ASSET_TYPE.Sp, ASSET_TYPE.Break_SP].map(assetItemChange),
			GlobalEvent.MasteryLvChange,
			GlobalEvent.MasteryBreakLvChange,
			GlobalEvent.MasteryUnlock,
		],
	},
	[RED_DOT.RouletteFree]: { method: "calceRouletteFreeCount", event: GlobalEvent.RouletteSendReward },
	[RED_DOT.RouletteAd]: { method: "calceRouletteAdCount", event: GlobalEvent.RouletteSendReward },
	[RED_DOT.BlessCnt]: { method: "calceBlessCount", event: GlobalEvent.BlessTakeEffect },
	[RED_DOT.ShopAdCnt]: {
		method: "calceMenuShopAdCount",
		// A getter, because freeGift must not run while the table is being built. createNodes does
		// not touch event, so the first read comes in registerEvents. The name read there is the
		// one listened to from then on.
		get event() {
			return [GlobalEvent.SummonSuccess, freeGift(), ...SUMMON_SYSTEMS];
		},
	},
	[RED_DOT.SummonAdCnt]: { method: "calceSummonAdCount", event: [GlobalEvent.SummonSuccess, ...SUMMON_SYSTEMS] },
	[RED_DOT.SummonAdItem]: { method: "calcSummonItemCount", event: GlobalEvent.SummonSuccess },
	[RED_DOT.QUEST_ALL_AD_DAILY]: { method: "calcAllDailyAdCount", event: DAILY_QUESTS },
	[RED_DOT.MineResearchCnt]: {
		parent: RED_DOT.HeroMine,
		method: "calcMineResearchCount",
		event: [...MINE_RESEARCH, GlobalEvent.CompleteResearch],
	},
	[RED_DOT.MineResearchItemCnt]: { method: "calcMineResearchItemEnable", event: MINE_RESEARCH },
	[RED_DOT.ShopMenu]: {
		method: "calceShopCount",
		// Gives a single name instead of a list, which registerEvents wraps in an array. Without
		// that wrapping it would loop over the letters of the name.
		get event() {
			return freeGift();
		},
	},
	[RED_DOT.WeaponRedCount]: {
		parent: RED_DOT.HeroToggle,
		method: "calcWeaponRedCount",
		event: [...GEAR, GlobalEvent.EquipWeaponChange],
	},
	[RED_DOT.ArmorRedCount]: {
		parent: RED_DOT.HeroToggle,
		method: "calcArmorRedCount",
		event: [...GEAR, GlobalEvent.EquipArmorChange],
	},
	[RED_DOT.SevenChallenge]: {
		method: "calcSevenChallengeRedDot",
		event: [GlobalEvent.UnlockSevenChallenge, GlobalEvent.SevenChallengeQuestStatusChange],
	},
	[RED_DOT.Mail]: { method: "calcMailRedDot", event: [] },
	[RED_DOT.RingRedCount]: { method: "calRingRedCount", event: [] },
	[RED_DOT.Rank]: {
		method: "calcRankRedDot",
		event: [GlobalEvent.UnlockRank, GlobalEvent.RankRefreshRedDot, assetItemChange(ASSET_TYPE.RankTicket)],
	},
	[RED_DOT.Alchemy]: {
		parent: RED_DOT.HeroMine,
		method: "calAlchemyRedDot",
		event: [
			GlobalEvent.AlchemyDayReset,
			GlobalEvent.ConfirmMakeHero,
			GlobalEvent.FinishMakeHero,
			GlobalEvent.FreshAchemyShop,
			GlobalEvent.AchemyRefreshRedDot,
		],
	},
	[RED_DOT.MasteryCommonToggle]: {
		method: "calceMasteryCommonCount",
		event: assetItemChange(ASSET_TYPE.Sp),
	},
	[RED_DOT.MasteryBreakToggle]: {
		method: "calceMasteryBreakCount",
		event: assetItemChange(ASSET_TYPE.Break_SP),
	},
	[RED_DOT.HeroMine]: {},
	/** The list of dungeons says when: `followDungeons` has it count anew. */
	[RED_DOT.DungeonKeys]: { method: "calcDungeonKeys", event: [] },
	[RED_DOT.RelicToggle]: {
		parent: RED_DOT.HeroMenu,
		method: "calcRelicCount",
		event: RELICS,
	},
	[RED_DOT.RelicsToSeeTo]: { method: "calcRelicsToSeeTo", event: RELICS },
	[RED_DOT.WornToy]: {
		parent: RED_DOT.HeroToggle,
		method: "calcWornToy",
		event: [
			assetItemChange(ASSET_TYPE.ToyChip),
			GlobalEvent.EquipToyChange,
			GlobalEvent.FreshToyView,
			GlobalEvent.FreshToyListView,
			GlobalEvent.UnlockToy,
		],
	},
	[RED_DOT.WornRing]: {
		parent: RED_DOT.HeroToggle,
		method: "calcWornRing",
		event: [
			assetItemChange(ASSET_TYPE.RingChip),
			GlobalEvent.EquipRing,
			GlobalEvent.FreshRingView,
			GlobalEvent.RemoveRing,
		],
	},
	[RED_DOT.TraitToggle]: {
		parent: RED_DOT.HeroMenu,
		method: "calcTraits",
		event: [assetItemChange(ASSET_TYPE.Tailt), GlobalEvent.TraitSlotLockStatusChange, GlobalEvent.UnlockTrait],
	},
	[RED_DOT.Island]: { parent: RED_DOT.HeroMine },
	[RED_DOT.FullBuildings]: { parent: RED_DOT.Island, method: "calcFullBuildings", event: ISLAND_COINS },
	[RED_DOT.IslandWork]: {
		parent: RED_DOT.Island,
		method: "calcIslandWork",
		event: [...ISLAND_COINS, GlobalEvent.HeroUnlock, GlobalEvent.AddRobHero, GlobalEvent.RemoveRobHero],
	},
	[RED_DOT.Treasures]: { parent: RED_DOT.HeroMine, method: "calcTreasures", event: ISLAND_COINS },
	[RED_DOT.RaisableTreasures]: { method: "calcRaisableTreasures", event: ISLAND_COINS },
	[RED_DOT.FullPickaxes]: {
		parent: RED_DOT.HeroMine,
		method: "calcFullPickaxes",
		event: [assetItemChange(ASSET_TYPE.MinePickax), GlobalEvent.UnlockMine],
	},
	[RED_DOT.ShopTab]: {
		method: "calcShopTabCount",
		// Builds a new list at each read, with the event of the free gift put before the shared
		// summon events.
		get event() {
			return [freeGift(), ...SUMMONS];
		},
	},
	[RED_DOT.WholeShop]: {
		method: "calcWholeShop",
		// The same events as for ShopTab, but a count function of its own. Neither badge has a
		// parent, so neither is added to the other.
		get event() {
			return [freeGift(), ...SUMMONS];
		},
	},
	[RED_DOT.SummonTab]: { method: "calcSummonTabCount", event: SUMMONS },
	[RED_DOT.FreeSkillSlots]: {
		parent: RED_DOT.SkilToggle,
		method: "calcFreeSkillSlots",
		event: [GlobalEvent.SkillOwnedChange, GlobalEvent.SkillEquipedChange, ...slotEvents.skills],
	},
	[RED_DOT.FreePartnerSlots]: {
		parent: RED_DOT.PartnerMenu,
		method: "calcFreePartnerSlots",
		event: [GlobalEvent.PartnerOwnedChange, GlobalEvent.PartnerEquipedChange, ...slotEvents.partners],
	},
};
