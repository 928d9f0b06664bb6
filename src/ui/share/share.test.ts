/*
 * Checks that `offerShare` adds a button that shares and reports its place, and adds none where
 * sharing is ruled out. Before each test the channel is mocked as a mini-game that can share, so a
 * refused case has to change just one answer.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { startTestGame, type TestGame } from "../../core/testing";
import { Node } from "../../engine";
import { AnalyticsManager, ChannelManager, SdkBridge } from "../../platform";
import { neighbours } from "../../player";
import { bundlesOf } from "../testing";
import { offerShare } from "./offerShare";
import sharePrefab from "./share.prefab";

let game: TestGame;
let view: Node;

beforeEach(async () => {
	game = await startTestGame({ bundles: bundlesOf([sharePrefab]) });
	view = new Node("view");
	game.canvas.addChild(view);
	vi.spyOn(ChannelManager, "isMiniGame").mockReturnValue(true);
	vi.spyOn(SdkBridge, "isSupportShare").mockReturnValue(true);
});
// The spies sit on shared objects, so without this their answers would carry over into later
// tests.
afterEach(() => vi.restoreAllMocks());

it("shares, and reports where", async () => {
	// Replaced, so that no real sharing starts; the report is only watched and still runs.
	const share = vi.spyOn(SdkBridge, "share").mockReturnValue();
	const report = vi.spyOn(AnalyticsManager.getInstance(), "reportShare");
	await offerShare(view, "HeroShare");
	await game.run(0.1);
	game.tap(view.children[0]);
	expect(share).toHaveBeenCalledExactlyOnceWith({ palceName: "HeroShare" });
	expect(report).toHaveBeenCalledExactlyOnceWith({ Share_Type: "HeroShare" });
});

it.each([
	["the channel is no mini-game", () => vi.spyOn(ChannelManager, "isMiniGame").mockReturnValue(false)],
	["the channel can't share", () => vi.spyOn(SdkBridge, "isSupportShare").mockReturnValue(false)],
	["a lesson runs", () => vi.spyOn(neighbours.guide, "isInGuide").mockReturnValue(true)],
])("isn't offered when %s", async (_name, begin) => {
	// Has to come before `offerShare`, which asks for these answers as soon as it is called.
	begin();
	await offerShare(view, "HeroShare");
	expect(view.children).toHaveLength(0);
});
