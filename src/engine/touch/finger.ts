import { latestWake } from "../lifecycle";
import type { Node } from "../node";
import { Claim } from "./claim";
import { hearsTouches, isStillOn, listenersUnder } from "./hit-test";
import type { FingerPlace, TouchName } from "./touch-event";

/** What a tap is for, and each that follows quickly in its place. */
export interface Aim {
	/** The paths of the nodes that it has met. A row of a list that moves up has the same one as the row before it. */
	readonly met: Set<string>;
	/** The number of the last node that had woken by then. */
	readonly wake: number;
}

/** A finger on the screen and the nodes that follow it. */
export class Finger implements FingerPlace {
	readonly startX: number;
	readonly startY: number;
	deltaX = 0;
	deltaY = 0;

	/** Topmost first. More than one only where a node let the touch through to what lies below. */
	private claims: Claim[] = [];
	private readonly passing = new Set<Node>();
	/** Nodes that follow this finger because somebody sent them its touches. */
	private readonly guests = new Map<Node, Claim>();
	/** What its tap is for. */
	readonly aim: Aim;

	constructor(
		readonly id: number,
		public x: number,
		public y: number,
		/** Of the second of two quick taps: what the first one was for. It means nothing else. */
		private readonly before: Aim | null = null,
	) {
		this.aim = before ?? { met: new Set(), wake: latestWake() };
		this.startX = x;
		this.startY = y;
	}

	get isSecond(): boolean {
		return this.before !== null;
	}

	/** A list or something else follows it: it pulls, and taps nothing. */
	get isPulling(): boolean {
		return this.claims.some((claim) => claim.isTaken);
	}

	/** Offers the touch to the nodes under the finger, until one keeps it. */
	press(root: Node): void {
		// All are found beforehand: what a listener brings to the screen doesn't catch the touch that brought it.
		for (const node of listenersUnder(root, this)) {
			if (!node.activeInHierarchy || this.claims.some((claim) => claim.includes(node))) continue;
			const isMeant = this.means(node);
			if (!hearsTouches(node)) return;
			const claim = new Claim(this, this.passing, node, isMeant);
			this.claims.push(claim);
			claim.begin();
			if (claim.swallows) return;
		}
	}

	move(x: number, y: number): void {
		this.place(x, y);
		this.tell((claim) => claim.move());
	}

	lift(x: number, y: number): void {
		this.place(x, y);
		this.tell((claim, target) => claim.finish(isStillOn(target, this) ? "touch-end" : "touch-cancel"));
		this.cancel();
	}

	cancel(): void {
		for (const claim of [...this.claims, ...this.guests.values()]) claim.finish("touch-cancel");
		this.claims = [];
		this.guests.clear();
	}

	/** Sends a touch of this finger to a node that need not lie under it. A start without an end is cancelled in the end. */
	lend(node: Node, name: TouchName): void {
		if (!this.means(node) || !hearsTouches(node)) return;
		const guest = this.guests.get(node) ?? new Claim(this, new Set(), node);
		this.guests.set(node, guest);
		if (name === "touch-start") guest.begin();
		else if (name === "touch-move") guest.move();
		else {
			this.guests.delete(node);
			guest.finish(name);
		}
	}

	/** Whether its tap is for a node that it has just met. */
	private means(node: Node): boolean {
		if (!this.isSecond) this.aim.met.add(node.path);
		return this.aim.met.has(node.path);
	}

	private place(x: number, y: number): void {
		this.deltaX = x - this.x;
		this.deltaY = y - this.y;
		this.x = x;
		this.y = y;
	}

	private tell(say: (claim: Claim, target: Node) => void): void {
		let isSwallowed = false;
		for (const claim of [...this.claims]) {
			const target = claim.target;
			if (target && !isSwallowed && hearsTouches(target)) {
				say(claim, target);
				isSwallowed = claim.swallows;
			} else {
				this.claims = this.claims.filter((other) => other !== claim);
				claim.finish("touch-cancel");
			}
		}
	}
}
