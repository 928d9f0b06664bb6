import { SpecialGuideEnum } from "../../core";
import { Component, component, type Node, stopTweens, tween, type Vec2, view } from "../../engine";
import type { GuideCommand } from "../actions/commands";
import { middleOf } from "../places";

/** Places this close to the foot of the screen have the hand above them, and those this close to its right edge beside them. */
const LOW = 200;
const FAR_RIGHT = 110;
/** The share of the way that the hand goes in a second, if it never slowed down; so close it has arrived. */
const SPEED = 14;
const CLOSE = 6;
/** Seconds that it takes from where to where one drags. */
const STROKE = 1;

/** The hand that shows where to tap, or from where to where to drag. */
@component("GuideFinger")
export class GuideFinger extends Component {
	/** The hand; its tip lies at the finger's own place. */
	icon!: Node;
	/** Ripples under the tip. */
	circle!: Node;

	private command: GuideCommand | null = null;
	private taskId = 0;
	private isThere = false;
	/** Seconds since the step began. */
	private time = 0;

	init(command: GuideCommand, taskId: number): void {
		this.command = command;
		this.taskId = taskId;
		this.isThere = false;
		this.time = 0;
		for (const part of [this.icon, this.circle]) stopTweens(part);
		this.icon.scale = 1;
		Object.assign(this.circle, { scale: 1, opacity: 255, active: false });
	}

	/** Places may move, even while the hand is on its way: buttons jump for joy, and lists glide. */
	override update(dt: number): void {
		this.time += dt;
		const [start, end] = (this.command?.targets ?? []).flatMap((target) =>
			target ? [this.node.parent!.convertToNodeSpaceAR(middleOf(target))] : [],
		);
		if (!start) return;
		const { width, height } = view.visibleSize;
		this.node.scaleX = start.x > width / 2 - FAR_RIGHT ? -1 : 1;
		this.node.scaleY = start.y < LOW - height / 2 ? -1 : 1;
		if (end) this.moveTowards(start, end, (this.time % STROKE) / STROKE);
		else this.reach(start, dt);
	}

	private reach(place: Vec2, dt: number): void {
		this.moveTowards(this.node, place, 1 - Math.exp(-SPEED * dt));
		if (this.isThere || Math.hypot(place.x - this.node.x, place.y - this.node.y) > CLOSE) return;
		this.isThere = true;
		this.tap();
	}

	private moveTowards(from: Vec2, to: Vec2, share: number): void {
		this.node.setPosition(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
	}

	private tap(): void {
		const { icon, circle } = this;
		void tween(icon).to(0.5, { scale: 1.2 }).to(0.5, { scale: 1 }).forever().start();
		// "Anywhere" is no place to mark.
		circle.active = this.taskId !== SpecialGuideEnum.TouchAnyWhere;
		void tween(circle).to(1, { scale: 1.2, opacity: 0 }).set({ scale: 1, opacity: 255 }).forever().start();
	}
}
