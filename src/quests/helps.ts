/*
 * Registers the two kinds of quest help, each with its badge count, worth and the places leading
 * there.
 */
import { badgeCount, GuidePlace, MainPlace } from "../core";
import { helps, PRESENT } from "../player";

helps.quest = {
	count: () => badgeCount("calcChainCount"),
	worth: () => PRESENT,
	way: () => [MainPlace.QuestBar],
};
helps.dailyQuests = {
	count: () => badgeCount("calcAllDailyCount"),
	worth: () => PRESENT,
	way: () => [GuidePlace.DailyQuests, GuidePlace.ClaimDailyQuest],
};
