/*
 * Drives the challenge popup: it picks the opening page, shows the days left and the overall
 * progress, and claims finished quests together. reuse must store the page index before onEnable
 * hands it to ToggleToPage. The quests and their states live in the managers, from which refreshUi
 * redraws. A change of page goes out as a global event that carries the day.
 */
import {
	AppConst,
	GameConst,
	GlobalEvent,
	GuidePlace,
	Language,
	playRedDot,
	QUEST_STATUS,
	upToDate,
} from "../../../core";
import {
	type Button,
	Component,
	component,
	globalEvents,
	type Label,
	type Node,
	type ProgressBar,
	type RichText,
	Sprite,
} from "../../../engine";
import { neighbours } from "../../../player";
import { ExtralRewardCfg } from "../../../tables";
import { PAGE_EVENTS, Toast, type ToggleToPage, VIEW_ANIM_EVENT } from "../../../ui";
import { MgrSevenChallenge } from "../MgrSevenChallenge";
import { QuestSevenChallenge } from "../QuestSevenChallenge";
import { UIDayRewardItem } from "./UIDayRewardItem";

/** The seven-day challenge: a page of quests for each day, and the boxes along the way. */
@component("UISevenChallengeView")
export class UISevenChallengeView extends Component {
	toggleToPage!: ToggleToPage;
	totalProLabel!: RichText;
	remainTimeLabel!: Label;
	progressBar!: ProgressBar;
	/** Has a badge "redpoint". */
	obtainAll!: Button;
	btnGm!: Button;
	btnClose!: Button;
	/** The day that it opens on, from 0. */
	defaultToggleId = 0;

	/**
	 * Takes a page index, not a day: 3 opens the page of day 4. Without one, the first page opens.
	 */
	override reuse(day?: number): void {
		this.defaultToggleId = day ?? 0;
	}

	override onLoad(): void {
		this.obtainAll.node.on("click", this.onObtainAll, this);
		this.btnGm.node.on("click", this.finishAll, this);
		this.btnClose.node.on("click", () => this.node.emit(VIEW_ANIM_EVENT.Close), this);
		this.node.on(PAGE_EVENTS.PageToIdx, this.onPage, this);
		this.placeBoxes();
		neighbours.guide.pointAt(GuidePlace.ClaimChallenge, this.obtainAll.node);
	}

	override onEnable(): void {
		MgrSevenChallenge.Instance.begin();
		this.toggleToPage.setDefaultCheckedIdx(this.defaultToggleId);
		// Stands before refreshUi, so that the quests are brought up to the current day before
		// they are counted.
		upToDate(this, this.addQuests);
		upToDate(this, this.refreshUi);
		playRedDot(this.badge);
	}

	refreshUi(): void {
		// With a last time of 7, day 4 would show 3 days left.
		const daysLeft = GameConst.SEVENCHALLENGE_LAST_TIME - MgrSevenChallenge.Instance.getSevenChallengeDay();
		this.btnGm.node.active = AppConst.OPEN_GM;
		this.remainTimeLabel.string = `:${daysLeft}${Language.Instance.getLangByID("days")}`;
		const isWaiting = MgrSevenChallenge.Instance.isShowAllQuestDot();
		this.badge.active = isWaiting;
		// Gray is just a look: the button still takes the tap, so that onObtainAll can tell why
		// nothing is claimed.
		this.obtainAll.getComponent(Sprite)!.setState(isWaiting ? "normal" : "gray");
		this.showTotalProgress();
	}

	private get badge(): Node {
		// Found by name among the direct children, so the prefab must keep "redpoint" right under
		// the button.
		return this.obtainAll.node.getChildByName("redpoint")!;
	}

	/** Midnight may have passed since the last quest. */
	private addQuests(): void {
		QuestSevenChallenge.Instance.dailyReset();
	}

	showTotalProgress(): void {
		const finished = QuestSevenChallenge.Instance.getFinishedQuestNum();
		const all = ExtralRewardCfg.Instance.getMaxQuestNum();
		this.totalProLabel.string = `: </color><color=#DED235>${finished}/</color>${all}`;
		// Capped, so that 30 of 28 fills the bar to 1 and not to 1.07.
		this.progressBar.progress = Math.min(1, finished / all);
	}

	onObtainAll(): void {
		const isWaiting = MgrSevenChallenge.Instance.isShowAllQuestDot();
		if (!isWaiting) Toast.tip(Language.Instance.getLangByID("daily_not_done"));
		QuestSevenChallenge.Instance.receiveAll(this.node.convertToWorldSpaceAR());
	}

	/** For those who test what comes after. */
	finishAll(): void {
		// Claimed quests are set back to Complete as well. Listeners hear of each quest, but
		// saving is done once, after the loop.
		for (const quest of QuestSevenChallenge.Instance.questDatas.values()) {
			quest.status = QUEST_STATUS.Complete;
			globalEvents.emit(GlobalEvent.SevenChallengeQuestStatusChange, quest.id);
		}
		QuestSevenChallenge.Instance.saveData();
	}

	/** Each box stands where the bar will be when it opens. */
	private placeBoxes(): void {
		// The bar's middle is x = 0, hence the shift by half: on a length of 620, a box that needs
		// 7 of 28 quests stands at (0.25 - 0.5) * 620 = -155. Each box's day must have a row in
		// the table.
		const all = ExtralRewardCfg.Instance.getMaxQuestNum();
		for (const { node, day } of this.getComponentsInChildren(UIDayRewardItem)) {
			node.x = (ExtralRewardCfg.Instance.get(day)!.number / all - 0.5) * this.progressBar.totalLength;
		}
	}

	/**
	 * Pages count from 0 and days from 1, so page 0 is sent as day 1.
	 */
	private onPage(index: number): void {
		globalEvents.emit(GlobalEvent.SevenChallengeChangeTab, index + 1);
	}
}
