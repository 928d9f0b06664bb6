/*
 * Shows the current quest of the chain on the main screen and turns a tap into a claim or a change
 * of page. It keeps no quest of its own: each refresh asks QuestChain for the current id, so the
 * bar follows when the chain moves on. Events drive it while it is enabled, progress for the count
 * and the shine, a status change for the whole bar. After the last claim it switches itself off.
 */
import {
	AssetMgr,
	BUNDLE_NAMES,
	GameConst,
	GlobalEvent,
	GlobalEventTarget,
	IMAGE_ICON_PATH,
	Language,
	QUEST_ACTIVE_ID,
	QUEST_STATUS,
	QUEST_VALUE_UPDATE_TYPE,
} from "../../core";
import {
	Button,
	Component,
	component,
	globalEvents,
	type Label,
	type Node,
	type Sprite,
	type SpriteFrame,
	stopTweens,
	tween,
} from "../../engine";
import { AssetCfg, QuestCfg, type QuestInfo } from "../../tables";
import type { QuestRecord } from "../IQuestProxy";
import { QuestChain } from "../QuestChain";
import { canBeDone, pageFor } from "../ways";

const ICON_WIDTH = 40;
const CLICK_IN_REGION = "CLICK_IN_REGIN";

/** The main screen's bar that says what to do next. A tap takes the reward, or leads to where the quest is done. */
@component("UIQuestChain")
export class UIQuestChain extends Component {
	titleLabel!: Label;
	descLabel!: Label;
	rewardCntLabel!: Label;
	rewardIcon!: Sprite;
	/** The bar itself: its faces while the quest runs, and when its reward waits. */
	ground!: Sprite;
	/**
	 * Index 0 is the face of a running quest, 1 that of a waiting reward.
	 */
	faces: SpriteFrame[] = [];
	/** Shows only while the reward waits. */
	done!: Node;

	private get quest(): QuestRecord | undefined {
		return QuestChain.Instance.getData(QuestChain.Instance.chainQuestId);
	}

	private get entry(): QuestInfo | undefined {
		return QuestCfg.Instance.get(QuestChain.Instance.chainQuestId);
	}

	override onLoad(): void {
		this.node.on("click", this.onClick, this);
	}

	override onEnable(): void {
		// A finished chain has nothing left to show, so the bar goes before it listens to
		// anything.
		if (QuestChain.Instance.isCompleteAllQuest()) {
			this.hide();
			return;
		}
		this.refresh();
		// Both names are one event.
		globalEvents.on(GlobalEvent.ChainQuestProgressChange, this.onQuestProgress, this);
		globalEvents.on(GlobalEvent.ChainQuestStatusChange, this.onQuestStatusChange, this);
		globalEvents.on(GlobalEvent.CompleteAllQuest, this.hide, this);
	}

	override onDisable(): void {
		// Also runs when `hide` switches the node off, so a hidden bar no longer hears of quests.
		globalEvents.targetOff(this);
	}

	refresh(): void {
		this.refreshTitle();
		this.refreshProgress();
		this.refreshReward();
		this.refreshStatus();
	}

	refreshTitle(): void {
		// Counts from the first quest of the chain: if that has id 1, quest 3 is number 3.
		const number = QuestChain.Instance.chainQuestId - GameConst.CHAIN_QUEST_DEFAULT_ID + 1;
		this.titleLabel.string = `${Language.Instance.getLangByID("title_quest")} ${number}`;
	}

	refreshProgress(): void {
		if (!this.entry || !this.quest) return;
		const { title, activeId, updateType } = this.entry;
		const text = Language.Instance.getLangByID(title);
		// Levels are asked for by their names.
		const isLevel = updateType === QUEST_VALUE_UPDATE_TYPE.Set && activeId === QUEST_ACTIVE_ID.ClearStage;
		const { cur, max } = this.quest;
		// Progress can pass the target, and 7 of 5 is shown as (5/5).
		this.descLabel.string = isLevel ? text : `${text}(${Math.min(cur, max)}/${max})`;
	}

	refreshReward(): void {
		if (!this.entry) return;
		this.rewardCntLabel.string = String(this.entry.count);
		const icon = AssetCfg.Instance.get(this.entry.asset)?.icon;
		this.rewardIcon.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`);
		const { node } = this.rewardIcon;
		// Brings icons of different sizes to one width: 80 wide gives a scale of 0.5. A width of 0
		// would divide by zero and keeps 1.
		node.scale = node.width > 0 ? ICON_WIDTH / node.width : 1;
	}

	/** Lets the bar shine while its reward waits. */
	refreshStatus(): void {
		const isDone = this.quest?.status === QUEST_STATUS.Complete;
		this.getComponent(Button)!.isOnce = !isDone; // quick taps take one reward after another, and lead nowhere then
		// Progress events come often, and starting over each time would make the pulse stutter.
		// The check for a face lets the first call through, when there is none yet.
		if (isDone === this.done.active && this.ground.spriteFrame) return;
		this.ground.spriteFrame = this.faces[isDone ? 1 : 0] ?? null;
		this.done.active = isDone;
		stopTweens(this.node);
		// The pulse may have been stopped halfway, at a scale of up to 1.03.
		this.node.scale = 1;
		if (isDone) void tween(this.node).to(0.45, { scale: 1.03 }).to(0.45, { scale: 1 }).forever().start();
	}

	onQuestProgress(questId: number): void {
		if (questId === QuestChain.Instance.chainQuestId) this.refreshProgress();
		this.refreshStatus();
	}

	/** The chain has moved on. */
	onQuestStatusChange(questId: number): void {
		// A claim sends the id of the quest just left, when the chain already stands at the next
		// one. An event with the current id tells that its target is reached, which
		// `onQuestProgress` shows.
		if (questId !== QuestChain.Instance.chainQuestId) this.refresh();
	}

	hide(): void {
		this.node.active = false;
	}

	private onClick(): void {
		const { quest } = this;
		if (quest?.status === QUEST_STATUS.Complete) {
			// The bar's place on the screen is passed along as the source of the reward.
			QuestChain.Instance.receive(quest.id, this.node.convertToWorldSpaceAR());
			GlobalEventTarget.emit(CLICK_IN_REGION, this.node);
		} else if (quest?.status === QUEST_STATUS.Job) {
			this.openDialog(quest.activeId);
		}
	}

	private openDialog(activity: number): void {
		const page = pageFor(activity);
		// Does nothing if the activity has no page or can't be done yet, such as a quest for a
		// system that is still locked.
		if (page && canBeDone(activity)) globalEvents.emit(GlobalEvent.ShowPageView, ...page);
	}
}
