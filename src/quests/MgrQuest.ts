import { form, GlobalEvent, gameDayIn, Kept, MgrBase, QUEST_ACTIVE_ID, QUEST_TYPE, Tools } from "../core";
import { component, globalEvents, services } from "../engine";
import type { IQuestProxy, QuestHub } from "./IQuestProxy";
import { QuestChain } from "./QuestChain";
import { QuestDaily } from "./QuestDaily";
import { QuestPass } from "./QuestPass";

/**
 * Hears what the player does, from whoever tells it, and passes it on to the families of quests: once a frame, because a
 * battle tells of many enemies at a time. It also begins the quests' new day.
 */
@component("MgrQuest")
export class MgrQuest extends MgrBase implements QuestHub {
	declare static Instance: MgrQuest;

	/** The most that was ever reported of each activity. */
	private readonly sysValues = new Kept("quest-sys-value", form.byId(form.number()));
	/** What has been done since the last frame: counts by activity. */
	private readonly queue = new Map<number, number>();
	private readonly questProxy = new Map<QUEST_TYPE, IQuestProxy>();
	private readonly resetMoment = new Kept(
		"quest-daily-reset-time-key",
		form.moment(() => gameDayIn(1)),
	);

	override onLoad(): void {
		super.onLoad();
		this.setProxy(QUEST_TYPE.Daily, QuestDaily.Instance);
		this.setProxy(QUEST_TYPE.Chain, QuestChain.Instance);
		this.setProxy(QUEST_TYPE.Pass, QuestPass.Instance);
	}

	override onDestroy(): void {
		super.onDestroy();
		for (const proxy of this.questProxy.values()) proxy.delegate = null;
		this.questProxy.clear();
	}

	/** Adds a family of quests, before the managers load. */
	setProxy(type: QUEST_TYPE, proxy: IQuestProxy): void {
		proxy.delegate = this;
		this.questProxy.set(type, proxy);
	}

	override load(): void {
		this.sysValues.load();
		if (this.sysValues.value.size === 0) this.setSysValue(QUEST_ACTIVE_ID.UserLogin, 1);
		this.resetMoment.value = this.resetMoment.value ?? gameDayIn(1); // a moment that lay ahead is right from now on
		for (const proxy of this.proxies) proxy.load();
		globalEvents.on(GlobalEvent.QuestCommit, this.onCommit, this);
		globalEvents.on(GlobalEvent.QuestBatchCommit, this.onBatchCommit, this);
	}

	override initLoadData(): void {
		this.fixUpdate();
		this.startTimer(() => this.fixUpdate());
	}

	override lateUpdate(): void {
		if (this.queue.size === 0) return;
		const commits = [...this.queue].sort(([a], [b]) => a - b);
		// What a quest's listeners do now is told in the next frame.
		this.queue.clear();
		for (const [activity, count] of commits) {
			for (const proxy of this.proxies) proxy.commit(activity, count);
		}
	}

	/** When all daily quests begin anew, by the game's clock. */
	get resetDailyMoment(): number {
		return this.resetMoment.value ?? 0;
	}

	/** The most that was ever reported of an activity: the highest level, all tiles dug. */
	getSysValue(activity: number): number {
		return this.sysValues.value.get(activity) ?? 0;
	}

	/** Notes a new best. */
	setSysValue(activity: number, value: number | undefined): void {
		if (value === undefined || value === null || value <= this.getSysValue(activity)) return;
		this.sysValues.change((values) => values.set(activity, value));
	}

	commit(activity: number, count = 1): void {
		this.queue.set(activity, (this.queue.get(activity) ?? 0) + count);
	}

	onCommit(activity: number, value?: number): void {
		this.onBatchCommit(activity, 1, value);
	}

	onBatchCommit(activity: number, count: number, value?: number): void {
		if (!activity) {
			services.log.error("任务提交错误，activeId 为空");
			return;
		}
		this.setSysValue(activity, value);
		this.commit(activity, count);
	}

	/** Begins the new day once it is there. However long nobody played, it begins once. */
	private fixUpdate(): void {
		if (Tools.GetNowTime() <= this.resetDailyMoment) return;
		this.resetQuest();
		this.onCommit(QUEST_ACTIVE_ID.UserLogin, 1);
	}

	private resetQuest(): void {
		for (const proxy of this.proxies) proxy.dailyReset();
		this.resetMoment.value = gameDayIn(1);
	}

	/** In the order of their types. */
	private get proxies(): IQuestProxy[] {
		return [...this.questProxy].sort(([a], [b]) => a - b).map(([, proxy]) => proxy);
	}
}
