/*
 * Walks through a table side by side with the layout that describes it, and notes each departure
 * together with the keys that lead there. `checkTable` makes a new `TableCheck` for each table;
 * inside, `table`, `content` and `value` call one another to go down through groups, rows and
 * nested fields, and `faultOf` judges the plain values at the end. The walk goes on after a
 * finding, so one run can tell many. The caller decides by the kind of a finding whether it counts
 * as a fault.
 */
import { NumberPlus } from "../../../src/core";
import type { Field, Fields } from "../../../src/tables/fields";
import { type Layout, layouts } from "../../../src/tables/sources";
import type { Inventory, TableSources } from "./inventory";

/** Above this a number in a table would lose its last digits on the way. */
const EXACT = 2 ** 53;

/**
 * An empty path means the table as a whole.
 */
export interface Finding {
	/** Keys that lead to the value: row, field, place in a list. */
	readonly path: readonly string[];
	/**
	 * For "form" this is the end of a sentence that begins with the path. For "text" it is the
	 * bare id and for "art" the "kind path", so the caller can drop repetitions by comparing
	 * strings.
	 */
	readonly what: string;
	/** A value of the wrong form, a text that nobody wrote, or a piece of art that may still be in the making. */
	readonly kind: "form" | "text" | "art";
}

/** Compares a table with the description of its rows: nothing missing, nothing unknown, nothing that isn't there. */
export function checkTable(name: keyof typeof layouts, tables: TableSources, inventory: Inventory): Finding[] {
	return new TableCheck(tables, inventory).run(layouts[name], tables[name]);
}

/**
 * Meant for one run: `findings` grows during the walk and is handed out as it is, so a second run
 * would return the findings of the first as well.
 */
class TableCheck {
	private readonly findings: Finding[] = [];

	constructor(
		private readonly tables: TableSources,
		private readonly inventory: Inventory,
	) {}

	run(layout: Layout, table: unknown): Finding[] {
		this.table(layout, table, []);
		return this.findings;
	}

	private report(path: readonly string[], what: string, kind: Finding["kind"] = "form"): void {
		this.findings.push({ path, what, kind });
	}

	private table(layout: Layout, table: unknown, path: readonly string[]): void {
		// Constants have no rows and no described fields, so just the numbers in them are looked
		// at.
		if (layout.kind === "constants") {
			this.numbers(table, path);
		} else if (layout.kind === "list" ? Array.isArray(table) : isRecord(table)) {
			// A list yields its indices as keys and so goes the same way as a table. Keys that are
			// whole numbers come in rising order however the source orders them, and `levels`
			// depends on that.
			const rows = Object.entries(table as object);
			if (rows.length === 0) this.report(path, "has no rows");
			if (layout.kind === "rows" && layout.first !== undefined)
				this.levels(
					rows.map(([key]) => key),
					layout.first,
					path,
				);
			for (const [key, row] of rows) {
				if (!/^\d+$/.test(key)) this.report([...path, key], "is no whole number");
				// Each group is a table of its own below its key. When level 7 is missing in group
				// 3, the path is ["3"] and the message names 7.
				if (layout.kind === "groups") this.table(layout.table, row, [...path, key]);
				else this.content(layout.row, row, [...path, key], key);
			}
		} else {
			this.report(path, `is no ${layout.kind === "list" ? "list" : "table"}`);
		}
	}

	/** Keys that count up from the first without gaps. */
	private levels(keys: readonly string[], first: number, path: readonly string[]): void {
		// With first 1 and keys 1, 2, 4 the key at index 2 should be 3, so "3 is missing before
		// 4". The first gap is told and no later one, as all keys behind it are shifted too. Rows
		// missing at the end leave no gap and go unnoticed here.
		const gap = keys.findIndex((key, index) => Number(key) !== first + index);
		if (gap >= 0) this.report(path, `has a gap: ${first + gap} is missing before ${keys[gap]}`);
	}

	private content(row: Fields | Field, value: unknown, path: readonly string[], key: string): void {
		// The rows of a table may be single values instead of records; then the layout has one
		// field in place of a map of fields.
		if (isField(row)) {
			this.value(row, value, path, key);
		} else if (isRecord(value)) {
			// Both directions are needed: first names that the layout doesn't know, then fields
			// that the row lacks. A required field with a misspelt name therefore gives two
			// findings. A value of `undefined` counts as missing.
			for (const name of Object.keys(value)) if (!row[name]) this.report([...path, name], "is no field of this table");
			for (const [name, field] of Object.entries(row)) {
				if (value[name] !== undefined) this.value(field, value[name], [...path, name], key);
				else if (!field.optional) this.report([...path, name], "is missing");
			}
		} else {
			this.report(path, "is no row");
		}
	}

	private value(field: Field, value: unknown, path: readonly string[], key: string): void {
		// The key of the row goes along unchanged to any depth, because a field of kind "key" is
		// compared with it even inside a record or a list.
		switch (field.kind) {
			case "record":
				this.content(field.fields, value, path, key);
				break;
			case "list":
				if (!Array.isArray(value)) this.report(path, "is no list");
				else for (const [index, entry] of value.entries()) this.value(field.of, entry, [...path, String(index)], key);
				break;
			case "entries":
				// Empty pieces are skipped, so an empty text or a separator at the end is fine.
				// The pieces remain strings and share the path of the whole text.
				for (const piece of String(value).split(field.separator)) if (piece) this.value(field.of, piece, path, key);
				break;
			case "joined":
				this.joined(field.parts, String(value), path, key);
				break;
			case "language":
				this.text(String(value), field, path);
				break;
			case "component":
				if (!this.inventory.components.has(String(value))) this.report(path, `component ${value}`, "art");
				break;
			case "frame":
			case "prefab":
			case "skeleton":
			case "sound":
				this.asset(field, value, path);
				break;
			default: {
				// `JSON.stringify` keeps the quotes of a string, so that the message tells "5"
				// from 5.
				const fault = this.faultOf(field, value, key);
				if (fault) this.report(path, `${JSON.stringify(value)} ${fault}`);
			}
		}
	}

	private joined(parts: readonly Field[], value: string, path: readonly string[], key: string): void {
		const pieces = value.split("|");
		// The count comes first, because the loop below pairs pieces with parts by their index.
		if (pieces.length !== parts.length) this.report(path, `"${value}" has not ${parts.length} parts`);
		else {
			for (const [index, part] of parts.entries()) {
				// Pieces of a split text are strings, but kinds such as "number" and "row" insist
				// on real numbers. So "9|3" is checked as 9 and 3, and a piece like "x" becomes
				// `NaN` and is refused.
				const isText = part.kind === "text" || part.kind === "amount";
				this.value(part, isText ? pieces[index] : Number(pieces[index]), path, key);
			}
		}
	}

	private text(id: string, { gaps, must }: Field & { kind: "language" }, path: readonly string[]): void {
		const texts = Object.values(this.inventory.texts).map((language) => language[id]);
		// An empty text counts as missing. The gaps are compared only when each language has the
		// text; until then the missing text is the single finding.
		if (!texts.every(Boolean)) {
			this.report(path, id, "text");
			return;
		}
		// The names of the gaps, language by language: "Deals %{damage}%" gives ["damage"].
		const found = texts.map((text) => [...text.matchAll(/%\{(\w+)\}/g)].map(([, gap]) => gap));
		// `must` has to stand in each language, as one translation without it would hide the
		// figure from its readers.
		if (must && !found.every((own) => own.includes(must))) this.report(path, `"${id}" is a text without %{${must}}`);
		const empty = found.flat().find((gap) => !gaps.includes(gap));
		if (empty) this.report(path, `"${id}" has %{${empty}}, which nobody fills`);
	}

	/** Silence is a sound too; everything else must have a name. */
	private asset({ kind, folder }: { kind: string; folder: string }, name: unknown, path: readonly string[]): void {
		// Has to be spelt exactly like the entries of `inventory.assets`: kind, a space, then the
		// folder, if there is one, and the name.
		const asset = `${kind} ${folder && `${folder}/`}${name}`;
		if (name === "" && kind !== "sound") this.report(path, `names no ${kind}`);
		else if (name !== "" && !this.inventory.assets.has(asset)) this.report(path, asset, "art");
	}

	/** Says what is wrong with a plain value. */
	private faultOf(field: Field, value: unknown, key: string): string | undefined {
		const unless = (isSound: boolean, fault: string) => (isSound ? undefined : fault);
		switch (field.kind) {
			case "key":
				// Keys of an object are strings, while the field holds a number.
				return unless(value === Number(key), "is not the row's key");
			case "number":
				return numberFault(value, field);
			case "amount":
				return unless(isAmount(value), "is no amount like 1500 or 1.5A");
			case "factor":
				return unless(isPlain(value), "is no amount in plain digits");
			case "choice":
				return unless(field.values.includes(value), `is none of ${field.values.join(", ")}`);
			case "flag":
				return unless(typeof value === "boolean", "is neither true nor false");
			case "text":
				return unless(typeof value === "string", "is no text");
			case "effect":
				return unless(value === "" || this.inventory.effects.has(String(value)), "is no clip of the effect rig");
			case "row":
				// Where the field allows `none`, 0 stands for no row at all and isn't looked up.
				return unless((field.none && value === 0) || this.hasRow(field.table, value), `is no row of "${field.table}"`);
			case "layout":
				return unless(`Mine/${value}` in this.inventory.plain, "is no layout of the mine");
			case "quoted":
				return unless(isAction(value), "is no {'type': …, 'args': […]}");
			default:
				return undefined;
		}
	}

	/** A table that isn't there at all is reported once, not by each row that names one of its own. */
	private hasRow(name: keyof TableSources, key: unknown): boolean {
		const table = this.tables[name];
		// A key written as a string is no reference, even if a row of that name exists.
		return typeof key === "number" && (table === undefined || Object.hasOwn(table as object, String(key)));
	}

	/** Numbers anywhere in a value whose form is free. */
	private numbers(value: unknown, path: readonly string[]): void {
		if (typeof value === "object" && value) {
			for (const [key, entry] of Object.entries(value)) this.numbers(entry, [...path, key]);
		} else if (typeof value === "number" && !(Math.abs(value) <= EXACT)) {
			// The condition is a negated comparison, so that `NaN`, which is neither above nor
			// below anything, lands here along with the infinities.
			this.report(path, `${value} is no exact number`);
		}
	}
}

function isRecord(value: unknown): value is Record<string, unknown> {
	return typeof value === "object" && value !== null && !Array.isArray(value);
}

/**
 * In a map of fields even an entry called "kind" would be an object, so a string there marks a
 * single field.
 */
function isField(row: Fields | Field): row is Field {
	return typeof row.kind === "string";
}

function numberFault(value: unknown, { whole, min, max }: Field & { kind: "number" }): string | undefined {
	// The type comes first, since the comparisons below need a finite number. Both ends of the
	// range are allowed.
	if (typeof value !== "number" || !Number.isFinite(value)) return "is no number";
	if (Math.abs(value) > EXACT) return "is too large for a number: write it as a text";
	if (whole && !Number.isInteger(value)) return "is no whole number";
	return value < min || value > max ? `is not from ${min} to ${max}` : undefined;
}

/** Digits, perhaps with a fraction; a number may be as large as numbers are exact. */
function isPlain(value: unknown): boolean {
	// A sign or an exponent doesn't fit the pattern, so -5 and 1e21 are refused. A string may have
	// any number of digits, as none are lost in it.
	return /^\d+(\.\d+)?$/.test(String(value)) && (typeof value === "string" || Number(value) <= EXACT);
}

function isAmount(value: unknown): boolean {
	if (isPlain(value)) return true;
	// "1.5ZZ" still fits this pattern; it takes the decoding below to refuse it.
	if (typeof value !== "string" || !/^\d+(\.\d+)?[A-Z]{1,2}$/.test(value)) return false;
	try {
		return isPlain(NumberPlus.decode(value));
	} catch {
		return false; // a unit that doesn't exist
	}
}

function isAction(value: unknown): boolean {
	try {
		// The text uses single quotes, which JSON doesn't know, so they are exchanged before
		// parsing. Whatever can't be parsed, or has no fields to take out, such as null, ends in
		// the `catch`.
		const { type, args } = JSON.parse(String(value).replaceAll("'", '"'));
		return typeof type === "number" && Array.isArray(args);
	} catch {
		return false;
	}
}
