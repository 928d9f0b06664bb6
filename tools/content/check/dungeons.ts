/*
 * Holds the list of dungeon entrances in the game's code against the tables and texts, and tells
 * for each entrance what it lacks. It doesn't wait for the form of the tables to be checked: a
 * missing table counts as empty and shows up as a lack of the dungeons.
 */
import { ASSET_TYPE, GAME_LEVEL_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { entrances } from "../../../src/modes/dungeons/list";
import type { Fault } from "../sources";
import type { Inventory, TableSources } from "./inventory";

/** What a dungeon needs of the content to be found, opened and understood, and doesn't have. */
export function checkDungeons({ levelUnlock = {}, assets = {} }: TableSources, { texts }: Inventory): Fault[] {
	const opening = new Set(Object.values(levelUnlock as Record<string, { type: number }>).map(({ type }) => type));
	// One language without the text, or with an empty one, is enough.
	const unwritten = (id: string) => Object.values(texts).some((pack) => !pack[id]);
	return entrances.flatMap(({ mode, opens, dungeon: { key, texts: own } }) => {
		// The enum is read backwards, from number to name, because the id of the system's text is
		// built from that name.
		const system = UNLOCKSYS_ID[opens];
		const lacks = [
			...(opening.has(opens) ? [] : [`never opens: content/tables/levelUnlock.ts doesn't say when ${system} does`]),
			...(key in (assets as object)
				? []
				: [`has a key, ${ASSET_TYPE[key]}, that is no item of content/world/items.ts`]),
			...[own.title, own.text, `system_${system}`]
				.filter(unwritten)
				.map((id) => `lacks the text "${id}" in content/texts`),
		];
		return lacks.map((what) => ({ at: `the dungeon ${GAME_LEVEL_TYPE[mode]}`, what }));
	});
}
