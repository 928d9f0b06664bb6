import { SpecialGuideEnum } from "../../core";
import { Component, component, type Node, stopTweens, tween, type Vec2, view } from "../../engine";
import type { GuideCommand } from "../actions/commands";
import { middleOf } from "../places";

/** Places this close to the foot of the screen have the hand above them, and those this close to its right edge beside them. */
const LOW = 200;
const FAR_RIGHT = 110;

/** The hand that shows where to tap, or from where to where to drag. */
@component("GuideFinger")
export class GuideFinger extends Component {
	/** The hand; its tip lies at the finger's own place. */
	icon!: Node;
	/** Ripples under the tip. */
	circle!: Node;

	private command: GuideCommand | null = null;
	private taskId = 0;
	private positions: readonly Vec2[] = [];

	init(command: GuideCommand, taskId: number): void {
		this.command = command;
		this.taskId = taskId;
		this.positions = [];
		this.reset();
		this.icon.active = true;
		this.follow();
	}

	override update(): void {
		this.follow();
	}

	private follow(): void {
		const positions = (this.command?.targets ?? []).flatMap((target) =>
			target ? [this.node.parent!.convertToNodeSpaceAR(middleOf(target))] : [],
		);
		const isMoved = positions.some(({ x, y }, i) => x !== this.positions[i]?.x || y !== this.positions[i]?.y);
		if (!isMoved) return;
		this.positions = positions;
		this.point();
	}

	private reset(): void {
		for (const part of [this.node, this.icon, this.circle]) stopTweens(part);
		this.icon.scale = 1;
		Object.assign(this.circle, { scale: 1, opacity: 255, active: false });
	}

	private point(): void {
		const [start, end] = this.positions;
		if (!start) return;
		this.reset();
		const { width, height } = view.visibleSize;
		this.node.scaleX = start.x > width / 2 - FAR_RIGHT ? -1 : 1;
		this.node.scaleY = start.y < LOW - height / 2 ? -1 : 1;
		if (end) {
			this.node.setPosition(start.x, start.y);
			void tween(this.node)
				.to(1, { ...end })
				.set({ ...start })
				.forever()
				.start();
			return;
		}
		void tween(this.node)
			.to(0.3, { ...start }, { easing: "quadIn" })
			.call(() => this.tap())
			.start();
	}

	private tap(): void {
		const { icon, circle } = this;
		void tween(icon).to(0.5, { scale: 1.2 }).to(0.5, { scale: 1 }).forever().start();
		// "Anywhere" is no place to mark.
		circle.active = this.taskId !== SpecialGuideEnum.TouchAnyWhere;
		void tween(circle).to(1, { scale: 1.2, opacity: 0 }).set({ scale: 1, opacity: 255 }).forever().start();
	}
}
