/*
 * Starts a game for quest tests. Rows made with `questRow` become the quest table, a test player
 * is started on it, and then the hero and quest managers are added, loaded and initialised in that
 * order.
 */
import { ASSET_TYPE, type QUEST_ACTIVE_ID, type QUEST_TYPE, QUEST_VALUE_UPDATE_TYPE } from "../core";
import type { TestGame } from "../core/testing";
import { MgrHero } from "../heroes";
import { startTestPlayer, type TestPlayerOptions } from "../player/testing";
import { MgrPass } from "../store";
import type { QuestRow } from "../tables";
import { MgrQuest } from "./MgrQuest";

export interface TestQuestOptions extends TestPlayerOptions {
	quests?: readonly QuestRow[];
	pass?: Partial<MgrPass>;
}

/** A quest that counts up to `max`, or with `isTotal` asks for a total, and pays 10 diamonds. */
export function questRow(
	type: QUEST_TYPE,
	id: number,
	activeId: QUEST_ACTIVE_ID,
	max: number,
	{ isTotal = false, ...more }: Partial<QuestRow> & { isTotal?: boolean } = {},
): QuestRow {
	const updateType = isTotal ? QUEST_VALUE_UPDATE_TYPE.Set : QUEST_VALUE_UPDATE_TYPE.Count;
	// `more` is spread last, so a test can replace any default, even `updateType` or the reward.
	return { id, type, activeId, updateType, max, asset: ASSET_TYPE.Diamond, count: 10, title: `quest ${id}`, ...more };
}

/** A player with these quests. The hub is loaded and started. */
export async function startTestQuests({
	quests = [],
	pass = {},
	...options
}: TestQuestOptions = {}): Promise<TestGame> {
	MgrPass.Instance = pass as MgrPass;
	// Keyed by id: of two rows with the same id the later one stays.
	const quest = Object.fromEntries(quests.map((row) => [row.id, row]));
	// A `quest` table within `options.tables` replaces the one built from `quests`.
	const game = await startTestPlayer({ ...options, tables: { quest, ...options.tables } });
	const managers = [game.app.addComponent(MgrHero), game.app.addComponent(MgrQuest)];
	for (const manager of managers) await manager.loadData();
	// Begins only after both managers have loaded, so neither initialises while the other's data
	// is still on its way.
	for (const manager of managers) manager.initLoadData();
	return game;
}
