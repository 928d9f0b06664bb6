import { NumberPlus } from "../core";
import type { Table } from "./RowsCfg";

/** Lists by a number. They keep the order of the rows; `Object.keys` gives the numbers as texts. */
export type Index<Entry> = Readonly<Partial<Record<number, readonly Entry[]>>>;

export function groupBy<Row>(rows: readonly Row[], keyOf: (row: Row) => number): Index<Row> {
	const groups: Partial<Record<number, Row[]>> = {};
	for (const row of rows) (groups[keyOf(row)] ??= []).push(row);
	return groups;
}

export function idsBy<Row extends { readonly id: number }>(
	rows: readonly Row[],
	keyOf: (row: Row) => number,
): Index<number> {
	const groups = Object.entries(groupBy(rows, keyOf));
	return Object.fromEntries(groups.map(([key, group]) => [key, group!.map(({ id }) => id)]));
}

/** Tables of rows by their ids. */
export function tablesBy<Row extends { readonly id: number }>(
	rows: readonly Row[],
	keyOf: (row: Row) => number,
): Readonly<Partial<Record<number, Table<Row>>>> {
	const groups = Object.entries(groupBy(rows, keyOf));
	return Object.fromEntries(
		groups.map(([key, group]) => [key, Object.fromEntries(group!.map((row) => [row.id, row]))]),
	);
}

export function sumOf<Entry>(entries: readonly Entry[], numberOf: (entry: Entry) => number): number {
	return entries.reduce((sum, entry) => sum + numberOf(entry), 0);
}

/** A copy of the row with these amounts in plain digits. */
export function decoded<Row extends object>(row: Row, ...amounts: (keyof Row)[]): Row {
	const plain = { ...row };
	for (const field of amounts) plain[field] = NumberPlus.decode(row[field]) as Row[typeof field];
	return plain;
}

/** The entries of a text that lists them. A table may hold a bare number instead. */
export function piecesOf(text: string | number | undefined, separator = ","): string[] {
	return String(text ?? "")
		.split(separator)
		.filter((piece) => piece !== "");
}

/** "11001|5" texts as two lists that are read side by side. */
export function unzipped(pairs: readonly string[] = []): [first: number[], second: number[]] {
	// Reading a number stops at the line. The campaign has 20,000 of these texts, so none is cut up.
	const first = pairs.map((pair) => Number.parseInt(pair, 10));
	return [first, pairs.map((pair) => Number.parseInt(pair.slice(pair.indexOf("|") + 1), 10))];
}

/** Everybody whom such texts name, each as often as they say. */
export function crowdOf(pairs: readonly string[]): number[] {
	const [ids, counts] = unzipped(pairs);
	return ids.flatMap((id, index) => Array<number>(counts[index]).fill(id));
}
