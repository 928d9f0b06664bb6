import type { Node } from "../node";
import { listensToTouches } from "./hit-test";
import { type TouchTaker, touchTakerOf } from "./takers";
import { type FingerPlace, TouchEvent2D, type TouchName } from "./touch-event";

interface Step {
	node: Node;
	sleepCount: number;
	taker: TouchTaker | null;
}

/**
 * One node's hold on a finger, from touch start until the finger lifts. It remembers the way up through the ancestors as it
 * was at the start, so that whoever heard the start also hears the end. A node that fell asleep meanwhile has forgotten the
 * touch, even if it is awake again; its nearest listening ancestor then goes on with it.
 */
export class Claim {
	private readonly way: Step[] = [];
	/** The watcher that took the touch over. */
	private owner: Step | null = null;
	private isOver = false;

	constructor(
		private readonly finger: FingerPlace,
		/** Nodes that let this finger's touch through to what lies below. */
		private readonly passing: Set<Node>,
		node: Node,
		/** Otherwise no listener is told: only a taker may still pull what the finger lies on. */
		private readonly isMeant = true,
	) {
		for (let at: Node | null = node; at; at = at.parent) {
			this.way.push({ node: at, sleepCount: at._sleepCount, taker: touchTakerOf(at) });
		}
	}

	/** The node that has the touch now; none when all that had it are asleep. */
	get target(): Node | null {
		if (this.owner) return isAwake(this.owner) ? this.owner.node : null;
		return this.way.find((step) => isAwake(step) && listensToTouches(step.node))?.node ?? null;
	}

	get isTaken(): boolean {
		return this.owner !== null;
	}

	includes(node: Node): boolean {
		return this.way.some((step) => step.node === node);
	}

	/** Every listening node on the way up keeps the touch from what lies below, unless it switched that off. */
	get swallows(): boolean {
		return this.way.some((step) => isAwake(step) && listensToTouches(step.node) && !this.passing.has(step.node));
	}

	begin(): void {
		const event = this.news("touch-start");
		if (!event) return;
		for (const taker of this.takers()) taker.touchBegan(event);
		if (!this.handOver(event)) this.send(event);
	}

	move(): void {
		const event = this.news("touch-move");
		if (!event) return;
		if (!this.owner && !this.handOver(event)) this.send(event);
		this.owner?.taker?.touchMoved(event);
	}

	/** Ends it, once: with a touch end when the finger was lifted on the target, else with a cancel. */
	finish(name: "touch-end" | "touch-cancel"): void {
		if (this.isOver) return;
		this.isOver = true;
		const event = this.owner ? null : this.news(name);
		if (event) this.send(event);
		for (const taker of this.takers()) taker.touchLeft(this.finger);
	}

	/** Gives the touch to a taker that wants it now, the innermost first. */
	private handOver(event: TouchEvent2D): boolean {
		const owner = this.way.find((step) => isAwake(step) && step.taker?.wantsTouch(event));
		if (!owner) return false;
		const cancel = event.name === "touch-start" ? null : this.news("touch-cancel");
		if (cancel) this.send(cancel);
		for (const other of this.takers()) if (other !== owner.taker) other.touchLeft(this.finger);
		this.owner = owner;
		return true;
	}

	private takers(): TouchTaker[] {
		const steps = this.owner ? [this.owner] : this.way;
		return steps.flatMap((step) => (step.taker && isAwake(step) ? [step.taker] : []));
	}

	private news(name: TouchName): TouchEvent2D | null {
		const target = this.target;
		return target && new TouchEvent2D(name, this.finger, target);
	}

	private send(event: TouchEvent2D): void {
		if (!this.isMeant) return;
		for (const step of this.way) {
			if (event.isStopped) return;
			if (!isAwake(step) || !step.node.hasListener(event.name)) continue;
			event.swallow = !this.passing.has(step.node);
			event.tell(step.node);
			if (event.swallow) this.passing.delete(step.node);
			else this.passing.add(step.node);
		}
	}
}

function isAwake(step: Step): boolean {
	return step.node.activeInHierarchy && step.node._sleepCount === step.sleepCount;
}
