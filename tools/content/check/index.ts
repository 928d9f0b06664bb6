/*
 * Gathers the findings on each table, the sizes, the mine layouts, the rules between tables and
 * the needs of the dungeons into one list of faults. The form of the tables is checked first,
 * because its outcome decides which rules can run: they read the tables through a proxy that
 * refuses any table that is missing or malformed. Missing texts and art don't hold a rule back.
 * Art is gathered separately as pending and joins the faults only when the content should be
 * complete.
 */
import type { Tables } from "../../../src/tables";
import { layouts } from "../../../src/tables/sources";
import type { Fault } from "../sources";
import { checkDungeons } from "./dungeons";
import { checkTable, type Finding } from "./fields";
import type { Inventory, TableSources } from "./inventory";
import { checkLayout } from "./layouts";
import { rules, sizes } from "./rules";

export type { Inventory, TableSources };

/** Whether pictures, rigs, sounds and prefabs that are not there are faults. While many are still to be made, count them instead. */
const IS_COMPLETE = true;
/**
 * The most lines about form for one table. 15 different lines become 12 and "and 3 more".
 */
const MOST = 12;

/**
 * `pending` is filled in either case; when completeness is asked for, the same entries appear
 * among the faults as well.
 */
export interface CheckResult {
	faults: Fault[];
	/** What the tables name and nobody has made yet, as "kind path". */
	pending: string[];
}

/** Checks all design tables: the form of each row, whatever it names, and the rules that hold between them. */
export function checkTables(tables: TableSources, inventory: Inventory, isComplete = IS_COMPLETE): CheckResult {
	const names = Object.keys(layouts) as (keyof Tables)[];
	// A missing table is told once; the steps that need its contents go through this list and so
	// pass over it.
	const there = names.filter((name) => tables[name] !== undefined);
	const findings = new Map(there.map((name) => [name, checkTable(name, tables, inventory)]));
	const art = [...findings.values()].flatMap((found) => found.filter(({ kind }) => kind === "art"));
	// Many rows may name the same picture, which is still one piece to make.
	const pending = [...new Set(art.map(({ what }) => what))];
	// A table that isn't there has no findings to look at and counts as unsound, not as faultless.
	const isSound = (name: keyof Tables) => findings.get(name)?.every(({ kind }) => kind !== "form") ?? false;
	const faults = [
		...names.filter((name) => !there.includes(name)).map((name) => fault(name, "is missing")),
		...Object.keys(tables)
			.filter((name) => !(name in layouts))
			.map((name) => fault(name, "is read by nobody")),
		...there.flatMap((name) => summary(findings.get(name)!).map((what) => fault(name, what))),
		...there.flatMap((name) => sizeFault(name, tables[name])),
		...Object.entries(inventory.plain).flatMap(([name, layout]) =>
			checkLayout(layout).map((what) => fault(name, what)),
		),
		...keepRules(tables, isSound),
		...checkDungeons(tables, inventory),
		...(isComplete ? pending.map((what) => ({ at: "content/tables", what: `there is no ${what}` })) : []),
	];
	return { faults, pending };
}

function fault(name: string, what: string): Fault {
	return { at: `content/tables/${name}`, what };
}

/** One line for all rows with the same fault, and an end to endless lists. */
function summary(findings: readonly Finding[]): string[] {
	// Missing texts share one line at the end, each id once, and don't count towards `MOST`.
	const silent = new Set(findings.filter(({ kind }) => kind === "text").map(({ what }) => what));
	const lines = new Map<string, string[]>();
	for (const { path, what, kind } of findings) {
		if (kind !== "form") continue;
		// The first key is the row, the rest leads to the field. The path 5, wave1, 0 gives the
		// line "wave1.0 …" under row 5, and other rows with the same line join it there. Findings
		// with an empty path go under "the table".
		const [row = "the table", ...field] = path;
		const line = [field.join("."), what].filter(Boolean).join(" ");
		lines.set(line, [...(lines.get(line) ?? []), row]);
	}
	const all = [...lines].map(([line, rows]) => `${some(rows)}: ${line}`);
	if (all.length > MOST) all.splice(MOST, all.length, `and ${all.length - MOST} more`);
	return silent.size ? [...all, `names texts that content/texts lacks: ${some([...silent], 40)}`] : all;
}

function some(keys: readonly (string | number)[], most = 5): string {
	const all = [...new Set(keys)];
	// The closing remark takes the place of one key: with `most` 5, five keys are written out, but
	// seven become four "and 3 more".
	return all.length > most ? `${all.slice(0, most - 1).join(", ")} and ${all.length - most + 1} more` : all.join(", ");
}

function sizeFault(name: keyof Tables, table: unknown): Fault[] {
	// Tables without an entry in `sizes` get 0 for both, and nothing has fewer rows than that. The
	// second figure is for tables whose rows are grouped.
	const [least = 0, leastInGroup = 0] = (sizes as Partial<Record<keyof Tables, readonly number[]>>)[name] ?? [];
	const small = (rows: unknown, enough: number) => Object.keys(rows as object).length < enough;
	const groups = leastInGroup ? Object.entries(table as object).filter(([, group]) => small(group, leastInGroup)) : [];
	return [
		...(small(table, least) ? [fault(name, `has fewer than ${least} rows`)] : []),
		...groups.map(([key]) => fault(name, `${key}: has fewer than ${leastInGroup} rows`)),
	];
}

/** Rules wait until all tables that they read are there and in good form. */
function keepRules(tables: TableSources, isSound: (name: keyof Tables) => boolean): Fault[] {
	// Rules needn't declare which tables they read: taking one out of the argument, even by
	// destructuring, comes through here. A rule that reads no table runs in any case.
	const sound = new Proxy(tables, {
		get(_tables, name: keyof Tables) {
			if (!isSound(name)) throw new Unready(name);
			return tables[name];
		},
	}) as Tables;
	return Object.entries(rules).flatMap(([group, those]) =>
		Object.entries(those).flatMap(([demand, verdictOn]) => {
			try {
				const verdict = verdictOn(sound);
				// A rule answers with true or false, or with a list of offenders. True and an
				// empty list pass; false is reported as the bare demand, a list with its entries.
				if (verdict === true || (Array.isArray(verdict) && verdict.length === 0)) return [];
				return [
					{
						at: `content/tables, ${group}`,
						what: `${demand}${Array.isArray(verdict) ? `; not so: ${some(verdict)}` : ""}`,
					},
				];
			} catch (error) {
				// An unready table has its own faults already, so the rule is dropped silently.
				// Any other error comes from the rule itself and stops the whole check, with the
				// demand named.
				if (error instanceof Unready) return [];
				throw new Error(`The rule "${demand}" fails: ${error}`, { cause: error });
			}
		}),
	);
}

/**
 * A class of its own, so that `keepRules` can tell a refused table from an error inside a rule.
 */
class Unready extends Error {}
