import { GlobalEvent, QUEST_STATUS, QUEST_TYPE, Singleton } from "../../core";
import { globalEvents, type Vec2 } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { AssetGetType, UserData } from "../../player";
import { IQuestProxy, type QuestRecord, rewardText } from "../../quests";
import { QuestCfg, type QuestInfo, SevenChallengeCfg } from "../../tables";
import { isUnlocked, today } from "./calendar";

/** The quests of the seven-day challenge. Each day brings new ones, and none is ever taken back. */
@Singleton
export class QuestSevenChallenge extends IQuestProxy {
	override readonly saveKey = "user-seven-Challenge-quest";
	protected override readonly events = {
		reached: GlobalEvent.SevenChallengeQuestStatusChange,
		progress: GlobalEvent.SevenChallengeQuestProgressChange,
	};

	/** The last day whose quests have begun. */
	private lastDay = 0;

	static get Instance(): QuestSevenChallenge {
		return Singleton.get(QuestSevenChallenge);
	}

	override load(): void {
		this.clear();
		const stored = this.readStored();
		if (!stored) {
			this.genOpenQuests();
			return;
		}
		for (const record of stored) this.keep(record);
		this.dailyReset();
	}

	/** Begins the whole challenge anew. */
	genOpenQuests(): void {
		this.clear();
		this.genQuests();
		this.saveData();
	}

	/** Begins the quests of all days that have come, and answers which these are. */
	genQuests(): number[] {
		const quests = Object.values(QuestCfg.Instance.getQuests(QUEST_TYPE.SevenChallenge) ?? {}).map(({ id }) => id);
		const begun = quests.filter((id) => dayOf(id) <= today());
		if (isUnlocked()) for (const id of begun) this.addQuest(id);
		return begun;
	}

	/** Adds the quests of days that have come since. */
	override dailyReset(): void {
		this.lastDay = today();
		for (let day = 1; day <= this.lastDay; day++) this.addDayQuest(day);
	}

	addDayQuest(day: number): void {
		if (!isUnlocked()) return;
		for (const { quest } of Object.values(SevenChallengeCfg.Instance.getDayQuests(day) ?? {})) {
			if (!this.getData(quest)) this.addQuest(quest);
		}
	}

	override commit(activity: number, count: number): void {
		if (!isUnlocked()) return;
		// The challenge's days begin at midnight, hours before all other quests start anew.
		if (today() > this.lastDay) this.dailyReset();
		super.commit(activity, count);
	}

	// Days

	getDayQuest(day: number): QuestRecord[] {
		const records = [...this.questDatas.values()].filter(({ id }) => dayOf(id) === day);
		return records.sort((a, b) => a.id - b.id);
	}

	/** How many quests of a day wait to be claimed. */
	getDayReceiveEnableCount(day: number): number {
		return this.countOf(QUEST_STATUS.Complete, ({ id }) => dayOf(id) === day);
	}

	/** How many quests were claimed; the boxes open by it. */
	getFinishedQuestNum(): number {
		return this.countOf(QUEST_STATUS.Finish);
	}

	// Rewards

	override receive(questId: number, sourcePos?: Vec2): boolean {
		const isReceived = super.receive(questId, sourcePos);
		if (isReceived) this.reportClaim(QuestCfg.Instance.get(questId)!);
		return isReceived;
	}

	/** Claims everything that is complete, with one flight for each kind of reward. */
	receiveAll(sourcePos?: Vec2): void {
		const sums = new Map<number, number>();
		const records = [...this.questDatas.values()].sort((a, b) => a.id - b.id);
		for (const record of records.filter(({ status }) => status === QUEST_STATUS.Complete)) {
			const entry = QuestCfg.Instance.get(record.id)!;
			record.status = QUEST_STATUS.Finish;
			sums.set(entry.asset, (sums.get(entry.asset) ?? 0) + entry.count);
			this.reportClaim(entry);
		}
		this.saveData();
		globalEvents.emit(GlobalEvent.SevenChallengeQuestStatusChange);
		for (const [asset, count] of sums) {
			UserData.Instance.addItem(asset, count, { sourcePos, type: AssetGetType.SevenChallenge });
		}
	}

	/** Shows the video that a reached quest waits for. Answers whether it was watched. */
	async requestAd(questId: number): Promise<boolean> {
		const record = this.getData(questId);
		if (!this.isWaitingForVideo(record)) return false;
		return this.completeByVideo(record, GlobalEvent.SevenChallengeQuestStatusChange);
	}

	protected override sendReward({ asset, count }: QuestInfo, sourcePos?: Vec2): void {
		UserData.Instance.addItem(asset, count, { sourcePos, type: AssetGetType.SevenChallenge });
	}

	protected override received(questId: number): void {
		globalEvents.emit(GlobalEvent.SevenChallengeQuestStatusChange, questId);
	}

	private reportClaim(entry: QuestInfo): void {
		const reports = AnalyticsManager.getInstance();
		const claim = { SevenChallenge_ID: entry.id, SevenChallenge_Points: this.getFinishedQuestNum() };
		reports.reportSevenChallengeFinish({
			...claim,
			SevenChallenge_UnlockDay: today(),
			SevenChallenge_FinishDay: SevenChallengeCfg.Instance.getByQuestId(entry.id)?.day ?? -1,
		});
		reports.reportSevenChallengeReward({ ...claim, Reward_Type: "Task", LoginReward: rewardText(entry) });
	}
}

/** A quest that belongs to no day never comes. */
function dayOf(questId: number): number {
	return SevenChallengeCfg.Instance.getByQuestId(questId)?.day ?? Number.POSITIVE_INFINITY;
}
