import { GlobalEvent, GlobalEventTarget, GuideVerifactionEvent, MainPlace, MgrUi } from "../../core";
import { component, globalEvents, HoldButton, type Node, ScrollView, Toggle, view } from "../../engine";
import { GuideMgr } from "../GuideMgr";
import { bringIntoSight, guidePlaces, isOnView, middleOf, Reach, reachOf } from "../places";
import { type Errand, Errands } from "./Errands";
import { getDueStat } from "./TaskWeakGuide";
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
	above: { x: 0, y: 22, angle: 135, scale: 0.7 },
	below: { x: 20, y: -12, angle: 0, scale: 0.85 },
	/** At the beginning of the quest bar, from the title beside it. */
	before: { x: -302, y: 0, angle: -135, scale: 0.85 },
} as const;
/**
 * So near the right edge of the screen a hand has no room beside a button, so near its left edge none before it, and so near
 * its foot none below it.
 */
const EDGE = 190;
const LEFT_EDGE = 90;
const FOOT = 130;

/**
 * Leads from the main screen to whatever the player is best led to, from one button to the next until the last one has been
 * tapped.
 */
@component("TaskCompleteWeakGuide")
export class TaskCompleteWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.TaskComplete;

	private readonly errands = new Errands();
	private errand: Errand | null = null;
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
		return this.errands.isAskedFor;
	}

	override onEnable(): void {
		GlobalEventTarget.on(GuideVerifactionEvent.CLICK_IN_REGIN, this.onTap, this);
		globalEvents.on(GlobalEvent.LeadToHelp, this.leadTo, this);
	}

	override onDisable(): void {
		GlobalEventTarget.targetOff(this);
		globalEvents.targetOff(this);
		this.errands.forget();
		this.turnTo(null);
	}

	override update(dt: number): void {
		this.patience -= dt;
		this.sinceLook += dt;
		if (this.sinceLook < LOOK) return;
		this.errand = this.isFree ? this.nextErrand() : null;
		this.sinceLook = 0;
		const target = this.errand && this.findNext(this.errand);
		if (target !== this.target) this.turnTo(target);
		if (target && this.patience <= 0) void this.show();
	}

	/** What a hold on a page leaves over is news only when the finger lifts. Coins for stats always come. */
	private nextErrand(): Errand | null {
		const page = this.target && isOnView(this.target) ? this.target : null;
		const errand = this.errands.next(this.sinceLook, page !== null);
		const isHeld = page?.getComponent(HoldButton)?.isHeld;
		return isHeld && errand?.name === this.errand?.name ? this.errand : errand;
	}

	protected override doAction(hint: Node): void {
		const { angle, scale, ...place } = this.chooseHand();
		hint.scale = scale;
		this.setFinger(place, angle);
		this.pulse();
	}

	private chooseHand(): (typeof hands)[keyof typeof hands] {
		if (this.host === guidePlaces.find(MainPlace.QuestBar)) return hands.before;
		const { x, y } = middleOf(this.host);
		const { width, height } = view.visibleSize;
		// Around a button in a list lie those of other rows, and what is below it covers the hand.
		if (this.host.getComponentInParent(ScrollView)) return x < LEFT_EDGE - width / 2 ? hands.above : hands.left;
		if (y < FOOT - height / 2) return hands.onMenu;
		return x > width / 2 - EDGE ? hands.left : hands.below;
	}

	/** The player has asked for it. */
	private leadTo(help: string): void {
		this.errands.ask(help);
		this.goalLooks = 0;
		this.turnTo(null);
	}

	private turnTo(target: Node | null): void {
		this.hide();
		if (target) this.patience = this.isAskedFor ? 0 : isOnView(target) ? LOOK_ROUND : HEAD_START;
		this.target = target;
	}

	/** The last button of the way that can be tapped. A tab that is open has been tapped already. */
	private findNext({ way }: Errand): Node | null {
		const places = way.filter((id) => guidePlaces.isReady(id)).map((id) => guidePlaces.find(id));
		this.turnList(places.at(-1) ?? null);
		const next = places.findLast((one) => reachOf(one) === Reach.Free && !one!.getComponent(Toggle)?.isChecked);
		// Nobody is called away from a page that he has opened.
		const isElsewhere = next && MgrUi.Instance?.isOpen && !isOnView(next);
		return isElsewhere ? null : (next ?? null);
	}

	/** A page that opens on the way shows its part of the list; when it has settled, the player turns it. */
	private turnList(goal: Node | null): void {
		this.goalLooks = goal?.activeInHierarchy ? this.goalLooks + 1 : 0;
		if (this.goalLooks === 0 || this.goalLooks * LOOK > LOOK_ROUND) return;
		if (this.isAskedFor || isOnView(goal!)) bringIntoSight(goal!);
	}

	private onTap(node: Node): void {
		if (node === guidePlaces.find(MainPlace.QuestBar)) {
			this.hide(); // to come back as the latest
			const isElsewhere = getDueStat() !== undefined; // there is another hand
			if (!isElsewhere) this.errands.askForQuest();
			if (this.errand && isElsewhere) this.errands.leave(this.errand);
			else this.patience = 0;
		} else if (this.errand && node === guidePlaces.find(this.errand.way.at(-1)!) && !node.getComponent(Toggle)) {
			this.errands.leave(this.errand); // a card that is only chosen has its button next
		}
	}

	/** No lesson needs the player's eyes. */
	private get isFree(): boolean {
		return GuideMgr.instance.isMainGuideEnd() && !GuideMgr.instance.isInGuide();
	}
}
