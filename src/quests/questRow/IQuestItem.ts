import { Language, playRedDot, QUEST_STATUS, RedDotParam, upToDate } from "../../core";
import { type Button, type Label, type Node, type ProgressBar, Sprite, type SpriteFrame } from "../../engine";
import { AssetCfg, QuestCfg, type QuestInfo } from "../../tables";
import { questColor, Toast, UIIcon } from "../../ui";
import type { IQuestProxy, QuestRecord } from "../IQuestProxy";

/** The window that a row belongs to: it claims, because the list changes with it. */
export interface QuestListDelegate {
	requestReceive(item: IQuestItem): void;
	/** Offers the video that a reached quest waits for. */
	requestReceiveAd(item: IQuestItem): void;
}

/** For sorting rows: what waits to be claimed comes first, what is claimed last. */
export function rowOrder(id: number, status: QUEST_STATUS = QUEST_STATUS.Close): number {
	return status === QUEST_STATUS.Finish ? id + status : id - 10000 * status;
}

/** The base of rows that show a quest: what to do, how far it is, and the button that claims it. `questRow` is its furniture. */
export abstract class IQuestItem extends RedDotParam {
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
	delegate: QuestListDelegate | null = null;

	private shownId = -1;
	private barFrame: SpriteFrame | null = null;

	/** The family that the quests belong to. */
	protected abstract readonly quests: IQuestProxy;

	/** Whether the progress stands below the text with this id, not behind it. */
	protected abstract isLong(textId: string): boolean;

	get questId(): number {
		return this.shownId;
	}

	set questId(id: number) {
		const isOther = id !== this.shownId;
		this.shownId = id;
		if (isOther) this.refresh();
		upToDate(this, this.refreshStatus);
	}

	protected get quest(): QuestRecord | undefined {
		return this.quests.getData(this.shownId);
	}

	private get entry(): QuestInfo | undefined {
		return QuestCfg.Instance.get(this.shownId);
	}

	override onLoad(): void {
		this.barFrame = this.progressBar.barSprite!.spriteFrame;
		this.btnAd.node.on("click", () => this.delegate?.requestReceiveAd(this), this);
		this.btnReceived.node.on("click", () => this.delegate?.requestReceive(this), this);
		for (const { node } of [this.btnAd, this.btnReceived]) node.on("refused", sayWhy, this);
	}

	override onEnable(): void {
		playRedDot(this.redDot);
	}

	override getRedDotParam(): number {
		return this.shownId;
	}

	refresh(): void {
		if (!this.entry) return;
		this.rewardCntLabel.string = String(this.entry.count);
		this.rewardIcon.getComponent(UIIcon)!.icon = AssetCfg.Instance.get(this.entry.asset)?.icon ?? "";
	}

	refreshStatus(): void {
		const { quest, entry } = this;
		if (!quest || !entry) return;
		const { status } = quest;
		const isRunning = status === QUEST_STATUS.Job;
		const isReached = status === QUEST_STATUS.Complete;
		const isClaimed = status === QUEST_STATUS.Finish;
		const waitsForVideo = status === QUEST_STATUS.InAD;
		const why = isRunning ? Language.Instance.getLangByID("daily_not_done") : "";
		show(this.btnAd, waitsForVideo || (isRunning && Boolean(entry.ad)), waitsForVideo, why);
		show(this.btnReceived, !waitsForVideo, isReached, why);
		this.redDot.active = isReached;
		this.completeNode.active = isClaimed;
		this.statusLabel.string = Language.Instance.getLangByID(isClaimed ? "Claimed" : "Claim Rewards");
		this.refreshPorgress(quest);
	}

	refreshPorgress({ cur, max, status }: QuestRecord): void {
		const waits = status === QUEST_STATUS.InAD || status === QUEST_STATUS.Complete;
		this.progressBar.progress = Math.min(1, cur / max);
		this.progressBar.barSprite!.spriteFrame = cur >= max ? this.barCompleteSpriteFrame : this.barFrame;
		this.progressText.string = waits ? Language.Instance.getLangByID("Complete") : "";
		this.node.color = questColor(waits);
		this.titleLabel.node.color = waits ? "#FBFD5F" : "#FFFFFF";
		const { title } = this.entry!;
		const gap = this.isLong(title) ? "\n" : " ";
		this.titleLabel.string = `${Language.Instance.getLangByID(title)}${gap}(${Math.min(cur, max)}/${max})`;
	}
}

function show(button: Button, isShown: boolean, isOpen: boolean, why: string): void {
	button.node.active = isShown;
	button.shut("over", !isOpen, why);
	button.getComponent(Sprite)?.setState(isOpen ? "normal" : "gray");
}

function sayWhy(why: string): void {
	if (why) Toast.tip(why);
}
