import { type CheckResult, checkTables } from "../check";
import { takeInventory } from "../check/takeInventory";
import type { Sources } from "../readings";

/** Checks the design tables against their rules and against everything that they name. */
export default async function check({ art, data, trees }: Sources): Promise<CheckResult> {
	return checkTables(data.tables, takeInventory(data, art, trees));
}
