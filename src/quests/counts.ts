import { redDotCounts } from "../core";
import { QuestChain } from "./QuestChain";
import { QuestDaily } from "./QuestDaily";
import { QuestPass } from "./QuestPass";

/* The badges of quests that wait to be claimed. */

redDotCounts.calcChainCount = () => QuestChain.Instance.getReceiveEnable(QuestChain.Instance.chainQuestId);
redDotCounts.calcDailyEnable = (questId: number) => QuestDaily.Instance.getReceiveEnable(questId);
redDotCounts.calcAllDailyCount = () => QuestDaily.Instance.getReceiveEnableCount();
// One badge at a time: videos are only pointed at when nothing is there for the taking.
redDotCounts.calcAllDailyAdCount = () =>
	QuestDaily.Instance.getReceiveEnableCount() > 0 ? 0 : QuestDaily.Instance.getReceiveAdEnableCount();
redDotCounts.calcQuestPassCount = () => QuestPass.Instance.getReceiveEnableCount();
