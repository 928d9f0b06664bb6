/*
 * Runs the window of daily quests. Each time it is enabled it asks for a refresh, which sorts the
 * quests, fills one row per quest and fits the panel to the result, while the countdown is
 * rewritten every frame. Rows don't claim by themselves: they call this window as their delegate,
 * and it passes the claim on to QuestDaily.
 */
import { DAY, GuidePlace, QUEST_TYPE, TimeUtil, Tools, upToDate } from "../../core";
import {
	type Button,
	Component,
	component,
	instantiate,
	type Label,
	type Layout,
	type Node,
	type Prefab,
	ScrollView,
} from "../../engine";
import { InsertAdType, MgrAds, OpenUIType } from "../../platform";
import { neighbours } from "../../player";
import { QuestCfg } from "../../tables";
import { growPanel, VIEW_ANIM_EVENT } from "../../ui";
import { MgrQuest } from "../MgrQuest";
import { QuestDaily } from "../QuestDaily";
import { type IQuestItem, type QuestListDelegate, rowOrder } from "../questRow/IQuestItem";
import { UIQuestDailyItem } from "./UIQuestDailyItem";

/** Of the whole window with a full list, and of what lies around that. */
export const DAILY_HEIGHT = 900;
/**
 * With the full height of 900 this leaves 750 for the list; higher content has to scroll.
 */
export const AROUND_LIST = 150;

/** The quests of the day, those with a waiting reward first. */
@component("UIQuestDailyView")
export class UIQuestDailyView extends Component implements QuestListDelegate {
	/** As high as the quests need it, up to a full list. */
	panel!: Node;
	content!: Layout;
	itemPrefab!: Prefab;
	/** Says that there is more to come; stands below the quests. */
	more!: Node;
	/** How long until all begin anew. */
	cdLabel!: Label;
	btnClose!: Button;

	/**
	 * By place in the sorted list, not by quest: after a new sort the same row may show another
	 * quest.
	 */
	private items: UIQuestDailyItem[] = [];

	override onLoad(): void {
		this.btnClose.node.on("click", this.onClickClose, this);
	}

	override onEnable(): void {
		upToDate(this, this.refreshList);
		this.getComponentInChildren(ScrollView)?.scrollToTop(); // where the rewards wait
		MgrAds.Instance.showBanner(OpenUIType.DayTask);
	}

	override onDisable(): void {
		MgrAds.Instance.hideBanner();
	}

	override lateUpdate(): void {
		const rest = MgrQuest.Instance.resetDailyMoment - Tools.GetNowTime();
		// The remainder keeps the display below one day: with 25 hours left it counts down from
		// one.
		this.cdLabel.string = TimeUtil.msToHMS(rest % DAY);
	}

	refreshList(): void {
		const quests = Object.keys(QuestCfg.Instance.getQuests(QUEST_TYPE.Daily) ?? {}).map(Number);
		// Within one status the smaller id comes first, since `rowOrder` shifts all ids of a
		// status by the same amount.
		for (const [place, id] of quests.sort((a, b) => orderOf(a) - orderOf(b)).entries()) {
			// Makes a row only for a place that has none yet, so later refreshes reuse the rows.
			const item = (this.items[place] ??= this.createItem());
			item.questId = id;
			// A quest that isn't triggered yet keeps its row, only hidden; such a row is what
			// brings up `more` below.
			item.node.active = QuestDaily.Instance.checkTrigger(id);
		}
		const [first] = this.items;
		if (first) neighbours.guide.pointAt(GuidePlace.ClaimDailyQuest, first.btnReceived.node);
		this.more.active = this.items.some(({ node }) => !node.active);
		// New rows are added behind `more`, so it has to be moved to the end again: after six
		// rows, at 0 to 5, it gets index 6.
		this.more.siblingIndex = this.items.length;
		// Has to come before the height is read, or the panel would be fitted to the former rows.
		// A content height of 500 gives a panel of 650, one of 800 stops at 900.
		this.content.updateLayout();
		growPanel(this.panel, Math.min(DAILY_HEIGHT, this.content.node.height + AROUND_LIST));
	}

	requestReceive({ questId, rewardIcon }: IQuestItem): void {
		QuestDaily.Instance.receive(questId, rewardIcon.node.convertToWorldSpaceAR());
	}

	requestReceiveAd({ questId }: IQuestItem): void {
		void QuestDaily.Instance.requestAd(questId);
	}

	private createItem(): UIQuestDailyItem {
		const node = instantiate(this.itemPrefab);
		this.content.node.addChild(node);
		const item = node.getComponent(UIQuestDailyItem)!;
		item.delegate = this;
		return item;
	}

	private onClickClose(): void {
		MgrAds.Instance.showInterstitial(InsertAdType.UICloseAd, OpenUIType.DayTask);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

function orderOf(questId: number): number {
	return rowOrder(questId, QuestDaily.Instance.getStatus(questId));
}
