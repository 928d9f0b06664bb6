import { fact } from "./facts";
import type { Form } from "./forms";
import { LocalStorage } from "./LocalStorage";

/** What is kept can be looked at, and changes through its `Kept` alone. */
export type Frozen<T> =
	T extends ReadonlyMap<infer Key, infer Value>
		? ReadonlyMap<Key, Frozen<Value>>
		: T extends ReadonlySet<infer Member>
			? ReadonlySet<Member>
			: T extends object
				? { readonly [Name in keyof T]: Frozen<T[Name]> }
				: T;

/**
 * A value that outlives the page: whoever changes it has saved it.
 *
 *     private readonly highest = new Kept("user-max-difficulty", form.byId(form.number(1)));
 *
 *     this.highest.change((levels) => levels.set(mode, 4));
 *
 * Reading it costs nothing. What can't be read is set aside, and begins anew.
 */
export class Kept<T> {
	private live!: T;
	/** What `live` was read from, or stored as. */
	private source: unknown = this;
	private readonly peek = () => LocalStorage.peek(this.key);

	constructor(
		private readonly key: string,
		private readonly form: Form<T>,
	) {}

	get value(): Frozen<T> {
		return this.current as Frozen<T>;
	}

	set value(value: T) {
		void this.current; // sets aside what can't be read: the form mustn't meet it again
		this.store(value);
	}

	/** The value itself, for an owner who changes it in place and calls `save` then. */
	get current(): T {
		const stored = fact(this, this.peek);
		if (stored !== this.source) {
			// another save may have been loaded, or this one set back
			this.live = this.read(stored);
			this.source = LocalStorage.peek(this.key);
		}
		return this.live;
	}

	/** Whether anything is stored. */
	get isStored(): boolean {
		return (LocalStorage.peek(this.key) ?? null) !== null;
	}

	/** Edits a list or record in place, and answers what `edit` answers. */
	change<Result>(edit: (value: T) => Result): Result {
		const { current } = this;
		const result = edit(current);
		this.store(current);
		return result;
	}

	/** Reads it anew, so that the start knows what can't be read. */
	load(): void {
		this.source = this;
		void this.current;
	}

	/** Saves what somebody has changed in place. */
	save(): void {
		this.store(this.current);
	}

	/** Goes back to the beginning. */
	clear(): void {
		LocalStorage.removeItem(this.key);
	}

	private read(stored: unknown): T {
		if (stored === undefined || stored === null) return this.form.first();
		try {
			return this.form.read(stored);
		} catch (error) {
			LocalStorage.setAside(this.key, stored, error);
			return this.form.first();
		}
	}

	private store(value: T): void {
		this.live = value;
		LocalStorage.setItem(this.key, this.form.write(value, LocalStorage.peek(this.key)));
		this.source = LocalStorage.peek(this.key);
	}
}

/** The record of an id, made when it is first asked for. */
export function entryOf<T>(records: Kept<Map<number, T>>, id: number, make: () => T): Frozen<T> {
	if (!records.value.has(id)) records.change((all) => all.set(id, make()));
	return records.value.get(id)!;
}
