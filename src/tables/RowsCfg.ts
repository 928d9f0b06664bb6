import { ICfgParse } from "./ICfgParse";

/** Rows by their ids or levels, in rising order. */
export type Table<Row> = Readonly<Record<string, Row>>;

/** The reader of a table whose rows are asked for by one key. */
export abstract class RowsCfg<Row> extends ICfgParse<Table<Row>> {
	get(key: number | string): Row | undefined {
		return this._cfg?.[key];
	}

	protected get rows(): Row[] {
		return Object.values(this._cfg);
	}

	/** The highest key, 0 for an empty table. */
	protected get highestKey(): number {
		return highestKeyOf(this._cfg);
	}

	/** Puts what `read` makes of each stored row in its place. */
	protected replaceRows<Stored>(read: (row: Stored, index: number, key: string) => Row): void {
		this._cfg = mapTable(this._cfg as Table<unknown> as Table<Stored>, read);
	}
}

/** The reader of a table with a group's key first, then a level: levels by quality, prices by treasure. */
export abstract class GroupsCfg<Row> extends ICfgParse<Table<Table<Row>>> {
	get(group: number | string, level: number | string): Row | undefined {
		return this._cfg?.[group]?.[level];
	}

	/** The highest level of a group, 0 for a group that doesn't exist. */
	getMaxLevel(group: number | string): number {
		return highestKeyOf(this._cfg?.[group] ?? {});
	}

	protected replaceRows<Stored>(read: (row: Stored) => Row): void {
		this._cfg = mapTable(this._cfg as Table<unknown> as Table<Table<Stored>>, (group) =>
			mapTable(group, (row) => read(row)),
		);
	}
}

export function mapTable<From, To>(table: Table<From>, read: (row: From, index: number, key: string) => To): Table<To> {
	return Object.fromEntries(Object.entries(table).map(([key, row], index) => [key, read(row, index, key)]));
}

function highestKeyOf(table: Table<unknown>): number {
	return Math.max(0, ...Object.keys(table).map(Number));
}
