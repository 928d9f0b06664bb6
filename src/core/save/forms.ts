import { storedMoment } from "../time/storedMoment";
import { TimeUtil } from "../time/TimeUtil";

/** How a value lies in the save. Forms are made of other forms, as the values are. */
export interface Form<T> {
	/** What there is until something is stored. */
	first(): T;
	/** Throws for what it can't make sense of. */
	read(stored: unknown): T;
	/** What is stored from now on. `before` is what was: it may hold things that this version of the game doesn't know. */
	write(value: T, before?: unknown): unknown;
}

/** Knows how high a level goes by now; 0 where there is no top. */
interface LevelForm extends Form<number> {
	readonly highest: () => number;
}

/** What is called a level needs a `LevelForm`: the next tables may have fewer than the player has reached. */
type LevelForms<T> = {
	readonly [Name in keyof T & ("level" | `${string}${"Level" | "Lv"}`) as string extends keyof T
		? never
		: Name]: LevelForm;
};
type Forms<T> = { readonly [Name in keyof T]-?: Form<T[Name]> } & NoInfer<LevelForms<T>>;

const DECIMAL = /^-?\d+(\.\d+)?(e[+-]?\d+)?$/i;

/** Numbers may have become texts in old saves. */
export const number = (first = 0): Form<number> =>
	plain(first, (stored) => (typeof stored === "string" && DECIMAL.test(stored) ? Number(stored) : stored));

export const text = (first = ""): Form<string> =>
	plain(first, (stored) => (typeof stored === "number" ? String(stored) : stored));

/** A decimal of any length, as `NumberPlus` reckons with it. */
export const amount = (first = "0"): Form<string> =>
	plain(first, (stored) => (DECIMAL.test(String(stored)) ? String(stored) : undefined));

export const flag = (first = false): Form<boolean> =>
	plain(first, (stored) => {
		if (stored === 1 || stored === "true") return true;
		return stored === 0 || stored === "false" ? false : stored;
	});

/** By the game's clock, in milliseconds; null for none. One that lies ahead of `latest` counts as that. */
export const moment = (latest?: () => number): Form<number | null> => ({
	first: () => null,
	read: (stored) => storedMoment(stored as string | number | null, latest?.()),
	write: (value) => (value === null ? null : TimeUtil.toIso(value)),
});

/** The same for moments that may be still to come. */
export const deadline = (): Form<number | null> => moment(() => Number.POSITIVE_INFINITY);

/** What a record repeats of its key: the key is right, whatever a damaged save has there. */
export const always = <T>(value: T): Form<T> => ({ first: () => value, read: () => value, write: () => value });

/** Something that may be missing. */
export const maybe = <T>(form: Form<T>): Form<T | null> => ({
	first: () => null,
	read: (stored) => (isNothing(stored) ? null : form.read(stored)),
	write: (value, before) => (value === null ? null : form.write(value, before)),
});

const ID = number();

/** What the game has no more counts as `none`, but stays in the save until something else takes its place. */
export const known = <T>(form: Form<T>, isInGame: (value: T) => boolean, none: () => T): Form<T> => ({
	first: none,
	read(stored) {
		const value = isNothing(stored) ? none() : form.read(stored);
		return isInGame(value) ? value : none();
	},
	write(value, before) {
		const isUntouched = !isInGame(value) && !isNothing(before) && !isInGame(form.read(before));
		return isUntouched ? before : form.write(value, before);
	},
});

/** The id of something that the game has, else `none`. */
export const idOf = (isInGame: (id: number) => boolean, none = -1): Form<number> => known(ID, isInGame, () => none);

export const noTop = () => 0;

/** A level that there is. One above the highest counts as that, and stays in the save until the level changes. */
export const level = (highest: () => number, lowest = 1): LevelForm => {
	const read = (stored: unknown) =>
		Math.max(lowest, Math.min(Math.trunc(ID.read(stored)), highest() || Number.POSITIVE_INFINITY));
	return {
		highest,
		first: () => lowest,
		read,
		write: (value, before) => (!isNothing(before) && read(before) === value ? before : value),
	};
};

/** A record with these members. */
export const fields = <T extends object>(forms: Forms<T>): Form<T> => {
	const names = Object.keys(forms) as (keyof T & string)[];
	const each = (make: (name: keyof T & string) => unknown) =>
		Object.fromEntries(names.map((name) => [name, make(name)]));
	return {
		first: () => each((name) => forms[name].first()) as T,
		read(stored) {
			const record = recordIn(stored);
			return each((name) => readOr(forms[name], record[name])) as T;
		},
		write: (value, before) =>
			each((name) => forms[name].write(value[name], isRecord(before) ? before[name] : undefined)),
	};
};

/** The same, stored as a list of the values alone. Records that are stored whole can be read, too. */
export const packed = <T extends object>(forms: Forms<T>): Form<T> => {
	const whole = fields(forms);
	const names = Object.keys(forms);
	const unpack = (stored: unknown) => {
		const values = parsed(stored);
		return Array.isArray(values) ? Object.fromEntries(names.map((name, place) => [name, values[place]])) : values;
	};
	return {
		first: whole.first,
		read: (stored) => whole.read(unpack(stored)),
		write: (value, before) => Object.values(whole.write(value, unpack(before)) as object),
	};
};

/** Entries that aren't `isInGame` are passed over, and stay in the save for a version that knows them. */
export const list = <T>(entry: Form<T>, isInGame?: (entry: T) => boolean): Form<T[]> => ({
	first: () => [],
	read: (stored) =>
		entriesIn(stored)
			.map(entry.read)
			.filter(isInGame ?? (() => true)),
	write(value, before) {
		if (!isInGame)
			return value.map((member, place) => entry.write(member, Array.isArray(before) ? before[place] : undefined));
		const unknown = Array.isArray(before) ? before.filter((stored) => !isInGame(entry.read(stored))) : [];
		return [...value.map((member) => entry.write(member)), ...unknown];
	},
});

/** Numbers without an order, each once. */
export const numbers = (): Form<Set<number>> => {
	const members = list(number());
	return {
		first: () => new Set(),
		read: (stored) => new Set(members.read(stored)),
		write: (value) => [...value],
	};
};

/** Records that hold more than what is stored of them. */
export const enriched = <Stored, Live extends Stored>(
	form: Form<Stored>,
	enrich: (stored: Stored) => Live,
): Form<Live> => ({
	first: () => enrich(form.first()),
	read: (stored) => enrich(form.read(stored)),
	write: form.write,
});

/** Records by their ids. Those that aren't `isInGame` are passed over, and stay in the save for a version that knows them. */
export function byId<T>(
	entry: Form<T> | ((id: number) => Form<T>),
	isInGame = (_id: number) => true,
): Form<Map<number, T>> {
	const formOf = typeof entry === "function" ? entry : () => entry;
	return {
		first: () => new Map(),
		read(stored) {
			const entries = Object.entries(recordIn(stored)).map(([id, member]) => [ID.read(id), member] as const);
			return new Map(entries.filter(([id]) => isInGame(id)).map(([id, member]) => [id, formOf(id).read(member)]));
		},
		write(value, before) {
			const old = isRecord(before) ? before : {};
			const unknown = Object.entries(old).filter(([id]) => !isInGame(Number(id)));
			const known = [...value].map(([id, member]) => [id, formOf(id).write(member, old[id])]);
			return Object.fromEntries([...unknown, ...known]);
		},
	};
}

/** Values by their names. */
export const byName = <T>(entry: Form<T>): Form<Record<string, T>> => ({
	first: () => ({}),
	read: (stored) =>
		Object.fromEntries(Object.entries(recordIn(stored)).map(([name, member]) => [name, entry.read(member)])),
	write: (value) => Object.fromEntries(Object.entries(value).map(([name, member]) => [name, entry.write(member)])),
});

/** A list or record that is stored as a JSON text. */
export const json = <T>(form: Form<T>): Form<T> => ({
	...form,
	write: (value, before) => JSON.stringify(form.write(value, isNothing(before) ? before : parsed(before))),
});

/** JSON knows no numbers such as NaN and stores nothing in their place: that counts as the first value. */
function plain<T extends string | number | boolean>(first: T, convert: (stored: unknown) => unknown): Form<T> {
	return {
		first: () => first,
		read(stored) {
			if (isNothing(stored)) return first;
			const value = convert(stored);
			if (typeof value !== typeof first) throw new Error(`${JSON.stringify(stored)} is no ${typeof first}`);
			return value as T;
		},
		write: (value) => value,
	};
}

function readOr<T>(form: Form<T>, stored: unknown): T {
	return isNothing(stored) ? form.first() : form.read(stored);
}

/** Old saves hold some lists and records as JSON texts; in an empty one there is nothing. */
function parsed(stored: unknown): unknown {
	return typeof stored === "string" && stored !== "" ? JSON.parse(stored) : stored;
}

function isNothing(stored: unknown): stored is null | undefined {
	return stored === null || stored === undefined;
}

function isRecord(stored: unknown): stored is Record<string, unknown> {
	return typeof stored === "object" && stored !== null && !Array.isArray(stored);
}

function recordIn(stored: unknown): Record<string, unknown> {
	const record = parsed(stored);
	if (record === "") return {};
	if (!isRecord(record)) throw new Error(`${JSON.stringify(stored)} is no record`);
	return record;
}

function entriesIn(stored: unknown): unknown[] {
	const list = parsed(stored);
	if (list === "") return [];
	if (!Array.isArray(list)) throw new Error(`${JSON.stringify(stored)} is no list`);
	return list;
}
