import { GlobalEventTarget, GuideEvent, UIUtil } from "../../core";
import { component, director, type TouchEvent2D } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { BaseUI } from "../../ui";
import { GuideCommadFactroy, type GuideCommand } from "../actions/commands";
import { type GuideVerification, GuideVerificationFactory } from "../actions/verifications";
import { GuideMgr } from "../GuideMgr";
import { guidePlaces, Reach, reachOf } from "../places";
import type { GuideTask } from "../steps/GuideTask";
import type { GuideFinger } from "./GuideFinger";
import type { GuideMask } from "./GuideMask";
import type { GuideTextDialog } from "./GuideTextDialog";

/** Seconds until the bubble of a step shows whose place is still on its way. */
const TEXT_DELAY = 0.5;
/** Seconds for which a step waits for its place before it is given up. */
const PATIENCE = 2;
/** How dark a strict step makes the screen: where nothing is said, there is something to look at. */
const DARKNESS = { withText: 190, silent: 110 };

/** Shows the running step: a finger on its place, darkness around it, and a word about it. Strict steps get every touch. */
@component("GuideUI")
export class GuideUI extends BaseUI {
	mask!: GuideMask;
	textDialog!: GuideTextDialog;
	finger!: GuideFinger;

	private task: GuideTask | null = null;
	private command: GuideCommand | null = null;
	private verification: GuideVerification | null = null;
	/** Seconds for which the place has been gone. */
	private waited = 0;
	/** What lies above the place gets all touches, and is seen without the step. */
	private isCovered = false;

	override onLoad(): void {
		super.onLoad();
		UIUtil.updateNodeWidget(this.node);
		this.registerSimpleTouchEvents();
	}

	override registerEvents(): void {
		GlobalEventTarget.on(GuideEvent.TASK_ACTIVE, this.show, this);
		GlobalEventTarget.on(GuideEvent.TASK_DEACTIVE, this.leave, this);
		GlobalEventTarget.on(GuideEvent.STEP_SUCCESS, this.hide, this);
		GlobalEventTarget.on(GuideEvent.END, this.hide, this);
	}

	override onDestroy(): void {
		super.onDestroy();
		this.verification?.destroy();
	}

	/** A step that can't be done must not hold anybody: its button may be hidden, locked or gone. */
	override update(dt: number): void {
		if (!this.task) return;
		// What the step wants may have been done in passing: the place is there, but a tap on it does nothing any more.
		const isReady = guidePlaces.isReady(this.task.id);
		const reach = isReady ? Math.min(...(this.command?.targets ?? [null]).map(reachOf)) : Reach.None;
		this.isCovered = reach === Reach.Covered;
		this.node.opacity = this.isCovered ? 0 : 255;
		this.finger.node.opacity = reach === Reach.Free ? 255 : 0;
		this.waited = reach === Reach.None ? this.waited + dt : 0;
		if (this.waited > PATIENCE) GuideMgr.instance.giveUp();
	}

	show(task: GuideTask): void {
		this.hide();
		this.task = task;
		this.waited = 0;
		this.isCovered = false;
		this.node.opacity = 255;
		this.command = GuideCommadFactroy.create(task.command.type, task.command.args);
		this.verification = GuideVerificationFactory.create(task.verification, () => GuideMgr.instance.nextStep());
		this.node.zIndex = (director.find(task.row.parentFullPath)?.zIndex ?? 0) + 1;
		this.node.active = true;
		if (this.command) {
			this.finger.node.active = true;
			this.finger.init(this.command, task.id);
			this.mask.node.active = task.row.isStrict;
			this.mask.node.opacity = task.text ? DARKNESS.withText : DARKNESS.silent;
			if (task.row.isStrict) this.mask.init(this.command);
		}
		if (task.text) this.showText(task);
		AnalyticsManager.getInstance().reportGuideStart({ Guide_ID: task.id });
	}

	private showText({ row }: GuideTask): void {
		const say = () => {
			if (this.task?.text && this.command) this.textDialog.init(this.task, this.command);
		};
		if (row.findNodePosDelayTime === undefined) say();
		else this.scheduleOnce(say, TEXT_DELAY);
	}

	private leave(): void {
		if (this.task) AnalyticsManager.getInstance().reportGuideFinish({ Guide_ID: this.task.id });
		this.hide();
	}

	private hide(): void {
		this.verification?.destroy();
		this.verification = null;
		this.task = null;
		this.command = null;
		for (const part of [this.finger, this.mask, this.textDialog]) part.node.active = false;
		this.node.active = false;
	}

	// Touches

	protected override onTouchStart(event: TouchEvent2D): void {
		event.swallow = (this.task?.row.isStrict ?? false) && !this.isCovered;
		if (event.swallow) this.command?.onTouchStart(event);
	}

	protected override onTouchEnd(event: TouchEvent2D): void {
		if (this.task?.row.isStrict) this.command?.onTouchEnd(event);
	}

	protected override onTouchCancel(): void {
		this.command?.onTouchCancel();
	}
}
