import type { Vec2 } from "../../geometry";
import type { Node } from "../../node";
import { dragOrigin, type FingerPlace, type TouchEvent2D, type TouchTaker } from "../../touch";
import { HorizontalAxis, VerticalAxis } from "./scroll-axis";
import { ScrollTrack } from "./scroll-track";

/** How far a finger must go before it pulls the content instead of pressing what it lies on. */
const threshold = 8;
/** Whoever touches a content that coasts faster than this, in pixels per second, means to stop it, not to press something. */
const catchingSpeed = 150;

export interface ScrollHost {
	readonly content: Node | null;
	readonly horizontal: boolean;
	readonly vertical: boolean;
	readonly elastic: boolean;
	readonly draggable: boolean;
	/** A finger has begun to pull. */
	dragBegan(): void;
	/** It was lifted. */
	dragEnded(): void;
}

/** Lets fingers and time move a content in its viewport. */
export class Scroller implements TouchTaker {
	readonly across: ScrollTrack;
	readonly down: ScrollTrack;

	/** The finger that may pull it; others are left alone. */
	private finger: number | null = null;
	private isCaught = false;
	/** Where the pull counts from, in the viewport's space; none while nothing is pulled. */
	private origin: Vec2 | null = null;

	constructor(private readonly host: ScrollHost) {
		this.across = new ScrollTrack(new HorizontalAxis(host), host);
		this.down = new ScrollTrack(new VerticalAxis(host), host);
	}

	advance(dt: number): void {
		for (const track of this.tracks) track.advance(dt);
	}

	/** Leaves the content where it is, and the finger that had it. */
	stop(): void {
		this.finger = null;
		this.origin = null;
		this.across.stop();
		this.down.stop();
	}

	touchBegan(event: TouchEvent2D): void {
		if (this.finger !== null || !this.host.draggable) return;
		this.finger = event.id;
		this.isCaught = false;
		for (const track of this.tracks) if (track.catch() > catchingSpeed) this.isCaught = true;
	}

	wantsTouch(event: TouchEvent2D): boolean {
		if (event.id !== this.finger || !this.host.draggable) return false;
		if (this.isCaught) return true;
		const x = Math.abs(event.x - event.startX);
		const y = Math.abs(event.y - event.startY);
		const track = x > y ? this.across : this.down;
		return Math.max(x, y) > threshold && this.tracks.includes(track) && (this.host.elastic || track.axis.reach > 0);
	}

	touchMoved(event: TouchEvent2D): void {
		if (event.id !== this.finger) return;
		const finger = this.inViewport(event);
		// A popup that opens or closes has no size for a moment, and no point lies in it.
		if (!Number.isFinite(finger.x + finger.y)) return;
		if (!this.origin) this.beginDrag(event);
		const origin = this.origin!;
		if (this.host.horizontal) this.across.pull(origin.x - finger.x);
		if (this.host.vertical) this.down.pull(finger.y - origin.y);
	}

	touchLeft(finger: FingerPlace): void {
		if (finger.id !== this.finger) return;
		this.finger = null;
		for (const track of this.tracks) track.release();
		if (!this.origin) return;
		this.origin = null;
		this.host.dragEnded();
	}

	private get tracks(): ScrollTrack[] {
		const { horizontal, vertical } = this.host;
		return [...(horizontal ? [this.across] : []), ...(vertical ? [this.down] : [])];
	}

	private beginDrag(event: TouchEvent2D): void {
		for (const track of this.tracks) track.grab();
		this.origin = this.inViewport(dragOrigin(event, threshold));
		this.host.dragBegan();
	}

	private inViewport(point: Vec2): Vec2 {
		return this.host.content?.parent?.convertToNodeSpaceAR(point) ?? point;
	}
}
