/*
 * Tests that quick taps leave one popup on the screen, not several. Both tests use a table of two
 * items and open popups without a touch between them, so that it is the next popup, not the touch,
 * that has to replace or refill the last. What is open is read from the view list of `MgrUi`.
 */
import { expect, it } from "vitest";
import { GlobalEvent, MgrUi, UIPrefabs } from "../../core";
import { startTestGame, wordsOf } from "../../core/testing";
import { globalEvents } from "../../engine";
import { useTables } from "../../tables/testing";
import itemPrefab from "../items/UIRewardItem.prefab";
import { bundlesOf } from "../testing";
import { UIAssetInfo } from "./UIAssetInfo";
import infoPrefabs from "./UIAssetInfo.prefab";
import { UIAssetListInfo } from "./UIAssetListInfo";
import listPrefab from "./UIAssetListInfo.prefab";

it("explains one item when two fingers tap two at once", async () => {
	const game = await startTestGame({ bundles: bundlesOf([...infoPrefabs, itemPrefab]) });
	game.app.addComponent(MgrUi);
	useTables({ assets: { 1: { type: 1, icon: "" }, 2: { type: 1, icon: "" } } });
	const touch = () => globalEvents.emit(GlobalEvent.TouchScreen, { x: 0, y: 0 });
	await UIAssetInfo.addPop(1, game.canvas);
	// Takes the first popup away, so that the two taps start from an empty screen.
	touch();
	// Both calls start before either is awaited, so their openings overlap. Each has its touch
	// first, as a real tap would.
	const explained = [1, 2].map((item) => {
		touch();
		return UIAssetInfo.addPop(item, game.canvas);
	});
	await Promise.all(explained);
	const open = () => MgrUi.Instance.viewList.map(({ __url__ }) => __url__);
	// One entry, although two popups were asked for.
	expect(open()).toEqual([UIPrefabs.AssetInfo.url]);
	await UIAssetInfo.addPop(1, game.canvas); // with the second of two quick taps, which takes nothing away
	expect(open()).toEqual([UIPrefabs.AssetInfo.url]);
});

it("tells once what is inside a box that is tapped twice", async () => {
	const game = await startTestGame({ bundles: bundlesOf([listPrefab, itemPrefab]) });
	game.app.addComponent(MgrUi);
	useTables({ assets: { 1: { type: 1, icon: "" }, 2: { type: 1, icon: "" } } });
	// No touch comes between the two rounds, so the second meets the popup of the first.
	for (let i = 0; i < 2; i++) await UIAssetListInfo.showPops([1, 2], [5, 6], game.canvas);
	// Were the cells not cleared before they are filled, the amounts would appear twice.
	expect(MgrUi.Instance.viewList.flatMap(wordsOf)).toEqual(["5", "6"]);
});
