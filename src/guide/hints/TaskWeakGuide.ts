import {
	ASSET_TYPE,
	assetItemChange,
	GameConst,
	GlobalEvent,
	GlobalEventTarget,
	GuideEvent,
	PROP_TYPE,
	QUEST_STATUS,
} from "../../core";
import { component, globalEvents, type Node } from "../../engine";
import { BASE_STATS, UserProp } from "../../player";
import { QuestChain } from "../../quests";
import { GuideMgr } from "../GuideMgr";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

/** Activities of the quest chain, each 10 above the stat that it trains. */
const FIRST_ACTIVITY = 10;
/** The player has trained for the first time, and been paid for it. */
const FIRST_LESSONS = 1;

/**
 * Points at the button of the stat that the quest chain asks for, while the coins for it are there. After the first part of
 * the chain players need no hand.
 */
@component("TaskWeakGuide")
export class TaskWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.Task;

	private taskType = FIRST_ACTIVITY + PROP_TYPE.ATK;

	override onEnable(): void {
		globalEvents.on(GlobalEvent.ChainQuestStatusChange, this.refresh, this);
		globalEvents.on(assetItemChange(ASSET_TYPE.Coin), this.refresh, this);
		GlobalEventTarget.on(GuideEvent.COMPLETE_NORMAL_GUIDE, this.refresh, this);
		this.refresh();
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		GlobalEventTarget.targetOff(this);
	}

	/** The activity that its button serves. */
	setTaskType(activity: number): void {
		this.taskType = activity;
		this.refresh();
	}

	refresh(): void {
		if (this.isDue()) void this.show();
		else this.hide();
	}

	/** From the side, where the row has room: other rows lie above what hangs over its edge. */
	protected override doAction(hint: Node): void {
		hint.scale = 0.85;
		this.setFinger({ x: -this.node.width / 2, y: 0 }, -135);
		this.pulse();
	}

	private isDue(): boolean {
		return GuideMgr.instance.isCompleteGuide(FIRST_LESSONS) && getDueStat() === this.taskType - FIRST_ACTIVITY;
	}
}

/** The stat that an early quest of the chain asks for, while the coins for it are there. */
export function getDueStat(): PROP_TYPE | undefined {
	const { chainQuestId } = QuestChain.Instance;
	const quest = QuestChain.Instance.getData(chainQuestId);
	if (quest?.status !== QUEST_STATUS.Job || chainQuestId > GameConst.GUIDE_END) return undefined;
	return BASE_STATS.find((stat) => stat + FIRST_ACTIVITY === quest.activeId && UserProp.Instance.levelUpEnable(stat));
}
