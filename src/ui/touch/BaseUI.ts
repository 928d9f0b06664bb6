/*
 * Gives overlays touch hooks and a place for custom event listeners. A subclass overrides the
 * hooks and registers one of two modes: single mode sends events through a filter that follows one
 * finger's id, multi mode ties the hooks to the node directly. Custom events are registered on
 * load and removed on destroy, with a break while the node is in a pool.
 */
import { CustomEventTarget } from "../../core";
import { Component, type Listener, stopTweens, type TouchEvent2D, type TouchName } from "../../engine";

enum TouchMode {
	/** One finger counts; others are ignored until it lifts. */
	Single = 0,
	/** Every finger counts. */
	Multi = 1,
}

type TouchHandlers = readonly (readonly [TouchName, Listener])[];

/** The base of overlays that handle touches themselves. */
export abstract class BaseUI extends Component {
	/**
	 * Tells `unregisterTouchEvents` which listeners to take off; null means none.
	 */
	private touchMode: TouchMode | null = null;
	/**
	 * The finger that single mode follows, or null while the place is free.
	 */
	private touchId: number | null = null;
	/** It was in a pool, where it heard nothing. */
	private wasPooled = false;

	/**
	 * `on` and `off` get the same functions from these tables, with the component as target, so
	 * that a listener can be found again and removed.
	 */
	private readonly singleTouch: TouchHandlers = [
		["touch-start", this.beginSingle],
		["touch-move", this.moveSingle],
		["touch-end", this.endSingle],
		["touch-cancel", this.cancelSingle],
	];
	/**
	 * The hooks are looked up while the object is being built. A subclass has to override them as
	 * methods, as an override assigned to a field would come too late for this table.
	 */
	private readonly multiTouch: TouchHandlers = [
		["touch-start", this.onTouchStart],
		["touch-move", this.onTouchMove],
		["touch-end", this.onTouchEnd],
		["touch-cancel", this.onTouchCancel],
	];

	override onLoad(): void {
		this.registerEvents();
	}

	override onDisable(): void {
		this.clearTouchId();
	}

	override onDestroy(): void {
		this.unregisterEvents();
	}

	override reuse(_data?: unknown): void {
		// A node that never was in a pool still has its listeners from `onLoad`, and would get
		// them twice.
		if (this.wasPooled) this.registerEvents();
		this.wasPooled = false;
	}

	override unuse(): void {
		this.wasPooled = true;
		// Timers and tweens would otherwise go on working on a node that waits in the pool.
		this.unscheduleAll();
		stopTweens(this.node);
		this.unregisterEvents();
	}

	/** The place to listen to custom events, with itself as the target. */
	registerEvents(): void {}

	unregisterEvents(): void {
		CustomEventTarget.removeTargetAllEventTargets(this);
	}

	registerSimpleTouchEvents(): void {
		// Takes off the listeners of the former mode first, so a repeated call does not make each
		// touch count twice.
		this.unregisterTouchEvents();
		this.touchMode = TouchMode.Single;
		this.listen(this.singleTouch);
	}

	unregisterSimpleTouchEvents(): void {
		this.ignore(this.singleTouch);
	}

	registerMutilTouchEvents(): void {
		this.touchMode = TouchMode.Multi;
		this.listen(this.multiTouch);
	}

	unregisterMutilTouchEvents(): void {
		this.ignore(this.multiTouch);
	}

	unregisterTouchEvents(): void {
		if (this.touchMode === TouchMode.Single) this.unregisterSimpleTouchEvents();
		else if (this.touchMode === TouchMode.Multi) this.unregisterMutilTouchEvents();
		this.touchMode = null;
	}

	/** The next finger to go down is the one that counts. */
	clearTouchId(): void {
		this.touchId = null;
	}

	protected onTouchStart(_event: TouchEvent2D): void {}
	protected onTouchMove(_event: TouchEvent2D): void {}
	protected onTouchEnd(_event: TouchEvent2D): void {}
	protected onTouchCancel(_event: TouchEvent2D): void {}

	private listen(handlers: TouchHandlers): void {
		for (const [name, handler] of handlers) this.node.on(name, handler, this);
	}

	private ignore(handlers: TouchHandlers): void {
		for (const [name, handler] of handlers) this.node.off(name, handler, this);
	}

	private beginSingle(event: TouchEvent2D): void {
		// Compared with null, so that a finger with the id 0 would hold the place, too.
		if (this.touchId !== null) return;
		this.touchId = event.id;
		this.onTouchStart(event);
	}

	private moveSingle(event: TouchEvent2D): void {
		// After `clearTouchId` no id matches, so the moves of a finger that is still down are
		// dropped until a new touch starts.
		if (event.id === this.touchId) this.onTouchMove(event);
	}

	private endSingle(event: TouchEvent2D): void {
		if (event.id !== this.touchId) return;
		this.onTouchEnd(event);
		this.touchId = null;
	}

	private cancelSingle(event: TouchEvent2D): void {
		if (event.id !== this.touchId) return;
		this.onTouchCancel(event);
		this.touchId = null;
	}
}
