import { QUEST_ACTIVE_ID, QuestPlace, SpecialGuideEnum as Step } from "../../core";

const Quest = QUEST_ACTIVE_ID;

/** The places where lessons begin: buttons of the menu, which have no name of their own. */
const menu = { skills: 301, gear: 401, partners: 501, gate: 601, hollow: 1101, parade: 1301, mine: 201 };

/** From the main screen to the button behind which a quest is done, by what the quest asks for. */
export const questWays: Readonly<Partial<Record<number, readonly number[]>>> = {
	[Quest.Summon]: [menu.gear, Step.TouchShopSummonGear, Step.TouchGearButton],
	[Quest.SummonGear]: [menu.gear, Step.TouchShopSummonGear, Step.TouchGearButton],
	[Quest.SummonSkill]: [menu.skills, Step.TouchShopSummonSkill, Step.TouchSkillButton],
	[Quest.SummonPartner]: [menu.partners, Step.TouchShopSummonPartner, Step.TouchPartnerButton],
	[Quest.EnhanceGear]: [
		Step.TouchHeroButton2,
		Step.TouchUpgradeGearButton,
		Step.TouchWeaponView,
		QuestPlace.ImproveGear,
	],
	[Quest.EnhanceSkill]: [Step.TouchHeroButton, Step.TouchUpgradeSkillButton, QuestPlace.ImproveSkills],
	[Quest.EnhancePartner]: [Step.TouchUpgradePartnerButton, QuestPlace.ImprovePartners],
	[Quest.HeroLvup]: [Step.TouchHeroButton3, Step.TouchUpgradeGearButton, QuestPlace.Hero, Step.TouchUpgradeHeroButton],
	[Quest.MineDig]: [menu.mine, Step.TouchMine],
	[Quest.MineResearch]: [menu.mine, Step.TouchSearchButton, Step.TouchUpgradeMineButton],
	[Quest.ClearBoss]: [menu.gate, Step.TouchBossButton],
	[Quest.ClearGold]: [Step.TouchBattleButton, Step.TouchCoinButton],
	[Quest.ClearDwarvenKing]: [Step.TouchBattleButton2, Step.TouchSnowButton],
	[Quest.ClearCaveRush]: [menu.hollow, Step.TouchCaveRushButton],
	[Quest.ClearLegionRush]: [menu.parade, Step.TouchLegionRushButton],
	[Quest.GetRelic]: [Step.TouchHeroButton4, Step.TouchRelicToggle, Step.TouchSearchRelicButton],
	[Quest.EnhanceRelic]: [Step.TouchHeroButton4, Step.TouchRelicToggle, Step.TouchRelicIcon],
	[Quest.ObtainReceive]: [QuestPlace.IdleChest, QuestPlace.TakeIdleRewards],
	[Quest.DailyQuest]: [QuestPlace.DailyQuests],
};
