/*
 * Tests which fingers and custom events reach a BaseUI overlay. The overlay writes each call with
 * its finger's id into `heard`, and the tests compare that log with the touches they made. Log,
 * engine and overlay are new for each test.
 */
import { beforeEach, expect, test } from "vitest";
import { GlobalEventTarget } from "../../core";
import { component, NodePool, type TouchEvent2D, touch } from "../../engine";
import { startTestEngine, type TestEngine } from "../../engine/testing";
import { BaseUI } from "./BaseUI";

let heard: string[];
let engine: TestEngine;
let overlay: Overlay;

@component("TestOverlay")
class Overlay extends BaseUI {
	override registerEvents(): void {
		// Passing the overlay as the target is what lets `unregisterEvents` find this listener and
		// remove it.
		GlobalEventTarget.on("guide", () => heard.push("guide"), this);
	}
	protected override onTouchStart({ id }: TouchEvent2D): void {
		heard.push(`start ${id}`);
	}
	protected override onTouchMove({ id }: TouchEvent2D): void {
		heard.push(`move ${id}`);
	}
	protected override onTouchEnd({ id }: TouchEvent2D): void {
		heard.push(`end ${id}`);
	}
	protected override onTouchCancel({ id }: TouchEvent2D): void {
		heard.push(`cancel ${id}`);
	}
}

beforeEach(() => {
	heard = [];
	engine = startTestEngine();
	// Without a second finger at the same time, single mode would have nothing to ignore.
	touch.multiTouch = true;
	engine.canvas.setContentSize(750, 1334);
	overlay = engine.canvas.addComponent(Overlay);
});

/** Two fingers go down, move and lift, the first one first. */
function useTwoFingers(): void {
	for (const id of [1, 2]) touch.begin(id, 0, 0);
	for (const id of [1, 2]) touch.move(id, 5, 5);
	for (const id of [1, 2]) touch.end(id);
}

test("follows one finger and ignores others until it lifts", () => {
	overlay.registerSimpleTouchEvents();
	// Registering twice must not double the calls. Finger 2 goes down while finger 1 counts, so
	// even its lift is ignored, though finger 1 has gone by then. Finger 3 finds the place free.
	overlay.registerSimpleTouchEvents();
	useTwoFingers();
	touch.begin(3, 0, 0);
	touch.cancel(3);
	expect(heard).toEqual(["start 1", "move 1", "end 1", "start 3", "cancel 3"]);
});

test("follows every finger", () => {
	overlay.registerMutilTouchEvents();
	useTwoFingers();
	overlay.unregisterTouchEvents();
	// This round adds nothing to the log, because the listeners are off.
	useTwoFingers();
	expect(heard).toEqual(["start 1", "start 2", "move 1", "move 2", "end 1", "end 2"]);
});

test("starts afresh after it was disabled in the middle of a touch", () => {
	overlay.registerSimpleTouchEvents();
	touch.begin(1, 0, 0);
	// Disabling forgets finger 1, so its lift is not told afterwards and finger 2 can start at
	// once.
	overlay.enabled = false;
	overlay.enabled = true;
	touch.end(1);
	touch.begin(2, 0, 0);
	touch.end(2);
	expect(heard).toEqual(["start 1", "start 2", "end 2"]);
});

// The count goes 1, 1, 2: heard, missed in the pool, heard again. Exactly one more at the end also
// shows that coming back does not register the listener twice.
test("hears custom events only outside its pool", () => {
	const pool = new NodePool(Overlay);
	GlobalEventTarget.emit("guide");
	pool.put(overlay.node);
	GlobalEventTarget.emit("guide");
	expect(heard).toHaveLength(1);
	engine.scene.addChild(pool.get()!);
	GlobalEventTarget.emit("guide");
	expect(heard).toHaveLength(2);
});
