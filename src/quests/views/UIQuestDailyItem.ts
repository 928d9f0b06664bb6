import { GlobalEvent, Language, playRedDot, QUEST_STATUS, RedDotParam, Tools } from "../../core";
import {
	type Button,
	component,
	globalEvents,
	type Label,
	type Node,
	type ProgressBar,
	Sprite,
	type SpriteFrame,
} from "../../engine";
import { AssetCfg, QuestCfg, type QuestInfo } from "../../tables";
import { UIIcon } from "../../ui";
import type { QuestRecord } from "../IQuestProxy";
import { QuestDaily } from "../QuestDaily";

/** Longer texts get a line of their own, with the progress below. */
const LINE = 18;

/** The window that a row belongs to: it claims, because the list changes with it. */
export interface QuestListDelegate {
	requestReceive(item: UIQuestDailyItem): void;
	requestReceiveAd(item: UIQuestDailyItem): void;
}

/** One quest of the day. */
@component("UIQuestDailyItem")
export class UIQuestDailyItem extends RedDotParam {
	titleLabel!: Label;
	rewardIcon!: Sprite;
	rewardCntLabel!: Label;
	progressBar!: ProgressBar;
	progressText!: Label;
	/** The filling of a reached quest. */
	barCompleteSpriteFrame!: SpriteFrame;
	statusLabel!: Label;
	btnAd!: Button;
	btnReceived!: Button;
	/** Lies over a claimed quest. */
	completeNode!: Node;
	redDot!: Node;
	/** The row's faces: while there is something to do, when the reward waits, when it is taken. */
	faces: SpriteFrame[] = [];

	delegate: QuestListDelegate | null = null;

	private shownId = -1;
	private barFrame: SpriteFrame | null = null;

	get questId(): number {
		return this.shownId;
	}

	set questId(id: number) {
		const isOther = id !== this.shownId;
		this.shownId = id;
		if (isOther) this.refresh();
		this.refreshStatus();
	}

	private get quest(): QuestRecord | undefined {
		return QuestDaily.Instance.getData(this.shownId);
	}

	private get entry(): QuestInfo | undefined {
		return QuestCfg.Instance.get(this.shownId);
	}

	override onLoad(): void {
		this.barFrame = this.progressBar.barSprite!.spriteFrame;
		this.btnAd.node.on("click", () => this.delegate?.requestReceiveAd(this), this);
		this.btnReceived.node.on("click", () => this.delegate?.requestReceive(this), this);
	}

	override onEnable(): void {
		playRedDot(this.redDot);
		globalEvents.on(GlobalEvent.DailyQuestProgressChange, this.onProgress, this);
		globalEvents.on(GlobalEvent.DailyQuestStatusChange, this.onStatus, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	override getRedDotParam(): number {
		return this.shownId;
	}

	refresh(): void {
		if (!this.entry) return;
		this.rewardCntLabel.string = String(this.entry.count);
		this.freshIcon();
	}

	freshIcon(): void {
		this.rewardIcon.getComponent(UIIcon)!.icon = AssetCfg.Instance.get(this.entry!.asset)?.icon ?? "";
	}

	refreshStatus(): void {
		const { quest, entry } = this;
		if (!quest || !entry) return;
		const { status } = quest;
		const isRunning = status === QUEST_STATUS.Job;
		const isReached = status === QUEST_STATUS.Complete;
		const isClaimed = status === QUEST_STATUS.Finish;
		const waitsForVideo = status === QUEST_STATUS.InAD;
		show(this.btnAd, waitsForVideo || (isRunning && Boolean(entry.ad)), waitsForVideo);
		show(this.btnReceived, !waitsForVideo, isReached);
		this.redDot.active = isReached;
		this.completeNode.active = isClaimed;
		this.statusLabel.string = Language.Instance.getLangByID(isClaimed ? "Claimed" : "Claim Rewards");
		this.getComponent(Sprite)!.spriteFrame = this.faces[isClaimed ? 2 : isRunning ? 0 : 1]!;
		this.refreshPorgress(quest);
	}

	refreshPorgress({ cur, max, status }: QuestRecord): void {
		const waits = status === QUEST_STATUS.InAD || status === QUEST_STATUS.Complete;
		this.progressBar.progress = Math.min(1, cur / max);
		this.progressBar.barSprite!.spriteFrame = cur >= max ? this.barCompleteSpriteFrame : this.barFrame;
		this.progressText.string = waits ? Language.Instance.getLangByID("Complete") : "";
		this.setTitle(`(${cur}/${max})`);
	}

	private setTitle(progress: string): void {
		const title = Language.Instance.getLangByID(this.entry!.title);
		this.titleLabel.string = title + (Tools.getChLength(title) > LINE ? "\n" : " ") + progress;
	}

	private onProgress(questId: number): void {
		if (questId === this.shownId && this.quest) this.refreshPorgress(this.quest);
	}

	private onStatus(questId: number): void {
		if (questId === this.shownId) this.refreshStatus();
	}
}

/** A grey button can still be tapped: it then says why nothing happens. */
function show(button: Button, isShown: boolean, isOpen: boolean): void {
	button.node.active = isShown;
	button.getComponent(Sprite)?.setState(isOpen ? "normal" : "gray");
}
