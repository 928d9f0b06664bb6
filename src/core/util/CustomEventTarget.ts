import { type Listener, services } from "../../engine";

interface Entry {
	readonly callback: Listener;
	readonly target: object | undefined;
	readonly priority: number;
}

interface TargetInfo {
	readonly target: object;
	readonly eventTargets: CustomEventTarget[];
}

/**
 * Events whose listeners have priorities: lower ones hear first. A listener registered twice is called twice. What
 * changes while an event is delivered counts from the next one on; only a removed listener is left out at once.
 */
export class CustomEventTarget {
	/** Where each target listens, so that one call can unhook it everywhere. It keeps nobody who has gone. */
	private static s_targetsInfo = new WeakMap<object, TargetInfo>();
	private static readonly all = new Set<CustomEventTarget>();

	private readonly _events = new Map<string, readonly Entry[]>();

	constructor() {
		CustomEventTarget.all.add(this);
	}

	static findTargetInfo(target: object): TargetInfo | undefined {
		return CustomEventTarget.s_targetsInfo.get(target);
	}

	/** Drops every listener of a target, on whichever event target it sits. */
	static removeTargetAllEventTargets(target: object): void {
		const info = CustomEventTarget.findTargetInfo(target);
		if (!info) return;
		for (const eventTarget of info.eventTargets) eventTarget.targetOff(target);
		CustomEventTarget.s_targetsInfo.delete(target);
	}

	/** Drops all listeners that have a target. */
	static removeAllEventTargets(): void {
		for (const eventTarget of CustomEventTarget.all) eventTarget.keepAll(({ target }) => !target);
		CustomEventTarget.s_targetsInfo = new WeakMap();
	}

	on(name: string, callback: Listener, target?: object, priority = 0): void {
		const entries = this._events.get(name) ?? [];
		const isEarlier = (entry: Entry) => entry.priority <= priority;
		const earlier = entries.filter(isEarlier);
		this._events.set(name, [...earlier, { callback, target, priority }, ...entries.slice(earlier.length)]);
		if (target) this.remember(target);
	}

	onMutil(names: readonly string[], callback: Listener, target?: object, priority = 0): void {
		for (const name of names) this.on(name, callback, target, priority);
	}

	off(name: string, callback: Listener, target?: object): void {
		this.keep(name, (entry) => entry.callback !== callback || entry.target !== target);
	}

	targetOff(target: object): void {
		this.keepAll((entry) => entry.target !== target);
	}

	emit(name: string, ...args: [a?: unknown, b?: unknown, c?: unknown, d?: unknown, e?: unknown]): void {
		for (const entry of this._events.get(name) ?? []) {
			if (!this._events.get(name)!.includes(entry)) continue;
			try {
				entry.callback.apply(entry.target, args);
			} catch (error) {
				if (services.fatalErrors) throw error;
				services.log.error(`Listener of "${name}":`, error);
			}
		}
	}

	private keepAll(isKept: (entry: Entry) => boolean): void {
		for (const name of this._events.keys()) this.keep(name, isKept);
	}

	private keep(name: string, isKept: (entry: Entry) => boolean): void {
		const entries = this._events.get(name);
		if (entries) this._events.set(name, entries.filter(isKept));
	}

	private remember(target: object): void {
		const info = CustomEventTarget.findTargetInfo(target);
		if (!info) CustomEventTarget.s_targetsInfo.set(target, { target, eventTargets: [this] });
		else if (!info.eventTargets.includes(this)) info.eventTargets.push(this);
	}
}

/** The tutorial's own bus. Everything else in the game speaks over the engine's global events. */
export const GlobalEventTarget = new CustomEventTarget();
