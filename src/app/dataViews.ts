/**
 * The views that get data as they open, by the names of their components. Who opens one must bring what its `reuse` asks
 * for.
 */
declare module "../core/views/openOptions" {
	// Merges into the interface of the same name in `openOptions`: each key is a component name,
	// each value the class behind it. The `import()` types exist for the checker only and are gone
	// at run time, so listing a view here neither loads its script nor makes an import cycle. A
	// view has to be imported elsewhere for its component to be registered.
	interface DataViews {
		UIAlchemyHeroListView: import("../alchemy/views/UIAlchemyHeroListView").UIAlchemyHeroListView;
		UIEnhanceResultView: import("../cards/views/UIEnhanceResultView").UIEnhanceResultView;
		UIGearDetailView: import("../cards/views/UIGearDetailView").UIGearDetailView;
		UIPartnerDetailView: import("../cards/views/UIPartnerDetailView").UIPartnerDetailView;
		UISkillDetailView: import("../cards/views/UISkillDetailView").UISkillDetailView;
		UITransResultView: import("../cards/views/UITransResultView").UITransResultView;
		UIRankRewardView: import("../events/rankRewards/UIRankRewardView").UIRankRewardView;
		UIRankShopView: import("../events/rankShop/UIRankShopView").UIRankShopView;
		UIDayRewardView: import("../events/sevenChallenge/views/UIDayRewardView").UIDayRewardView;
		UISevenChallengeView: import("../events/sevenChallenge/views/UISevenChallengeView").UISevenChallengeView;
		UIToyReceiveView: import("../heroes/toys/views/UIToyReceiveView").UIToyReceiveView;
		UIToySelectedView: import("../heroes/toys/views/UIToySelectedView").UIToySelectedView;
		UIBreakView: import("../heroes/views/UIBreakView").UIBreakView;
		/**
		 * One file may hold several views, so the key follows the component and the path follows
		 * the file: this one lives beside `UIBreakView`.
		 */
		UIHeroBreakUnlockProp: import("../heroes/views/UIBreakView").UIHeroBreakUnlockProp;
		/**
		 * Both prop tips come from `UIHeroPropTips`, which is no key itself.
		 */
		UIHeroBreakLevelProp: import("../heroes/views/UIHeroPropTips").UIHeroBreakLevelProp;
		UIHeroLevelPropPop: import("../heroes/views/UIHeroPropTips").UIHeroLevelPropPop;
		UIHeroUnlock: import("../heroes/views/UIHeroUnlock").UIHeroUnlock;
		UIHeroUnlockProp: import("../heroes/views/UIHeroUnlock").UIHeroUnlockProp;
		BattleChestView: import("../home/chest/BattleChestView").BattleChestView;
		UIHeroView: import("../home/heroes/UIHeroView").UIHeroView;
		UIMineResearchComplete: import("../mine/views/UIMineResearchComplete").UIMineResearchComplete;
		UIBossBattleTip: import("../modes/campaign/views/UIBossBattleTip").UIBossBattleTip;
		UIBossLevelHelper: import("../modes/dungeons/views/UIBossLevelHelper").UIBossLevelHelper;
		UILegionEndView: import("../modes/legion/views/UILegionEndView").UILegionEndView;
		UILegionPropDetailView: import("../modes/legion/views/UILegionPropDetailView").UILegionPropDetailView;
		UILegionRushRewardView: import("../modes/legion/views/UILegionRushRewardView").UILegionRushRewardView;
		UILegionSelectPropView: import("../modes/legion/views/UILegionSelectPropView").UILegionSelectPropView;
		UIRankActView: import("../modes/ranking/views/UIRankActView").UIRankActView;
		UIRankEndView: import("../modes/ranking/views/UIRankEndView").UIRankEndView;
		UIBossRewardView: import("../modes/rushes/views/UIBossRewardView").UIBossRewardView;
		/**
		 * The only entry whose key differs from its class. The key is the name by which the view
		 * is opened, the class merely gives the type, so renaming the class leaves this key as it
		 * is.
		 */
		DwarvenKingReward: import("../modes/rushes/views/UIDwarvenKingRewardView").UIDwarvenKingRewardView;
		UIRobAddHeroView: import("../plunder/views/UIRobAddHeroView").UIRobAddHeroView;
		UIRobBuildDetailView: import("../plunder/views/UIRobBuildDetailView").UIRobBuildDetailView;
		UIRobLevelUpView: import("../plunder/views/UIRobLevelUpView").UIRobLevelUpView;
		/**
		 * The spelling `Cion` is the same in key, path and class. A change in one of them alone
		 * breaks either the type or the look-up by name.
		 */
		UIRobObtainCionView: import("../plunder/views/UIRobObtainCionView").UIRobObtainCionView;
		UIRelicDetailView: import("../relics/views/UIRelicDetailView").UIRelicDetailView;
		UIRelicFindResult: import("../relics/views/UIRelicFindResult").UIRelicFindResult;
		UITeasureDetailView: import("../relics/views/UITeasureDetailView").UITeasureDetailView;
		UIPassRewardView: import("../store/pass/views/UIPassRewardView").UIPassRewardView;
		UIShopView: import("../store/shop/views/UIShopView").UIShopView;
		UISummonResultView: import("../store/summon/views/UISummonResultView").UISummonResultView;
		UIAssetCompensation: import("../ui/rewards/UIAssetCompensation").UIAssetCompensation;
		UIAssetReceiveView: import("../ui/rewards/UIAssetReceiveView").UIAssetReceiveView;
	}
}

/**
 * Makes the file a module without exporting anything. The `import()` types above don't do that,
 * and only within a module does `declare module` with a relative path extend an existing module.
 */
export type {};
