import { QUEST_ACTIVE_ID, QuestPlace, SpecialGuideEnum as Step } from "../../core";

const Quest = QUEST_ACTIVE_ID;

/** From the main screen to the button behind which a quest is done, by what the quest asks for. */
export const questWays: Readonly<Partial<Record<number, readonly number[]>>> = {
	[Quest.Summon]: [Step.TouchGearShopMenu, Step.TouchShopSummonGear, Step.TouchGearButton],
	[Quest.SummonGear]: [Step.TouchGearShopMenu, Step.TouchShopSummonGear, Step.TouchGearButton],
	[Quest.SummonSkill]: [Step.TouchSkillShopMenu, Step.TouchShopSummonSkill, Step.TouchSkillButton],
	[Quest.SummonPartner]: [Step.TouchPartnerShopMenu, Step.TouchShopSummonPartner, Step.TouchPartnerButton],
	[Quest.EnhanceGear]: [
		Step.TouchHeroButton2,
		Step.TouchUpgradeGearButton,
		Step.TouchWeaponView,
		QuestPlace.ImproveGear,
	],
	[Quest.EnhanceSkill]: [Step.TouchHeroButton, Step.TouchUpgradeSkillButton, QuestPlace.ImproveSkills],
	[Quest.EnhancePartner]: [Step.TouchUpgradePartnerButton, QuestPlace.ImprovePartners],
	[Quest.HeroLvup]: [Step.TouchHeroButton3, Step.TouchUpgradeGearButton, QuestPlace.Hero, Step.TouchUpgradeHeroButton],
	[Quest.MineDig]: [Step.TouchMineMenu, Step.TouchMine],
	[Quest.MineResearch]: [Step.TouchMineMenu, Step.TouchSearchButton, Step.TouchUpgradeMineButton],
	[Quest.ClearBoss]: [Step.TouchBossMenu, Step.TouchBossButton],
	[Quest.ClearGold]: [Step.TouchBattleButton, Step.TouchCoinButton],
	[Quest.ClearDwarvenKing]: [Step.TouchBattleButton2, Step.TouchSnowButton],
	[Quest.ClearCaveRush]: [Step.TouchCaveRushMenu, Step.TouchCaveRushButton],
	[Quest.ClearLegionRush]: [Step.TouchLegionRushMenu, Step.TouchLegionRushButton],
	[Quest.GetRelic]: [Step.TouchHeroButton4, Step.TouchRelicToggle, Step.TouchSearchRelicButton],
	[Quest.EnhanceRelic]: [Step.TouchHeroButton4, Step.TouchRelicToggle, Step.TouchRelicIcon],
	[Quest.ObtainReceive]: [QuestPlace.IdleChest, QuestPlace.TakeIdleRewards],
	[Quest.DailyQuest]: [QuestPlace.DailyQuests],
};
