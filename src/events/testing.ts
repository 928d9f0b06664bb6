import type { MgrBase } from "../core";
import type { TestGame } from "../core/testing";
import type { ComponentClass } from "../engine";
import { startTestQuests, type TestQuestOptions } from "../quests/testing";

/** A player with these managers of the room, loaded and started in this order. */
export async function startTestEvents(
	kinds: readonly ComponentClass<MgrBase>[],
	options?: TestQuestOptions,
): Promise<TestGame> {
	const game = await startTestQuests(options);
	const managers = kinds.map((kind) => game.app.addComponent<MgrBase>(kind));
	for (const manager of managers) await manager.loadData();
	for (const manager of managers) manager.initLoadData();
	return game;
}
