import { type CheckResult, checkTables } from "../check";
import { takeInventory } from "../check/takeInventory";
import { checkWiring } from "../check/wiring";
import type { Sources } from "../readings";

/** Checks the design tables against their rules, and whether everything is there that tables, prefabs and code name. */
export default async function check({ art, data, trees }: Sources): Promise<CheckResult> {
	const { faults, pending } = checkTables(data.tables, takeInventory(data, art, trees));
	return { faults: [...checkWiring(trees, data.texts.en), ...faults], pending };
}
