import { ICfgParse } from "./ICfgParse";
import * as readers from "./index";
import type { Tables } from "./sources";

/** Tables of which a test needs only some rows, and of these only some fields. */
export type SomeTables = Sketch<Tables>;
type Sketch<T> = T extends readonly unknown[] | string | number | boolean ? T : { [K in keyof T]?: Sketch<T[K]> };

/** Gives the readers these tables, written as in the sources. All others are empty. */
export function useTables(tables: SomeTables): void {
	for (const reader of Object.values(readers)) {
		if (typeof reader !== "function" || !(reader.prototype instanceof ICfgParse)) continue;
		const { Instance } = reader as unknown as { readonly Instance: ICfgParse };
		Instance.take(structuredClone(tables[Instance.jsonFileName as keyof Tables] ?? {}));
	}
}
