import { badgeCount, GuidePlace, MainPlace, UNLOCKSYS_ID } from "../core";
import { helps, UnlockCtrl } from "../player";

/** What a reward brings. */
const REWARD = 0.01;

helps.quest = {
	count: () => badgeCount("calcChainCount"),
	worth: () => REWARD,
	way: () => [MainPlace.QuestBar],
};
helps.dailyQuests = {
	count: () => (UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Task) ? badgeCount("calcAllDailyCount") : 0),
	worth: () => REWARD,
	way: () => [GuidePlace.DailyQuests],
};
