/*
 * The words in which the rows of the design tables are described. A description gives the row's TypeScript type, and the
 * content check reads the same description, so that neither can forget a field.
 */

/** Amounts that outgrow a number. Sources may write "12.3BZ" in letter units; readers hand out plain digits. */
export type BigAmount = string | number;
/** Two figures in one text: what, and how many of it, as in "11001|5". */
export type Pair = `${number}|${string}`;

/** Tables that other tables name rows of. */
export type TableName =
	| "assets"
	| "bullet"
	| "enemy"
	| "gear"
	| "hero"
	| "mineResearch"
	| "partner"
	| "partnerTag"
	| "pass"
	| "prop"
	| "quest"
	| "skill";

export type FieldKind =
	/** Repeats the row's key. */
	| { readonly kind: "key" }
	| { readonly kind: "number"; readonly whole: boolean; readonly min: number; readonly max: number }
	| { readonly kind: "amount" }
	/** An amount without letter units: the arithmetic takes it as it is stored. */
	| { readonly kind: "factor" }
	| { readonly kind: "choice"; readonly values: readonly unknown[] }
	| { readonly kind: "flag" }
	| { readonly kind: "text" }
	/** A text of the language packs: with which gaps the game fills, and one that it must have. */
	| { readonly kind: "language"; readonly gaps: readonly string[]; readonly must?: string }
	/** Pictures, prefabs, rigs, sounds: a name inside a folder of the bundle "Game". */
	| { readonly kind: "frame" | "prefab" | "skeleton" | "sound"; readonly folder: string }
	/** A clip of the shared effect rig. */
	| { readonly kind: "effect" }
	/** A component class of the game. */
	| { readonly kind: "component" }
	/** A row of another table; `none` says whether 0 may stand for no row. */
	| { readonly kind: "row"; readonly table: TableName; readonly none: boolean }
	| { readonly kind: "list"; readonly of: Field }
	/** Fields of one text, separated by "|". */
	| { readonly kind: "joined"; readonly parts: readonly Field[] }
	/** Any number of entries in one text. */
	| { readonly kind: "entries"; readonly separator: string; readonly of: Field }
	/** A record as JSON text with single quotes for double ones. */
	| { readonly kind: "quoted" }
	/** A hand-made piece of the mine. */
	| { readonly kind: "layout" }
	| { readonly kind: "record"; readonly fields: Fields };

/** What one field may hold; `T` is its type in the sources. */
export type Field<T = unknown> = FieldKind & { readonly optional?: true; readonly held?: T };
export type Fields = Readonly<Record<string, Field>>;

type Held<F> = F extends Field<infer T> ? T : never;
type Required<F> = { [K in keyof F as F[K] extends { optional: true } ? never : K]: Held<F[K]> };
type Optional<F> = { [K in keyof F as F[K] extends { optional: true } ? K : never]?: Held<F[K]> };
type Flat<T> = { readonly [K in keyof T]: T[K] };
/** The type of a row by its description. */
export type RowOf<F> = Flat<Required<F> & Optional<F>>;

export const key: Field<number> = { kind: "key" };
export const flag: Field<boolean> = { kind: "flag" };
/** Shown as it stands, in every language. */
export const text: Field<string> = { kind: "text" };
export const language: Field<string> = withGaps();
/** A text that says what a value does, with "%{value}" in its place. */
export const description: Field<string> = { kind: "language", gaps: ["value"], must: "value" };
export const amount: Field<BigAmount> = { kind: "amount" };
export const factor: Field<BigAmount> = { kind: "factor" };
export const effect: Field<string> = { kind: "effect" };
export const componentName: Field<string> = { kind: "component" };
export const quoted: Field<string> = { kind: "quoted" };
export const layout: Field<string> = { kind: "layout" };
export const sound: Field<string> = { kind: "sound", folder: "Audios" };

/** A text that may have these gaps, as "%{name}": whoever shows it fills them, and no others. */
export function withGaps(...gaps: readonly string[]): Field<string> {
	return { kind: "language", gaps };
}

export function number(min = 0, max = Number.POSITIVE_INFINITY): Field<number> {
	return { kind: "number", whole: false, min, max };
}

export function whole(min = 0, max = Number.POSITIVE_INFINITY): Field<number> {
	return { kind: "number", whole: true, min, max };
}

/** One of these values, or of the values of an enumeration. */
export function choice<const T>(values: readonly T[] | Readonly<Record<string, T | string>>): Field<T> {
	const all: readonly unknown[] = Array.isArray(values) ? values : Object.values(values);
	const isEnumeration = !Array.isArray(values);
	return { kind: "choice", values: isEnumeration ? all.filter((value) => typeof value === "number") : all };
}

export function frame(folder: string): Field<string> {
	return { kind: "frame", folder };
}

/** A prefab by its whole path, or by its name in a folder. */
export function prefab(folder = ""): Field<string> {
	return { kind: "prefab", folder };
}

export function skeleton(folder: string): Field<string> {
	return { kind: "skeleton", folder };
}

export function rowOf(table: TableName): Field<number> {
	return { kind: "row", table, none: false };
}

/** A row of another table, or 0 for none. */
export function rowOrNone(table: TableName): Field<number> {
	return { kind: "row", table, none: true };
}

export function list<T>(of: Field<T>): Field<readonly T[]> {
	return { kind: "list", of };
}

/** "what|how many" */
export function pair(what: Field<number>, count: Field = whole(1)): Field<Pair> {
	return { kind: "joined", parts: [what, count] };
}

export function joined(...parts: Field[]): Field<string> {
	return { kind: "joined", parts };
}

export function entries(of: Field, separator = ","): Field<string> {
	return { kind: "entries", of, separator };
}

export function record<F extends Fields>(fields: F): Field<RowOf<F>> {
	return { kind: "record", fields };
}

export function optional<T>(field: Field<T>): Field<T> & { readonly optional: true } {
	return { ...field, optional: true };
}
