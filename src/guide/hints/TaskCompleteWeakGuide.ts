import { GameConst, GlobalEvent, GlobalEventTarget, GuideVerifactionEvent, MainPlace, QUEST_STATUS } from "../../core";
import { component, globalEvents, type Node, ScrollView, Toggle, view } from "../../engine";
import { helps, isHelpful } from "../../player";
import { isWithinReach, QuestChain } from "../../quests";
import { GuideMgr } from "../GuideMgr";
import { bringIntoSight, guidePlaces, isOnView, middleOf, Reach, reachOf } from "../places";
import { questWays } from "./questWays";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

/** Seconds in which players find the way by themselves, and in which they look round a page that it leads to. */
const HEAD_START = 8;
const LOOK_ROUND = 1.2;
const LOOK = 0.25;
/** How the hand lies around a button, where it covers nothing to be read: beside those at the right edge, say. */
const hands = {
	/** On the pictures of the menu, clear of its words and of the page above it. */
	onMenu: { x: 0, y: -10, angle: 135, scale: 0.7 },
	left: { x: -40, y: 0, angle: -135, scale: 0.85 },
	below: { x: 20, y: -12, angle: 0, scale: 0.85 },
	/** At the beginning of the quest bar, from the title beside it. */
	before: { x: -302, y: 0, angle: -135, scale: 0.85 },
} as const;
/** So near the right edge of the screen a hand has no room beside a button, and so near its foot none below it. */
const EDGE = 190;
const FOOT = 130;

/** Seconds for which it leads to some help: who does something else by then doesn't want to go there. */
const HELP_LASTS = 60;

/**
 * Leads from the main screen to the button behind which the quest of the chain is done, from one button to the next, until
 * that one has been tapped, and then to its reward. Who has asked for help is led there first.
 */
@component("TaskCompleteWeakGuide")
export class TaskCompleteWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.TaskComplete;

	/** The quest whose way the player has found. */
	private foundQuest = 0;
	/** Where the player has asked to be led, and for how long that holds. */
	private help: string | null = null;
	private helpLeft = 0;
	/** The last button of that way, once it was tapped. When it has gone, and there is more to do, the hand goes on. */
	private foundHelp: Node | null = null;
	private target: Node | null = null;
	/** Seconds until the hand shows. */
	private patience = HEAD_START;
	private sinceLook = 0;
	/** How often the last button of the way was there in a row. */
	private goalLooks = 0;

	protected override get host(): Node {
		return this.target ?? this.node;
	}

	protected override get isAskedFor(): boolean {
		return this.help !== null;
	}

	override onEnable(): void {
		GlobalEventTarget.on(GuideVerifactionEvent.CLICK_IN_REGIN, this.onTap, this);
		globalEvents.on(GlobalEvent.LeadToHelp, this.leadTo, this);
	}

	override onDisable(): void {
		GlobalEventTarget.targetOff(this);
		globalEvents.targetOff(this);
		this.help = null;
		this.turnTo(null);
	}

	override update(dt: number): void {
		this.patience -= dt;
		this.sinceLook += dt;
		this.helpLeft -= dt;
		if (this.sinceLook < LOOK) return;
		this.sinceLook = 0;
		if (this.help && (this.helpLeft <= 0 || !isHelpful(this.help))) this.help = null;
		const target = this.isFree && (this.help || this.isAsked()) ? this.findNext() : null;
		if (target !== this.target) this.turnTo(target);
		if (target && this.patience <= 0) void this.show();
	}

	protected override doAction(hint: Node): void {
		const { angle, scale, ...place } = this.chooseHand();
		hint.scale = scale;
		this.setFinger(place, angle);
		this.pulse();
	}

	private chooseHand(): (typeof hands)[keyof typeof hands] {
		if (this.host === guidePlaces.find(MainPlace.QuestBar)) return hands.before;
		// Around a button in a list lie those of other rows, and what is below it covers the hand.
		if (this.host.getComponentInParent(ScrollView)) return hands.left;
		const { x, y } = middleOf(this.host);
		const { width, height } = view.visibleSize;
		if (y < FOOT - height / 2) return hands.onMenu;
		return x > width / 2 - EDGE ? hands.left : hands.below;
	}

	private leadTo(help: string): void {
		this.help = help;
		this.helpLeft = HELP_LASTS;
		this.foundHelp = null;
		this.goalLooks = 0;
		this.turnTo(null);
	}

	private turnTo(target: Node | null): void {
		this.hide();
		if (target) this.patience = this.help ? 0 : isOnView(target) ? LOOK_ROUND : HEAD_START;
		this.target = target;
	}

	/** The last button of the way that can be tapped. A tab that is open has been tapped already. */
	private findNext(): Node | null {
		if (this.help && this.foundHelp?.activeInHierarchy) return null;
		const ids = (this.way ?? []).filter((id) => guidePlaces.isReady(id));
		const places = ids.map((id) => guidePlaces.find(id)).reverse();
		this.turnList(places[0] ?? null);
		return places.find((one) => reachOf(one) === Reach.Free && !one!.getComponent(Toggle)?.isChecked) ?? null;
	}

	/** A page that opens on the way shows its part of the list; when it has settled, the player turns it. */
	private turnList(goal: Node | null): void {
		this.goalLooks = goal?.activeInHierarchy ? this.goalLooks + 1 : 0;
		if (this.goalLooks === 0 || this.goalLooks * LOOK > LOOK_ROUND) return;
		if (this.help || isOnView(goal!)) bringIntoSight(goal!);
	}

	private get way(): readonly number[] | undefined {
		if (this.help) return helps[this.help]!.way();
		const quest = QuestChain.Instance.getData(QuestChain.Instance.chainQuestId);
		return quest?.status === QUEST_STATUS.Complete ? [MainPlace.QuestBar] : questWays[quest?.activeId ?? 0];
	}

	private onTap(node: Node): void {
		if (node === guidePlaces.find(MainPlace.QuestBar)) {
			this.hide(); // to come back as the latest
			this.patience = 0;
		}
		const goal = this.way?.at(-1);
		if (goal === undefined || node !== guidePlaces.find(goal)) return;
		if (this.help) this.foundHelp = node;
		else if (goal !== MainPlace.QuestBar) this.foundQuest = QuestChain.Instance.chainQuestId;
	}

	private isAsked(): boolean {
		const { chainQuestId } = QuestChain.Instance;
		const quest = QuestChain.Instance.getData(chainQuestId);
		if (!quest || chainQuestId > GameConst.GUIDE_END) return false;
		if (quest.status === QUEST_STATUS.Complete) return true;
		return quest.status === QUEST_STATUS.Job && chainQuestId !== this.foundQuest && isWithinReach(quest.activeId);
	}

	/** No lesson needs the player's eyes. */
	private get isFree(): boolean {
		return GuideMgr.instance.isMainGuideEnd() && !GuideMgr.instance.isInGuide();
	}
}
