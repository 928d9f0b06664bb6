import { AssetPool, BUNDLE_NAMES, MgrUi, UIPrefabs } from "../../core";
import { Component, Label, type Node, tween, type Vec2 } from "../../engine";
import { neighbours } from "../../player";
import { isOnView } from "../places";

export enum WeakGuideType {
	ChildActive = 0,
	Task = 1,
	TaskComplete = 2,
	Boss = 3,
	LegionEnter = 4,
	LegionReward = 5,
	LegionSelect = 6,
	ReceiveToyCoin = 7,
	Letter = 8,
}

/** A hint on its node, a hand or a bubble, that stops nobody from doing something else. */
export abstract class WeakGuide extends Component {
	abstract readonly weakGuideType: WeakGuideType;

	/** All that have a hand, the latest last. */
	private static readonly hands = new Set<WeakGuide>();

	/** The hint, while it is wanted. */
	protected guideNode: Node | null = null;
	private isWanted = false;

	/** What the hint hangs on. */
	protected get host(): Node {
		return this.node;
	}

	GetIsShow(): boolean {
		return this.isWanted;
	}

	async show(): Promise<void> {
		if (this.isWanted) return;
		this.isWanted = true;
		const hint = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, UIPrefabs.FingerGuide.url);
		// It may have been hidden, and shown once more, while the hint was loading.
		if (!this.isWanted || this.guideNode || !this.isValid) {
			hint.destroy();
			return;
		}
		this.guideNode = hint;
		WeakGuide.hands.add(this);
		this.host.addChild(hint);
		this.doAction(hint);
	}

	hide(): void {
		this.isWanted = false;
		WeakGuide.hands.delete(this);
		this.guideNode?.destroy();
		this.guideNode = null;
	}

	override lateUpdate(_dt: number): void {
		if (this.guideNode) this.guideNode.opacity = this.isWelcome && !this.isOutdone ? 255 : 0;
	}

	override onDestroy(): void {
		this.hide();
	}

	/** Lessons have a hand of their own, and what alone stands in the light has the player's eyes. */
	protected get isWelcome(): boolean {
		return !neighbours.guide.isInGuide() && !MgrUi.Instance?.getOpenView(UIPrefabs.GuideUnlock.url);
	}

	/** The player wants to be led there. */
	protected get isAskedFor(): boolean {
		return false;
	}

	/**
	 * Two hands would confuse: only the latest one is seen, or the one that he has asked for. What lies under an open page
	 * doesn't count beside what lies on it. Hands at stats come and go with the coins, so they never put out the one that
	 * leads elsewhere.
	 */
	private get isOutdone(): boolean {
		if (!WeakGuide.hands.has(this)) return false;
		const hands = [...WeakGuide.hands].filter(({ guideNode }) => guideNode?.activeInHierarchy);
		const best =
			hands.find(({ isAskedFor }) => isAskedFor) ??
			hands.findLast(({ host }) => isOnView(host)) ??
			hands.find(({ weakGuideType }) => weakGuideType === WeakGuideType.TaskComplete);
		return (best ?? hands.at(-1)) !== this;
	}

	/** Brings a new hint to life. */
	protected doAction(_hint: Node): void {}

	/** The first of three bubbles, whose tips lie on different sides. */
	protected showTxt(text: string): void {
		this.say("textDilalog", text);
	}

	protected showTxt2(text: string, position?: Vec2): void {
		this.say("textDilalog2", text, position);
	}

	protected showTxt3(text: string, position?: Vec2): void {
		this.say("textDilalog3", text, position);
	}

	protected setFinger(position: Vec2, angle: number): void {
		const finger = this.guideNode?.getChildByName("finger");
		if (finger) Object.assign(finger, { ...position, angle });
	}

	protected hideFinger(): void {
		WeakGuide.hands.delete(this);
		const finger = this.guideNode?.getChildByName("finger");
		if (finger) finger.active = false;
	}

	/** Lets the hand tap. */
	protected pulse(): void {
		const finger = this.guideNode?.getChildByName("finger");
		if (finger) void tween(finger).to(0.5, { scale: 1.2 }).to(0.5, { scale: 1 }).forever().start();
	}

	private say(bubble: string, text: string, position?: Vec2): void {
		const dialog = this.guideNode?.getChildByName(bubble);
		if (!dialog) return;
		dialog.active = true;
		if (position) dialog.setPosition(position.x, position.y);
		dialog.getComponentInChildren(Label)!.string = text;
	}
}
