/*
 * Names the prefabs that the game opens and says how to treat them: when to load one, which
 * component gets the opening data and whether it leaves the fight in sight. The entries are plain
 * constants, in one registry for the battle and one for views, with a few standing alone below.
 * Nothing is loaded or opened here; callers take an entry and hand on that same object, since a
 * copy with equal fields would not compare equal. For the bottom menu, getPageViewUrl turns a page
 * id into an entry of the view registry, so both ways lead to the same object.
 */
import { MenuPageId } from "./enums";

/** One prefab that the game opens by key. Entries are compared by identity: pass the registry's own object on. */
export interface PrefabEntry {
	/** Path in the bundle "Game"; also the key of its node pool and of the open view. */
	readonly url: string;
	/** Registered name of the view component on the root node; it gets the opening data. */
	readonly viewComp?: string;
	/** Loaded at its first opening instead of at game entry. */
	readonly lazy?: boolean;
	/** Comes and goes by itself and covers nothing: the fight counts as in sight all the same. */
	readonly isPassing?: boolean;
}

/**
 * A value takes one of three forms, and code that walks a registry must tell them apart: an entry,
 * a bare path without options such as LvUp, or a group such as ShopItems. typeof gives "object"
 * for both an entry and a group, so a group needs its own test. The registries are checked with
 * satisfies instead of being annotated with this type, which keeps their exact keys: a misspelt
 * name fails to compile. The price is that an entry's type has just the fields written in it, so
 * optional flags are best read through PrefabEntry.
 */
export type PrefabRegistry = Readonly<Record<string, PrefabEntry | string | readonly PrefabEntry[]>>;

/** Prefabs of the battle. */
export const GamePrefabs = {
	HpDamage: { url: "UI/BattlePrefabs/hpDamage", lazy: true },
	HpBar: { url: "UI/BattlePrefabs/hpBar", lazy: true },
	HpBarBoss: { url: "UI/BattlePrefabs/hpBarBoss", lazy: true },
	Hurt: { url: "Effect/Prefabs/HurtView" },
	LvUp: "Effect/Prefabs/LevelUp",
	SkillBulletEmpty: { url: "Bullets/Prefabs/bulletEmpty", lazy: true },
	SkillBullet25101: { url: "Bullets/Prefabs/bullet25101", lazy: true },
	SkillBullet24103: { url: "Bullets/Prefabs/bullet24103", lazy: true },
	SkillBullet24101: { url: "Bullets/Prefabs/bullet24101", lazy: true },
	SkillBullet1004: { url: "Bullets/Prefabs/bullet1004", lazy: true },
	SkillBullet1005: { url: "Bullets/Prefabs/bullet1005", lazy: true },
	SkillBullet1005_1: { url: "Bullets/Prefabs/bullet1005_1", lazy: true },
	SkillBullet1010: { url: "Bullets/Prefabs/bullet1010", lazy: true },
	SkillBullet1013: { url: "Bullets/Prefabs/bullet1013", lazy: true },
} as const satisfies PrefabRegistry;

/** Views and their furniture. */
export const UIPrefabs = {
	AssetInfo: { url: "UI/UIPrefabs/UIAssetInfo", lazy: true },
	AssetHeroInfo: { url: "UI/UIPrefabs/UIAssetHeroInfo" },
	AssetReceiveView: { url: "UI/UIPrefabs/UIAssetReceiveView", viewComp: "UIAssetReceiveView" },
	LegionAddationInfo: { url: "UI/UIPrefabs/LegionRush/UILegionAddationInfo" },
	RewardPop: { url: "UI/UIPrefabs/UIRewardPop", isPassing: true },
	ToastSummonLvup: { url: "UI/UIPrefabs/UIToastSummonLvup", isPassing: true },
	Alert: { url: "UI/UIPrefabs/AlertView" },
	ToastAtk: { url: "UI/UIPrefabs/ToastAtkView", isPassing: true },
	Game: { url: "UI/UIPrefabs/Game" },
	PageHero: { url: "UI/UIPrefabs/HeroView/UIHeroView", viewComp: "UIHeroView", lazy: true },
	PagePartner: { url: "UI/UIPrefabs/UIPartnerView", lazy: true },
	PageBoss: { url: "UI/UIPrefabs/BossLevel/UIBossView", lazy: true },
	PageMine: { url: "UI/UIPrefabs/UIMinePageView", lazy: true },
	PageShop: { url: "UI/UIPrefabs/Shop/UIShopView", viewComp: "UIShopView", lazy: true },
	HeroLevelPropPop: { url: "UI/UIPrefabs/HeroView/UIHeroLevelPropPop", viewComp: "UIHeroLevelPropPop", lazy: true },
	HeroUnlockProp: { url: "UI/UIPrefabs/HeroView/UIHeroUnlockProp", viewComp: "UIHeroUnlockProp" },
	UserPropItem: { url: "UI/UIPrefabs/UIUserPropItem", lazy: true },
	UIHeroUnlock: { url: "UI/UIPrefabs/HeroView/UIHeroUnlock", viewComp: "UIHeroUnlock" },
	HeroBreakUnlockProp: {
		url: "UI/UIPrefabs/HeroView/UIHeroBreakUnlockProp",
		viewComp: "UIHeroBreakUnlockProp",
		lazy: true,
	},
	HeroBreakLevelProp: {
		url: "UI/UIPrefabs/HeroView/UIHeroBreakLevelProp",
		viewComp: "UIHeroBreakLevelProp",
		lazy: true,
	},
	AssetCompensation: { url: "UI/UIPrefabs/UIAssetCompensation", viewComp: "UIAssetCompensation", lazy: true },
	ShopItems: [
		{ url: "UI/UIPrefabs/Shop/UIShopCurrencySymbolItem" },
		{ url: "UI/UIPrefabs/Shop/UIShopItemCurrency" },
		{ url: "UI/UIPrefabs/Shop/UIShopLimitBig" },
		{ url: "UI/UIPrefabs/Shop/UIShopLimitFree" },
		{ url: "UI/UIPrefabs/Shop/UIShopLimitSmall" },
		{ url: "UI/UIPrefabs/Shop/UIShopPackage001" },
		{ url: "UI/UIPrefabs/Shop/UIShopPackage002" },
		{ url: "UI/UIPrefabs/Shop/UIShopSymbolItemCountBottom" },
		{ url: "UI/UIPrefabs/Shop/UIShopSymbolItemCountRight" },
	],
	TraitRuleView: { url: "UI/UIPrefabs/Trait/UITraitRuleView", lazy: true },
	TraitSetEffectView: { url: "UI/UIPrefabs/Trait/UITraitSetEffectView", lazy: true },
	RelicDetailView: { url: "UI/UIPrefabs/Relic/UIRelicDetailView", viewComp: "UIRelicDetailView", lazy: true },
	RelicCollectionView: { url: "UI/UIPrefabs/Relic/UIRelicCollectionView", lazy: true },
	RelicFindResult: { url: "UI/UIPrefabs/Relic/UIRelicFindResult", viewComp: "UIRelicFindResult", lazy: true },
	Weapon: { url: "UI/UIPrefabs/UIGearWeaponView", lazy: true },
	Armor: { url: "UI/UIPrefabs/UIGearArmorView", lazy: true },
	SummonResult: { url: "UI/UIPrefabs/Shop/UISummonResult", viewComp: "UISummonResultView", lazy: true },
	PartnerDetail: { url: "UI/UIPrefabs/UIPartnerDetailView", viewComp: "UIPartnerDetailView", lazy: true },
	EnhanceResult: { url: "UI/UIPrefabs/UIEnhanceResult", viewComp: "UIEnhanceResultView" },
	TransResult: { url: "UI/UIPrefabs/UITransResult", viewComp: "UITransResultView" },
	SkillDetail: { url: "UI/UIPrefabs/UISkillDetailView", viewComp: "UISkillDetailView", lazy: true },
	GearDetail: { url: "UI/UIPrefabs/UIGearDetailView", viewComp: "UIGearDetailView", lazy: true },
	BossLevelMask: { url: "UI/UIPrefabs/BossLevel/UIBossLevelMask" },
	BossLevelReward: { url: "UI/UIPrefabs/BossLevel/UIBossLevelRewardView", viewComp: "UIBossRewardView", lazy: true },
	BossBattleTip: { url: "UI/UIPrefabs/BossLevel/UIBossBattleTip", viewComp: "UIBossBattleTip", lazy: true },
	GameLost: { url: "UI/UIPrefabs/UIGameLost", lazy: true },
	LevelTip: { url: "UI/UIPrefabs/UIGameLevelTip", lazy: true },
	MineView: { url: "UI/UIPrefabs/UIMineView", lazy: true },
	MineItem: { url: "UI/UIPrefabs/UIMineItem", lazy: true },
	MineBomb: { url: "Effect/Prefabs/Bomb", lazy: true },
	MineResearchView: { url: "UI/UIPrefabs/UIMineResearchView", lazy: true },
	MineResearchComplete: { url: "UI/UIPrefabs/UIMineResearchComplete", viewComp: "UIMineResearchComplete", lazy: true },
	QuestDailyItem: { url: "UI/UIPrefabs/UIDailyQuestItem", lazy: true },
	QuestDailyView: { url: "UI/UIPrefabs/UIDailyQuestView" },
	RouletteView: { url: "UI/UIPrefabs/UIRouletteView", lazy: true },
	PassView: { url: "UI/UIPrefabs/UIPassView", lazy: true },
	PassRewardView: { url: "UI/UIPrefabs/UIPassRewardView", viewComp: "UIPassRewardView", lazy: true },
	CollectionView: { url: "UI/UIPrefabs/UICollectionView", lazy: true },
	HeroListView: { url: "UI/UIPrefabs/HeroView/UIHeroListView" },
	IdleChestView: { url: "UI/UIPrefabs/IdleChest/UIIdleChestView", lazy: true },
	IdleBonusView: { url: "UI/UIPrefabs/IdleChest/UIIdleBonusView", lazy: true },
	BlessPropView: { url: "UI/UIPrefabs/UIBlessPropView", lazy: true },
	UISummonRateView: { url: "UI/UIPrefabs/UISummonRateView", lazy: true },
	WeekRewardView: { url: "UI/UIPrefabs/WeekRewardView", lazy: true },
	ItemContent: { url: "UI/UIPrefabs/ItemContent" },
	UISetView: { url: "UI/UIPrefabs/UISetView", lazy: true },
	GuideUI: { url: "UI/UIPrefabs/Guide/GuideUI", lazy: true },
	GuideUnlock: { url: "UI/UIPrefabs/Guide/GuideUnlock", lazy: true },
	FingerGuide: { url: "UI/UIPrefabs/Guide/FingerGuide", lazy: true },
	DwarvenKingReward: { url: "UI/UIPrefabs/BossLevel/UIDwarvenKingReward", viewComp: "DwarvenKingReward", lazy: true },
	DwarvenKingRewardItem: { url: "UI/UIPrefabs/BossLevel/UIDwarvenKingRewardItem", lazy: true },
	UIBattleChest: { url: "UI/UIPrefabs/UIBattleChestView", viewComp: "BattleChestView", lazy: true },
	SevenChallenge: {
		url: "UI/UIPrefabs/SevenChallenge/UISevenChallengeView",
		viewComp: "UISevenChallengeView",
		lazy: true,
	},
	DayRewardView: { url: "UI/UIPrefabs/SevenChallenge/UIDayRewardView", viewComp: "UIDayRewardView", lazy: true },
	MailView: { url: "UI/UIPrefabs/Mail/UIMailView", lazy: true },
	MailItem: { url: "UI/UIPrefabs/Mail/MailItem", lazy: true },
	MailInfoView: { url: "UI/UIPrefabs/Mail/UIMailInfoView", lazy: true },
	AssetListInfo: { url: "UI/UIPrefabs/UIAssetListInfo", lazy: true },
	MaskUI: { url: "UI/UIPrefabs/MaskUI", lazy: true },
	GuideTextUI: { url: "UI/UIPrefabs/Guide/GuideTextUI", lazy: true },
	RecordBtn: { url: "UI/UIPrefabs/UIBtn/btnRecord", lazy: true },
	ShareRecordView: { url: "UI/UIPrefabs/RecordShare", lazy: true },
	ShareBtn: { url: "UI/UIPrefabs/UIBtn/btnShare", lazy: true },
	LegionAddHeroView: { url: "UI/UIPrefabs/LegionRush/UILegionAddHeroView", viewComp: "UILegionAddHeroView" },
	LegionSelectPropView: { url: "UI/UIPrefabs/LegionRush/UILegionSelectPropView", viewComp: "UILegionSelectPropView" },
	LegionEndView: { url: "UI/UIPrefabs/LegionRush/UILegionEndView", viewComp: "UILegionEndView", lazy: true },
	LegionPropDetailView: {
		url: "UI/UIPrefabs/LegionRush/UILegionPropDetailView",
		viewComp: "UILegionPropDetailView",
		lazy: true,
	},
	LegionRushRewardView: {
		url: "UI/UIPrefabs/BossLevel/UILegionRushRewardView",
		viewComp: "UILegionRushRewardView",
		lazy: true,
	},
	UIRingDetailView: { url: "UI/UIPrefabs/Ring/UIRingDetailView", lazy: true },
	UIRingBreakView: { url: "UI/UIPrefabs/Ring/UIRingBreakView", lazy: true },
	UIRobView: { url: "UI/UIPrefabs/Rob/UIRobView", viewComp: "UIRobView", lazy: true },
	UIRobAddHeroView: { url: "UI/UIPrefabs/Rob/UIRobAddHeroView", viewComp: "UIRobAddHeroView", lazy: true },
	UIRobBuildDetailView: { url: "UI/UIPrefabs/Rob/UIRobBuildDetailView", viewComp: "UIRobBuildDetailView", lazy: true },
	UIRobLevelUpView: { url: "UI/UIPrefabs/Rob/UIRobLevelUpView", viewComp: "UIRobLevelUpView", lazy: true },
	UIRobExpRewardView: { url: "UI/UIPrefabs/Rob/UIRobExpRewardView", viewComp: "UIRobExpRewardView", lazy: true },
	UIRobObtainCionView: { url: "UI/UIPrefabs/Rob/UIRobObtainCionView", viewComp: "UIRobObtainCionView", lazy: true },
	UIRobSpeedUpView: { url: "UI/UIPrefabs/Rob/UIRobSpeedUpView", viewComp: "UIRobSpeedUpView", lazy: true },
	UITeasureView: { url: "UI/UIPrefabs/Teasure/UITeasureView", lazy: true },
	UITeasureCollectionView: { url: "UI/UIPrefabs/Teasure/UITeasureCollectionView", lazy: true },
	UITeasureDetailView: { url: "UI/UIPrefabs/Teasure/UITeasureDetailView", viewComp: "UITeasureDetailView", lazy: true },
	UIRankActView: { url: "UI/UIPrefabs/RankAct/UIRankActView", viewComp: "UIRankActView", lazy: true },
	UIRankEndView: { url: "UI/UIPrefabs/RankAct/UIRankEndView", viewComp: "UIRankEndView", lazy: true },
	UIRankRewardView: { url: "UI/UIPrefabs/RankAct/UIRankRewardView", viewComp: "UIRankRewardView", lazy: true },
	UIRankShopView: { url: "UI/UIPrefabs/UIRankShopView", viewComp: "UIRankShopView", lazy: true },
	UIShareView: { url: "UI/UIPrefabs/UIShareView", lazy: true },
	UIShareListItem: { url: "UI/UIPrefabs/UIShareListItem", lazy: true },
	InviteBtn: { url: "UI/UIPrefabs/UIBtn/btnInvite" },
	UIBreakView: { url: "UI/UIPrefabs/Break/UIBreakView", viewComp: "UIBreakView", lazy: true },
	UIToyView: { url: "UI/UIPrefabs/Toy/UIToyView", viewComp: "UIToyView", lazy: true },
	UIToyMergeView: { url: "UI/UIPrefabs/Toy/UIToyMergeView", viewComp: "UIToyMergeView", lazy: true },
	UIToySelectedView: { url: "UI/UIPrefabs/Toy/UIToySelectedView", viewComp: "UIToySelectedView", lazy: true },
	UIToyReceiveView: { url: "UI/UIPrefabs/Toy/UIToyReceiveView", viewComp: "UIToyReceiveView", lazy: true },
	UIAlchemyView: { url: "UI/UIPrefabs/Alchemy/UIAlchemyView", viewComp: "UIAlchemyView", lazy: true },
	UIAlchemyHeroListView: {
		url: "UI/UIPrefabs/Alchemy/UIAlchemyHeroListView",
		viewComp: "UIAlchemyHeroListView",
		lazy: true,
	},
	UIAlchemyHelp: { url: "UI/UIPrefabs/Alchemy/UIAlchemyHelp", viewComp: "UIAlchemyHelp", lazy: true },
	UIAlchemyRewardTip: { url: "UI/UIPrefabs/Alchemy/UIAlchemyRewardTip", viewComp: "UIAlchemyRewardTip", lazy: true },
	UIReturnGift: { url: "UI/UIPrefabs/UIReturnGift", lazy: true },
} as const satisfies PrefabRegistry;

/**
 * Stands outside both registries, so a walk over GamePrefabs or UIPrefabs does not meet it;
 * whoever needs it has to import it by name. The annotation widens it to a general entry: its path
 * is typed as any string, and the optional fields may be read although none is set here.
 */
export const UIMasterHelperPrefab: PrefabEntry = { url: "UI/UIPrefabs/Mastery/UIMasteryHelper" };
/**
 * The component name is not the last part of the path: the prefab is UIBossLevelItemHelper, the
 * component UIBossLevelHelper. One can't be derived from the other, so renaming the prefab file
 * changes url alone, and renaming the registered component changes viewComp alone. Since satisfies
 * keeps the literal type, viewComp is known to be present here, whereas a PrefabEntry annotation
 * would make it possibly undefined for callers.
 */
export const UIBossLevelItemHelperPrefab = {
	url: "UI/UIPrefabs/BossLevel/UIBossLevelItemHelper",
	viewComp: "UIBossLevelHelper",
} as const satisfies PrefabEntry;
/**
 * Has no viewComp, unlike the level item helper above, so the entry names no component to get
 * opening data. If the view is ever to be given data when it opens, the registered name of its
 * component has to be added here first.
 */
export const UIBossKeyHelperPrefab: PrefabEntry = { url: "UI/UIPrefabs/BossLevel/UIBossKeyHelper" };
/** The waiting overlay, the only entry of the bundle "resources". */
export const UIWait: PrefabEntry = { url: "Waiting" };
/**
 * Has the same path as UIPrefabs.Alert but is an object of its own. A comparison by identity
 * therefore tells the two apart, while anything keyed by url, such as the node pool or the open
 * view, treats them as one. Code that opens the alert through one of them and later compares
 * entries has to keep to that one. If the prefab moves, both paths must change together.
 */
export const UIAlert: PrefabEntry = { url: "UI/UIPrefabs/AlertView" };

/**
 * The values are the registry's own objects and not copies, so a page opened through this table
 * compares equal to, say, UIPrefabs.PageShop. They are read while the module loads, which is why
 * the table has to stand below UIPrefabs. All five pages are lazy, so the first visit to a page
 * includes its loading. A new menu page needs a line here as well as its registry entry; the
 * record is keyed by plain numbers, so the compiler does not report a page that was left out.
 */
const pageViews: Readonly<Record<number, PrefabEntry>> = {
	[MenuPageId.Hero]: UIPrefabs.PageHero,
	[MenuPageId.Panter]: UIPrefabs.PagePartner,
	[MenuPageId.Boss]: UIPrefabs.PageBoss,
	[MenuPageId.Mine]: UIPrefabs.PageMine,
	[MenuPageId.Shop]: UIPrefabs.PageShop,
};

/** The view of a page of the bottom menu. */
export function getPageViewUrl(pageId: MenuPageId): PrefabEntry | undefined {
	// Gives the whole entry, not just its path: MenuPageId.Boss leads to UIPrefabs.PageBoss
	// itself, with the url "UI/UIPrefabs/BossLevel/UIBossView" and the lazy flag. An id without a
	// line in the table gives undefined and throws nothing. The table's own type promises an entry
	// for every number, so the return type declared here is what makes callers deal with the
	// missing case.
	return pageViews[pageId];
}
