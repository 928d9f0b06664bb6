import { badgeCount, GuidePlace, MainPlace } from "../core";
import { helps } from "../player";

/** What a reward brings. */
const REWARD = 0.01;

helps.quest = {
	count: () => badgeCount("calcChainCount"),
	worth: () => REWARD,
	way: () => [MainPlace.QuestBar],
};
helps.dailyQuests = {
	count: () => badgeCount("calcAllDailyCount"),
	worth: () => REWARD,
	way: () => [GuidePlace.DailyQuests],
};
