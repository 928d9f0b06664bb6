import { GlobalEvent, Language, QUEST_ACTIVE_ID, QUEST_STATUS, QUEST_TYPE, Singleton } from "../core";
import { globalEvents, type Vec2 } from "../engine";
import { MgrHero } from "../heroes";
import { AnalyticsManager } from "../platform";
import { AssetGetType, UnlockCtrl, UserData } from "../player";
import { QuestCfg, type QuestInfo } from "../tables";
import { Alert } from "../ui";
import { IQuestProxy, type QuestRecord, rewardText } from "./IQuestProxy";

/** What a daily quest waits for until it shows. */
enum QuestTriggerType {
	/** A system has opened. */
	Unlock = 7,
	/** Some hero has broken through. */
	SlimeLevel = 11,
}

/** The quests of a day. All of them begin anew at 08:00; some pay only for a video. */
@Singleton
export class QuestDaily extends IQuestProxy {
	override readonly saveKey = "user-daily-quest";
	protected override readonly events = {
		reached: GlobalEvent.DailyQuestStatusChange,
		progress: GlobalEvent.DailyQuestProgressChange,
	};

	static get Instance(): QuestDaily {
		return Singleton.get(QuestDaily);
	}

	override load(): void {
		this.clear();
		for (const record of this.readStored() ?? []) this.keep(record);
		for (const entry of Object.values(QuestCfg.Instance.getQuests(QUEST_TYPE.Daily) ?? {})) {
			if (!this.getData(entry.id)) this.keep(this.createData(entry, QUEST_STATUS.Job));
		}
	}

	override dailyReset(): void {
		for (const record of this.questDatas.values()) this.reset(record);
		this.saveData();
		globalEvents.emit(GlobalEvent.DailyQuestReset);
	}

	/** Whether the player can do a quest already. One that can't be done yet counts in secret. */
	checkTrigger(questId: number): boolean {
		const { trigger = [] } = QuestCfg.Instance.get(questId) ?? {};
		return trigger.every(({ type, value }) => {
			if (type === QuestTriggerType.Unlock) return UnlockCtrl.Instance.isUnlock(Number(value));
			if (type === QuestTriggerType.SlimeLevel) return MgrHero.Instance.getBreakTotalNums() > 0;
			return true;
		});
	}

	override getReceiveEnableCount(): number {
		return this.countOf(QUEST_STATUS.Complete, ({ id }) => this.checkTrigger(id));
	}

	override getReceiveAdEnableCount(): number {
		return this.countOf(QUEST_STATUS.InAD, ({ id }) => this.checkTrigger(id));
	}

	/** Offers the video that a reached quest waits for. Answers whether it was watched. */
	async requestAd(questId: number): Promise<boolean> {
		const record = this.getData(questId);
		if (!this.isWaitingForVideo(record)) return false;
		const isWanted = await new Promise<boolean>((resolve) => {
			const alert = Alert.open(Language.Instance.getLangByID("Watch an ad and get advanced task reward"));
			alert.confirmAd(() => resolve(true));
			alert.cancel(() => resolve(false));
		});
		return isWanted && this.completeByVideo(record, GlobalEvent.DailyQuestComplete);
	}

	reportDailyTask(entry: QuestInfo): void {
		AnalyticsManager.getInstance().reportDailyTask({
			Task_ID: entry.id,
			Task_Ad: entry.ad,
			Reward: rewardText(entry),
		});
	}

	protected override getReachedStatus({ id }: QuestRecord): QUEST_STATUS {
		return QuestCfg.Instance.get(id)?.ad ? QUEST_STATUS.InAD : QUEST_STATUS.Complete;
	}

	protected override sendReward(entry: QuestInfo, sourcePos?: Vec2): void {
		UserData.Instance.addItem(entry.asset, entry.count, { sourcePos, type: AssetGetType.DailyTask });
		this.reportDailyTask(entry);
	}

	protected override received(questId: number): void {
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.DailyQuest);
		globalEvents.emit(GlobalEvent.DailyQuestStatusChange, questId);
	}
}
