import { isGone, Lease, leasesOf } from "./ownership";
import { reportError, watchPromise } from "./services";

export type Listener = (...args: any[]) => void;

declare const payload: unique symbol;

/** The name of an event that knows what comes with it. */
export type EventName<Payload extends unknown[] = any[]> = string & {
	readonly [payload]: (...payload: Payload) => void;
};

/** Names an event: `const risen = event<[heroId: number]>("hero-risen")`. */
export function event<Payload extends unknown[] = []>(name: string): EventName<Payload> {
	return name as EventName<Payload>;
}

/** Plain names, as nodes use them, say nothing about it. */
export type PayloadOf<Name> = Name extends EventName<infer Payload> ? Payload : any[];

class Subscription extends Lease {
	live = true;

	constructor(
		readonly bus: EventBus,
		readonly name: string,
		readonly fn: Listener,
		owner: object | undefined,
		public once: boolean,
	) {
		super(owner);
	}

	override get place(): object {
		return this.bus;
	}

	end(): void {
		this.bus.drop(this);
	}

	/** Only the bus calls this, when it has taken the subscription off its list. */
	close(): void {
		this.live = false;
		this.release();
	}
}

/** The subscriptions to one name. `walkers` emissions are reading `entries`: whoever changes it then changes a copy. */
interface Channel {
	entries: Subscription[];
	walkers: number;
}

/**
 * Named events, delivered at once and in order of registration. A listener added while its event is being delivered
 * waits for the next one, a removed one is no longer called. Functions are called with their owner as `this`.
 */
export class EventBus<Names extends string = string> {
	private channels: Map<string, Channel> | null = null;
	private count = 0;

	get listenerCount(): number {
		return this.count;
	}

	hasListener(name: Names): boolean {
		const channel = this.channels?.get(name);
		return channel !== undefined && channel.entries.length > 0;
	}

	/** The same name, function and owner count once. */
	on<Name extends Names>(name: Name, fn: (...payload: PayloadOf<Name>) => unknown, owner?: object): void {
		this.subscribe(name, fn, owner, false);
	}

	once<Name extends Names>(name: Name, fn: (...payload: PayloadOf<Name>) => unknown, owner?: object): void {
		this.subscribe(name, fn, owner, true);
	}

	/** Removes one listener, as it was registered; without `fn` all those of `owner`; without either all of that name. */
	off(name: Names, fn?: Listener, owner?: object): void {
		const channel = this.channels?.get(name);
		if (!channel) return;
		for (const entry of [...channel.entries]) {
			if (fn ? entry.fn === fn && entry.owner === owner : !owner || entry.owner === owner) this.drop(entry);
		}
	}

	/** Removes every listener of `owner` from this bus. */
	targetOff(owner: object): void {
		for (const lease of leasesOf(owner)) {
			if (lease.place === this) lease.end();
		}
	}

	emit<Name extends Names>(name: Name, ...payload: PayloadOf<Name>): void;
	emit(name: string, a?: unknown, b?: unknown, c?: unknown, d?: unknown, e?: unknown): void {
		const channel = this.channels?.get(name);
		if (!channel || channel.entries.length === 0) return;
		const entries = channel.entries;
		channel.walkers++;
		try {
			for (let i = 0; i < entries.length; i++) {
				const entry = entries[i]!;
				if (!entry.live) continue;
				if (entry.once) this.drop(entry);
				try {
					const result: unknown = entry.fn.call(entry.owner, a, b, c, d, e);
					if (result !== undefined) watchPromise(result, `Listener of "${name}"`);
				} catch (error) {
					reportError(error, `Listener of "${name}"`);
				}
			}
		} finally {
			if (channel.entries === entries) channel.walkers--;
		}
	}

	/** Removes every listener of everybody. */
	removeAllListeners(): void {
		if (!this.channels) return;
		for (const channel of this.channels.values()) {
			for (const entry of [...channel.entries]) this.drop(entry);
		}
	}

	/** @internal */
	drop(entry: Subscription): void {
		const channel = this.channels?.get(entry.name);
		const index = channel ? channel.entries.indexOf(entry) : -1;
		if (!channel || index < 0) return;
		editableEntries(channel).splice(index, 1);
		this.count--;
		entry.close();
		this.listenersChanged(entry.name, channel.entries.length);
	}

	/** Told after each change, so that a bus can leave out the work for events that nobody hears. */
	protected listenersChanged(_name: string, _count: number): void {}

	private subscribe(name: string, fn: Listener, owner: object | undefined, once: boolean): void {
		if (isGone(owner)) return;
		this.channels ??= new Map();
		let channel = this.channels.get(name);
		if (!channel) {
			channel = { entries: [], walkers: 0 };
			this.channels.set(name, channel);
		}
		const known = channel.entries.find((entry) => entry.fn === fn && entry.owner === owner);
		if (known) {
			known.once &&= once;
			return;
		}
		editableEntries(channel).push(new Subscription(this, name, fn, owner, once));
		this.count++;
		this.listenersChanged(name, channel.entries.length);
	}
}

function editableEntries(channel: Channel): Subscription[] {
	if (channel.walkers > 0) {
		channel.entries = channel.entries.slice();
		channel.walkers = 0;
	}
	return channel.entries;
}

/** What the engine itself tells of. */
export const EngineEvent = {
	SceneComes: event("before-scene-run"),
	SceneRuns: event("scene-run"),
	ViewResized: event("view-resized"),
	/** The site has no such file any more. */
	FileMissing: event<[url: string]>("file-missing"),
} as const;

/** All events of the game and of its scenes. */
export const globalEvents = new EventBus<EventName>();

/** The application's own state: "hide", "show", "game-pause", "game-resume". */
export const appEvents = new EventBus();
