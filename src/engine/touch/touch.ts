import { director } from "../director";
import { EventBus } from "../events";
import type { Vec2 } from "../geometry";
import type { Node } from "../node";
import { services } from "../services";
import { type Aim, Finger } from "./finger";
import { hearsTouches, listenersUnder, middleOnScreen } from "./hit-test";
import { TouchEvent2D } from "./touch-event";

const simulatedFinger = -1;
/** No finger lifts exactly where it came down. */
const TREMBLE = { x: 3, y: -2 };
/** So soon after a tap, in milliseconds, and so near to it, a finger still means what was there at the tap. Thumbs drift. */
const QUICK = { time: 300, distance: 60 };

interface Tap {
	readonly place: Vec2;
	readonly time: number;
	readonly aim: Aim;
}

/** Takes in fingers, real and simulated, and tells the nodes under them. Places are seen from the middle of the screen, y up. */
class Touch {
	private isMulti = true;
	private readonly fingers = new Map<number, Finger>();
	private readonly globalListeners = new EventBus();
	/** Of a quick row of taps in one place, the last; all of them have the aim of the first one. */
	private lastTap: Tap | null = null;

	/** Off: while one finger is down, all others are ignored. */
	get multiTouch(): boolean {
		return this.isMulti;
	}

	set multiTouch(isMulti: boolean) {
		this.isMulti = isMulti;
		if (!isMulti) for (const id of [...this.fingers.keys()].slice(1)) this.cancel(id);
	}

	/** Whether a finger is on the screen. */
	get isHeld(): boolean {
		return this.fingers.size > 0;
	}

	/** Has `fn` hear each touch start ahead of all nodes, of one finger at a time. It keeps the touch from nobody. */
	addGlobalListener(fn: (event: TouchEvent2D) => void, owner?: object): void {
		this.globalListeners.on("touch-start", fn, owner);
	}

	removeGlobalListener(fn: (event: TouchEvent2D) => void, owner?: object): void {
		this.globalListeners.off("touch-start", fn, owner);
	}

	/** `time`, in milliseconds, is when it happened: while the game was busy, fingers have waited to be heard. */
	begin(id: number, x: number, y: number, time = services.now()): void {
		this.cancel(id);
		const scene = director.scene;
		if (!scene || (this.fingers.size > 0 && !this.isMulti)) return;
		const finger = new Finger(id, x, y, this.aimBefore({ x, y }, time));
		this.fingers.set(id, finger);
		if (this.fingers.size === 1)
			this.globalListeners.emit("touch-start", new TouchEvent2D("touch-start", finger, scene));
		finger.press(scene);
	}

	move(id: number, x: number, y: number): void {
		this.fingers.get(id)?.move(x, y);
	}

	/** Lifts a finger, where it was last if no place is given. */
	end(id: number, x?: number, y?: number, time = services.now()): void {
		const finger = this.fingers.get(id);
		if (!finger) return;
		const place = { x: x ?? finger.x, y: y ?? finger.y };
		const start = { x: finger.startX, y: finger.startY };
		const isTap = !finger.isPulling && isNear(place, start);
		this.lastTap = isTap ? { place: start, time, aim: finger.aim } : null;
		try {
			finger.lift(place.x, place.y);
		} finally {
			this.forget(finger);
		}
	}

	cancel(id: number): void {
		const finger = this.fingers.get(id);
		if (!finger) return;
		this.forget(finger);
		finger.cancel();
	}

	/** For a page that loses its fingers, as when it is hidden. */
	cancelAll(): void {
		for (const id of [...this.fingers.keys()]) this.cancel(id);
	}

	/** @internal As it was before anything happened. */
	reset(): void {
		this.cancelAll();
		this.globalListeners.removeAllListeners();
		this.isMulti = true;
		this.lastTap = null;
	}

	/**
	 * Taps the middle of a node's rectangle, as somebody who has looked at it before. What lies above it there gets the tap
	 * instead, as with a real finger.
	 */
	tap(node: Node): void {
		const { x, y } = middleOnScreen(node);
		this.lastTap = null;
		this.begin(simulatedFinger, x, y);
		this.move(simulatedFinger, x + TREMBLE.x, y + TREMBLE.y);
		this.end(simulatedFinger);
	}

	/** Who would get a tap on the middle of a node: itself, or what lies above it there. Nobody, if it is out of sight. */
	receiverOf(node: Node, isTransparent: (other: Node) => boolean = () => false): Node | null {
		const scene = director.scene;
		if (!scene || !node.activeInHierarchy || !node.isInside(scene)) return null;
		const receiver = listenersUnder(scene, middleOnScreen(node)).find((other) => !isTransparent(other));
		return receiver && hearsTouches(receiver) ? receiver : null;
	}

	/**
	 * Sends the touch of an event to another node, wherever that lies, as its own: the start and the end together make a full
	 * click. If the end is never sent, the node gets a cancel when the finger lifts.
	 */
	redispatch(event: TouchEvent2D, node: Node): void {
		const finger = this.fingers.get(event.id) ?? new Finger(event.id, event.x, event.y);
		finger.lend(node, event.name);
	}

	/** The aim of the last tap, if the one that begins now is only one more for it. */
	private aimBefore(place: Vec2, time: number): Aim | null {
		const last = this.lastTap;
		const isQuick = last && Math.abs(time - last.time) < QUICK.time && isNear(place, last.place);
		return isQuick && !isAnother(place, last) ? last.aim : null;
	}

	private forget(finger: Finger): void {
		if (this.fingers.get(finger.id) === finger) this.fingers.delete(finger.id);
	}
}

/** Whether a quick second tap is one of its own: it is on something else, and both things have been there all along. */
function isAnother(place: Vec2, { place: before, aim }: Tap): boolean {
	const [first, second] = [before, place].map((at) => listenersUnder(director.scene!, at)[0]);
	const isMet = (node?: Node) => (node ? aim.met.has(node.path) : aim.met.size === 0);
	return isMet(first) && !isMet(second) && (!second || second._wakeSerial <= aim.wake);
}

function isNear(a: Vec2, b: Vec2): boolean {
	return Math.hypot(a.x - b.x, a.y - b.y) < QUICK.distance;
}

export const touch = new Touch();
