import { GlobalEvent, Language, Tools } from "../../core";
import { component, globalEvents } from "../../engine";
import { QuestDaily } from "../QuestDaily";
import { IQuestItem } from "../questRow/IQuestItem";

/** So many fit into a line with the progress. */
const LINE = 18;

/** One quest of the day. It follows what the player does while the window is open. */
@component("UIQuestDailyItem")
export class UIQuestDailyItem extends IQuestItem {
	protected override readonly quests = QuestDaily.Instance;

	override onEnable(): void {
		super.onEnable();
		globalEvents.on(GlobalEvent.DailyQuestProgressChange, this.onProgress, this);
		globalEvents.on(GlobalEvent.DailyQuestStatusChange, this.onStatus, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	protected override isLong(textId: string): boolean {
		return Tools.getChLength(Language.Instance.getLangByID(textId)) > LINE;
	}

	private onProgress(questId: number): void {
		if (questId === this.questId && this.quest) this.refreshPorgress(this.quest);
	}

	private onStatus(questId: number): void {
		if (questId === this.questId) this.refreshStatus();
	}
}
