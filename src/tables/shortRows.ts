/*
 * Sealed texts can't be compressed on their way, and many rows repeat the one before them in all but a few fields. So a
 * stored row may say only what differs: then it has this mark, and the rest is as in the row before.
 */
const MARK = "+";

type Row = Readonly<Record<string, unknown>>;

/** The table as it is stored. */
export function shortened(table: object): object {
	let before: Row | null = null;
	return eachRow(table, (row) => {
		const short = before && differences(row, before);
		before = row;
		return short && sizeOf(short) < sizeOf(row) ? short : row;
	});
}

/** The table with all rows in full; one that was stored in full is the same. */
export function completed<Content extends object>(table: Content): Content {
	let before: Row = {};
	return eachRow(table, (row) => {
		if (MARK in row) {
			const { [MARK]: _, ...own } = row;
			before = { ...before, ...own };
		} else before = row;
		return before;
	}) as Content;
}

function eachRow(table: object, change: (row: Row) => Row): object {
	if (Array.isArray(table)) return table;
	return Object.fromEntries(Object.entries(table).map(([key, row]) => [key, isRow(row) ? change(row) : row]));
}

function isRow(value: unknown): value is Row {
	return typeof value === "object" && value !== null && !Array.isArray(value);
}

/** Null when the row lacks a field of the one before: then it must be told in full. */
function differences(row: Row, before: Row): Row | null {
	if (Object.keys(before).some((field) => row[field] === undefined)) return null;
	const own = Object.entries(row).filter(([field, value]) => JSON.stringify(value) !== JSON.stringify(before[field]));
	return { [MARK]: 1, ...Object.fromEntries(own) };
}

function sizeOf(row: Row): number {
	return JSON.stringify(row).length;
}
