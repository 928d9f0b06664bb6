import { fact, GlobalEvent, NumberPlus, type PROP_TYPE } from "../../core";
import { globalEvents } from "../../engine";
import type { PropAddation } from "./PropAddation";

/**
 * All active bonuses by attribute, in the order in which they came. Fights ask for sums thousands of times a second, and
 * bonuses change a few times at most: sums are kept until a bonus of their attribute changes.
 */
class Modifiers {
	private readonly lists = new Map<PROP_TYPE, PropAddation[]>();
	private readonly sums = new Map<PROP_TYPE, string>();
	private readonly changes = new Map<PROP_TYPE, number>();

	of(prop: PROP_TYPE): readonly PropAddation[] {
		return this.lists.get(prop) ?? [];
	}

	/** "0" for an attribute without bonuses. */
	sum(prop: PROP_TYPE): string {
		return fact(prop, () => this.sumOf(prop));
	}

	add(modifier: PropAddation): void {
		this.insert(modifier);
		this.changed(modifier.prop);
	}

	remove(modifier: PropAddation): void {
		this.take(modifier);
		this.changed(modifier.prop);
	}

	/** Counts a bonus as it is now until the answer is called, and tells nobody. */
	lend(modifier: PropAddation): () => void {
		const isNew = this.insert(modifier);
		this.touch(modifier.prop);
		return () => {
			if (isNew) this.take(modifier);
			this.touch(modifier.prop);
		};
	}

	clear(): void {
		const all = [...this.lists.values()].flat();
		this.lists.clear();
		for (const modifier of all) modifier.disable();
	}

	/** Something that the attribute rests on is not what it was. */
	changed(prop: PROP_TYPE): void {
		this.touch(prop);
		globalEvents.emit(GlobalEvent.PropChange, prop);
	}

	/** Forgets what was computed from the attribute, and tells nobody. */
	touch(prop: PROP_TYPE): void {
		this.sums.delete(prop);
		this.changes.set(prop, this.changesOf(prop) + 1);
	}

	/** How often an attribute has changed. */
	changesOf(prop: PROP_TYPE): number {
		return this.changes.get(prop) ?? 0;
	}

	private sumOf(prop: PROP_TYPE): string {
		let sum = this.sums.get(prop);
		if (sum === undefined) {
			sum = this.of(prop).reduce((total, { value }) => NumberPlus.add(total, value), "0");
			this.sums.set(prop, sum);
		}
		return sum;
	}

	/** Whether it wasn't there yet. */
	private insert(modifier: PropAddation): boolean {
		const list = this.lists.get(modifier.prop) ?? [];
		if (list.includes(modifier)) return false;
		this.lists.set(modifier.prop, [...list, modifier]);
		return true;
	}

	private take(modifier: PropAddation): void {
		this.lists.set(
			modifier.prop,
			this.of(modifier.prop).filter((one) => one !== modifier),
		);
	}
}

export const modifiers = new Modifiers();

/** What `compute` gives, computed anew only after one of these attributes has changed. */
export function restingOn<T>(props: readonly PROP_TYPE[], compute: () => T): () => T {
	let known: { readonly value: T; readonly changes: number } | undefined;
	const read = () => {
		// Counts only grow, so an equal total means that none of them has moved.
		const changes = props.reduce((total, prop) => total + modifiers.changesOf(prop), 0);
		if (known?.changes !== changes) known = { value: compute(), changes };
		return known.value;
	};
	return () => fact(read, read);
}
