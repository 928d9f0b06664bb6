import { disable, enableIfActive } from "./lifecycle";
import type { Node } from "./node";
import { endLeases } from "./ownership";
import type { ComponentClass, ComponentKind } from "./registry";
import { schedule, unschedule, unscheduleAll } from "./scheduler";

export declare const found: unique symbol;

/** The type of a field or getter that the component fills by itself. Prefabs leave it out, and must fill all others. */
export type Found<T> = T & { readonly [found]?: never };

/**
 * Behaviour on a node. Subclasses fill in the hooks they need; which runs when:
 * `onLoad` once, when first active in the scene; `onEnable` and `onDisable` at each change; `start` once, before the first
 * `update`. A node from a pool gets `reuse` before it enters the tree and `unuse` after it has left.
 */
export abstract class Component {
	/** The node it sits on. Missing on a component that was constructed by itself. */
	node!: Node;

	/** When it updates among the others; set with `@component`. */
	declare readonly executionOrder: number;

	/** @internal Life cycle state, written by lifecycle.ts and the frame loop alone. */
	_isLoaded = false;
	/** @internal */
	_isStarted = false;
	/** @internal Enabled, on a node that is active in the scene. */
	_isRunning = false;
	/** @internal */
	_isDestroyed = false;
	/** @internal Counts enablings, see `UpdateList`. */
	_enableSerial = 0;
	/** @internal */
	_listedSerial = 0;

	private _enabled = true;

	reuse?(...args: any[]): void;
	onLoad?(): void | Promise<void>;
	onEnable?(): void;
	start?(): void;
	update?(dt: number): void;
	/** Moves clocks of clips and the like, after timers and tweens and before `lateUpdate`. For the engine's own widgets. */
	animate?(dt: number): void;
	lateUpdate?(dt: number): void;
	onDisable?(): void;
	unuse?(): void;
	onDestroy?(): void;

	get enabled(): boolean {
		return this._enabled;
	}

	set enabled(enabled: boolean) {
		if (enabled === this._enabled) return;
		this._enabled = enabled;
		if (enabled) enableIfActive(this);
		else disable(this);
		this.node?.mirror?.paint();
	}

	/** Enabled, on a node that is active in the scene. */
	get enabledInHierarchy(): boolean {
		return this._isRunning;
	}

	/** False from the moment that it or its node was destroyed. */
	get isValid(): boolean {
		return !this._isDestroyed && (this.node?.isValid ?? true);
	}

	/**
	 * Calls `fn` after `delay` seconds, then every `interval` (0: each frame), `count` times in all, with the time since its
	 * last call. Waits while the component is disabled. A function that repeats already gets its new times instead.
	 */
	schedule(fn: (elapsed: number) => void, interval = 0, count = Number.POSITIVE_INFINITY, delay = interval): void {
		schedule(this, fn, interval, count, delay);
	}

	scheduleOnce(fn: (elapsed: number) => void, delay = 0): void {
		schedule(this, fn, 0, 1, delay);
	}

	unschedule(fn: (elapsed: number) => void): void {
		unschedule(this, fn);
	}

	unscheduleAll(): void {
		unscheduleAll(this);
	}

	addComponent<T extends Component>(kind: ComponentClass<T>): T;
	addComponent<T extends Component = Component>(name: string): T | null;
	addComponent(kind: ComponentClass | string): Component | null {
		return this.node.addComponent(kind as string);
	}

	getComponent<T extends Component>(kind: ComponentKind<T>): T | null;
	getComponent<T extends Component = Component>(name: string): T | null;
	getComponent(kind: ComponentKind | string): Component | null {
		return this.node?.getComponent(kind as string) ?? null;
	}

	getComponents<T extends Component>(kind: ComponentKind<T>): T[];
	getComponents<T extends Component = Component>(name: string): T[];
	getComponents(kind: ComponentKind | string): Component[] {
		return this.node?.getComponents(kind as string) ?? [];
	}

	getComponentInChildren<T extends Component>(kind: ComponentKind<T>): T | null;
	getComponentInChildren<T extends Component = Component>(name: string): T | null;
	getComponentInChildren(kind: ComponentKind | string): Component | null {
		return this.node?.getComponentInChildren(kind as string) ?? null;
	}

	getComponentsInChildren<T extends Component>(kind: ComponentKind<T>): T[];
	getComponentsInChildren<T extends Component = Component>(name: string): T[];
	getComponentsInChildren(kind: ComponentKind | string): Component[] {
		return this.node?.getComponentsInChildren(kind as string) ?? [];
	}

	getComponentInParent<T extends Component>(kind: ComponentKind<T>): T | null;
	getComponentInParent<T extends Component = Component>(name: string): T | null;
	getComponentInParent(kind: ComponentKind | string): Component | null {
		return this.node?.getComponentInParent(kind as string) ?? null;
	}

	/** Takes it off its node for good. */
	destroy(): void {
		if (this._isDestroyed) return;
		if (this.node) this.node.removeComponent(this);
		else {
			this._isDestroyed = true;
			endLeases(this);
		}
	}
}

Object.defineProperty(Component.prototype, "executionOrder", { value: 0, writable: true });

/** The base of everything that is drawn. */
export abstract class VisualComponent extends Component {
	/** Has the renderer look at this component again before the next frame is drawn. */
	invalidate(): void {
		this.node?.mirror?.paint();
	}
}

/** Settles after `seconds` in which the component was enabled; never, when its timers are cancelled. */
export function sleep(component: Component, seconds: number): Promise<void> {
	return new Promise((resolve) => {
		component.scheduleOnce(() => resolve(), seconds);
	});
}
