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
import { BattleNormal } from "../../modes";
import { UserProp } from "../../player";
import { QuestChain } from "../../quests";
import { GuideMgr } from "../GuideMgr";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

/** Activities of the quest chain, each 10 above the stat that it trains. */
const FIRST_ACTIVITY = 10;
/** The player has trained for the first time, and been paid for it. */
const FIRST_LESSONS = 1;

/**
 * Points at the button of the stat that the quest chain asks for, while the coins for it are there. Who has lost a fight
 * while it asks for something else is shown a stat that he has forgotten, or what is never wrong. After the first part of the
 * chain he needs no hand.
 */
@component("TaskWeakGuide")
export class TaskWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.Task;

	private taskType = FIRST_ACTIVITY + PROP_TYPE.ATK;
	private isBeaten = false;

	override onEnable(): void {
		globalEvents.on(GlobalEvent.ChainQuestStatusChange, this.refresh, this);
		globalEvents.on(assetItemChange(ASSET_TYPE.Coin), this.refresh, this);
		globalEvents.on(GlobalEvent.RestartLevel, () => this.noteFight(true), this);
		globalEvents.on(GlobalEvent.ChangeLevel, () => this.noteFight(isWaitingForBoss()), this);
		GlobalEventTarget.on(GuideEvent.COMPLETE_NORMAL_GUIDE, this.refresh, this);
		this.noteFight(isWaitingForBoss());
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

	private noteFight(isLost: boolean): void {
		this.isBeaten = isLost;
		this.refresh();
	}

	private isDue(): boolean {
		const stat = this.taskType - FIRST_ACTIVITY;
		if (!GuideMgr.instance.isCompleteGuide(FIRST_LESSONS) || !UserProp.Instance.levelUpEnable(stat)) return false;
		if (QuestChain.Instance.chainQuestId > GameConst.GUIDE_END) return false;
		const needed = this.isBeaten ? (UserProp.Instance.findForgotten() ?? PROP_TYPE.ATK) : null;
		return stat === (askedStat() ?? needed);
	}
}

/** The stat that the quest chain asks for, if it does. */
function askedStat(): PROP_TYPE | null {
	const quest = QuestChain.Instance.getData(QuestChain.Instance.chainQuestId);
	if (quest?.status !== QUEST_STATUS.Job) return null;
	const stat = quest.activeId - FIRST_ACTIVITY;
	return stat >= PROP_TYPE.ATK && stat <= PROP_TYPE.TripleShot ? stat : null;
}

/** Who has lost to a boss walks his laps until he calls him again: none of them is a victory. */
function isWaitingForBoss(): boolean {
	return BattleNormal.Instance?.loop ?? false;
}
