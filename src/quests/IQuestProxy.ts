import { fact, form, Kept, QUEST_STATUS, QUEST_VALUE_UPDATE_TYPE } from "../core";
import { type EventName, globalEvents, services, type Vec2 } from "../engine";
import { AdsManager, VideoStatus, VideoType } from "../platform";
import { QuestCfg, type QuestInfo } from "../tables";

/** How far the player is with one quest. */
export interface QuestRecord {
	readonly id: number;
	readonly activeId: number;
	readonly upType: QUEST_VALUE_UPDATE_TYPE;
	readonly max: number;
	/** Goes on counting beyond `max`. */
	cur: number;
	status: QUEST_STATUS;
}

export interface QuestMemo {
	readonly id: number;
	readonly cur: number;
	readonly status: QUEST_STATUS;
}

const progressForm = form.packed({ cur: form.number(), status: form.number() });

/** Knows how far the player has come in everything, since the first day. */
export interface QuestHub {
	getSysValue(activity: number): number;
}

/** One family of quests: keeps their records, counts what the player does, and pays. */
export abstract class IQuestProxy {
	/** Set by the hub that this family belongs to. */
	delegate: QuestHub | null = null;

	abstract readonly saveKey: string;
	/** Sent with a quest's id: when it reaches its target, and when it only gets closer. */
	protected abstract readonly events: Record<"reached" | "progress", EventName<[questId: number]>>;

	private readonly records = new Map<number, QuestRecord>();
	private kept: ReturnType<typeof keptQuests> | undefined;
	/** Which quests count an activity. */
	private readonly actionQuests = new Map<number, readonly number[]>();

	abstract load(): void;

	/** Begins the new day, if this family knows days. */
	dailyReset(): void {}

	/** Hands out what a quest promises. */
	protected abstract sendReward(entry: QuestInfo, sourcePos?: Vec2): void;

	/** Follows a claim. */
	protected abstract received(questId: number): void;

	/** All records. They are kept with each change, by which a view can tell that it shows an old one. */
	get questDatas(): Map<number, QuestRecord> {
		void this.stored.progress.value;
		return this.records;
	}

	getData(questId: number): QuestRecord | undefined {
		return this.questDatas.get(questId);
	}

	/** For whoever doesn't care how far a quest is. */
	getStatus(questId: number): QUEST_STATUS | undefined {
		return fact(`${this.saveKey} ${questId}`, () => this.getData(questId)?.status);
	}

	// Records

	createData(entry: QuestInfo, status: QUEST_STATUS): QuestRecord {
		const { id, activeId, updateType, max } = entry;
		return { id, activeId, upType: updateType, max, cur: this.getInitValue(entry), status };
	}

	/** Where a quest begins: at nothing, or at what the player has reached already. */
	getInitValue({ activeId, updateType }: QuestInfo): number {
		return updateType === QUEST_VALUE_UPDATE_TYPE.Set ? this.getSysValue(activeId) : 0;
	}

	/** The record of a saved quest; none if the quest doesn't exist any more. */
	createDataWithMemo({ id, cur, status }: QuestMemo): QuestRecord | null {
		const entry = QuestCfg.Instance.get(id);
		if (!entry) return null;
		const record = { ...this.createData(entry, status), cur };
		// The table may have changed since: targets come down, videos come and go.
		if (status === QUEST_STATUS.Job && cur >= entry.max) {
			record.status = entry.ad ? QUEST_STATUS.InAD : QUEST_STATUS.Complete;
		} else if (status === QUEST_STATUS.InAD && !entry.ad) {
			record.status = QUEST_STATUS.Complete;
		}
		return record;
	}

	/** Begins a quest, from scratch if it has begun before. */
	addQuest(questId: number): void {
		const entry = QuestCfg.Instance.get(questId);
		if (!entry) return;
		const record = this.keep(this.createData(entry, QUEST_STATUS.Job));
		if (record.upType === QUEST_VALUE_UPDATE_TYPE.Set) this.onProgress(record);
		this.saveData();
	}

	removeQuest(questIds: number | readonly number[]): void {
		for (const id of [questIds].flat()) {
			const record = this.getData(id);
			if (!record) continue;
			this.removeActiveQuestId(record.activeId, id);
			this.questDatas.delete(id);
		}
		this.saveData();
	}

	reset(record: QuestRecord, status = QUEST_STATUS.Job): void {
		const entry = QuestCfg.Instance.get(record.id);
		record.cur = entry ? this.getInitValue(entry) : 0;
		record.status = status;
		this.addActiveQuestId(record.activeId, record.id);
	}

	saveData(): void {
		this.store(this.questDatas.values());
	}

	// The activity index

	addActiveQuestId(activity: number, questId: number): void {
		const quests = this.getActiveQuests(activity);
		if (!quests.includes(questId)) this.actionQuests.set(activity, [...quests, questId]);
	}

	removeActiveQuestId(activity: number, questId: number): void {
		const quests = this.getActiveQuests(activity);
		if (quests.includes(questId)) {
			this.actionQuests.set(
				activity,
				quests.filter((id) => id !== questId),
			);
		}
	}

	getActiveQuests(activity: number): readonly number[] {
		return this.actionQuests.get(activity) ?? [];
	}

	// Progress

	/** The player has done something, so many times since the last frame. */
	commit(activity: number, count: number): void {
		const quests = this.getActiveQuests(activity);
		for (const id of quests) {
			const record = this.getData(id);
			if (record) this.advance(record, count);
			else services.log.error(`No record of the quest ${id}, activity ${activity}:`, quests);
		}
		if (quests.length > 0) this.saveData();
	}

	protected advance(record: QuestRecord, count: number): void {
		if (record.status >= QUEST_STATUS.Job) {
			if (record.upType === QUEST_VALUE_UPDATE_TYPE.Set) record.cur = this.getSysValue(record.activeId);
			else record.cur += count;
		}
		this.onProgress(record);
	}

	/** Looks whether a quest has reached its target, and tells. */
	protected onProgress(record: QuestRecord): void {
		const isReached = record.status === QUEST_STATUS.Job && record.cur >= record.max;
		if (isReached) {
			record.status = this.getReachedStatus(record);
			this.removeActiveQuestId(record.activeId, record.id);
		}
		globalEvents.emit(isReached ? this.events.reached : this.events.progress, record.id);
	}

	protected getReachedStatus(_record: QuestRecord): QUEST_STATUS {
		return QUEST_STATUS.Complete;
	}

	// Rewards

	/** Pays a complete quest, once. The reward flies from `sourcePos`. */
	receive(questId: number, sourcePos?: Vec2): boolean {
		const record = this.getData(questId);
		const refusal = this.findRefusal(questId, record);
		if (refusal) {
			services.log.warn(refusal);
			return false;
		}
		record!.status = QUEST_STATUS.Finish;
		this.sendReward(QuestCfg.Instance.get(questId)!, sourcePos);
		this.received(questId);
		this.saveData();
		this.removeActiveQuestId(record!.activeId, questId);
		return true;
	}

	/** Whether a complete quest may be claimed. */
	protected judgeReceive(_entry: QuestInfo): boolean {
		return true;
	}

	getReceiveEnable(questId: number): boolean {
		return this.getData(questId)?.status === QUEST_STATUS.Complete;
	}

	getReceiveEnableCount(): number {
		return this.countOf(QUEST_STATUS.Complete);
	}

	/** Quests that wait for a video. */
	getReceiveAdEnableCount(): number {
		return this.countOf(QUEST_STATUS.InAD);
	}

	/** Shows the video that a reached quest waits for, and sends `event` when it is complete. Answers whether it is. */
	protected async completeByVideo({ id }: QuestRecord, event: EventName<[questId: number]>): Promise<boolean> {
		const status = await AdsManager.getInstance().showRewardedVideo({
			AdsType: VideoType.AdQuest,
			OpenUi: VideoType.AdQuest,
			onSucceed: () => {
				const record = this.getData(id); // only now: the game may have begun anew while the film ran
				if (record) record.status = QUEST_STATUS.Complete;
				this.saveData();
				globalEvents.emit(event, id);
			},
		});
		return status === VideoStatus.Success;
	}

	/** Whether a quest waits for a video; complains if it doesn't. */
	protected isWaitingForVideo(record: QuestRecord | undefined): record is QuestRecord {
		if (record?.status === QUEST_STATUS.InAD) return true;
		services.log.error(`未达到可观看任务状态 ${record?.id} ${QUEST_STATUS[record?.status ?? QUEST_STATUS.Close]}`);
		return false;
	}

	// For the families themselves

	protected getSysValue(activity: number): number {
		return this.delegate?.getSysValue(activity) ?? 0;
	}

	protected countOf(status: QUEST_STATUS, isCounted = (_record: QuestRecord) => true): number {
		const read = () => [...this.records.values()].filter((one) => one.status === status && isCounted(one)).length;
		return fact(read, read);
	}

	/** Adds a record that counts from now on. */
	protected keep(record: QuestRecord): QuestRecord {
		this.questDatas.set(record.id, record);
		this.addActiveQuestId(record.activeId, record.id);
		return record;
	}

	protected clear(): void {
		this.questDatas.clear();
		this.actionQuests.clear();
	}

	/** What was saved, without the quests that exist no more; null for a new player. */
	protected readStored(): QuestRecord[] | null {
		const { progress, keys } = this.stored;
		if (progress.value.size === 0) return null;
		return [...progress.value].flatMap(([storedId, { cur, status }]) => {
			const id = QuestCfg.Instance.findSavedId(storedId, keys.value.get(storedId));
			return this.createDataWithMemo({ id, cur, status }) ?? [];
		});
	}

	protected store(records: Iterable<QuestRecord>): void {
		const saved = [...records];
		this.stored.progress.value = new Map(saved.map(({ id, cur, status }) => [id, { cur, status }]));
		this.stored.keys.value = new Map(saved.map(({ id }) => [id, QuestCfg.Instance.get(id)?.key ?? ""]));
	}

	private get stored(): ReturnType<typeof keptQuests> {
		return (this.kept ??= keptQuests(this.saveKey));
	}

	private findRefusal(questId: number, record: QuestRecord | undefined): string | null {
		if (!record) return `不存在正在进行中的${questId}任务`;
		if (record.id !== questId) return `任务错误，领取${questId}和存档${record.id}不一致`;
		if (record.status !== QUEST_STATUS.Complete) {
			return `任务状态未达到完成 ${questId} status:${QUEST_STATUS[record.status]}`;
		}
		const entry = QuestCfg.Instance.get(questId);
		return entry && this.judgeReceive(entry) ? null : `任务未达到领取条件 ${questId}`;
	}
}

function keptQuests(key: string) {
	return {
		progress: new Kept(key, form.byId(progressForm)),
		/** The lasting keys of the quests by their ids of the day when they were saved. */
		keys: new Kept(`${key}-keys`, form.byId(form.text())),
	};
}

/** A quest's reward as reports name it. */
export function rewardText({ asset, count }: QuestInfo): string {
	return `${asset}|${count}`;
}
