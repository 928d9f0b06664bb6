import { Language, Tools } from "../../core";
import { component } from "../../engine";
import { QuestDaily } from "../QuestDaily";
import { IQuestItem } from "../questRow/IQuestItem";

/** So many fit into a line with the progress. */
const LINE = 18;

/** One quest of the day. It follows what the player does while the window is open. */
@component("UIQuestDailyItem")
export class UIQuestDailyItem extends IQuestItem {
	protected override readonly quests = QuestDaily.Instance;

	protected override isLong(textId: string): boolean {
		return Tools.getChLength(Language.Instance.getLangByID(textId)) > LINE;
	}
}
