/** What players are asked to do: the quest chain, the quests of a day, those of the battle pass. */
import "./counts";
import "./helps";
import "./questBar/UIQuestChain";
import "./views/UIQuestDailyView";

export { IQuestProxy, type QuestRecord, rewardText } from "./IQuestProxy";
export { MgrQuest } from "./MgrQuest";
export { QuestChain } from "./QuestChain";
export { QuestDaily } from "./QuestDaily";
export { QuestPass } from "./QuestPass";
export { IQuestItem, type QuestListDelegate, rowOrder } from "./questRow/IQuestItem";
export { canBeDone, isWithinReach, wayTo } from "./ways";
