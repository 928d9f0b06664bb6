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
	/** Where each target listens, so that one call can unhook it everywhere. */
	private static s_targetsInfo: TargetInfo[] = [];

	private readonly _events = new Map<string, readonly Entry[]>();

	static findTargetInfo(target: object): TargetInfo | undefined {
		return CustomEventTarget.s_targetsInfo.find((info) => info.target === target);
	}

	/** Drops every listener of a target, on whichever event target it sits. */
	static removeTargetAllEventTargets(target: object): void {
		const info = CustomEventTarget.findTargetInfo(target);
		if (!info) return;
		for (const eventTarget of info.eventTargets) eventTarget.targetOff(target);
		CustomEventTarget.s_targetsInfo = CustomEventTarget.s_targetsInfo.filter((other) => other !== info);
	}

	static removeAllEventTargets(): void {
		for (const { target } of CustomEventTarget.s_targetsInfo) CustomEventTarget.removeTargetAllEventTargets(target);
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
		for (const name of this._events.keys()) this.keep(name, (entry) => entry.target !== target);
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

	private keep(name: string, isKept: (entry: Entry) => boolean): void {
		const entries = this._events.get(name);
		if (entries) this._events.set(name, entries.filter(isKept));
	}

	private remember(target: object): void {
		const info = CustomEventTarget.findTargetInfo(target);
		if (!info) CustomEventTarget.s_targetsInfo.push({ target, eventTargets: [this] });
		else if (!info.eventTargets.includes(this)) info.eventTargets.push(this);
	}
}

/** The tutorial's own bus. Everything else in the game speaks over the engine's global events. */
export const GlobalEventTarget = new CustomEventTarget();
