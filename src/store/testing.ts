import { vi } from "vitest";
import { cardTables, startTestCards } from "../cards/testing";
import { type MgrBase, MgrUi, UIPrefabs } from "../core";
import type { TestGame } from "../core/testing";
import { AudioClip } from "../engine";
import { node, prefab } from "../engine/prefab";
import { MgrHero, MgrToy } from "../heroes";
import { type AdVideoOption, SdkBridge, VideoStatus } from "../platform";
import type { TestPlayerOptions } from "../player/testing";
import type { SomeTables } from "../tables/testing";
import { MgrPass } from "./pass/MgrPass";
import { MgrShop } from "./shop/MgrShop";
import { MgrSummon } from "./summon/MgrSummon";

/** Two qualities of each kind of card; the second summon level knows only the better one. */
const storeTables = {
	...cardTables,
	summonWidget: { 1: [1_000_000, 0], 2: [0, 1_000_000], 3: [0, 1_000_000] },
	toySummon: { 1: [1_000_000], 2: [1_000_000], 3: [1_000_000] },
	toy: { 1: { id: 1, quality: 2 }, 2: { id: 2, quality: 3 } },
} satisfies SomeTables;

/** A player in front of the store: cards and the store's managers are loaded, its popups are bare nodes unless given. */
export async function startTestStore(options: TestPlayerOptions = {}): Promise<TestGame> {
	const popups = [UIPrefabs.SummonResult, UIPrefabs.PassRewardView].map(({ url }) => [
		url,
		prefab("Game", url, node("popup")),
	]);
	const game = await startTestCards({
		bundles: { Game: { "Audios/levelup_gear": new AudioClip("levelup.mp3", 1), ...Object.fromEntries(popups) } },
		...options,
		tables: { ...storeTables, ...options.tables },
	});
	game.app.addComponent(MgrUi);
	const managers = [MgrHero, MgrToy, MgrShop, MgrSummon, MgrPass].map((kind) => game.app.addComponent<MgrBase>(kind));
	for (const manager of managers) await manager.loadData();
	for (const manager of managers) manager.initLoadData();
	return game;
}

/** What every video ends with from now on. */
export function endVideosWith(status: VideoStatus): void {
	vi.spyOn(SdkBridge, "showVideo").mockImplementation(async (option: AdVideoOption) => {
		if (status === VideoStatus.Success) option.onSucceed?.();
		else option.onCancel?.();
		return status;
	});
}
