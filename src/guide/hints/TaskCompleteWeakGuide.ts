import { GameConst, GlobalEvent, GlobalEventTarget, QUEST_STATUS } from "../../core";
import { component, globalEvents, type Node } from "../../engine";
import { canBeDone, QuestChain } from "../../quests";
import { GuideEvent } from "../GuideEnums";
import { GuideMgr } from "../GuideMgr";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

/** Seconds in which players find the way by themselves. */
const HEAD_START = 8;
/** How the hand lies around its button. */
const hands = {
	above: { x: 0, y: 44, angle: 135 },
	left: { x: -40, y: 0, angle: -135 },
	right: { x: 40, y: 0, angle: 45 },
} as const;

/** Points at the button behind which the quest of the chain is done, until it is tapped for the first time. */
@component("TaskCompleteWeakGuide")
export class TaskCompleteWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.TaskComplete;

	/** What is done behind the button. */
	activities: number[] = [];
	hand: keyof typeof hands = "above";

	/** The quest whose way the player has found. */
	private foundQuest = 0;

	override onLoad(): void {
		for (const event of ["click", "toggle"]) this.node.on(event, this.onTap, this);
	}

	override onEnable(): void {
		globalEvents.on(GlobalEvent.ChainQuestStatusChange, this.refresh, this);
		globalEvents.on(GuideEvent.COMPLETE_SPECIAL_GUIDE, this.refresh, this);
		GlobalEventTarget.on(GuideEvent.COMPLETE_NORMAL_GUIDE, this.refresh, this);
		this.refresh();
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		GlobalEventTarget.targetOff(this);
		this.hide();
	}

	protected override doAction(hint: Node): void {
		const { angle, ...place } = hands[this.hand];
		hint.scale = 0.85;
		this.setFinger(place, angle);
		this.pulse();
	}

	private refresh(): void {
		if (!this.isAsked()) this.hide();
		if (this.isAsked() && !this.GetIsShow()) this.scheduleOnce(this.showWay, HEAD_START);
	}

	private readonly showWay = (): void => {
		if (this.isAsked()) void this.show();
	};

	private onTap(): void {
		if (this.isAsked()) this.foundQuest = QuestChain.Instance.chainQuestId;
		this.hide();
	}

	private isAsked(): boolean {
		const { chainQuestId } = QuestChain.Instance;
		if (chainQuestId > GameConst.GUIDE_END || chainQuestId === this.foundQuest) return false;
		const quest = QuestChain.Instance.getData(chainQuestId);
		if (quest?.status !== QUEST_STATUS.Job || !this.activities.includes(quest.activeId)) return false;
		return GuideMgr.instance.isMainGuideEnd() && !GuideMgr.instance.isInGuide() && canBeDone(quest.activeId);
	}
}
