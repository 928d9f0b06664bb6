/*
 * Writes states straight into the shared quest records, then opens the daily window on them.
 */
import { MgrUi, QUEST_STATUS, UIPrefabs } from "../../core";
import { QuestDaily } from "../QuestDaily";

/** One quest in each state. */
export function open(): void {
	const quests = [...QuestDaily.Instance.questDatas.values()];
	const { Complete, Finish, InAD } = QUEST_STATUS;
	for (const [index, status] of [Complete, Finish].entries())
		Object.assign(quests[index]!, { cur: quests[index]!.max, status });
	// Takes at least three quests: with two, this would overwrite the one set to Finish.
	Object.assign(quests.at(-1)!, { cur: quests.at(-1)!.max, status: InAD });
	void MgrUi.Instance.openViewAsync(UIPrefabs.QuestDailyView);
}
