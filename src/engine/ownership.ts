/**
 * Timers, tweens and listeners work on behalf of an owner and end with it. Each is a lease; an owner's leases are found
 * here, so that one sweep can end them all without asking every timer list and event bus.
 */
const held = new WeakMap<object, Set<Lease>>();

let settingUp: object | null = null;

export abstract class Lease {
	/** The component in whose `onLoad` or `start` this was made. Those run once, so pooling must not take it away. */
	readonly madeInSetUpOf: object | null = settingUp;

	constructor(readonly owner: object | undefined) {
		if (!owner) return;
		const leases = held.get(owner);
		if (leases) leases.add(this);
		else held.set(owner, new Set([this]));
	}

	/** What this hangs on, if it is not the owner itself: the event bus of a listener. */
	get place(): object | null {
		return null;
	}

	/** Stops the work for good. Must call `release`. */
	abstract end(): void;

	protected release(): void {
		if (this.owner) held.get(this.owner)?.delete(this);
	}
}

/** Whether an owner was destroyed: nothing new is begun for it. */
export function isGone(owner: object | undefined): boolean {
	return owner !== undefined && (owner as { isValid?: boolean }).isValid === false;
}

const none: ReadonlySet<Lease> = new Set();

/** The leases of `owner` in the order they were made; ending one while walking them is fine. */
export function leasesOf(owner: object): ReadonlySet<Lease> {
	return held.get(owner) ?? none;
}

export function endLeases(owner: object): void {
	for (const lease of leasesOf(owner)) lease.end();
}

/** Says whose once-only hook runs from now on (null: none); returns who it was before, to be put back. */
export function enterSetUp(component: object | null): object | null {
	const before = settingUp;
	settingUp = component;
	return before;
}
