import type { Tables } from "../../../../src/tables";

/** True, or the keys of the rows that break the rule. */
export type Verdict = boolean | readonly (string | number)[];
/** Rules by what they demand, in words that make sense after "content/tables/…: ". */
export type Rules = Readonly<Record<string, (tables: Tables) => Verdict>>;

type Table<Row> = Readonly<Record<number, Row>>;

/** The keys of the rows for which this doesn't hold. */
export function every<Row>(table: Table<Row>, holds: (row: Row, key: number) => boolean): string[] {
	return Object.keys(table).filter((key) => !holds(table[Number(key)], Number(key)));
}

export function rowsOf<Row>(table: Table<Row>): Row[] {
	return Object.values(table);
}

export function keysOf(table: Table<unknown>): number[] {
	return Object.keys(table).map(Number);
}

export function count<T>(values: readonly T[], holds: (value: T) => boolean): number {
	return values.filter(holds).length;
}

/** The numbers of an enumeration. */
export function valuesOf(enumeration: object): number[] {
	return Object.values(enumeration).filter((value) => typeof value === "number");
}

/** The numbers from `first` to `last`. */
export function span(first: number, last: number): number[] {
	return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

export function sum(values: readonly number[]): number {
	return values.reduce((total, value) => total + value, 0);
}

/** Those of `wanted` that are not among `found`. */
export function missing<T extends string | number>(wanted: readonly T[], found: readonly T[]): T[] {
	return wanted.filter((value) => !found.includes(value));
}

/** Values that come more than once. */
export function repeated<T>(values: readonly T[]): T[] {
	return values.filter((value, index) => values.indexOf(value) !== index);
}

export function isRising(values: readonly number[]): boolean {
	return values.every((value, index) => index === 0 || value > values[index - 1]);
}

/** The two numbers of a text like "11001|5". */
export function split(pair: string): [number, number] {
	const [first, second] = pair.split("|").map(Number);
	return [first, second];
}

/** Whether the keys are exactly these. */
export function isExactly(table: Table<unknown>, keys: readonly number[]): Verdict {
	return [...missing(keys, keysOf(table)), ...missing(keysOf(table), keys)];
}
