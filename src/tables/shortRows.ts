/*
 * Sealed texts can't be compressed on their way, and many rows say nearly the same as one a little before them. So a stored
 * row may say only what differs from it: the mark tells how many rows before it stands.
 */
const MARK = "+";
const FARTHEST = 40;

type Row = Readonly<Record<string, unknown>>;

/** The table as it is stored. */
export function shortened(table: object): object {
	return eachRow(table, (row, before) => {
		const last = before.slice(-FARTHEST).reverse();
		const ways = [row, ...last.flatMap((other, index) => differences(row, other, index + 1))];
		return ways.reduce((best, way) => (sizeOf(way) < sizeOf(best) ? way : best));
	});
}

/** The table with all rows in full; one that was stored in full stays the same. */
export function completed<Content extends object>(table: Content): Content {
	const whole: Row[] = [];
	return eachRow(table, (row) => {
		const { [MARK]: distance, ...own } = row;
		whole.push(distance ? { ...whole[whole.length - Number(distance)], ...own } : row);
		return whole[whole.length - 1];
	}) as Content;
}

function eachRow(table: object, change: (row: Row, before: readonly Row[]) => Row): object {
	if (Array.isArray(table)) return table;
	const before: Row[] = [];
	const changed = Object.entries(table).map(([key, row]) => {
		if (!isRow(row)) return [key, row];
		const result = change(row, before);
		before.push(row);
		return [key, result];
	});
	return Object.fromEntries(changed);
}

function isRow(value: unknown): value is Row {
	return typeof value === "object" && value !== null && !Array.isArray(value);
}

/** None when the row lacks a field of the other: then it can't be told by it. */
function differences(row: Row, other: Row, distance: number): Row[] {
	if (Object.keys(other).some((field) => row[field] === undefined)) return [];
	const own = Object.entries(row).filter(([field, value]) => JSON.stringify(value) !== JSON.stringify(other[field]));
	return [{ [MARK]: distance, ...Object.fromEntries(own) }];
}

function sizeOf(row: Row): number {
	return JSON.stringify(row).length;
}
