/*
 * Plays the third morning from the queue to the closed popup, with a mocked battle that counts its
 * pauses and resumes.
 */
import { expect, it, vi } from "vitest";
import { BattleWorld } from "../../battle";
import { ASSET_TYPE, AssetMgr, AssetPool, BUNDLE_NAMES, MgrUi, UIPrefabs, UNLOCKSYS_ID } from "../../core";
import { UserData } from "../../player";
import itemContent from "../../ui/items/ItemContent.prefab";
import { bundlesOf } from "../../ui/testing";
import { startTestEvents } from "../testing";
import { WeekMgr } from "./WeekMgr";
import viewPrefab from "./WeekRewardView.prefab";

const { Diamond } = ASSET_TYPE;

it("the battle waits until the morning's present has been taken", async () => {
	const days = [1, 2, 3, 4, 5, 6, 7].map((day) => [day, { name: [Diamond], count: [100 * day] }]);
	// Two presents are taken, the last one at millisecond 1 of the epoch and so not today, which
	// leaves day 3 waiting.
	const game = await startTestEvents([], {
		bundles: bundlesOf([viewPrefab, itemContent]),
		save: { "user-unlock-data": { [UNLOCKSYS_ID.Sign]: 1 }, weekReceiveDaysKay: 2, weekReceiveDate: "1" },
		tables: { sevenLogin: Object.fromEntries(days) },
	});
	game.app.addComponent(MgrUi);
	const { url } = UIPrefabs.ItemContent;
	// The cards show their gifts with ItemContent, so its prefab is put in the pool before the
	// popup opens.
	AssetPool.Instance.addPrefab(await AssetMgr.Instance.loadPrefabAsync(BUNDLE_NAMES.Game, url), url);
	const battle = { pause: vi.fn(), resume: vi.fn() };
	BattleWorld.Instance = battle as never;
	// Gives the singleton fresh fields, so that isInit or isOpened from an earlier run cannot stop
	// the loading or the offer.
	Object.assign(WeekMgr.Instance, new WeekMgr());
	const done = vi.fn();

	WeekMgr.Instance.OpenWeekDialog(done);
	await game.run(1);
	const panel = MgrUi.Instance.getView(UIPrefabs.WeekRewardView.url)!.getChildByName("panel")!;
	const taken = panel.children.filter((slot) => slot.getChildByName("taken")?.active);
	expect([taken.map(({ name }) => name), battle.pause.mock.calls.length]).toEqual([["day1", "day2"], 1]);
	// Day 2 is taken, day 4 is still to come, and the second tap on day 3 comes too late, so 300
	// diamonds are paid once.
	for (const day of [2, 4, 3, 3]) game.tap(panel.getChildByPath(`day${day}/receive`)!);
	await game.run(1);
	expect([UserData.Instance.diams, WeekMgr.Instance.weekReceiveDays]).toEqual(["300", 3]);
	expect([done.mock.calls.length, battle.resume.mock.calls.length]).toEqual([1, 1]);
});
