/*
 * Sets up an unlocked challenge with quests in mixed states and opens its view on the tab that the
 * manager picks once those states are set.
 */
import { DAY, LocalStorage, MgrUi, QUEST_STATUS, Tools, UIPrefabs, UNLOCKSYS_ID } from "../../../core";
import { UnlockData } from "../../../player";
import { MgrSevenChallenge } from "../MgrSevenChallenge";
import { QuestSevenChallenge } from "../QuestSevenChallenge";

/** The fourth day, with some quests in each state. */
export function open(): void {
	UnlockData.Instance.unlock(UNLOCKSYS_ID.SevenChallenge);
	// Three days back makes today the fourth, since the first day counts as 1.
	LocalStorage.setItem("user-seven-chanllenge-open-time", new Date(Tools.GetNowTime() - 3 * DAY).toDateString());
	QuestSevenChallenge.Instance.genQuests();
	const { Complete, Finish } = QUEST_STATUS;
	for (const [index, quest] of [...QuestSevenChallenge.Instance.questDatas.values()].entries()) {
		// The first ten are claimed; after them, even indexes are complete and odd ones stay as
		// generated.
		const status = index < 10 ? Finish : [Complete, quest.status][index % 2]!;
		// `cur` is worked out from the old status, before Object.assign overwrites it: a quest
		// whose status changes gets its max, one that keeps it gets 1.
		Object.assign(quest, { cur: status === quest.status ? 1 : quest.max, status });
	}
	const data = MgrSevenChallenge.Instance.getToggleIndex();
	void MgrUi.Instance.openViewAsync(UIPrefabs.SevenChallenge, { data });
}
