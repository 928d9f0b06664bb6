/*
 * Maps a quest kind to the ordered step numbers that lead to it, either a shared list from WAYS or
 * one spelled out here. Summon and SummonGear share one and the same array, so a change to it
 * alters both. A kind without an entry gives undefined, which callers must handle. GetRelic, for
 * example, takes three steps: hero button, relic toggle, search button.
 */
import { GuidePlace, QUEST_ACTIVE_ID, SpecialGuideEnum as Step, WAYS } from "../../core";

const Quest = QUEST_ACTIVE_ID;

/** From the main screen to the button behind which a quest is done, by what the quest asks for. */
export const questWays: Readonly<Partial<Record<number, readonly number[]>>> = {
	[Quest.Summon]: WAYS.summonGear,
	[Quest.SummonGear]: WAYS.summonGear,
	[Quest.SummonSkill]: WAYS.summonSkills,
	[Quest.SummonPartner]: WAYS.summonPartners,
	[Quest.EnhanceGear]: WAYS.improveWeapons,
	[Quest.EnhanceSkill]: WAYS.improveSkills,
	[Quest.EnhancePartner]: WAYS.improvePartners,
	[Quest.HeroLvup]: WAYS.raiseHero,
	[Quest.MineDig]: WAYS.dig,
	[Quest.MineResearch]: WAYS.research,
	[Quest.ClearBoss]: WAYS.gate,
	[Quest.ClearGold]: [Step.TouchBattleButton, Step.TouchCoinButton],
	[Quest.ClearDwarvenKing]: [Step.TouchBattleButton2, Step.TouchSnowButton],
	[Quest.ClearCaveRush]: [Step.TouchCaveRushMenu, Step.TouchCaveRushButton],
	[Quest.ClearLegionRush]: [Step.TouchLegionRushMenu, Step.TouchLegionRushButton],
	[Quest.GetRelic]: [Step.TouchHeroButton4, Step.TouchRelicToggle, Step.TouchSearchRelicButton],
	[Quest.EnhanceRelic]: [Step.TouchHeroButton4, Step.TouchRelicToggle, Step.TouchRelicIcon],
	[Quest.ObtainReceive]: WAYS.emptyIdleChest,
	[Quest.DailyQuest]: [GuidePlace.DailyQuests, GuidePlace.ClaimDailyQuest],
};
