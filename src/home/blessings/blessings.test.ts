/*
 * Plays one blessing through its whole cycle on a test game: free at first, running, run out, then
 * paid for with a video. The view is opened through `MgrUi` and read through its nodes, while the
 * state behind it sits in `BlessData`, which the test also changes directly to shorten the wait.
 * Importing `./count` registers the red dot's counter, which is checked along with the view.
 */
import { afterEach, expect, it, vi } from "vitest";
import { MgrBless } from "../../battle";
import { MgrUi, redDotCounts, UIPrefabs } from "../../core";
import type { Label, Node } from "../../engine";
import { type AdVideoOption, MgrAds, SdkBridge, VideoStatus } from "../../platform";
import { BlessData } from "../../player";
import { startTestPlayer } from "../../player/testing";
import { bundlesOf } from "../../ui/testing";
import "./count";
import prefabs from "./blessings.prefab";

afterEach(() => vi.restoreAllMocks());

it("the first blessing is free, each further one costs a video, and none is wasted on one that runs", async () => {
	// Level 1 needs a single point, so the first use already lifts the blessing to level 2 and its
	// bonus from 50% to 60%.
	const game = await startTestPlayer({
		bundles: bundlesOf(prefabs),
		tables: {
			blessType: { 1: { type: 1, name: "bless_1", desc: "", icon: "" } },
			blessLevel: {
				1: { 1: { exp: 1, addition: 50 }, 2: { exp: 3, addition: 60 }, 3: { exp: 5, addition: 70 } },
			},
		},
	});
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	const manager = game.app.addComponent(MgrBless);
	await manager.loadData();
	manager.initLoadData();
	// Succeeds at once, so a tap on the video button pays without a real video, and the spy counts
	// how many were asked for.
	const video = vi.spyOn(SdkBridge, "showVideo").mockImplementation(async (option: AdVideoOption) => {
		option.onSucceed?.();
		return VideoStatus.Success;
	});
	const view = (await MgrUi.Instance.openViewAsync(UIPrefabs.BlessPropView)) as Node;
	await game.run(0.5);
	const item = view.getChildByPath("panel/items")!.children[0]!;
	// Answers which of the three states are visible; exactly one is expected at a time.
	const shown = () => ["free", "video", "running"].filter((name) => item.getChildByName(name)!.active);
	const text = (path: string) => item.getChildByPath(path)!.getComponent<Label>("Label")!.string;

	expect([shown(), text("bonus/value"), redDotCounts.calceBlessCount?.(null)]).toEqual([["free"], "50%", 1]);
	game.tap(item.getChildByName("free")!);
	expect(redDotCounts.calceBlessCount?.(null)).toBe(0);
	expect([shown(), text("running/time"), text("level/value"), text("bonus/value")]).toEqual([
		["running"],
		"20:00",
		"2",
		"60%",
	]);

	// Cuts the 20 minutes down to 2 seconds, which the next 4 seconds outlast.
	Object.assign(BlessData.Instance.getData(1), { remainTime: 2 });
	await game.run(4);
	expect([shown(), video.mock.calls.length]).toEqual([["video"], 0]);
	game.tap(item.getChildByName("video")!);
	await game.run(0.1);
	// The second use adds one point towards the three that level 2 needs, hence 1/3.
	expect([shown(), video.mock.calls.length, text("exp/text")]).toEqual([["running"], 1, "1/3"]);
});
