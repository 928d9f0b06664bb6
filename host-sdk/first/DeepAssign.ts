type Bag = Record<PropertyKey, unknown>;
/** The copies made so far, by the source object they were made from. */
type Copies = WeakMap<object, object>;

/** Copies the properties of objects onto another, merging nested records and lists instead of sharing them. */
export class DeepAssign {
	static deepAssign<T extends object, S>(target: T, ...sources: S[]): T & S {
		if (target === undefined || target === null) throw new TypeError("Cannot assign to nothing");
		const copies: Copies = new WeakMap();
		for (const source of sources) merge(target as Bag, source, copies);
		return target as T & S;
	}
}

function merge(target: Bag, source: unknown, copies: Copies): void {
	if (source === undefined || source === null) return;
	const from = Object(source) as Bag;
	for (const key of Reflect.ownKeys(from)) {
		// Written by assignment, this key would change the target's prototype, and through it every object of the page.
		if (key === "__proto__" || !Object.prototype.propertyIsEnumerable.call(from, key)) continue;
		const value = from[key];
		if (!isContainer(value)) {
			target[key] = value;
			continue;
		}
		if (!isSameKind(target[key], value)) {
			const copy = copies.get(value);
			target[key] = copy ?? (Array.isArray(value) ? [] : {});
			if (copy) continue;
			copies.set(value, target[key] as object);
		}
		merge(target[key] as Bag, value, copies);
	}
}

function isContainer(value: unknown): value is object {
	return typeof value === "object" && value !== null;
}

function isSameKind(present: unknown, value: object): boolean {
	return isContainer(present) && Array.isArray(present) === Array.isArray(value);
}
