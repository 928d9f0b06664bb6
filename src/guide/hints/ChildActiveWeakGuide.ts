import { GameConst, GlobalEvent, GlobalEventTarget, GuideVerifactionEvent, MainPlace } from "../../core";
import { component, globalEvents, type Node, ScrollView, tween } from "../../engine";
import { QuestChain } from "../../quests";
import { bringIntoSight, guidePlaces } from "../places";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

/** How far the hand moves, to say: pull the list. */
const STROKE = 200;
/** The list moves under no finger, nor where one has just tapped and may tap again. */
const CALM = 1.5;
const GLIDE = 0.8;
/** Between the names of the rows and their buttons. */
const HAND_X = 50;

/**
 * Leads to the row of a list that has a hint: the list turns to it by itself. Who has seen the row and pulled it out of sight
 * again may look where he likes until another row is hinted, a fight is lost or he taps the quest; a hand says where it is.
 */
@component("ChildActiveWeakGuide")
export class ChildActiveWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.ChildActive;

	/** Holds the rows, each with a child "Button". */
	checkNode!: Node;

	/** The last one that had a hint. Hints come and go with the coins. */
	private row: Node | null = null;
	private isSeen = false;
	/** Seconds until the list may turn. */
	private wait = 0;
	/** Where the hand says that the row is: 1 above the window, −1 below it. */
	private side = 0;

	override onEnable(): void {
		globalEvents.on(GlobalEvent.RestartLevel, this.leadAnew, this);
		GlobalEventTarget.on(GuideVerifactionEvent.CLICK_IN_REGIN, this.onTap, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		GlobalEventTarget.targetOff(this);
	}

	override update(dt: number): void {
		const row = this.findRow();
		if (row && row !== this.row) this.leadAnew();
		this.row = row ?? this.row;
		const side = row ? this.sideOf(row) : 0;
		if (row && side === 0) this.isSeen = true;
		this.turnList(dt, this.isSeen ? null : row);
		const isGuided = QuestChain.Instance.chainQuestId <= GameConst.GUIDE_END;
		this.pointTo(this.isSeen && isGuided && this.wait <= 0 ? side : 0);
	}

	protected override doAction(hint: Node): void {
		const { side } = this;
		hint.setPosition(HAND_X, (side * STROKE) / 2 - this.node.height / 2);
		const finger = hint.getChildByName("finger")!;
		// It comes, pulls and lifts off, and doesn't jump back in sight.
		void tween(finger)
			.set({ y: 0, opacity: 0 })
			.to(0.15, { opacity: 255 })
			.to(0.7, { y: side * -STROKE }, { easing: "smooth" })
			.to(0.15, { opacity: 0 })
			.wait(0.5)
			.forever()
			.start();
	}

	private leadAnew(): void {
		this.isSeen = false;
	}

	/** Who taps the quest wants to see where it is done. */
	private onTap(node: Node): void {
		if (node !== guidePlaces.find(MainPlace.QuestBar)) return;
		this.leadAnew();
		this.wait = 0;
	}

	private turnList(dt: number, row: Node | null): void {
		const list = this.getComponent(ScrollView)!;
		if (list.isTouched) {
			const isTurning = this.wait > CALM;
			if (isTurning) list.scrollToOffset(list.getScrollOffset());
			this.wait = CALM;
		} else this.wait -= dt;
		if (!row || this.wait > 0 || !this.isWelcome) return;
		this.wait = GLIDE + CALM;
		bringIntoSight(row, GLIDE);
	}

	private pointTo(side: number): void {
		if (side === this.side) return;
		this.side = side;
		this.hide();
		if (side !== 0) void this.show();
	}

	private findRow(): Node | null {
		const rows = this.checkNode.children;
		const hasHint = (row: Node) => row.getChildByName("Button")?.getComponent(WeakGuide)?.GetIsShow();
		return rows.find((row) => WeakGuide.askedPlace?.isInside(row)) ?? rows.find(hasHint) ?? null;
	}

	private sideOf(row: Node): number {
		const window = this.node.getBoundingBoxToWorld();
		const { y, height } = row.getBoundingBoxToWorld();
		if (y + height > window.y + window.height + height / 4) return 1;
		return y < window.y - height / 4 ? -1 : 0;
	}
}
