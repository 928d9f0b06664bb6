import type { Tables } from "../../../src/tables";
import { type CheckResult, checkTables } from "../check";
import { takeInventory } from "../check/takeInventory";
import { checkWiring } from "../check/wiring";
import type { Sources } from "../readings";

/** Checks the design tables against their rules, and whether everything is there that tables, prefabs and code name. */
export default async function check({ art, data, trees }: Sources): Promise<CheckResult> {
	const { faults, pending } = checkTables(data.tables, takeInventory(data, art, trees));
	const quests = Object.values((data.tables as Partial<Tables>).quest ?? {});
	const named = { texts: data.texts.en, sounds: art.sounds.map(({ path }) => path), quests };
	return { faults: [...checkWiring(trees, named), ...faults], pending };
}
