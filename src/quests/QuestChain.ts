import { GameConst, GlobalEvent, QUEST_STATUS, QUEST_TYPE, Singleton, UnlockSysType } from "../core";
import { globalEvents, type Vec2 } from "../engine";
import { AnalyticsManager } from "../platform";
import { AssetGetType, neighbours, UserData } from "../player";
import { QuestCfg, type QuestInfo } from "../tables";
import { IQuestProxy, type QuestRecord, rewardText } from "./IQuestProxy";

/** The red thread of the game, one quest after another. How many are claimed opens some of the game's systems. */
@Singleton
export class QuestChain extends IQuestProxy {
	override readonly saveKey = "user-chain-quest";
	protected override readonly events = {
		reached: GlobalEvent.ChainQuestStatusChange,
		progress: GlobalEvent.ChainQuestProgressChange,
	};

	/** The quest that the player is at; 0 until loaded. */
	chainQuestId = 0;

	static get Instance(): QuestChain {
		return Singleton.get(QuestChain);
	}

	private get current(): QuestRecord | undefined {
		return this.getData(this.chainQuestId);
	}

	override load(): void {
		this.clear();
		const latest = this.readLatest();
		if (!latest) return;
		this.keep(latest);
		this.moveTo(latest.id);
		// Quests may have been added behind what was the last one.
		if (latest.status === QUEST_STATUS.Finish) this.activeNextId(latest.id);
	}

	override saveData(): void {
		if (this.current) this.store([this.current]);
	}

	override commit(activity: number, count: number): void {
		if (this.current?.activeId === activity) this.advance(this.current, count);
		this.saveData();
	}

	activeQuest(questId: number): void {
		this.addQuest(questId);
	}

	/** Moves on to the quest behind this one. */
	activeNextId(questId: number): void {
		const next = chainIds().find((id) => id > questId);
		if (next === undefined) {
			globalEvents.emit(GlobalEvent.CompleteAllQuest);
			return;
		}
		this.activeQuest(next);
		this.moveTo(next);
	}

	isCompleteAllQuest(): boolean {
		return this.chainQuestId === QuestCfg.Instance.getMaxQuestId() && this.current?.status === QUEST_STATUS.Finish;
	}

	/** For the debug panel: jumps to a quest. */
	gotoQuest(questId: number): void {
		const left = this.chainQuestId;
		if (questId === left) return;
		for (const id of chainIds()) {
			if (id < left || id >= questId || this.getData(id)) continue;
			this.questDatas.set(id, this.createData(QuestCfg.Instance.get(id)!, QUEST_STATUS.Complete));
		}
		this.activeQuest(questId);
		this.moveTo(questId);
		globalEvents.emit(GlobalEvent.ChainQuestStatusChange, left);
	}

	/** For the debug panel: the current quest reaches its target. */
	complete(): void {
		if (!this.current) return;
		this.current.cur = this.current.max;
		this.onProgress(this.current);
	}

	reportMainTask(entry: QuestInfo): void {
		AnalyticsManager.getInstance().reportMainTask({ Task_ID: entry.id, Reward: rewardText(entry) });
	}

	protected override onProgress(record: QuestRecord): void {
		const { status } = record;
		super.onProgress(record);
		if (record.status !== status) neighbours.guide.check();
	}

	protected override sendReward(entry: QuestInfo, sourcePos?: Vec2): void {
		UserData.Instance.addItem(entry.asset, entry.count, { sourcePos, type: AssetGetType.MainTask });
		this.reportMainTask(entry);
	}

	protected override received(questId: number): void {
		this.activeNextId(questId);
		globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.Task, questId);
		globalEvents.emit(GlobalEvent.ChainQuestStatusChange, questId);
	}

	private moveTo(questId: number): void {
		this.chainQuestId = questId;
		AnalyticsManager.getInstance().setUserProperty({ MainQuest: questId });
	}

	/** The quest where the player left off: the first one for a new player, the last one for who has gone beyond it. */
	private readLatest(): QuestRecord | null {
		const stored = this.readStored();
		if (stored?.length) return stored.reduce((a, b) => (a.id > b.id ? a : b));
		const entry = QuestCfg.Instance.get(stored ? QuestCfg.Instance.getMaxQuestId() : GameConst.CHAIN_QUEST_DEFAULT_ID);
		return entry ? this.createData(entry, stored ? QUEST_STATUS.Finish : QUEST_STATUS.Job) : null;
	}
}

/** In rising order. */
function chainIds(): number[] {
	return Object.keys(QuestCfg.Instance.getQuests(QUEST_TYPE.Chain) ?? {}).map(Number);
}
